import { ColorDef } from '../../frame/def/ColorDef'
import { single } from '../../frame/single'
import { CampType } from '../../frame/util/CampType'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { PositionPanelMan } from './PositionPanelMan'

/** The line-up for a stage of the totem trial, which asks for heroes of a camp. */
export class TotemFBPositionMan extends PositionPanelMan<'TotemFBPosition'> {
  static readonly getIns = single(() => new TotemFBPositionMan('TotemFBPosition'))
  /** At least so many heroes of this camp; 0 for a fight without a rule. */
  protected needNum = 0
  protected needCamp = 0

  /** @param handler begins the fight, once, when the line-up has been sent */
  showTotemFB(funcId: FuncId, handler: () => void, needNum: number, needCamp: number): void {
    Object.assign(this, { needNum, needCamp })
    this.show(funcId, handler, FuncId.TOTEM_FB)
  }

  protected override freshBottom() {
    super.freshBottom()
    const { labNeed } = this.panel
    labNeed.visible = !!this.rule
    labNeed.text = this.rule
    labNeed.color = this.isMet ? ColorDef.NORMAL_GREEN : ColorDef.NORMAL_RED
  }

  protected override save2Server() {
    if (this.isMet) super.save2Server()
    else Managers.noticeMan.showNotice(this.refusal)
  }

  /** The rule in words. */
  protected get rule(): string {
    return this.needNum ? `本关需上阵${this.needNum}位${CampType.getName(this.needCamp)}系英雄` : ''
  }

  /** What a player hears who breaks it. */
  protected get refusal(): string {
    return this.rule
  }

  private get isMet(): boolean {
    return this.countCamp(this.needCamp) >= this.needNum
  }
}
