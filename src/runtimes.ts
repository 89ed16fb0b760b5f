import type { ExpandList } from './play/common/ExpandList'
import type { CenterList } from './uiScript/CenterList'
import type { CheckList } from './uiScript/CheckList'
import type { EffectShowList } from './uiScript/EffectShowList'
import type { FieldList } from './uiScript/FieldList'
import type { RightList } from './uiScript/RightList'

/** Every class that layouts name by its path; each folder names its own. */
export * from './uiScript'
export * from './play/achievement/cells'
export * from './play/artifact/cells'
export * from './play/adventure/cells'
export * from './play/battle/cells'
export * from './play/bag/cells'
export * from './play/battleTest/cells'
export * from './play/ComStronger/cells'
export * from './play/chat/cells'
export * from './play/common/cells'
export * from './play/dailyFB/cells'
export * from './play/endless/cells'
export * from './play/expedition/cells'
export * from './play/forge/cells'
export * from './play/fairy/cells'
export * from './play/friend/cells'
export * from './play/gm/cells'
export * from './play/guild/cells'
export * from './play/hero/cells'
export * from './play/liLian/cells'
export * from './play/login/cells'
export * from './play/mail/cells'
export * from './play/mainCity/cells'
export * from './play/master/cells'
export * from './play/mingGe/cells'
export * from './play/mingGeFB/cells'
export * from './play/offer/cells'
export * from './play/palace/cells'
export * from './play/position/cells'
export * from './play/prop/cells'
export * from './play/rank/cells'
export * from './play/recruit/cells'
export * from './play/sacrifice/cells'
export * from './play/reckLessTask/cells'
export * from './play/rewardTask/cells'
export * from './play/recharge/cells'
export * from './play/rune/cells'
export * from './play/shop/cells'
export * from './play/skill/cells'
export * from './play/totemFB/cells'
export * from './play/tower/cells'
export * from './play/towerNew/cells'
export * from './play/skinWear/cells'
export * from './play/video/cells'
export * from './play/welfare/cells'

/** The lists among them, which know what their cells show. */
export interface Lists<T> {
  'play/common/ExpandList': ExpandList<T & { size: number }>
  'uiScript/CenterList': CenterList<T>
  'uiScript/CheckList': CheckList<T>
  'uiScript/EffectShowList': EffectShowList<T>
  'uiScript/FieldList': FieldList<T>
  'uiScript/RightList': RightList<T>
}
