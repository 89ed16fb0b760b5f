/*
 * Plays the life of a guild between the player and a second role, and compares what both sides see
 * after each request. The tests share one world and must run in this order: the second role is
 * admitted in the first, becomes vice master before the recruiting notices, then master, and as
 * master removes the player. Requests of the player go through taps or LogicModule, those of the
 * other through ask, and what reaches him is found in heard.
 */
import { expect, test, vi } from 'vitest'
import { guildsOf } from '../../../sandbox/server/guild/guilds'
import { enterWorld, gm, meetOther, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { ChatChannel } from '../chat/ChatChannel'
import { SystemMsg, GuildMsg, MailMsg, ChatMsg } from '../../protocol'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { GuildApplyMan } from './GuildApplyMan'
import { GuildDissolutionMan } from './GuildDissolutionMan'
import { GuildManageMan } from './GuildManageMan'
import { GuildMemberMan } from './GuildMemberMan'
import { MyGuildStore } from './MyGuildStore'

const player = enterWorld(),
  { guildMan: hub, mailMan, mainCityMan, noticeMan } = Managers,
  list = GuildMemberMan.getIns(),
  manage = GuildManageMan.getIns(),
  applications = GuildApplyMan.getIns(),
  said = vi.spyOn(noticeMan, 'announce')
gm('level', 80)
// The level-up popup is closed before the tests begin to tap.
LevelUpMan.getIns().closeUI()
pass(500)

/**
 * The name holds a tag on purpose: a later test checks that it is shown as text.
 */
const { other, heard, ask } = meetOther(player, '<b>乙')

/**
 * Read from the list's data, not its cells, so members outside the visible rows are included.
 */
const rows = () => list.uiView.memberList.array!.map(({ it, performance }) => `${it.profile.name} ${performance.position}`),
  /** Presses the operate button of somebody, then one of what can be done. */
  operate = (name: string, button: 'btnMaster' | 'btnMaster1' | 'btnFire') => {
    const { memberList } = list.uiView,
      index = memberList.array!.findIndex(({ it }) => it.profile.name === name)
    // The member may stand outside the visible rows, so he is scrolled to and a moment passes
    // before his cell is fetched.
    memberList.scrollTo(index)
    pass(16)
    tap(memberList.getCell(index)!.getChildByName('btnOperate')!)
    // The caption is read before the press, because the press can change the position that it
    // depends on.
    const caption = manage.uiView[button].label
    tap(manage.uiView[button])
    pass(2100)
    return caption
  }

test('an application is answered; both phones see who belongs to the guild', () => {
  gm('guildPost', 2)
  hub.openUI()
  tap(hub.uiView.btnMembers)
  pass(16)
  expect([rows()[0], textOf(list.uiView.memberLab), list.uiView.dotApply.visible]).toEqual(['青岚 2', '11/15', false])
  ask(GuildMsg.GUILD_APPLY_ASK, { guildIdHex: MyGuildStore.myGuildIdHex! })
  other.role.level = 40
  ask(GuildMsg.GUILD_APPLY_ASK, { guildIdHex: MyGuildStore.myGuildIdHex! })
  // He has asked twice, but the guild stands in his list once.
  expect([heard[GuildMsg.GUILD_MYAPPLYS_REC], list.uiView.dotApply.visible]).toEqual([{ ids: [MyGuildStore.myGuildIdHex] }, true])
  tap(list.uiView.btnApply)
  tap(applications.uiView.applyList.getCell(0)!.getChildByName('btnAgree')!)
  pass(16)
  expect([applications.uiView.noListShow.visible, rows()]).toEqual([true, expect.arrayContaining(['<b>乙 0'])])
  expect(heard[GuildMsg.GUILD_MYDATA_REC]!.guild!.presidentName).toBe('青岚')
  applications.closeUI()
})

test('strangers ask for what the guild allows, and come in where nobody verifies, also those who have asked before', () => {
  // The member list from before the admissions is kept, as the base for the count below.
  const { members } = MyGuildStore.getMyGuildData()!,
    set = (verify: boolean, level: number) => LogicModule.sendMsg(GuildMsg.GUILD_EDIT_SET_ASK, { verify, level })
  set(true, 100)
  gm('guildApply', 9)
  // The store's list is emptied on admission, so the applicants are kept here for the count and
  // for their removal.
  const { applications: asking } = MyGuildStore
  expect(asking.filter(({ level }) => level < 100)).toEqual([])
  set(false, 100)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect([MyGuildStore.applications, MyGuildStore.getMyGuildData()!.memberNum]).toEqual([[], members.length + asking.length])
  // The admitted applicants leave again, so that later tests find only the 11 first members and
  // the second role.
  for (const { _idHex } of asking) hub.fireMember(_idHex)
  set(true, 22)
})

test('nobody is appointed who is no member, whatever his name means to the server', () => {
  for (const id of [GuildMsg.GUILD_APPOINT_MASTER_ASK, GuildMsg.GUILD_APPOINT_MASTER1_ASK, GuildMsg.GUILD_FIRE_ONE_ASK] as const)
    for (const idHex of ['constructor', '__proto__']) {
      LogicModule.sendMsg(id, { idHex })
      expect(said).toHaveBeenLastCalledWith('对方已不在仙盟')
    }
  // The second value would be true if an appointment had written a position to the prototype that
  // objects share.
  expect([rows()[0], 'position' in {}]).toEqual(['青岚 2', false])
})

test('a member becomes vice master and member again; while the popup is open it follows what he is', () => {
  expect(operate('<b>乙', 'btnMaster1')).toBe('任命副掌门')
  expect(said).toHaveBeenLastCalledWith('副掌门人数已满')
  // At the higher guild level there is room for another vice master, so the same press now
  // succeeds.
  gm('guildLevel', 10)
  operate('<b>乙', 'btnMaster1')
  expect([rows(), heard[GuildMsg.GUILD_MYPERFORMANCE_REC], heard[SystemMsg.NOTICE_REC]]).toEqual([
    expect.arrayContaining(['<b>乙 1']),
    expect.objectContaining({ position: 1 }),
    { text: '你已成为副掌门' },
  ])
  // his phone has lost its network
  pass(15_000)
  // The button now reads as dismissal since his position is 1; the press takes it back to 0, and a
  // letter tells him.
  expect(operate('<b>乙', 'btnMaster1')).toBe('罢免副掌门')
  expect([rows(), heard[MailMsg.NEW_MAIL_REC]?.mail.text]).toEqual([expect.arrayContaining(['<b>乙 0']), '你已不再是副掌门'])
})

test('the price of a recruiting notice isn’t asked of a leader who has read that it is free: another one was quicker', () => {
  // The number is copied out before the requests, while wallet itself shows the later balance.
  const { wallet } = GameData.getIns().master,
    { m1 } = wallet
  // As vice master the second role may send a notice too, and his uses up the free one just before
  // the player's request.
  LogicModule.sendMsg(GuildMsg.GUILD_APPOINT_MASTER1_ASK, { idHex: other.role._idHex })
  ask(GuildMsg.GUILD_RECRUIT_ASK)
  LogicModule.sendMsg(GuildMsg.GUILD_RECRUIT_ASK)
  expect(wallet.m1).toBe(m1)
  expect(said).toHaveBeenLastCalledWith('刚有道友发布了招募公告')
  pass(3000)
  LogicModule.sendMsg(GuildMsg.GUILD_RECRUIT_ASK)
  // The free notice is gone, so the same request now costs 50.
  expect(wallet.m1).toBe(m1 - 50)
})

test('the master post goes over after a question that shows a name as it is, and with it what the old master could do', () => {
  operate('<b>乙', 'btnMaster')
  const box = Screens.open.find(({ uiView }) => uiView.name === 'MsgBox')!.uiView as unknown as { btnSure: Sprite }
  // The entities show that the tag in the name was escaped and not taken as markup.
  expect(textOf(box as unknown as Sprite)).toContain('转让给【&lt;b&gt;乙】')
  tap(box.btnSure)
  pass(16)
  const { btnApply, btnDissolution, btnQuit, memberList } = list.uiView
  // The new master sorts first, and the player, now without a post, can quit but neither dissolve
  // the guild nor see applications.
  expect([rows()[0], btnApply.visible, btnDissolution.visible, btnQuit.visible]).toEqual(['<b>乙 2', false, false, true])
  memberList.scrollTo(0)
  pass(16)
  expect(memberList.getCell(1)!.getChildByName('btnOperate')!.visible).toBe(false)
})

test('whoever has not done his duty today is reminded in the guild’s channel', () => {
  list.showIdle(0)
  pass(16)
  // Nobody has donated yet: 11 first members and the second role make 12 of 12.
  expect(textOf(list.uiView.donateLabBox)).toBe('仙盟捐献今日还未捐献的玩家： 12/12')
  tap(list.uiView.btnRemind)
  pass(16)
  // The first check looks at the player's own chat, the next at what reached the other member.
  expect(ChatChannel.allChatData[1].at(-1)!.content).toContain('<link17 2207 [前往捐献]>')
  expect(heard[ChatMsg.CHAT_MSG_REC]!.msg.channel).toBe(1)
})

test('who is removed while he looks at the members stands in the city, and all popups of the guild are gone', () => {
  list.openUI()
  ask(GuildMsg.GUILD_FIRE_ONE_ASK, { idHex: player.role._idHex })
  expect([said.mock.lastCall, list.isOpen, mainCityMan.isOpen, hub.isOpen]).toEqual([['你已被移出仙盟'], false, true, false])
  // Without a guild, checkOpen refuses, so the popup stays closed.
  list.openUI()
  expect(list.isOpen).toBe(false)
})

test('who was removed while he was away finds the city, and a letter that says why', () => {
  const { members } = guildsOf(player.srvCode).list.find(({ members }) => other.role._idHex in members)!
  // The player is put straight into the server's member list, without an application; entering
  // again brings the guild to his client.
  members[player.role._idHex] = { position: 0, donate: 0 }
  player.enter()
  list.openUI()
  // The server takes the player for absent during the removal, so his client hears nothing and the
  // popup is still open below.
  const away = vi.spyOn(player, 'isThere', 'get').mockReturnValue(false)
  ask(GuildMsg.GUILD_FIRE_ONE_ASK, { idHex: player.role._idHex })
  away.mockRestore()
  expect(list.isOpen).toBe(true)
  // Entering again is what tells the client that the guild is lost.
  player.enter()
  pass(16)
  mailMan.openUI()
  pass(16)
  expect([list.isOpen, textOf(mailMan.uiView)]).toEqual([false, expect.stringContaining('邮件 仙盟')])
  mailMan.closeUI()
})

test('a dissolved guild is gone for all', () => {
  // The id is taken from what the second role last heard, because the player has no guild data at
  // this point.
  const { guildIdHex } = heard[GuildMsg.GUILD_MYDATA_REC]!.guild!,
    dissolution = GuildDissolutionMan.getIns()
  // Without verification and with a level of 30 asked, the player at level 80 joins at once.
  ask(GuildMsg.GUILD_EDIT_SET_ASK, { verify: false, level: 30 })
  Managers.guildJoinMan.joinGuild(guildIdHex)
  pass(16)
  // Only the master sees the button that dissolves the guild, so the post has to come back to the
  // player first.
  ask(GuildMsg.GUILD_APPOINT_MASTER_ASK, { idHex: player.role._idHex })
  list.openUI()
  pass(16)
  tap(list.uiView.btnDissolution)
  tap(dissolution.uiView.btnSure)
  pass(16)
  expect([MyGuildStore.hasGuild(), dissolution.isOpen, heard[GuildMsg.GUILD_MYDATA_REC], said.mock.lastCall]).toEqual([
    false,
    false,
    {},
    ['仙盟已解散'],
  ])
})
