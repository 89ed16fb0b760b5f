/*
 * Shows the income of treasure hunts in one scrolling panel: the player's own domain first, then a
 * list of further ones. Both parts have a hunting time, kinds of income, prizes and two buttons,
 * built from the same helpers. The own part is reached through vars, while the list's cells are
 * filled by name.
 */
import { box, image, list, panel } from '../../engine'
import { blueButton, closeButton, goldButton, icon, ink, popup, row, words } from '../pieces'
import { income } from './pieces'

/**
 * Width of the panel and of what fills it: 30 + 630 leaves 30 free at the right of the 690 popup.
 */
const WIDTH = 630
const line = { width: WIDTH, align: 'center' } as const
/**
 * One row of cells over the full width; each use adds its own name or var.
 */
const centred = { width: WIDTH, height: 100, repeatY: 1, spaceX: 14, runtime: 'uiScript/CenterList' } as const
/**
 * The caption of the hunting time with a hint 32 below. It returns two pieces, so callers spread
 * it among the children.
 */
const hunt = (y: number) => [
  words('寻宝时间:', { x: 176, y, height: 32, valign: 'middle' }),
  words('(寻宝有几率获得法宝碎片)', { ...line, y: y + 32, fontSize: 20 }),
]
/**
 * The time itself, right of its caption. It needs the same y as the call of hunt beside it: 170 in
 * a domain, 56 in the own part.
 */
const time = { x: 292, height: 32, width: 200, valign: 'middle', fontSize: 28, color: ink.enough } as const

/**
 * Four incomes, rwd1 to rwd4: the first three share a line at y 238, and the fourth goes below the
 * second, at x 225 and y 292. The own part has three.
 */
const domain = row({ width: WIDTH, height: 560, runtime: 'play/crossSrc/dongTianFuDi/view/DongTianFuDiRwdCell' }, [
  box({ name: 'nameBox', y: 16, width: WIDTH, height: 36 }, [words('', { ...line, name: 'nametxt', fontSize: 28, color: ink.accent })]),
  box({ name: 'fightBox', x: 446, y: 18, width: 170, height: 30 }, [
    words('战力:', { fontSize: 22 }),
    words('12', { name: 'fightPow', x: 58, width: 110, fontSize: 22, color: ink.dark }),
  ]),
  box({ name: 'heroBox', y: 60, width: WIDTH, height: 100 }, [
    list(
      { ...centred, name: 'heroList' },
      box({ width: 96, height: 96, runtime: 'play/crossSrc/dongTianFuDi/view/DongTianFuDiHeroCell' }, [
        box({ name: 'boxCtn', width: 96, height: 96 }),
      ]),
    ),
  ]),
  ...hunt(170),
  words('00：00：00', { ...time, name: 'timeStr', y: 170 }),
  ...[24, 225, 426, 225].map((x, i) => income({ name: `rwd${i + 1}`, x, y: i < 3 ? 238 : 292 })),
  box({ name: 'rwdBox', y: 354, width: WIDTH, height: 100 }, [list({ ...centred, name: 'rwdList' }, icon(100))]),
  blueButton('取消防御', { name: 'btnCancel', x: 200, y: 506 }),
  goldButton('领取奖励', { name: 'btnGet', x: 430, y: 506 }),
])

/**
 * The list starts 5 below selfBox, the same gap as between domains. It has no scroll bar of its
 * own, so scrolling is left to the panel. As built it is as high as one domain and ends at 395 +
 * 560 = 955, inside the panel's 1100 - 76 - 44 = 980.
 */
export const HappySpace6UI = popup('寻宝收益', { width: 690, height: 1100 }, [
  panel({ var: 'content', x: 30, width: WIDTH, top: 76, bottom: 44, vScrollBarSkin: ' ', elasticEnabled: true }, [
    box({ var: 'selfBox', width: WIDTH, height: 390 }, [
      image({ skin: 'img/baseUI/bg5.png', width: WIDTH, height: 384 }),
      words('我的洞天福地', { ...line, var: 'selfTitleTxt', y: 14, fontSize: 28, color: ink.accent }),
      ...hunt(56),
      words('', { ...time, var: 'recCP', y: 56 }),
      income({ var: 'rwd1', x: 24, y: 126 }),
      income({ var: 'rwd2', x: 225, y: 126 }),
      income({ var: 'rwd3', x: 426, y: 126 }),
      list({ ...centred, var: 'listRwd', y: 186 }, icon(100)),
      blueButton('领取奖励', { var: 'btnGetRwd', x: 200, y: 334 }),
      goldButton('一键领取', { var: 'btnGetRwd2', x: 430, y: 334 }),
    ]),
    list({ var: 'list', y: 395, width: WIDTH, height: 560, repeatX: 1, spaceY: 5 }, domain),
  ]),
  closeButton(),
])
