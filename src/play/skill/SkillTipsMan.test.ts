/*
 * Checks what conditionOf says for heroes of given stars, and what the skill tip shows when it is
 * opened by taps or directly. The heroes come from the player's bag and are looked up by name and
 * star count.
 */
import { expect, test } from 'vitest'
import { enterWorld, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { Screens } from '../../frame/Screens'
import { HeroDetailMan } from '../hero/HeroDetailMan'
import { conditionOf } from './skillCondition'
import { SkillTipsMan } from './SkillTipsMan'

// Has to run first, as the next line reads the player's heroes.
enterWorld()
const { list } = GameData.getIns().bag.hero,
  find = (name: string, stars: number) => list.find(({ baseTpl: row }) => row.name === name && row.star === stars)!

test('a skill opens with a grade, rises with a star, and is complete in the end', () => {
  const cases: [name: string, stars: number, ...conditions: string[]][] = [
    ['青岚', 5, '升级条件：英雄达到6星后自动升级', '激活条件：英雄达到2阶后自动解锁'],
    ['玄烛', 8, '', '', '升级条件：英雄达到9星后自动升级', '激活条件：英雄达到5阶后自动解锁'],
    ['玄烛', 12, '技能已满级', '技能已满级', '技能已满级', '技能已满级'],
  ]
  for (const [name, stars, ...conditions] of cases) {
    const hero = find(name, stars),
      skills = hero.baseTpl.skill.split('#').map(Number)
    // The template's list begins with the plain attack, so condition 0 belongs to skills[1]. An
    // empty condition is not checked.
    for (const [i, condition] of conditions.entries())
      if (condition) expect([name, stars, i + 1, conditionOf(hero, skills[i + 1])]).toEqual([name, stars, i + 1, condition])
  }
})

test('a tap on any icon tells what the skill does, as high as that takes', () => {
  const detail = HeroDetailMan.getIns(),
    heights = [0, 1].map(index => {
      detail.openByHero(find('青岚', 5).idHex)
      tap(detail.uiView.list0Skill.getCell(index)!)
      const tip = Screens.open.find(screen => screen instanceof SkillTipsMan)!
      tip.closeUI()
      return tip.uiView.height
    })
  // the passive one leaves no buff
  expect(heights[0]).toBeGreaterThan(heights[1])
  // Without a hero no condition is worked out, so the text ends with the buff.
  SkillTipsMan.show({ tid: 111 })
  const { uiView } = Screens.open.find(screen => screen instanceof SkillTipsMan)!
  expect(textOf(uiView)).toBe('万剑归宗  Lv.1 类型: 主动 对敌方单体造成190%伤害，并附加流血 第2回合释放，冷却3回合 【流血】 每回合损失生命')
})
