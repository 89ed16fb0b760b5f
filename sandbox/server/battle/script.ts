import type { BattleScript, BattleSide, BattleStory, HeroEntry, StateEntry, TeamEntry } from '../../../src/protocol'
import { now } from '../clock'
import { newId } from '../Store'
import { heroBg } from './fighter'
import { type FightRecord, HP, HP_CUR, isAlive } from './FightRecord'
import type { Side } from './sides'

/** Rounds after which a fight ends undecided, unless it is to be shorter. */
export const ROUND_MAX = 15

/** How a side stands when the fight begins. `pid` counts both sides: 1 to 9 and 11 to 19, the artifacts 10 and 20. */
export function enter({ heros, artifact, boost = 0 }: Side, team: number): TeamEntry {
  const first = (team - 1) * 10,
    grow = (type: string) => 1 + ((typeof boost === 'number' ? boost : boost[Number(type)]) || 0) / 100
  return {
    team,
    artifact: artifact ? { pid: first + 10, tid: artifact } : undefined,
    heros: heros.map(({ hero: { tid, level, skin, attr }, pos, hp = 1 }): HeroEntry => {
      const raw = Object.fromEntries(Object.entries(attr!.total.raw).map(([type, value]) => [type, Math.round(value * grow(type))]))
      return {
        pid: first + pos,
        heroTid: tid,
        team,
        pos,
        level,
        skin,
        attr: { self: { raw: { ...raw, [HP_CUR]: Math.ceil(raw[HP] * hp) } } },
        buff: { list: [] },
      }
    }),
  }
}

/** A finished fight as the client gets it. */
export function finish(record: FightRecord, a: Side, b: Side, story?: BattleStory, roundMax = ROUND_MAX): BattleScript {
  const { teams, rounds, performance } = record,
    end = record.state(),
    startTime = now()
  const ends = [a, b].map(({ heros }, i) => ({
    heros: heros.map(({ hero, pos }) => ({
      idHex: hero._idHex,
      pos,
      performance: performance[teams[i].heros.find(entry => entry.pos === pos)!.pid] ?? { damage: 0, heal: 0 },
    })),
  }))
  return {
    _idHex: newId(),
    a: shown(a),
    b: shown(b),
    teamEnd: { a: ends[0], b: ends[1] },
    story,
    startTime,
    endTime: startTime + end.at,
    roundMax,
    rounds,
    end,
    winner: teams[1].heros.some(isAlive) ? 2 : 1,
  }
}

/** What others see of a side. */
export const shown = ({
  name,
  level,
  heros,
  form,
  owner,
  power = heros.reduce((sum, { hero }) => sum + hero.power!, 0),
}: Side): BattleSide => ({
  ms: { profile: { name }, level, power },
  hs: heros.map(({ hero }) => hero),
  bg: { heros: heros.map(({ hero }) => heroBg(hero, owner)) },
  grids: heros.map(({ hero: { _idHex }, pos }) => ({ _idHex, pos })),
  form,
})

/** What is left of the health of each hero of a side, as shares by the heroes' ids. */
export function hpLeft({ end, ...play }: BattleScript, side: 'a' | 'b'): Record<string, number> {
  const { heros } = end.teams[side === 'a' ? 0 : 1],
    left = (pos: number) => {
      const { raw } = heros.find(hero => hero.pos === pos)!.attr.self!
      return raw[HP_CUR] / raw[HP]
    }
  return Object.fromEntries(play[side].grids.map(({ _idHex, pos }) => [_idHex, left(pos)]))
}

/** What the other side has lost of its health, healing counted. */
export function damageIn({ rounds, end }: BattleScript): number {
  const left = ({ teams }: StateEntry) => teams[1].heros.reduce((sum, { attr }) => sum + attr.self!.raw[HP_CUR], 0)
  return Math.max(0, left(rounds[0]) - left(end))
}
