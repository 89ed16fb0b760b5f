import type { Hears } from '../../frame/BaseMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'
import { ForgeMsg } from '../../protocol'
import { HeroUtil } from '../hero/HeroUtil'
import { CampRollMan } from './CampRollMan'

/** Changes the mark of a piece to that of another camp. */
export class EquipRecastMan extends CampRollMan<'EquipRecast'> {
  static readonly getIns = single(() => new EquipRecastMan('EquipRecast'))
  protected override readonly kind = 1

  /** A warning: who would wear the piece as it is. */
  override draw() {
    super.draw()
    const { imgCurCamp, listHero, imgNone } = this._ui
    imgCurCamp.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `camp${this.equip.campMark}.png`)
    listHero.array = this.keen(this.equip)
    imgNone.visible = !listHero.array.length
  }

  protected override get cost(): string {
    return this.equip.baseTpl.recastCost
  }

  protected override hears(): Hears {
    return { ...super.hears(), [ForgeMsg.EQUIP_RECAST_REC]: body => this.finish(body) }
  }

  protected override taps() {
    return this.rolls('btnRecast', ForgeMsg.EQUIP_RECAST_REQ)
  }

  /** The heroes of its camp to whom it is worth more than what they wear. */
  private keen(equip: Equip) {
    const { type } = equip.baseTpl
    return HeroUtil.sort(this.data.bag.hero.list).filter(hero => {
      const worn = hero.equipDic[type],
        score = worn ? HeroUtil.getEquipScore(worn, hero) : 0
      return hero.baseTpl.camp === equip.campMark && hero.idHex !== this.heroIdHex && HeroUtil.getEquipScore(equip, hero) > score
    })
  }
}
