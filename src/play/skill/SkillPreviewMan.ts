/*
 * Lists the preview skills of one tier at a time. Opening turns the tab bar, whose select handler
 * refills the list from the table.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { ExplainTipsMan } from '../common/ExplainTipsMan'

/** The skills that talents and runes share, by tier. */
export class SkillPreviewMan extends PopupMan<'SkillPreview'> {
  static readonly getIns = single(() => new SkillPreviewMan('SkillPreview'))

  override openUI(): void {
    this.openTab(0)
  }

  openTab(tab: number): void {
    // It has to be the inherited opening: this.openUI() would come back to openTab without end.
    super.openUI()
    this._ui.tabType.turnTo(tab)
  }

  protected override initUI() {
    this._ui.tabType.selectHandler = () => this.showTab()
  }

  protected override taps(): Taps<'SkillPreview'> {
    return { btnTips: () => ExplainTipsMan.showById(315) }
  }

  private showTab() {
    const { listSkill, tabType } = this._ui
    // The tab's index is the type looked for, so tab 0 lists the rows of type 0.
    listSkill.array = TplMan.getTplInfo(TplName.SKILL_PREVIEW, null, { type: tabType.selectedIndex })
    listSkill.scrollTo(0)
  }
}
