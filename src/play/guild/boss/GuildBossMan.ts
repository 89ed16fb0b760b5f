/*
 * Shows the guild's boss and leads the player into fights or sweeps against it. Opening asks the
 * server for the boss; the popup draws from MyGuildStore, while the tries arrive by their own
 * message. A fight's result goes through the fight owner, a sweep's straight to the result popup.
 * Boost and notice both run out with time, so tell arranges the next drawing for the earlier end.
 */
import { GameCmd } from '../../../frame/GameCmd'
import type { Hears, Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { type Bodies, GUILD_BOOST, GUILD_BOSS_NOTICE, type GuildBoss, GuildBossMsg, GuildMsg, mayInGuild } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { FightOwner } from '../../battle/FightOwner'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { holdChanged } from '../../common/holdBack'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { ProgBarBox } from '../../common/ProgBarBox'
import { UIRole } from '../../common/UIRole'
import { Tries } from '../../floors/Tries'
import { Managers } from '../../Managers'
import { DamageCell } from '../../rank/DamageCell'
import { GuildPopMan } from '../GuildPopMan'
import { MyGuildStore } from '../MyGuildStore'
import { GuildBossRankMan } from './GuildBossRankMan'
import { GuildBossRewardMan } from './GuildBossRewardMan'
import { GuildVitoryMan } from './GuildVitoryMan'

const RULES = 1203
const FIGURE = 0.5

/** The boss whom all members of the guild wear down together. */
export class GuildBossMan extends GuildPopMan<'GuildBoss'> {
  static readonly getIns = single(() => new GuildBossMan('GuildBoss'))
  /**
   * The limit of purchases is a function, so it follows the player's present VIP row; without a
   * row it is 0.
   */
  private readonly tries = new Tries(FuncId.GUILD_BOSS, () => this.data.master.vipTpl?.guildBossBuyTimes ?? 0)
  /**
   * Ties fights of this function to the popup: the owner learns from here which are its own, which
   * ground they have and how a result is shown.
   */
  private readonly fights = new FightOwner<Bodies['85.8']>(this, {
    owns: funcId => funcId === FuncId.GUILD_BOSS,
    ground: ({ combat }) => MyGuildStore.getBossBattleBg(combat),
    showResult: (result, play, closed) => GuildVitoryMan.getIns().show(result, play, closed),
  })

  override checkOpen() {
    // The guild is checked first, so a player without one gets only that notice and the function
    // isn't looked at.
    return super.checkOpen() && Managers.funcMan.checkFuncOpen(FuncId.GUILD_BOSS)
  }

  protected override hears(): Hears {
    return {
      // The first arrival of guild data leaves fights alone; a later one ends a fight against the
      // boss.
      [GameCmd.MYGUILD_INIT]: isFirst => isFirst || this.leaveFight(),
      [GuildBossMsg.GUILDBOSS_REC]: ({ playTimes }) => this.tries.set(playTimes),
      // a sweep has nothing to be seen
      [GuildBossMsg.GUILDBOSS_FIGHTOVER_REC]: result => (result.mop ? GuildVitoryMan.getIns().show(result) : this.fights.end(result)),
    }
  }

  protected override taps(): Taps<'GuildBoss'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      // Until the server has sent a boss, there are no prizes to show, and the tap does nothing.
      btnRwd: () => MyGuildStore.boss && GuildBossRewardMan.getIns().openUI(),
      btnDetail: () => GuildBossRankMan.getIns().openUI(),
      btnNotice: () => this.sendMsg(GuildBossMsg.GUILDBOSS_NOTICE_ASK),
      btnAddBuff: () => MyGuildStore.boss && this.askForBoost(),
      btnFight: () => this.fight(false),
      // A sweep needs damage already done to the present boss; with a best of 0 the player is told
      // to fight once first.
      btnMop: () => (MyGuildStore._myGuildBossData.best ? this.fight(true) : Managers.noticeMan.showNotice('请先挑战一次')),
    }
  }

  protected override afterOpen() {
    this.sendMsg(GuildMsg.GUILD_BOSS_ASK)
  }

  override draw() {
    const { _ui: ui, tries } = this,
      { boss } = MyGuildStore
    // The popup can be drawn before the answer to afterOpen has come; then it is left as it
    // stands.
    if (!boss) return
    // The row exists, because setBoss keeps only a boss whose id is in the table.
    const { name, bossName, skin, bg, damagePrize, killPrize } = TplMan.getTplInfo(TplName.GUILD_BOSS, boss.id)!
    ui.imgBg.skin = `common/${bg}.jpg`
    ui.nameLab.text = name
    ui.bossName.text = bossName
    UIRole.addUIRole(skin, ui.boxModel, 0).scale(FIGURE, FIGURE)
    ui.hpPro.dataSource = ProgBarBox.getProgBarData(boss.hp, boss.hpMax)
    DamageCell.showTop(ui, boss.top)
    ui.damagePrizeList.array = ItemUtil.splitStr2Arr(damagePrize)
    ui.killPrizeList.array = ItemUtil.splitStr2Arr(killPrize)
    ui.times.text = `${tries.left}`
    ui.buyTimes.text = `${tries.leftToBuy}`
    this.showBoost(boss)
    this.showNotice(boss)
  }

  /** What has ended has to be drawn again. */
  protected override tell() {
    // Without a boss both moments default to 0 and fall out of the filter below, unless the
    // notice's waiting time alone reached past now.
    const { boostEnd = 0, noticeTime = 0 } = MyGuildStore.boss ?? {},
      now = TimeUtil.getTimeStamp()
    // Only ends still ahead count: at 1000, with a boost until 1500 and a notice possible from
    // 1200, the answer is 1200. With none ahead, Math.min of nothing gives Infinity.
    this.lookAgainAt(Math.min(...[boostEnd, noticeTime + GUILD_BOSS_NOTICE].filter(time => time > now)))
  }

  /** The bonus for all members that still holds, in per cent. */
  private get boost(): number {
    const { boost = 0, boostEnd = 0 } = MyGuildStore.boss ?? {}
    // The boss may still carry the percentage after its end has passed, so the time decides, and a
    // boost that has run out counts as 0.
    return boostEnd > TimeUtil.getTimeStamp() ? boost : 0
  }

  private showBoost({ boostEnd }: GuildBoss) {
    const { buffTipLab, buffCdTime, btnAddBuff } = this._ui,
      { boost } = this
    buffTipLab.text = `仙盟全员攻击+${boost}%`
    buffCdTime.visible = boost > 0
    // The countdown starts only for a running boost; otherwise its label is hidden.
    if (boost) CdTimer.showLeft(buffCdTime, boostEnd)
    btnAddBuff.gray = boost >= GUILD_BOOST.most
    holdChanged(boost, btnAddBuff)
  }

  /** The next notice has to wait. */
  private showNotice({ noticeTime }: GuildBoss) {
    const { btnNotice, noticeCdBox, noticeCdLab } = this._ui,
      next = noticeTime + GUILD_BOSS_NOTICE
    btnNotice.visible = mayInGuild(MyGuildStore.myPosition, 'bossNotice')
    btnNotice.gray = next > TimeUtil.getTimeStamp()
    // The wait is shown only to those who may send the notice, and only while it lasts.
    noticeCdBox.visible = btnNotice.visible && btnNotice.gray
    if (noticeCdBox.visible) CdTimer.showLeft(noticeCdLab, next)
  }

  private askForBoost() {
    // Both are functions, so they use the boost at the moment of each call. At 20% with a step of
    // 10, the question speaks of 30%; once the limit is reached it gives false instead of a text.
    const isFull = () => this.boost >= GUILD_BOOST.most,
      question = () =>
        !isFull() && `是否花费${MyGuildStore.boss!.boostCost}元宝，将仙盟全员攻击加成提升至${this.boost + GUILD_BOOST.step}%？`
    if (isFull()) Managers.noticeMan.showNotice('激励已达上限')
    else MsgBoxMan.confirm(question, () => this.sendMsg(GuildMsg.GUILD_BOSSBUFF_ASK), 'center')
  }

  /** A fight against the boss of a lost guild has no end. */
  private leaveFight() {
    this.sendCmd(GameCmd.BATTLE_GIVEN_UP, { funcId: FuncId.GUILD_BOSS })
    Managers.battleMan.stopWatch(FuncId.GUILD_BOSS)
  }

  private fight(mop: boolean) {
    // With no tries left, the same button leads to buying some, for a fight as for a sweep.
    if (this.tries.left) this.sendAlone(GuildBossMsg.GUILDBOSS_FIGHT_ASK, { mop })
    else this.tries.buy()
  }
}
