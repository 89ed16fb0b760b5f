import { BaseMan } from '../../frame/BaseMan'
import type { Bag, MingGe } from '../../frame/data/Bag'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { type Body, type Handlers, HeroMsg, type MsgId, type Received } from '../../protocol'

/** What each message does to destiny souls, worn or not. */
const handlers: Handlers<Bag> = {
  [HeroMsg.MING_GE_TAKE_ON_REC]: ({ hero }, body) => hero.getItem(body.heroIdHex)?.takeOnMingGe(body),
  [HeroMsg.MING_GE_TAKE_OFF_REC]: ({ hero }, body) => hero.getItem(body.heroIdHex)?.takeOffMingGe(body),
  [HeroMsg.MING_GE_LEVEL_UP_REC](bag, body) {
    const { level, exp, _idHex: idHex } = body.birthChart
    if (patch(bag, body, { level, exp }))
      LogicModule.sendCmd(GameCmd.MING_GE_LEVEL_EXP_CHANGE, { idHex, heroIdHex: body.heroIdHex, pos: body.pos })
  },
  [HeroMsg.MING_GE_RANDOM_ATTR_REC](bag, body) {
    const { randomNum, randomAttrsTemp } = body.birthChart
    if (patch(bag, body, { randomNum, randomAttrsTemp })) LogicModule.sendCmd(GameCmd.MING_GE_RANDOM_ATTR)
  },
  [HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REC](bag, body) {
    if (patch(bag, body, { randomAttrs: body.birthChart.randomAttrs, randomAttrsTemp: {} }))
      LogicModule.sendCmd(GameCmd.MING_GE_RANDOM_ATTR_SAVE, { heroIdHex: body.heroIdHex })
  },
}

/** Keeps the destiny souls up to date, whoever shows them. */
export class MingGeMan extends BaseMan<never> {
  protected override getMsgs(): MsgId[] {
    return Object.keys(handlers) as MsgId[]
  }

  protected override exeMsg<I extends MsgId>(...[body, id]: Received<I>) {
    handlers[id]!(this.data.bag, body)
  }
}

/** Changes a soul in place, since popups hold on to it; answers whether there is such a soul. */
function patch({ hero, mingGe }: Bag, { heroIdHex, pos, birthChart }: Body<'5.106'>, change: Partial<MingGe>): boolean {
  const soul = heroIdHex ? hero.getItem(heroIdHex)?.mingGeDic[pos!] : mingGe.getItem(birthChart._idHex)
  return !!soul && !!Object.assign(soul, change)
}
