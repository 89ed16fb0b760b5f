import { GameData } from '../GameData'

const ONEDAYSECONDS = 24 * 3600,
  ONEHOURSECONDS = 3600
const weekDays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']

/**
 * The server's time, and times as texts. A duration or a moment is written by a format, in which "[hh]" stands for the hours.
 * Days begin at the server's midnight, wherever the player is.
 */
export const TimeUtil = {
  ONEDAYSECONDS,
  ONEHOURSECONDS,
  ONEDAYMILLISECONDS: ONEDAYSECONDS * 1000,
  ONEHOURMILLISECONDS: ONEHOURSECONDS * 1000,
  /** How often the goods of shops may be bought anew. */
  TIMETYPE_HOUR: 1,
  TIMETYPE_DAY: 2,
  TIMETYPE_WEEK: 3,
  TIMETYPE_MONTH: 4,

  getTimeStamp: (): number => GameData.getIns().serverTime,

  /** A duration by "[hh]", "[mm]" and "[ss]", such as 06:35:20. */
  getCdTimeStrByMs(ms: number, format = '[hh]:[mm]:[ss]'): string {
    const seconds = Math.max(0, Math.round(ms / 1000))
    return fill(format, { hh: seconds / ONEHOURSECONDS, mm: (seconds / 60) % 60, ss: seconds % 60 })
  },

  /** A duration as 3天5小时. */
  getDayHourStr(ms: number): string {
    const hours = Math.max(0, Math.floor(ms / TimeUtil.ONEHOURMILLISECONDS))
    return `${Math.floor(hours / 24)}天${hours % 24}小时`
  },

  /** What is left of something: in days while there is one, else as a clock. */
  getLeftStr: (ms: number, format?: string): string =>
    ms >= TimeUtil.ONEDAYMILLISECONDS ? TimeUtil.getDayHourStr(ms) : TimeUtil.getCdTimeStrByMs(ms, format),

  /** A moment by "[YY]", "[MM]", "[DD]", "[hh]", "[mm]" and "[ss]", such as 2019-08-13 16:47:05. */
  getTimeStmapStr(ms: number, format: string): string {
    const date = TimeUtil.getDate(ms)
    const [YY, MM, DD] = [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()]
    return fill(format, { YY, MM, DD, hh: date.getUTCHours(), mm: date.getUTCMinutes(), ss: date.getUTCSeconds() })
  },

  /** The first refresh after a moment. `times` are those of every day: "5:00#12:00#18:00". */
  getRefreshTimeStamp(times: string, from: number = TimeUtil.getTimeStamp()): number {
    const tomorrow = TimeUtil.getDayEndTimeStamp(from),
      today = tomorrow - TimeUtil.ONEDAYMILLISECONDS
    const moments = times.split('#').flatMap(time => [today + clockTime(time), tomorrow + clockTime(time)])
    return Math.min(...moments.filter(moment => moment > from))
  },

  /** When an activity ends, in ms from the midnight before the server opened: on that day of the server, its first being 1, at a time such as "24:00". */
  getActEndTime: (endDay: number, endTime: string): number => (endDay - 1) * TimeUtil.ONEDAYMILLISECONDS + clockTime(endTime),

  /** A date such as "2024-07-01 05:00:00"; what is left out of its time is 0. */
  getActTimeByStr(text: string): Date {
    const [year, month, day, ...time] = (text.match(/\d+/g) ?? []).map(Number)
    const [hours = 0, minutes = 0, seconds = 0] = time
    return new Date(Date.UTC(year, month - 1, day, hours, minutes, seconds) - GameData.getIns().zone)
  },

  /** A moment on the server's calendar: its UTC fields tell it. */
  getDate: (ms: number): Date => new Date(ms + GameData.getIns().zone),

  getDayEndTimeStamp: (ms: number): number => TimeUtil.getDate(ms).setUTCHours(24, 0, 0, 0) - GameData.getIns().zone,

  /** The end of Sunday. */
  getWeekEndTimeStamp: (ms: number): number =>
    TimeUtil.getDayEndTimeStamp(ms) + ((7 - TimeUtil.getDate(ms).getUTCDay()) % 7) * TimeUtil.ONEDAYMILLISECONDS,

  getMonthEndTimeStamp(ms: number): number {
    const date = TimeUtil.getDate(ms)
    return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1) - GameData.getIns().zone
  },

  /** Today's weekday: 0 is Sunday. */
  getToday: (): number => TimeUtil.getDate(TimeUtil.getTimeStamp()).getUTCDay(),

  getWeekDayStr: (day: number): string => weekDays[day],
}

function fill(format: string, fields: Record<string, number>): string {
  return format.replace(/\[(\w+)\]/g, (_, name) => String(Math.floor(fields[name])).padStart(2, '0'))
}

/** Ms since midnight of a time such as "5:00" or "23:59:59". */
function clockTime(time: string): number {
  const [hours, minutes = 0, seconds = 0] = time.split(':').map(Number)
  return ((hours * 60 + minutes) * 60 + seconds) * 1000
}
