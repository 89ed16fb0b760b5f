/*
 * Tests the daily duties in a guild: donations with their chests, the guild's rise, and the
 * activity level with its prizes. Each action goes through the screens or guildMan, and the
 * outcome is compared with the sandbox server's records. The tests share one player and run in
 * order; the activity points of the third, for instance, come from donations made in the first
 * two.
 */
import { expect, test, vi } from 'vitest'
import { owned } from '../../../sandbox/server/bag/bag'
import { fighter } from '../../../sandbox/server/battle/fighter'
import { countOf } from '../../../sandbox/server/task/counts'
import { guildOf, todayOf } from '../../../sandbox/server/guild/guilds'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import type { HeroRecord } from '../../protocol'
import { HeroUtil } from '../hero/HeroUtil'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { GuildActiveMan } from './GuildActiveMan'
import { GuildActiveUpMan } from './GuildActiveUpMan'
import { GuildDonateMan } from './GuildDonateMan'
import { MyGuildStore } from './MyGuildStore'

// A fixed random number keeps the runs alike.
vi.spyOn(Math, 'random').mockReturnValue(0.9)
const player = enterWorld(),
  { guildMan: hub, noticeMan } = Managers,
  donate = GuildDonateMan.getIns(),
  active = GuildActiveMan.getIns(),
  rise = GuildActiveUpMan.getIns(),
  said = vi.spyOn(noticeMan, 'showNotice'),
  points = () => owned(player.role, 0, 12)
gm('level', 80)
// The jump to level 80 opens this page, which would lie over the guild's screens.
LevelUpMan.getIns().closeUI()
gm('guildPost', 0)
pass(500)
const guild = guildOf(player.role)!

/** What each row says: the caption of its button, its stamp, its dot. */
const rows = () =>
  [0, 1, 2].map(i => {
    const cell = donate.uiView.donateList.getCell(i)!,
      part = (name: string) => cell.getChildByName(name)! as Sprite & { label: string; disabled: boolean },
      button = part('btnDonate')
    // Gives '捐献 .' for a free button with a dot, '不可捐献 -' for a disabled one, and '已捐献' where the
    // stamp has replaced the button.
    return [
      button.visible && `${button.label}${button.disabled ? ' -' : ''}`,
      part('donateOkTag').visible && '已捐献',
      part('dot').visible && '.',
    ]
      .filter(Boolean)
      .join(' ')
  })

test('one donation a day, of a kind that can be paid; the guild grows by it, and its chests open for all who come', () => {
  hub.openUI()
  tap(hub.uiView.btnDonate)
  pass(16)
  const { guildDonateNum, donateList, prizeBox0, memberLab } = donate.uiView
  expect([rows(), memberLab.text]).toEqual([['捐献 .', '捐献 .', '捐献 .'], '人数上限提升至16人'])
  const before = { points: points(), exp: guild.exp }
  tap(donateList.getCell(1)!.getChildByName('btnDonate')!)
  pass(16)
  // One donation closes all three rows: the chosen one is stamped, the others are disabled.
  expect([rows(), guildDonateNum.text]).toEqual([['不可捐献 -', '已捐献', '不可捐献 -'], '300'])
  expect([points() - before.points, guild.exp - before.exp, countOf(player.role, 33)]).toEqual([300, 300, 1])
  expect(MyGuildStore.logs[0]).toMatchObject({ id: 1, args: ['青岚', 300] })
  // Called past the button, the donation is still refused for the day.
  Managers.guildMan.donateGuild(1)
  expect(said).toHaveBeenLastCalledWith('今日已捐献')

  // With 300 given the chest stays shut, so the points do not change.
  press(prizeBox0.getChildByName('chestBox')!)
  pass(500)
  expect(points()).toBe(before.points + 300)
  // Written straight into the server's record: 300 and 800 make 1100, enough for the first chest
  // and its 50 points. The client learns of it through tellNews.
  todayOf(guild).given.somebody = 800
  player.tellNews()
  pass(16)
  Managers.comRwdMan.closeUI()
  donate.openUI()
  press(prizeBox0.getChildByName('chestBox')!)
  expect([points(), MyGuildStore.donation.got]).toEqual([before.points + 350, [1]])
  gm('day')
  pass(16)
  expect([rows()[0], guildDonateNum.text, MyGuildStore.donation.got]).toEqual(['捐献 .', '0', []])
  // what costs too much can be tried, but has no dot
  const { wallet } = GameData.getIns().master,
    rich = { ...wallet }
  // Enough for the first kind only; the buttons of the others stay enabled but lose their dots.
  // The wallet is changed behind the screen's back, hence the draw by hand.
  Object.assign(wallet, { m0: 50_000, m1: 49 })
  donate.draw()
  expect(rows()).toEqual(['捐献 .', '捐献', '捐献'])
  // Later tests need the money again.
  Object.assign(wallet, rich)
})

test('a guild whose experience is full rises, also several levels at once', () => {
  const { level } = guild
  // Each level L takes L * 5000. From level 3 that is 15,000 + 20,000 - 100 = 34,900; the donation
  // adds the missing 100, which gives level 5 with nothing left over.
  guild.exp = guild.level * 5000 + (guild.level + 1) * 5000 - 100
  Managers.guildMan.donateGuild(1)
  expect([guild.level, guild.exp, MyGuildStore.getMyGuildData()!.level]).toEqual([level + 2, 0, level + 2])
})

test('tasks bring points, as often as they count; a new level strengthens all heroes and pays once', () => {
  const powers = () => GameData.getIns().bag.hero.list.map(hero => HeroUtil.getCP(hero)),
    before = powers()
  active.openUI()
  press(active.uiView.activeLevelLab)
  const { activeLevelLab, activeProgBox, btnPrizeGet, nextLevelPrizeTip, dayActiveVal, weekActiveValue } = active.uiView,
    look = () => [activeLevelLab.text, textOf(activeProgBox), dayActiveVal.text, weekActiveValue.text]
  // two donations by now, one on each day
  expect(look()).toEqual(['活跃等级:Lv.1', '120/200', '60', '120'])
  // Five more counts bring 30 points: 120 becomes 150, and the day's 60 becomes 90.
  gm('count', 36, 5)
  expect(look()).toEqual(['活跃等级:Lv.1', '150/200', '90', '150'])
  // This one brings 100: of 250 points level 1 uses up 200, so level 2 starts with 50 of 400.
  gm('count', 35, 1)
  expect([look(), rise.isOpen, textOf(rise.uiView)]).toEqual([
    ['活跃等级:Lv.2', '50/400', '190', '250'],
    true,
    expect.stringContaining('活跃等级: 1级 2级 攻击: 0 10 生命: 0 100'),
  ])
  rise.closeUI()
  pass(500)
  const heroes = GameData.getIns().bag.hero.list
  // The power shown by the client must equal what the server reckons for the same heroes.
  expect(powers()).toEqual(heroes.map(({ origin }) => fighter(origin as HeroRecord, player.role).power))
  expect(powers()[0]).toBeGreaterThan(before[0])

  // Hides the imported owned inside this test; points still uses the import.
  const owned = points()
  // Both levels reached can be claimed in turn; after them the button is gray and names level 3.
  for (const tip of ['活跃等级1级可领', '活跃等级2级可领']) {
    expect([nextLevelPrizeTip.text, btnPrizeGet.gray]).toEqual([tip, false])
    press(btnPrizeGet)
    pass(16)
  }
  press(btnPrizeGet)
  expect([points() - owned, btnPrizeGet.gray, said.mock.lastCall]).toEqual([200, true, ['活跃等级3级可领']])
})

test('nobody celebrates the level that he comes with', () => {
  // Without a known level the client is like one that has just started, so level 2 on entering is
  // no rise and opens no page.
  MyGuildStore.active = undefined
  player.enter()
  pass(500)
  expect([MyGuildStore.active!.level, rise.isOpen]).toEqual([2, false])
})
