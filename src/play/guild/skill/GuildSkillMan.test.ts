/*
 * Lights and resets guild skills through the page and checks that the power the client reckons for
 * the heroes agrees with the server's. The tests share one player and must run in order: the first
 * needs him without a guild, the second gives him one, and the later ones go on with the skills
 * and goods he has by then.
 */
import { expect, test, vi } from 'vitest'
import { gain, owned } from '../../../../sandbox/server/bag/bag'
import { fighter } from '../../../../sandbox/server/battle/fighter'
import { guildSkillsOf } from '../../../../sandbox/server/guild/guildSkills'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { type HeroRecord, lightCost } from '../../../protocol'
import { HeroUtil } from '../../hero/HeroUtil'
import { LevelUpMan } from '../../master/LevelUpMan'
import { Managers } from '../../Managers'
import { GuildSkillMan } from './GuildSkillMan'
import { GuildSkillResetMan } from './GuildSkillResetMan'

const player = enterWorld(),
  man = GuildSkillMan.getIns(),
  reset = GuildSkillResetMan.getIns(),
  said = vi.spyOn(Managers.noticeMan, 'showNotice'),
  { master, bag } = GameData.getIns()
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)

/** Of all heroes, as the server has them and as the client reckons them. */
const served = () => bag.hero.list.map(({ origin }) => fighter(origin as HeroRecord, player.role).power),
  shown = () => bag.hero.list.map(hero => HeroUtil.getCP(hero))
/**
 * The 50 ms let the rest after a light run out. Without them the next tap would get a notice in
 * place of a light.
 */
function light(times: number) {
  for (let i = 0; i < times; i++) {
    tap(man.uiView.btnLight)
    pass(50)
  }
}

test('without a guild there are no skills', () => {
  man.openUI()
  expect([man.isOpen, said.mock.lastCall]).toEqual([false, ['你还没有仙盟']])
})

test('six lights make a level, each dearer than the last, and the heroes grow; a reset gives most of it back', () => {
  gm('guildPost', 0)
  man.openUI()
  pass(16)
  const { btnLight, btnReset, costBox1, attrLevelLab, nextAttrBox, dotJob1 } = man.uiView,
    look = () => [attrLevelLab.text, textOf(nextAttrBox), textOf(costBox1), btnLight.label, btnReset.visible, dotJob1.visible],
    [before, cp] = [shown(), master.cp]
  expect(look()).toEqual(['破军1重天(1/40)', '攻击 +6', '0/10', '消耗不足', false, false])
  // Exactly the 10 that the first light costs, which must be enough to enable the button.
  gain(player, '0:12:10')
  pass(16)
  expect([btnLight.label, btnLight.disabled, dotJob1.visible]).toEqual(['点亮', false, true])
  gain(player, '0:0:100000000#0:12:200000')
  light(6)
  expect(look()).toEqual(['破军2重天(2/40)', '攻击 +7', '19.9万/20', '点亮', true, true])
  // With the six before, that makes 160 lights: 26 full levels of six and four more, so level 1
  // has become 27.
  light(154)
  expect([attrLevelLab.text, shown(), master.cp > cp]).toEqual(['破军27重天(27/40)', served(), true])

  // Read before the reset, because the refund is checked against this sum.
  const spent = guildSkillsOf(player.role)[1].P2,
    points = owned(player.role, 0, 12)
  tap(btnReset)
  pass(2500)
  expect([reset.uiView.btnSure.label, textOf(reset.uiView.resetTip)]).toEqual(['重置(3)', '首次重置本系技能只需要300元宝'])
  reset.closeUI()
  // Opening again starts the wait anew at 5, though half of it had passed before.
  tap(btnReset)
  expect(reset.uiView.btnSure.label).toBe('重置(5)')
  pass(5000)
  expect(reset.uiView.btnSure.label).toBe('确定重置')
  tap(reset.uiView.btnSure)
  expect([owned(player.role, 0, 12) - points, shown(), served(), master.cp]).toEqual([Math.floor(spent * 0.8), before, before, cp])
  // One new light gives the job something to reset, and this time the price for later resets must
  // show.
  press(btnLight)
  tap(btnReset)
  expect(textOf(reset.uiView.resetTip)).toBe('重置本系技能需要320元宝')
  reset.closeUI()
})

test('a tap right after a light waits, unless another job was chosen; the last level stays full', () => {
  const { btnLight, tabType, costBox0, skillBox5, nextAttrBox } = man.uiView
  // Puts job 2 one light short of the end in the server's record. The client learns of it by the
  // news sent next.
  guildSkillsOf(player.role)[2] = { ...guildSkillsOf(player.role)[2], level: 40, lightTime: 5 }
  player.tellNews()
  tap(btnLight)
  tap(btnLight)
  expect(said).toHaveBeenLastCalledWith('请稍后！！！')
  tap(tabType.getChildByName('item1')!)
  // No time passes after the choice of the other tab, so this light works only if the choice has
  // ended the rest.
  tap(btnLight)
  pass(16)
  expect([guildSkillsOf(player.role)[2].lightTime, btnLight.label, btnLight.disabled]).toEqual([6, '已满级', true])
  expect([costBox0.visible, nextAttrBox.visible, skillBox5.dataSource.lingted]).toEqual([false, false, true])
})

test('whoever loses his guild keeps what he has lit: client and server agree on his power', () => {
  const { cp } = master,
    powers = shown()
  gm('guildFire')
  pass(500)
  expect([man.isOpen, master.cp, shown(), served()]).toEqual([false, cp, powers, powers])
})

test('the price is rounded down as computers reckon it', () => {
  // The prices fit a rise of 18 a light, which would make 90, 126, 180 and 198. For two lights the
  // floating-point product falls just short of 126, and rounding down gives 125.
  expect([0, 2, 5, 6].map(lightTime => lightCost({ m0: 45000, p2: 90 }, lightTime).p2)).toEqual([90, 125, 180, 198])
})
