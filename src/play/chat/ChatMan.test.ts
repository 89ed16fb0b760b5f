/*
 * Plays the chat through its screens in a test world: one player types, taps and picks, others
 * send messages of their own, and the checks read what the views, ChatChannel or the other
 * player's messages hold. The tests share that player, his clock, the chat with its tab and
 * drafts, and the channel lists, so they build on each other and their order counts. pass moves
 * the time on, both for redraws and for the pauses that speaking requires.
 */
import { expect, test, vi } from 'vitest'
import { heroModels } from '../../../sandbox/art/models'
import { heroId } from '../../../sandbox/templates/hero'
import { answerLate, atLevel, enterWorld, gm, loseAnswer, meetOther, pass, tap, textOf } from '../../../test/world'
import { HtmlText, type Image } from '../../engine'
import type { Prop } from '../../frame/data/Bag'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { ChatMsg, FriendMsg, PersonalMsg } from '../../protocol'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { Managers } from '../Managers'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'
import { ChatChannel } from './ChatChannel'
import { ChatItem } from './ChatItem'
import { ChatLinkMan } from './ChatLinkMan'
import { ChatLinkUtil } from './ChatLinkUtil'
import { followLink } from './followLink'
import { HeroShareMan } from './HeroShareMan'

const player = enterWorld(),
  { chatMan: man, mainCityMan, noticeMan, videoMan } = Managers,
  { bag, master } = GameData.getIns()
/**
 * Tab 4 is the private one in ChatChannel.TYPES; the other tabs share the public box.
 */
const last = () => man.uiView[man.uiView.tabType.selectedIndex === 4 ? 'privateItemsBox' : 'msgItemsBox'].children.at(-1)!
const notice = vi.spyOn(noticeMan, 'showNotice')
atLevel(10)

test('the player speaks with an item in the text; the next message has to wait, and masked words are starred out', () => {
  man.openUI()
  const { inputText, btnSend, btnAdd } = man.uiView
  tap(btnAdd)
  const picker = ChatLinkMan.getIns()
  tap(picker.uiView.propList.getCell(0)!)
  const { name } = bag.prop.list[0].baseTpl
  expect(inputText.text).toBe(`{@${name}}`)
  inputText.enter(`傻瓜，看{@${name}}`)
  tap(btnSend)
  pass(16)
  // The masked word has two characters and becomes two stars, the token a link with the item's
  // name; sending also empties the field and closes the picker.
  expect([textOf(last()), inputText.text, picker.isOpen]).toEqual([expect.stringMatching(`^青岚.*\\*\\*，看\\[${name}`), '', false])
  inputText.enter('再说一句')
  tap(btnSend)
  expect(notice).toHaveBeenLastCalledWith('发言太频繁，请5秒后再试')
  // maySpeak refuses before send clears the field, so the words stay for another try.
  expect(inputText.text).toBe('再说一句')
  pass(6000)
  tap(btnSend)
  pass(16)
  expect(textOf(last())).toContain('再说一句')
})

test('what was said into a dead connection stands in the field again, what was only not answered does not', () => {
  const { inputText, btnSend } = man.uiView,
    connection = LogicModule.connection as unknown as { isOpen: boolean }
  const say = (text: string) => {
    pass(6000)
    inputText.enter(text)
    tap(btnSend)
    expect(inputText.text).toBe('')
  }
  // Here the server has the message: it comes back among the channel's records, hearOwn finds it,
  // and typeAgain has nothing to restore.
  loseAnswer(player, () => say('听到了'))
  pass(16)
  expect([inputText.text, textOf(last())]).toEqual(['', expect.stringContaining('听到了')])
  // With the connection reported closed the words don't reach the server, so the next full chat
  // data lacks them and typeAgain fills the field.
  const dead = vi.spyOn(connection, 'isOpen', 'get').mockReturnValue(false)
  say('没听到')
  dead.mockRestore()
  loseAnswer(player, () => {})
  expect(inputText.text).toBe('没听到')
  inputText.enter('')
})

test('what anybody writes shows as it is, but for faces and links', () => {
  gm('say', '2', '<c0392b#系统公告> <b>粗</b> [微笑]')
  expect(textOf(last())).toContain('&lt;c0392b#系统公告&gt; &lt;b&gt;粗&lt;/b&gt;')
  const record = ChatChannel.allChatData[2].at(-1)!,
    item = new ChatItem()
  // The same record under the player's own id, to get the mirrored layout without sending
  // anything.
  item.setInfo({ ...record, sender: { ...record.sender, id: master.idHex } }, 2)
  const [bubble, head] = item.children
  // one's own stand on the right, the bubble turned round
  expect([bubble.scaleX, bubble.x, bubble.height, head.x, item.getShowHei()]).toEqual([-1, 500, 52, 520, 112])
})

test('what another player sends is text, opens at most a screen, and never fills the column', () => {
  // A case without a third entry expects the tap to open nothing. In the last one 70 + 70
  // characters of links leave room for 10 more, 150 in all.
  const { ask } = meetOther(player, '恶客'),
    long = '长'.repeat(70),
    cases: [content: string, shown: string, opens?: string][] = [
      ['<img src="http://x"><a href="1">点我</a>', '&lt;img src="http://x"&gt;&lt;a href="1"&gt;点我&lt;/a&gt;'],
      ['Ze\u0301\u0302\u0303', 'Zé'],
      ['<link" 2207 <b onclick=x>>', '&lt;b onclick=x&gt;'],
      ['<link{"type":3,"tid":100022,"num":1,"_idHex":"1"} 2207 [礼物]>', '[礼物]', 'BagPropTips'],
      ['<link{"type":3,"tid":null} 2207 [礼物]>', '[礼物]'],
      ['<link{"type":1002,"displayIdHex":"ff"} 2207 [英雄]>', '[英雄]'],
      ['<link58 2207 [充值]>', '[充值]', 'Recharge'],
      [`<link1 2207 ${long}><link1 2207 ${long}>${long}${long}`, long + long + '长'.repeat(10)],
    ]
  for (const [content, shown, opens] of cases) {
    pass(2000)
    ask(ChatMsg.CHAT_MSG_SEND, { channel: 2, content })
    const item = last() as ChatItem,
      words = item.children.find(child => child instanceof HtmlText)!
    expect([textOf(words).replaceAll('&quot;', '"'), item.getShowHei() < 400]).toEqual([shown, true])
    if (!content.startsWith('<link') || content.includes(long)) continue
    tap(words.children[0])
    pass(200)
    const top = Screens.open.at(-1)!
    expect([content, top === man ? undefined : top.uiView.name]).toEqual([content, opens])
    if (opens) top.closeUI()
    pass(200)
  }
  const { length } = ChatChannel.allChatData[2]
  // Nothing visible is in it: a zero-width space, a blank and a mark for the direction of text.
  ask(ChatMsg.CHAT_MSG_SEND, { channel: 2, content: '\u200b \u202e' })
  expect(ChatChannel.allChatData[2]).toHaveLength(length)
  // nor does he flood the others with words
  pass(10_000)
  // Of 20 sent at once the first 8 arrive, 0 to 7.
  for (let i = 0; i < 20; i++) ask(ChatMsg.CHAT_MSG_SEND, { channel: 2, content: `刷屏${i}` })
  expect(ChatChannel.allChatData[2].at(-1)!.content).toBe('刷屏7')
})

test('a question about somebody shows his name as it is', () => {
  man.askDelete({ ...ChatChannel.allChatData[2][0].sender, name: '<b>甲' })
  const box = Screens.open.find(({ uiView }) => uiView.name === 'MsgBox')!
  expect(textOf(box.uiView)).toContain('确定删除与&lt;b&gt;甲的聊天记录吗？')
  box.closeUI()
})

test('a private conversation: unread at the city, read when it shows, answered, and thrown away', () => {
  man.closeUI()
  gm('whisper', '在吗？')
  gm('whisper', '明天见')
  expect(textOf(mainCityMan.uiView.btnChatNumBox)).toBe('2')
  // afterOpen goes to the first conversation with unread messages, which also makes last() look at
  // the private box.
  man.openUI()
  pass(16)
  pass(16)
  expect([textOf(last()), textOf(mainCityMan.uiView.btnChatNumBox)]).toEqual([expect.stringContaining('明天见'), ''])
  man.uiView.inputText.enter('好的')
  tap(man.uiView.btnSend)
  pass(16)
  expect(textOf(last())).toContain('好的')
  player.changed('beat')
  pass(16)
  expect(textOf(last())).not.toContain('好的')
  const [[id]] = ChatChannel.privateChatData
  man.forget(id)
  pass(16)
  // What remains is the entry without a partner that showHeads puts at the end.
  expect(man.uiView.headList.array).toHaveLength(1)
})

test('who opens a conversation reads no other one by the way', () => {
  const { other } = meetOther(player, '乐游'),
    unread = () => textOf(mainCityMan.uiView.btnChatNumBox)
  man.closeUI()
  gm('whisper', '在吗？')
  // Holds the answers back, so that the chat is drawn before the snapshot of the partner comes.
  answerLate()
  man.privateChat(other.role._idHex, player.srvCode)
  pass(300)
  answerLate(0)
  const [{ partner }] = man.uiView.headList.array!
  // partnerId is set before the answer comes, so the waiting draw shows no conversation and marks
  // none as read.
  expect([partner!.name, unread()]).toEqual(['乐游', '1'])
  man.closeUI()
  // the number in the city leads to what it counts
  man.openUI()
  pass(16)
  expect([textOf(last()), unread()]).toEqual([expect.stringContaining('在吗？'), ''])
})

test('words for somebody who ends the friendship meanwhile go to nobody else, and what is typed waits with its item', () => {
  const { other, ask } = meetOther(player, '负心人'),
    { inputText, headList, tabType, btnAdd, btnSend } = man.uiView,
    // the page's, while he types
    field = { value: '', remove: vi.fn() }
  ask(FriendMsg.FRIEND_SEND_ASK, { _idHex: master.idHex })
  LogicModule.sendMsg(FriendMsg.FRIEND_SENDER_HANDLE, { applicantIdHex: other.role._idHex, ok: true })
  man.privateChat(other.role._idHex, player.srvCode)
  pass(16)
  Object.assign(inputText, { field })
  inputText.enter('只告诉你一个人')
  // Without the friendship the conversation goes, draw turns to another partner, and showDraft
  // closes the input and empties the field.
  ask(FriendMsg.FRIEND_REM_ASK, { tarIdHex: master.idHex })
  expect([headList.array![0].partner?.name, inputText.text]).toEqual([expect.any(String), ''])
  // nor does what he types next
  expect(field.remove).toHaveBeenCalled()
  tap(btnAdd)
  tap(ChatLinkMan.getIns().uiView.propList.getCell(0)!)
  tabType.selectedIndex = 2
  pass(6000)
  expect(inputText.text).toBe('')
  inputText.enter('大家好')
  // Sending clears propData too; back on tab 4 the draft has to bring back both the token and the
  // item, or no link could be written.
  tap(btnSend)
  tabType.selectedIndex = 4
  pass(16)
  tap(btnSend)
  pass(16)
  expect(textOf(last())).toContain(`[${bag.prop.list[0].baseTpl.name}`)
})

test('an item for which there is no room leaves that in the field which stands there', () => {
  const { inputText, btnAdd } = man.uiView,
    { propList } = ChatLinkMan.getIns().uiView,
    pick = (item: Prop) => {
      const index = bag.prop.list.indexOf(item)
      propList.scrollTo(index)
      pass(500)
      tap(propList.getCell(index)!)
    },
    byName = bag.prop.list.toSorted((a, b) => a.baseTpl.name.length - b.baseTpl.name.length)
  inputText.enter('')
  tap(btnAdd)
  pick(byName[0])
  // The shortest name and the filler take up maxChars exactly. Picking replaces that name, so a
  // longer one no longer fits: putIn returns false and choose puts the old propData back.
  inputText.enter(inputText.text.padEnd(inputText.maxChars, '好'))
  pick(byName.at(-1)!)
  expect(ChatLinkUtil.propData).toBe(byName[0])
  inputText.enter('')
})

test('who reads further up keeps his line when the oldest messages go, and sees his own head as it is now', () => {
  const { tabType, msgItemsPan, msgItemsBox } = man.uiView,
    { scroller } = msgItemsPan
  const hear = (count: number) => {
    for (let i = 0; i < count; i++) player.send(ChatMsg.CHAT_MSG_REC, { msg: { ...ChatChannel.allChatData[2][0] } })
    pass(16)
  }
  tabType.selectedIndex = 2
  // Fills the channel to the 50 that ChatMan keeps, so one more pushes out the oldest.
  hear(50)
  scroller.value = 0
  const [oldest] = msgItemsBox.children
  // The channel drops its oldest now, but the column keeps it for a reader who isn't at the end.
  hear(1)
  expect([oldest.onStage, oldest.y, scroller.value]).toEqual([true, 0, 0])
  scroller.value = 2000
  const line = msgItemsBox.children.find(({ y }) => y >= 2000)!,
    { y } = line
  // The column goes from 51 to 81 and then 111, cut to 100, so 11 go. Two batches are needed: 60
  // between two draws would leave the channel's 50 with nothing in common with the column, and the
  // line could not be held.
  hear(30)
  hear(30)
  expect([oldest.onStage, line.y < y, line.y - scroller.value]).toEqual([false, true, y - 2000])
  pass(10_000)
  LogicModule.sendMsg(ChatMsg.CHAT_MSG_SEND, { channel: 2, content: '看我的头像' })
  pass(16)
  LogicModule.sendMsg(PersonalMsg.CHANGE_HEAD_REQ, { headIcon: 2 })
  pass(16)
  const { face } = last() as unknown as { face: Image }
  // The record still has the old head; showHead takes that of the player's profile when the column
  // is drawn again.
  expect([player.role.profile.headIcon, face.skin]).toEqual([2, 'icon/head1002.png'])
})

test('a province hears its own; who moves there reads what was said; a friend is called as he is now', () => {
  const { other, heard, ask } = meetOther(player, '远客'),
    say = (content: string) => LogicModule.sendMsg(ChatMsg.CHAT_MSG_SEND, { channel: 12, content })
  pass(10_000)
  say('同乡好')
  expect(heard[ChatMsg.CHAT_MSG_REC]!.msg.content).toBe('同乡好')
  ask(PersonalMsg.CHANGE_AREA_REQ, { province: 6, city: 601 })
  // Channel 12 reaches one province, so the other still has 同乡好 as the last message heard.
  say('他走了')
  expect([
    heard[ChatMsg.CHAT_MSG_REC]!.msg.content,
    heard[ChatMsg.CHAT_DATA_REC]!.channels[12].some(({ content }) => content === '同乡好'),
  ]).toEqual(['同乡好', false])
  LogicModule.sendMsg(PersonalMsg.CHANGE_AREA_REQ, { province: 6, city: 602 })
  say('我也来了')
  expect(heard[ChatMsg.CHAT_MSG_REC]!.msg.content).toBe('我也来了')
  ask(ChatMsg.CHAT_PRIVATEMSG_SEND, { idHex: player.role._idHex, srvCode: player.srvCode, content: '你好' })
  ask(PersonalMsg.RENAME_REQ, { name: '归人' })
  player.enter()
  expect(ChatChannel.privateChatData.get(other.role._idHex)!.partner.name).toBe('归人')
})

test('all hear who has drawn a hero of five stars', () => {
  const { heard } = meetOther(player, '听客')
  player.changed('recruited', { heroes: [heroId(heroModels.find(({ star }) => star > 4)!.id, 5)] })
  expect(heard[ChatMsg.CHAT_MSG_REC]!.msg).toMatchObject({
    channel: 99,
    content: expect.stringMatching(/^恭喜青岚召唤出五星英雄【.+】！$/),
  })
})

test('a hero is shared once in 30 s, and its card opens for whoever taps the link', () => {
  const share = HeroShareMan.getIns(),
    [hero] = bag.hero.list
  man.uiView.tabType.selectedIndex = 2
  pass(10_000)
  // what features post needs no pause after what the player has typed
  man.uiView.inputText.enter('看我的英雄')
  tap(man.uiView.btnSend)
  share.show(hero, 300, 600)
  // chatToServer checks the level and the guild but not the pause, which maySpeak applies to typed
  // words.
  tap(share.uiView.btn2World)
  pass(16)
  expect(textOf(last())).toContain(`看看我这个[${hero.baseTpl.name}]如何？`)
  // The payload ends at the first blank, which is why links are written without any inside it.
  const [, payload] = /<link(\S+) /.exec(ChatChannel.allChatData[2].at(-1)!.content)!
  followLink(payload)
  expect(HeroObserveMan.getIns().isOpen).toBe(true)
  HeroObserveMan.getIns().closeUI()
  share.show(hero, 300, 600)
  tap(share.uiView.btn2World)
  expect([notice.mock.lastCall![0], share.isOpen]).toEqual([expect.stringMatching(/^分享太频繁，请\d+秒后再试$/), false])
})

test.each([
  ['{"type":3,"tid":100022,"num":5,"_idHex":"a"}', 'prop'],
  ['{"type":3,"tid":"x"}', ''],
  ['{"type":3,"tid":100022,"num":-1}', ''],
  ['{"type":1001,"replayIdHex":"ab12"}', 'video'],
  ['{"type":1001,"replayIdHex":"../x"}', ''],
  ['{"type":5}', ''],
  ['null', ''],
  ['no json', ''],
])('the link %s leads to "%s"', (payload, expected) => {
  const seen: string[] = []
  // An item from a link has to arrive without _idHex, though the first payload has one; 'own'
  // would mean that it was kept.
  vi.spyOn(BagPropTipsMan.getIns(), 'show').mockImplementation(item => void seen.push('_idHex' in item ? 'own' : 'prop'))
  vi.spyOn(videoMan, 'getVideo').mockImplementation(() => void seen.push('video'))
  followLink(payload)
  expect(seen.join()).toBe(expected)
})
