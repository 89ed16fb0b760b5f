/*
 * Runs the prayer screen, by hand or automatically. A prayer goes out through pray, its answer
 * arrives in found, and in an automatic run found sets a timer for prayOn, which prays again,
 * until rest breaks the chain. State and finds are read from PrayStore, which must already hold
 * the new find when found draws it. The screen itself keeps little more than whether the run is
 * on.
 */
import { clock } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { QualityType } from '../../frame/def/QualityType'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type ItemCount, ItemType, MingGePrayMsg, type Prayer, SystemMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { EffectUtil } from '../common/EffectUtil'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { DestinyPrayRwdMan, isRarest } from './DestinyPrayRwdMan'
import { tellFind } from '../common/tellFind'
import { DestinyRecordMan } from './DestinyRecordMan'
import { DestinyShopMan } from './DestinyShopMan'
import { MOST_FINDS, PrayStore } from './PrayStore'

/**
 * The prop that pays for a prayer once no free one is left; copper follows when it has run out.
 */
const PILL = 100007,
  /** Its rules. */
  TIP = 323
/** Ms from one answer to the next prayer. */
const PACE = 400
/**
 * Ordered by prayer level, so level 1 takes the first name and level 4 the last; each is part of
 * an image path.
 */
const beasts = ['hu', 'xuanwu', 'zhuque', 'long']

/** Prayers for destiny souls, one at a time or one after the other. */
export class MingGePrayMan extends BaseMan<'DestinyPray'> {
  static readonly getIns = single(() => new MingGePrayMan('DestinyPray'))
  /**
   * While this is set, each answer schedules the next prayer; it also decides the label of the
   * button.
   */
  private isAuto = false
  private light!: UIEffect

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.MING_GE_FB)
  }

  protected override hears(): Hears {
    return {
      [MingGePrayMsg.PRAY_REC]: ({ item }) => this.found(item),
      // Takes the first entry alone, and skips an empty log or a screen that was never built.
      [MingGePrayMsg.SERVER_LOG_REC]: ({ server: [newest] }) => {
        if (this._ui && newest) this.showNewest(newest)
      },
      // Without this a run that can't pay, or has lost its connection, would go on showing as
      // active with no answer to carry it further.
      [SystemMsg.SHORTAGE_REC]: () => this.rest(),
      [GameCmd.SOCKET_CLOSE]: () => this.rest(),
    }
  }

  protected override taps(): Taps<'DestinyPray'> {
    const preview = (level: number) => () => DestinyPrayRwdMan.getIns().show(level)
    return {
      btnHuang: preview(1),
      btnXuan: preview(2),
      btnDi: preview(3),
      btnTian: preview(4),
      btnRwd: () => DestinyPrayRwdMan.getIns().show(PrayStore.state.level),
      btnPray: () => this.pray(),
      btnAuto: () => {
        if (this.isAuto) return this.rest()
        // Set before prayOn, because that can call rest at once when the places are full; the
        // other way round the flag would stay on with no run behind it.
        this.isAuto = true
        this.prayOn()
        this.draw()
      },
      btnGet: () => this.clear(false),
      btnSell: () => this.sell(),
      btnTimesPrize: () => this.takePrize(),
      btnPropShop: () => DestinyShopMan.getIns().openUI(),
      btnDailyBuy: () => Managers.soulGift.openUI(),
      btnGetProp: () => PropGetInfoMan.getIns().showGetInfoDetail(PILL, ItemType.PROP),
      btnGetM0: () => PropGetInfoMan.getIns().showGetInfoDetail(WealthType.M0, ItemType.WEALTH),
      btnTip: () => ExplainTipsMan.showById(TIP),
      linkLog: () => DestinyRecordMan.getIns().openUI(),
    }
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    this.light = new UIEffect('UI/shengli_4')
    // Ties the dot to the id that MingGeMan switches on when a prize can be taken.
    RedDotMan.regDot(DotId.MING_GE_PRAY2, this._ui.dotTimesPrize)
  }

  protected override afterOpen() {
    this.sendMsg(MingGePrayMsg.SERVER_LOG_REQ)
  }

  protected override afterClose() {
    this.rest()
  }

  /**
   * Redraws everything from PrayStore and the player's stock. The next prayer is paid by the first
   * that applies: a free one, a pill, then copper.
   */
  override draw() {
    const ui = this._ui,
      { state, finds } = PrayStore,
      { cost } = TplMan.getTplInfo(TplName.MING_GE_PRAY, state.level)!,
      // what the next prayer takes
      payer = state.free ? 'nobody' : ItemUtil.getNumByType(ItemType.PROP, PILL) ? 'pill' : 'copper',
      places = Math.max(MOST_FINDS, finds.length),
      levels = [
        [ui.btnHuang, ui.huangEffectBox],
        [ui.btnXuan, ui.xuanEffectBox],
        [ui.btnDi, ui.diEffectBox],
        [ui.btnTian, ui.tianEffectBox],
      ] as const,
      [button, box] = levels[state.level - 1]
    // At level 2 the first two buttons are lit and the last two gray.
    for (const [i, [level]] of levels.entries()) level.gray = i >= state.level
    // One light serves the four boxes and is put into that of the current level at each draw.
    box.addChild(this.light)
    ui.imgMove.pos(button.x, button.y - 92)
    ui.imgBeast.skin = `common/Palace_${beasts[state.level - 1]}.png`
    ui.moneyBox0.dataSource = MoneyCellData.getOwnedData(`${ItemType.PROP}:${PILL}:0`)
    // Only when copper pays does the box get the price itself; otherwise it gets the amount owned.
    ui.moneyBox1.dataSource = payer === 'copper' ? MoneyCellData.getStrTypeData(cost, true) : MoneyCellData.getOwnedData(cost)
    // With 5 finds, 13 empty places follow. Should more than 18 lie there, places grows with them,
    // so none is cut off.
    ui.listRwd.array = Array.from({ length: places }, (_, i) => finds[i] ?? {})
    ui.freeTipBox.visible = state.free > 0
    ui.imgUpTag.visible = Managers.actSoulUpMan.actOpen
    ui.btnDailyBuy.visible = Managers.soulGift.actOpen
    // Pauses the button when the payer changes, so a tap meant for a free prayer doesn't spend a
    // pill, nor one meant for a pill copper.
    holdChanged(payer, ui.btnPray)
    ui.imgPropShopTip.visible = DestinyShopMan.getIns().canBuy
    ui.btnAuto.label = this.isAuto ? '停止' : '自动祈祷'
  }

  /** Answers whether a prayer is on its way. */
  private pray(): boolean {
    const isFull = PrayStore.finds.length >= MOST_FINDS
    if (isFull) Managers.noticeMan.showNotice('请先领取祈祷所得')
    // A request still waiting for its answer counts as success too, so starting the run right
    // after a single prayer doesn't end it.
    return !isFull && (this.sendAlone(MingGePrayMsg.PRAY_REQ) || this.isUnderWay(MingGePrayMsg.PRAY_REQ))
  }

  private showNewest(find: Pick<Prayer, 'name' | 'item'>) {
    this._ui.htmlLog.innerHTML = tellFind(find, QualityType.toColor2)
  }

  private found(find: ItemCount) {
    // The answer can come before the screen was ever built, and taking listRwd from undefined
    // would throw.
    const { listRwd } = this._ui ?? {},
      item = ItemUtil.parseItemStr(`${find.type}:${find.tid}:1`)
    if (!this.isOpen) return
    this.draw()
    this.showNewest({ name: this.data.master.name, item: find })
    // The newest find is the last in the store, so its cell has that index; draw has to fill the
    // list first.
    const cell = listRwd.getCell(PrayStore.finds.length - 1)
    if (cell && isRarest(item)) EffectUtil.showEffect('shouhun/shouhundianji', cell, 52, 52)
    // Timed from the answer, not from the request, so a slow server slows the run instead of
    // piling up prayers.
    if (this.isAuto) clock.once(PACE, this, this.prayOn)
  }

  /** Nothing is paid while another page hides what comes of it. */
  private prayOn() {
    // Looks again every 400 ms without sending, so the run resumes soon after the screen is
    // uncovered.
    if (!this._ui.isShown) clock.once(PACE, this, this.prayOn)
    else if (!this.pray()) this.rest()
  }

  /** Ends the automatic prayers. */
  private rest() {
    // Needed besides the flag, since prayOn doesn't check isAuto: a timer left over would pay for
    // one more prayer after the stop.
    clock.clear(this, this.prayOn)
    this.isAuto = false
    // afterClose comes here as well, when there is no longer an open screen to draw.
    if (this.isOpen) this.draw()
  }

  private clear(sell: boolean) {
    if (PrayStore.finds.length) this.sendMsg(MingGePrayMsg.ZAWU_REQ, { sell })
    else Managers.noticeMan.showNotice('没有可领取的祈祷所得')
  }

  private sell() {
    // A function, so that each call looks at the store anew: the text while a plain soul waits,
    // false once none does.
    const question = () => PrayStore.hasPlain && '是否出售所有黄级兽魂？'
    if (question()) MsgBoxMan.confirm(question, () => this.clear(true))
    else Managers.noticeMan.showNotice('没有可出售的黄级兽魂')
  }

  private takePrize() {
    const { times, prize } = PrayStore.state
    // With 2 prayers done of 20, the notice asks for 18 more.
    if (PrayStore.hasPrize) this.sendMsg(MingGePrayMsg.PRIZE_REQ)
    else Managers.noticeMan.showNotice(`再祈祷${prize.times - times}次可领取`)
  }
}
