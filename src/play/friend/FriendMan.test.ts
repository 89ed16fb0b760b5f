/*
 * Plays the friends window, the search popup and the player card against the sandbox server,
 * mostly by tapping what is on screen and reading what is drawn. All tests share one world and one
 * player, so they depend on their order: friends, gifts and points left by one are the start of
 * the next. Other players are brought in by meetOther and send their own requests. Where an answer
 * or a redraw is due, time is passed by hand before the result is looked at.
 */
import { expect, test, vi } from 'vitest'
import { itemsOf } from '../../../sandbox/server/bag/bag'
import { dismiss, heroesOf } from '../../../sandbox/server/hero/hero'
import { enterWorld, gm, loseAnswer, meetOther, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { type Friend, ItemType, SystemMsg, GMMsg, FriendMsg, BattleMsg, MasterMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { EndlessAidMan } from '../endless/EndlessAidMan'
import { ExpeditionAidMan } from '../expedition/ExpeditionAidMan'
import { HeroAttrMan } from '../hero/HeroAttrMan'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import { FriendAddMan } from './FriendAddMan'
import { FriendDataMan } from './FriendDataMan'
import { FriendStore } from './FriendStore'

const player = enterWorld()
// Cards compare a player's server code with the zone code, and the ask button needs the two to
// match once the details are there.
GameData.getIns().zoneCode = 's1'
const { friendMan: man, comRwdMan, mainCityMan, noticeMan } = Managers,
  { master } = GameData.getIns(),
  card = FriendDataMan.getIns(),
  add = FriendAddMan.getIns(),
  press = (cell: Sprite, name: string) => {
    tap(cell.getChildByName(name)!)
    // A tap may only schedule a redraw, so time has to pass before the cell shows its new state.
    pass(16)
  },
  beat = () => {
    // What the server does in its own time, such as a stranger accepting, is expected after a
    // heartbeat.
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
    pass(16)
  },
  badge = () => textOf(mainCityMan.uiView.btnFriendNumBox)

// The level is raised before the first test, and the level popup is closed so that it does not lie
// over the windows under test.
LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'level', params: ['30'] })
pass(16)
LevelUpMan.getIns().closeUI()
pass(500)

test('gifts are taken and given back, each once a day; what was taken stays greyed until the tab is chosen anew', () => {
  man.openUI()
  pass(16)
  const { giftList, tabType, btnGiftGet } = man.uiView,
    { friendship } = master.wallet
  // The badge adds up both kinds of news: 4 gifts and 3 people who ask make 7.
  expect(badge()).toBe('7')
  tap(tabType.getChildByName('item1')!)
  pass(16)
  press(giftList.getCell(0)!, 'btnGetShip')
  comRwdMan.closeUI()
  pass(500)
  // One gift brings 10 points. The list still has 4 rows, because FriendMan draws the gifts it
  // copied when the tab was chosen, and the taken one is greyed.
  expect([
    master.wallet.friendship - friendship,
    giftList.array!.length,
    giftList.getCell(0)!.getChildByName('btnGetShip')!.disabled,
  ]).toEqual([10, 4, true])
  press(giftList.getCell(1)!, 'btnGift')
  expect(giftList.getCell(1)!.getChildByName('btnGift')!.disabled).toBe(true)
  tap(btnGiftGet)
  comRwdMan.closeUI()
  pass(500)
  // The other three gifts come at once, so the gain since the start is 4 × 10 = 40, and only the 3
  // who ask are left on the badge.
  expect([master.wallet.friendship - friendship, badge()]).toEqual([40, '3'])
  // Leaving the tab and coming back makes showTab copy the gifts anew, and by now there are none.
  tap(tabType.getChildByName('item0')!)
  tap(tabType.getChildByName('item1')!)
  pass(16)
  expect([giftList.array, man.uiView.noAnythingBox.visible]).toEqual([[], true])
})

test('people who ask are accepted or refused, friends removed after a question, strangers asked, who answer later', () => {
  const { tabType, sendPlayerList, myFriendList, btnMyFriendDel, btnMyFriendAdd, myFriendPlayerNum } = man.uiView
  tap(tabType.getChildByName('item2')!)
  pass(16)
  press(sendPlayerList.getCell(0)!, 'btnAccept')
  // The accepted one has left the list, so cell 0 now holds the next person. Of 3 who asked, 1
  // remains.
  press(sendPlayerList.getCell(0)!, 'btnRefuse')
  expect([sendPlayerList.array!.length, badge()]).toEqual([1, '1'])
  tap(tabType.getChildByName('item0')!)
  tap(btnMyFriendDel)
  pass(16)
  expect(myFriendPlayerNum.text).toBe('好友数：13/50')
  // others who come online meanwhile push nobody under the finger
  const shown = () => (myFriendList.array as Friend[]).map(({ it }) => it),
    friends = shown()
  // Online marks are turned round: the first friend goes offline and the others come online. A
  // sort at this point could change the order, but FriendMan sorts only when a tab is chosen or
  // points are given to all.
  for (const { _idHex } of friends.slice(1)) player.send(SystemMsg.PLAYER_ONLINE_REQ, { _idHex, online: true })
  player.send(SystemMsg.PLAYER_ONLINE_REQ, { _idHex: friends[0]._idHex, online: false })
  pass(16)
  expect(shown().map(({ _idHex }) => _idHex)).toEqual(friends.map(({ _idHex }) => _idHex))
  press(myFriendList.getCell(0)!, 'btnDelFriend')
  // The question is the screen opened last, so it is the last in the list; nobody is removed
  // before its button is tapped.
  const question = Screens.open.at(-1)!.uiView
  expect(textOf(question)).toContain(friends[0].profile.name)
  tap((question as unknown as { btnSure: Sprite }).btnSure)
  pass(16)
  expect(myFriendPlayerNum.text).toBe('好友数：12/50')
  tap(btnMyFriendAdd)
  pass(200)
  const [first] = add.uiView.searchList.array!
  press(add.uiView.searchList.getCell(0)!, 'btnAdd')
  // Asking makes nobody a friend yet: the cell shows that it waits, and the answer comes with the
  // heartbeat below.
  expect([FriendStore.isMyFriend(first._idHex), add.uiView.searchList.getCell(0)!.getChildByName('btnWait')!.visible]).toEqual([
    false,
    true,
  ])
  beat()
  expect([FriendStore.isMyFriend(first._idHex), friendCount()]).toEqual([true, 13])
  add.uiView.inputText.text = '没有这个人'
  tap(add.uiView.btnSearch)
  pass(16)
  // a lost connection brings nobody else in their place
  loseAnswer(player, () => {})
  pass(16)
  // A recommendation arriving after the reconnect would fill the list and turn the search flag
  // off, which would hide the notice.
  expect([add.uiView.searchList.array, add.uiView.noAnythingBox.visible]).toEqual([[], true])
  add.closeUI()
})

test('two players who ask each other are friends when one accepts, and nobody asks any more', () => {
  // ask sends a request as the other player, and heard keeps what he received, by message id.
  const { ask, heard, other } = meetOther(player, '乐游'),
    asks = () => FriendStore.getFriendData().apply.items.some(({ applicant }) => applicant._idHex === other.role._idHex)
  ask(FriendMsg.FRIEND_SEND_ASK, { _idHex: master.idHex })
  expect(asks()).toBe(true)
  // He has already asked the player, so there is a request in each direction when he accepts; his
  // acceptance must clear the one the player sees as well.
  man.addFriend({ _idHex: other.role._idHex })
  ask(FriendMsg.FRIEND_SENDER_HANDLE, { applicantIdHex: master.idHex, ok: true })
  expect([asks(), FriendStore.isMyFriend(other.role._idHex), heard[FriendMsg.FRIEND_ADD_REC]!.friend.it._idHex]).toEqual([
    false,
    true,
    master.idHex,
  ])
  // The level is changed in the server's role directly, so the player's list can learn of it only
  // through news.
  other.role.level = 77
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect(FriendStore.getFriendData().list.map(({ it }) => it.level)).toContain(77)
  // who lends a hero is thanked once a day, however often he is hired
  const [{ _idHex: heroIdHex }] = itemsOf(other.role, ItemType.HERO),
    funcId = FuncId.ENDLESS,
    { gifts } = other.role.kept.friend as { gifts: { from: string }[] }
  ask(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId, heroIdHex })
  // Two hires with a cancel between them leave one gift. The gift list was taken before the hires,
  // so the server has to add to that same array for the count to mean anything.
  for (const id of [FriendMsg.HIRE_HERO_REQ, FriendMsg.CANCEL_HIRE_HERO_REQ, FriendMsg.HIRE_HERO_REQ] as const)
    LogicModule.sendMsg(id, { funcId, heroIdHex })
  expect(gifts.filter(({ from }) => from === master.idHex)).toHaveLength(1)
  ask(FriendMsg.FRIEND_REM_ASK, { tarIdHex: master.idHex })
  expect(FriendStore.isMyFriend(other.role._idHex)).toBe(false)
})

test('who is hired can be sent home though his owner lends another one by now; who was given away leaves room for others', () => {
  const { ask, other } = meetOther(player, '灵犀'),
    notice = vi.spyOn(noticeMan, 'showNotice'),
    { expeditionMan } = Managers
  ask(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  ask(FriendMsg.FRIEND_SEND_ASK, { _idHex: master.idHex })
  LogicModule.sendMsg(FriendMsg.FRIEND_SENDER_HANDLE, { applicantIdHex: other.role._idHex, ok: true })
  // At least five heroes are needed below: these two and three of the others.
  const [first, second, ...others] = heroesOf(other.role),
    hire = (funcId: number, { _idHex: heroIdHex }: { _idHex: string }) => {
      // The owner has to lend the hero before the player can hire him, so each call does both, in
      // this order.
      ask(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId, heroIdHex })
      LogicModule.sendMsg(FriendMsg.HIRE_HERO_REQ, { funcId, heroIdHex })
    }
  hire(FuncId.ENDLESS, first)
  ask(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId: FuncId.ENDLESS, heroIdHex: second._idHex })
  const popup = EndlessAidMan.getIns()
  popup.openUI()
  pass(16)
  const ids = popup.uiView.listAidMe.array!.map(({ heroData }) => heroData.idHex)
  // The hired hero comes first though his owner has put the second one in his place, and the
  // second is offered once, not twice.
  expect([ids[0], ids.filter(idHex => idHex === second._idHex)]).toEqual([first._idHex, [second._idHex]])
  popup.closeUI()

  // The result is dropped: the call is there so that the popup's single instance exists before the
  // hires below.
  ExpeditionAidMan.getIns()
  for (const hero of [first, second]) hire(FuncId.EXPEDITION, hero)
  // The second hero leaves after he was hired, which frees his place for one of the next three.
  dismiss(other, [second])
  for (const hero of others.slice(0, 3)) hire(FuncId.EXPEDITION, hero)
  // Five hires are tried and the last is refused, because the day's hires are used up. Of the four
  // that went through the second hero is gone, which leaves three: the first and two of the
  // others.
  expect(expeditionMan.getCanHireHeros().map(({ idHex }) => idHex)).toEqual([first, ...others.slice(0, 2)].map(({ _idHex }) => _idHex))
  expect(notice.mock.lastCall).toEqual(['今日雇佣次数已用完'])
  LogicModule.sendMsg(FriendMsg.HIRE_HERO_REQ, { funcId: FuncId.EXPEDITION, heroIdHex: second._idHex })
  expect(notice.mock.lastCall).toEqual(['英雄已经离开，请重新选择'])
  // the others fight without him
  const grids = [first, second].map(({ _idHex }, i) => ({ _idHex, pos: i + 1 }))
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.EXPEDITION, tid: 1, grids })
  expect(PositionStore.getHeroIdHexArr(FuncId.EXPEDITION)).toEqual([first._idHex])
})

test('friends give points every day, once, and every day the first hero that is lent brings some', () => {
  const gifts = () => FriendStore.getFriendData().gift.items.length,
    before = gifts(),
    funcId = FuncId.ENDLESS,
    [{ _idHex: heroIdHex }] = itemsOf(player.role, ItemType.HERO),
    lend = () => {
      // The points are compared before and after one request, so the helper returns what this loan
      // alone brought.
      const { friendship } = master.wallet
      LogicModule.sendMsg(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId, heroIdHex })
      comRwdMan.closeUI()
      return master.wallet.friendship - friendship
    }
  EndlessAidMan.getIns()
  // The first loan of the day brings 20 points, the second of the same hero none, and the hero
  // counts as lent.
  expect([lend(), lend(), FriendStore.checkAidHero(funcId, heroIdHex)]).toEqual([20, 0, true])
  gm('day')
  // The elements are evaluated from left to right: the loan is seen to have ended with the day
  // before the hero is lent again for another 20.
  expect([FriendStore.checkAidHero(funcId, heroIdHex), lend()]).toEqual([false, 20])
  beat()
  expect(gifts() - before).toBe(4)
  // A second heartbeat on the same day must add nothing to the 4 new gifts.
  beat()
  expect(gifts() - before).toBe(4)
  man.openUI()
  tap(man.uiView.btnMyFriendSend)
  // Giving to all sorts the friends first and starts at the top, so whoever leads the list now
  // must be among those who got something.
  expect(FriendStore.sent).toContain(FriendStore.getFriendData().list[0].it._idHex)
})
/**
 * Used by a test further up. This works because the test bodies run after the whole module was
 * evaluated, when this constant is set.
 */
const friendCount = () => FriendStore.getFriendData().list.length

test('a card shows the player whose answer it waits for, and what can be done about him', () => {
  // reportError is replaced so that the error provoked below is only recorded.
  const [{ it: friend }] = FriendStore.getFriendData().list,
    report = vi.spyOn(GlobalConfig, 'reportError').mockReturnValue(),
    notice = vi.spyOn(noticeMan, 'showNotice')
  card.showDetail(friend)
  pass(16)
  const { btnChat, btnAddFriend, heroList } = card.uiView
  expect([btnChat.visible, btnAddFriend.visible, heroList.array!.length]).toEqual([true, false, 5])
  expect(textOf(card.uiView)).toContain(friend.profile.name)

  // An id of 24 characters: 0001, then 99 padded with zeros to twenty.
  const stranger = '0'.repeat(3) + '1' + '99'.padStart(20, '0')
  // The request for the stranger's details is swallowed here while it seems to be sent, so the
  // card stays open without data until the real connection is restored.
  const send = vi.spyOn(LogicModule.connection!, 'sendMsg').mockReturnValue(true)
  card.showIdHexZoneCode(stranger, friend.srv.code)
  pass(16)
  expect(textOf(card.uiView)).not.toContain(friend.profile.name)
  tap(btnAddFriend)
  expect(report.mock.lastCall).toEqual(['normalError', '打开人物详情界面没有拿到人物数据'])
  send.mockRestore()
  // An answer about the friend now reaches a card that waits for the stranger, and must change
  // nothing on it.
  LogicModule.sendMsg(MasterMsg.DETAIL_REQ, { _idHex: friend._idHex, srvCode: friend.srv.code })
  pass(16)
  expect(heroList.array).toEqual([])
  LogicModule.sendMsg(MasterMsg.DETAIL_REQ, { _idHex: stranger, srvCode: friend.srv.code })
  pass(16)
  // The awaited answer fills in 5 heroes, and the button is usable because the stranger is of the
  // same server.
  expect([heroList.array!.length, btnAddFriend.disabled]).toEqual([5, false])
  tap(btnAddFriend)
  expect([btnAddFriend.disabled, notice.mock.lastCall]).toEqual([true, ['请求已发送，请耐心等待']])
})

test('a hero on a card opens, with what his owner has for him', () => {
  card.showDetail(FriendStore.getFriendData().list[0].it)
  pass(16)
  tap(card.uiView.heroList.getCell(0)!)
  tap(HeroObserveMan.getIns().uiView.btnAttr)
  // Names are left open by the pattern, but the levels must be 0 and nothing may stand before or
  // after.
  expect(textOf(HeroAttrMan.getIns().uiView.boxBonus)).toMatch(
    /^加成项 仙盟技能等级-.+ Lv.0 [人仙妖神魔]之图腾等级 Lv.0\(0阶\) 星宿图-.+ 未解锁$/,
  )
})
