import type { List, Sprite, Tab } from '../../engine'
import type { Row } from '../../protocol/tables'
import { ForgeData } from './ForgeData'
import type { Product } from './ForgeZbCell'

/** The choice that both modes for equipment share: a part, and a piece of it to make. */
export class ForgeParts {
  /** What is to be made. */
  product?: Row<'EQUIP'>

  /** @param chosen hears of every other choice */
  constructor(
    private readonly tabs: Tab,
    private readonly list: List<Product>,
    private readonly dots: Sprite[],
    private readonly isRefine: number,
    private readonly chosen: () => void,
  ) {
    tabs.selectHandler = () => this.choosePart()
    list.clickHandler = ({ row }) => this.choose(row)
  }

  /** Begins with the weapons. */
  open(): void {
    this.tabs.turnTo(0)
  }

  draw(): void {
    this.list.array = this.products
    this.list.selectedIndex = this.products.findIndex(({ row }) => row === this.product)
    for (const [i, dot] of this.dots.entries()) dot.visible = ForgeData.canMake(i + 1, this.isRefine)
  }

  private get products(): Product[] {
    return ForgeData.getProducts(this.tabs.selectedIndex + 1, this.isRefine).map(row => ({ row, isReady: ForgeData.getMost(row) > 0 }))
  }

  /** The first piece that can be made is proposed. */
  private choosePart() {
    const { products } = this
    this.choose((products.find(({ isReady }) => isReady) ?? products[0])?.row)
  }

  private choose(product?: Row<'EQUIP'>) {
    this.product = product
    this.chosen()
  }
}
