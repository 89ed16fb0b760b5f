/*
 * Plays the fight against the guild's boss through its screens and a sandbox server, with two
 * members of one guild. The player presses buttons; the other one sends messages with ask, and
 * what reaches him is read from heard. All tests share one world and build on each other in their
 * order: damage, tries, the boss's number and the membership carry over, so moving or skipping a
 * test changes what the later ones find.
 */
import { expect, test, vi } from 'vitest'
import { owned } from '../../../../sandbox/server/bag/bag'
import { guildsOf } from '../../../../sandbox/server/guild/guilds'
import { join } from '../../../../sandbox/server/guild/guildMembers'
import { enterWorld, gm, meetOther, pass, press, textOf } from '../../../../test/world'
import { LogicModule } from '../../../frame/LogicModule'
import { Screens } from '../../../frame/Screens'
import { BattleMsg, GuildPosition, SystemMsg, GuildBossMsg, GuildMsg, MailMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { ChatChannel } from '../../chat/ChatChannel'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { MyGuildStore } from '../MyGuildStore'
import { GuildBossMan } from './GuildBossMan'
import { GuildBossRankMan } from './GuildBossRankMan'
import { GuildVitoryMan } from './GuildVitoryMan'

const player = enterWorld(),
  { other, heard, ask } = meetOther(player, '阿青'),
  { battleMan, noticeMan, mailMan, mainCityMan } = Managers,
  said = vi.spyOn(noticeMan, 'showNotice'),
  man = GuildBossMan.getIns(),
  result = GuildVitoryMan.getIns(),
  HOUR = 3600_000
// Every question is answered with yes at once, so a purchase goes through without another press.
vi.spyOn(MsgBoxMan, 'show').mockImplementation((_question, sure) => (sure as (sure: boolean) => void)(true))
// no invented member stirs
vi.spyOn(Math, 'random').mockReturnValue(0.5)
gm('level', 30)
// The first test expects the player to do more damage than the other one, and the ranking rows
// rely on that order.
for (const name of ['青岚', '石岳', '弦娘']) gm('star', name, 7)
// Closes whatever lies on top, one screen at a time, until presses can reach the main city.
while (Screens.open.at(-1) !== mainCityMan) {
  Screens.open.at(-1)!.closeUI()
  pass(200)
}
const guild = guildsOf(player.srvCode).list[1]
guild.level = 20
// As vice leader the player may call the members later on; the other one gets no post here and is
// refused.
join(player, guild, player.role, GuildPosition.VICE)
join(player, guild, other.role)
// The joins change the server's records directly, so the client has to be told before the screen
// opens.
player.tellNews()
man.openUI()
pass(300)

const { uiView: ui } = man,
  boss = () => MyGuildStore.boss!,
  letters = () => {
    // Opens the mail just to read its text, and closes it so that the boss's screen is in front
    // again.
    mailMan.openUI()
    pass(16)
    const text = textOf(mailMan.uiView)
    mailMan.closeUI()
    return text
  }
/** Watches the end of the fight, and answers its damage. */
function end(): number {
  // The spy has to be in place before skip, because the damage is read from the call of show that
  // ends the fight.
  const shown = vi.spyOn(result, 'show')
  battleMan.skip()
  const [{ damage }] = shown.mock.lastCall!
  result.closeUI()
  pass(300)
  return damage
}
/** The other one fights, from the request to the result. */
function otherFights(): number {
  ask(GuildBossMsg.GUILDBOSS_FIGHT_ASK, { mop: false })
  ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.GUILD_BOSS, skip: true })
  return heard[GuildBossMsg.GUILDBOSS_FIGHTOVER_REC]!.damage
}

test('two fight at one time: the boss loses what both have done, for both', () => {
  press(ui.btnMop)
  // A sweep needs an earlier fight against this boss, so it is refused here.
  expect(said).toHaveBeenLastCalledWith('请先挑战一次')
  const { hp } = boss(),
    points = owned(player.role, 0, 12)
  press(ui.btnFight)
  expect(battleMan.checkWatching(FuncId.GUILD_BOSS)).toBe(true)
  const others = otherFights()
  // The player's fight has begun but not ended, so only the other one's damage is off by now.
  expect(boss().hp).toBe(hp - others)
  const own = end()
  expect(own).toBeGreaterThan(others)
  // The player's store and the message to the other one must agree: from 1000, with 100 and 300
  // done, both would read 600.
  expect([boss().hp, heard[GuildMsg.GUILD_BOSS_REC]!.boss.hp]).toEqual([hp - others - own, hp - others - own])
  expect([textOf(ui.times), owned(player.role, 0, 12) - points, battleMan.isOpen, man.isOpen]).toEqual(['1', 50, false, true])
  expect(textOf(ui.rank0)).toContain('青岚')
  expect(textOf(ui.rank1)).toContain('阿青')
  // a sweep does the same again, and then a try has to be bought
  press(ui.btnMop)
  expect([textOf(result.uiView), result.uiView.btnHurt.visible]).toEqual([expect.stringContaining('仙盟副本'), false])
  result.closeUI()
  expect(boss().hp).toBe(hp - others - 2 * own)
  const ingots = owned(player.role, 0, 1)
  // With no try left this press buys one for 20 ingots and does not yet start a fight.
  press(ui.btnFight)
  pass(16)
  expect([battleMan.isOpen, textOf(ui.times), owned(player.role, 0, 1) - ingots]).toEqual([false, '1', -20])
})

test('members give each other thumbs for their damage', () => {
  press(ui.btnDetail)
  pass(16)
  const { rankList, myDamage } = GuildBossRankMan.getIns().uiView,
    thumb = (i: number) => rankList.getCell(i)!.getChildByName('btnAdmired')!
  // Row 0 is the player himself, whose thumb is disabled; row 1 is the other member and still
  // free.
  expect([rankList.array!.length, textOf(myDamage), thumb(0).disabled, thumb(1).disabled]).toEqual([
    2,
    expect.stringMatching(/万$/),
    true,
    false,
  ])
  press(thumb(1))
  pass(16)
  expect([textOf(thumb(1)), thumb(1).disabled]).toEqual(['1', true])
  GuildBossRankMan.getIns().closeUI()
  // Opened anew, the page must still know the thumb that was given.
  press(ui.btnDetail)
  pass(16)
  expect([textOf(thumb(1)), thumb(1).disabled]).toEqual(['1', true])
  GuildBossRankMan.getIns().closeUI()
})

test('who fells him brings all a prize by mail, and the next one comes; a fight against the fallen one still counts', () => {
  // Leaves the boss so little health that the other one's fight fells it while the player's is
  // still running.
  gm('guildBoss', 0.0002)
  press(ui.btnFight)
  const before = boss().top[0].value
  otherFights()
  // The second boss stands there with full health.
  expect([boss().id, boss().hp === boss().hpMax]).toEqual([2, true])
  const own = end()
  // The player's damage is added to the ranking, but takes nothing from the new boss.
  expect([textOf(ui.bossName), boss().hp === boss().hpMax, boss().top[0].value - before]).toEqual(['沧溟君', true, own])
  expect(letters()).toContain('仙盟首领击杀奖励')
  ask(MailMsg.MAIL_LIST_REQ)
  expect(heard[MailMsg.MAIL_LIST_REC]!.list[0].contentId).toBe(2)
  // nobody has fought the new one yet
  gm('tries')
  // Tries are there again, so the refusal comes from the missing fight against this boss.
  press(ui.btnMop)
  expect(said).toHaveBeenLastCalledWith('请先挑战一次')
})

test('a bonus on attack for all members costs ingots, ends at 20 per cent, and after two hours', () => {
  // Six presses go beyond the limit: the boost stays at 20 and the last one brings the notice.
  for (let i = 0; i < 6; i++) {
    press(ui.btnAddBuff)
    pass(1100)
  }
  expect([textOf(ui.buffTipLab), heard[GuildMsg.GUILD_BOSSBUFF_REC]!.boss.boost, said.mock.lastCall]).toEqual([
    '仙盟全员攻击+20%',
    20,
    ['激励已达上限'],
  ])
  gm('tries')
  press(ui.btnFight)
  const { a, rounds } = battleMan.play!.origin,
    [health, attack] = [1, 3].map(type => rounds[0].teams[0].heros[0].attr.self!.raw[type] / a.hs[0].attr!.total.raw[type])
  expect([health, attack]).toEqual([expect.closeTo(1), expect.closeTo(1.2)])
  end()
  pass(2 * HOUR)
  expect([textOf(ui.buffTipLab), ui.buffCdTime.visible]).toEqual(['仙盟全员攻击+0%', false])
})

test('leaders call the others, every ten minutes', () => {
  press(ui.btnNotice)
  pass(16)
  expect(ChatChannel.allChatData[1].at(-1)!.content).toContain('<link20 2207 [前往仙盟副本]>')
  expect([ui.btnNotice.gray, ui.noticeCdBox.visible]).toEqual([true, true])
  ask(GuildBossMsg.GUILDBOSS_NOTICE_ASK)
  expect(heard[SystemMsg.NOTICE_REC]).toEqual({ text: '权限不足' })
  // 600,000 ms are the ten minutes, after which the button and the countdown are as before.
  pass(600_000)
  expect([ui.btnNotice.gray, ui.noticeCdBox.visible]).toEqual([false, false])
})

test('whoever comes first after midnight closes the ranking for all, and each is paid once; who has left holds no place', () => {
  // An entry for somebody who is no member, with more damage than anyone: if it counted, each
  // place below would be one lower.
  Object.assign((guild.kept.boss as { hurt: object }).hurt, { left: 1e9 })
  gm('day')
  // The first message after the change of day makes the server close the ranking.
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect([boss().top, letters()]).toEqual([[], expect.stringContaining('第二章 山寨伤害排名奖励')])
  const mails = () => {
    // Asks as the other member, so these are his letters, not the player's.
    ask(MailMsg.MAIL_LIST_REQ)
    return heard[MailMsg.MAIL_LIST_REC]!.list.filter(({ title }) => title.includes('伤害排名')).map(({ text }) => text)
  }
  pass(48 * HOUR)
  // Two heartbeats must still leave one letter; he is second behind the player, as the invented
  // entry takes no place.
  for (let i = 0; i < 2; i++) ask(SystemMsg.HEART_BEAT_REQ)
  expect(mails()).toEqual([expect.stringContaining('第2名')])
  // nobody takes a place from him any more when its day is over
  otherFights()
  pass(24 * HOUR)
  // His finished day is settled although he is sent away: he is no member now, yet has the letter
  // for first place.
  Managers.guildMan.fireMember(other.role._idHex)
  expect([other.role._idHex in guild.members, mails()[0]]).toEqual([false, expect.stringContaining('第1名')])
})

test('who is sent away while he fights sees no boss any more, nor the rest of the fight in his next guild, whose boss he can fight', () => {
  gm('tries')
  press(ui.btnFight)
  expect(battleMan.isOpen).toBe(true)
  // Loses the guild in the middle of the fight, which must close both the fight and the boss's
  // screen.
  gm('guildFire')
  pass(300)
  expect([battleMan.isOpen, man.isOpen]).toEqual([false, false])
  // the next one has room
  guild.level = 1
  gm('guildPost', 0)
  man.openUI()
  pass(300)
  expect([man.isOpen, battleMan.isOpen]).toEqual([true, false])
  press(ui.btnFight)
  const own = end()
  // The boss of the new guild has lost just this one fight's damage, nothing from the one broken
  // off.
  expect(boss().hpMax - boss().hp).toBe(own)

  GuildBossRankMan.getIns().openUI()
  gm('guildFire')
  pass(300)
  expect([man.isOpen, GuildBossRankMan.getIns().isOpen]).toEqual([false, false])
  // Without a guild the screen stays shut and a notice says why.
  man.openUI()
  expect([man.isOpen, said.mock.lastCall]).toEqual([false, ['你还没有仙盟']])
})
