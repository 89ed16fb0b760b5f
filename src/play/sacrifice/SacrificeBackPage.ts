import type { ScreenView } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { StarUtil } from '../common/StarUtil'
import { HeroStage } from '../hero/HeroStage'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { Heroback1 } from './Heroback1'
import { Heroback2 } from './Heroback2'

/** Who may fall back, and to how many stars. */
const FROM = 10,
  TO = 15,
  STAR = 9

/** The page on which a hero falls back to fewer stars. */
export class SacrificeBackPage {
  private readonly stage: HeroStage
  private idHex = ''
  readonly taps = {
    btn3AddHero: () => this.choose(),
    box3HeroClick: () => this.choose(),
    btn3BackTo: () => this.goBack(),
    btn3PropAdd: () => PropGetInfoMan.getIns().showGetInfoDetail(this.price.tid, ItemType.PROP),
    btn3HeroBack: () => Managers.actHeroBackMan.openUI(),
  }

  constructor(private readonly ui: ScreenView<'Sacrifice'>) {
    const { box3Model: boxModel, img3Camp: imgCamp, lab3HeroName: labName, box3StarList0: boxStar } = ui
    this.stage = new HeroStage({ boxModel, imgCamp, labName, boxStar })
  }

  show(): void {
    const { ui, idHex } = this,
      hero = GameData.getIns().bag.hero.getItem(idHex),
      isThere = !!hero && hero.baseTpl.star >= FROM,
      [target] = (isThere && TplMan.getTplInfo(TplName.HERO, null, { protoId: hero.baseTpl.protoId, star: STAR })) || []
    ui.noAnythingBox.visible = false
    ui.btn3HeroBack.visible = Managers.actHeroBackMan.actOpen
    ui.btn3AddHero.visible = !isThere
    for (const part of [ui.box3HeroClick, ui.img3Plate, ui.box3StarList0, ui.box3StarList1]) part.visible = isThere
    ui.list3Prop.array = isThere ? Heroback1.getIns().getBackPropList(idHex) : []
    ui.box3MoneyBox.dataSource = MoneyCellData.getTypeData(this.price, true)
    ui.lab3HeroLavel0.text = isThere ? `LV.${hero.level}` : ''
    ui.lab3HeroLavel1.text = isThere ? `LV.${Math.min(hero.level, target?.maxLevel ?? hero.level)}` : ''
    if (!isThere) return
    this.stage.show(hero, 34)
    StarUtil.addStars(STAR, ui.box3StarList1, 34)
  }

  private get price() {
    return ItemUtil.parseItemStr(Heroback1.getIns().getHeroBackCost(this.idHex))
  }

  private choose() {
    Heroback2.getIns().show(this.idHex, FROM, TO, idHex => {
      this.idHex = idHex
      this.show()
    })
  }

  private goBack() {
    if (this.ui.btn3AddHero.visible) Managers.noticeMan.showNotice('请选择一个英雄')
    else Heroback1.getIns().show(this.idHex)
  }
}
