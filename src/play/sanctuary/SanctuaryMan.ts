/*
 * Runs the screen of the boss stages, its messages and its button in the city. What the server
 * sends goes into the shared store, from which both the drawing and the red dot take their state;
 * the buttons send requests and don't change the stages themselves. When the time is up the store
 * is emptied, and a draw without data closes the screen.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { SanctuaryMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { VolumePage } from '../common/VolumePage'
import { TopBtnId } from '../mainCity/TopBtnId'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { SanctuaryPreviewMan } from './SanctuaryPreviewMan'
import { SanctuaryStore } from './SanctuaryStore'
import { SanctuaryVIdeoMan } from './SanctuaryVIdeoMan'

const RULES = 902

/** Boss stages in volumes, for a limited time. */
export class SanctuaryMan extends BaseMan<'Sanctuary'> {
  private page!: VolumePage
  /**
   * A won fight leads straight to the next request if the player chose to go on; after a loss, or
   * without that choice, nothing is sent.
   */
  private readonly fights = new FightOwner(this, {
    owns: funcId => funcId === FuncId.SAINT,
    hasNext: () => SanctuaryStore.isOpen,
    closed: ({ win }, { further }) => win && further && this.sendMsg(SanctuaryMsg.SANCTUARY_FIGHT_REQ),
  })

  constructor() {
    super('Sanctuary')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.SAINT)
  }

  protected override hears(): Hears {
    return {
      [SanctuaryMsg.SANCTUARY_DATA_REC]: ({ data }) => (SanctuaryStore.data = data),
      [SanctuaryMsg.SANCTUARY_OVER_REC]: result => this.fights.end(result),
    }
  }

  protected override taps(): Taps<'Sanctuary'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnVideo: () => SanctuaryVIdeoMan.getIns().openUI(),
      // Without a current stage there is no fight to preview, and the tap does nothing.
      btnPreview: () => this.page.stage && SanctuaryPreviewMan.getIns().show(this.page.stage.fightId),
      // The page decides which of the two is sent: the fight, or the step to the next volume.
      btnFight: () =>
        this.page.press(
          () => this.sendMsg(SanctuaryMsg.SANCTUARY_FIGHT_REQ),
          () => this.sendMsg(SanctuaryMsg.SANCTUARY_NEXT_REQ),
        ),
    }
  }

  override draw() {
    const { data, stages, isPassLevel } = SanctuaryStore
    if (!data) return this.closeUI()
    // A level group without a row gives an empty title instead of failing.
    const { name = '', unlock } = TplMan.getTplInfo(TplName.SANCTUARY_BASE, data.levelGroup) ?? {}
    this.page.show({
      title: name,
      stages: stages.map(row => ({ ...row, isPassed: isPassLevel(row.level) })),
      endTime: data.endTime,
      unlock: data.next ? unlock : '',
    })
  }

  protected override tell() {
    const { data, isOpen } = SanctuaryStore,
      isThere = !!data && Managers.funcMan.checkFuncOpen(FuncId.SAINT, false)
    // An end time of 0 is passed while there is no data or the function is closed. The callback
    // empties the store, so the next look finds neither button nor dot due.
    Managers.mainCityMan.holdUntil(TopBtnId.SANCTUARY, this, isThere ? data.endTime : 0, () => (SanctuaryStore.data = undefined))
    RedDotMan.setDot(DotId.SANCTUARY_ENTER, this, isThere && isOpen)
  }

  protected override initUI() {
    this.setLayer(0)
    // The page needs the built screen, so it can't be made in the constructor.
    this.page = new VolumePage(this._ui)
  }
}
