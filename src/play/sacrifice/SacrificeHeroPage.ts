/*
 * Gathers up to 15 heroes for a sacrifice, by taps or by quick fill, and hands them to the
 * `SacrificeHero` popup. `HeroChoice` holds the entries and the selection, and reports changes to
 * `count`. `show` rebuilds the entries from the bag but carries the selection over, while `forget`
 * drops it.
 */
import type { ScreenView } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { type Choice, HeroChoice } from '../hero/HeroChoice'
import { HeroUtil } from '../hero/HeroUtil'
import { SacrificeHero } from './SacrificeHero'

const MOST = 15,
  FULL = `最多放入${MOST}个英雄`
/** From so many stars on the player chooses for himself. */
const DEAR = 5

/** The page on which heroes are given away. */
export class SacrificeHeroPage {
  private readonly choice: HeroChoice
  readonly taps = {
    btn0Quick: () => this.fillUp(),
    btn0Cancel: () => this.choice.choose([]),
    btn0Sacrifice: () => this.sacrifice(),
  }

  constructor(private readonly ui: ScreenView<'Sacrifice'>) {
    this.choice = new HeroChoice(ui.list0Hero, { full: FULL, changed: () => this.count() })
  }

  /** The weakest first, locked ones last. Who was chosen stays so. */
  show(): void {
    const { list0Camp, noAnythingBox, list0Hero } = this.ui,
      chosen = this.choice.chosen.map(({ heroData }) => heroData),
      heroes = HeroUtil.sort(GameData.getIns().bag.hero.list)
        .reverse()
        .map((heroData): Choice => ({ heroData, selected: false, lock: HeroUtil.checkLock(heroData) ? 1 : 0 }))
    // Heroes are matched by object identity. One that was locked after being chosen loses its
    // selection here.
    for (const entry of heroes) entry.selected = !entry.lock && chosen.includes(entry.heroData)
    // The sort is stable, so within the unlocked and the locked group the weakest still come
    // first.
    heroes.sort((a, b) => a.lock! - b.lock!)
    this.choice.show(heroes, MOST, list0Camp.selectedIndex)
    list0Hero.visible = list0Hero.array!.length > 0
    noAnythingBox.visible = !list0Hero.visible
  }

  forget(): void {
    this.choice.choose([])
  }

  private count() {
    const { lab0Num, lab0SelectNum } = this.ui
    // Locked heroes are left out of the total, since they cannot be given.
    lab0Num.text = this.choice.entries.filter(({ lock }) => !lock).length
    lab0SelectNum.text = `已放入英雄:${this.choice.chosen.length}/${MOST}`
  }

  /** Adds the weakest of the camp that nobody would miss. */
  private fillUp() {
    const { chosen } = this.choice,
      others = (this.ui.list0Hero.array as Choice[]).filter(
        ({ heroData, lock, selected }) => !lock && !selected && heroData!.baseTpl.star < DEAR && !HeroUtil.isNeeded(heroData!),
      )
    if (chosen.length === MOST) return Managers.noticeMan.showNotice(FULL)
    if (!others.length) return Managers.noticeMan.showNotice(`没有可快速放入的${DEAR}星以下英雄`)
    // Those already chosen come first, so the cut at 15 never drops them: with 13 chosen and 6
    // candidates, 2 are added.
    this.choice.choose([...chosen, ...others].slice(0, MOST))
  }

  private sacrifice() {
    const heroes = this.choice.chosen.map(({ heroData }) => heroData!)
    if (heroes.length) SacrificeHero.getIns().show(Object.fromEntries(heroes.map(hero => [hero.idHex!, hero])))
    else Managers.noticeMan.showNotice('请选择英雄')
  }
}
