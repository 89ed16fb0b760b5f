import type { HeroData } from '../../frame/data/HeroData'
import { LaterMan } from '../LaterMan'

/** What a skill does, and with a hero when it opens or rises. */
export class SkillTipsMan extends LaterMan {
  static show(_skill: { tid: number; heroData?: HeroData }): void {
    LaterMan.getIns().openUI()
  }
}
