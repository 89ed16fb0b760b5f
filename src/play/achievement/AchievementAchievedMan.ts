import { clock, stage, type TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { single } from '../../frame/single'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { books } from './books'

/** Every player's first task of the day is done by logging in: nobody needs to be told. */
const FIRST_LOGIN = 1001
const SLIDE = 500,
  STAY = 3000

/** Announces a finished task. A tap leads to its book, unless somebody must not be left now. */
export class AchievementAchievedMan extends BaseMan<'AchievementAchieved'> {
  static readonly getIns = single(() => new AchievementAchievedMan('AchievementAchieved'))
  private openType = 0
  private taskId = 0
  /** Who keeps the player from being led away. */
  private readonly callerList = new Set<unknown>()
  /** Nothing is told now; whether something waits to be told. */
  private isHeld = false
  private waits = false
  protected override taps = () => ({})

  /** Tells of a task of a book, in place of the one that still shows. */
  openDetailUi(openType: number, taskId: number): void {
    if (taskId === FIRST_LOGIN || !TplMan.getTplInfo(TplName.TASK_DATA, taskId)) return
    this.openType = openType
    this.taskId = taskId
    if (this.isHeld) this.waits = true
    else this.openUI()
  }

  /** Keeps silent, also about what shows now, until it may speak again. */
  hold(isHeld: boolean): void {
    this.isHeld = isHeld
    if (isHeld) {
      this.waits ||= this.isOpen
      this.closeUI()
    } else if (this.waits) {
      this.waits = false
      this.openUI()
    }
  }

  /** While a caller has set it to false, a tap leads nowhere. */
  setGoToEnable(caller: unknown, enable: boolean): void {
    if (enable) this.callerList.delete(caller)
    else this.callerList.add(caller)
  }

  canGoTo(): boolean {
    return !this.callerList.size
  }

  override draw() {
    const { funcId, finished } = books[this.openType],
      { imgFunc, taskName, taskInfo } = this._ui
    taskInfo.text = TplMan.getTplInfo(TplName.TASK_DATA, this.taskId)!.info
    taskName.text = finished
    imgFunc.skin = ResMan.getUrl(ResType.IMAGE_ICON, `func${TplMan.getTplInfo(TplName.FUNC_OPEN, funcId)!.icon}`)
  }

  protected override initUI() {
    this.setLayer(2, 2, 0, 2)
  }

  protected override afterOpen() {
    const { boxTween } = this._ui
    // a tap on its way is for what it covers
    stage.input.shift(this._ui)
    clock.stopTween(boxTween)
    clock.clear(this, this.fade)
    boxTween.apply({ y: -boxTween.height, alpha: 0 })
    clock.tween<typeof boxTween>(boxTween, { y: 0, alpha: 1 }, SLIDE, () => clock.once(STAY, this, this.fade))
  }

  protected override onClick(event: TapEvent) {
    if (!this.canGoTo()) return
    SoundMan.playTap(event)
    this.closeUI()
    Managers.mainCityMan.openUI()
    Managers.achievementMan.openTabUI(this.openType)
  }

  private fade() {
    clock.tween<typeof this._ui.boxTween>(this._ui.boxTween, { alpha: 0 }, SLIDE, () => this.closeUI())
  }
}
