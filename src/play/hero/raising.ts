import type { HeroData } from '../../frame/data/HeroData'
import { LogicModule } from '../../frame/LogicModule'
import { HeroMsg, ItemType } from '../../protocol'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { heroLocks } from './heroLocks'
import { HeroMaterialMan } from './HeroMaterialMan'
import { StarCost } from './StarCost'

/** How a hero gains a star, wherever the player sees to it. */
export const raising = {
  /** With the materials that are put in by themselves. Nobody goes on choosing for the star before. */
  begin(hero: HeroData): StarCost {
    HeroMaterialMan.getIns().closeUI()
    const cost = new StarCost(hero)
    cost.setDefaultUpStarHero()
    return cost
  },

  /** Lets the player choose what stands in a slot; a prop leads to its sources. */
  openSlot(cost: StarCost, index: number, changed: () => void) {
    const { type, tid, num } = cost.slots[index].costItem
    if (type !== ItemType.HERO) return PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
    const heroes = cost.getSelectedHero(index),
      units = cost.getSelectedProp(index).map(({ key }) => key),
      materials = [
        ...cost.getCanSelectHero(index).map(heroData => ({ heroData, selected: heroes.includes(heroData) })),
        ...cost.getCanSelectProp(index).map(propData => ({ propData, selected: units.includes(propData.key) })),
      ]
    HeroMaterialMan.getIns().show(materials, tid, num, (heroIds, unitKeys) => {
      cost.setSelectHero(index, heroIds, unitKeys)
      changed()
    })
  },

  /** Asks the server for the star, or says which slot is short. */
  ask({ hero, request, slots }: StarCost) {
    if (heroLocks.checkReplace(hero, true)) return
    if (request) return LogicModule.sendAlone(HeroMsg.STAR_UP_REQ, request)
    const { costItem, canSelectNum = 0 } = slots.find(({ costItem, selectedNum = costItem.num }) => selectedNum < costItem.num)!
    if (canSelectNum >= costItem.num) Managers.noticeMan.showNotice(`请选满${costItem.baseTpl.name}`)
    else PropGetInfoMan.getIns().showGetInfoDetail(costItem.tid, costItem.type)
  },
}
