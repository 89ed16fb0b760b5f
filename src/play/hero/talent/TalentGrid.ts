/*
 * Fits the general hero slot to talents. A tap leads to the popup for raising when the slot is
 * filled and to the one for learning when it is empty, with the same position and hero for both.
 * The name, level and plus sign are drawn on top of what the base class fills in.
 */
import type { Sprite } from '../../../engine'
import type { HeroData } from '../../../frame/data/HeroData'
import { GridFactory } from '../../common/grid/GridFactory'
import type { ItemGrid } from '../../common/grid/ItemGrid'
import { HeroSlot } from '../HeroSlot'
import { TalentLearnMan } from './TalentLearnMan'
import { TalentUpMan } from './TalentUpMan'

/**
 * Derived from HeroData, so it follows any change of the entries there.
 */
type Talent = HeroData['talentDic'][number]

/** A slot for a talent, whose icon is that of a skill. */
export class TalentGrid extends HeroSlot<Talent> {
  protected override get worn(): Talent | undefined {
    return this.dataSource.heroData.talentDic[this.dataSource.pos]
  }

  /** The page has dots of its own. */
  protected override get hasBetter(): boolean {
    return false
  }

  protected override addIcon({ tid }: Talent, box: Sprite): ItemGrid {
    return GridFactory.addSkillGrid({ tid }, box)
  }

  protected override lead(worn?: Talent): void {
    const { pos, heroData } = this.dataSource
    ;(worn ? TalentUpMan : TalentLearnMan).getIns().show(pos, heroData)
  }

  protected override fill(): void {
    super.fill()
    const { worn } = this
    // Plus sign and level badge exclude each other, and an empty slot gets empty texts so that
    // nothing remains of a talent that was forgotten.
    this.set('imgAdd', { visible: !worn })
    this.set('imgLv', { visible: !!worn })
    this.set('labLv', { text: `${worn?.tpl?.level ?? ''}` })
    this.set('labName', { text: worn?.tpl?.name ?? '' })
  }
}
