/*
 * Shows one artifact's attributes, skill and refinement for a set of levels. openTidData notes
 * which artifact and which view are wanted, the levels getter turns that into numbers, and draw
 * looks up the table rows for them. Both views thus share the same drawing code.
 */
import { BaseMan } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { describeSkill } from './ArtifactRaising'
import { ArtifactStore } from './ArtifactStore'

/** What an artifact can do, as it is or as far as it can be raised. */
export class ArtifactDataMan extends BaseMan<'ArtifactData'> {
  static readonly getIns = single(() => new ArtifactDataMan('ArtifactData'))
  private tid = 0
  private type = 0
  protected override taps = () => ({})

  /** `type` 0 shows it at its present levels, any other at the highest ones. */
  openTidData(tid: number, type = 0): void {
    // Both fields must be set before the window opens, since draw and the levels getter read them.
    this.tid = tid
    this.type = type
    this.openUI()
  }

  override draw() {
    const { _ui: ui, tid, levels } = this,
      [first, second] = AttrType.splitStr2Arr(ArtifactStore.getLevelRow(tid, levels)?.attrTotal),
      refinement = ArtifactStore.getRefineRow(tid, levels)
    ui.artifactName.text = ArtifactStore.getArtifactName(tid, levels.level, levels.refineLevel)
    GridFactory.addArtifactGrid({ tid }, ui.artifactGrid).mouseEnabled = false
    ui.info.innerHTML = describeSkill(tid, levels, StrUtil.ON_DARK)
    ui.attr0.dataSource = first
    ui.attr1.dataSource = second
    this.showSpecial(levels.skillLevel)
    ui.refineTip3.text = `法宝技能真实伤害+${refinement?.hurt}`
    ui.levelRefineTip3.text = `精炼等级${refinement?.level}级`
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 2)
  }

  /**
   * The keys of an artifact's rows are its levels, so the largest key is the highest level: keys
   * 1, 2 and 30 give 30. They are compared as numbers, since as text 9 would come after 30.
   */
  private get levels() {
    const own = ArtifactStore.getArtifactById(this.tid),
      top = (table: typeof TplName.ARTIFACT_LEVEL | typeof TplName.ARTIFACT_SKILL | typeof TplName.ARTIFACT_REFINE) =>
        Math.max(...Object.keys(TplMan.getTplInfo(table, this.tid) ?? {}).map(Number))
    if (!this.type) return own
    // Starts from the player's own entry, so fields other than these three levels stay as they
    // are.
    return {
      ...own,
      level: top(TplName.ARTIFACT_LEVEL),
      skillLevel: top(TplName.ARTIFACT_SKILL),
      refineLevel: top(TplName.ARTIFACT_REFINE),
    }
  }

  private showSpecial(skillLevel: number) {
    const { levelTip0, levelTip1, levelTip2, levelSkillTip0, levelSkillTip1, levelSkillTip2 } = this._ui,
      rows = ArtifactStore.getSpecialRows(this.tid),
      lines = [[levelTip0, levelSkillTip0], [levelTip1, levelSkillTip1], [levelTip2, levelSkillTip2]] // biome-ignore format: one line reads better
    for (const [i, [labAttr, labLevel]] of lines.entries()) {
      // A bonus is white once the skill has reached its level: at skill level 3, a row of level 3
      // is white and one of level 5 grey. With fewer than three rows the remaining labels are
      // hidden.
      const row = rows[i],
        color = row && row.level > skillLevel ? ColorDef.NORMAL_GRAY : ColorDef.NORMAL_WHITE,
        attrs = AttrType.splitStr2Arr(row?.attr).map(attr => `${AttrType.toNameValueStr(attr, '+')}  `)
      labAttr.apply({ color, visible: !!row, text: attrs.join('') })
      labLevel.apply({ color, visible: !!row, text: `技能等级${row?.level}级` })
    }
  }
}
