/*
 * Lays out two pages for calling heroes and the popups that go with them. Both pages come from
 * `callPage`, which takes what differs as lists of nodes and fixes their depth: the back wall
 * first, then `behind`, then the shared title, corners and buttons, then `more`. The elite page
 * puts three formations of cards in `behind`, the limited page a single hero model. The two popups
 * with milestones likewise share one layout and differ in the runtime of their cells. Names made
 * from numbers, such as `heroM4Box2`, are kept as literal types so that each node can be reached
 * by name.
 */
import { box, html, image, type LayoutNode, list, panel, type Props, radio, script, view } from '../../engine'
import { type Below, blueButton, closeButton, goldButton, ink, outlined, pictureButton, popup, redDot, title, words } from '../pieces'
import { price } from '../recruit/pieces'

/**
 * An empty square of 72 that holds a place for a picture to be put in later. Its offset fits the
 * left part of a corner field, beside texts that start at x 84.
 */
const icon = <const V extends string>(name: V) => box({ var: name, x: 6, y: 20, width: 72, height: 72 }, [])

/** A field in an upper corner. */
const corner = <const V extends string = '', const C extends readonly LayoutNode[] = []>(place: Props & { var?: V }, child: C) =>
  box({ y: 66, width: 210, height: 112, ...place }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 210, height: 112 }),
    ...child,
  ] as const)

/** A page on which heroes are called. `behind` stands before the back wall, and `sure` ends the sentence about the certain hero. */
const callPage = <
  const B extends readonly LayoutNode[],
  const S extends LayoutNode,
  const V extends string,
  const M extends readonly LayoutNode[],
>(
  caption: string,
  behind: B,
  certain: V,
  sure: S,
  more: M,
) =>
  view({ width: 750, top: 0, bottom: 0 }, [
    box({ width: 750, top: 0, bottom: 0, clip: true }, [image({ var: 'imgBg', skin: 'common/bg_EliteCall.png', centerY: 0 })]),
    ...behind,
    title(caption, { y: 4, width: 750, height: 60, fontSize: 50 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 704, y: 34 }),
    corner({ var: certain, x: 14 }, [
      icon('picHeroGrid'),
      words('剩余', { ...outlined, x: 84, y: 14, fontSize: 20 }),
      words('150', { ...outlined, var: 'campTimesLab', x: 126, y: 8, width: 70, fontSize: 28, color: '#ffd75a' }),
      words('次招募内必出', { ...outlined, x: 84, y: 46, width: 122, fontSize: 20 }),
      sure,
    ]),
    corner({ x: 526 }, [
      box({ var: 'prizeGrid', x: 10, y: 20, width: 72, height: 72 }, [script('uiScript/ScaleClick')]),
      words('下一阶段:\n0/30', { ...outlined, var: 'prizeLab', x: 90, y: 14, width: 114, height: 54, fontSize: 20, wordWrap: true }),
      image({ skin: 'img/baseUI/Progress4bg.png', x: 88, y: 78, width: 112, height: 20 }),
      image({ var: 'prizeProg', skin: 'img/baseUI/Progress4.png', x: 92, y: 82, width: 104, height: 12, runtime: 'uiScript/ProgBar' }),
      redDot('dotPrize', { x: -4, y: 4 }),
    ]),
    pictureButton('img/herorecruit/recruit.png', { var: 'btnOne', x: 150, bottom: 110 }),
    pictureButton('img/herorecruit/recruit_1.png', { var: 'btnTen', x: 600, bottom: 110 }),
    price('oneMoneyBox', { x: 25, bottom: 48 }),
    title('本次免费', { var: 'oneFreeTip', x: 25, width: 250, height: 44, bottom: 48, fontSize: 32 }),
    price('tenMoneyBox', { x: 475, bottom: 48 }),
    box({ var: 'freeCdTimeBox', x: 25, width: 250, height: 30, bottom: 8 }, [
      words('09:10:12', { ...outlined, var: 'freeCdTimeLab', width: 150, align: 'right', fontSize: 20, color: '#a9f07e' }),
      words('后免费', { ...outlined, x: 156, fontSize: 20 }),
    ]),
    words('活动时间:', { ...outlined, x: 466, bottom: 14, fontSize: 20 }),
    words('03月26日-04月17日', { ...outlined, var: 'activeTime', x: 557, bottom: 14, fontSize: 20, color: '#a9f07e' }),
    ...more,
  ] as const)

/**
 * A place gives the middle of a card, not its corner, because `card` anchors at 0.5 both ways. At
 * full size [375, 250] covers x 275 to 475 and y 105 to 395. Scaling also works from the middle,
 * so a smaller zoom leaves the card where it is.
 */
type Place = readonly [x: number, y: number]
/** The card of a hero, by its middle; all but the first may be smaller. */
const card = <const N extends 3 | 4 | 5, const I extends number>(count: N, i: I, [x, y]: Place, zoom: number) =>
  box({ var: `heroM${count}Box${i}`, x, y, width: 200, height: 290, anchorX: 0.5, anchorY: 0.5, scaleX: zoom, scaleY: zoom }, [
    box(
      {
        var: `heroDataM${count}Box${i}`,
        width: 200,
        height: 290,
        mouseEnabled: true,
        runtime: 'play/activity/eliteCall/EliteCallPickHeroCell',
      },
      [
        image({ skin: 'img/Activity/EC_herobg.png' }),
        image({ name: 'heroImg', x: 14, y: 14 }),
        image({ name: 'maskImg', skin: 'img/Activity/EC_mask.png', x: 14, y: 14, width: 172, height: 254 }),
        image({ name: 'upImg', skin: 'img/Activity/EC_UP.png', x: 140, y: -16 }),
        script('uiScript/Movement', { speed: 1200, distance: 5 }),
        script('uiScript/ScaleClick'),
      ],
    ),
  ])
/**
 * One formation. Only the one for three cards starts visible, since all formations share the same
 * area. The index of a place becomes part of the card's names, so the order of `places` matters,
 * and the first card ignores `zoom` and keeps its full size. The cast to `Below<N>` hides the
 * length from the type checker: pass exactly `count` places, or the names and their types no
 * longer agree.
 */
const cards = <const N extends 3 | 4 | 5>(count: N, places: readonly Place[], zoom = 1) =>
  box(
    { var: `moveBox${count}`, width: 750, height: 640, centerY: 0, visible: count === 3 },
    places.map((place, i) => card(count, i as Below<N>, place, i ? zoom : 1)),
  )

/**
 * The three formations sit in a box that ends 210 above the bottom, so `centerY` centres them in
 * the space over the call buttons. In the formations of four and five, the cards after the first
 * shrink to 172 by about 249. With four, the lowest card begins near y 349 while the first ends at
 * 361, so they overlap a little and the later one lies on top. The extra nodes at the end fill the
 * gap between the two price boxes.
 */
export const EliteCallUI = callPage(
  '精英点将',
  [
    box({ width: 750, top: 0, bottom: 210 }, [
      cards(3, [
        [375, 250],
        [610, 430],
        [140, 430],
      ]),
      cards(
        4,
        [
          [375, 216],
          [630, 370],
          [375, 474],
          [120, 370],
        ],
        0.86,
      ),
      cards(
        5,
        [
          [375, 216],
          [640, 318],
          [500, 484],
          [250, 484],
          [110, 318],
        ],
        0.86,
      ),
    ]),
  ],
  '',
  words('UP英雄', { ...outlined, x: 84, y: 74, width: 114, fontSize: 20 }),
  [
    pictureButton('img/Activity/btn.png', { var: 'btnChoose', x: 375, bottom: 130 }),
    box({ var: 'propMoneyBox', x: 300, width: 130, height: 44, bottom: 48, runtime: 'play/common/cell/MoneyCell' }, [
      image({ skin: 'img/baseUI/bg_time1.png', width: 130, height: 44 }),
      box({ name: 'moneyType', x: 8, y: 2, width: 40, height: 40 }),
      words('', { name: 'moneyValue', x: 56, height: 44, valign: 'middle', color: ink.light }),
    ]),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnBuy', x: 440, bottom: 48 }),
  ],
)

/**
 * `boxModel` is shifted by half its width and its whole height, so its bottom middle falls on
 * (375, 640) and the scale of 1.15 grows it upwards and sideways from there. Taps on the hero go
 * to `boxHeroClick`, a separate area of 300 by 500 around the same middle. `boxEffect` shares its
 * point with `btnUp`, lies beneath it and takes no mouse input. The hero's name here is a field to
 * be filled, where the elite page has a fixed text.
 */
export const LimitEliteCallUI = callPage(
  '限定点将',
  [
    box({ width: 750, height: 850, centerY: 0 }, [
      image({ var: 'imgHeroTip', x: 50, y: 206 }),
      box({ x: 375, y: 640, scaleX: 1.15, scaleY: 1.15 }, [box({ var: 'boxModel', x: -145, y: -417, width: 290, height: 417 })]),
      box({ var: 'boxHeroClick', x: 225, y: 150, width: 300, height: 500, mouseEnabled: true }, [script('uiScript/ScaleClick')]),
      box({ var: 'boxEffect', x: 666, y: 256, mouseEnabled: false }),
      pictureButton('img/Activity/tab3.png', { var: 'btnUp', x: 666, y: 256 }, [redDot('dotShop', { right: -2, top: -4 })]),
    ]),
  ],
  'timesBox',
  words('九天玄女', { ...outlined, var: 'timesHeroName', x: 84, y: 74, width: 114, fontSize: 20, color: '#ffd75a' }),
  [],
)

/**
 * Five cells fill the list exactly: 5 * 120 + 4 * 7 = 628. The radio button ignores the mouse and
 * merely shows the state, so a tap on it is left to the cell around it. Nothing is final until one
 * of the two buttons below is pressed.
 */
export const EliteCallChooseUI = popup('英雄选择', { width: 680, height: 405 }, [
  words('请在下面列表中选择一名英雄作为指定UP英雄', { y: 76, width: 680, align: 'center' }),
  list(
    { var: 'heroList', x: 26, y: 118, width: 628, height: 156, repeatX: 5, repeatY: 1, spaceX: 7, runtime: 'uiScript/CenterList' },
    box({ width: 120, height: 156, runtime: 'play/activity/eliteCall/EliteCallChooseCell' }, [
      box({ name: 'heroGrid', x: 5, width: 110, height: 110 }),
      radio({ name: 'btnSelect', skin: 'img/baseUI/radio1.png', stateNum: 2, x: 42, y: 118, mouseEnabled: false }),
    ]),
  ),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 320 }),
  goldButton('确定', { var: 'btnSure', x: 468, y: 320 }),
  closeButton(),
])

/** What a milestone pays, over its place on the bar. */
const milestone = <const I extends Below<5>, const R extends string>(i: I, runtime: R) =>
  box({ var: `prizeBox${i}`, x: 102 + i * 106, y: 122, width: 100, height: 198, runtime }, [
    box({ name: 'grid', width: 100, height: 100 }),
    image({ name: 'maskImg', skin: 'img/Activity/EC_mask.png', width: 100, height: 100 }),
    image({ name: 'got', skin: 'img/baseUI/getgo.png', x: 50, y: 50, anchorX: 0.5, anchorY: 0.5, scaleX: 0.6, scaleY: 0.6 }),
    redDot('', { x: 76, y: -6 }),
    image({ skin: 'img/Activity/EC_sanjiao.png', x: 36, y: 106 }),
    box({ var: `timesBox${i}`, x: 48, y: 134, width: 4, height: 22, visible: i < 4 }, [
      image({ skin: 'img/baseUI/black.png', width: 4, height: 22, alpha: 0.5 }),
    ]),
    words('', { var: `timesLab${i}`, name: 'num', y: 164, width: 100, align: 'center', color: ink.dark }),
    script('uiScript/ScaleClick'),
  ])
/**
 * The places match the fill of the bar, which runs from x 46 to 576. Its 530 pixels make five
 * steps of 106, and milestone `i` has its middle at 152 + 106 * i, so the first stands at one
 * fifth and the last, 102 + 424 + 50 = 576, at the very end. That is why the last one hides its
 * dividing mark. Change the width of the bar and the step in `milestone` together.
 */
const milestones = <const R extends string>(runtime: R) =>
  popup('查看奖励', { width: 680, height: 409 }, [
    words('当前已招募次数:', { x: 46, y: 80 }),
    words('0', { var: 'callTimeLab', x: 236, y: 76, width: 200, fontSize: 28, color: ink.accent }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 41, y: 256, width: 540 }),
    image({ var: 'timesPro', skin: 'img/baseUI/Progress4.png', x: 46, y: 261, width: 530, runtime: 'uiScript/CustomProgBar' }),
    milestone(0, runtime),
    milestone(1, runtime),
    milestone(2, runtime),
    milestone(3, runtime),
    milestone(4, runtime),
    words('限定点将期间到指定点将次数可获得对应奖励', { y: 328, width: 680, align: 'center', fontSize: 22 }),
    closeButton(),
  ])

/**
 * This popup and the next are the same down to the names of their nodes; the runtime of the cells
 * alone tells them apart, so a change to `milestones` moves both.
 */
export const EliteCallRwdUI = milestones('play/activity/eliteCall/EliteCallRwdCell')
export const LimitEliteCallRwdUI = milestones('play/activity/limitEliteCall/LimitEliteCallRwdCell')

/**
 * Returns a plain array to be spread into a box, and sits at that box's top left corner. The strip
 * is 52 high, which is why the texts below it start at y 64.
 */
const heading = (caption: string) => [
  image({ skin: 'img/baseUI/bg3.png', width: 606, height: 52 }),
  words(caption, { x: 20, height: 50, valign: 'middle', fontSize: 26, color: ink.accent }),
]

/**
 * Two sections in one scrolling panel. The second starts at y 240, which leaves the first text 240
 * - 64 = 176 pixels. Neither section has a fixed height, so `glBox` has to be moved down when the
 * first text is longer than that.
 */
export const EliteCallTipsUI = popup('规则说明', { width: 680, height: 714 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 29, y: 72, width: 622, height: 586 }),
  panel({ var: 'uiPanel', x: 37, y: 82, width: 606, height: 566, vScrollBarSkin: ' ', elasticEnabled: true }, [
    box({ var: 'contentBox', width: 606 }, [
      ...heading('内容详情'),
      html({ var: 'contentTip', x: 20, y: 64, width: 566, fontSize: 24, leading: 8, bold: true }),
    ]),
    box({ var: 'glBox', y: 240, width: 606 }, [
      ...heading('概率详情'),
      html({ var: 'gailvTip', x: 20, y: 64, width: 566, fontSize: 24, leading: 8, bold: true }),
    ]),
  ]),
  closeButton(),
])
