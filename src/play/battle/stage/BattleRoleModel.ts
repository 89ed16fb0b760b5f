import { animAddress, loader, RoleModel } from '../../../engine'
import type { FigureInfo, PartInfo } from '../../../protocol/assets'
import { battleClock } from './BattleClock'

/** Figures are drawn for the screens of the heroes; on the battlefield they stand at this scale. */
const SCALE = 0.38
/** As good as still: a figure's rate can't be 0. */
const STILL = 1e-9

/** The figure of a hero on the battlefield. Its own rate comes on top of the battle's. */
export class BattleRoleModel extends RoleModel {
  /** The rate to go on with; none while it is not paused. */
  private restRate?: number

  constructor() {
    super(battleClock)
    this.scale(SCALE)
  }

  /** How high its head reaches, hair and crown included; 0 while its picture is not there. */
  get headHeight(): number {
    const parts = loader.get<FigureInfo>(animAddress(this.skin))?.parts ?? []
    const height = ({ joint, parent }: PartInfo): number => {
      const carrier = parts.find(({ name }) => name === parent)
      return (carrier ? height(carrier) : 0) - joint[1]
    }
    const heads = parts.filter(({ name, cut }) => cut && /^(head|hair)/.test(name))
    return Math.max(0, ...heads.map(part => height(part) - part.cut![5])) * SCALE
  }

  /** Holds the figure alone, while the battle goes on. */
  pause() {
    this.restRate ??= this.playRate
    this.playRate = STILL
  }

  resume() {
    this.playRate = this.restRate ?? this.playRate
    this.restRate = undefined
  }
}
