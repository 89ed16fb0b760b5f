import type { List } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { Managers } from '../Managers'
import type { PropUnit } from './HeroMaterialMan'
import { HeroUtil } from './HeroUtil'

/** A hero or what stands for one. `lock` 1 keeps it from being chosen. */
export interface Choice {
  heroData?: HeroData
  propData?: PropUnit
  selected: boolean
  lock?: 0 | 1
}

interface Rules {
  /** Hears of every change. */
  changed(): void
  /** What is told when no more fit. Without it a new choice takes the place of the old one. */
  full?: string
  /** A tap on the chosen one leaves it chosen. */
  keeps?: boolean
  /** What the plus sign does, where one stands among them. */
  more?(): void
}

/** Lets the player choose among his heroes in a grid: a tap takes one in or out, and tells why another one is locked. */
export class HeroChoice {
  private most = 1
  entries: Choice[] = []

  constructor(
    private readonly list: List<Choice | null>,
    private readonly rules: Rules,
  ) {
    list.clickHandler = entry => (entry ? this.tap(entry) : this.rules.more?.())
  }

  /** Null shows a plus sign. Of a camp, or 0 for all: those of others stay chosen. */
  show(entries: (Choice | null)[], most = 1, camp = 0): void {
    this.entries = entries.filter(entry => entry !== null)
    this.most = most
    this.list.array = camp ? this.entries.filter(({ heroData }) => heroData?.baseTpl.camp === camp) : entries
    this.rules.changed()
  }

  get chosen(): Choice[] {
    return this.entries.filter(({ selected }) => selected)
  }

  /** Chooses these and nobody else. */
  choose(chosen: Choice[]): void {
    for (const entry of this.entries) entry.selected = chosen.includes(entry)
    this.list.refresh()
    this.rules.changed()
  }

  private tap(entry: Choice) {
    const { chosen, most } = this
    if (entry.selected && this.rules.keeps) return
    if (entry.selected) this.choose(chosen.filter(other => other !== entry))
    else if (entry.lock) HeroUtil.checkLock(entry.heroData!, true)
    else if (!this.rules.full) this.choose([entry])
    else if (chosen.length < most) this.choose([...chosen, entry])
    else Managers.noticeMan.showNotice(this.rules.full)
  }
}
