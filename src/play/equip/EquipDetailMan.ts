/*
 * Shows one piece of equipment in a tip, with the buttons that fit where it lies. `show` parses
 * the record, keeps the piece and its hero in two fields, and then fills the head, suit, camp and
 * button sections from them. The sections are stacked only after that, since filling them decides
 * which are visible. A tapped button hands on what it needs of the two fields, to another popup or
 * in a request, and then this popup closes.
 */
import type { Label, Sprite } from '../../engine'
import type { Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { ColorDef } from '../../frame/def/ColorDef'
import { EquipPart } from '../../frame/def/EquipPart'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { CampType } from '../../frame/util/CampType'
import { type Equip, EquipParser } from '../../frame/util/EquipParser'
import { TplQuery } from '../../frame/util/TplQuery'
import { type EquipRecord, HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { HeroEquipOnMan } from '../hero/HeroEquipOnMan'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { EquipMarkMan } from './EquipMarkMan'
import { EquipRecastMan } from './EquipRecastMan'
import { EquipRefineMan } from './EquipRefineMan'
import { EquipSellMan } from './EquipSellMan'

/** Where the piece is. */
const BAG = 0,
  WORN = 1
/** The first of the sections that a piece may lack. */
const SECTIONS = 250
/** What has no effect. */
const IDLE = '#665e58'

/** What there is to know about a piece of equipment, and what can be done to it. */
export class EquipDetailMan extends TipMan<'EquipDetail'> {
  static readonly getIns = single(() => new EquipDetailMan('EquipDetail'))
  private equip!: Equip
  private hero: HeroData | null = null

  /**
   * `from`: 0 it lies in the bag, 1 the player's hero wears it, 2 it is only looked at, on a hero or without one.
   * Others may tell of a piece whatever they like: only its template and its mark count.
   */
  show({ _idHex, tid, num, campMark }: EquipRecord, from = 2, hero: HeroData | null = null): void {
    // Just these four fields are taken over, and a missing mark becomes 0, so the checks below
    // meet a number.
    this.equip = EquipParser.parseData({ _idHex, tid, num, campMark: campMark || 0 })
    this.hero = hero
    // Stops before the popup opens when the template is unknown, as with `tid` 99 in the test: the
    // sections below read `baseTpl` without checking it.
    if (!TplQuery.isKnown(this.equip)) return
    this.openUI()
    this.showHead()
    this.showSuit()
    this.showCamp()
    this.showHandles(from)
    const { boxSuit, boxCamp, boxOprate } = this._ui
    this.stack(SECTIONS, 10, boxSuit, boxCamp, boxOprate)
  }

  protected override initUI() {
    // As a child of the button the dot moves along with it when `showHandles` lays the buttons
    // out.
    this._ui.btnExchange.addChild(this._ui.imgDotEquip)
  }

  protected override taps(): Taps<'EquipDetail'> {
    // The fields are read when a button is tapped, not when this table is built, so the same
    // handlers serve whichever piece was shown last. The action comes before the closing.
    const then = (act: (equip: Equip, heroIdHex?: string) => void) => () => {
      act(this.equip, this.hero?.idHex)
      this.closeUI()
    }
    // `btnOff` and `btnExchange` take the hero for granted. `showHandles` offers them for `from` 1
    // alone, so a caller that passes 1 must pass the hero as well.
    return {
      btnSell: then(equip => EquipSellMan.getIns().show(equip)),
      btnOn: then(() => Managers.heroMan.openByType(0)),
      btnOff: then(({ baseTpl }, heroIdHex) => this.sendMsg(HeroMsg.EQUIP_OFF_REQ, { heroIdHex: heroIdHex!, posList: [baseTpl.type] })),
      btnExchange: then(equip => HeroEquipOnMan.getIns().show(equip, equip.baseTpl.type, this.hero!)),
      btnRefine: then((equip, heroIdHex) => EquipRefineMan.getIns().show({ equip, from: heroIdHex ? WORN : BAG, heroIdHex })),
      btnRecast: then((equip, heroIdHex) => EquipRecastMan.getIns().show(equip, heroIdHex)),
      btnMark: then((equip, heroIdHex) => EquipMarkMan.getIns().show(equip, heroIdHex)),
    }
  }

  private showHead() {
    const { boxCtn, labName, labType, labCP, labCampAdd, baseType, baseValue, campValue } = this._ui,
      { equip, hero } = this,
      { baseTpl, baseAttr, baseCP, campMark } = equip,
      color = QualityType.toColor2(baseTpl.quality)
    GridFactory.addItemGrid(equip, boxCtn).mouseEnabled = false
    labName.apply({ text: baseTpl.name, color })
    labType.apply({ text: `(${EquipPart.getName(baseTpl.type)})`, color })
    after(labName, labType)
    // With a hero the score is worked out for that hero: one of the camp of the mark sees `baseCP
    // + campCP` in the test, while without a hero it is `baseCP`. Fractions are cut off.
    labCP.text = Math.floor(hero ? HeroUtil.getEquipScore(equip, hero) : baseCP)
    labCampAdd.apply({ visible: !!campMark, text: `加成种族:${CampType.getName(campMark)}族` })
    baseType.text = baseAttr ? `${AttrType.toName(baseAttr.type)}:` : ''
    baseValue.text = baseAttr ? AttrType.toStr(baseAttr.type, baseAttr.value) : ''
    // Only the first attribute of the template's list is shown; with an empty list `added` is
    // undefined and the label stays hidden.
    const [added] = AttrType.splitStr2Arr(baseTpl.campMarkAttr)
    campValue.visible = !!campMark && !!added
    if (added) campValue.text = ` +${AttrType.toStr(added.type, added.value)}(种族加成)`
    // Without a hero the right side is undefined, which no mark equals, so the bonus is shown as
    // idle.
    campValue.color = campMark === hero?.baseTpl.camp ? ColorDef.QUALITY_GREEN : IDLE
    // Goes from left to right: `baseValue` needs its own place before `campValue` can be put
    // behind it.
    after(baseType, baseValue)
    after(baseValue, campValue)
  }

  private showSuit() {
    // Row 4 of the suit holds the name and the attributes for the three steps. `worn` counts the
    // hero's pieces of this suit and is 0 without a hero.
    const { boxSuit, labSuit, boxSuit2, boxSuit3, boxSuit4 } = this._ui,
      { suitType } = this.equip.baseTpl,
      whole = TplMan.getTplInfo(TplName.EQUIP_SUIT, suitType)?.[4],
      attrs = AttrType.splitStr2Arr(whole?.attr),
      worn = this.hero?.equipList.filter(({ baseTpl }) => baseTpl.suitType === suitType).length ?? 0
    boxSuit.visible = !!suitType && !!whole
    labSuit.text = `[${whole?.name}]`
    for (const [i, box] of [boxSuit2, boxSuit3, boxSuit4].entries()) {
      // The boxes stand for 2, 3 and 4 pieces, so index `i` needs `i + 2`. With 3 worn, the first
      // two boxes are green and the last is idle.
      const [labType, labValue, labNum] = ['labType', 'labValue', 'labNum'].map(name => box.getChildByName<Label>(name)!),
        color = worn >= i + 2 ? ColorDef.QUALITY_GREEN : IDLE,
        attr = attrs[i]
      labType.apply({ color, text: attr && `${AttrType.toName(attr.type)}:` })
      labValue.apply({ color, text: attr && AttrType.toStr(attr.type, attr.value) })
      labNum.color = color
      after(labType, labValue)
    }
  }

  private showCamp() {
    const { boxCamp, labCamp } = this._ui,
      { campMark, baseTpl } = this.equip
    boxCamp.visible = !!campMark
    labCamp.text = `[${CampType.getName(campMark)}族]英雄穿戴后，装备基础属性提升${baseTpl.campMarkAttrRate}`
  }

  private showHandles(from: number) {
    const { boxOprate, btnSell, btnOn, btnOff, btnExchange, btnRefine, btnRecast, btnMark, imgDotEquip } = this._ui,
      { isRefine, refineId, type } = this.equip.baseTpl,
      buttons: Sprite[] = from === BAG ? [btnSell, btnOn] : from === WORN ? [btnOff, btnExchange] : []
    // A piece only looked at has no buttons so far and gets none here. An appraised one offers a
    // recast if it has a mark and a mark if not; another offers appraisal if its template names a
    // `refineId`.
    if (buttons.length && isRefine) buttons.push(this.equip.campMark ? btnRecast : btnMark)
    else if (buttons.length && refineId) buttons.push(btnRefine)
    this.pairs(boxOprate, buttons)
    // The test for `WORN` comes first because `hero` may be null for other places.
    imgDotEquip.visible = from === WORN && HeroUtil.canEquipBetter(this.hero!, type)
  }
}

/** Lets a text begin where the one before it ends. */
function after(first: Label, next: Label) {
  // Reads the measured width, so the text of `first` must be set before. At x 20 with a width of
  // 60, `next` begins at 84.
  next.x = first.x + first.textWidth + 4
}
