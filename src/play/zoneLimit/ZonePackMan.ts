import { faults } from '../../engine'
import type { Hears, Taps } from '../../frame/BaseMan'
import type { Asks, Bought, Packs, Quests } from '../../protocol'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { OfferMan, type OfferRules } from '../offer/OfferMan'
import { isWaiting } from '../offer/quests'
import { findRow, rowsOf } from '../offer/rows'
import type { ZonePack } from './ZonePackCell'

type ZoneRecord = Packs & Quests
export type ZoneRules = OfferRules<ZoneRecord> & {
  /** Tells what all have bought together. */
  all: '1007.2' | '24.151'
  goods: 'ACT_ZONELIMIT_GOODS' | 'ZONE_LIMIT'
  prizes: 'ACT_ZONELIMIT_PRIZE' | 'ZONE_LIMIT_PRIZE'
  claim: Asks<{ tid: number }>
  /** Asks for what money doesn't buy. */
  buy?: Asks<{ tid: number }>
}

/** The explanation behind "?". */
const RULES = 1551

/** The base of packs that the whole server buys: whatever it has bought opens chests for everybody. */
export abstract class ZonePackMan<S extends 'ActZoneLimit' | 'ZoneLimit'> extends OfferMan<S, ZoneRecord> {
  private bought: Bought[] = []
  protected abstract override get rules(): ZoneRules
  protected abstract show(packs: ZonePack[]): void

  buyGift(goodsId: number): void {
    const { goods, buy } = this.rules
    this.buy(findRow(goods, goodsId)!, () => buy && this.sendMsg(buy, { tid: goodsId }))
  }

  override draw() {
    this.show(this.packs)
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(isWaiting)
  }

  protected override hears(): Hears {
    // when all is over there are none, but the last ones are still to be seen for a moment
    return { ...super.hears(), [this.rules.all]: ({ items }: Packs) => void (this.bought = items.length ? items : this.bought) }
  }

  protected override taps(): Taps<S> {
    return { btnTips: () => ExplainTipsMan.showById(RULES) } as unknown as Taps<S>
  }

  /** Those of which both counts are known. */
  private get packs(): ZonePack[] {
    const { items, list } = this.srvData!,
      { goods, prizes, claim } = this.rules
    return items.flatMap(myData => {
      const { tid } = myData,
        srvData = this.bought.find(item => item.tid === tid),
        tpl = findRow(goods, tid)
      if (!srvData) faults.report('normalError', `全服数据id没有${tid}`)
      if (!srvData || !tpl) return []
      const milestones = rowsOf(prizes)
        .filter(({ propId }) => propId === tid)
        .map(({ id, buyTimes, rwd }) => {
          const { done, got } = list.find(({ tid }) => tid === id) ?? {}
          return { num: buyTimes, rwd, state: got ? 2 : done ? 1 : 0, claim: () => this.sendMsg(claim, { tid: id }) }
        })
      return { myData, srvData, tpl, milestones, buy: () => this.buyGift(tid) }
    })
  }
}
