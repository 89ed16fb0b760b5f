/*
 * Fills a tip with a rune's score, attributes, levels and skills, and offers the actions that suit
 * its kind and place. `show` stores the rune with its slot and hero, opens the view, fills it and
 * lays it out from top to bottom. The buttons later read the same stored fields and pass them on
 * to the popups for merging, feeding, reforging or replacing, or send a request themselves.
 */
import type { Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { ColorDef } from '../../frame/def/ColorDef'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { AttrType } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { HeroMsg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { TipMan } from '../common/TipMan'
import { Managers } from '../Managers'
import { SkillPreviewMan } from '../skill/SkillPreviewMan'
import { RuneChooseMan } from './RuneChooseMan'
import { RuneLvUpMan } from './RuneLvUpMan'
import { RuneReforgeMan } from './RuneReforgeMan'
import { RuneTuPoMan } from './RuneTuPoMan'
import { RuneUtil } from './RuneUtil'

/** The forge's tab for runes. */
const FORGE_TAB = 1
/** An attribute that its level has not brought yet. */
const PALE = '#665e58'

/** What there is to know about a rune. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class RuneDetailMan extends TipMan<'RuneDetail'> {
  static readonly getIns = single(() => new RuneDetailMan('RuneDetail'))
  private rune!: OwnRune
  /**
   * Slot and hero must both be given when `from` is 1: taking off and replacing are offered just
   * then, and use them unchecked.
   */
  private pos?: number
  private hero?: HeroData

  show(rune: OwnRune, from = 2, pos?: number, hero?: HeroData): void {
    // Stored before the rest, because the levels, the buttons and the dot are worked out from
    // `this.rune`.
    Object.assign(this, { rune, pos, hero })
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid(rune, ui.boxCtn).mouseEnabled = false
    ui.labName.apply({ text: rune.baseTpl.name, color: QualityType.toColor2(rune.baseTpl.quality) })
    ui.labCP.text = `评分:${RuneUtil.getScore(rune)}`
    ui.listAttr.array = RuneUtil.getAttrs(rune.attrIds)
    this.showLevels()
    ui.boxSkill.visible = rune.skillIds.length > 0
    ui.listSkill.array = rune.skillIds.map(tid => ({ tid }))
    this.pairs(ui.boxHandle, this.handlesFor(from))
    this.stack(170, 10, ui.boxAttr, ui.boxLevel, ui.boxSkill, ui.boxHandle)
    // Comes last: the dot is placed by where the buttons and their box have ended up.
    this.checkDotTupo()
  }

  protected override taps(): Taps<'RuneDetail'> {
    // Runs the action first and closes the tip after it. The fields are read at the tap, so the
    // action concerns the rune shown then.
    const then = (act: () => void) => () => {
      act()
      this.closeUI()
    }
    return {
      btnPreview: () => SkillPreviewMan.getIns().openUI(),
      btnMerge: then(() => Managers.forgeMan.openTabUi(FORGE_TAB)),
      btnTupo: then(() => RuneTuPoMan.getIns().show(this.rune, this.pos, this.hero)),
      btnUp: then(() => RuneLvUpMan.getIns().show(this.rune, this.pos, this.hero)),
      // Reforging and decomposing aren't wrapped in `then`, as they may be refused or declined;
      // they close the tip themselves when they go ahead.
      btnReforge: () => this.reforge(),
      btnDecompose: () => this.decompose(),
      btnRuneOff: then(() => this.sendMsg(HeroMsg.RUNE_OFF_REQ, { heroIdHex: this.hero!.idHex!, pos: this.pos! })),
      btnRuneOn: then(() => Managers.heroMan.openByType(0)),
      btnReplace: then(() => RuneChooseMan.getIns().show(this.pos!, this.hero!.idHex!)),
    }
  }

  private showLevels() {
    const { _ui: ui, rune } = this,
      ids = RuneUtil.getLevelIds(rune)
    ui.boxLevel.visible = rune.tid > RuneUtil.LAST_PLAIN_RUNE
    for (const place of [0, 1, 2] as const) {
      // A place without an id gives an empty list and so no `attr`; it is then shown pale with
      // question marks.
      const [attr] = ids[place] ? RuneUtil.getAttrs([ids[place]]) : [],
        color = attr ? ColorDef.QUALITY_GREEN : PALE
      ui[`labAttr${place}`].apply({ color, text: attr ? AttrType.toNameValueStr(attr) : '？？？' })
      ui[`labLv${place}`].color = color
    }
  }

  /** What can be done with a rune of its kind. What is only eaten can't be used otherwise. */
  private handlesFor(from: number) {
    const { btnMerge, btnTupo, btnUp, btnReforge, btnDecompose, btnRuneOff, btnRuneOn, btnReplace } = this._ui,
      { tid, baseTpl } = this.rune,
      last = RuneUtil.LAST_PLAIN_RUNE
    // Set before the early return, so the look doesn't linger from the rune shown before. Grey is
    // only a look: `reforge` makes its own test and tells the reason.
    btnReforge.gray = this.isGrowing
    if (from === 2 || baseTpl.isFood) return []
    // The first button follows the stage: merge below the last plain rune, break through at it,
    // level up above it while levels remain, and none at the top level. A worn rune that still
    // grows thus gets btnUp, btnReforge, btnRuneOff and btnReplace. Decomposing is offered for
    // plain runes in the bag, not for those with levels.
    return [
      ...(this.isGrowing ? [btnUp] : tid === last ? [btnTupo] : tid < last ? [btnMerge] : []),
      btnReforge,
      ...(from === 1 ? [btnRuneOff, btnReplace] : tid > last ? [btnRuneOn] : [btnDecompose, btnRuneOn]),
    ]
  }

  /** A rune with levels, below the last one. */
  private get isGrowing(): boolean {
    // The last level has no next one, which its row tells with a `nextLevelId` of 0.
    return this.rune.tid > RuneUtil.LAST_PLAIN_RUNE && this.rune.baseTpl.nextLevelId > 0
  }

  private checkDotTupo() {
    const { dotTupo, btnTupo, boxHandle } = this._ui
    dotTupo.visible = btnTupo.visible && boxHandle.visible && RuneUtil.canTupo(this.rune)
    // The sum takes the button's position as its middle. With the box at (100, 400) and a button
    // of 120 by 50 at (60, 30), the dot goes to (196, 401), near the upper right corner.
    dotTupo.pos(boxHandle.x + btnTupo.x + btnTupo.width / 2 - 24, boxHandle.y + btnTupo.y - btnTupo.height / 2 - 4)
  }

  private reforge() {
    if (this.isGrowing) return Managers.noticeMan.showNotice(`${this.rune.baseTpl.name}满级后才可重铸`)
    RuneReforgeMan.getIns().show(this.rune, this.pos, this.hero)
    this.closeUI()
  }

  private decompose() {
    // The id is taken when the button is pressed, so a yes concerns the rune that was asked about,
    // even if `this.rune` has changed since. Once that rune has left the bag, the text function
    // gives no question.
    const { _idHex: runeIdHex, baseTpl } = this.rune,
      isThere = () => this.data.bag.rune.getItem(runeIdHex)
    MsgBoxMan.confirm(
      () => isThere() && `分解此玺印可以获得${StrUtil.getHtmlByItemStr(baseTpl.decomposeItem)}，是否继续？`,
      () => {
        this.sendMsg(HeroMsg.RUNE_DECOMPOSE_REQ, { runeIdHex })
        this.closeUI()
      },
      '',
      // the next one of its kind is asked about in the same words
      () => runeIdHex,
    )
  }
}
