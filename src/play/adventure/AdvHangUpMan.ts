/*
 * Shows how long the player has idled, what a minute brings and what has gathered, and lets it be
 * claimed. Opening asks the server for the gathered items, and its answer fills the list; a claim
 * is another request, and its answer closes the popup. The rates and the time come from
 * AdventureStore when the popup draws.
 */
import { UIEffect } from '../../engine/anim'
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { WealthType } from '../../frame/util/WealthType'
import { AdventureMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { AdvDropMan } from './AdvDropMan'
import { AdventureStore } from './AdventureStore'

/** Less than this pays nothing. */
const LEAST_MS = 60_000
/**
 * From small to large; the store's chestSize, 0 to 2, is the index.
 */
const chests = ['chest/xiaobao', 'chest/zhongbao', 'chest/dabao'],
  CHEST_Y = 800

/** What idle time has earned so far, and what a minute brings. */
export class AdvHangUpMan extends PopupMan<'AdvHangUp'> {
  static readonly getIns = single(() => new AdvHangUpMan('AdvHangUp'))
  /** Opens with the popup, and stays open. */
  private chest!: UIEffect

  protected override hears(): Hears {
    return {
      [AdventureMsg.LOOK_HANG_RWD_REC]: ({ reward }) => {
        this._ui.listRwd.array = reward.items
        this._ui.listRwd.scrollTo(0)
      },
      // Closing waits for the answer, so the popup stays open if a claim gets none.
      [AdventureMsg.GET_HANG_RWD_REC]: () => this.closeUI(),
    }
  }

  protected override taps(): Taps<'AdvHangUp'> {
    return { btnGet: () => this.claim(), btnDrop: () => AdvDropMan.getIns().openUI() }
  }

  protected override initUI() {
    const { boxExp, boxHeroExp, boxM0, boxM2 } = this._ui
    this.chest = this._ui.addChild(new UIEffect('', false)).pos(this._ui.width / 2, CHEST_Y)
    GridFactory.addWealthGrid(WealthType.EXP, boxExp)
    GridFactory.addWealthGrid(WealthType.HERO_EXP, boxHeroExp)
    GridFactory.addWealthGrid(WealthType.M0, boxM0)
    GridFactory.addWealthGrid(WealthType.M2, boxM2)
  }

  /**
   * Without a VIP row, or a factor in it, the factor is 1. At a factor of 1.2, 70 a minute would
   * show as 84. Tokens, m2, have no such factor.
   */
  override draw() {
    const { labTime, labExp, labHeroExp, labM0, labM2 } = this._ui,
      { info, idleTime, idleRow } = AdventureStore,
      { exp, heroExp, m0, m2 } = idleRow,
      { hangExpExt = 1, hangHeroExpExt = 1, hangM0Ext = 1 } = this.data.master.vipTpl ?? {}
    labExp.text = `${Math.round(exp * hangExpExt)}/分`
    labHeroExp.text = `${Math.round(heroExp * hangHeroExpExt)}/分`
    labM0.text = `${Math.round(m0 * hangM0Ext)}/分`
    labM2.text = `${m2}/分`
    CdTimer.showGone(labTime, idleTime, info.maxHangTime)
  }

  protected override afterOpen() {
    this.chest.skin = chests[AdventureStore.chestSize]
    this.chest.play()
    // what was claimed is gone
    this._ui.listRwd.array = []
    // The list stays empty until the answer comes.
    this.sendMsg(AdventureMsg.LOOK_HANG_RWD_REQ)
  }

  /** More tokens than can be held would be lost. */
  private claim() {
    // Only a sum above the limit counts: reaching it exactly loses nothing and raises no question.
    const isTooMany = () => AdventureStore.tokens + this.data.master.wallet.m2 > TplMan.getGlobalValue(GlobalId.MOST_TOKENS)
    // 59,999 ms are turned away here, 60,000 pass.
    if (AdventureStore.idleTime < LEAST_MS) return Managers.noticeMan.showNotice('需要累计至少一分钟才能领取')
    MsgBoxMan.askFirst(
      () => isTooMany() && '领取悬赏令将超出上限，是否确定继续领取？',
      () => this.sendMsg(AdventureMsg.GET_HANG_RWD_REQ),
    )
  }
}
