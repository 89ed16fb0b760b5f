import { clock, type Label, type Sprite } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { DataMan } from '../../frame/DataMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { awaitNext } from '../common/awaitNext'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { activities, type Entry } from './entries'
import type { TopBtnId } from './TopBtnId'

/** From one button to the next, and how many stand in a row. */
const WIDE = 92,
  HIGH = 114,
  PER_ROW = 8
/** Left edge of the first button, and upper edge of the first row. */
const RIGHT = 656,
  TOP = 6
/** What the column must leave free at its lower end, for the buttons of the lower corner. */
const BELOW = 320
const FOLD_HIGH = 48
/** Size of a countdown, and how wide it may be: a longer one is written smaller. */
const CD_SIZE = 18,
  CD_ROOM = 86

const ids = Object.keys(activities).map(Number) as TopBtnId[],
  idsIn = (from: number, to: number) => ids.filter(id => id >= from && id < to)
/** Who stands where. */
const firstRow = idsIn(0, 200),
  secondRow = [...idsIn(200, 300), ...idsIn(1000, 2000)],
  column = idsIn(300, 1000)

/** Somebody holds a button on until a moment. */
interface Hold {
  id: TopBtnId
  owner: unknown
  end: number
  /** When its time is up: the moment, by the engine's clock, up to which a new one may follow. */
  over: number
  tick(ms: number, isEnd: boolean): void
}

/** Shows the activity buttons that somebody holds on: two kinds of them in rows, and the third in a column that folds. */
export class TopButtons {
  private owners = new Map<TopBtnId, Set<unknown>>()
  private holds: Hold[] = []
  /** What the player has chosen for the column. Until then it folds where a single one has no room for all. */
  private choice?: boolean
  private folded = false

  constructor(private ui: ScreenView<'MainCity'>) {
    ui.on('resize', this, this.arrange)
    RedDotMan.regDot(DotId.ACT_FOLD2, ui.dotFold2)
    for (const id of column) {
      const [, , dotId]: Entry = activities[id]
      if (dotId) RedDotMan.collect(DotId.ACT_FOLD2, dotId)
    }
  }

  hold(id: TopBtnId, owner: unknown, on: boolean) {
    const owners = this.owners.get(id) ?? new Set()
    if (owners.has(owner) === on) return
    this.owners.set(id, owners)
    if (on) owners.add(owner)
    else owners.delete(owner)
    this.arrange()
  }

  /** The countdown is that of whoever holds the button longest. */
  holdUntil(id: TopBtnId, owner: unknown, end: number, ended?: () => void) {
    const old = this.holds.find(hold => hold.id === id && hold.owner === owner),
      left = end - TimeUtil.getTimeStamp()
    if (old ? old.end === end && clock.now < old.over : left <= 0) return
    this.holds = this.holds.filter(hold => hold !== old)
    if (old) CdTimer.stop(old, old.tick)
    this.hold(id, owner, left > 0)
    this.showCdTime(id, '')
    if (left <= 0) {
      if (old?.end !== end) return
      ended?.()
      return DataMan.dataChanged()
    }
    const tick = (ms: number, isEnd: boolean) => {
      if (this.holds.every(hold => hold.id !== id || hold.end <= end))
        this.showCdTime(id, isEnd ? '' : TimeUtil.getLeftStr(ms).replace('小时', '时'))
      if (!isEnd) return
      // the owner asks again: by then he may have been told of a new time
      hold.over = awaitNext()
    }
    const hold = { id, owner, end, over: Infinity, tick }
    this.holds.push(hold)
    if (end < Infinity) CdTimer.start(left, hold, tick)
  }

  fold() {
    this.choice = !this.folded
    this.arrange()
  }

  /** The countdown below a button; without a text it has none. */
  showCdTime(id: TopBtnId, text: string) {
    const cd = this.button(id).getChildByName('cd')!,
      label = cd.getChildByName<Label>('lab')!
    cd.visible = !!text
    label.apply({ text, fontSize: CD_SIZE })
    if (label.textWidth > CD_ROOM) label.fontSize = Math.floor((CD_SIZE * CD_ROOM) / label.textWidth)
  }

  private button(id: TopBtnId): Sprite {
    return this.ui[activities[id][0]]
  }

  private arrange() {
    const isHeld = (id: TopBtnId) => !!this.owners.get(id)?.size,
      shown = (place: TopBtnId[]) => place.filter(isHeld).map(id => this.button(id))
    for (const id of ids) this.button(id).visible = isHeld(id)
    this.placeColumn(shown(column), this.placeRows(shown(secondRow), this.placeRows(shown(firstRow), TOP)))
    this.placeList()
  }

  /** Fills rows from the right; returns where the next ones start. */
  private placeRows(buttons: Sprite[], y: number): number {
    for (const [i, button] of buttons.entries()) button.pos(RIGHT - (i % PER_ROW) * WIDE, y + Math.floor(i / PER_ROW) * HIGH)
    return y + Math.ceil(buttons.length / PER_ROW) * HIGH
  }

  /** Fills the column from above, and further ones to its left where the screen ends. */
  private placeColumn(buttons: Sprite[], y: number) {
    const { imgBtnBg2, btnFold2, imgFold2, boxDotFold2, boxActivity } = this.ui,
      room = this.ui.height - boxActivity.y - y - BELOW - FOLD_HIGH,
      longest = Math.max(Math.floor(room / HIGH), Math.ceil(buttons.length / PER_ROW)),
      needed = Math.ceil(buttons.length / longest)
    this.folded = this.choice ?? needed > 1
    const columns = this.folded ? 1 : needed,
      rows = this.folded ? 0 : Math.ceil(buttons.length / columns),
      width = columns * WIDE + 4
    for (const [i, button] of buttons.entries()) {
      button.visible = !this.folded
      button.pos(RIGHT - Math.floor(i / rows) * WIDE, y + 10 + (i % rows) * HIGH)
    }
    imgBtnBg2.visible = btnFold2.visible = buttons.length > 0
    imgBtnBg2.apply({ x: RIGHT + WIDE + 2 - width, y, width, height: rows * HIGH + FOLD_HIGH + 22 })
    btnFold2.pos(RIGHT, y + 10 + rows * HIGH)
    imgFold2.rotation = this.folded ? 0 : 180
    boxDotFold2.visible = this.folded
  }

  /** The list drops from its button, as far as the screen allows. */
  private placeList() {
    const { btnLimitActEnter, boxLimitActEnter } = this.ui,
      left = btnLimitActEnter.x + (btnLimitActEnter.width - boxLimitActEnter.width) / 2
    boxLimitActEnter.pos(Math.min(RIGHT + WIDE - boxLimitActEnter.width, Math.max(2, left)), btnLimitActEnter.y + 90)
  }
}
