import { clock } from '../../../engine'
import { SkeletonAni, UIEffect } from '../../../engine/anim'
import { GameCmd } from '../../../frame/GameCmd'
import type { Hears, Taps } from '../../../frame/PopupMan'
import { Screens } from '../../../frame/Screens'
import { TplMan } from '../../../frame/tpl/TplMan'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { type Domain, DongTianFuDiMsg } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { holdChanged } from '../../common/holdBack'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { DomainPopMan } from './DomainPopMan'
import { HappySpace4Man } from './HappySpace4Man'
import { HappySpace6Man } from './HappySpace6Man'

const RULES = 190
const MOST = 10
/** Ms that the domain has to earn before a claim. */
const LEAST = 60_000
/** Ms after which it is seen whether another question has been answered. */
const AGAIN = 1000

/** Which of its four pictures the chest shows, by the share of its time that has gone. */
export const chestStage = (ms: number, maxLimitTime: number) =>
  Math.max(0, Math.min(3, Math.floor((Math.floor(ms / 1000) * 4) / maxLimitTime)))

/** The player's own domain, which earns while he is away. */
export class DongTianFuDiSelfMan extends DomainPopMan<'HappySpace'> {
  dataAll?: Domain
  private chest!: SkeletonAni
  private stage = -1
  private burst?: UIEffect
  private period = 0
  /** Whether the player has heard that the chest is full: once is enough. */
  private isFull = false

  constructor() {
    super('HappySpace')
  }

  show(): void {
    this.sendMsg(DongTianFuDiMsg.SELF_DATA_REQ)
    this.openUI()
  }

  /** Ms since the last claim. */
  get elapsed(): number {
    return this.data.serverTime - (this.dataAll?.lastHangGotTime ?? this.data.serverTime)
  }

  protected override hears(): Hears {
    return {
      [DongTianFuDiMsg.SELF_DATA_REC]: ({ data }) => (this.dataAll = data),
      [DongTianFuDiMsg.LEVEL_UP_REC]: ({ currentLevel }) => this.dataAll && (this.dataAll = { ...this.dataAll, currentLevel }),
      // the answer may be lost, also that to a claim or a new level
      [GameCmd.SOCKET_RECONNECTED]: () => (this.isOpen || this.dataAll) && this.sendMsg(DongTianFuDiMsg.SELF_DATA_REQ),
    }
  }

  protected override taps(): Taps<'HappySpace'> {
    return {
      btnHelp: () => ExplainTipsMan.showById(RULES),
      btnTop: () => Managers.dongTianFuDiMainMan.openUI(),
      btnReport: () => HappySpace6Man.getIns().openUI(),
      levelUpBtn: () => this.sendAlone(DongTianFuDiMsg.LEVEL_UP_REQ),
      boxHangRwd: () => this.claim(),
    }
  }

  protected override initUI() {
    this.chest = this._ui.boxHangRwd.addChild(new SkeletonAni('chest/guajibaoxiang')).pos(100, 180)
    this._ui.effect1.addChild(new UIEffect('dongtianfudi/dongtianliuguang', true)).playRate = 0.65
  }

  protected override afterClose() {
    clock.clear(this, this.showBurst)
    this.period = 0
  }

  override draw() {
    const { costBox, nameLevelTxt, levelUpBtn, levelUpBtnTxt, levelUpDot, searchTimeTxt } = this._ui,
      { row, dataAll } = this
    if (!dataAll) return
    const isMost = row.id >= MOST,
      stage = chestStage(this.elapsed, row.maxLimitTime)
    costBox.dataSource = MoneyCellData.getTypeData(ItemUtil.splitStr2Arr(row.levelCost)[0], true)
    nameLevelTxt.text = `洞天福地${row.id}级`
    levelUpBtn.gray = isMost
    holdChanged(row.id, levelUpBtn)
    levelUpBtnTxt.text = isMost ? '已满级' : '升级'
    levelUpDot.visible = !isMost && ItemUtil.checkEnough(row.levelCost)
    CdTimer.showGone(searchTimeTxt, this.elapsed, row.maxLimitTime * 1000)
    if (stage !== this.stage) this.chest.play(`baoxiang${stage}`, true)
    this.stage = stage
    this.repeatBurst(4000 - 200 * (row.id - 1))
  }

  /** A full chest earns nothing more: the player hears of it wherever he is. */
  protected override tell() {
    if (!this.dataAll?.lastHangGotTime || this.isFull) return
    const full = this.dataAll.lastHangGotTime + this.row.maxLimitTime * 1000
    if (full > this.data.serverTime) return this.lookAgainAt(full)
    if (MsgBoxMan.isAsking) return this.lookAgainAt(this.data.serverTime + AGAIN)
    this.isFull = true
    MsgBoxMan.show('您的收益达到上限，请前往出击界面领取', sure => sure && this.bringUp(), '提示', '前往')
  }

  private get row(): Row<'DONGTAIFUDI_SELF'> {
    return TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, Math.max(1, Math.min(MOST, this.dataAll?.currentLevel ?? 1)))!
  }

  /** Its own popups stay where they are. */
  private bringUp() {
    if (!this.isOpen || !Screens.isSeen(this)) this.openUI()
  }

  private claim() {
    if (!this.dataAll || this.isUnderWay(DongTianFuDiMsg.SELF_GET_RWD_REQ)) return
    if (this.elapsed < LEAST) Managers.noticeMan.showNotice('需要累计至少一分钟才能领取')
    else HappySpace4Man.getIns().show(this.row)
  }

  private repeatBurst(period: number) {
    if (period === this.period) return
    this.period = period
    clock.clear(this, this.showBurst)
    clock.loop(period, this, this.showBurst)
  }

  private showBurst() {
    this.burst?.dispose()
    this.burst = this._ui.effect2.addChild(new UIEffect('dongtianfudi/dongtianbao', false))
  }
}
