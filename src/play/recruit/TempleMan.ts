import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Bodies, ItemType, TempleMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { EffectUtil } from '../common/EffectUtil'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { ShopStore } from '../shop/ShopStore'
import { HeroChange } from './HeroChange'
import { TempleRewardMan } from './TempleRewardMan'
import { TempleRwdMan } from './TempleRwdMan'
import { TempleShopMan } from './TempleShopMan'

/** The tab of the fortunes; the other one is that of the change. */
const FORTUNE = 0
/** What the temple takes and gives: fortune sticks, leaves, charms for the change, ingots. */
const CHARM = 100072,
  purses = ['3:100071:0', '0:8:0', `3:${CHARM}:0`, '0:1:0']
/** Whose heroes can become others. */
const CAMPS = [1, 2, 3]
/** The explanation text. */
const RULES = 703

/** The temple: fortunes that bring heroes of a camp, and heroes who become others. */
export class TempleMan extends BaseMan<'Temple'> {
  private tab = FORTUNE
  /** The card that is chosen; its fortune is the next number. */
  private chosen = 0
  private fortune?: Bodies['13.2']
  private readonly changes = new HeroChange({
    isFit: ({ baseTpl: { camp, star } }) => CAMPS.includes(camp) && !!costOf(star),
    costOf,
    ask: heroIdHex => this.sendMsg(TempleMsg.TEMPLE_CHANGE_ASK, { heroIdHex }),
    decide: save => this.sendMsg(TempleMsg.TEMPLE_CHANGEDATA_SAVE, { save }),
    buy: () => this.buyCharms(),
  })

  constructor() {
    super('Temple')
  }

  /** 0 for fortunes, 1 for the change of heroes. */
  openTabUi(tab: number): void {
    this.tab = tab
    this.openUI()
    this.tab = FORTUNE
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.TEMPLE)
  }

  /** Asks for a fortune; while one is on its way, nothing happens. */
  call(type: number): void {
    this.sendAlone(TempleMsg.TEMPLE_CALL_ASK, { type })
  }

  protected override hears(): Hears {
    return {
      [TempleMsg.TEMPLE_CALL_REC]: body => this.foretell(body),
      [TempleMsg.TEMPLE_CHANGEDATA_REC]: ({ change }) => this.changes.receive(change),
    }
  }

  protected override taps(): Taps<'Temple'> {
    const choose = (card: number) => () => {
      this.chosen = card
      this.draw()
    }
    return {
      ...this.changes.taps,
      btnCallType0: choose(0),
      btnCallType1: choose(1),
      btnCallType2: choose(2),
      btnCallType3: choose(3),
      btnCall: () => this.call(this.chosen + 1),
      btnGaiLv: () => TempleRewardMan.getIns().openDetailUi(this.chosen + 1),
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnShop: () => TempleShopMan.getIns().openUI(),
      btnShop1: () => TempleShopMan.getIns1().openUI(),
      callSpineClickBox: () => this.reveal(),
    }
  }

  override draw() {
    const { _ui: ui } = this,
      isFortune = ui.tabType.selectedIndex === FORTUNE
    ui.callBox.visible = ui.backCallImg.visible = ui.btnGaiLv.visible = isFortune
    ui.changeBox.visible = !isFortune
    for (const [i, purse] of [ui.money0, ui.money1, ui.money2, ui.money3].entries())
      purse.dataSource = MoneyCellData.getOwnedData(purses[i])
    for (const [i, back] of [ui.backCallType0, ui.backCallType1, ui.backCallType2, ui.backCallType3].entries())
      back.visible = i === this.chosen
    ui.callCostMoney.dataSource = MoneyCellData.getStrTypeData(TplMan.getTplInfo(TplName.TEMPLE_TYPE, this.chosen + 1)!.cost, true)
    if (!isFortune) this.changes.show()
  }

  protected override initUI() {
    const { _ui: ui } = this
    this.setLayer(0, 1)
    ui.tabType.selectHandler = () => Screens.drawLater(this)
    this.changes.build(ui)
    ui.backSpineBox.addChild(new UIEffect('UI/shengli_4', true))
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = this.tab
    this.sendMsg(TempleMsg.TEMPLE_CHANGEDATA_ASK)
  }

  protected override afterClose() {
    this.changes.leave()
    // who leaves in the middle of a fortune still hears it
    this.reveal()
  }

  /** The fortune shakes out of its cauldron, until a tap ends that. */
  private foretell(fortune: Bodies['13.2']) {
    this.fortune = fortune
    if (!this.isOpen) return this.reveal()
    this._ui.callSpineClickBox.visible = true
    EffectUtil.showEffect('zawu/xinyunchongzhu', this._ui.callSpineBox, 0, 0).on('stopped', this, this.reveal)
  }

  private reveal() {
    const { fortune } = this
    this.endShow()
    if (fortune) TempleRwdMan.getIns().show(fortune.type, fortune.items)
  }

  private endShow() {
    this.fortune = undefined
    if (!this._ui) return
    this._ui.callSpineClickBox.visible = false
    for (const effect of this._ui.callSpineBox.children.slice()) effect.dispose()
  }

  /** Charms are sold one by one, where other such props are. */
  private buyCharms() {
    const shop = ShopStore.allShopTabData[ShopStore.PROPSHOPINDEX],
      goods =
        shop &&
        ShopStore.getShowData(shop.id)?.itemList.find(({ tid }) =>
          TplMan.getTplInfo(TplName.SHOPGOODS, tid)?.propStr.startsWith(`3:${CHARM}:`),
        )
    if (goods) Managers.shopMan.onShopClick(goods)
    else PropGetInfoMan.getIns().showGetInfoDetail(CHARM, ItemType.PROP)
  }
}

const costOf = (star: number) => TplMan.getTplInfo(TplName.TEMPLE_HERO_CHANGE, star)?.cost
