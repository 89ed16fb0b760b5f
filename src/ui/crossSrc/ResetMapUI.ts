/*
 * Draws a group as nine gates, three to a row, above a sheet with the three modes played across
 * servers. Gates are placed by number: 8 falls in column 2 and row 2, at x 42 + 456 = 498 and y
 * 204 + 492 = 696.
 */
import { box, image, view } from '../../engine'
import { ink, outlined, pageTitle, words } from '../pieces'

/**
 * As wide as a gate, so that centred words stand in its middle.
 */
const line = { ...outlined, width: 210, align: 'center' } as const

/** A server of the group, by its place in three columns. */
const server = (i: number) =>
  box({ x: 42 + (i % 3) * 228, y: 204 + Math.floor(i / 3) * 246, width: 210, height: 236 }, [
    image({ skin: 'img/crossSrc/gate.png', width: 210, height: 184 }),
    words('本服117服', { ...line, y: 180 }),
    words('世界等级150级', { ...line, y: 210, fontSize: 20 }),
  ])

/**
 * A mode's card, placed by the index that map passes as second argument. The third one starts at
 * 28 + 468 = 496 and ends at 722, which leaves 28 free at either side of the 750.
 */
const mode = (picture: string, i: number) =>
  box({ x: 28 + i * 234, y: 78, width: 226, height: 124 }, [
    image({ skin: 'img/baseUI/bg3.png', width: 226, height: 124 }),
    image({ skin: `img/crossSrc/${picture}.png`, centerX: 0, y: 14 }),
    words('点击前往', { y: 84, width: 226, align: 'center', fontSize: 20 }),
  ])

/** How the group looks after servers were put together anew. */
export const ResetMapUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  pageTitle('跨服时空', 375),
  ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map(server),
  box({ width: 750, height: 230, bottom: 140 }, [
    image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 738, height: 230 }),
    words('当前跨服玩法', { y: 26, width: 750, align: 'center', fontSize: 30, color: ink.accent }),
    ...['ladder', 'guildWar', 'arena'].map(mode),
  ]),
])
