import { type Body, GUESS, type Match, type SeasonResult } from '../../protocol'

/** The championship's season, in ms of server time; 0 until the server has told it. */
export const ChampionStore = {
  /** Before the season, the selection, the groups, the semi-finals and the final, and after it. */
  P0: 0,
  P1: 1,
  P2: 2,
  P3: 3,
  P4: 4,

  /** The rounds: none, six of the selection, and those of the last thirty-two. */
  R0: 0,
  R1: 1,
  R2: 2,
  R3: 3,
  R4: 4,
  R5: 5,
  R6: 6,
  R7: 7,
  R8: 8,
  R9: 9,
  R10: 10,
  R11: 11,
  ROUNDTIPS: [
    '未开启',
    ...[1, 2, 3, 4, 5, 6].map(round => `选拔赛第${round}回合`),
    ...['32强赛', '16强赛', '8强赛', '4强赛', '决赛'],
  ] as readonly string[],
  FIGHTGROUPNAME: ['A组', 'B组', 'C组', 'D组'] as readonly string[],
  OVERTIP: '活动已结束',

  period: 0,
  round: 0,
  openTime: 0,
  endTime: 0,
  /** When the last match is over. */
  _overTime: 0,
  /** When the next season begins. */
  nextTime: 0,
  /** The player in it. */
  own: undefined as Body<'31.100'>['data'] | undefined,
  /** On which matches of the season he has guessed, the last first. */
  guesses: [] as Body<'31.24'>['list'],
  /** The matches by group, and those of the final as group 4. */
  _fightGroupData: {} as Record<number, Match[]>,
  /** What came of the last season for the player. */
  seasonResult: undefined as SeasonResult | undefined,

  /** Whether matches are fought. */
  get isFighting(): boolean {
    const { period, P1, P3 } = ChampionStore
    return period >= P1 && period <= P3
  },

  /** Whether the player may still guess on the present round. */
  get canGuess(): boolean {
    const { isFighting, guesses, round } = ChampionStore
    return isFighting && guesses.length < GUESS.times && guesses.every(guess => guess.round !== round)
  },
}
