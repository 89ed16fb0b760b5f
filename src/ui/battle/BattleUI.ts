/*
 * Builds the fight screen in layers: the stage in boxShake at the back, then boxSlot, the info
 * band with its buttons, the two skill banners and a close button. Artifacts, camp signs and
 * banners are made by one builder per kind, called once for each side with a field name. Several
 * parts start hidden and wait for the fight's code to show them. Parts that occur more than once,
 * such as the lights progDot1 to progDot3, go by name within their own box.
 */
import { box, image, label, text, textInput, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, title } from '../pieces'

/**
 * The size given to the view and to the full layers, so that they share one coordinate frame. The
 * middle of boxShake at 375, 667 is half of it and has to change with it.
 */
const design = { width: 750, height: 1334 }

/** The place of an artifact, with the lights that tell when it acts. */
const artifact = <const V extends string>(field: V, x: number) =>
  box({ var: field, x, y: 233, width: 100, height: 100, visible: false }, [
    image({ skin: 'img/baseUI/di_art.png', x: -2, y: 86 }),
    ...[1, 2, 3].flatMap(i => [
      image({ skin: 'img/baseUI/Progress5bg.png', x: i * 26 - 13, y: 124 }),
      image({ name: `progDot${i}`, skin: 'img/baseUI/Progress5.png', x: i * 26 - 13, y: 124 }),
    ]),
  ])

/**
 * Two badges fit side by side under a camp: 0 spans 2 to 30 and 1 spans 34 to 62, within the 66 of
 * the picture. Both call their text labNum, so it has to be looked up inside imgNum0 or imgNum1.
 */
const badge = (i: number) =>
  box({ name: `imgNum${i}`, x: 2 + i * 32, y: 42, visible: false }, [
    image({ skin: 'img/baseUI/Progress5bg.png', width: 28, height: 28 }),
    label({ name: 'labNum', width: 28, height: 28, fontSize: 18, color: ink.light, align: 'center', valign: 'middle' }),
  ])
/** Shows the camps that a side is strong in. */
const camps = <const V extends string>(field: V, x: number) =>
  box({ var: field, x, y: 10, width: 66, height: 70, runtime: 'uiScript/ImgButton' }, [
    image({ name: 'imgCamp', skin: 'icon/camp0.png', width: 66, height: 66, mouseEnabled: false }),
    badge(0),
    badge(1),
  ])

/** The band with which a hero calls out a skill; it rests beside the screen. */
const banner = <const V extends string>(field: V, left: boolean) =>
  image({ var: field, skin: `img/zhandou/bg_skill${left ? 1 : 0}.png`, x: left ? -430 : 750, y: 468, visible: false }, [
    image({ name: 'imgHead', x: left ? 6 : 342, y: 5, width: 82, height: 82 }),
    label({ name: 'labHero', x: 104, y: 6, width: 222, fontSize: 22, color: ink.light, align: left ? 'left' : 'right' }),
    title('', { name: 'labName', x: 104, y: 30, width: 222, height: 58, fontSize: 44, align: left ? 'left' : 'right' }),
  ])

/** The button beside the word tells the rate. */
const rate = {
  ...goldButton('X1', { var: 'btnPalyRate', x: 135, y: 190, width: 176, height: 70, labelSize: 30, labelPadding: '0,24,6,92' }),
  child: [label({ text: '加速', x: 30, width: 62, height: 64, fontSize: 28, color: ink.gold, valign: 'middle' })],
} as const
/**
 * Common to the buttons of the test box, which add their own width and place.
 */
const small = { height: 46, labelSize: 20 }

/**
 * What lies in boxShake moves with it, about its middle because of the 0.5 anchors, while boxSlot
 * and the info band stay still. boxSlot covers the stage, so it takes no mouse input. imgFormB is
 * flipped about its x: 526 runs left to 476, the mirror of imgFormA from 224 to 274. boxButtons is
 * taller than boxInfo, and the test box at y 232 hangs below it. The banners wait at -430 and 750,
 * just outside the screen, and have to be moved in as well as made visible.
 */
export const BattleUI = view({ ...design, centerX: 0, centerY: 0 }, [
  box({ var: 'boxShake', ...design, x: 375, y: 667, anchorX: 0.5, anchorY: 0.5 }, [
    image({ var: 'imgBg', skin: 'common/battle_bg2.jpg', centerX: 0, centerY: 0, runtime: 'uiScript/AutoImage' }),
    box({ var: 'boxDark', ...design }),
    box({ var: 'boxLowEffect', ...design }),
    box({ var: 'boxPlayer', ...design }),
    artifact('boxArtifact1', 60),
    artifact('boxArtifact2', 590),
  ]),
  box({ var: 'boxSlot', ...design, mouseEnabled: false }),
  box({ var: 'boxInfo', width: 750, height: 224, bottom: 270 }, [
    image({ skin: 'img/zhandou/plateA.png', y: 8 }),
    image({ skin: 'img/zhandou/plateB.png', x: 440, y: 8 }),
    image({ skin: 'img/zhandou/VS1.png', x: 317, y: -12 }),
    camps('btnCampA', 12),
    camps('btnCampB', 672),
    text({ var: 'labNameA', x: 86, y: 8, width: 134, height: 76, fontSize: 26, color: ink.light, valign: 'middle' }),
    text({ var: 'labNameB', x: 530, y: 8, width: 134, height: 76, fontSize: 26, color: ink.light, valign: 'middle', align: 'right' }),
    image({ var: 'imgFormA', skin: 'img/zhandou/ZhenX_4.png', x: 224, y: 21, width: 50, height: 50 }),
    image({ var: 'imgFormB', skin: 'img/zhandou/ZhenX_4.png', x: 526, y: 21, width: 50, height: 50, scaleX: -1 }),
    image({ skin: 'img/herocut/tab.png', x: 165, y: 100 }),
    label({
      var: 'labRound',
      text: '第12/15回合',
      font: 'huihe_num',
      y: 102,
      width: 750,
      height: 46,
      align: 'center',
      valign: 'middle',
      runtime: 'uiScript/BMLabel',
    }),
    box({ var: 'boxButtons', width: 750, height: 342 }, [
      rate,
      blueButton('BUFF总览', { var: 'btnBuff', x: 375, y: 190, width: 176, height: 70, labelSize: 25 }),
      blueButton('跳过', { var: 'btnSkip', x: 615, y: 190, width: 176, height: 70, labelSize: 30 }),
      box({ var: 'boxTest', y: 232, width: 750, height: 110 }, [
        text({ text: '播放速率：', x: 16, y: 14, fontSize: 22, color: ink.light }),
        textInput({ var: 'inputRate', text: '1', x: 130, y: 10, width: 70, height: 34, fontSize: 22, bgColor: '#fff3d6', align: 'center' }),
        blueButton('go', { var: 'btnRate', x: 250, y: 28, width: 80, ...small }),
        blueButton('暂停', { var: 'btnPause', x: 560, y: 28, width: 100, ...small }),
        blueButton('跳过', { var: 'btnTestSkip', x: 670, y: 28, width: 100, ...small }),
        blueButton('min', { var: 'btnMinRound', x: 60, y: 80, width: 90, ...small }),
        blueButton('-', { var: 'btnSubRound', x: 150, y: 80, width: 70, ...small }),
        label({ var: 'labGoRound', text: '1', x: 190, y: 63, width: 70, height: 34, fontSize: 24, color: ink.light, align: 'center' }),
        blueButton('+', { var: 'btnAddRound', x: 300, y: 80, width: 70, ...small }),
        blueButton('max', { var: 'btnMaxRound', x: 390, y: 80, width: 90, ...small }),
        blueButton('go', { var: 'btnGoRound', x: 490, y: 80, width: 80, ...small }),
      ]),
    ]),
  ]),
  banner('imgSkillBCA', true),
  banner('imgSkillBCB', false),
  pictureButton('img/baseUI/close_1.png', { var: 'btnVideoClose', x: 702, y: 145, visible: false }),
])
