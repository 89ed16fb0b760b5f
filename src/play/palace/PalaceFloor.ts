import { build, clock, type Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { PalaceCell, PalaceRun } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { cellsOf, type MapStyle, palaceMaps } from '../../ui/palace/map'
import { UIRole } from '../common/UIRole'
import type { PalaceTile } from './PalaceTile'

/** The feet of who stands on a tile, below its middle. */
const FEET = 82
const TEAM_SIZE = 0.4
const HOP_MS = 420,
  HOP_HEIGHT = 60

/** One of the three maps, with the player's figure on it. */
export class PalaceFloor {
  private readonly places: ReturnType<typeof cellsOf>
  private readonly tiles: PalaceTile[]
  private readonly team: Sprite
  private run?: PalaceRun
  /** Who the figure is, and where it stands. */
  private avatarId = 0
  private at = -1

  constructor(box: Sprite, style: MapStyle, tap: (cell: PalaceCell) => void) {
    const map = box.addChild(build(palaceMaps.child[style - 1])),
      part = <P extends Sprite>(name: string) => map.getChildByName<P>(name)!
    this.places = cellsOf(style)
    this.tiles = this.places.map(({ name }) => part<PalaceTile>(name))
    this.team = part('team')
    for (const tile of this.tiles) tile.liftSign(part('signs'))
    for (const [x, { name }] of this.places.entries()) part(`${name}EventBox`).on('click', this, () => tap(this.run!.cells[x]))
  }

  /** Where a cell stands, from the upper edge of the map. */
  heightOf(x: number): number {
    return this.places[x].y
  }

  /** Draws anew only what has changed: figures would begin again. */
  draw(run: PalaceRun): void {
    const { avatarId } = GameData.getIns().master.profile,
      isNew = run.level !== this.run?.level || run.endTime !== this.run.endTime || avatarId !== this.avatarId
    this.avatarId = avatarId
    // a copy: its manager changes the run as the server says
    this.run = { ...run }
    // it would hide the entrance, which waits for a tap
    this.team.visible = run.difficulty > 0
    for (const [x, tile] of this.tiles.entries()) if (tile.dataSource !== run.cells[x]) tile.dataSource = run.cells[x]
    if (isNew) this.enter(run.at)
    else if (run.at !== this.at) this.hop(run.at)
  }

  private enter(x: number) {
    const avatar = TplMan.getTplInfo(TplName.AVATAR, this.avatarId)
    this.at = x
    clock.stopTween(this.team)
    if (avatar) UIRole.addAvatar(avatar, this.team, TEAM_SIZE)
    this.team.pos(this.places[x].x, this.places[x].y + FEET)
  }

  private hop(x: number) {
    const [figure] = this.team.children,
      { x: left, y } = this.places[x]
    this.at = x
    clock.tween(this.team, { x: left, y: y + FEET }, HOP_MS)
    if (figure) clock.tween(figure, { y: -HOP_HEIGHT }, HOP_MS / 2, () => clock.tween(figure, { y: 0 }, HOP_MS / 2))
  }
}
