import { image, list } from '../../engine'
import { closeButton, columns, ownRank, podium, popup, rankRow, rankValue, row, versus, words } from '../frames'

/** A ranking, and under it a fight of two. */
export const RankPiecesUI = popup('战力排行', { width: 680, height: 1162 }, [
  podium('rankTop', { x: 25, y: 58 }),
  columns(
    [
      ['排行', 60],
      ['玩家名称', 290],
      ['战斗力', 520],
    ],
    { x: 25, y: 364 },
  ),
  list(
    { var: 'rankList', x: 25, y: 410, width: 630, height: 416, spaceY: 5, vScrollBarSkin: ' ' },
    rankRow({}, [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }], [rankValue(520, { name: 'power' })]),
  ),
  ownRank({ x: 25, y: 834 }, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [rankValue(520, { var: 'myPower' })]),
  row({ var: 'boxFight', x: 25, y: 964, width: 630, height: 148 }, [
    versus({ x: 14, y: 8 }),
    words('进攻成功', { x: 440, y: 30, width: 160, align: 'center', fontSize: 26 }),
    image({ skin: 'img/baseUI/playback.png', x: 486, y: 70 }),
  ]),
  closeButton(),
])
