import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { AdventureInfo, QuickTimes } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'

const MINUTE = 60_000

/** How far the player is in the story, and what idling brings him. The highest stage cleared is `missionId` of the master. */
export const AdventureStore = {
  info: { missionId: 0, lastHangGotTime: 0, maxHangTime: 0, tgRwds: [], rwdEx: 0 } as AdventureInfo,
  quick: { free: 0, buy: 0, cost: '', privilege: false } as QuickTimes,

  stageRow: (stage: number): Row<'ADVENTURE'> | null => TplMan.getTplInfo(TplName.ADVENTURE, stage),

  /** Where the player idles: before the first victory at the first stage. */
  get idleRow(): Row<'ADVENTURE'> {
    return AdventureStore.stageRow(Math.max(1, GameData.getIns().master.missionId))!
  },

  /** The stage to be fought next; none after the last. */
  get nextRow(): Row<'ADVENTURE'> | null {
    return AdventureStore.stageRow(GameData.getIns().master.missionId + 1)
  },

  /** The next stage with an extra reward that was not taken yet. */
  get nextExtra(): Row<'ADVENTURE'> | undefined {
    return TplMan.getTplInfo(TplName.ADVENTURE)?.find(({ id, rwdEx }) => rwdEx && id > AdventureStore.info.rwdEx)
  },

  /** Ms since idling was last paid, also those that pay no more. */
  get idleTime(): number {
    return GameData.getIns().serverTime - AdventureStore.info.lastHangGotTime
  },

  get isChestFull(): boolean {
    const { idleTime, info } = AdventureStore
    return info.maxHangTime > 0 && idleTime >= info.maxHangTime
  },

  /** The chest grows with the idle time: 0 to 2. */
  get chestSize(): number {
    const [, middle, large] = TplMan.getGlobalValue(GlobalId.HANG_CHESTS, 1).split('#').map(Number),
      minutes = Math.floor(AdventureStore.idleTime / MINUTE)
    return minutes < middle ? 0 : minutes < large ? 1 : 2
  },

  /** The bounty tokens that are claimed now; each minute begun counts. */
  get tokens(): number {
    const { idleTime, info, idleRow } = AdventureStore
    return idleRow.m2 * Math.ceil(Math.min(idleTime, info.maxHangTime) / MINUTE)
  },
}
