import { expect, test } from 'vitest'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { WealthType } from '../../frame/util/WealthType'
import { AchievementMan } from './AchievementMan'

test('tasks and activity points are kept while the book is closed', () => {
  new AchievementMan()
  LogicModule.exeMsg('100.12', { active: 40, boxes: [] })
  LogicModule.exeMsg('100.21', { active: 300, boxes: [] })
  LogicModule.exeMsg('100.3', { funcId: 1011, item: { tid: 7, num: 3, done: true, got: false } })
  expect([WealthType.DAILY_ACTIVE, WealthType.WEEKLY_ACTIVE].map(WealthType.toValue)).toEqual([40, 300])
  expect(GameData.getIns().task.checkComplete(1011, 7)).toBe(true)
})
