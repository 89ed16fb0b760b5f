import type { Sprite } from '../../../engine'
import { battleClock } from './BattleClock'
import { BattleTween } from './BattleTween'

/** Px a ms. All words rise alike, so those that are apart when they appear stay apart. */
const SPEED = 0.1
/** Ms for which a word shows, the last of them while it fades, and the first while it springs from a larger size. */
const LIFE = 800,
  FADE = 250,
  SPRING = 120
/** That larger size, beside the one that stays. */
export const FIRST_SIZE = 1.5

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

/** What shows: where on the stage its middle was to appear, by how much higher that was in fact, and when. */
interface Shown {
  word: Sprite
  pid: number
  x: number
  y: number
  lift: number
  since: number
}

let flyWordDic: Record<string, Channel> = {}
let shown: Shown[] = []

/** The floating words of a battle. None covers another: those of one hero wait for each other, and begin higher than those of heroes beside it. */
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

/** Px by which a word has risen. */
const risen = ({ since }: Shown) => (battleClock.now - since) * SPEED
/** How far apart the middles of two words must be, one above the other. */
const room = (word: Sprite, other: Shown) => (word.height + other.word.height) / 2

/** Ms until the hero's other words have left the place of a new one. */
function timeToRoom({ word, parent, pid }: Word): number {
  const { y } = parent.localToStage(word.x, word.y)
  let wait = 0
  for (const other of shown) {
    const above = y - other.y + risen(other)
    if (other.pid === pid && Math.abs(above) < room(word, other)) wait = Math.max(wait, (room(word, other) - above) / SPEED)
  }
  return wait
}

/** Px by which a word has to begin higher so that it covers none that shows. */
function liftOf(word: Sprite, x: number, y: number): number {
  const beside = shown.filter(other => Math.abs(other.x - x) < (word.width + other.word.width) / 2),
    above = beside.map(other => ({ height: y - other.y + other.lift + risen(other), room: room(word, other) }))
  above.sort((a, b) => a.height - b.height)
  return above.reduce((lift, { height, room }) => (Math.abs(height - lift) < room ? height + room : lift), 0)
}

function show({ word, parent, pid }: Word): void {
  const { x, y } = parent.localToStage(word.x, word.y),
    lift = liftOf(word, x, y)
  shown.push({ word: parent.addChild(word), pid, x, y, lift, since: battleClock.now })
  word.y -= lift
  word.zoom = FIRST_SIZE
  BattleTween.to(word, { zoom: 1 }, SPRING)
  BattleTween.to(word, { y: word.y - SPEED * LIFE, complete: () => remove(word) }, LIFE)
  BattleTween.to(word, { complete: () => BattleTween.to(word, { alpha: 0 }, FADE) }, LIFE - FADE)
}

function remove(word: Sprite): void {
  shown = shown.filter(other => other.word !== word)
  BattleTween.clearTarget(word)
  word.dispose()
}
