/*
 * Supplies FeedMan with what is special to souls: which one grows, what it may eat, how its growth
 * is reckoned and which request is sent.
 */
import type { MingGe } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { type Food, HeroMsg, ItemType } from '../../protocol'
import { FeedMan, type Morsel, morselsOf } from '../common/FeedMan'
import { MingGeUtil } from './MingGeUtil'

/** Raises the level of a soul, which devours others. */
export class DestinyLevelUpMan extends FeedMan<'DestinyLevelUp', MingGe> {
  static readonly getIns = single(() => new DestinyLevelUpMan('DestinyLevelUp'))
  protected readonly type = ItemType.MING_GE
  protected readonly sayings = {
    full: '兽魂已满级',
    fullSure: '当前兽魂已满级，不能再继续吞噬',
    nothing: '请先选择要吞噬的兽魂',
    waste: '本次吞噬会溢出经验，溢出的部分将会被浪费，是否继续？',
  }

  show(idHex: string, heroIdHex?: string | null, pos?: number | null): void {
    this.open(idHex, heroIdHex, pos)
  }

  /**
   * An arrow function, so that idHex and slot are read at each call and the soul is looked up
   * afresh in the bag.
   */
  protected find = () => this.data.bag.find(ItemType.MING_GE, this.idHex, this.slot)

  protected get lists() {
    return [this._ui.listSelect0, this._ui.listSelect]
  }

  /** What is made to be eaten, and souls, the plainest first. */
  protected listFood(): Morsel<MingGe>[][] {
    // The growing soul is left out, or it could be offered as its own food.
    const food = this.data.bag.mingGe.list.filter(({ _idHex }) => _idHex !== this.idHex),
      isMade = ({ baseTpl }: MingGe) => baseTpl.type === 0,
      made = food.filter(isMade).sort((a, b) => a.tid - b.tid),
      souls = food
        .filter(soul => !isMade(soul))
        .sort(
          (a, b) =>
            a.baseTpl.type - b.baseTpl.type || a.baseTpl.quality - b.baseTpl.quality || a.tid - b.tid || (a.level ?? 0) - (b.level ?? 0),
        )
    // A soul is worth the experience it has gathered plus that of its template: 30 gathered and
    // 100 from the template make 130. Missing experience counts as 0.
    return [made, souls].map(list => list.flatMap(soul => morselsOf(soul, (soul.exp ?? 0) + soul.baseTpl.exp, isMade(soul))))
  }

  protected isPlain = ({ baseTpl }: MingGe) => baseTpl.type === 0 || baseTpl.quality <= 1
  /**
   * This and the similar fields below hand over functions detached from MingGeUtil, so these
   * cannot rely on "this" being that class.
   */
  protected grow = MingGeUtil.getGrown
  protected progress = MingGeUtil.getProgress
  /**
   * Only experience beyond the need of the top level is waste: with a need of 500, 500 passes and
   * 501 does not.
   */
  protected isWasteful = (soul: MingGe) => MingGeUtil.isTop(soul) && (soul.exp ?? 0) > MingGeUtil.getExp(soul, MingGeUtil.getLevel(soul))!
  protected nameOf = MingGeUtil.getName
  protected levelOf = MingGeUtil.getLevel

  protected compare(now: MingGe, next: MingGe) {
    this._ui.boxBefore.dataSource = now
    this._ui.boxAfter.dataSource = next
  }

  protected showFull(soul: MingGe) {
    this._ui.boxFull.dataSource = soul
  }

  protected eat(consumeIds: string[], consume: { items: Food[] }) {
    this.sendAlone(HeroMsg.MING_GE_LEVEL_UP_REQ, { birthChartIdHex: this.idHex, ...this.slot, consumeIds, consume })
  }
}
