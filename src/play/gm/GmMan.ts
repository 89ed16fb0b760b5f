/*
 * Leads from groups to commands to the inputs of one command, with one of three views visible at a
 * time. Opening asks the server for the menu, and draw puts the groups of its answer into the
 * first list. Each tap on a list keeps its choice in a field, which the next step or the send
 * button reads.
 */
import { build, type Label, type Sprite, type TextInput } from '../../engine'
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { type Bodies, type GMCommand, GMMsg } from '../../protocol'
import { paramBox } from '../../ui/gm/GMUI'

/** Lets testers change things on the server: they choose a group, then a command, and say with what. */
export class GmMan extends PopupMan<'GM'> {
  private groups: Bodies['99999.3']['groups'] = []
  private commands: GMCommand[] = []
  private command!: GMCommand
  private inputs: TextInput[] = []

  constructor() {
    super('GM')
  }

  protected override hears(): Hears {
    return { [GMMsg.MENU_REC]: ({ groups }) => (this.groups = groups) }
  }

  override draw() {
    this._ui.listType.array = this.groups
  }

  protected override initUI() {
    const { listType, listMenu, boxMenu } = this._ui
    listType.clickHandler = (_, index) => {
      // The list and the field get the same array, so an index tapped in the second list fits
      // commands.
      listMenu.array = this.commands = this.groups[index].commands
      this.turnTo(boxMenu)
    }
    listMenu.clickHandler = (_, index) => this.showCommand(this.commands[index])
  }

  protected override afterOpen() {
    this.turnTo(this._ui.listType)
    this.sendMsg(GMMsg.MENU_REQ)
  }

  protected override taps(): Taps<'GM'> {
    const { listType, boxMenu } = this._ui
    return {
      btnTypeBack: () => this.turnTo(listType),
      btnMenuBack: () => this.turnTo(boxMenu),
      btnHandle: () => this.sendMsg(GMMsg.EXECUTE_REQ, { id: this.command.id, params: this.inputs.map(({ text }) => `${text}`) }),
    }
  }

  private showCommand(command: GMCommand) {
    const { labName, labDesc, panelParam, boxDetail } = this._ui
    this.command = command
    labName.text = command.name
    labDesc.text = command.desc
    // Walks a copy, so that a child leaving the panel cannot make the loop skip the next one.
    for (const child of panelParam.children.slice()) child.dispose()
    // The inputs keep the order of the parameters, and btnHandle sends their texts in that order.
    // The boxes stand side by side, the third at twice the width of one.
    this.inputs = command.params.map((caption, i) => {
      const param = panelParam.addChild(build(paramBox))
      param.x = i * param.width
      param.getChildByName<Label>('labParam')!.text = caption
      return param.getChildByName<TextInput>('input')!
    })
    this.turnTo(boxDetail)
  }

  private turnTo(view: Sprite) {
    for (const other of [this._ui.listType, this._ui.boxMenu, this._ui.boxDetail]) other.visible = other === view
  }
}
