/*
 * Puts the four modes of the forge into one full-height screen, stacked on each other, with tabs
 * to choose between them. The modes and the paper are measured from the bottom, but the tabs and
 * the close button from the top, so extra height opens up between them.
 */
import { box, image, tab, view } from '../../engine'
import { closeButton, wordTab } from '../pieces'
import { equipMode } from './equipMode'
import { fairyMode } from './fairyMode'
import { refineMode } from './refineMode'
import { runeMode } from './runeMode'

/**
 * The tabs are listed as 0, 2, 1, 3, while the modes stand in the order of those numbers:
 * equipment, runes, refining, fairies.
 */
export const ForgeUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  // hides the city
  image({ skin: 'common/Temple2.jpg', runtime: 'uiScript/BgScaleImage' }),
  // on longer phones one sees more of the hall
  box({ left: 0, right: 0, top: 0, bottom: 600, clip: true, mouseEnabled: true }, [image({ skin: 'common/Temple2.jpg', bottom: -185 })]),
  image({ skin: 'img/baseUI/bg20.png', left: 0, right: 0, height: 60, bottom: 100 }),
  image({ skin: 'img/baseUI/paper_6.png', x: -8, width: 766, height: 500, bottom: 130, mouseEnabled: true }),
  equipMode,
  runeMode,
  refineMode,
  fairyMode,
  tab({ var: 'tabType', x: 14, y: 108, space: 4, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '普通合成', 156),
    wordTab(2, '精英合成', 156),
    wordTab(1, '玺印合成', 156, 'dotFw'),
    wordTab(3, '仙器合成', 156),
  ]),
  closeButton({ x: 704, y: 140 }),
])
