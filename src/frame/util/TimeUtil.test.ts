/*
 * Checks the duration texts, refresh times and period ends of TimeUtil with vitest. Moments are
 * parsed from texts in server time, passed to the function and printed again, so expectations read
 * as server time too. The zone is set once, before the tests run, and holds for all of them.
 */
import { expect, test } from 'vitest'
import { GameData } from '../GameData'
import { TimeUtil } from './TimeUtil'

const at = (text: string) => TimeUtil.getActTimeByStr(text).getTime()
const show = (ms: number) => TimeUtil.getTimeStmapStr(ms, '[YY]-[MM]-[DD] [hh]:[mm]')
const MINUTE = 60_000,
  HOUR = 60 * MINUTE,
  DAY = 24 * HOUR
GameData.getIns().zone = 5.5 * HOUR

test('durations and moments as texts', () => {
  expect(TimeUtil.getCdTimeStrByMs(6 * HOUR + 35 * MINUTE + 20_000)).toBe('06:35:20')
  expect(TimeUtil.getCdTimeStrByMs(80 * HOUR, '[hh]小时[mm]分钟')).toBe('80小时00分钟')
  expect(TimeUtil.getCdTimeStrByMs(-1)).toBe('00:00:00')
  expect(TimeUtil.getDayHourStr(3 * DAY + 5 * HOUR + 59 * MINUTE)).toBe('3天5小时')
  // In a zone of 5.5 hours, 16:47 is 11:17 UTC; the round trip alone would pass even with a wrong
  // shift, since it cancels out.
  expect([show(at('2019-08-13 16:47')), at('2019-08-13 16:47')]).toEqual(['2019-08-13 16:47', Date.UTC(2019, 7, 13, 11, 17)])
})

test('refreshes come at their times of the day', () => {
  const next = (from: string) => show(TimeUtil.getRefreshTimeStamp('5:00#12:00#18:30', at(from)))
  // A refresh at exactly 5:00 counts as past, so 12:00 is next.
  expect([next('2024-02-28 4:59'), next('2024-02-28 5:00'), next('2024-02-28 19:00')]).toEqual([
    '2024-02-28 05:00',
    '2024-02-28 12:00',
    '2024-02-29 05:00',
  ])
})

test('days end at midnight, weeks with their Sunday, activities on a day of the server', () => {
  const ends = (from: string) => [TimeUtil.getDayEndTimeStamp(at(from)), TimeUtil.getWeekEndTimeStamp(at(from))].map(show)
  expect(ends('2024-02-28 23:59')).toEqual(['2024-02-29 00:00', '2024-03-04 00:00'])
  // This is a Sunday, so day and week end together.
  expect(ends('2024-03-03 00:00')).toEqual(['2024-03-04 00:00', '2024-03-04 00:00'])
  expect(ends('2024-03-04 00:00')).toEqual(['2024-03-05 00:00', '2024-03-11 00:00'])
  expect([TimeUtil.getActEndTime(1, '24:00'), TimeUtil.getActEndTime(7, '5:30')]).toEqual([DAY, 6 * DAY + 5.5 * HOUR])
})
