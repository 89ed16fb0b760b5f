/*
 * Opens the way into the five sanctuaries and feeds the server's progress and tries into
 * TotemFBData, which the other screens of the trial read. The entries are made with the layout,
 * then refreshed on opening and when the day changes. Each opening also asks the server for the
 * data anew.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TotemFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { TotemFBData } from './TotemFBData'
import { TotemFBDetailMan } from './TotemFBDetailMan'
import { TotemFBRankMan } from './TotemFBRankMan'
import { TotemFBRuleMan } from './TotemFBRuleMan'
import { TotemFBTypeEntry } from './TotemFBTypeEntry'

/** The totem trial: five sanctuaries, each open on a weekday of its own. */
export class TotemFBMan extends BaseMan<'TotemFB'> {
  private entries: TotemFBTypeEntry[] = []

  constructor() {
    super('TotemFB')
    // replays show its grounds, too
    TotemFBDetailMan.getIns()
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.TOTEM_FB)
  }

  protected override hears(): Hears {
    return {
      [TotemFBMsg.DATA_REC]: body => TotemFBData.setData(body),
      // Brings the tries alone and leaves the cleared levels as they are.
      [TotemFBMsg.PART_DATA_REC]: ({ playTimes }) => TotemFBData.tries.set(playTimes),
      [TotemFBMsg.FB_DATA_REC]: body => TotemFBData.setPassLevel(body),
      [GameCmd.CROSS_DAY]: () => this.refreshEntries(),
    }
  }

  protected override taps(): Taps<'TotemFB'> {
    // The entry is looked up at the tap, as the list is filled in initUI; type 1 sits at index 0.
    const enter = (type: number) => () => this.entries[type - 1].enter()
    return {
      box1: enter(1),
      box2: enter(2),
      box3: enter(3),
      box4: enter(4),
      box5: enter(5),
      btnBuy: () => TotemFBData.tries.buy(),
      btnRank: () => TotemFBRankMan.getIns().openUI(),
      btnTip: () => TotemFBRuleMan.getIns().openUI(),
    }
  }

  override draw() {
    this._ui.leftTimes.text = TotemFBData.leftTimes
  }

  protected override initUI() {
    this.setLayer(0)
    const { box1, box2, box3, box4, box5 } = this._ui
    this.entries = [box1, box2, box3, box4, box5].map((box, i) => new TotemFBTypeEntry(box, i + 1))
  }

  protected override afterOpen() {
    this.sendMsg(TotemFBMsg.DATA_REQ)
    this.refreshEntries()
  }

  private refreshEntries() {
    // Before the layout is built the list is empty, so a change of day does nothing.
    for (const entry of this.entries) entry.refresh()
  }
}
