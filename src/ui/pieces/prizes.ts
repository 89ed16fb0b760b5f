/** What places of a ranking bring. */
import { box, image, list, type Props } from '../../engine'
import { columns } from './ranks'
import { icon, row } from './rows'
import { ink, words } from './text'

/** Places with their prizes. */
export const tierRow = row({ width: 630, height: 122, runtime: 'play/arena/ArenaPrizeCell' }, [
  image({ name: 'tag', x: 40, y: 15 }),
  words('', { name: 'num', x: 10, width: 140, height: 116, align: 'center', valign: 'middle', fontSize: 30, color: ink.dark }),
  list({ name: 'prizeList', x: 160, y: 12, width: 450, height: 96, repeatY: 1, spaceX: 10, runtime: 'uiScript/RightList' }, icon(94)),
])

/** Prizes by place, 630 wide, below them the own place and what it brings, and at the lower edge 46 for a note. `showOwnPrize` fills it. */
export const prizePanel = (place: Props) =>
  box({ width: 630, mouseThrough: true, ...place }, [
    columns(
      [
        ['排名', 80],
        ['奖励', 400],
      ],
      {},
    ),
    list({ var: 'prizeList', width: 630, top: 46, bottom: 182, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true }, tierRow),
    row(
      { width: 630, height: 122, bottom: 46 },
      [
        words('我的排名：', { x: 20, y: 22, fontSize: 22 }),
        words('', { var: 'prizeMyRank', x: 130, y: 18, width: 110, fontSize: 28, color: ink.dark }),
        words('保持排名可获得奖励', { x: 20, y: 68, fontSize: 22 }),
        list(
          { var: 'prizeMyList', x: 240, y: 12, width: 370, height: 96, repeatY: 1, spaceX: 10, runtime: 'uiScript/RightList' },
          icon(94),
        ),
      ],
      1,
    ),
  ])
