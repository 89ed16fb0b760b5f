import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { BattleMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { VideoType } from '../battle/VideoType'
import { Managers } from '../Managers'

/** The lab's fights belong to no function. */
const NO_FUNCTION = 0

/** For developers: two line-ups of their choice fight, or the server shows a fight that it has ready. */
export class BattleTestMan extends BaseMan<'BattleTest'> {
  private entries: Row<'BATTLE_TEST'>[] = []
  /** The line-ups on the left and on the right, by their ids. */
  private sides: [number, number] = [0, 0]

  constructor() {
    super('BattleTest')
  }

  protected override hears(): Hears {
    return {
      [BattleMsg.TEST_BATTLE_REC]: ({ play }) => {
        if (!this.isOpen) return
        this._ui.boxList.visible = false
        Managers.battleMan.watchBattle(play, NO_FUNCTION, this._ui.boxPlatform, null, VideoType.REPLAY)
      },
      [GameCmd.CLOSE_UI]: ({ uiName }) => {
        if (this._ui && uiName === Managers.battleMan.uiClass) this._ui.boxList.visible = true
      },
    }
  }

  protected override initUI() {
    this._ui.listMenu.clickHandler = entry => this.choose(entry)
  }

  protected override afterOpen() {
    this._ui.inputFilter.text = ''
    this.filter('')
    const lineUps = this.entries.filter(({ play }) => !play)
    for (const side of [0, 1]) if (!this.sides[side]) this.setSide(side, lineUps[side])
  }

  protected override taps(): Taps<'BattleTest'> {
    return {
      btnFilter: () => this.filter(`${this._ui.inputFilter.text}`),
      btnFight: () => this.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: this.sides[0], b: this.sides[1] }),
      btnStop: () => Managers.battleMan.stopWatch(NO_FUNCTION),
    }
  }

  private filter(text: string) {
    this.entries = (TplMan.getTplInfo(TplName.BATTLE_TEST) ?? []).filter(({ id, name }) => `${id} ${name}`.includes(text.trim()))
    this._ui.listMenu.array = this.entries
  }

  /** A line-up goes to the chosen side; a ready fight begins. */
  private choose(entry: Row<'BATTLE_TEST'>) {
    if (entry.play) this.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: entry.id })
    else this.setSide(this._ui.radioSide.selectedIndex, entry)
  }

  private setSide(side: number, { id, name }: Row<'BATTLE_TEST'>) {
    const { labNameA, labNameB } = this._ui
    this.sides[side] = id
    const label = side ? labNameB : labNameA
    label.text = name
  }
}
