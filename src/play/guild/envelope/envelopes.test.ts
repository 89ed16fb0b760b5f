/*
 * Plays guild envelopes through from both ends, with the page of one player, a second player and
 * the sandbox server behind them: sending, grabbing, running out, expiring, the mark of the
 * luckiest and the daily limit. The setup below runs once, and the tests share its player, guild
 * and pages. So their order matters: the second test grabs from the envelope that the first one
 * sent. Where a case is hard to reach by play, a test writes straight into the server's records.
 */
import { expect, test, vi } from 'vitest'
import { gain, owned } from '../../../../sandbox/server/bag/bag'
import { countOf } from '../../../../sandbox/server/task/counts'
import { guildOf, guildsOf } from '../../../../sandbox/server/guild/guilds'
import { enterWorld, gm, loseAnswer, meetOther, pass, press, tap, textOf } from '../../../../test/world'
import { LogicModule } from '../../../frame/LogicModule'
import { Screens } from '../../../frame/Screens'
import { SystemMsg, GuildMsg } from '../../../protocol'
import { GameAction } from '../../action/GameAction'
import { LevelUpMan } from '../../master/LevelUpMan'
import type { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { MyGuildStore } from '../MyGuildStore'
import { GuildEnvelopeGetMan } from './GuildEnvelopeGetMan'
import { GuildEnvelopeMan } from './GuildEnvelopeMan'

const player = enterWorld(),
  man = GuildEnvelopeMan.getIns(),
  detail = GuildEnvelopeGetMan.getIns(),
  said = vi.spyOn(Managers.noticeMan, 'showNotice'),
  { other, heard, ask } = meetOther(player, '<b>乙'),
  box = () => Managers.mainCityMan.uiView.guildEnvelopeBox,
  ingots = () => owned(player.role, 0, 1)
gm('level', 80)
LevelUpMan.getIns().closeUI()
gm('guildPost', 2)
const guild = guildOf(player.role)!
// Puts the second player into the same guild by writing the server's record. His position 1 is
// what the detail later shows as 副掌门, while the 2 given to the first player shows as 掌门.
guild.members[other.role._idHex] = { position: 1, donate: 0 }
pass(500)

test('a kind is brought to the middle and sent; whoever sends it gets his prize, and sees it lie there, also when the answer is lost', () => {
  GameAction.do(68)
  pass(16)
  const { btnSend, btnSendRight, envelopeBox0, envelopeBox1, sendTimesLab } = man.uiView,
    kinds = () => [textOf(envelopeBox0), textOf(envelopeBox1), textOf(btnSend), textOf(sendTimesLab)]
  expect(kinds()).toEqual(['快来膜拜土豪！', '试问谁不喜欢金币？', expect.stringContaining('100'), '(今日仙盟还可发20次)'])
  tap(btnSendRight)
  expect(kinds().slice(0, 2)).toEqual(['试问谁不喜欢金币？', '你和元宝一样迷人！'])
  // The ingots are added before the balance is read, so the difference checked later is the price
  // alone.
  gain(player, '0:1:1000')
  const before = ingots()
  // The first tap only asks. The balance must stay as it was until the question is confirmed.
  tap(btnSend)
  expect(ingots()).toBe(before)
  const question = Screens.open.at(-1) as MsgBoxMan
  expect(textOf(question.uiView)).toContain('是否花费元宝×200发红包？')
  // The answer to the confirmed purchase gets lost, yet the 200 ingots must go once and the
  // envelope must count once.
  loseAnswer(player, () => tap(question.uiView.btnSure))
  pass(16)
  expect(man.uiView.tabType.selectedIndex).toBe(1)
  expect([ingots() - before, owned(player.role, 0, 12), countOf(player.role, 35), kinds()[3]]).toEqual([
    -200,
    100,
    1,
    '(今日仙盟还可发19次)',
  ])
  expect(heard[GuildMsg.GUILD_ENVELOPE_REC]!.list).toMatchObject([{ id: 1, issuerName: '青岚', issuerPos: 2, remainAmount: 200 }])
})

test('both phones grab from it; a card is covered then, and its detail marks the luckiest', () => {
  const [{ _idHex }] = MyGuildStore.envelopes.list
  expect(box().visible).toBe(true)
  ask(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex })
  const { amount } = heard[GuildMsg.GUILD_ENVELOPE_GET_REC]!
  ask(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex })
  expect(heard[SystemMsg.NOTICE_REC]).toEqual({ text: '已抢过该红包' })

  press(man.uiView.tabType.getChildByName('item1')!)
  const card = man.uiView.getEnvelopeList.getCell(0)!,
    before = ingots()
  expect([textOf(card), card.getChildByName('okTagBox')!.visible]).toEqual(['你和元宝一样迷人！ 来自青岚(掌门)', false])
  tap(card)
  pass(16)
  const own = ingots() - before,
    rows = detail.uiView.getList.array!
  // The size of a share isn't known beforehand, so the test checks the sum: both shares and the
  // rest make 200. Two of eight shares are gone, hence 6/8.
  expect([own + amount + MyGuildStore.envelopes.list[0].remainAmount, textOf(detail.uiView.envelopeNumLab)]).toEqual([200, '6/8'])
  // The rows come with the larger amount first, whoever grabbed it, and that row bears the mark.
  expect(rows.map(({ amount, lucky }) => [amount, lucky])).toEqual([
    [Math.max(own, amount), true],
    [Math.min(own, amount), false],
  ])
  expect(textOf(detail.uiView.getList)).toContain('<b>乙(副掌门)')
  expect([card.getChildByName('okTagBox')!.visible, box().visible, countOf(player.role, 36)]).toEqual([true, false, 1])
  detail.closeUI()
})

test('the last share is the rest; who comes too late, or a day later, is told so', () => {
  gm('guildEnvelope', 1)
  const [{ _idHex }] = MyGuildStore.envelopes.list,
    members = Object.keys(guild.members).filter(id => id !== player.role._idHex)
  // This is the server's own record, not the client's list, so changes to it decide how the next
  // request is answered.
  const kept = (guild.kept.envelopes as { list: { remainAmount: number; claims: { id: string; amount: number; time: number }[] }[] })
      .list[0],
    claim = (id: string, amount: number) => ({ id, amount, time: 0 })
  // Seven claims of 1 leave 200 - 7 = 193 and one share of eight, so the next one to grab must get
  // all 193.
  kept.claims = members.slice(0, 7).map(id => claim(id, 1))
  kept.remainAmount = 193
  const before = ingots()
  Managers.guildMan.sendMsg(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex })
  expect([ingots() - before, kept.remainAmount]).toEqual([193, 0])
  detail.closeUI()
  // Overwrites the player's own claim with another member's. Otherwise he would count as someone
  // who has already grabbed, and not as someone who came too late.
  kept.claims[7] = claim(members[8], 193)
  Managers.guildMan.sendMsg(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex })
  expect([said.mock.lastCall, detail.isOpen]).toEqual([['手慢了，红包已被抢光'], false])
  gm('day')
  Managers.guildMan.sendMsg(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex })
  expect(said).toHaveBeenLastCalledWith('红包已过期')
  man.openTabIndex(1)
  pass(16)
  expect([man.uiView.getEmptyBox.visible, man.uiView.getEnvelopeList.array]).toEqual([true, []])
})

test('equal shares: the first one is the luckiest; nobody keeps the head of another sender', () => {
  gm('guildEnvelope', 2)
  const [envelope] = MyGuildStore.envelopes.list,
    { it } = MyGuildStore.getMyGuildData()!.members[0],
    claim = (id: string, amount: number) => ({ id, amount, time: 0, position: 0, it })
  // The amounts 5, 9, 9 are sorted to 9, 9, 5. Of the equal ones b stays before c, and the mark
  // goes to b alone.
  detail.openGetDetail({ ...envelope, members: [claim('a', 5), claim('b', 9), claim('c', 9)] })
  expect(detail.uiView.getList.array!.map(({ id, lucky }) => `${id}${lucky ? '!' : ''}`)).toEqual(['b!', 'c', 'a'])
  expect(detail.uiView.envelopeHeadBox.children).toHaveLength(1)
  // No member has the id 'gone', so the head shown by the call before must disappear. Eleven
  // claims on ten shares must read 0 left and not -1, and an issue time long past must read as no
  // time left.
  detail.openGetDetail({ ...envelope, issuerId: 'gone', members: Array.from({ length: 11 }, () => claim('a', 1)), issueTime: 0 })
  const { envelopeHeadBox, envelopeNumLab, envelopeTimeLab } = detail.uiView
  expect([envelopeHeadBox.children.length, envelopeNumLab.text, envelopeTimeLab.text]).toEqual([0, '0/10', '00小时00分钟'])
})

test('invented members have three envelopes a day for a player, however many guilds he goes through', () => {
  gm('day')
  // The count so far is kept, since the test looks at what is added. Random draws are fixed at
  // 0.05 until they are restored, so the result doesn't hang on luck.
  const { _idHex } = player.role,
    grabbed = countOf(player.role, 36),
    luck = vi.spyOn(Math, 'random').mockReturnValue(0.05)
  // Three guilds with ten heartbeats each give up to thirty chances to grab, yet only three may
  // count. The player leaves his present guild before he enters the next.
  for (const next of guildsOf(player.srvCode).list.slice(4, 7)) {
    delete guildOf(player.role)!.members[_idHex]
    next.members[_idHex] = { position: 0, donate: 0 }
    for (let i = 0; i < 10; i++) {
      LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
      const open = MyGuildStore.envelopes.list.find(MyGuildStore.canGrab)
      if (open) LogicModule.sendMsg(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex: open._idHex })
    }
  }
  luck.mockRestore()
  detail.closeUI()
  expect(countOf(player.role, 36) - grabbed).toBe(3)
})
