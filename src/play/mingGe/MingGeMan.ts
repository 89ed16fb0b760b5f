import type { Bag, MingGe } from '../../frame/data/Bag'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { type Body, HeroMsg, ItemType } from '../../protocol'

/** Keeps the destiny souls up to date, worn or not, whoever shows them. */
export class MingGeMan extends DataMan {
  protected override hears(): Hears {
    const { bag } = this.data,
      { hero } = bag
    return {
      [HeroMsg.MING_GE_TAKE_ON_REC]: body => hero.getItem(body.heroIdHex)?.takeOnMingGe(body),
      [HeroMsg.MING_GE_TAKE_OFF_REC]: body => hero.getItem(body.heroIdHex)?.takeOffMingGe(body),
      [HeroMsg.MING_GE_LEVEL_UP_REC]: body => {
        const { level, exp, _idHex: idHex } = body.birthChart
        if (patch(bag, body, { level, exp }))
          this.sendCmd(GameCmd.MING_GE_LEVEL_EXP_CHANGE, { idHex, heroIdHex: body.heroIdHex, pos: body.pos })
      },
      [HeroMsg.MING_GE_RANDOM_ATTR_REC]: body => {
        const { randomNum, randomAttrsTemp } = body.birthChart
        if (patch(bag, body, { randomNum, randomAttrsTemp })) this.sendCmd(GameCmd.MING_GE_RANDOM_ATTR)
      },
      [HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REC]: body => {
        if (patch(bag, body, { randomAttrs: body.birthChart.randomAttrs, randomAttrsTemp: {} }))
          this.sendCmd(GameCmd.MING_GE_RANDOM_ATTR_SAVE, { heroIdHex: body.heroIdHex })
      },
    }
  }
}

/** Changes a soul in place, since popups hold on to it; answers whether there is such a soul. */
function patch(bag: Bag, body: Body<'5.106'>, change: Partial<MingGe>): boolean {
  const soul = bag.find(ItemType.MING_GE, body.birthChart._idHex, body)
  return !!soul && !!Object.assign(soul, change)
}
