import { type Image, stage } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { GridFactory } from '../common/grid/GridFactory'

/** Who keeps the line-up that the fields show. */
interface Board {
  takeOffHero(hero: HeroData): void
  moveHero(from: number, to: number): void
}

/** The size of an icon that leaves its place. */
const ICON = 120
/** Where such an icon lies over a field, a cell or a button, seen from the stage. */
export const iconPlace = (place: { width: number; height: number; localToStage(x: number, y: number): { x: number; y: number } }) =>
  place.localToStage((place.width - ICON) / 2, (place.height - ICON) / 2)

/** One of the nine fields of a line-up. A tap sends its hero away; a drag brings him to another field. */
export class PositionGrid {
  /** Whose hero is under the finger. */
  private static dragData?: PositionGrid
  heroData?: HeroData
  private _lock = false

  /** @param pos 1 to 9 */
  constructor(
    private readonly field: Image,
    readonly pos: number,
    private readonly board: Board,
  ) {
    field.on('click', this, this.takeOff).on('drag', this, this.lift).on('release', this, this.take)
  }

  /** Nobody stands where the formation leaves no room. */
  set lock(lock: boolean) {
    this._lock = lock
    this.field.skin = lock ? 'img/grid/bg_Position.png' : 'img/grid/bg_qua0.png'
  }

  updateInfo(hero?: HeroData): void {
    this.heroData = hero
    if (hero) GridFactory.addItemGrid(hero, this.field).apply({ mouseEnabled: false, visible: PositionGrid.dragData !== this })
    else GridFactory.removeGrid(this.field)
  }

  /** Where an icon flies that comes or goes. */
  getPos(): { x: number; y: number } {
    return iconPlace(this.field)
  }

  private takeOff() {
    if (this.heroData) this.board.takeOffHero(this.heroData)
  }

  /** The icon stays in its field, unseen, while another one follows the finger. */
  private lift() {
    if (!this.heroData) return
    const { x, y } = this.getPos(),
      icon = GridFactory.getItemGrid(this.heroData).pos(x, y)
    PositionGrid.dragData = this
    this.updateInfo(this.heroData)
    stage.input.drag(icon, () => {
      icon.dispose()
      PositionGrid.dragData = undefined
      this.updateInfo(this.heroData)
    })
  }

  /** A hero was dropped here. */
  private take() {
    const from = PositionGrid.dragData
    if (from && from !== this && !this._lock) this.board.moveHero(from.pos, this.pos)
  }
}
