/*
 * Describes one destiny soul in a tip: name, type, position, what its level gives, its random
 * attributes, and the buttons that fit where it was opened from. `show` fills the widgets itself,
 * section by section, and stacks the sections at the end. The soul, the hero and the slot are kept
 * as shared state, since the button handlers need them later. Most of the handlers lead to another
 * popup or send a message, and then close the tip.
 */
import type { Taps } from '../../frame/BaseMan'
import type { MingGe } from '../../frame/data/Bag'
import { ColorDef } from '../../frame/def/ColorDef'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import type { Item } from '../../frame/util/TplQuery'
import { HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { Managers } from '../Managers'
import { DestinyLevelUpMan } from './DestinyLevelUpMan'
import { DestinyRandomAttrMan } from './DestinyRandomAttrMan'
import { MingGeChooseMan } from './MingGeChooseMan'
import { MingGeUtil } from './MingGeUtil'

/** An attribute that its level has not brought yet. */
const PALE = '#665e58'

/** What there is to know about a destiny soul. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class DestinyTipsMan extends TipMan<'DestinyTips'> {
  static readonly getIns = single(() => new DestinyTipsMan('DestinyTips'))
  private soul!: MingGe
  private heroIdHex?: string | null
  private pos?: number | null

  /**
   * `heroIdHex` and `pos` must be given when `from` is 1, because taking off and replacing send
   * them on as present. For a soul in the bag they may be missing.
   */
  show(item: Item, from = 0, heroIdHex?: string | null, pos?: number | null): void {
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid(item, ui.boxCtn).mouseEnabled = false
    // `this.soul` has to be set before the three show methods run, as they read it from there and
    // not from an argument.
    const soul = (this.soul = item as MingGe),
      place = TplMan.getTplInfo(TplName.MING_GE_POSITION, soul.baseTpl.posId)
    Object.assign(this, { heroIdHex, pos })
    ui.labName.apply({ text: MingGeUtil.getName(soul), color: QualityType.toColor2(soul.baseTpl.quality) })
    ui.labType.text = `类型：${MingGeUtil.isBase(soul) ? '基础' : '技能'}兽魂`
    ui.labLevel.text = `方位：${place?.name ?? '未知'}`
    this.showLevel()
    this.showRandom()
    this.showHandles(from)
    // Comes last, when the methods above have decided which sections are visible and which buttons
    // there are.
    this.stack(170, 10, ui.boxType1, ui.boxMax, ui.boxType2, ui.boxRandomAttr, ui.boxHandle, ui.labTip)
  }

  protected override taps(): Taps<'DestinyTips'> {
    // The soul is read when the button is tapped, not when the handlers are made, so a tip that is
    // shown again acts on its latest soul. The action runs before the tip closes.
    const then = (act: (soul: MingGe) => void) => () => {
      act(this.soul)
      this.closeUI()
    }
    return {
      // Not wrapped in `then`, so the tip stays open beneath the explanation.
      btnPreview: () => ExplainTipsMan.show(rangesOf(this.soul)),
      btnRandomAttr: then(soul => DestinyRandomAttrMan.getIns().show(soul, this.heroIdHex, this.pos)),
      btnLevelUp: then(({ _idHex }) => DestinyLevelUpMan.getIns().show(_idHex, this.heroIdHex, this.pos)),
      btnOff: then(() => this.sendMsg(HeroMsg.MING_GE_TAKE_OFF_REQ, { heroIdHex: this.heroIdHex!, pos: this.pos! })),
      btnOn: then(() => Managers.heroMan.openByType(0)),
      btnReplace: then(soul => MingGeChooseMan.getIns().show(soul.baseTpl.type, soul, this.heroIdHex!, this.pos!)),
    }
  }

  /** Attributes, the one that the highest level adds, and the skill. */
  private showLevel() {
    // A base soul takes its row from the attribute table and may have a highest attribute; another
    // takes it from the skill table and has none. A skill row can bring attributes too, so the
    // attribute section depends on `attr` and not on the type of soul.
    const { soul, _ui: ui } = this,
      isBase = MingGeUtil.isBase(soul),
      row = isBase ? MingGeUtil.getAttrTpl(soul) : MingGeUtil.getSkillTpl(soul),
      highest = isBase ? MingGeUtil.getHighestAttr(soul) : undefined,
      isActive = MingGeUtil.getLevel(soul) >= MingGeUtil.TOP,
      color = isActive ? ColorDef.QUALITY_GREEN : PALE
    ui.listAttr.array = AttrType.splitStr2Arr(row?.attr)
    ui.boxType1.visible = !!row?.attr
    ui.boxMax.visible = !!highest
    ui.boxAttrMax.dataSource = highest
    ui.boxAttrMax.setColor(color)
    // The text changes exactly at `TOP`: one level below it the line is pale and names the level
    // that is needed, from `TOP` on it is green.
    ui.labAttrMaxTip.apply({ color, text: isActive ? '(已激活)' : `(兽魂${MingGeUtil.TOP}级激活)` })
    ui.boxType2.visible = !isBase
    // The skill is looked up only for souls that aren't base ones.
    if (!isBase) ui.boxSkill.dataSource = { tid: MingGeUtil.getSkill(soul).tid }
  }

  private showRandom() {
    const { boxRandomAttr, listRandomAttr, labRandomDesc } = this._ui,
      { randomAttrs, qualityTpl } = this.soul,
      { randomAttrNum, maxTeam } = qualityTpl
    boxRandomAttr.visible = randomAttrNum > 0
    listRandomAttr.visible = !!randomAttrs
    // Places are counted from 1 and the array from 0. With `randomAttrNum` 2, `i` is 0 and 1 and
    // reads places 1 and 2. A place without a roll gets an undefined `attrId`, which its cell
    // shows as unknown.
    listRandomAttr.array = Array.from({ length: randomAttrNum }, (_, i) => ({ attrId: randomAttrs?.[i + 1], maxTeam }))
    // Stands in for the list as long as the soul has no random attributes at all, and tells how
    // many would be drawn from how many kinds.
    labRandomDesc.apply({ visible: !randomAttrs, text: `从${MingGeUtil.getKinds(this.soul).length}种属性中随机获得${randomAttrNum}种属性` })
  }

  private showHandles(from: number) {
    const { boxHandle, btnRandomAttr, btnLevelUp, btnOff, btnOn, btnReplace } = this._ui,
      { soul } = this
    // A soul that is only looked at gets an empty set of buttons.
    if (from === 2) return this.pairs(boxHandle, [])
    // Buttons are collected in the order in which they are laid out. A worn soul at the top level
    // with random places gets three: random, off, replace. One from the bag, below the top and
    // without random places, gets two: level up, on.
    this.pairs(boxHandle, [
      ...(soul.qualityTpl.randomAttrNum ? [btnRandomAttr] : []),
      ...(MingGeUtil.isTop(soul) ? [] : [btnLevelUp]),
      ...(from === 1 ? [btnOff, btnReplace] : [btnOn]),
    ])
  }
}

/** Each kind of random attribute that a soul can have, from the weakest to the strongest. */
function rangesOf(soul: MingGe): string {
  // The weakest value of a kind comes from the row of `minTeam`, the strongest from that of
  // `maxTeam`. A kind that lacks either row yields an empty array, which `flatMap` drops, so it
  // leaves no blank line. The heading stays even if no kind is left.
  const { minTeam, maxTeam } = soul.qualityTpl,
    ranges = MingGeUtil.getKinds(soul).flatMap(kind => {
      const [low, high] = [minTeam, maxTeam].map(team => MingGeUtil.getRandomOf(team, kind))
      return low && high ? `${AttrType.toNameValueStr(low, '：')} - ${AttrType.toStr(high.type, high.value)}` : []
    })
  return ['随机属性范围：', ...ranges].join('<br>')
}
