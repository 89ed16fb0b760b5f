import { TplMan } from '../../../frame/tpl/TplMan'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import type { PlayTimes, SkyBattleData, SkyBattleRecord } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { Tries } from '../../floors/Tries'

const tries = new Tries(FuncId.SKYBATTLE)
/** Below all places: where somebody comes from who had none. */
const OUTSIDE = 1001

/** The ladder, as the server has told it, and the player on it. */
export const SkyBattleStore = {
  tries,
  _startTime: 0,
  _overTime: 0,
  /** The place before the present fight. */
  _oldRank: OUTSIDE,
  /** The places that were given a thumb today. */
  admireRanks: [] as number[],
  /** Others that the server hasn't counted yet, the oldest first. */
  thumbs: [] as number[],
  /** The player's own fights, and those of the best, once the server has told them. */
  myRecordData: undefined as SkyBattleRecord[] | undefined,
  allRecordData: undefined as SkyBattleRecord[] | undefined,
  _data: undefined as SkyBattleData | undefined,

  get data(): SkyBattleData | undefined {
    return SkyBattleStore._data
  },
  set data(data: SkyBattleData) {
    const { startTime, overTime, playTimes, admired, rank } = data
    // each season begins without places
    if (rank < 0) SkyBattleStore._oldRank = OUTSIDE
    Object.assign(SkyBattleStore, { _data: data, _startTime: startTime, _overTime: overTime, playTimes, admireRanks: admired })
  },

  get startTime(): number {
    return SkyBattleStore._startTime
  },
  get overTime(): number {
    return SkyBattleStore._overTime
  },
  clearTime(): void {
    Object.assign(SkyBattleStore, { _startTime: 0, _overTime: 0 })
  },

  /** A season begins and ends by the clock. */
  get isOpen(): boolean {
    const { startTime } = SkyBattleStore
    return startTime > 0 && startTime <= TimeUtil.getTimeStamp() && SkyBattleStore.getCdTime() > 0
  },
  /** Ms until the season ends, while it runs. */
  getCdTime(): number {
    const { startTime, overTime } = SkyBattleStore,
      now = TimeUtil.getTimeStamp()
    return startTime <= now ? overTime - now : 0
  },

  get isAllow(): boolean {
    return SkyBattleStore.data?.isAllow ?? false
  },

  /** The player's place from 1 on, -1 for none. */
  get rank(): number {
    return SkyBattleStore.data?.rank ?? -1
  },
  set rank(rank: number) {
    if (SkyBattleStore._data) SkyBattleStore._data.rank = rank
  },
  freshOldRank(): void {
    SkyBattleStore._oldRank = SkyBattleStore.rank
  },
  /** Places that a fight has brought: none to who had no place before. */
  gainedTo(rank: number): number {
    const { _oldRank } = SkyBattleStore
    return rank > 0 && _oldRank < OUTSIDE ? Math.max(0, _oldRank - rank) : 0
  },

  /** Whom the player may challenge, the last place first. */
  getList: (): SkyBattleData['list'] | undefined => SkyBattleStore.data?.list,
  /** A hero of the camp that stands for an empty place, from 0 on. */
  getHeroIdIndex: (place: number): number =>
    TplMan.getTplInfo(TplName.HERO, null, { camp: place + 1 })?.find(({ protoId }) => protoId)?.id ?? 0,

  get playTimes(): PlayTimes | undefined {
    return tries.times
  },
  set playTimes(playTimes: PlayTimes) {
    tries.set(playTimes)
  },
  get timesTpl() {
    return tries.rules
  },
  getFreeTimes: (): number => tries.left,
  getLeftBuyTimes: (): number => tries.leftToBuy,
  getCurBuyTimes: (): number => tries.bought,

  /** Whether a place from 1 on can be given a thumb: not the player's own, and each once a day. */
  isCanAdmired(rank: number): boolean {
    const { data, admireRanks, thumbs } = SkyBattleStore
    return !!data && rank !== data.rank && ![...admireRanks, ...thumbs].includes(rank)
  },
}
