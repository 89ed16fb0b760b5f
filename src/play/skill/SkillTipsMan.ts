/*
 * Shows a tip with a skill's texts, its rounds, its buffs and, where a hero is given, the
 * condition for opening or raising it. The static show looks up the row and hands it to one shared
 * instance, which is filled anew. Texts are set before their heights are read, and the boxes are
 * stacked last, when those heights are known.
 */
import { HtmlText, Label } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Row, TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { IconImage } from '../common/IconImage'
import { TipMan } from '../common/TipMan'
import { conditionOf } from './skillCondition'

interface Skill {
  tid: number
  heroData?: HeroData
}

const TOP = 162,
  GAP = 18
/** On the dark ground of tips. */
const LIGHT = '#ded5c3',
  NUMBER = '#77f62a'

/** What a skill does, and with a hero when it opens or rises. */
export class SkillTipsMan extends TipMan<'SkillTips'> {
  /**
   * Made at the first show and kept, so fill must overwrite or clear what the skill before left.
   */
  private static _ins?: SkillTipsMan
  protected override taps = () => ({})

  static show(skill: Skill): void {
    const row = TplMan.getTplInfo(TplName.SKILL, skill.tid)
    if (row) (SkillTipsMan._ins ??= new SkillTipsMan('SkillTips')).fill(row, skill.heroData)
  }

  private fill(skill: Row<'SKILL'>, hero?: HeroData) {
    this.openUI()
    const { boxCtn, boxHeroCtn, labName, labType, labDesc, htmlCD, boxBuff, boxLvUp, htmlLvUp } = this._ui,
      { id, name, level, type, desc, heroSkill } = skill,
      condition = hero && conditionOf(hero, id)
    // The skill before may have used the other container, so its icon is taken out there.
    GridFactory.removeGrid(heroSkill ? boxCtn : boxHeroCtn)
    GridFactory.addSkillGrid({ tid: id }, heroSkill ? boxHeroCtn : boxCtn).mouseEnabled = false
    labName.text = `${name}  Lv.${level}`
    labType.text = type === 1 ? '主动' : '被动'
    labDesc.innerHTML = StrUtil.str2Html(desc, StrUtil.ON_DARK)
    htmlCD.innerHTML = roundsOf(skill)
    this.showBuffs(skill.showBuff)
    // Hidden both without a hero (undefined) and where conditionOf has nothing to say (an empty
    // string).
    boxLvUp.visible = !!condition
    htmlLvUp.innerHTML = condition
    boxLvUp.height = htmlLvUp.y + htmlLvUp.textHeight
    this.stack(TOP, GAP, labDesc, htmlCD, boxBuff, boxLvUp)
  }

  /** Each with its sign and its name, and below them what it does. */
  private showBuffs(ids: string) {
    // Ids without a row in the buff table drop out here, as flatMap flattens the empty array away.
    const { boxBuff, lineImg } = this._ui,
      buffs = StrUtil.splitToNumArr(ids).flatMap(id => TplMan.getTplInfo(TplName.BUFF, id) ?? [])
    // Runs over a copy, so that disposing of a child can't upset the loop. The line belongs to the
    // layout and stays.
    for (const child of boxBuff.children.slice()) if (child !== lineImg) child.dispose()
    let y = 24
    for (const { icon, name, desc } of buffs) {
      // With a label 24 high and a text 30 high, y = 24 puts the text at 56 and the next buff at
      // 100.
      const sign = boxBuff.addChild(new IconImage()).size(28, 28).pos(0, y),
        label = boxBuff.addChild(new Label(`【${name}】`)).apply({ x: 31, y: y + 1, fontSize: 24, color: LIGHT }),
        text = boxBuff.addChild(new HtmlText()).apply({ y: y + label.textHeight + 8, width: boxBuff.width, fontSize: 24, color: LIGHT })
      sign.iconId = `buff${icon}`
      text.innerHTML = StrUtil.str2Html(desc, StrUtil.ON_DARK)
      y = text.y + text.textHeight + 14
    }
    // Takes off the gap after the last buff: 100 becomes 86.
    boxBuff.apply({ visible: buffs.length > 0, height: y - 14 })
  }
}

/** When an active skill comes first, and how long it then rests. */
function roundsOf({ type, unlockRound, cdRound }: Row<'SKILL'>): string {
  // Passive skills and a cdRound of 0 both give the text for no rest. An active one with
  // unlockRound 2 and cdRound 3 reads 第2回合释放，冷却3回合.
  const rest = type === 1 && cdRound ? `冷却${StrUtil.getHtmlByColor(cdRound, NUMBER)}回合` : '无冷却时间'
  return type === 1 && unlockRound ? `第${StrUtil.getHtmlByColor(unlockRound, NUMBER)}回合释放，${rest}` : rest
}
