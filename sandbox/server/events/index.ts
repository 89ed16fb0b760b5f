/*
 * Joins the features of the event modules into one flat list and puts commands for testing in
 * front. The commands change time rather than the events: one lets time pass up to a week of the
 * cycle, the others set the opening or merge time of the store to now.
 */
import { now } from '../clock'
import type { Feature } from '../Player'
import { letPass } from '../system'
import { untilTurn } from '../offer/calendar'
import { contests } from './contests'
import { carnival } from './carnival'
import { themed } from './themed'
import { packs } from './packs'
import { zonePacks } from './zonePacks'
import { choices } from './choices'
import { tokens } from './tokens'
import { merge } from './merge'
import { weekCards } from './weekCards'
import { passes } from './passes'
import { calls } from './calls'
import { changes } from './changes'
import { souls } from './souls'
import { draws } from './draws'
import { eggs } from './eggs'

const testing: Feature = {
  commands: {
    活动: {
      eventWeek: {
        name: '活动周',
        desc: '过到四周循环中的某一周，不填则为下一周',
        params: ['第几周'],
        // untilTurn gives milliseconds and letPass takes hours, hence the division. A week left
        // out arrives here as undefined and is passed on as NaN.
        run: (player, [turn]) => letPass(player, untilTurn(Number(turn)) / 3600_000),
      },
      opening: { name: '开服', desc: '服务器今天刚刚开启，开服活动开始', run: ({ store }) => void (store.openTime = now()) },
      merge: { name: '合服', desc: '服务器刚刚合并，合服活动开始', run: ({ store }) => void (store.mergeTime = now()) },
    },
  },
}

/** What goes on for a limited time, a file for each kind. */
export const events: Feature[] = [
  testing,
  ...contests,
  ...carnival,
  ...themed,
  ...packs,
  ...zonePacks,
  ...choices,
  ...tokens,
  ...merge,
  ...weekCards,
  ...passes,
  ...calls,
  ...changes,
  ...souls,
  ...draws,
  ...eggs,
]
