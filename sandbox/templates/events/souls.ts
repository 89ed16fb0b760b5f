import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'

/** Beside the skins of each shop there are packs for those who wear them. */
const PACK = 2
const packs = [1, 2].flatMap(shop =>
  [6, 30, 68, 128].map((price, i) => ({
    id: shop * 100 + i + 1,
    rwd: `0:1:${price * 20}#3:100022:${Math.round(price / 2)}#3:100036:${price}`,
    price,
    limitNum: 2,
    payItemId: FuncId.SKIN_MALL * 100 + shop * 10 + i,
    m1Price: 0,
    shop,
    type: PACK,
    skinId: 0,
  })),
)

/** Rare souls, and skins for a time. */
export const souls = {
  LIMIT_SKIN_SHOP_ITEMS: packs,
} satisfies Samples
