import { box, image, list, type Props, tab } from '../../engine'
import { columns, emptyNote, icon, ink, ownRank, rankRow, rankValue, row, wordTab, words } from '../pieces'

const POWER = 440,
  VALUE = 560
/** Values stand close together, and leave less room to the names. */
const value = { width: 118, fontSize: 26 },
  NAME = 150
/** The player's own place stands so far above the lower edge, and the list above that. */
const OWN = { bottom: 52 },
  LIST = { top: 118, bottom: 188 }

/**
 * A ranking of two tabs: the places, and what they bring. It is 630 wide; a `RankTiersMan` drives it.
 * @param names what the board counts, the cells of places and of rewards, and the fields of the value in each
 */
export const rankTiers = <const R extends string, const T extends string, const M extends string>(
  { caption, rank, tier, value: name, own, note = '' }: { caption: string; rank: R; tier: T; value: string; own: M; note?: string },
  place: Props,
) =>
  box({ width: 630, ...place }, [
    tab({ var: 'tabType', x: 8, space: 6, selectedIndex: 0 }, [wordTab(0, '排行榜'), wordTab(1, '奖励一览')]),
    image({ skin: 'img/baseUI/bg5.png', width: 630, top: 58, bottom: 0 }),
    box({ var: 'box0', width: 630, top: 0, bottom: 0, mouseThrough: true }, [
      columns(
        [
          ['排名', 60],
          ['玩家名称', 290],
          ['战力', POWER],
          [caption, VALUE],
        ],
        { y: 70 },
      ),
      list(
        { var: 'listRank', width: 630, ...LIST, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
        rankRow(
          { runtime: rank },
          [{ name: 'rankIndex' }, { name: 'boxHead' }, { name: 'labName', width: NAME }],
          [rankValue(POWER, { name: 'labCP', ...value }), rankValue(VALUE, { name, ...value })],
        ),
      ),
      emptyNote('还没有人上榜', { x: 85, y: 190 }),
      ownRank(
        OWN,
        'myRank',
        'myHead',
        'myName',
        [rankValue(POWER, { var: 'myCP', ...value }), rankValue(VALUE, { var: own, ...value })],
        NAME,
      ),
      words(note, { bottom: 14, width: 630, align: 'center', fontSize: 22 }),
    ]),
    box({ var: 'box1', width: 630, top: 0, bottom: 0, mouseThrough: true }, [
      columns(
        [
          ['排名', 80],
          ['奖励', 400],
        ],
        { y: 70 },
      ),
      list(
        { var: 'listRwd', width: 630, top: 118, bottom: 16, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
        row({ width: 630, height: 116, runtime: tier }, [
          image({ name: 'imgRank', x: 40, y: 12 }),
          words('', { name: 'labRank', x: 10, width: 140, height: 110, align: 'center', valign: 'middle', fontSize: 30, color: ink.dark }),
          list({ name: 'listRwd', x: 170, y: 10, width: 440, height: 96, repeatY: 1, spaceX: 10, runtime: 'uiScript/RightList' }, icon(94)),
        ]),
      ),
    ]),
  ])
