/*
 * Joins the world boss window with its store, its fights and its button in the city. Server
 * messages fill WorldBossStore, and the window, the button and the red dot are all worked out from
 * there. When the activity's time is up, it is removed from the store; drawing without one closes
 * the window, and opening it is refused. Fights are left to FightOwner, which gets the result
 * message, while the overlay listens by itself.
 */
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Bodies, WorldBossMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { UIRole } from '../common/UIRole'
import { TopBtnId } from '../mainCity/TopBtnId'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { WorldBossBattle } from './WorldBossBattle'
import { WorldBossRewardMan } from './WorldBossRewardMan'
import { TOKEN, WorldBossStore } from './WorldBossStore'

const RULES = 906
/** How time left in the last day reads. */
const HOURS = '[hh]时[mm]分'

/** A boss of ten levels; what falls in a fight pays. */
export class WorldBossMan extends PopupMan<'WorldBoss'> {
  /**
   * Fights are told apart by their function id, so those of other features are not taken for the
   * world boss.
   */
  private readonly fights = new FightOwner<Bodies['1012.4']>(this, { owns: funcId => funcId === FuncId.WORLD_BOSS })

  constructor() {
    super('WorldBoss')
    // No reference is kept, as nothing here calls it: it acts on the battle commands it hears.
    new WorldBossBattle()
  }

  /**
   * The function lock is checked first, so a player who has not unlocked the boss is not told that
   * the activity is over.
   */
  override checkOpen() {
    const { activity } = WorldBossStore
    if (!Managers.funcMan.checkFuncOpen(FuncId.WORLD_BOSS)) return false
    if (!activity) Managers.noticeMan.showNotice('活动已结束或暂未开启')
    return !!activity
  }

  protected override hears(): Hears {
    return {
      // The activity and the tries come in one message and are stored together, so the red dot can
      // rely on both.
      [WorldBossMsg.DATA_REC]: ({ data }) => {
        WorldBossStore.activity = data
        WorldBossStore.tries.set(data.playTimes)
      },
      [WorldBossMsg.FB_REC]: ({ data }) => (WorldBossStore.best = data.best),
      [WorldBossMsg.FIGHT_OVER_REC]: result => this.fights.end(result),
    }
  }

  protected override taps(): Taps<'WorldBoss'> {
    const { tries } = WorldBossStore,
      buy = () => tries.buy()
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnRwd: () => WorldBossRewardMan.getIns().openUI(),
      btnGet: () => Managers.actWBExchangeMan.openUI(),
      btnAdd: buy,
      // Without a try left, the button leads to the same purchase as the plus button, and no fight
      // is asked for.
      btnFight: () => (tries.left ? this.sendMsg(WorldBossMsg.FIGHT_REQ) : buy()),
    }
  }

  override draw() {
    const { _ui: ui } = this,
      { activity, best, levels, tries, prizeOf } = WorldBossStore
    // The activity may end while the window is open, and the lines below need its end time.
    if (!activity) return this.closeUI()
    // Levels felled also serve as the index of the next one: after 3, index 3 is the fourth level.
    // After all ten, the index stays at 9, so the last level's prizes remain in view.
    const [{ name, skin }] = TplMan.getTplInfo(TplName.WORLD_BOOS_BASE)!,
      next = levels[Math.min(best, levels.length - 1)]
    ui.bossName.text = name
    UIRole.addUIRole(skin, ui.boxModel, 0)
    ui.moneyBox.dataSource = MoneyCellData.getOwnedData(TOKEN)
    ui.labNext.text = `第${next.id}关奖励`
    ui.rwdList.array = ItemUtil.splitStr2Arr(prizeOf(next.prizeGroup))
    ui.freeTimes.text = tries.left
    CdTimer.showLeft(ui.cdTimeLab, activity.endTime, undefined, ms => TimeUtil.getLeftStr(ms, HOURS))
  }

  protected override tell() {
    const { activity, tries } = WorldBossStore,
      isThere = !!activity && Managers.funcMan.checkFuncOpen(FuncId.WORLD_BOSS, false)
    // An end time of 0 stands for a boss that is not there, be it for want of an activity or of
    // the unlocked function. The callback clears the activity, on which window and dot depend as
    // well.
    Managers.mainCityMan.holdUntil(TopBtnId.WORLDBOSS, this, isThere ? activity.endTime : 0, () => (WorldBossStore.activity = undefined))
    // Tries alone are not enough for a dot: they may be left over when the activity has ended.
    RedDotMan.setDot(DotId.WORLD_BOSS, this, isThere && tries.left > 0)
  }
}
