/*
 * Checks that a tap counts for what the player could see when making it: questions whose words or
 * reason have changed, and rows that move under a finger. Late or lost answers are staged with
 * `answerLate()` and `loseAnswer()`, and `pass()` moves the time on. The tests share one player,
 * so each puts the delay back to 0.
 */
import { expect, test } from 'vitest'
import { answerLate, atLevel, backToCity, enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import { type Sprite, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import { Screens } from '../../frame/Screens'
import { type Friend, FriendMsg } from '../../protocol'
import { middleOf, tapAt } from '../../workbench/hand'
import { GuildApplyMan } from '../guild/GuildApplyMan'
import { Managers } from '../Managers'
import { MsgBoxMan } from './MsgBoxMan'

const player = enterWorld(),
  box = () => Screens.open.at(-1)!.uiView as MsgBoxMan['uiView'],
  agree = () => tap(box().btnSure)

test('agreed to is what the question says: other words are asked anew, and where there are none any more nothing happens', () => {
  // The question is worked out from the price at that moment. Agreeing to 20 after it rose to 40
  // pays nothing and shows 40 instead; a second yes pays that. At 0 the question is gone, and so
  // is the box.
  let price = 20
  const paid: number[] = [],
    ask = () =>
      MsgBoxMan.confirm(
        () => price > 0 && `${price}元宝？`,
        () => paid.push(price),
      )
  ask()
  agree()
  ask()
  price = 40
  agree()
  expect([paid, textOf(box().htmlDesc)]).toEqual([[20], '40元宝？'])
  agree()
  ask()
  price = 0
  agree()
  expect([paid, MsgBoxMan.isAsking]).toEqual([[20, 40], false])
  // what the lost answer said isn't known before all data are back: whoever says yes till then has paid nothing more
  price = 60
  answerLate()
  loseAnswer(player, ask)
  agree()
  ask()
  pass(400)
  answerLate(0)
  expect([paid, MsgBoxMan.isAsking]).toEqual([[20, 40], false])
  ask()
  agree()
  expect(paid).toEqual([20, 40, 60])
})

test('nothing is asked twice before the first yes is answered; a question goes with its reason', () => {
  const { wallet } = GameData.getIns().master,
    wanted = wallet.m2 + 5,
    isMissing = () => wallet.m2 < wanted,
    ask = () =>
      MsgBoxMan.confirm(
        () => isMissing() && '五个？',
        () => gm('gain', '0:2:5'),
      )
  answerLate()
  ask()
  agree()
  ask()
  expect(MsgBoxMan.isAsking).toBe(false)
  // somebody else's question is no longer about anything when the answer comes
  MsgBoxMan.confirm(
    () => isMissing() && '？',
    () => {},
  )
  expect(MsgBoxMan.isAsking).toBe(true)
  pass(400)
  answerLate(0)
  expect([isMissing(), MsgBoxMan.isAsking]).toEqual([false, false])
  backToCity()
})

test('rows move for nobody who taps one, and whoever has just come to another place takes no tap yet', () => {
  const { friendMan } = Managers
  atLevel(30)
  pass(500)
  friendMan.openUI()
  tap(friendMan.uiView.btnMyFriendDel)
  pass(500)
  const { myFriendList } = friendMan.uiView,
    friends = (myFriendList.array as Friend[]).map(({ it }) => it),
    button = (row: number): Sprite => myFriendList.getCell(row)!.getChildByName('btnDelFriend')!,
    end = (row: number) => player.send(FriendMsg.FRIEND_REM_REC, { _idHex: friends[row]._idHex }),
    { x, y } = middleOf(button(1))
  stage.input.press(x, y)
  // Friend 0 goes while the finger is down on friend 1. The release must still ask about friend 1,
  // although that row has moved up.
  end(0)
  pass(100)
  stage.input.release(x, y)
  expect(textOf(box().htmlDesc)).toContain(friends[1].profile.name)
  tap(box().btnCancel)
  pass(500)
  // friends 1, 2, 3 are left in the first rows
  end(2)
  pass(16)
  const blind = () =>
    [0, 1].map(row => {
      const at = middleOf(button(row))
      return stage.input.isBlind(at.x, at.y)
    })
  // Friend 1 stays in row 0, which takes taps. Friend 3 has just come to row 1 in place of friend
  // 2, so that row is blind for a moment.
  expect(blind()).toEqual([false, true])
  pass(250)
  expect(blind()).toEqual([false, false])
  // nor is what was won closed unseen
  Managers.comRwdMan.show([{ type: 0, tid: 0, num: 1 }])
  expect(blind()).toEqual([true, true])
})

test('an answer that comes while the next row is tapped moves the rows after that, and they take no tap yet', () => {
  backToCity()
  gm('guildPost', 2)
  gm('guildApply', 9)
  pass(500)
  const man = GuildApplyMan.getIns(),
    placeOf = (row: number) => middleOf(man.uiView.applyList.getCell(row)!.getChildByName('btnRefuse')!),
    count = () => man.uiView.applyList.array!.length
  man.openUI()
  pass(500)
  // The places are measured before anything moves, since the thumb goes on tapping where the rows
  // were.
  const [one, two, three] = [0, 1, 2].map(placeOf),
    before = count()
  answerLate(200)
  tapAt(one.x, one.y)
  // The first answer takes 200 ms, so it falls between the press at about 190 and the release at
  // 250. The rows wait for the finger to lift, and one row is gone, as the second answer is still
  // on its way.
  pass(190)
  stage.input.press(two.x, two.y)
  pass(60)
  stage.input.release(two.x, two.y)
  pass(16)
  expect([count(), stage.input.isBlind(three.x, three.y)]).toEqual([before - 1, true])
  answerLate(0)
})
