import { box, image, label, script, view } from '../../engine'
import { ink, title, words } from '../pieces'

/** Taps go through to the control that the bubble points at, except on the assistant's words and the skip button. */
export const GuideUI = view({ left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
  image({ var: 'imgRing', skin: 'img/guide/ring.png', mouseEnabled: false }),
  // as high as its words; see the manager
  box({ var: 'boxTip', width: 750, height: 130, bottom: 150, centerX: 0, mouseEnabled: true }, [
    image({ var: 'imgAssistant', skin: 'common/New_character.png', anchorX: 0.5, anchorY: 1, y: 32 }),
    image({ skin: 'img/guide/New_background.png', left: 0, right: 0, top: 0, bottom: 0 }),
    title('小助手', { x: 20, y: 2, width: 200, height: 52, fontSize: 30 }),
    words('', { var: 'labTip', x: 40, y: 66, width: 640, fontSize: 28, color: ink.dark, wordWrap: true }),
    image({ var: 'imgArrow', skin: 'img/baseUI/Arrow_4.png', x: 690, bottom: 22 }, [
      script('uiScript/Movement', { speed: 600, distance: 5 }),
    ]),
  ]),
  box({ var: 'boxBubble', width: 314, height: 76, anchorX: 0.5, mouseEnabled: false }, [
    box({ width: 314, height: 76 }, [
      image({ skin: 'img/guide/bubble.png' }),
      image({ var: 'imgCorner', skin: 'img/guide/bubble1.png', anchorX: 0.5, x: 157, y: 66 }),
      label({
        var: 'labBubble',
        width: 314,
        height: 70,
        align: 'center',
        valign: 'middle',
        fontSize: 28,
        bold: true,
        color: ink.accent,
        wordWrap: true,
      }),
      script('uiScript/Movement', { speed: 500, distance: 8 }),
    ]),
  ]),
  image({ var: 'btnSkip', skin: 'img/guide/New_skip.png', right: 92, top: 100, runtime: 'uiScript/ImgButton' }),
])
