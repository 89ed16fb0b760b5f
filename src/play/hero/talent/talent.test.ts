/*
 * Plays one hero's talent slot through from learning to raising, forgetting and learning again, by
 * taps on the real screens. The steps build on each other: the scrolls in the bag and the texts
 * expected later result from the taps before, so neither order nor amounts can be changed alone.
 */
import { expect, test, vi } from 'vitest'
import { gain } from '../../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { Screens } from '../../../frame/Screens'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { AddCPMan } from '../../master/AddCPMan'
import { HeroDetailMan } from '../HeroDetailMan'
import { TalentLearnMan } from './TalentLearnMan'
import { TalentUpMan } from './TalentUpMan'

const player = enterWorld(),
  { bag } = GameData.getIns()

test('a hero learns, raises and forgets a talent, and its power follows', () => {
  // The popup for gained power is replaced by a spy below, which keeps it off the screen and
  // counts its calls.
  const hero = bag.hero.list.find(({ baseTpl }) => baseTpl.name === '沧澜')!,
    rise = vi.spyOn(AddCPMan.getIns(), 'show').mockReturnValue(),
    detail = HeroDetailMan.getIns(),
    [learn, raise] = [TalentLearnMan.getIns(), TalentUpMan.getIns()]
  detail.openByHero(hero.idHex)
  tap(detail.uiView.tabType.getChildByName('item2')!)
  const { box2Talent0, box2Talent1, box2Talent1Lock, dotImgTalent0 } = detail.uiView
  // The first slot is free and has its dot, while the second hides behind its lock.
  expect([dotImgTalent0.visible, box2Talent1.visible, textOf(box2Talent1Lock)]).toEqual([true, false, '11星开启'])
  tap(box2Talent0)
  const { listSkill, labName, listCost, btnLearn } = learn.uiView
  expect([listSkill.array!.length, labName.text]).toEqual([8, '初级敏捷'])
  tap(listSkill.getCell(2)!)
  // Owned before needed: 20 scrolls are there and 10 are asked for.
  expect([labName.text, textOf(listCost)]).toEqual(['初级蛮力', '20/10'])
  tap(btnLearn)
  expect([learn.isOpen, textOf(box2Talent0), rise.mock.calls.length]).toEqual([false, '1 初级蛮力', 1])
  // the next level asks for another scroll
  tap(box2Talent0)
  expect([raise.isOpen, textOf(raise.uiView.listCost)]).toEqual([true, '0/20'])
  // Just the 20 that the list asks for. Raising uses them up, so the 10 counted at the end are the
  // refund alone.
  gain(player, '3:100032:20')
  gain(player, '3:100033:90')
  // an impatient thumb raises it once
  for (const _ of [1, 2]) tap(raise.uiView.btnUp)
  expect([textOf(box2Talent0), textOf(raise.uiView.boxCur)]).toEqual(['2 中级蛮力', expect.stringContaining('中级蛮力')])
  // The talent has just changed under the thumb, so some time passes before the next button is
  // tapped.
  pass(1000)
  tap(raise.uiView.btnForget)
  const question = Screens.open.find(screen => screen instanceof MsgBoxMan)!
  expect(textOf(question.uiView)).toContain('确定遗忘中级蛮力吗？将返还火之卷×10')
  tap(question.uiView.btnSure)
  expect([raise.isOpen, textOf(box2Talent0), bag.prop.getNum(100032)]).toEqual([false, '', 10])
  // the next one that he learns has nothing to do with that tap
  for (const step of [box2Talent0, learn.uiView.btnLearn, box2Talent0]) tap(step)
  // The popup must open with its button enabled, although the same slot was raised and forgotten
  // shortly before.
  expect([raise.isOpen, raise.uiView.btnUp.disabled]).toEqual([true, false])
})
