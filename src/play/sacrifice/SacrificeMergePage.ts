/*
 * Lists the heroes that can be made, puts the wanted one on the stage and lays out its price as a
 * row of slots. Choosing a hero drops what was put in and draws anew; that draw settles which of
 * the player's heroes to begin with, and the slots and the merge button then work on the cost
 * begun for it. The pickers for the base and for materials call back into the same draw, so the
 * page follows what they changed.
 */
import type { ScreenView } from '../../frame/BaseMan'
import { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { holdChanged } from '../common/holdBack'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { HeroMaterialMan } from '../hero/HeroMaterialMan'
import { HeroStage } from '../hero/HeroStage'
import { raising } from '../hero/raising'
import { StarCost, type StarSlot } from '../hero/StarCost'
import { merging } from './merging'

/** The page on which heroes are made of others. */
export class SacrificeMergePage {
  private readonly stage: HeroStage
  /** Whom the player wants. */
  private wanted?: Row<'HERO'>
  /** What is put in, once there is a hero to begin with. */
  private cost?: StarCost
  readonly taps = { btn2Merge: () => this.merge() }

  constructor(private readonly ui: ScreenView<'Sacrifice'>) {
    this.stage = new HeroStage(ui)
    ui.list2MergeHero.clickHandler = ({ row }) => this.choose(row)
    ui.listMergeCost.clickHandler = (_, index) => this.openSlot(index)
  }

  /** Shows a hero that the player was led to. */
  lead(tid: number): void {
    // An id without a row empties the wish and draws nothing; the next draw then falls back to the
    // first hero of the list.
    this.choose(TplMan.getTplInfo(TplName.HERO, tid) ?? undefined)
  }

  /**
   * The wanted hero stays, so the next visit shows it again, but with a cost begun afresh.
   */
  forget(): void {
    this.cost = undefined
  }

  /** What can be made now comes first. */
  show(): void {
    // Camp 0 lets heroes of every camp through. One that can be made stands before one that can't,
    // whatever their stars; among equals fewer stars come first, then the smaller id.
    const { list2Camp, list2MergeHero, noAnythingBox } = this.ui,
      camp = list2Camp.selectedIndex,
      makeable = merging.getMakeable(),
      ids = makeable.map(({ id }) => id),
      heroes = TplMan.getTplInfo(TplName.HERO, null, { canMerge: 1 })!
        .filter(row => !camp || row.camp === camp)
        .map(row => ({ row, dot: ids.includes(row.id) }))
        .sort((a, b) => Number(b.dot) - Number(a.dot) || a.row.star - b.row.star || a.row.id - b.row.id)
    list2MergeHero.array = heroes
    // Fills in when nobody is wanted yet, so a change of camp keeps the wanted hero on the stage.
    // If the new list lacks it, the index below is -1 and no cell is marked.
    this.wanted ??= heroes[0]?.row
    list2MergeHero.selectedIndex = heroes.findIndex(({ row }) => row === this.wanted)
    noAnythingBox.visible = !heroes.length
    // Dot 0 stands for all camps together. The makeable heroes are not filtered by the chosen
    // camp, so the dots of the other camps stay right.
    for (const i of [0, 1, 2, 3, 4, 5] as const) this.ui[`dotCamp${i}`].visible = makeable.some(row => !i || row.camp === i)
    if (this.wanted) this.showWanted(this.wanted)
  }

  private choose(row?: Row<'HERO'>) {
    this.wanted = row
    this.cost = undefined
    if (row) this.show()
  }

  /**
   * The cost has to be settled before the button and the slots read it. It survives a redraw while
   * its hero is still among the bases, which keeps the materials put in; without any base it ends
   * up undefined.
   */
  private showWanted(row: Row<'HERO'>) {
    const { listMergeCost, dot2Merge, btn2Merge } = this.ui,
      bases = merging.getBases(row)
    // the hero to begin with may have gone, or have its star already
    if (!this.cost || !bases.includes(this.cost.hero)) this.cost = bases[0] && raising.begin(bases[0])
    this.stage.show(new HeroData({ tid: row.id }), 26)
    dot2Merge.visible = merging.canMake(row)
    holdChanged(this.cost?.hero, btn2Merge)
    listMergeCost.array = this.slots(row, bases.length)
  }

  /**
   * Without a base, a blank hero of the star before stands in, so the price can still be shown,
   * with 0 selected in the first slot.
   */
  private slots({ preStarId }: Row<'HERO'>, canSelectNum: number): StarSlot[] {
    const cost = this.cost ?? new StarCost(new HeroData({ tid: preStarId })),
      { cost2, cost3 } = cost.hero.baseTpl,
      base = { type: ItemType.HERO, tid: preStarId, num: 1, baseTpl: cost.hero.baseTpl }
    return [
      { costStr: '', costItem: base, selectedNum: this.cost ? 1 : 0, canSelectNum },
      ...cost.slots,
      ...ItemUtil.splitStr2Arr(`${cost2}#${cost3}`).map(costItem => ({ costStr: '', costItem })),
    ]
  }

  /** The hero to begin with, then its materials; what is a prop, or can't be put in yet, leads to its sources. */
  private openSlot(index: number) {
    const { cost } = this,
      { type, tid } = this.ui.listMergeCost.array![index].costItem
    // Follows the order in which the slots were laid out. With two material slots, index 1 and 2
    // open slots 0 and 1 of the cost, and from index 3 on come the props.
    if (index === 0) this.chooseBase()
    else if (cost && index <= cost.slots.length) raising.openSlot(cost, index - 1, () => this.show())
    else PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
  }

  private chooseBase() {
    const row = this.wanted!,
      bases = merging.getBases(row),
      materials = bases.map(heroData => ({ heroData, selected: heroData === this.cost?.hero }))
    HeroMaterialMan.getIns().show(
      materials,
      row.preStarId,
      1,
      ([idHex]) => {
        // Confirming the same hero, or none, leaves the cost and its materials alone; another hero
        // begins a new one.
        const hero = bases.find(base => base.idHex === idHex)
        if (hero && hero !== this.cost?.hero) this.cost = raising.begin(hero)
        this.show()
      },
      false,
      false,
    )
  }

  /**
   * With no hero to begin with, the button opens the choice of one instead.
   */
  private merge() {
    if (this.cost) raising.ask(this.cost)
    else this.openSlot(0)
  }
}
