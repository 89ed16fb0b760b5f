import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { EquipDetailMan } from '../equip/EquipDetailMan'
import { Managers } from '../Managers'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'
import { ChatLinkUtil } from './ChatLinkUtil'

type Payload = Record<string, unknown>

const isCount = (value: unknown) => value === undefined || (Number.isSafeInteger(value) && Number(value) >= 0)
const isId = (value: unknown): value is string => typeof value === 'string' && /^[\da-f]{1,64}$/i.test(value)

/** What links lead to, by their type. Anybody can write one: only what is known is read, and made anew. */
const followers: Record<number, (payload: Payload) => unknown> = {
  [ItemType.PROP]({ type, tid, num, expireTime }) {
    if (!TplMan.getTplInfo(TplName.PROP, Number(tid)) || !isCount(num) || !isCount(expireTime)) return
    BagPropTipsMan.getIns().show({ type: Number(type), tid: Number(tid), num: Number(num ?? 1), expireTime: expireTime as number })
  },
  [ItemType.EQUIP]({ tid, num, campMark }) {
    if (!TplMan.getTplInfo(TplName.EQUIP, Number(tid)) || !isCount(num) || !isCount(campMark)) return
    EquipDetailMan.getIns().show({ _idHex: '', tid: Number(tid), num: Number(num ?? 1), campMark: Number(campMark ?? 0) })
  },
  [ChatLinkUtil.VIDEO]: ({ replayIdHex }) => isId(replayIdHex) && Managers.chatMan.playVideo({ replayIdHex }),
  [ChatLinkUtil.HERO]: ({ displayIdHex }) => isId(displayIdHex) && Managers.chatMan.showHero({ displayIdHex }),
}

/** Opens what a link in a message leads to: an item, a fight, a hero, or any screen by its number. */
export function followLink(text: string): void {
  let payload: unknown
  try {
    payload = JSON.parse(text)
  } catch {
    return
  }
  if (Number.isSafeInteger(payload) && Number(payload) > 0) GameAction.do(Number(payload))
  else if (payload && typeof payload === 'object') followers[Number((payload as Payload).type)]?.(payload as Payload)
}
