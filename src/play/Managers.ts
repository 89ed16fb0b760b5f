import type { Screen } from '../frame/Screens'
import type { Item } from '../frame/util/TplQuery'
import type { features, popups } from './features'

type Registry = typeof features
/** Those that have a screen. */
export type Feature = { [K in keyof Registry]: InstanceType<Registry[K]> extends Screen ? K : never }[keyof Registry]

/** Every feature by its name. Filled once at the start, by the registry: this file knows no feature, so that all may know it. */
export const Managers = {} as { readonly [K in keyof Registry]: InstanceType<Registry[K]> } & {
  /** Builds all managers, in the order of the registry, but for the first ones that are there already. */
  init(first?: Record<string, object>): void
}

/** What opens for an item, by its `ItemType`. `from`: 0 it lies in the bag, 2 it is only looked at, 3 a synthesis may give it. So icons know no popup. */
export const ItemTips: Record<number, ((item: Item, from: number) => void) | undefined> = {}

/** The classes of popups that are built when they are first needed, for those who lead there from anywhere. */
export const Popups = {} as typeof popups
