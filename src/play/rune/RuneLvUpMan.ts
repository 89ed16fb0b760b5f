/*
 * Feeds other runes to one rune so that its level rises, on top of the feeding popup in FeedMan. A
 * rune is kept by id and slot and looked up again through find, so what is shown follows the bag
 * or the hero who wears it. The candidates come from listFood, the preview from RuneUtil.getGrown,
 * and eat sends the choice to the server. The popup doesn't raise the rune itself: the two
 * level-up commands bring the result and make it collect anew.
 */
import type { Hears, Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { type Food, HeroMsg, ItemType, type Rune } from '../../protocol'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { FeedMan, type Morsel, morselsOf } from '../common/FeedMan'
import { Managers } from '../Managers'
import { RuneSkillUpMan } from './RuneSkillUpMan'
import { RuneUtil } from './RuneUtil'

/** Up to this quality plain runes are eaten without having been chosen one by one, but for those with a roll that waits to be saved. */
const PLAIN = 2

/** Raises the level of a rune, which eats others. */
export class RuneLvUpMan extends FeedMan<'RuneLvUp', OwnRune> {
  static readonly getIns = single(() => new RuneLvUpMan('RuneLvUp'))
  protected readonly type = ItemType.RUNE
  protected readonly sayings = {
    full: '当前玺印已满级',
    fullSure: '当前玺印已满级，不能再继续强化',
    nothing: '请先选择要消耗的玺印',
    waste: '本次强化会溢出经验，溢出的部分将会被浪费，是否继续？',
  }

  show(rune: OwnRune, pos?: number, hero?: HeroData): void {
    this.open(rune._idHex, hero?.idHex, pos)
  }

  protected override hears(): Hears {
    const risen = ({ rune }: { rune: Rune }) => {
      Managers.noticeMan.showNotice('强化成功')
      // The notice is shown for whichever rune rose, but the list is rebuilt only when it is the
      // one this popup has open.
      if (rune._idHex !== this.idHex) return
      this.collect()
      this._ui.listSelect.scrollTo(0)
    }
    return {
      ...super.hears(),
      [GameCmd.RUNE_SKILL_LEVEL_UP]: skills => RuneSkillUpMan.getIns().show(skills),
      [GameCmd.BAG_RUNE_LEVEl_UP]: risen,
      [GameCmd.HERO_RUNE_LEVEL_UP]: risen,
    }
  }

  protected override taps(): Taps<'RuneLvUp'> {
    return { ...super.taps(), btnTips: () => ExplainTipsMan.showById(189) }
  }

  protected find = () => this.data.bag.find(ItemType.RUNE, this.idHex, this.slot)

  protected get lists() {
    return [this._ui.listSelect]
  }

  /** What is made to be eaten comes first, then plain runes; those with levels are never eaten. */
  protected listFood(): Morsel<OwnRune>[][] {
    // The rune being raised is left out, or it could be eaten by itself. Food with tid 102 comes
    // before a plain rune with tid 3, and that one before tid 5; a rune above 5 that isn't food is
    // left out.
    const food = this.data.bag.rune.list
      .filter(({ _idHex, tid, baseTpl }) => _idHex !== this.idHex && (baseTpl.isFood || tid <= RuneUtil.LAST_PLAIN_RUNE))
      .sort((a, b) => b.baseTpl.isFood - a.baseTpl.isFood || a.tid - b.tid)
    return [food.flatMap(rune => morselsOf(rune, rune.baseTpl.exp, !!rune.baseTpl.isFood))]
  }

  protected isPlain = ({ baseTpl, temp }: OwnRune) => !!baseTpl.isFood || (baseTpl.quality <= PLAIN && !temp)
  /**
   * Works on a copy, so a preview leaves the rune in the bag as it is.
   */
  protected grow = RuneUtil.getGrown
  protected progress = ({ exp = 0, baseTpl }: OwnRune) => (baseTpl.nextLevelId ? { exp, need: baseTpl.lvUpExp } : undefined)
  /**
   * At the last level getGrown stops taking experience off, so what remains in exp there has
   * bought nothing.
   */
  protected isWasteful = ({ exp = 0, baseTpl }: OwnRune) => !baseTpl.nextLevelId && exp > 0
  protected nameOf = ({ baseTpl }: OwnRune) => baseTpl.name
  protected levelOf = ({ baseTpl }: OwnRune) => baseTpl.level

  protected compare(now: OwnRune, next: OwnRune) {
    this._ui.boxBefore.dataSource = { rune: now }
    this._ui.boxAfter.dataSource = { rune: next, before: now }
  }

  protected showFull(rune: OwnRune) {
    this._ui.boxFull.dataSource = { rune }
  }

  protected eat(runeList: string[], consume: { items: Food[] }) {
    this.sendAlone(HeroMsg.RUNE_LEVEL_UP_REQ, { runeIdHex: this.idHex, ...this.slot, runeList, consume })
  }
}
