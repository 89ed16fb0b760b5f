/*
 * Keeps the popup of the daily server-wide boss in step with the server. Records arrive through
 * `hears` and are kept in `ZoneBossStore`, from which `draw` and `drawBuff` read what they show;
 * the buttons mostly send requests and leave the store alone. `tell` passes the same state on to
 * the main city button and the red dot. While the popup is open, `look` keeps asking for the
 * boss's health.
 */
import { clock } from '../../engine'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Bodies, ZoneBossMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdChanged } from '../common/holdBack'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { UIRole } from '../common/UIRole'
import { TopBtnId } from '../mainCity/TopBtnId'
import { Managers } from '../Managers'
import { DamageCell } from '../rank/DamageCell'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { tapChest } from '../trial/tapChest'
import { ZoneBossRankMan } from './view/ZoneBossRankMan'
import { ZoneBossRewardMan } from './view/ZoneBossRewardMan'
import { ZoneBossVitoryMan } from './view/ZoneBossVitoryMan'
import { ZoneBossStore } from './ZoneBossStore'

const RULES = 905
/** How often the boss's health is asked for while somebody looks at it. */
const LOOK_AGAIN = 10_000
/** How time left in the last day reads. */
const HOURS = '[hh]时[mm]分'

/** A boss a day, whom the whole server wears down. */
export class ZoneBossMan extends PopupMan<'QuanfuBoss'> {
  /**
   * Takes over results of `FuncId.ZONE_BOSS` fights: `hears` hands a finished fight to `end`, and
   * the result is shown by `ZoneBossVitoryMan`.
   */
  private readonly fights = new FightOwner<Bodies['1016.6']>(this, {
    owns: funcId => funcId === FuncId.ZONE_BOSS,
    showResult: (result, play, closed) => ZoneBossVitoryMan.getIns().show(result, play, closed),
  })

  constructor() {
    super('QuanfuBoss')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.ZONE_BOSS)
  }

  protected override hears(): Hears {
    return {
      // `tries` is a separate object in the store, so its count has to be set along with the
      // record, or `tries.left` would lag behind.
      [ZoneBossMsg.DATA_REC]: ({ data }) => {
        ZoneBossStore.activity = data
        ZoneBossStore.tries.set(data.playTimes)
      },
      [ZoneBossMsg.FB_REC]: ({ data }) => (ZoneBossStore.fb = data),
      // An answer about another boss than the current one is dropped, as one asked for before the
      // boss changed would overwrite the new one's health. Before the first `fb` record it is
      // dropped too.
      [ZoneBossMsg.BOSS_HP_REC]: ({ id, hp }) => id === ZoneBossStore.fb?.cur && (ZoneBossStore.fb.hp = hp),
      [ZoneBossMsg.FIGHT_OVER_REC]: result => this.fights.end(result),
    }
  }

  protected override taps(): Taps<'QuanfuBoss'> {
    // The state is read at the tap, not when the map is built, because `chests` is worked out anew
    // from the latest health. The index is both the place along the bar and what the server is
    // asked for.
    const chest = (index: number) => () => {
      const { state, rwd } = ZoneBossStore.chests[index]
      tapChest(state, rwd, () => this.sendMsg(ZoneBossMsg.GET_HP_RWD_REQ, { index }))
    }
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnRwd: () => ZoneBossRewardMan.getIns().openUI(),
      btnDetail: () => ZoneBossRankMan.getIns().openUI(),
      // `isBeaten` has already shown its notice when it returns true, so the right side runs only
      // while the boss stands.
      btnAddBuff: () => this.isBeaten() || this.askForBuff(),
      btnAdd: () => this.isBeaten() || ZoneBossStore.tries.buy(),
      btnFight: () => this.isBeaten() || this.fight(),
      hpRwdBox0: chest(0),
      hpRwdBox1: chest(1),
      hpRwdBox2: chest(2),
      hpRwdBox3: chest(3),
      hpRwdBox4: chest(4),
    }
  }

  override draw() {
    const { _ui: ui } = this,
      { activity, fb, chests, tries } = ZoneBossStore
    // Both records are needed below. `tell` lets the activity be forgotten, and the next drawing
    // then closes the popup here.
    if (!activity || !fb) return this.closeUI()
    // The step shown is the first whose threshold lies above today's damage, or the last when
    // there is none. With thresholds of 100 and 500, damage of 100 already shows 500, and 500
    // still does. This relies on the rows rising.
    const { name, heroId } = TplMan.getTplInfo(TplName.QUANFU_BOSS_LEVEL, fb.cur)!,
      { model, star } = TplMan.getTplInfo(TplName.HERO, heroId)!,
      steps = TplMan.getTplInfo(TplName.QUANFU_BOSS_HURT_RWD)!,
      step = steps.find(({ hurt }) => hurt > fb.hurt) ?? steps.at(-1)!
    ui.bossName.text = name
    ui.bossList.array = fb.bosses.map(boss => ({ ...boss, data: TplMan.getTplInfo(TplName.QUANFU_BOSS_LEVEL, boss.id)! }))
    UIRole.addUIRole(model, ui.boxModel, star)
    // Health is a share from 0 to 1: the store multiplies it by 100 before comparing it with the
    // chest rows, so 0.5 counts as 50.
    ui.bossHpBar.value = fb.hp
    // Boxes and chest rows are matched by position, so the table must have at least five rows.
    for (const [i, box] of [ui.hpRwdBox0, ui.hpRwdBox1, ui.hpRwdBox2, ui.hpRwdBox3, ui.hpRwdBox4].entries())
      box.dataSource = chests[i].state
    DamageCell.showTop(ui, fb.top)
    ui.labHurt.text = `今日伤害：${StrUtil.num2Str(fb.hurt)}/${StrUtil.num2Str(step.hurt)}`
    ui.hurtRwdList.array = ItemUtil.splitStr2Arr(step.rwd)
    // all of them have been paid
    ui.hurtRwdList.gray = fb.hurt >= step.hurt
    ui.freeTimes.text = tries.left
    // Gray only marks the buttons; a tap still reaches `isBeaten`, which tells the player why
    // nothing happens.
    ui.btnFight.gray = ui.btnAdd.gray = !fb.hp
    CdTimer.showLeft(ui.cdTimeLab, activity.endTime, undefined, ms => TimeUtil.getLeftStr(ms, HOURS))
    this.drawBuff()
  }

  protected override tell() {
    const { activity, isWaiting } = ZoneBossStore,
      isThere = !!activity && Managers.funcMan.checkFuncOpen(FuncId.ZONE_BOSS, false)
    // Without an activity, or with the function closed, 0 is passed as the end time. Once the
    // callback has cleared the activity, `isThere` is false and the dot goes out as well.
    Managers.mainCityMan.holdUntil(TopBtnId.QUANFU_BOSS, this, isThere ? activity.endTime : 0, () => (ZoneBossStore.activity = undefined))
    RedDotMan.setDot(DotId.QUANFU_BOSS, this, isThere && isWaiting)
    // The bonus ends by the clock, without a message from the server, so its end needs a look of
    // its own.
    this.lookAgainAt(activity?.buffTime ?? 0)
  }

  protected override afterOpen() {
    // The first request goes out at once, and `look` then sets up each following one itself.
    this.look()
  }

  protected override afterClose() {
    // Must name the same owner and method as `clock.once` in `look`, or the chain of requests
    // would outlive the popup.
    clock.clear(this, this.look)
  }

  /** Others strike meanwhile. Below a fight nobody looks. */
  private look() {
    // Only the request is skipped during a battle. The timer is set again regardless, so asking
    // resumes within ten seconds after it.
    if (!Managers.battleMan.isOpen) this.sendMsg(ZoneBossMsg.BOSS_HP_REQ)
    clock.once(LOOK_AGAIN, this, this.look)
  }

  private drawBuff() {
    const { buffTipLab, buffCdTime, btnAddBuff } = this._ui,
      { activity, fb, tries, buff } = ZoneBossStore
    // A level without a row, such as 0 when there is none for it, reads as 0%.
    buffTipLab.text = `${TplMan.getTplInfo(TplName.QUANFU_BOSS_BUFF, buff)?.add ?? 0}%`
    buffCdTime.visible = buff > 0
    // The store gives a level above 0 only while `buffTime` lies ahead, so `activity` is present
    // here.
    if (buff) CdTimer.showLeft(buffCdTime, activity!.buffTime)
    btnAddBuff.gray = !this.nextBuff || !fb!.hp || !tries.left
    holdChanged(buff, btnAddBuff)
  }

  private get nextBuff() {
    // No row means that the highest level is reached. After the bonus has run out, `buff` is 0 and
    // this is level 1 again.
    return TplMan.getTplInfo(TplName.QUANFU_BOSS_BUFF, ZoneBossStore.buff + 1)
  }

  /** Today's boss has fallen, and nothing that helps against him is sold any more. The player is told. */
  private isBeaten(): boolean {
    // A missing `fb` record counts as beaten too, so nothing can be bought or fought before it
    // arrives.
    const isBeaten = !ZoneBossStore.fb?.hp
    if (isBeaten) Managers.noticeMan.showNotice('今日首领已被击败')
    return isBeaten
  }

  private askForBuff() {
    if (!ZoneBossStore.tries.left) return Managers.noticeMan.showNotice('今日已无挑战次数')
    if (!this.nextBuff) return Managers.noticeMan.showNotice('攻击加成已达上限')
    // A function, so that price and percentage come from the level at the moment it is called. It
    // gives no text when there is no higher level.
    const question = () => {
      const { nextBuff: next } = this
      return next && `是否花费${ItemUtil.parseItemStr(next.cost).num}元宝，将攻击加成提升至${next.add}%？`
    }
    MsgBoxMan.confirm(question, () => this.sendMsg(ZoneBossMsg.BUFF_ADD_REQ), 'center')
  }

  private fight() {
    const { tries } = ZoneBossStore
    // With no tries left, the fight button offers to buy one instead.
    if (tries.left) this.sendMsg(ZoneBossMsg.FIGHT_REQ)
    else tries.buy()
  }
}
