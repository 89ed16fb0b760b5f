/*
 * Friend aid for the expedition, with a counter of today's hires instead of a note.
 */
import { ink, words } from '../pieces'
import { aidPopup, onHired } from '../endless/aidPopup'

/**
 * The last argument disables the button on a hired hero.
 */
export const ExpeditionAidUI = aidPopup('play/expedition/Expedition', onHired('btnHire', '已雇佣', true), {
  me: [words('今日已雇佣:', { x: 250, y: 728 }), words('0/3', { var: 'labHireNum', x: 390, y: 728, color: ink.dark })],
  own: [],
})
