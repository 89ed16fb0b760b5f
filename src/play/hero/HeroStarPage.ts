import type { Sprite } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { StarUtil } from '../common/StarUtil'
import { SkillCell } from '../skill/SkillCell'
import { HeroUtil } from './HeroUtil'
import { raising } from './raising'
import type { StarCost } from './StarCost'

type Gain = [name: string, value: string]
const apart: Gain[] = [
    ['攻击成长:', '40%'],
    ['血量成长:', '50%'],
  ],
  together: Gain[] = [['攻血成长:', '40%/50%']],
  late: Gain[] = [['攻血成长:', '20%/30%']]
/** What grows with the next star, by the present one. */
const gains: Record<number, Gain[]> = {
  4: [['速度提升:', '10']],
  5: together,
  6: apart,
  7: apart,
  8: apart,
  9: together,
  10: late,
  11: late,
  12: late,
  13: late,
}
/** With five stars all skills rise, with these one of them. */
const ALL_RISE = 5,
  ONE_RISES = [6, 7, 8, 9],
  NEW_TALENT = 9
/** Where the gains stand: in the middle, or beside the skill that rises. */
const CENTER = 200,
  BESIDE = 326,
  MIDDLE = 108,
  LINE = 32

/** The page on which a hero gains a star. */
export class HeroStarPage {
  /** What is put in, as long as the same hero shows. */
  private cost?: StarCost
  readonly taps = { btn1UpStar: () => raising.ask(this.cost!) }

  constructor(private readonly ui: ScreenView<'HeroDetail'>) {
    ui.list1Cost1.clickHandler = (_, index) => {
      const cost = this.cost!
      raising.openSlot(cost, index, () => cost === this.cost && this.freshCost(cost))
    }
  }

  /** The next hero that shows begins with what is put in by itself. */
  forget(): void {
    this.cost = undefined
  }

  show(hero: HeroData): void {
    const { ui } = this,
      next = TplMan.getTplInfo(TplName.HERO, hero.baseTpl.nextStarId)
    if (!next) return
    if (this.cost?.hero !== hero || this.cost.tid !== hero.tid) this.cost = raising.begin(hero)
    this.freshGains(hero.baseTpl, next)
    this.freshCost(this.cost)
    ui.btnMerge.visible = !!next.canMerge
    ui.imgDotUpStar.visible = HeroUtil.canUpStar(hero)
  }

  private freshGains(now: Row<'HERO'>, next: Row<'HERO'>) {
    const { ui } = this,
      { star } = now,
      lines: Sprite[] = [ui.box1Lv],
      place = (line: Sprite, visible: boolean) => (line.visible = visible) && lines.push(line)
    StarUtil.addStars(star, ui.box1CurStar, 34)
    StarUtil.addStars(next.star, ui.box1NextStar, 34)
    ui.lab1CurLv.text = now.maxLevel
    ui.lab1NextLv.text = next.maxLevel
    ui.box1SkillOne.visible = ONE_RISES.includes(star) && this.freshSkill(now.skill, next.skill)
    place(ui.box1SkillAll, star === ALL_RISE)
    for (const i of [1, 2] as const) {
      const [name, value] = gains[star]?.[i - 1] ?? []
      place(ui[`box1Desc${i}`], !!name)
      ui[`lab1Desc${i}Type`].text = name ?? ''
      ui[`lab1Desc${i}Num`].text = value ?? ''
    }
    place(ui.lab1NewTalent, star === NEW_TALENT)
    const x = ui.box1SkillOne.visible ? BESIDE : CENTER
    for (const [i, line] of lines.entries()) line.pos(x, MIDDLE + (i - lines.length / 2) * LINE)
  }

  /** Shows the skill that rises, if there is one: one that comes with the star has no level before. */
  private freshSkill(now: string, next: string): boolean {
    const skills = SkillCell.getSkills(now),
      risen = SkillCell.getSkills(next),
      index = skills.findIndex(({ tid }, i) => risen[i] && tid !== risen[i].tid)
    if (index < 0) return false
    GridFactory.addSkillGrid(skills[index], this.ui.box1SkillNow).showLevel = true
    GridFactory.addSkillGrid(risen[index], this.ui.box1SkillNext).showLevel = true
    return true
  }

  private freshCost({ hero, slots }: StarCost) {
    const { ui } = this,
      { star, cost2, cost3 } = hero.baseTpl,
      more = [cost2, cost3].filter(cost => cost && cost !== '0'),
      level = HeroUtil.getUpStarMasterLv(star),
      mayRise = GameData.getIns().master.level >= level
    ui.list1Cost1.spaceX = slots.length === 2 ? 150 : 60
    ui.list1Cost1.array = slots
    ui.box1Cost.visible = more.length > 0
    ui.list1box1Cost.array = more
    ui.btn1UpStar.visible = mayRise
    holdChanged(hero.tid, ui.btn1UpStar)
    ui.lab1NeedMasterLv.apply({ visible: !mayRise, text: `需要主角等级达到${level}级` })
  }
}
