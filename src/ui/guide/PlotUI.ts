import { box, image, label, script, view } from '../../engine'

/** Somebody tells the story, on a strip over the lower edge. A tap anywhere leads on. */
export const PlotUI = view({ left: 0, right: 0, top: 0, bottom: 0 }, [
  box({ width: 750, height: 160, centerX: 0, bottom: 150 }, [
    image({ skin: 'img/zhandou/bg.png', width: 750, height: 160 }),
    image({ var: 'imgPic', x: -66, bottom: 0, scaleX: 0.8, scaleY: 0.8, runtime: 'uiScript/AutoImage' }),
    label({
      var: 'labContent',
      x: 248,
      width: 484,
      height: 160,
      valign: 'middle',
      wordWrap: true,
      leading: 7,
      fontSize: 26,
      bold: true,
      color: '#fffdf1',
    }),
    image({ skin: 'img/baseUI/Arrow_4.png', x: 696, y: 118 }, [script('uiScript/Movement', { speed: 600, distance: 5 })]),
  ]),
])
