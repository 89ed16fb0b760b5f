import { Sprite } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { ProgBar } from '../../../uiScript/ProgBar'
import { BattleTween } from './BattleTween'

/** Ms for which the white bar waits, and then follows. */
const LAG = 300

/** The health of a hero: what is lost stays white for a moment. */
export class BattleHpBar extends Sprite {
  private bar!: ProgBar
  private lagging!: ProgBar
  private _scaleHP = -1
  private _scaleHP1 = -1

  init(team = 1) {
    this.addPart('hp_bg.png', { width: 72, height: 9, sizeGrid: '0,14,0,9' })
    const inside = { x: 2, y: 2, width: 64, height: 5, sizeGrid: '0,9,0,6' }
    this.lagging = this.addPart('hp_white.png', inside)
    this.bar = this.addPart(team === 1 ? 'hp_green.png' : 'hp_red.png', inside)
  }

  /** The share of the health that is left. */
  get scaleHP(): number {
    return this._scaleHP
  }
  set scaleHP(value: number) {
    if (value === this._scaleHP) return
    this._scaleHP = value
    fill(this.bar, value)
  }

  /** The share that the white bar still shows. */
  get scaleHP1(): number {
    return this._scaleHP1
  }
  set scaleHP1(value: number) {
    if (value === this._scaleHP1) return
    this._scaleHP1 = value
    fill(this.lagging, value)
  }

  changeHP(hpCur: number, hpMax: number) {
    const share = hpMax > 0 ? hpCur / hpMax : 0
    BattleTween.clearTarget(this)
    if (this.scaleHP <= share) this.scaleHP1 = share
    else BattleTween.to(this, { complete: () => BattleTween.to(this, { scaleHP1: share }, LAG) }, LAG)
    this.scaleHP = share
  }

  private addPart(name: string, look: object): ProgBar {
    return this.addChild(new ProgBar(ResMan.getUrl(ResType.IMAGE_BASEUI, name))).apply(look)
  }
}

function fill(bar: ProgBar, share: number) {
  bar.value = share
  bar.visible = share > 0
}
