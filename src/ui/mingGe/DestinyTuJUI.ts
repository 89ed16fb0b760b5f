/*
 * Fills the shared soul popup with a catalogue of souls, each a name above a slot.
 */
import { box } from '../../engine'
import { ink, row, words } from '../pieces'
import { soulTabs } from './soulTabs'

/**
 * Three across fit: 3 * 196 + 2 * 8 = 604 of 610.
 */
export const DestinyTuJUI = soulTabs(
  '兽魂图鉴',
  3,
  row({ width: 196, height: 200, runtime: 'play/mingGe/MGTJCell' }, [
    words('', { name: 'labName', y: 14, width: 196, align: 'center', color: ink.dark }),
    box({ name: 'boxCtn', x: 38, y: 56, width: 120, height: 120 }),
  ]),
  0,
  [],
)
