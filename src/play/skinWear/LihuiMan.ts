/*
 * Shows a hero's looks as cards and lets the player put one on. The cards are worked out from the
 * table, the hero's skin and DecorateStore whenever they are read; the selected one decides the
 * picture, the attributes, the time left and what the button does. Using a look changes nothing
 * here: a request goes out, and a later draw shows the skin that the hero then has.
 */
import { BaseMan, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { CdTimer } from '../../frame/util/CdTimer'
import { StrUtil } from '../../frame/util/StrUtil'
import { PersonalMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { DecorateStore } from '../personal/DecorateStore'
import type { SkinCard } from './SkinCardCell'

/** The looks of a hero, of which it wears one. */
export class LihuiMan extends BaseMan<'Lihui'> {
  static readonly getIns = single(() => new LihuiMan('Lihui'))
  private hero!: HeroData

  /** Opens on the look that the hero wears. */
  show(hero: HeroData): void {
    // Set before the screen opens, as draw and cards read it.
    this.hero = hero
    this.openUI()
    this._ui.listSkinCard.selectedIndex = this.cards.findIndex(({ isWorn }) => isWorn)
    this.showCard()
  }

  override draw() {
    // The hero may have left the bag while the screen was open.
    if (!this.data.bag.hero.getItem(this.hero.idHex)) return this.closeUI()
    this._ui.listSkinCard.array = this.cards
    this._ui.heroName.text = this.hero.baseTpl.name
    this.showCard()
  }

  protected override initUI() {
    this.setLayer(0, 1)
    this._ui.listSkinCard.selectHandler = () => this.showCard()
  }

  protected override taps(): Taps<'Lihui'> {
    return { btnUse: () => this.use() }
  }

  private get cards(): SkinCard[] {
    const { baseTpl, skin } = this.hero
    // Sorted in a copy, as sort would otherwise reorder the table's own array. A heroSkinId of 0
    // is the hero's original look, which counts as got from the start.
    return [...(TplMan.getTplInfo(TplName.SKIN_WEAR, baseTpl.protoId) ?? [])]
      .sort((a, b) => a.sort - b.sort)
      .map(row => ({ row, isWorn: row.heroSkinId === skin, isGot: !row.heroSkinId || DecorateStore.isGotSkin(row.heroSkinId) }))
  }

  private showCard() {
    const { _ui: ui } = this,
      card = ui.listSkinCard.selectedItem
    if (!card) return
    const { row, isWorn, isGot } = card,
      [x, y] = StrUtil.splitToNumArr(row.offset),
      attrs = AttrType.splitStr2Arr(TplMan.getTplInfo(TplName.SKIN, row.heroSkinId)?.attr),
      end = DecorateStore.getSkinTidsTime([row.heroSkinId])
    ui.imgPic.apply({ skin: `common/${row.pic}.png`, x, y })
    ui.skinName.text = row.skinName
    ui.labAttr.text = attrs.map(attr => AttrType.toNameValueStr(attr, '+')).join(' ') || '无'
    // The fixed text comes first, and the timer writes over it where time is running out. A look
    // not got passes 0, so its text stays.
    ui.labTime.text = isGot ? '永久' : '未获得'
    CdTimer.showLeft(ui.labTime, isGot ? end : 0, () => Screens.drawLater(this))
    ui.btnUse.gray = isWorn
  }

  private use() {
    const card = this._ui.listSkinCard.selectedItem
    if (!card) return
    // Three outcomes: a worn look only gives a notice unless a change is under way, a look that is
    // got is requested, and any other shows the skin's description.
    const { heroSkinId: skin } = card.row
    // another one may be on its way
    if (card.isWorn && !this.isUnderWay(PersonalMsg.CHANGE_SKIN_REQ)) Managers.noticeMan.showNotice('已应用')
    else if (card.isGot) this.sendMsg(PersonalMsg.CHANGE_SKIN_REQ, { heroIdHex: this.hero.idHex!, skin })
    else Managers.noticeMan.showNotice(TplMan.getTplInfo(TplName.SKIN, skin)?.desc ?? '')
  }
}
