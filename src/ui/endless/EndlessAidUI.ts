/*
 * Friend aid for the endless mode: it feeds its own cell path, button and note to aidPopup.
 */
import { aidPopup, noteLine, onHired } from './aidPopup'

export const EndlessAidUI = aidPopup('play/endless/Endless', onHired('btnCancel', '取消选择'), {
  me: [noteLine('(超出拥有英雄120%战力的支援英雄不可选择)')],
  own: [noteLine('每日派遣支援英雄可获得奖励，若英雄被使用自己将获得友情点')],
})
