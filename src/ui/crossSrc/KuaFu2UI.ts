/*
 * Shows the servers of a group as gates, two to a row in a scrolling list, with three ways to play
 * at the bottom. For a server that has not been grouped yet there is a second box, boxSingle, with
 * one large gate and a note saying so. It lies over the list and neither is hidden here, so the
 * code using the view has to show one of the two.
 */
import { box, image, list, view } from '../../engine'
import { closeButton, ink, outlined, pageTitle, pictureButton, ways, words } from '../pieces'

/**
 * Width of a gate and of the words on it. Two gates at 0 and 278 fill a row exactly, 278 + 240 =
 * 518, so a change here also touches the right gate's x and the widths of row, list and boxSrv.
 */
const WIDTH = 240
/**
 * Shared by the two lines under a gate. It is spread first, so keys written after it win, as
 * fontSize 20 does for the level.
 */
const line = { ...outlined, width: WIDTH, align: 'center' } as const

/** The gate to a server. */
const server = <const N extends string>(name: N, x: number) =>
  box({ name, x, width: WIDTH, height: 260 }, [
    image({ name: 'bgImg', skin: 'img/Happyspace/taizi1.png', x: 10, y: 144, width: 220 }),
    image({ name: 'topImg', skin: 'img/crossSrc/gate.png' }),
    box({ name: 'effect', x: WIDTH / 2, y: 102 }),
    image({ skin: 'img/baseUI/bg_time1.png', y: 188, width: WIDTH, height: 68 }),
    words('本服9999服', { ...line, name: 'serveLabel', y: 194 }),
    words('世界等级999级', { ...line, name: 'levelLabel', y: 226, fontSize: 20 }),
  ] as const)

/** What is played across servers now. */
const way = <const V extends string>(name: V, picture: string, x: number) =>
  pictureButton('img/baseUI/btn1.png', { var: name, x, y: 136, width: 214, height: 90 }, [
    image({ skin: `img/crossSrc/${picture}.png`, centerX: 0, centerY: -4 }),
  ])

/**
 * boxSrvEffect comes before the list and covers the same area, so effects put into it are drawn
 * behind the gates and cut off at the edges of the strip. The strip keeps 290 free above and
 * below; the lower 290 is just the height of boxBottom, so the two meet without overlapping on a
 * screen of any height.
 */
export const KuaFu2UI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'boxSrv', x: 116, top: 290, width: 518, bottom: 290 }, [
    box({ var: 'boxSrvEffect', width: 518, top: 0, bottom: 0, clip: true }, [box({ var: 'boxSrvEffectIn' })]),
    list(
      { var: 'listSrv', width: 518, top: 0, bottom: 0, repeatX: 1, vScrollBarSkin: ' ', elasticEnabled: true },
      box({ width: 518, height: 260, runtime: 'play/crossSrc/view/KuaFu2Cell' }, [server('left', 0), server('right', 278)]),
    ),
  ]),
  box({ var: 'boxSingle', width: 750, height: 500, centerY: -40 }, [
    image({ skin: 'img/Happyspace/taizi1.png', x: 245, y: 190, width: 260 }),
    image({ skin: 'img/crossSrc/gate.png', x: 255, y: 40 }),
    words('', { ...outlined, var: 'singleSrvNameLab', y: 290, width: 750, align: 'center', fontSize: 32, color: '#ffe27a' }),
    words('', { ...outlined, var: 'singleLevelLab', y: 336, width: 750, align: 'center' }),
    words('该服尚未进行跨服分组（TvT）', { ...outlined, y: 400, width: 750, align: 'center', fontSize: 28 }),
  ]),
  pageTitle('跨服时空', 375),
  ways({ btnTip: 'rules', btnRank: 'ranking' }, { x: 4, y: 190 }),
  box({ var: 'boxBottom', width: 750, height: 290, bottom: 0 }, [
    image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 738, height: 272 }),
    words('', { var: 'kfDownTitle', y: 24, width: 750, align: 'center', fontSize: 30, color: ink.accent }),
    way('ttzbBtn', 'ladder', 140),
    way('xmzBtn', 'guildWar', 375),
    way('kfjjcBtn', 'arena', 610),
    words('', { var: 'kfDownDest', y: 210, width: 750, align: 'center', fontSize: 22 }),
  ]),
  closeButton({ x: 706, y: 148 }),
])
