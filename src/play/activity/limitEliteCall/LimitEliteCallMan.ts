/*
 * Runs the screen of the limited hero call on top of the general call screen. The rules name the
 * messages, tables and dots with which the base class works, and the methods here add what belongs
 * to the hero of the current run: his model, name and picture, his detail page and the shop that
 * raises him. What is shown comes from the template of the run, so a run must be known before the
 * screen is drawn or its hero is tapped.
 */
import { UIEffect } from '../../../engine/anim'
import type { Taps } from '../../../frame/BaseMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Bodies, LimitEliteCallMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { UIRole } from '../../common/UIRole'
import { HeroTJDetailMan } from '../../hero/HeroTJDetailMan'
import { Managers } from '../../Managers'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { CallMan } from '../eliteCall/CallMan'
import { LimitEliteCallRwdMan } from '../eliteCall/CallRwdMan'
import { type Run, run } from '../run'

/** Calls for the hero of the event. */
export class LimitEliteCallMan extends CallMan<'LimitEliteCall', Run<Bodies['1017.1'], 'LIMITELITECALLBASE'>> {
  constructor() {
    super('LimitEliteCall', FuncId.LIMIT_HERO_CALL)
  }

  override getPickHeroData() {
    return this.actTpl
  }

  protected override get rules() {
    return {
      dots: [DotId.ACT_LIMITELITECALL_ENTER, DotId.ACT_LIMIT_TIME],
      sign: 'icon/activity1068.png',
      data: LimitEliteCallMsg.DATA_REC,
      read: run('LIMITELITECALLBASE'),
      call: LimitEliteCallMsg.CALL_REQ,
      result: LimitEliteCallMsg.CALL_REC,
      claim: LimitEliteCallMsg.TIMES_PRIZE_REQ,
      types: 'LIMITELITECALLTYPE',
      prizes: 'LIMITELITECALLPRIZE',
      prizeDot: DotId.ACT_LIMITELITECALL_PRIZE,
      shop: 'actGiftLingYuMan',
    } as const
  }

  protected override taps(): Taps<'LimitEliteCall'> {
    return {
      ...super.taps(),
      // The template is read at the tap and not when the handlers are made, so a new run shows its
      // own hero.
      boxHeroClick: () => HeroTJDetailMan.getIns().showHero(this.actTpl!.heroId),
      btnUp: () => Managers.limitEliteUpShopMan.openUI(),
    }
  }

  protected override showPrizes() {
    LimitEliteCallRwdMan.getIns().showDetail()
  }

  override draw() {
    super.draw()
    const { boxModel, timesHeroName, imgHeroTip } = this._ui,
      { heroId, pic } = this.actTpl!,
      { name, model, star } = TplMan.getTplInfo(TplName.HERO, heroId)!
    // The star goes along with the model, as both come from the row of the hero and not from that
    // of the event.
    UIRole.addUIRole(model, boxModel, star)
    timesHeroName.text = name
    imgHeroTip.skin = pic
  }

  /**
   * Things added once for the life of the screen; in draw they would pile up with each drawing.
   */
  protected override initUI() {
    const { boxEffect, dotShop } = this._ui
    super.initUI()
    boxEffect.addChild(new UIEffect('UI/shengli_4', true)).scale(0.3)
    // a free pack waits
    for (const sign of [boxEffect, dotShop]) RedDotMan.regDot(DotId.ACT_LIMITELITECALL_SHOP, sign)
  }
}
