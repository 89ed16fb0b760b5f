import type { List } from '../../engine'
import { PopupMan, type Hears, type ScreenName, type Taps, type ViewOf } from '../../frame/PopupMan'
import type { MingGe } from '../../frame/data/Bag'
import type { OwnRune } from '../../frame/data/RuneBag'
import { GameCmd } from '../../frame/GameCmd'
import type { Food, Slot } from '../../protocol'
import type { feeding } from '../../ui/pieces'
import { Managers } from '../Managers'
import { GridFactory } from './grid/GridFactory'
import { MsgBoxMan } from './MsgBoxMan'

/** Something to eat: one unit of a stack, or a whole piece. */
export interface Morsel<T> {
  item: T
  /** What it is worth. */
  exp: number
  /** Whether it comes in stacks, which are named by their template. */
  isStack: boolean
  chosen: boolean
}

/** What there is to say. */
interface Sayings {
  full: string
  fullSure: string
  nothing: string
  waste: string
}

/**
 * The base of popups made with `feeding()`, in which something grows by eating others. What is chosen outlives all news
 * but those of the food itself.
 */
export abstract class FeedMan<S extends ScreenName, T extends OwnRune | MingGe> extends PopupMan<S> {
  protected abstract readonly type: T['type']
  protected abstract readonly sayings: Sayings
  protected idHex = ''
  protected slot: Partial<Slot> = {}
  /** What there is to eat, by the lists that show it. */
  private morsels: Morsel<T>[][] = []

  /** For subclasses: the one that eats; it may be gone. */
  protected abstract find(): T | undefined
  protected abstract get lists(): List<Morsel<OwnRune | MingGe>>[]
  protected abstract listFood(): Morsel<T>[][]
  /** Whether "一键放入" may take it. */
  protected abstract isPlain(item: T): boolean
  /** The same with so much more experience. */
  protected abstract grow(item: T, exp: number): T
  /** Its experience since the last level, and what the next one takes; nothing at the highest. */
  protected abstract progress(item: T): { exp: number; need: number } | undefined
  /** Whether it has more experience than it can use. */
  protected abstract isWasteful(item: T): boolean
  protected abstract nameOf(item: T): string
  protected abstract levelOf(item: T): number
  protected abstract compare(now: T, next: T): void
  protected abstract showFull(item: T): void
  protected abstract eat(pieces: string[], consume: { items: Food[] }): void

  override draw() {
    const { fields: ui } = this,
      item = this.find()
    if (!item) return this.closeUI()
    const isFull = !this.progress(item)
    GridFactory.addItemGrid(item, ui.boxCtn).mouseEnabled = false
    ui.labName.text = this.nameOf(item)
    ui.boxMain.visible = !isFull
    ui.boxMaxLv.visible = isFull
    this._ui.height = (isFull ? ui.boxMaxLv : ui.boxMain).height
    if (isFull) this.showFull(item)
    for (const [i, list] of this.lists.entries()) list.array = this.morsels[i]
    this.foresee()
  }

  protected open(idHex: string, heroIdHex?: string | null, pos?: number | null): void {
    this.idHex = idHex
    this.slot = heroIdHex ? { heroIdHex, pos: pos! } : {}
    this.collect()
    this.openUI()
    for (const list of this.lists) list.scrollTo(0)
  }

  /** Lists the food anew: nothing is chosen then. */
  protected collect(): void {
    this.morsels = this.listFood()
  }

  protected override hears(): Hears {
    const changed = ({ type }: { type: number }) => this.isOpen && type === this.type && this.collect()
    return {
      [GameCmd.ITEM_DELETE]: changed,
      [GameCmd.ITEM_CHANGE_NUM]: changed,
      // after a new connection
      [GameCmd.ITEM_INIT]: () => this.isOpen && this.collect(),
    }
  }

  protected override initUI() {
    for (const list of this.lists)
      list.clickHandler = (morsel, index) => {
        morsel.chosen = !morsel.chosen
        list.refresh(index)
        this.foresee()
      }
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.confirm(), btnQuick: () => this.quickSelect(), btnCancel: () => this.cancelSelect() } as unknown as Taps<S>
  }

  private get chosen(): Morsel<T>[] {
    return this.morsels.flat().filter(({ chosen }) => chosen)
  }

  /** What becomes of it with what is chosen. */
  private get next(): T {
    return this.grow(
      this.find()!,
      this.chosen.reduce((sum, { exp }) => sum + exp, 0),
    )
  }

  private foresee() {
    const { labLevel, progBar, labProg, btnCancel } = this.fields,
      { next } = this,
      { exp, need } = this.progress(next) ?? { exp: 1, need: 0 }
    labLevel.text = `等级：${this.levelOf(next)}级`
    progBar.value = need ? exp / need : 1
    labProg.text = need ? `${exp}/${need}` : 'max'
    btnCancel.visible = this.chosen.length > 0
    this.compare(this.find()!, next)
  }

  /** Adds just enough for one more level. */
  private quickSelect() {
    const goal = this.progress(this.next)
    if (!goal) return Managers.noticeMan.showNotice(this.sayings.full)
    let missing = goal.need - goal.exp
    for (const morsel of this.morsels.flat()) {
      if (missing <= 0) break
      if (morsel.chosen || !this.isPlain(morsel.item)) continue
      morsel.chosen = true
      missing -= morsel.exp
    }
    this.draw()
  }

  private cancelSelect() {
    this.collect()
    this.draw()
  }

  private confirm() {
    const { chosen, sayings } = this,
      item = this.find()
    if (!item || !this.progress(item)) return Managers.noticeMan.showNotice(sayings.fullSure)
    if (!chosen.length) return Managers.noticeMan.showNotice(sayings.nothing)
    // what is eaten meanwhile is chosen no more
    const question = () => this.chosen.length > 0 && this.isWasteful(this.next) && sayings.waste
    MsgBoxMan.askFirst(question, () => this.send())
  }

  /** Pieces by their ids, units by their template. */
  private send() {
    const { chosen } = this,
      units = new Map<number, number>()
    for (const { item, isStack } of chosen) if (isStack) units.set(item.tid, (units.get(item.tid) ?? 0) + 1)
    const items = [...units].sort(([a], [b]) => a - b).map(([tid, num]) => ({ tid: `${tid}`, type: this.type, num }))
    this.eat(
      chosen.flatMap(({ item, isStack }) => (isStack ? [] : item._idHex)),
      { items },
    )
  }

  private get fields() {
    return this._ui as unknown as ViewOf<ReturnType<typeof feeding>>
  }
}

/** The entries of a record: one for each unit of a stack. */
export function morselsOf<T extends OwnRune | MingGe>(item: T, exp: number, isStack: boolean): Morsel<T>[] {
  const unit = isStack ? { ...item, num: 1 } : item
  return Array.from({ length: isStack ? item.num : 1 }, () => ({ item: unit, exp, isStack, chosen: false }))
}
