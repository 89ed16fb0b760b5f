/*
 * Draws the rune tab of the forge and turns taps into a choice and a synthesis request. It holds
 * no choice itself: the ids live in ForgeMan, read through man.runes, which skips runes that have
 * left the bag, and changed through setShowList(), which asks for a redraw while the screen is
 * open. The tip and the chooser popup change that same list, and ForgeMan empties it when the
 * answer to a synthesis arrives.
 */
import type { OwnRune } from '../../frame/data/RuneBag'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Item } from '../../frame/util/TplQuery'
import { ForgeMsg, ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { ItemTips, Managers } from '../Managers'
import { askForRolls } from '../rune/askForRolls'
import { RuneUtil } from '../rune/RuneUtil'
import { SkillPreviewMan } from '../skill/SkillPreviewMan'
import { ForgeRuneChoseMan } from './ForgeRuneChoseMan'
import type { ForgeMan } from './ForgeMan'
import { ForgeRunePointMan } from './ForgeRunePointMan'
import { ForgeRuneTipMan } from './ForgeRuneTipMan'

const RULES = 204
/** The skills that runes of this sort can have. */
const SKILLS = 2
/** Where the item is, for its tip: a rune that a synthesis may give. */
const PREVIEW = 3
const FEWEST = 2

/** Runes of one kind become one of the next, with some luck. */
export class ForgeRunePage {
  readonly taps = {
    // Without a chosen rune there is no target, and the tap does nothing.
    fwTarget: () => this.target && ItemTips[ItemType.RUNE]?.(this.target, PREVIEW),
    fwProp0: () => this.tapSlot(0),
    fwProp1: () => this.tapSlot(1),
    fwProp2: () => this.tapSlot(2),
    fwProp3: () => this.tapSlot(3),
    fwProp4: () => this.tapSlot(4),
    fwBtnOneKey: () => this.fillUp(),
    fwBtnForge: () => this.forge(),
    fwBtnSkillPreview: () => SkillPreviewMan.getIns().openTab(SKILLS),
    fwSmeltBox: () => ForgeRunePointMan.getIns().openUI(),
    btnTips: () => ExplainTipsMan.showById(RULES),
  }

  constructor(private readonly man: ForgeMan) {
    man.uiView.fwRuneList.clickHandler = ({ rune, selected }) => ForgeRuneTipMan.getIns().show(rune, selected)
  }

  /**
   * Entering the page drops the earlier choice, so a synthesis begins with empty slots.
   */
  open(): void {
    this.man.setShowList([])
    this.man.uiView.fwRuneList.scrollTo(0)
  }

  draw(): void {
    const { _ui: ui, man } = this,
      { runes, mergeable, forge } = man,
      row = TplMan.getTplInfo(TplName.RUNE_FORGE, runes[0]?.tid ?? 0)
    // The tick compares objects, not ids, so it relies on the bag giving the same object through
    // its list and through getItem().
    ui.fwRuneList.array = mergeable.map(rune => ({ rune, selected: runes.includes(rune) }))
    ui.fwRuneList.visible = mergeable.length > 0
    ui.noAnythingBox.visible = !mergeable.length
    ui.fwTarget.dataSource = { item: this.target, selected: false }
    // The chosen runes have no fixed slots: they fill from the left, and when one is taken out the
    // later ones move up.
    for (const [i, slot] of [ui.fwProp0, ui.fwProp1, ui.fwProp2, ui.fwProp3, ui.fwProp4].entries())
      slot.dataSource = { item: runes[i], selected: !!runes[i] }
    ui.fwCostBox.visible = !!row
    if (row) ui.fwMoneyBox.dataSource = MoneyCellData.getStrTypeData(row.cost, true)
    // The rate is per rune and capped: at a rate of 20, four runes show 80% and five show 100%.
    // With no row it is 0%.
    ui.fwForgeTip.text = `成功率${Math.min(100, (row?.rate ?? 0) * runes.length)}%`
    ui.fwSmeltCirBox.dataSource = { now: forge.point, max: forge.goal, percent: false }
    ui.fwSmeltOkImg.visible = man.canClaim
  }

  private get _ui() {
    return this.man.uiView
  }

  /** What the chosen runes may become. */
  private get target(): Item | undefined {
    const row = TplMan.getTplInfo(TplName.RUNE_FORGE, this.man.runes[0]?.tid ?? 0)
    return row ? { type: ItemType.RUNE, tid: row.targetId } : undefined
  }

  private tapSlot(index: number) {
    const { runes } = this.man
    if (runes[index]) ForgeRuneTipMan.getIns().show(runes[index], true)
    else ForgeRuneChoseMan.getIns().openList(runes.map(({ _idHex }) => _idHex))
  }

  /**
   * The poorest of the chosen kind; or else of the lowest kind that fills all slots, or of the one that there is most of. None with a roll
   * that waits to be saved.
   */
  private fillUp() {
    // The sort puts the lowest tid first, so find() takes the lowest kind that is numerous enough.
    // With five slots and 3, 6 and 8 free runes of tids 1, 2 and 3, that is tid 2. With 3, 4 and 2
    // none reaches five, and fullest gives tid 2 as well; on a tie the lower tid wins, as the sort
    // is stable. With no runes at all the kind is undefined, nothing matches it, and the second
    // notice below follows.
    const most = TplMan.getGlobalValue(GlobalId.FORGE_RUNES),
      { runes, mergeable } = this.man,
      kinds = [...new Set(mergeable.map(({ tid }) => tid))].sort((a, b) => a - b),
      of = (tid: number) => mergeable.filter(rune => rune.tid === tid && !rune.temp).sort(RuneUtil.poorestFirst),
      fullest = kinds.toSorted((a, b) => of(b).length - of(a).length)[0],
      kind = runes[0]?.tid ?? kinds.find(tid => of(tid).length >= most) ?? fullest,
      more: OwnRune[] = of(kind).filter(rune => !runes.includes(rune))
    if (runes.length >= most) return Managers.noticeMan.showNotice('玺印数已经满了')
    if (!more.length) return Managers.noticeMan.showNotice('没有可添加的玺印')
    // Those already chosen come first, so cutting the list at the limit drops only added ones.
    this.man.setShowList([...runes, ...more].slice(0, most).map(({ _idHex }) => _idHex))
  }

  /**
   * The ids are taken before askForRolls() runs, so the request carries the runes that were chosen
   * at the tap, and it goes out only when that calls back.
   */
  private forge() {
    const { runes } = this.man,
      runeIdHexList = runes.map(({ _idHex }) => _idHex)
    if (runes.length < FEWEST) Managers.noticeMan.showNotice(`至少放入${FEWEST}枚玺印`)
    else askForRolls(runes, () => this.man.sendMsg(ForgeMsg.FORGER_RUNE_ASK, { runeIdHexList }))
  }
}
