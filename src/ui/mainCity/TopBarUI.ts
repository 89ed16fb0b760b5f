/*
 * Lays out the bar along the top of the screen: head, level, name, power, experience and the
 * amounts of money, with a line for news and some debug readings below. Each amount is built by
 * purse, which spreads an icon, a number and a plus button into a box that the view places. The
 * box is what gets shown or hidden, so an amount comes and goes as a whole. Texts and pictures are
 * samples until the view is filled.
 */
import { box, image, label, script, view } from '../../engine'
import { ink, outlined, redDot } from '../pieces'

/** The beams of both bars are drawn beyond the design, for screens that are wider. */
const beam = { left: -60, right: -60 }

/** An amount on a dark strip, its icon at the left and a plus button at the right end. */
const purse = <const L extends string, const B extends string>(icon: string, lab: L, btn: B, width: number) =>
  [
    image({ skin: 'img/baseUI/bg_time1.png', x: 14, y: 6, width: width - 14, height: 34 }),
    image({ skin: icon, width: 46, height: 46 }),
    label({ var: lab, text: '999', x: 54, width: width - 90, height: 46, valign: 'middle', fontSize: 23, color: ink.light }),
    image({ var: btn, skin: 'img/baseUI/strip_1.png', x: width - 36, y: 3, width: 38, height: 40 }, [script('uiScript/ScaleClick')]),
  ] as const

/**
 * Gives no x, since the box around the lines sets it. The caller spaces the rows, 26 apart in
 * boxSpeed.
 */
const debugLine = <const V extends string>(name: V, text: string, y: number) => label({ var: name, text, y, fontSize: 20, ...outlined })

/**
 * The view is 550 high, yet most of it is empty, so mouseThrough lets clicks there reach what lies
 * below; the painted bar turns its own mouse on to catch those that land on it. imgNotch is 100
 * high with bottom 546, so it runs from y -96 to 4 and covers the strip above the design. m1Box
 * and heroExpBox share one place, with heroExpBox hidden at first: show one, hide the other. In a
 * purse of 206 the number spans x 54 to 170, just where the plus button begins.
 */
export const TopBarUI = view({ width: 750, height: 550, top: 0, centerX: 0, mouseThrough: true }, [
  image({ var: 'imgNotch', skin: 'common/notch.jpg', bottom: 546, ...beam, height: 100 }),
  image({ skin: 'img/baseUI/bg_top.png', ...beam, mouseEnabled: true }),
  image({ skin: 'img/baseUI/Progress4bg.png', x: 92, y: 76, width: 656, height: 14 }),
  image({ var: 'pbExp', skin: 'img/baseUI/Progress4.png', x: 100, y: 79, width: 645, height: 8, runtime: 'uiScript/ProgBar' }),
  box({ var: 'btnSpace', x: 2, y: 2, width: 100, height: 96 }, [
    image({ var: 'imgHead', skin: 'icon/head1001.png', x: 8, y: 8, width: 84, height: 84, runtime: 'uiScript/AutoImage' }),
    image({ var: 'imgFrame', skin: 'icon/headbox30001.png', scaleX: 0.8, scaleY: 0.8, runtime: 'uiScript/AutoImage' }),
    image({ skin: 'img/baseUI/activity_icon.png', x: 67, y: 58, width: 48, height: 50 }),
    label({
      var: 'txtLv',
      text: '188',
      x: 66,
      y: 60,
      width: 50,
      height: 42,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
      color: ink.dark,
    }),
    script('uiScript/ScaleClick'),
  ]),
  label({ var: 'txtName', text: '无名氏', x: 116, y: 8, fontSize: 25, ...outlined }),
  image({ skin: 'img/baseUI/CP.png', x: 112, y: 40, width: 32, height: 32 }),
  label({ ...outlined, var: 'labCP', text: '99999999', x: 148, y: 41, fontSize: 25, color: '#ffd36b' }),
  box({ x: 316, y: 16, width: 206, height: 46 }, [
    ...purse('icon/wealth10003.png', 'labM0', 'btnAddM0', 206),
    redDot('dotM0', { x: 188, y: -8 }),
  ]),
  box({ var: 'm1Box', x: 534, y: 16, width: 206, height: 46 }, purse('icon/wealth10004.png', 'labM1', 'btnAddM1', 206)),
  box(
    { var: 'heroExpBox', x: 534, y: 16, width: 206, height: 46, visible: false },
    purse('icon/wealth10002.png', 'labHeroExp', 'btnAddHeroExp', 206),
  ),
  image({ var: 'bulletinBack', skin: 'img/baseUI/Di_lamp.png', x: 50, y: 98, visible: false }),
  box({ var: 'boxBulletin', x: 104, y: 105, width: 483, height: 22 }),
  label({ var: 'labSrvTime', text: '服务器时间：', x: 12, y: 130, fontSize: 20, ...outlined, mouseEnabled: true }),
  box({ var: 'boxSpeed', x: 12, y: 160 }, [
    debugLine('inFlow', '下行流量：', 0),
    debugLine('outFlow', '上行流量：', 26),
    debugLine('inNum', '下行数量：', 52),
    debugLine('outNum', '上行数量：', 78),
  ]),
])
