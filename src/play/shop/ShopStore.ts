import type { Mall } from '../../protocol'

/** What the shops offer the player. */
export const ShopStore = {
  /** The place of the shop whose goods other screens sell one by one. */
  PROPSHOPINDEX: 6,
  /** The shops in their order; one with shops of its own has them in `typeArr`. */
  allShopTabData: [] as { id: number; typeArr?: { id: number }[] }[],

  /** Finds the shops in the tables. */
  decodeTpl(): void {},

  getShowData: (_mallId: number): Mall | undefined => undefined,
  setShowData(_mallId: number, _mall: Mall): void {},
  /** Hears of every answer before its data are stored. */
  checkShopDataRec(_mallId: number, _reply: { mallDetail: Mall }): void {},
}
