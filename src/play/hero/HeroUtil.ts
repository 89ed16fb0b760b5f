import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Equip } from '../../frame/util/EquipParser'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { PositionStore } from '../position/PositionStore'
import { heroAttr } from './heroAttr'
import { heroChecks } from './heroChecks'
import { heroLocks } from './heroLocks'

/** Everything that can be asked about heroes: what one is worth, what would improve it, whether it may be given away. */
export const HeroUtil = {
  ...heroAttr,
  ...heroChecks,
  ...heroLocks,

  /** In the order in which the player looks for them: those of the story, then the strongest. */
  sort(heroes: HeroData[]): HeroData[] {
    const story = new Set(PositionStore.getHeroIdHexArr(FuncId.ADVENTURE_BOSS)),
      isOfStory = ({ idHex }: HeroData) => Number(story.has(idHex!))
    return [...heroes].sort((one, other) => {
      const a = one.baseTpl,
        b = other.baseTpl
      return (
        isOfStory(other) - isOfStory(one) ||
        b.star - a.star ||
        other.level - one.level ||
        b.camp - a.camp ||
        a.job - b.job ||
        one.tid - other.tid
      )
    })
  },

  /** Everything that the heroes of the story wear. */
  getEquipsInPosition: (): Equip[] => PositionStore.getAdvHeroDataArr().flatMap(({ equipList }) => equipList),

  /** The given heroes of a fight, as tables write them: instance and place, such as "12:1#15:4". */
  getHeroListByStr: (text: string): { tid: number; level: number; pos: number }[] =>
    text
      .split('#')
      .filter(Boolean)
      .map(entry => {
        const [id, pos] = entry.split(':').map(Number),
          { heroId = 0, level = 0 } = TplMan.getTplInfo(TplName.HERO_INSTANCE, id) ?? {}
        return { tid: heroId, level, pos }
      }),
}
