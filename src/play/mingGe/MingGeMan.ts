/*
 * Writes the server's news about souls and prayers into the shared data. Prayer state and waiting
 * finds replace what PrayStore holds, while wearing and taking off are handed to the hero
 * concerned. The handlers for level and random attributes go through patch, and send their command
 * to the screens only if the soul was found. The red dots are worked out apart from that, from the
 * master's level and PrayStore.
 */
import type { Bag, MingGe } from '../../frame/data/Bag'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { type Body, HeroMsg, ItemType, MingGePrayMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { TplMan } from '../../frame/tpl/TplMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { PrayStore } from './PrayStore'

/** Keeps the destiny souls up to date, worn or not, whoever shows them. */
export class MingGeMan extends DataMan {
  protected override hears(): Hears {
    const { bag } = this.data,
      { hero } = bag
    return {
      // The whole state is swapped here, and the whole list of finds in the next handler, so an
      // object taken from PrayStore earlier goes stale.
      [MingGePrayMsg.DATA_REC]: state => (PrayStore.state = state),
      [MingGePrayMsg.TMP_BAG_REC]: ({ items }) => (PrayStore.finds = items),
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
        // The saved attributes go in and the rolled ones are emptied in one change, before the
        // command tells the screens.
        if (patch(bag, body, { randomAttrs: body.birthChart.randomAttrs, randomAttrsTemp: {} }))
          this.sendCmd(GameCmd.MING_GE_RANDOM_ATTR_SAVE, { heroIdHex: body.heroIdHex })
      },
    }
  }

  /** A prize waits for enough prayers, or one of them is free. */
  protected override tell() {
    // Without a row for position 1 the level asked for is infinite, so the three dots stay off.
    const isOpen = this.data.master.level >= (TplMan.getTplInfo(TplName.MING_GE_POSITION, 1)?.masterLevel ?? Number.POSITIVE_INFINITY),
      hasPrize = isOpen && PrayStore.hasPrize,
      on = hasPrize || (isOpen && PrayStore.state.free > 0)
    RedDotMan.setDot(DotId.MING_GE_PRAY2, this, hasPrize)
    RedDotMan.setDot(DotId.MING_GE_PRAY1, this, on)
    RedDotMan.setDot(DotId.MING_GE_FB_ENTER, this, on)
  }
}

/** Changes a soul in place, since popups hold on to it; answers whether there is such a soul. */
function patch(bag: Bag, body: Body<'5.106'>, change: Partial<MingGe>): boolean {
  const soul = bag.find(ItemType.MING_GE, body.birthChart._idHex, body)
  return !!soul && !!Object.assign(soul, change)
}
