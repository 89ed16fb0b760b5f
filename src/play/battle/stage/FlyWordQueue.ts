import type { Sprite } from '../../../engine'
import { battleClock } from './BattleClock'
import { BattleTween } from './BattleTween'

/** Px a ms. All words rise alike, so those that are apart when they appear stay apart. */
const SPEED = 0.2
/** Ms for which a word shows, the last of them while it fades, and the first while it springs from a larger size. */
const LIFE = 800,
  FADE = 250,
  SPRING = 120

interface Word {
  word: Sprite
  parent: Sprite
  pid: number
  /** Ms after the word before it. */
  gap: number
}
/** Words of one hero and channel, which show one after the other. */
interface Channel {
  waiting: Word[]
  /** When the last word appeared. */
  last: number
}

let flyWordDic: Record<string, Channel> = {}
/** What shows, with its middle on the stage and the time when it appeared. */
let shown: { word: Sprite; pid: number; y: number; since: number }[] = []

/** The floating words of a battle. No word of a hero covers another: it waits until there is room. */
export const FlyWordQueue = {
  /** @param gap least ms after the word before it in its channel */
  push(word: Sprite, parent: Sprite, pid: number, channel: number, gap = 0): void {
    const line = (flyWordDic[`${pid}/${channel}`] ??= { waiting: [], last: -Infinity })
    line.waiting.push({ word, parent, pid, gap })
    if (line.waiting.length === 1) showNext(line)
  },

  /** Takes away what shows and what waits. */
  clear(): void {
    for (const line of Object.values(flyWordDic)) {
      BattleTween.clearTarget(line)
      for (const { word } of line.waiting) word.dispose()
    }
    flyWordDic = {}
    for (const { word } of shown) remove(word)
  },
}

function showNext(line: Channel): void {
  for (let next = line.waiting[0]; next; next = line.waiting[0]) {
    // whole ms: a wait too short for the clock to move on would never end
    const wait = Math.ceil(Math.max(line.last + next.gap - battleClock.now, timeToRoom(next)))
    if (wait > 0) {
      BattleTween.to(line, { complete: () => showNext(line) }, wait)
      return
    }
    line.waiting.shift()
    line.last = battleClock.now
    show(next)
  }
}

/** Ms until the hero's other words have left the place of a new one. */
function timeToRoom({ word, parent, pid }: Word): number {
  const { y } = parent.localToStage(word.x, word.y)
  let wait = 0
  for (const other of shown) {
    const above = y - other.y + (battleClock.now - other.since) * SPEED,
      room = (word.height + other.word.height) / 2
    if (other.pid === pid && Math.abs(above) < room) wait = Math.max(wait, (room - above) / SPEED)
  }
  return wait
}

function show({ word, parent, pid }: Word): void {
  shown.push({ word: parent.addChild(word), pid, y: parent.localToStage(word.x, word.y).y, since: battleClock.now })
  word.zoom = 1.5
  BattleTween.to(word, { zoom: 1 }, SPRING)
  BattleTween.to(word, { y: word.y - SPEED * LIFE, complete: () => remove(word) }, LIFE)
  BattleTween.to(word, { complete: () => BattleTween.to(word, { alpha: 0 }, FADE) }, LIFE - FADE)
}

function remove(word: Sprite): void {
  shown = shown.filter(other => other.word !== word)
  BattleTween.clearTarget(word)
  word.dispose()
}
