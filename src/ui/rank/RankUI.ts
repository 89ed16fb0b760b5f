/*
 * Lays out the page of rankings: two tabs and a scrolling panel of banners, one for each board. A
 * banner holds both of its states, the leader and the words for an empty board, and both start
 * hidden until one is shown. Parts inside it go by `name`, since they recur in every banner; only
 * the banner itself is a field, `box1` to `box8`.
 */
import { box, image, label, panel, script, tab } from '../../engine'
import { hanging, outlined, page, sheet } from '../pieces'

const BOARD = 621
/**
 * Shared by a player's head and the guild's frame, so that both fill the same square on the
 * poster.
 */
const LEADER = { x: 116, y: 76, width: 94, height: 94 },
  WORDS = 226
const playerHead = [box({ name: 'boxHead', ...LEADER })] as const
/**
 * Fixed pictures without a `boxHead`, so there is no head to fill on boards led by a guild.
 */
const emblem = [
  image({ skin: 'icon/headbox30001.png', ...LEADER }),
  image({ skin: 'img/rank/guild.png', x: 134, y: 92, width: 58, height: 61 }),
] as const

/** What a board counts, told by its picture: who leads it stands there, or that nobody does. */
const banner = <const N extends number>(board: N, place: number, poster: number, who: typeof playerHead | typeof emblem, sign?: string) =>
  box({ var: `box${board}`, y: place * 201, width: BOARD, height: 179 }, [
    image({ skin: `img/rank/tab${poster}.png` }),
    label({ ...outlined, name: 'labNull', text: '虚位以待', x: 54, y: 104, fontSize: 32, visible: false }),
    box({ name: 'boxExist', width: BOARD, height: 179, mouseEnabled: false, visible: false }, [
      ...who,
      image({ skin: 'img/baseUI/num_1.png', x: 36, y: 82 }),
      label({ ...outlined, name: 'labName', x: WORDS, y: 88, fontSize: 26 }),
      ...(sign ? [image({ skin: sign, x: WORDS, y: 128, width: 32, height: 32 })] : []),
      box({ name: 'boxIcon', x: WORDS, y: 126, width: 36, height: 36 }),
      label({ ...outlined, name: 'labTip', x: sign === undefined ? WORDS : WORDS + 42, y: 130, fontSize: 26, color: '#ffe27a' }),
    ]),
    script('uiScript/ScaleClick'),
  ] as const)

/**
 * Boards 1 to 5 take places 0 to 4, and boards 6 to 8 take places 0 to 2 again, so `box6` lies
 * exactly on `box1` and only one of the groups may be visible at a time. A place is 201 high:
 * `box3` starts at 402, 22 below the end of `box2`. The number of the poster is separate from that
 * of the board. With the picture of a sign, `labTip` moves from 226 to 268 to clear it.
 */
export const RankUI = page([
  tab({ var: 'tabType', x: 666, y: 200, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/rank/btn0.png'),
    hanging(1, 'img/rank/btn1.png'),
  ]),
  sheet,
  panel({ var: 'uiPan0', x: 24, width: BOARD, top: 134, bottom: 165, vScrollBarSkin: ' ', elasticEnabled: true }, [
    banner(1, 0, 5, playerHead),
    banner(2, 1, 0, playerHead),
    banner(3, 2, 2, emblem),
    banner(4, 3, 3, playerHead, ''),
    banner(5, 4, 4, playerHead, 'img/baseUI/cp_1.png'),
    banner(6, 0, 2, emblem),
    banner(7, 1, 4, playerHead, 'img/baseUI/cp_1.png'),
    banner(8, 2, 8, playerHead, 'img/baseUI/CP.png'),
  ]),
])
