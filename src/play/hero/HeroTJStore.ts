/*
 * Keeps two sets, one by hero id and one by protoId; init empties and refills them, and gotNew
 * adds one hero at a time.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import type { Bodies } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** Every hero that the player has ever had. */
export const HeroTJStore = {
  heroes: new Set<number>(),
  protos: new Set<number>(),

  init(heroIntroduction: number[]): void {
    HeroTJStore.heroes.clear()
    HeroTJStore.protos.clear()
    for (const tid of heroIntroduction) HeroTJStore.gotNew({ tid })
  },

  gotNew({ tid }: Bodies['98.80']): void {
    const row = TplMan.getTplInfo(TplName.HERO, tid)
    // An id without a row is still remembered as a hero, but adds no protoId.
    HeroTJStore.heroes.add(tid)
    if (row) HeroTJStore.protos.add(row.protoId)
  },

  isGotHero: (tid: number): boolean => HeroTJStore.heroes.has(tid),
  /** With any number of stars. */
  isGotProto: (protoId: number): boolean => HeroTJStore.protos.has(protoId),
}
