import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'
import { SkinGoods } from '../../../src/protocol/tables/skinGoods'
import { hero } from '../hero'

/** Payment ids of a shop count from 10 times its number on: first those of the packs. */
const goods = (shop: number, n: number) => ({
  id: shop * 100 + n + 1,
  payItemId: FuncId.SKIN_MALL * 100 + shop * 10 + n,
  m1Price: 0,
  shop,
})

/** What comes with so many skins. */
const gifts = (skins: number) => `0:1:${1980 * skins}#3:100022:${10 * skins}#3:100036:${100 * skins}#3:100053:${5 * skins}`
const [fox, turtle, bird] = hero.SKIN.map(({ id }) => id)
const skins = [
  { ...goods(1, 4), skinId: fox },
  { ...goods(1, 5), skinId: turtle },
  { ...goods(2, 4), skinId: bird },
].map(row => ({ ...row, rwd: gifts(1), price: 198, limitNum: 1, type: SkinGoods.SKIN }))
const both = { ...goods(1, 6), skinId: 0, rwd: gifts(2), price: 298, limitNum: 1, type: SkinGoods.ALL }

/** Beside the skins of each shop there are packs for those who wear them. */
const packs = [1, 2].flatMap(shop =>
  [6, 30, 68, 128].map((price, i) => ({
    ...goods(shop, i),
    rwd: `0:1:${price * 20}#3:100022:${Math.round(price / 2)}#3:100036:${price}`,
    price,
    limitNum: 2,
    type: SkinGoods.PACK,
    skinId: 0,
  })),
)

/** Rare souls, and skins for a time. */
export const souls = {
  LIMIT_SKIN_SHOP_ITEMS: [...packs, ...skins, both],
  ACT_SOULUP_PRIZE: [
    [10, '3:100036:20#3:100007:1'],
    [30, '3:100036:40#3:100007:2'],
    [60, '3:100036:80#3:100007:5#0:1:100'],
    [100, '3:100036:150#3:100007:8#0:1:200'],
    [200, '3:100036:300#3:100007:15#0:1:500'],
  ].map(([times, rwd], i) => ({ id: 1001 + i, times: Number(times), rwd: `${rwd}` })),
} satisfies Samples
