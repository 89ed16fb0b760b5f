/** How to open the screens that show a given hero, by their names. */
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { HeroAttrDetailMan } from './HeroAttrDetailMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroNewSkillMan } from './HeroNewSkillMan'
import { HeroTJDetailMan } from './HeroTJDetailMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroUpGradeSuccMan } from './HeroUpGradeSuccMan'
import { HeroUtil } from './HeroUtil'

const strongest = () => HeroUtil.sort(GameData.getIns().bag.hero.list).find(hero => !hero.isFetterHero && hero.baseTpl.star > 9)!

export const HeroAttr = () => HeroAttrDetailMan.getIns().show(strongest())
export const HeroDetail = () => HeroDetailMan.getIns().openByHero(strongest().idHex)
export const HeroNewSkill = () =>
  HeroNewSkillMan.getIns().show(HeroUtil.getNewSkill(strongest().as({ grade: 1 }), strongest().as({ grade: 2 }))!)
export const HeroTJDetail = () => {
  Managers.heroMan.openByType(1)
  HeroTJDetailMan.getIns().openByHero(Managers.heroMan.uiView.list1Hero.array!, 3)
}
export const HeroUpGrade = () => HeroUpGradeMan.getIns().show(strongest().as({ grade: 1 }))
export const HeroUpGradeSucc = () => HeroUpGradeSuccMan.getIns().show(strongest().idHex!, 2, 3)
