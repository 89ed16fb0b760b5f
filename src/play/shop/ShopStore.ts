import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Mall, ShopMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { findRow } from '../offer/rows'

interface ShopEntry {
  id: number
  /** The shops within it, where it has any. */
  typeArr?: { id: number }[]
}

/** Where the points shop stands, the one with shops of its own. */
const POINTS = 2
/** The client asks for a shop again after so many ms at the earliest. */
const PAUSE = 5000

const malls = new Map<number, Mall>()
/** When the client last asked for each shop by itself. */
const asked = new Map<number, number>()

/** What the shops offer the player. */
export const ShopStore = {
  /** The place of the shop whose goods other screens sell one by one. */
  PROPSHOPINDEX: 6,
  /** The shops in their order. */
  allShopTabData: [] as ShopEntry[],

  /** Finds the shops in the tables. */
  decodeTpl(): void {
    const rows = TplMan.getTplInfo(TplName.SHOPINFO) ?? [],
      inTab = (tab: number) => rows.filter(row => row.tab === tab).sort((a, b) => a.subTab - b.subTab)
    ShopStore.allShopTabData = [...new Set(rows.map(({ tab }) => tab))]
      .sort((a, b) => a - b)
      .map(tab => ({ id: inTab(tab)[0].id, typeArr: tab === POINTS ? inTab(tab).map(({ id }) => ({ id })) : undefined }))
  },

  /** What a shop offers, as far as it is known. Where nothing is known, or a free refresh has fallen due since, the server is asked. */
  getShowData(mallId: number): Mall | undefined {
    const mall = malls.get(mallId),
      now = TimeUtil.getTimeStamp()
    if ((!mall || isDue(mall)) && now - (asked.get(mallId) ?? -PAUSE) >= PAUSE) {
      asked.set(mallId, now)
      LogicModule.sendMsg(ShopMsg.SHOP_LIST_ASK, { mallID: mallId, refreshType: 0, errorType: 1 })
    }
    return mall
  },

  setShowData(mallId: number, mall: Mall): void {
    malls.set(mallId, mall)
  },

  /** Leaves out goods that only a newer client knows, before the data of an answer are stored. */
  checkShopDataRec(_mallId: number, { mallDetail: mall }: { mallDetail: Mall }): void {
    mall.itemList = mall.itemList.filter(({ tid }) => findRow('SHOPGOODS', tid))
  },

  /** The free refreshes that a shop has now, and the ms until the next one: 0 where there are all, or none ever. */
  refreshOf(mall: Mall): { free: number; ms: number } {
    const { freeTime, freeTimesMax } = infoOf(mall.id),
      isFull = !(mall.freeTimes < freeTimesMax)
    return {
      free: mall.freeTimes + (isDue(mall) ? 1 : 0),
      ms: freeTime && !isFull ? TimeUtil.getRefreshTimeStamp(freeTime) - TimeUtil.getTimeStamp() : 0,
    }
  },
}

export const infoOf = (mallId: number): Row<'SHOPINFO'> => TplMan.getTplInfo(TplName.SHOPINFO, mallId)!

/** A refresh may have come that the server has not counted in yet. */
function isDue({ id, freeTimes, lastFreeRefreshTime }: Mall): boolean {
  const { freeTime, freeTimesMax } = infoOf(id)
  return !!freeTime && freeTimes < freeTimesMax && TimeUtil.getRefreshTimeStamp(freeTime, lastFreeRefreshTime) <= TimeUtil.getTimeStamp()
}
