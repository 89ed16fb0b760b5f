/*
 * Stacks two cards of the same build that differ in var, poster and caption. Each card holds two
 * states on the same ground: a progress box with one button, and a count of days with another. The
 * boxes overlap and the buttons coincide, so just one of each pair can be read at a time.
 */
import { box, image, view } from '../../engine'
import { blueButton, goldButton, ink, outlined, title, words } from '../pieces'

/**
 * Shared by btnGo and btnGet, which therefore cover each other exactly. Changing the place of one
 * alone would make the button jump when the state changes.
 */
const button = { x: 606, y: 338, width: 190, height: 76, labelSize: 30 }
/**
 * One height and middle alignment keep texts of different size level, such as the number of size
 * 32 beside its smaller neighbours at y 90. The const assertion keeps 'middle' a literal type
 * instead of a plain string.
 */
const line = { height: 36, valign: 'middle' } as const

/** A poster with what the card pays, and below it how far it is. */
const card = <const V extends string>(name: V, y: number, poster: string, caption: string) =>
  box({ var: name, x: 11, y, width: 727, height: 404, runtime: 'play/welfare/monthCard/MonthCardCell' }, [
    image({ skin: 'img/Welfare/pare_0.png', width: 727, height: 404 }),
    image({ skin: poster, x: 8, y: 8 }),
    title(caption, { x: 24, y: 24, width: 380, height: 50, fontSize: 40 }),
    words('每日可领取', { ...outlined, ...line, x: 30, y: 90 }),
    words('', { ...outlined, ...line, name: 'labM1', x: 160, y: 90, width: 62, align: 'center', fontSize: 32, color: '#ffd75a' }),
    image({ skin: 'icon/wealth10004.png', x: 226, y: 90, width: 36, height: 36 }),
    words('持续', { ...outlined, ...line, x: 30, y: 132 }),
    words('30天', { ...outlined, ...line, x: 86, y: 132, color: '#ffd75a' }),
    box({ name: 'progBox', x: 62, y: 302, width: 430, height: 80 }, [
      words('任意累计充值达到', { ...line, fontSize: 22 }),
      words('', { ...line, name: 'labRMB', x: 184, width: 60, align: 'center', fontSize: 26, color: ink.accent }),
      words('即可激活', { ...line, x: 252, fontSize: 22 }),
      image({ skin: 'img/baseUI/Progress3bg.png', y: 42, width: 430, height: 32 }),
      image({ name: 'progBar', skin: 'img/baseUI/Progress3.png', x: 4, y: 46, width: 422, height: 24, runtime: 'uiScript/ProgBar' }),
      words('', { ...outlined, name: 'labProg', y: 42, width: 430, height: 32, align: 'center', valign: 'middle', fontSize: 22 }),
    ]),
    box({ name: 'getDaysBox', x: 62, y: 318, width: 300, height: 40 }, [
      words('当前已领取:', { ...line, fontSize: 26 }),
      words('', { ...line, name: 'labGetDays', x: 148, width: 44, align: 'center', fontSize: 30, color: ink.accent }),
      words('天', { ...line, x: 198, fontSize: 26 }),
    ]),
    blueButton('充值激活', { ...button, name: 'btnGo' }),
    goldButton('领取', { ...button, name: 'btnGet' }),
  ])

/**
 * The cards fill the inner box: 2 + 404 = 406, a gap of 20, then 426 + 404 = 830 of 832. The box
 * is centred, so a taller page gains room above and below alike.
 */
export const MonthCardUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, height: 832, centerY: 0 }, [
    card('box1', 2, 'img/Welfare/bg1.jpg', '充值就送荣耀月卡'),
    card('box2', 426, 'img/Welfare/bg2.jpg', '充值就送至尊月卡'),
  ]),
])
