import { type List, rewind } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BagMsg, ForgeMsg, HeroMsg, ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { BagZBplchushouMan } from '../equip/BagZBplchushouMan'
import { ItemTips, Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { type BagItem, isReady } from './BagCell'
import type { FairyKind } from './BagFairyFargCell'
import { equipSort, fairySort, fragSort, mingGeSort, propSort, runeSort } from './orders'

/** What the tabs show. */
const tabs: number[] = [ItemType.PROP, ItemType.EQUIP, ItemType.FRAGMENT, ItemType.RUNE, ItemType.MING_GE, ItemType.FAIRY]
/** The last page of the fairies; those before it show all, and the fairies of type 1 and 2. */
const FRAGMENTS = 3

/** Keeps the player's items, and shows them. */
export class BagMan extends BaseMan<'Bag'> {
  /** The kind that was shown last. */
  private _itemType: number = ItemType.HERO
  private _showFairyMaxLvs?: FairyKind[]
  /** Fairies of which the player has all fragments, and those among them that he has not looked at yet. */
  private complete = new Set<number>()
  private unseen = new Set<number>()

  constructor() {
    super('Bag')
  }

  /** Opens on what there is of a kind. */
  openByType(itemType: number): void {
    this._itemType = itemType
    this.openUI()
  }

  /** Some messages tell of pieces in the bag and of worn ones alike: those that name a hero are left to the heroes. */
  protected override hears(): Hears {
    const { bag } = this.data
    return {
      [BagMsg.EQUIP_INIT_REC]: ({ data }) => bag.init(ItemType.EQUIP, data),
      [BagMsg.EQUIP_NEW_REC]: ({ list }) => bag.addNew(ItemType.EQUIP, list),
      // wallet and bag tell of a sale themselves
      [BagMsg.EQUIP_SELL_REC]: () => {},
      [ForgeMsg.EQUIP_RECAST_REC]: body => body.result || body.heroIdHex || bag.equip.equipRecast(body),
      [ForgeMsg.EQUIP_MARK_REC]: body => body.result || body.heroIdHex || bag.equip.equipMark(body),
      [BagMsg.PROP_INIT_REC]: ({ data }) => bag.init(ItemType.PROP, data),
      [BagMsg.PROP_NEW_REC]: ({ list }) => bag.addNew(ItemType.PROP, list),
      [BagMsg.FRAGMENT_INIT_REC]: ({ data }) => bag.init(ItemType.FRAGMENT, data),
      [BagMsg.FRAGMENT_NEW_REC]: ({ list }) => bag.addNew(ItemType.FRAGMENT, list),
      [BagMsg.RUNE_INIT_REC]: runes => bag.init(ItemType.RUNE, runes),
      [BagMsg.RUNE_NEW_REC]: ({ list }) => bag.addNew(ItemType.RUNE, list),
      [HeroMsg.RUNE_TUPO_REC]: body => body.heroIdHex || bag.rune.runeTupo(body),
      [HeroMsg.RUNE_LEVEL_UP_REC]: body => body.heroIdHex || bag.rune.runeLevelUp(body),
      [BagMsg.MING_GE_INIT_REC]: ({ data }) => bag.init(ItemType.MING_GE, data),
      [BagMsg.MING_GE_NEW_REC]: ({ list }) => bag.addNew(ItemType.MING_GE, list),
      [BagMsg.FAIRYFRAG_INIT_REC]: ({ data }) => bag.init(ItemType.FAIRYFRAG, data),
      [BagMsg.FAIRYFRAG_NEW_REC]: ({ list }) => bag.addNew(ItemType.FAIRYFRAG, list),
      [BagMsg.FAIRY_INIT_REC]: ({ data }) => bag.init(ItemType.FAIRY, data),
      [BagMsg.FAIRY_NEW_REC]: ({ list }) => bag.addNew(ItemType.FAIRY, list),
      [HeroMsg.FAIRY_LEVELUP_REC]: ({ heroIdHex, fairy }) => heroIdHex || (fairy && bag.fairy.change(fairy)),
      [BagMsg.CHANGE_NUM_REC]: ({ type, changes }) => bag.changeNum(type, changes),
      [BagMsg.DELETE_REC]: ({ type, _idHexList }) => bag.delete(type, _idHexList),
    }
  }

  override draw() {
    const { bag } = this.data,
      { listProp, listEquip, listFrag, listRune, listMingGe } = this._ui
    if (this._itemType === ItemType.PROP) listProp.array = bag.prop.list.toSorted(propSort)
    if (this._itemType === ItemType.EQUIP) listEquip.array = bag.equip.list.toSorted(equipSort)
    if (this._itemType === ItemType.FRAGMENT) listFrag.array = bag.fragment.list.toSorted(fragSort)
    if (this._itemType === ItemType.RUNE) listRune.array = bag.rune.list.toSorted(runeSort)
    if (this._itemType === ItemType.MING_GE) listMingGe.array = bag.mingGe.list.toSorted(mingGeSort)
    if (this._itemType === ItemType.FAIRY) this.drawFairies()
  }

  protected override tell() {
    const { prop, fragment } = this.data.bag
    this.setTabDot(DotId.BAG_PROP_TAB, prop.list.some(isReady))
    this.setTabDot(DotId.BAG_FRAG_TAB, fragment.list.some(isReady))
    this.checkFairies()
  }

  protected override initUI() {
    const { tabType, tabFairy, dotProp, dotFrag, dotFairy } = this._ui
    tabType.selectHandler = index => this.typeSelect(index)
    tabFairy.selectHandler = () => this.showTop()
    RedDotMan.regDot(DotId.BAG_PROP_TAB, dotProp)
    RedDotMan.regDot(DotId.BAG_FRAG_TAB, dotFrag)
    RedDotMan.regDot(DotId.BAG_FAIRY_TAB, dotFairy)
    for (const list of this.lists) list.clickHandler = item => this.open(item)
  }

  protected override taps(): Taps<'Bag'> {
    return { btnEquSell: () => BagZBplchushouMan.getIns().show() }
  }

  protected override afterOpen() {
    const { tabType, tabFairy } = this._ui
    Managers.bottomBarMan.selectEnter(2)
    tabFairy.selectedIndex = 0
    tabType.turnTo(Math.max(0, tabs.indexOf(this._itemType === ItemType.FAIRYFRAG ? ItemType.FAIRY : this._itemType)))
  }

  /** The grids of the tabs, in their order; the last one is that of the fairies. */
  private get lists(): List<BagItem>[] {
    const { listProp, listEquip, listFrag, listRune, listMingGe, listFairy } = this._ui
    return [listProp, listEquip, listFrag, listRune, listMingGe, listFairy]
  }

  private typeSelect(index: number) {
    this._itemType = tabs[index]
    for (const [i, list] of this.lists.entries()) list.visible = i === index
    this._ui.btnEquSell.visible = this._itemType === ItemType.EQUIP
    this._ui.boxFairy.visible = this._itemType === ItemType.FAIRY
    this.showTop()
  }

  /** Something else was chosen: it shows from its beginning on. */
  private showTop() {
    rewind(this._ui)
    Screens.drawLater(this)
  }

  private open(item: BagItem) {
    ItemTips[item.type]?.(item, 0)
  }

  private drawFairies() {
    const { tabFairy, listFairy, boxFairyFarg, listFairyFarg } = this._ui,
      { fairy, fairyFrag } = this.data.bag,
      kind = tabFairy.selectedIndex
    listFairy.visible = kind !== FRAGMENTS
    boxFairyFarg.visible = kind === FRAGMENTS
    this.checkFairies(true)
    if (kind === FRAGMENTS) listFairyFarg.array = this._showFairyMaxLvs ??= kindsOf(TplMan.getTplInfo(TplName.FAIRY) ?? [])
    else
      listFairy.array = (kind ? fairy.list.filter(({ baseTpl }) => baseTpl.type === kind) : [...fairyFrag.list, ...fairy.list]).sort(
        fairySort,
      )
  }

  /** Whether the player has all fragments of a fairy. */
  isFairyFragOK(fairyId: number): boolean {
    return this.complete.has(fairyId)
  }

  /** Lights the dot for fairies that can be made since the player last looked at them. */
  private checkFairies(isSeen = false) {
    const ids = new Set(this.data.bag.fairyFrag.list.map(({ baseTpl }) => baseTpl.fairyId)),
      complete = new Set([...ids].filter(id => ItemUtil.checkEnough(TplMan.getTplInfo(TplName.FAIRY, id)?.make)))
    this.unseen = new Set([...complete].filter(id => !isSeen && (this.unseen.has(id) || !this.complete.has(id))))
    this.complete = complete
    this.setTabDot(DotId.BAG_FAIRY_TAB, this.unseen.size > 0)
  }

  /** The way into the bag has a dot while any of its tabs has. */
  private setTabDot(tab: number, on: boolean) {
    RedDotMan.setDot(tab, this, on)
    RedDotMan.setDot(DotId.BAG_ENTER, tab, on)
  }
}

/** Rows of one fairy follow one another. */
function kindsOf(rows: Row<'FAIRY'>[]): FairyKind[] {
  const kinds: FairyKind[] = []
  for (const row of rows) {
    const last = kinds.at(-1)
    if (last?.tpl.protoId === row.protoId) last.maxTpl = row
    else kinds.push({ id: row.id, tpl: row, maxTpl: row })
  }
  return kinds
}
