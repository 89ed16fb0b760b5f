import { Image, type Sprite } from '../../engine'

const DOT = 'redDot'

/** Who holds each dot on, and the pictures that show it. */
const holders = new Map<number, Set<unknown>>()
const pictures = new Map<number, Set<Sprite>>()
/** What each picture shows, and the entries that are on with a dot. */
const shown = new WeakMap<Sprite, number>()
const entries = new Map<number, Set<number>>()

/** The one place that knows which red dots are on: features set them, entries show them, and neither knows the other. */
export const RedDotMan = {
  /** From now on the picture shows the dot, which may have been on before the picture was there, and no other one: cells are reused. */
  regDot(dotId: number, sprite: Sprite): void {
    of(pictures, shown.get(sprite) ?? dotId).delete(sprite)
    shown.set(sprite, dotId)
    of(pictures, dotId).add(sprite)
    sprite.visible = RedDotMan.isOn(dotId)
  },

  /**
   * A dot is on while any of its owners holds it on. An owner is whoever sets it: a manager, or, for an entry
   * that collects its tabs, the id of the tab's own dot.
   */
  setDot(dotId: number, owner: unknown, on: boolean): void {
    const owners = of(holders, dotId),
      was = RedDotMan.isOn(dotId)
    if (on) owners.add(owner)
    else owners.delete(owner)
    if (RedDotMan.isOn(dotId) === was) return
    for (const sprite of of(pictures, dotId)) sprite.visible = !was
    for (const entry of of(entries, dotId)) RedDotMan.setDot(entry, dotId, !was)
  },

  isOn: (dotId: number): boolean => of(holders, dotId).size > 0,

  /** From now on an entry is on while this dot is. */
  collect(entry: number, dotId: number): void {
    of(entries, dotId).add(entry)
    RedDotMan.setDot(entry, dotId, RedDotMan.isOn(dotId))
  },

  /** For boxes without an id: whoever fills the box says each time whether it has a dot. */
  addDot(box: Sprite): void {
    if (!box.getChildByName(DOT)) box.addChild(new Image('img/baseUI/dian0.png')).apply({ name: DOT, right: -4, top: -4 })
  },

  removeDot(box: Sprite): void {
    box.getChildByName(DOT)?.dispose()
  },
}

function of<T>(sets: Map<number, Set<T>>, dotId: number): Set<T> {
  const set = sets.get(dotId) ?? new Set()
  sets.set(dotId, set)
  return set
}
