import type { TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { type CmdName, type Command, GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { BattleMsg, type MsgId, type Received } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { VideoType } from '../battle/BattleMan'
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

  protected override getMsgs(): MsgId[] {
    return [BattleMsg.TEST_BATTLE_REC]
  }

  protected override getCmds(): CmdName[] {
    return [GameCmd.CLOSE_UI]
  }

  protected override exeMsg(...[{ play }]: Received<'4.404'>) {
    if (!this.isOpen) return
    this._ui.boxList.visible = false
    Managers.battleMan.watchBattle(play, NO_FUNCTION, this._ui.boxPlatform, null, VideoType.REPLAY)
  }

  protected override exeCmd(...[{ uiName }]: Command<'closeUI'>) {
    if (this._ui && uiName === Managers.battleMan.uiClass) this._ui.boxList.visible = true
  }

  protected override initUI() {
    this._ui.listMenu.mouseHandler = (event: TapEvent, index: number) => event.type === 'click' && this.choose(this.entries[index])
  }

  protected override afterOpen() {
    this.filter('')
    const lineUps = this.entries.filter(({ play }) => !play)
    for (const side of [0, 1]) if (!this.sides[side]) this.setSide(side, lineUps[side])
  }

  protected override onClick({ target }: TapEvent) {
    const { btnFilter, inputFilter, btnFight, btnStop } = this._ui,
      [a, b] = this.sides
    if (target === btnFilter) this.filter(`${inputFilter.text}`)
    else if (target === btnFight) this.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a, b })
    else if (target === btnStop) Managers.battleMan.stopWatch(NO_FUNCTION)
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
