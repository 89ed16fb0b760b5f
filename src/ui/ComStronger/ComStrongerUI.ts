/*
 * Lays out a page of recommended line-ups as plain data, with behaviour attached through the
 * `runtime` and `script` paths. Both lists of the page repeat the one `lineUp` template, so a
 * change to it shows above and below the analysis text. In it five heroes of 94 with gaps of 8
 * take 502, so the row ends at 520, clear of the glass centred on 560.
 */
import { box, html, image, list, panel, script } from '../../engine'
import { ink, page, pageTitle, pictureButton, sheet, words } from '../pieces'

/** A line-up: its title, its heroes, and the glass that shows more. */
const lineUp = box({ width: 612, height: 160, runtime: 'play/ComStronger/ComStrongerCell' }, [
  image({ name: 'back', skin: 'img/baseUI/bg3.png', width: 612, height: 160 }),
  image({ name: 'tileImage', skin: 'img/baseUI/di_title1.png', x: 8, y: 8, width: 420 }),
  words('', { name: 'tileLabel', x: 30, y: 12, fontSize: 26, color: ink.accent }),
  list(
    { name: 'heroList', x: 18, y: 54, repeatX: 5, spaceX: 8 },
    box({ width: 94, height: 94, runtime: 'play/ComStronger/ComStrongerHeroCell' }, [
      box({ name: 'Icon', width: 94, height: 94 }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  image({ name: 'checkBtn', skin: 'img/baseUI/loupe.png', x: 560, y: 92, anchorX: 0.5, anchorY: 0.5, scaleX: 1.3, scaleY: 1.3 }, [
    script('uiScript/ScaleClick'),
  ]),
])

/**
 * The two lists and `ContentDes` have no y here and `contentBox` no height, so this layout alone
 * does not settle how they stack.
 */
export const ComStrongerUI = page([
  image({ skin: 'common/hero2.png', runtime: 'uiScript/BgScaleImage' }),
  image({ skin: 'common/hero3.png', centerX: 0, top: 60 }),
  sheet,
  pageTitle('推荐阵容'),
  panel({ var: 'ContentPanel', x: 29, width: 612, top: 190, bottom: 164, vScrollBarSkin: ' ', elasticEnabled: true }, [
    box({ var: 'contentBox', width: 612 }, [
      list({ var: 'listTop', width: 612, spaceY: 7 }, lineUp),
      box({ var: 'ContentDes', width: 612, height: 175 }, [
        image({ var: 'ContextBack', skin: 'img/baseUI/paper_1.png', width: 612, height: 175 }),
        words('阵容分析', { x: 24, y: 12, fontSize: 26, color: ink.accent }),
        html({ var: 'CoreHeroLine', x: 24, y: 48, width: 560, fontSize: 24, leading: 8, bold: true }),
        pictureButton('img/baseUI/Arrow_1.png', { var: 'DestClose', x: 570, y: 28, rotation: 180 }),
      ]),
      list({ var: 'listDown', width: 612, spaceY: 7 }, lineUp),
    ]),
  ]),
])
