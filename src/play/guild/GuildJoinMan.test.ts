/*
 * Plays through finding, joining, founding and running a guild, with taps on the real screens and
 * a sandbox server that answers. One player and one world are shared by all tests, and they build
 * on each other: the filters ticked in the first still hold in the third, and the guild founded in
 * the fourth is the one that the later tests rename, recruit for and read logs of. They need to
 * run in this order.
 */
import { expect, test, vi } from 'vitest'
import { guildOf, guildsOf } from '../../../sandbox/server/guild/guilds'
import { enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { SystemMsg, GuildMsg } from '../../protocol'
import { ChatChannel } from '../chat/ChatChannel'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { GuildManifesto1Man } from './GuildManifesto1Man'
import { GuildManifestoMan } from './GuildManifestoMan'
import { GuildMemberMan } from './GuildMemberMan'
import { GuildNameMan } from './GuildNameMan'
import { GuildNoticeMan } from './GuildNoticeMan'
import { GuildRecruitMan } from './GuildRecruitMan'
import { GuildSetUpMan } from './GuildSetUpMan'
import { MyGuildStore } from './MyGuildStore'

const player = enterWorld(),
  { guildMan: hub, guildJoinMan: man, noticeMan } = Managers,
  { master } = GameData.getIns(),
  said = vi.spyOn(noticeMan, 'announce'),
  told = vi.spyOn(noticeMan, 'showNotice')
// A name with a tag in it, to see that the list shows it as it is written.
guildsOf(player.role.srvCode).list[4].name = '<b>青莲'
gm('level', 30)
LevelUpMan.getIns().closeUI()
pass(500)
hub.openUI()
pass(16)
const { tabType, guildList, searchGuildList, checkBoxs, noAnythingBox } = man.uiView,
  row = (i: number) => guildList.getCell(i)!,
  press = (cell: Sprite, name: string) => {
    tap(cell.getChildByName(name)!)
    pass(2100)
  }

test('without a guild the way there leads to the list, which tells of each guild what it asks', () => {
  expect([man.isOpen, hub.isOpen, Managers.bottomBarMan.uiView.tabEnter.selectedIndex]).toEqual([true, false, 4])
  expect(textOf(row(0))).toBe('凌霄阁(1级) 掌门: 北冥童子 人数: 10/10 需达到22级 申请加入')
  expect(textOf(row(4))).toContain('<b>青莲(9级)')
  // This guild has 10 of 10 members, so the application is refused and the player stays without a
  // guild for the next tests.
  press(row(0), 'btnJoin')
  expect(said).toHaveBeenLastCalledWith('仙盟人数已满')
  guildList.scrollTo(7)
  pass(16)
  // Counted before the filters are ticked, so that 12 and 10 compare the same list without and
  // with them.
  const { length } = guildList.array!
  tap(checkBoxs.getChildByName('item0')!)
  tap(checkBoxs.getChildByName('item1')!)
  pass(16)
  expect([length, guildList.array!.length]).toEqual([12, 10])
})

test('a search has results of its own; one that finds nothing says so', () => {
  const { searchInput, btnSearch, btnBackSearch } = man.uiView,
    search = (key: string) => {
      searchInput.enter(key)
      tap(btnSearch)
      pass(16)
      // Both are read before going back, since the box for empty results belongs to the results
      // and is hidden again with the search field.
      const found = [searchGuildList.array!.length, noAnythingBox.visible]
      tap(btnBackSearch)
      pass(16)
      return found
    }
  tap(tabType.getChildByName('item2')!)
  pass(16)
  // The last value shows that going back has brought the search field in again after the second
  // search too.
  expect([search('剑'), search('无此'), man.uiView.searchBox.visible]).toEqual([[1, false], [0, true], true])
  tap(tabType.getChildByName('item0')!)
  pass(16)
})

test('a guild that looks at applications takes the player after a moment, and the hub opens by itself', () => {
  guildList.scrollTo(0)
  pass(16)
  // The filter for guilds with room is still ticked, so the full guild that was row 0 in the first
  // test is gone from the list, and another one stands there.
  press(row(0), 'btnJoin')
  // The application is pending at this point: the row is disabled, but the player isn't a member
  // yet.
  expect([textOf(row(0)), row(0).getChildByName('btnJoin')!.disabled]).toEqual([expect.stringContaining('已申请'), true])
  // The acceptance arrives after this further message. Nothing is tapped in between, so the hub
  // must have opened by itself.
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
  expect([man.isOpen, hub.isOpen, hub.uiView.guildNameLab.text, MyGuildStore.applied]).toEqual([false, true, '万剑宗', []])
  // Takes the player out again, because the next test founds a guild and needs him without one.
  gm('guildFire')
})

test('a guild is founded with a manifesto of the list, by players who may, and who can pay', () => {
  // Without a guild, opening the hub is refused and the list opens in its place, which is why the
  // taps below go to the list's screen.
  hub.openUI()
  tap(tabType.getChildByName('item1')!)
  pass(16)
  const { createNameInput, btnInfo, btnCreate, createLevel, createVipTip } = man.uiView,
    chooser = GuildManifesto1Man.getIns()
  // An empty name is refused by the popup itself, with showNotice. The later refusals come as
  // announcements, after the request was sent.
  tap(btnCreate)
  expect(told).toHaveBeenLastCalledWith('名字不能为空！')
  createNameInput.enter('万剑宗')
  tap(btnCreate)
  pass(2100)
  expect([said.mock.lastCall, createVipTip.visible]).toEqual([['需达VIP2才可创建仙盟'], true])
  gm('vip', 2)
  tap(btnCreate)
  pass(2100)
  expect(said).toHaveBeenLastCalledWith('名字已被使用')
  // A name that would be markup if it weren't escaped. The hub has to show it unchanged.
  createNameInput.enter('<i>&')
  tap(btnInfo)
  tap(chooser.uiView.infoList.getCell(2)!)
  tap(chooser.uiView.btnSure)
  tap(createLevel.getChildByName('btnSub')!)
  tap(createLevel.getChildByName('btnAdd')!)
  // Read right before the attempt that succeeds, so the difference of -500 is the price alone, and
  // the refused attempts before it are left out.
  const { m1 } = master.wallet
  tap(btnCreate)
  pass(16)
  expect([hub.isOpen, textOf(hub.uiView), master.wallet.m1 - m1]).toEqual([
    true,
    expect.stringContaining(`名称: <i>& 掌门: 青岚 等级: 1级 经验: 0/5000 成员: 1/10 仙盟宣言 每日捐献不忘`),
    -500,
  ])
})

test('its master renames it and sets who can join; what is refused stays in its popup', () => {
  const name = GuildNameMan.getIns(),
    rules = GuildSetUpMan.getIns(),
    info = GuildManifestoMan.getIns()
  tap(hub.uiView.btnChangeName)
  name.uiView.inputText.enter('烟雨楼')
  tap(name.uiView.btnSure)
  pass(2100)
  // The popup closes when the store holds what was asked for. A refused name doesn't get there, so
  // both the popup and the typed text remain.
  expect([name.isOpen, name.uiView.inputText.text, said.mock.lastCall]).toEqual([true, '烟雨楼', ['名字已被使用']])
  name.uiView.inputText.enter('<I>&')
  tap(name.uiView.btnSure)
  pass(16)
  expect([name.isOpen, hub.uiView.guildNameLab.text]).toEqual([false, '<I>&'])

  tap(hub.uiView.btnSetting)
  expect(textOf(rules.uiView.levelBox)).toBe('30级')
  // Switches off the check of applications, which the guild was founded with; hence verify is
  // false below.
  tap(rules.uiView.settingBox.getChildByName('btnAdd')!)
  tap(rules.uiView.btnSure)
  pass(16)
  expect([rules.isOpen, MyGuildStore.getMyGuildData()!.verify]).toEqual([false, false])

  tap(hub.uiView.btnInfoEdit)
  // Tapping the button without an edit must close the popup too: the guild has the wanted text
  // already, so there is no answer to wait for.
  expect(info.uiView.numTip.text).toBe('14/100')
  // nothing is changed
  tap(info.uiView.btnSure)
  pass(16)
  expect(info.isOpen).toBe(false)
  // older guilds may ask for a level that isn't offered any more
  guildOf(player.role)!.levelRequired = 1
  tap(hub.uiView.btnInfoEdit)
  info.uiView.inputText.enter('<br>剑指九霄')
  tap(info.uiView.btnSure)
  pass(16)
  expect([info.isOpen, hub.uiView.guildInfoLab.text]).toEqual([false, '<br>剑指九霄'])
})

test('the first recruiting notice of a day is free, and leads whoever reads it to the guilds; the popup closes also when the answer is lost', () => {
  // publish opens the popup, keeps its question, confirms, and tells whether the popup is still
  // open. The way of confirming can be replaced, which the second call uses to lose the answer.
  const recruit = GuildRecruitMan.getIns(),
    sure = () => tap(recruit.uiView.btnSure),
    publish = (confirm = sure) => {
      tap(hub.uiView.btnRecruit)
      pass(16)
      const question = textOf(recruit.uiView)
      confirm()
      pass(16)
      return [question, recruit.isOpen]
    }
  const { m1 } = master.wallet
  expect(publish()).toEqual([expect.stringContaining('剩余次数: 5 是否确定发布招募公告？'), false])
  expect(ChatChannel.allChatData[ChatChannel.TPYE_ZONE].at(-1)!.content).toContain('仙盟【<I>&】招募道友')
  // Though the answer is lost, the popup must close, or the player might pay once more for the
  // same notice.
  expect(publish(() => loseAnswer(player, sure))).toEqual([expect.stringMatching('剩余次数: 4 是否确定花费 50 发布招募广告？'), false])
  // Over both notices 50 is paid: nothing for the first, and 50 for the second.
  expect(master.wallet.m1 - m1).toBe(-50)
})

test('logs are read once, by their kind; names in them are only text', () => {
  const logs = GuildNoticeMan.getIns()
  // Fed in as if the server had sent it. The first name holds both a tag and the braces {}:
  // neither may be taken for markup or for a place to fill, and 300 has to land in its own place.
  LogicModule.exeMsg(GuildMsg.GUILD_LOGS_ADD, {
    list: [
      { id: 1, time: Date.now() + 1, args: ['<b>甲{}', 300] },
      { id: 3, time: Date.now() + 1, args: ['乙', '九绫'] },
    ],
  })
  pass(16)
  expect(hub.uiView.dotLog.visible).toBe(true)
  tap(hub.uiView.btnLogs)
  pass(16)
  // The tag comes out escaped and the braces untouched. The log with id 3 is missing here, as it
  // belongs to the other tab.
  expect(textOf(logs.uiView.logsBox)).toMatch(/^07-01 12:\d\d &lt;b&gt;甲\{\}捐献，仙盟经验\+300$/)
  tap(logs.uiView.checkBoxs.getChildByName('item1')!)
  pass(16)
  expect(textOf(logs.uiView.logsBox)).toContain('乙击败了九绫')
  logs.closeUI()
  pass(16)
  // The dot goes out after the logs were opened and closed.
  expect(hub.uiView.dotLog.visible).toBe(false)
})

test('a newer server has higher guilds and other envelopes: a page that was opened before shows all the same', () => {
  const members = GuildMemberMan.getIns(),
    envelope = { _idHex: 'a', issueTime: Date.now(), remainAmount: 5, members: [] }
  // Brings just the level. The other values of the guild must survive the update, as the 1 in 1/29
  // shows.
  LogicModule.exeMsg(GuildMsg.GUILD_BASIC_REC, { guild: { level: 99 } })
  LogicModule.exeMsg(GuildMsg.GUILD_ENVELOPE_REC, { list: [{ ...envelope, id: 99 }], senders: [] })
  tap(hub.uiView.btnMembers)
  expect([textOf(hub.uiView.guildLevelLab), textOf(members.uiView.memberLab), members.uiView.memberList.array!.length]).toEqual([
    '99级',
    '1/29',
    1,
  ])
  // An envelope with the id 99 lights no dot, although 5 remain in it.
  expect(hub.uiView.dotEnvelope.visible).toBe(false)
})
