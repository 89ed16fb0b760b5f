import type { HtmlText, TapEvent } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Goods } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { papers } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { infoOf } from './ShopStore'

/** Something on offer, with its row where a screen has attached it. */
export type OfferedGoods = Goods & { tpl?: Row<'SHOPGOODS'> }

/** The shop whose scrolls heroes learn from. */
const SKILL_SHOP = 40
/** Limits by the kind of their period: none, an hour, a day, a week, a month. */
const limits = ['限购', '每小时限购', '每日限购', '每周限购', '每月限购']

export const rowOf = ({ tpl, tid }: OfferedGoods): Row<'SHOPGOODS'> => tpl ?? TplMan.getTplInfo(TplName.SHOPGOODS, tid)!
/** Whether the player has had as many as he may. */
export const isSoldOut = (goods: OfferedGoods): boolean => goods.purchaseNum >= (rowOf(goods).limitTimes || Infinity)

/** Something for sale, in whichever shop. */
export class ShopCell extends BaseCell<OfferedGoods> {
  override built(): void {
    // whatever a tap on the cell does besides
    this.part('btnBuy')?.on('click', this, (event: TapEvent) => {
      event.stop()
      Managers.shopMan.onShopClick(this.dataSource)
    })
  }

  protected override fill(goods: OfferedGoods): void {
    const { propStr, moneyType, discount, shopId } = rowOf(goods),
      item = ItemUtil.parseItemStr(propStr),
      price = ItemUtil.parseItemStr(moneyType),
      // a cell without room for limits doesn't tell that one is reached
      isOver = !!this.part('propInfo') && isSoldOut(goods)
    this.set('propName', { text: item.baseTpl.name })
    GridFactory.addItemGrid(item, this.part('propIcon')!).gray = isOver
    this.set('discount', { visible: !!discount && discount < 10 })
    this.set('label', { text: `${discount}折` })
    this.set('learnedImg', { visible: shopId === SKILL_SHOP && HeroUtil.checkTalentForSkillShop(item.tid) })
    this.set('sellout', { visible: isOver })
    this.set('paper', { skin: papers[isOver ? 2 : 0] })
    this.set('btnBuy', { gray: isOver })
    this.set('cellMoneyNum', { text: StrUtil.num2Str(price.num) })
    GridFactory.addWealthGridByInfo(price, this.part('cellMoneyIcon')!).mouseEnabled = false
    this.part<HtmlText>('propInfo')?.apply({ innerHTML: limitOf(goods) })
  }
}

/** Who may buy it, or how often and how often that was. */
function limitOf(goods: OfferedGoods): string {
  const { limitVip, limitTimes, limitTime, shopId } = rowOf(goods),
    period = Number.parseInt(limitTime || infoOf(shopId).limitTime, 10) || 0
  if (!limitTimes) return ''
  if (GameData.getIns().master.vip < limitVip) return `${StrUtil.getHtmlByColor(`VIP${limitVip}`, ColorDef.NORMAL_GREEN)}专属`
  return limits[period] + StrUtil.getHtmlByColor(`${goods.purchaseNum}/${limitTimes}`, ColorDef.NORMAL_GREEN)
}
