/*
 * Fills the raising part of the artifact screen from ArtifactStore. The draw method sets the dots,
 * the worth and the bonus lines, then runs the drawing method of the selected tab, which answers
 * whether that track is at its top. Two coordinates taken from the view at construction are the
 * fixed points from which later layouts start. All three tabs share one helper for their two
 * prices, and the skill text can also be used without an instance.
 */
import type { ScreenView } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import type { MoneyCell } from '../common/cell/MoneyCell'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { GridFactory } from '../common/grid/GridFactory'
import { ArtifactStore } from './ArtifactStore'

/** A bonus that the artifact has. */
const REACHED = '#f8c21e'
/** What lies between two lines, and before the mark behind one. */
const GAP = 6,
  ASIDE = 20

/** The part of the artifact screen that raises one: its worth, and the tabs for level, skill and refinement. */
export class ArtifactRaising {
  /** Where the first bonus and the present refinement stand. */
  private readonly top: number
  private readonly left: number

  constructor(private readonly ui: ScreenView<'Artifact'>) {
    // Both positions are read before any drawing, because drawing moves these very labels. Read
    // later, a centred refinement block would be taken for its normal place.
    this.top = ui.infoLevel0.y
    this.left = ui.upRefineCurLevel.x
  }

  draw(tid: number): void {
    const { ui } = this,
      { level, skillLevel, refineLevel, sealNum } = ArtifactStore.getArtifactById(tid),
      tab = ui.upTabType.selectedIndex
    ui.dotLevel.visible = ArtifactStore.isDotLevel(tid)
    ui.dotSkill.visible = ArtifactStore.isDotSkill(tid)
    ui.dotRefine.visible = ArtifactStore.isDotRefine(tid)
    ui.dotSeal.visible = ArtifactStore.isDotSeal(tid)
    // There is something to undo as soon as one value differs from its start of level 1, skill 1,
    // refinement 0 and no seals. Two seals alone give 0 + 2 > 0 and show the button.
    ui.btnRedo.visible = level > 1 || skillLevel > 1 || refineLevel + sealNum > 0
    ui.cpLab.text = Math.floor(ArtifactStore.getArtifactCp(tid))
    this.drawBonuses(tid, skillLevel)
    for (const [i, box] of [ui.upLevelBox, ui.upSkillBox, ui.upRefineBox].entries()) box.visible = i === tab
    // The order must match the tab indices, as in the loop above. A method taken out of an array
    // would get that array as its receiver, hence the call with this.
    const isTop = [this.drawLevel, this.drawSkill, this.drawRefinement][tab].call(this, tid)
    ui.upManTipLab.visible = isTop
    ui.upLineImg.visible = !isTop
  }

  private drawBonuses(tid: number, skillLevel: number) {
    const { ui } = this,
      rows = ArtifactStore.getSpecialRows(tid),
      lines = [
        [ui.infoLevel0, ui.infoValue0, ui.preTagLevel0, ui.aftTagLevel0],
        [ui.infoLevel1, ui.infoValue1, ui.preTagLevel1, ui.aftTagLevel1],
        [ui.infoLevel2, ui.infoValue2, ui.preTagLevel2, ui.aftTagLevel2],
      ] as const
    // The running height of the next line. It starts from the stored top, so that repeated drawing
    // does not push the lines down.
    let y = this.top
    for (const [i, [labLevel, labValue, before, behind]] of lines.entries()) {
      // Undefined where the artifact has fewer than three such rows. These gaps come last, so a
      // hidden line never stands between two shown ones.
      const row = rows[i],
        isReached = !!row && row.level <= skillLevel,
        color = isReached ? REACHED : ColorDef.NORMAL_GRAY
      labLevel.apply({ y, color, visible: !!row, text: `技能${row?.level}级:` })
      // The width depends on the text set just before, so the level label has to be filled first.
      labValue.apply({ y, color, visible: !!row, x: labLevel.x + labLevel.textWidth + GAP })
      labValue.text = AttrType.splitStr2Arr(row?.attr)
        .map(attr => AttrType.toNameValueStr(attr, '+'))
        .join('\n')
      before.apply({ y, visible: isReached })
      behind.apply({ y, visible: isReached, x: labValue.x + labValue.textWidth + ASIDE })
      // A value can take several lines, one for each attribute, so the step follows its real
      // height: 40 high moves the next line down by 46.
      y += labValue.textHeight + GAP
    }
  }

  /**
   * The wish value runs on across levels, while the bar shows just the present one. With totals of
   * 50 at level 1 and 150 at level 2, a value of 70 at level 2 reads 20/100 and fills 0.2. Level 1
   * has no row before it and counts from 0.
   */
  private drawLevel(tid: number): boolean {
    const { ui } = this,
      { level, levelWishValue, sealNum } = ArtifactStore.getArtifactById(tid),
      row = ArtifactStore.getLevelRow(tid)!,
      from = TplMan.getTplInfo(TplName.ARTIFACT_LEVEL, tid)![level - 1]?.totalWish ?? 0,
      attrs = ArtifactStore.getArtifactAttr(tid)
    // Merges into attrs itself, so the two cells below show level and seals as one sum.
    AttrType.mergeArr2Arr(attrs, ArtifactStore.getSealAttr(sealNum))
    ui.upLevelAttrCell0.dataSource = attrs[0]
    ui.upLevelAttrCell1.dataSource = attrs[1]
    ui.upLevelProBox.visible = ui.upLevelBtnBox.visible = !row.isTop
    ui.upLevelPro.value = (levelWishValue - from) / (row.totalWish - from)
    ui.upLevelPctLab.text = `${levelWishValue - from}/${row.totalWish - from}`
    showCost(row, GlobalId.ARTIFACT_LEVEL_PROP, ui.upLevelMoney0, ui.upLevelMoney1)
    return !!row.isTop
  }

  private drawSkill(tid: number): boolean {
    const { ui } = this,
      row = ArtifactStore.getSkillRow(tid)!,
      { level, skillLevel } = ArtifactStore.getArtifactById(tid),
      isTop = !!row.isTop,
      mayRise = level >= row.artifactLevel
    GridFactory.addSkillGrid({ tid: row.skillId }, ui.upSkillGrid)
    ui.upSkillName.text = `${TplMan.getTplInfo(TplName.SKILL, row.skillId)?.name}+${skillLevel}`
    ui.upSkillInfo.innerHTML = describeSkill(tid)
    // Below the top there are two states. If the row asks for artifact level 10 and the artifact
    // has 8, the button is disabled and the tip replaces the price; from 10 on, the price replaces
    // the tip.
    ui.btnUpSkillLevel.apply({ visible: !isTop, disabled: !mayRise })
    ui.upSkillUpTip.apply({ visible: !isTop && !mayRise, text: `法宝${row.artifactLevel}级可继续升级` })
    ui.upSkillMoneyBox.visible = !isTop && mayRise
    showCost(row, GlobalId.ARTIFACT_SKILL_PROP, ui.upSkillMoney0, ui.upSkillMoney1)
    return isTop
  }

  private drawRefinement(tid: number): boolean {
    const { ui } = this,
      own = ArtifactStore.getArtifactById(tid),
      row = ArtifactStore.getRefineRow(tid)!,
      next = ArtifactStore.getRefineRow(tid, { ...own, refineLevel: own.refineLevel + 1 }),
      { hurt } = ArtifactStore.getSkillRow(tid)!,
      isTop = !!row.isTop
    ui.upRefineName0.text = `精炼等级:${row.level}`
    ui.upRefineSkillValue0.text = row.hurt
    ui.upRefineSkillTotle0.text = row.hurt + hurt
    // At the top there is no next level beside it, so the block is centred: 400 wide around 160
    // gives x 120. Otherwise the stored x is put back, since an artifact at its top may have been
    // drawn before.
    ui.upRefineCurLevel.x = isTop ? (ui.upRefineBox.width - ui.upRefineCurLevel.width) / 2 : this.left
    ui.upRefineNextLevel.visible = ui.upRefineArrow.visible = ui.upRefineBtnBox.visible = !isTop
    ui.upRefineName1.text = `精炼等级:${row.level + 1}`
    ui.upRefineSkillValue1.text = next?.hurt ?? ''
    // The skill's own damage stays the same on both sides, so the two totals differ just by what
    // refinement adds.
    ui.upRefineSkillTotle1.text = next ? next.hurt + hurt : ''
    showCost(row, GlobalId.ARTIFACT_REFINE_PROP, ui.upRefineMoney0, ui.upRefineMoney1)
    return isTop
  }
}

/** The damage of an artifact's skill: all of it, and what comes from the skill and from refinement. */
export function describeSkill(tid: number, levels = ArtifactStore.getArtifactById(tid), htmlType?: number): string {
  const skill = ArtifactStore.getSkillRow(tid, levels),
    refinement = ArtifactStore.getRefineRow(tid, levels)
  if (!skill || !refinement) return ''
  // The order is the total, the skill's share and refinement's share: 200 and 30 are passed as
  // 230, 200, 30.
  return StrUtil.str2Html(StrUtil.replaceDS(skill.desc, [skill.hurt + refinement.hurt, skill.hurt, refinement.hurt]), htmlType)
}

/**
 * The number in prop is the key of a global value that holds the item's id, not the id itself.
 */
function showCost({ costPropNum, costM0 }: { costPropNum: number; costM0: number }, prop: number, props: MoneyCell, copper: MoneyCell) {
  props.dataSource = MoneyCellData.getTypeData({ type: ItemType.PROP, tid: TplMan.getGlobalValue(prop), num: costPropNum }, true)
  copper.dataSource = MoneyCellData.getWealthTypeData(WealthType.M0, costM0, true)
}
