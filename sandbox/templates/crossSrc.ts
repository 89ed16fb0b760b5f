import type { Sample, Samples } from '../../src/protocol/tables'

const HOUR = 3600
/** What a level adds to the first one's income. */
const GROWTH = 0.2

/** Domains of others: name, and the level that may enter. */
const domains: [name: string, enterLevel: number][] = [
  ['云谷', 65],
  ['雪域', 70],
  ['枫林', 75],
  ['夜泽', 80],
  ['赤渊', 90],
]
const STRONGHOLDS = 10

/** Copper, hero experience and grade stones a minute, so many times those of the first level. */
const income = (times: number) => `0:0:${Math.round(200 * times)}#0:4:${Math.round(100 * times)}#3:100001:${Math.max(1, Math.round(times))}`

export const crossSrc = {
  CROSS_SRC_BASE: [
    { id: 1, pic: 'mode1', desc: '每周六0点-周日23点开启', rwd: '0:18:100#0:1:100#3:100022:1', dotId: 33001 },
    { id: 2, pic: 'mode2', desc: '全天开放', rwd: '0:0:10000#0:4:5000#3:100001:50', dotId: 0 },
  ],
  DONGTAIFUDI_SELF: Array.from({ length: 10 }, (_, i) => ({
    id: i + 1,
    sources: income(1 + GROWTH * i),
    // the last level shows what the one before has cost
    levelCost: `0:0:${200000 * Math.min(i + 1, 9)}`,
    maxLimitTime: (8 + i) * HOUR,
  })),
  DONGTAIFUDI_BASE: domains.flatMap(([name, enterLevel], i) =>
    Array.from({ length: STRONGHOLDS }, (_, n): Sample<'DONGTAIFUDI_BASE'> => {
      const gameId = i + 1,
        landLevel = 1 + Math.floor(n / 2)
      return {
        id: gameId * 100 + n + 1,
        gameId,
        landLevel,
        name,
        landName: `${name}${'一二三四五六七八九十'[n]}号据点`,
        landPos: '',
        landLayer: 1,
        time: 8 * HOUR,
        priceGroup: '',
        monsterId: 0,
        battleLevel: enterLevel,
        battlePower: 0,
        enterLevel,
        mapId: '',
        iconText: `zi${gameId}`,
        // the first ground is that of the player's own domain
        backImage: `bg${gameId + 1}`,
        aniIcons: '',
        aniSpeed: 0,
        monsterGroup: '',
        sources: income(landLevel + GROWTH * i),
      }
    }),
  ),
} satisfies Samples
