import type { Act, Packs } from '../../protocol'
import { run } from '../activity/run'

/** Reads the record of the skins' shops, which take turns: nothing while it is that of the other one. */
export const skinShop = (shop: number) => (body: Act & Packs) => {
  const record = run('LIMIT_SKIN_SHOP_BASE')(body)
  return record?.tpl.shop === shop ? record : undefined
}
