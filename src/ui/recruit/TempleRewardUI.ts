/*
 * Lays out a popup that previews prizes under four tabs. A scrolling panel holds two groups, each
 * a band, a heading and a grid, whose texts and prizes are filled in at runtime.
 */
import { image, list, panel, tab } from '../../engine'
import { closeButton, ink, popup, wordTab, words } from '../pieces'
import { prize } from './pieces'

/**
 * Four prizes of 150 with three gaps of 2 make 606, exactly the width of the panel.
 */
const heading = { x: 14, height: 28, fontSize: 24, color: ink.accent } as const,
  band = { skin: 'img/baseUI/bg3.png', width: 606, height: 44 } as const,
  prizes = { repeatX: 4, spaceX: 2, spaceY: 15 } as const

/**
 * The second group gets no `y`: it has to be placed below `heroList0` once that list's height is
 * known.
 */
export const TempleRewardUI = popup('奖励预览', { width: 690, height: 880 }, [
  tab({ var: 'tabType', x: 40, y: 78, space: 6, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '人族', 146),
    wordTab(1, '仙族', 146),
    wordTab(2, '妖族', 146),
    wordTab(3, '神魔', 146),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 138, width: 622, height: 686 }),
  panel({ var: 'tipPan', x: 42, y: 148, width: 606, height: 666, vScrollBarSkin: ' ' }, [
    image({ ...band, var: 'tipBack0' }),
    words('', { ...heading, var: 'tip0', y: 8 }),
    list({ ...prizes, var: 'heroList0', y: 56 }, prize),
    image({ ...band, var: 'tipBack1' }),
    words('', { ...heading, var: 'tip1' }),
    list({ ...prizes, var: 'heroList1' }, prize),
  ]),
  closeButton(),
])
