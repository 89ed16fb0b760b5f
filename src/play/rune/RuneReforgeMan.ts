import { stage } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import type { OwnRune } from '../../frame/data/RuneBag'
import { GameCmd } from '../../frame/GameCmd'
import { RuneDecoder } from '../../frame/MsgDecoders'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Body, HeroMsg, ItemType, reducePrice, type Slot } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { SkillPreviewMan } from '../skill/SkillPreviewMan'
import { RuneUtil } from './RuneUtil'

/** The popup's height, what the discount needs besides, and where the lower part lies, and the buttons in it. */
const HEIGHT = 1000,
  DISCOUNT = 60,
  LOWER = 700,
  BUTTONS = 184

/** Rolls the attributes and skills of a rune anew. The roll lies beside the rune until it is saved. */
export class RuneReforgeMan extends PopupMan<'RuneReforge'> {
  static readonly getIns = single(() => new RuneReforgeMan('RuneReforge'))
  private idHex = ''
  private slot: Partial<Slot> = {}
  private useLuck = false
  /** Whether the roll that is under way takes the item. */
  private takesLuck = false

  show(rune: OwnRune, pos?: number, hero?: HeroData): void {
    this.idHex = rune._idHex
    this.slot = hero ? { heroIdHex: hero.idHex, pos } : {}
    this.useLuck = this.takesLuck = false
    this.openUI()
  }

  override draw() {
    const { _ui: ui, rune } = this
    if (!rune) return this.closeUI()
    GridFactory.addItemGrid(rune, ui.boxCtn).mouseEnabled = false
    ui.labName.text = rune.baseTpl.name
    ui.btnWeek.visible = Managers.runeReforgeGift.tabVisibleCheck()
    ui.list0Attr.array = RuneUtil.getAttrs(rune.attrIds)
    ui.list0Skill.array = rune.skillIds.map(tid => ({ tid }))
    this.showRoll(rune)
    this.showLuck(rune)
    this.showDiscount(rune.baseTpl)
  }

  protected override hears(): Hears {
    return {
      [HeroMsg.RUNE_REFORGE_REC]: body => this.apply(body),
      // the reply may be lost, and the next roll would take the item again
      [GameCmd.SOCKET_RECONNECTED]: () => (this.useLuck = false),
    }
  }

  protected override initUI() {
    this._ui.boxLuckEffect.addChild(new UIEffect('zawu/xinyunchongzhu', true))
  }

  protected override taps(): Taps<'RuneReforge'> {
    const rune = () => ({ runeIdHex: this.idHex, ...this.slot })
    return {
      btnReforge: () => {
        if (this.isUnderWay(HeroMsg.RUNE_REFORGE_REQ)) return
        this.takesLuck = this.useLuck
        this.sendAlone(HeroMsg.RUNE_REFORGE_REQ, { ...rune(), useLuckyItem: this.useLuck })
      },
      // the roll that is asked for would be saved unseen
      btnSave: () => this.isUnderWay(HeroMsg.RUNE_REFORGE_REQ) || this.sendAlone(HeroMsg.RUNE_SAVE_REQ, rune()),
      btnProp: () => this.toggleLuck(),
      linkSkillPreivew: () => SkillPreviewMan.getIns().openTab(this.rune!.tid > RuneUtil.LAST_PLAIN_RUNE ? 3 : 2),
      btnTips: () => ExplainTipsMan.showById(106),
      btnWeek: () => {
        this.closeUI()
        Managers.runeReforgeGift.openUI()
      },
    }
  }

  private get rune(): OwnRune | undefined {
    return this.data.bag.find(ItemType.RUNE, this.idHex, this.slot)
  }

  /** The rune keeps a roll, or what was saved, whether anybody looks or not. */
  private apply({ heroIdHex, pos, rune: record }: Body<'5.27'>) {
    const rune = this.data.bag.find(ItemType.RUNE, record._idHex, { heroIdHex, pos })
    if (!rune) return
    const { attrIds, skillIds, temp } = RuneDecoder.RunePO(record)
    Object.assign(rune, { attrIds, skillIds, temp })
    if (this.isOpen && temp) stage.input.shift(this._ui.btnSave)
    if (temp && this.takesLuck) this.useLuck = this.takesLuck = false
    this.sendCmd(GameCmd.RUNE_REFORGE, { idHex: record._idHex, heroIdHex, pos })
  }

  private showRoll({ temp, baseTpl }: OwnRune) {
    const { lab1Random, list1Random, list1Attr, list1Skill, btnSave, btnReforge } = this._ui
    lab1Random.visible = list1Random.visible = !temp
    list1Attr.visible = list1Skill.visible = btnSave.visible = !!temp
    list1Random.array = Array.from({ length: baseTpl.maxSkillNum || 0 }, () => null)
    list1Attr.array = RuneUtil.getAttrs(temp?.attrIds ?? [])
    list1Skill.array = (temp?.skillIds ?? []).map(tid => ({ tid }))
    // neither comes to lie where the other one was: an impatient thumb would save unseen, or pay
    btnReforge.x = temp ? 140 : 345
    // the next roll would replace them unseen
    holdChanged(RuneUtil.getRareSkills(temp?.skillIds ?? []).join(), btnReforge)
  }

  private showLuck({ tid, baseTpl: { luckyTimes, luckyProp } }: OwnRune) {
    const { boxLuck, propBox, propMoneyBox, btnProp, progLuck, labLuckDesc, labLuckTimes, luckOkTipLab, boxLuckEffect } = this._ui,
      count = Managers.forgeMan.getRuneReforgeTimes(tid),
      isDue = count >= luckyTimes
    boxLuck.visible = propBox.visible = luckyTimes > 0
    if (!luckyTimes) return
    progLuck.value = count / luckyTimes
    labLuckDesc.text = isDue ? '本次重铸必得稀有高级技能' : `再重铸${luckyTimes - count}次可进行幸运重铸`
    labLuckTimes.apply({ visible: !isDue, text: `${count}/${luckyTimes}` })
    luckOkTipLab.visible = boxLuckEffect.visible = isDue
    propMoneyBox.dataSource = MoneyCellData.getStrTypeData(luckyProp)
    btnProp.selected = this.useLuck
  }

  /** While the event runs, all costs less, and the lower part makes room for its time: where there is no luck, its place is free. */
  private showDiscount({ reforgeCost: cost, luckyTimes }: OwnRune['baseTpl']) {
    const { actOpen, srvData } = Managers.actTaskRuneReforge,
      { discountTipBox, discountTipLab, discountTimeBox, discountCdTime, listCost, boxLower, btnBox } = this._ui,
      factor = TplMan.getGlobalValue(GlobalId.REFORGE_DISCOUNT, 2),
      room = actOpen ? DISCOUNT : 0
    listCost.array = ItemUtil.splitStr2Arr(actOpen ? reducePrice(cost, factor) : cost)
    discountTipBox.visible = discountTimeBox.visible = actOpen
    discountTipLab.text = `限时${Math.round(factor * 10)}折`
    boxLower.y = LOWER + room
    btnBox.y = BUTTONS - (luckyTimes ? 0 : room)
    this._ui.height = HEIGHT + (luckyTimes ? room : 0)
    if (actOpen) CdTimer.showLeft(discountCdTime, srvData!.end!)
  }

  private toggleLuck() {
    const canPay = ItemUtil.checkEnough(this.rune?.baseTpl.luckyProp)
    if (!this.useLuck && !canPay) Managers.noticeMan.showNotice('道具不够')
    this.useLuck = !this.useLuck && canPay
    this._ui.btnProp.selected = this.useLuck
  }
}
