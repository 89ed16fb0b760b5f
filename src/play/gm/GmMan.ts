import { build, type Label, type Sprite, type TapEvent, type TextInput } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { type Bodies, type GMCommand, GMMsg, type MsgId, type Received } from '../../protocol'
import { paramBox } from '../../ui/gm/GMUI'

/** Lets testers change things on the server: they choose a group, then a command, and say with what. */
export class GmMan extends BaseMan<'GM'> {
  private groups: Bodies['99999.3']['groups'] = []
  private commands: GMCommand[] = []
  private command!: GMCommand
  private inputs: TextInput[] = []

  constructor() {
    super('GM')
  }

  protected override getMsgs(): MsgId[] {
    return [GMMsg.MENU_REC]
  }

  protected override exeMsg(...[{ groups }]: Received<'99999.3'>) {
    this.groups = groups
    if (this.isOpen) this._ui.listType.array = groups
  }

  protected override initUI() {
    const { listType, listMenu } = this._ui
    this.setLayer(1, 1, 1, 1)
    const onClick = (open: (index: number) => void) => (event: TapEvent, index: number) => event.type === 'click' && open(index)
    listType.mouseHandler = onClick(index => {
      listMenu.array = this.commands = this.groups[index].commands
      this.turnTo(this._ui.boxMenu)
    })
    listMenu.mouseHandler = onClick(index => this.showCommand(this.commands[index]))
  }

  protected override afterOpen() {
    this.turnTo(this._ui.listType)
    this.sendMsg(GMMsg.MENU_REQ)
  }

  protected override onClick({ target }: TapEvent) {
    const { listType, boxMenu, btnTypeBack, btnMenuBack, btnHandle } = this._ui
    if (target === btnTypeBack) this.turnTo(listType)
    else if (target === btnMenuBack) this.turnTo(boxMenu)
    else if (target === btnHandle)
      this.sendMsg(GMMsg.EXECUTE_REQ, { id: this.command.id, params: this.inputs.map(({ text }) => `${text}`) })
  }

  private showCommand(command: GMCommand) {
    const { labName, labDesc, panelParam, boxDetail } = this._ui
    this.command = command
    labName.text = command.name
    labDesc.text = command.desc
    for (const child of panelParam.children.slice()) child.dispose()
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
