/*
 * Follows tasks from the moment something is counted to the toast, the book and the reward. All
 * tests share one new player, one toast and one wallet, and they build on each other: the first
 * raises the player to level 16, which opens the book and still shows as 16/20 in the last. Time
 * moves on by `pass`, so toasts can be caught in the middle of their stay.
 */
import { expect, test, vi } from 'vitest'
import { Kind } from '../../../sandbox/templates/kinds'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { type Sprite, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { SystemMsg } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { RecruitGetMan } from '../recruit/RecruitGetMan'
import { AchievementAchievedMan } from './AchievementAchievedMan'

const player = enterWorld({ isNew: true })
const { achievementMan: man } = Managers,
  toast = AchievementAchievedMan.getIns(),
  notice = vi.spyOn(Managers.noticeMan, 'showNotice')
const { wallet } = GameData.getIns().master
const take = (list: Sprite, i: number) => press(list.children[i].getChildByName('btnGet')!)

/** Something that tasks count happens. */
function count(kind: Kind, num: number) {
  player.changed('counted', { kind, num })
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
}
const rows = (list: Sprite) => list.children.map(textOf)

test('a task is finished somewhere, its toast leads to its book, the reward is taken, and the bar reaches a chest', () => {
  // The new player is below level 16, so the action is refused: the book stays shut and the notice
  // names the level.
  GameAction.do(76)
  expect([man.isOpen, notice.mock.lastCall]).toEqual([false, ['主角等级16级开放']])
  gm('level', 16)
  LevelUpMan.getIns().closeUI()
  pass(16)
  expect([toast.isOpen, textOf(toast.uiView)]).toEqual([true, '挑战达成 主角达到16级'])
  // a tap on its way is for what it covers
  const isBlind = () => stage.input.isBlind(375, 50),
    atFirst = isBlind()
  pass(1000)
  expect([atFirst, isBlind()]).toEqual([true, false])
  // another one takes its place, and stays as long as any
  count(Kind.QUICK, 1)
  // The first toast would be gone by now, after 500 of sliding, 3000 of staying and 500 of fading.
  // The second began its own 3500 only about 3416 ago, so it still stands.
  pass(3400)
  expect([toast.isOpen, textOf(toast.uiView)]).toEqual([true, '日常达成 进行1次快速作战'])
  toast.setGoToEnable('somebody', false)
  tap(toast.uiView)
  // A refused tap leaves the toast open, so the same one can be tapped again once the caller lets
  // go.
  expect(man.isOpen).toBe(false)
  toast.setGoToEnable('somebody', true)
  tap(toast.uiView)
  expect([toast.isOpen, man.isOpen, man.uiView.tabType.selectedIndex]).toEqual([false, true, 0])

  const { dailyList, dailyActive, dailyPrizeBox0, dailyActivePro } = man.uiView,
    { m1 } = wallet
  expect([dailyActive.text, rows(dailyList).slice(0, 3)]).toEqual([
    '0/100',
    ['累计登录1天 1/1 10 20000 提交', '进行1次快速作战 1/1 10 10 提交', '领取2次挂机收益 0/2 10 20000 前往'],
  ])
  // Index 0 is pressed each time because a taken row gives up its place at the top. Three tasks of
  // 10 points make 30, and only the second pays into `m1`.
  take(dailyList, 0)
  take(dailyList, 0)
  count(Kind.GIFT, 3)
  take(dailyList, 0)
  expect([dailyActive.text, wallet.m1 - m1]).toEqual(['30/100', 10])
  press(dailyPrizeBox0)
  // The chest adds 5 to the 10 from the tasks. State 2 means that it was taken.
  expect([wallet.m1 - m1, dailyPrizeBox0.dataSource.state, dailyActivePro.value]).toEqual([15, 2, 30])
  // A new day clears the points and the chests, and the login task is finished again at once.
  gm('day')
  expect([dailyActive.text, dailyPrizeBox0.dataSource.state, rows(dailyList)[0]]).toEqual(['0/100', 0, '累计登录1天 1/1 10 20000 提交'])
})

test('a toast leads away from idle fights, and from no other', () => {
  const { battleMan } = Managers,
    seen = [FuncId.ADVENTURE_HANG_BATTLE, FuncId.ARENA].map(funcId => {
      // Set before the command, because the toast's guard reads it while it hears the command. The
      // second opening needs no closing in between: both count under the name 'Battle', and the
      // later one decides.
      battleMan.funcId = funcId
      LogicModule.exeCmd(GameCmd.OPEN_UI, { uiName: 'Battle' })
      return toast.canGoTo()
    })
  LogicModule.exeCmd(GameCmd.CLOSE_UI, { uiName: 'Battle' })
  expect([...seen, toast.canGoTo()]).toEqual([true, false, true])
})

test('no toast tells who was drawn before his card has turned', () => {
  const draw = RecruitGetMan.getIns()
  // The toast is called for before the cards open, so the draw has to take it away and bring it
  // back afterwards.
  count(Kind.QUICK, 1)
  draw.showGetInfoList({ heroes: [1], items: [] } as never)
  expect(toast.isOpen).toBe(false)
  draw.closeUI()
  pass(16)
  expect([toast.isOpen, textOf(toast.uiView)]).toEqual([true, '日常达成 进行1次快速作战'])
})

test('an achievement shows one step after the other, and challenges open on the type in which something waits', () => {
  man.openTabUI(2)
  pass(16)
  const { normalTaskList, hardTabList, hardTaskList } = man.uiView
  // The player is at level 16, but a finished step shows no more than its goal.
  expect(rows(normalTaskList)[0]).toBe('步步高升 主角达到10级 10/10 30 提交')
  take(normalTaskList, 0)
  expect(rows(normalTaskList)).toContain('步步高升 主角达到20级 16/20 1 前往')
  // Taking a step puts the next one in its place, so there is still one row for each achievement.
  expect(normalTaskList.array).toHaveLength(12)
  man.openTabUI(3)
  pass(16)
  expect([rows(hardTabList), rows(hardTaskList)[0]]).toEqual([['0%', '0%', '0%', '0%', '0%'], '修行一 主角达到8级 8/8 10 50 领取'])
  take(hardTaskList, 0)
  // One of the 12 challenges of this type is taken, which is 8.33%, rounded down.
  expect(rows(hardTabList)[0]).toBe('8%')
  press(hardTabList.children[4])
  expect(rows(hardTaskList)[0]).toBe('财富一 消费2000元宝 0/2000 10 50 未达成')
})
