/*
 * Shows a tip for hero fragments, with buttons that lead to their sources, to the hero and to
 * merging. `show` keeps the fragment that the taps later act on. Merging either sends a request
 * itself or hands over to `BagFragMergeMan` when there is a number to choose.
 */
import type { Taps } from '../../frame/BaseMan'
import type { Fragment } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { CampType } from '../../frame/util/CampType'
import type { Item } from '../../frame/util/TplQuery'
import { BagMsg, ItemType } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { HeroTJDetailMan } from '../hero/HeroTJDetailMan'
import { Managers } from '../Managers'
import { BagFragMergeMan } from './BagFragMergeMan'
import { PropGetInfoMan } from './PropGetInfoMan'

/** What there is to know about the fragments of a hero, and the hero that they make. */
export class FragTipMan extends TipMan<'FragTip'> {
  static readonly getIns = single(() => new FragTipMan('FragTip'))
  private fragment!: Fragment

  /** Without an id nothing can be done to them. */
  show(fragment: Item & { _idHex?: string }): void {
    this.openUI()
    const { boxCtn, labName, htmlDesc, boxHandle, btnGet, btnDetail, btnMerge } = this._ui
    GridFactory.addItemGrid(fragment, boxCtn).mouseEnabled = false
    this.fragment = fragment as Fragment
    labName.text = fragment.baseTpl?.name
    this.describe(htmlDesc, FragTipMan.getDesc(this.fragment))
    // Without a `mergeHeroId` there is no particular hero for `btnDetail` to open.
    const named = this.fragment.fragTpl?.mergeHeroId ? [btnDetail] : []
    this.spread(boxHandle, fragment._idHex ? [btnGet, ...named, btnMerge] : [])
    this.stack(160, 25, htmlDesc, boxHandle)
  }

  /**
   * Describes either a random hero, where `mergeRule` is set, or the one that the fragments are
   * named after. Fragments without a recipe get an empty text.
   */
  static getDesc({ baseTpl, fragTpl }: Pick<Fragment, 'baseTpl' | 'fragTpl'>): string {
    if (!fragTpl) return ''
    // A `camp` of 0 leaves `family` empty, so the text speaks of heroes of no particular camp.
    const { mergeRule, camp, cost, star } = fragTpl,
      family = camp ? `${CampType.getName(camp)}系` : ''
    return mergeRule
      ? `蕴含${family}英雄灵力的碎片，${cost}个碎片可合成随机${star}星${family}英雄`
      : `蕴含${baseTpl.name}灵力的碎片，${cost}个碎片可合成${star}星${baseTpl.name}`
  }

  protected override taps(): Taps<'FragTip'> {
    // The tip closes after each action, even when `merge` has only shown a notice.
    const then = (act: () => void) => () => {
      act()
      this.closeUI()
    }
    return {
      btnGet: then(() => PropGetInfoMan.getIns().showGetInfoDetail(this.fragment.tid, ItemType.FRAGMENT)),
      btnDetail: then(() => HeroTJDetailMan.getIns().showHero(this.fragment.fragTpl.mergeHeroId)),
      btnMerge: then(() => this.merge()),
    }
  }

  private merge() {
    const {
      tid,
      num,
      fragTpl: { cost },
    } = this.fragment
    // At a cost of 50, 49 fragments bring the notice, 50 to 99 make one hero at once, and 100 or
    // more open the count question, since only then is there a choice.
    if (num < cost) Managers.noticeMan.showNotice('数量不足')
    else if (num < cost * 2) this.sendMsg(BagMsg.FRAGMENT_MERGE_REQ, { id: tid, num: 1 })
    else BagFragMergeMan.getIns().show(tid)
  }
}
