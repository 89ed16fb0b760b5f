/*
 * Lays out the windows of two events, one where eggs are smashed and one where cards are turned. A
 * part with `var` is a field for the code behind the window; inside a cell the parts carry `name`
 * instead, since one field couldn't stand for many copies, and `runtime` gives the path of the
 * code that drives the cell. Such names and paths must change on both sides together. Texts and
 * zeros set on those parts are what stands until that code writes. The two rules popups share one
 * frame, and the stamp for a won prize serves the card window and the choice of prizes alike.
 */
import { box, html, image, list, panel, radio, script, view } from '../../engine'
import { link } from '../hero/pieces'
import {
  type Named,
  bannerPopup,
  blueButton,
  closeButton,
  costAsk,
  goldButton,
  ink,
  outlined,
  pictureButton,
  popup,
  rewards,
  row,
  section,
  timeLeft,
  words,
} from '../pieces'

/**
 * Spread first wherever it is used, so that what follows can add to it or override it; the look of
 * a number is then the same in the egg window, in its purchase popup and in the money box of the
 * card window.
 */
const amount = { fontSize: 26, color: ink.dark } as const
/**
 * One sentence is cut into five pieces so that its two numbers can have their own colour, and each
 * x follows from the text before it. Six full-width glyphs of 22 take 132, so the piece at 91 ends
 * at 223, where 50 begins. Another font size or wording means working out every later x again. The
 * numbers carry no `var`, so they change only here.
 */
const rule = { y: 908, fontSize: 22 } as const

/**
 * The egg hangs from a box of 1 by 1 at (375, 550) and is anchored at the middle of its lower
 * edge, so it stands on that point whatever the size of its picture. The count and the plate
 * behind it share one rectangle (366, 584, 100 by 44); move them together. `btnAdd` starts hidden
 * and has to be shown by code. `rmbLab` and `m1Lab` hold number and unit in one text, so whoever
 * writes there must write the unit too.
 */
export const GoldenEggUI = bannerPopup('icon/headEgg.jpg', 1000, [
  timeLeft('labTime', '活动时间：', { x: 30, y: 144 }),
  words('累计充值:', { x: 50, y: 208 }),
  words('0元', { ...amount, var: 'rmbLab', x: 162, y: 206, width: 150 }),
  words('累计消费:', { x: 330, y: 208 }),
  words('0元宝', { ...amount, var: 'm1Lab', x: 442, y: 206, width: 200 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 686, y: 222 }),
  box({ var: 'eggModelBox', x: 375, y: 550, width: 1, height: 1 }, [
    image({ var: 'eggImg', skin: 'img/Activity/egg.png', anchorX: 0.5, anchorY: 1 }),
  ]),
  words('砸蛋次数:', { x: 248, y: 584, height: 44, valign: 'middle' }),
  image({ skin: 'img/baseUI/di_num.png', x: 366, y: 584, width: 100, height: 44 }),
  words('0', { ...amount, var: 'eggTimesLab', x: 366, y: 584, width: 100, height: 44, align: 'center', valign: 'middle' }),
  pictureButton('img/baseUI/strip_1.png', { var: 'btnAdd', x: 494, y: 606, visible: false }),
  blueButton('砸一次', { var: 'btnOne', x: 230, y: 680, width: 220 }),
  goldButton('砸十次', { var: 'btnTen', x: 520, y: 680, width: 220 }),
  section('奖励预览', { x: 50, y: 728, width: 650 }, []),
  rewards('previewList', { x: 50, y: 772, width: 650 }),
  words('（每累计充值', { ...rule, x: 91 }),
  words('50', { ...rule, x: 223, color: ink.enough }),
  words('元或消耗', { ...rule, x: 250 }),
  words('2000', { ...rule, x: 340, color: ink.enough }),
  words('元宝可获得一次砸蛋机会）', { ...rule, x: 394 }),
])

/**
 * Kept in a constant because the export below takes it apart into props and child; `centerY` comes
 * after the spread there and so wins over any that the props bring.
 */
const purchase = costAsk('次数购买', [
  words('今日可购买次数:', { x: 210, y: 200 }),
  words('0', { ...amount, var: 'buyTimes', x: 396, y: 198, width: 80 }),
])
/** Higher than others: 确定 would lie over the button that opens it. */
export const GoldenEggBuyUI = view({ ...purchase.props, centerY: -120 }, purchase.child)

/** What the rules of an event say, in parts that scroll. */
const field = { skin: 'img/baseUI/bg5.png', x: 14, y: 72, width: 652 } as const,
  parts = { var: 'uiPanel', x: 20, y: 82, width: 640, vScrollBarSkin: ' ', elasticEnabled: true } as const,
  sentences = { x: 20, y: 54, width: 600, fontSize: 24, leading: 8 } as const

/**
 * The paper is 128 lower than the popup (870 - 742) and the panel 20 lower than the paper, which
 * leaves a rim of 10 above and below; keep these differences when changing a height. Five cells of
 * 130 that overlap by 4 take 634, which fits the 640 of the section. `glBox` starts at 200 and the
 * text at 54, so a text taller than 146 reaches into it unless the box is moved.
 */
export const GoldenEggTipsUI = popup('规则说明', { width: 680, height: 870 }, [
  image({ ...field, height: 742 }),
  panel({ ...parts, height: 722 }, [
    section('内容详情', { var: 'contentBox', width: 640 }, [html({ ...sentences, var: 'contentTip' })]),
    section('概率详情', { var: 'glBox', y: 200, width: 640 }, [
      image({ var: 'listBackImg', skin: 'img/baseUI/bg3.png', y: 50, width: 640, height: 480 }),
      list(
        { var: 'chanceList', x: 4, y: 64, repeatX: 5, spaceX: -4 },
        box({ width: 130, height: 150, runtime: 'play/goldenEgg/GoldenEggTipCell' }, [
          box({ name: 'propBox', x: 12, width: 106, height: 106 }),
          words('', { name: 'chance', y: 112, width: 130, align: 'center', fontSize: 22, color: ink.dark }),
        ]),
      ),
    ]),
  ]),
  closeButton(),
])

/** The stamp on a prize that was won. */
const got = <const V extends string = ''>(place: Named<V>) =>
  image({
    ...place,
    skin: 'img/baseUI/getgo.png',
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.6,
    scaleY: 0.6,
    mouseEnabled: false,
  } as Named<V>)

/**
 * The grid is filled exactly: seven cards of 84 with gaps of 9 make 588 + 54 = 642 across, and
 * five rows make 420 + 36 = 456 down, so 35 cards show at once. `backImg` and `propGrid` are
 * anchored at mid-width, hence a change of `scaleX` folds them about the middle of the card. The
 * parts of a card lie over each other and none is hidden here, so the cell has to pick what shows.
 * The stamp and the effect ignore the mouse and leave the click to what lies below.
 */
export const SecretBox1UI = popup('乾坤宝匣', { width: 750, height: 1000 }, [
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 70, y: 112 }),
  words('终极大奖', { y: 68, width: 750, align: 'center', fontSize: 26, color: ink.accent }),
  box({ var: 'btnProp', x: 315, y: 108, width: 120, height: 120 }, [
    image({ var: 'gridBack', skin: 'img/grid/empty.png', width: 120, height: 120 }),
    image({ var: 'imgAdd', skin: 'img/baseUI/strip_1.png', x: 60, y: 60, anchorX: 0.5, anchorY: 0.5 }),
    box({ var: 'boxCtn', width: 120, height: 120 }),
    got({ var: 'imgGot', x: 60, y: 60 }),
    script('uiScript/ScaleClick'),
  ]),
  words('第1轮', { var: 'roundLab', y: 238, width: 750, align: 'center', fontSize: 26, color: ink.dark }),
  link('前往下一轮', { var: 'btnNext', x: 620, y: 256 }),
  words('点击格子翻牌', { y: 288, width: 750, align: 'center' }),
  list(
    { var: 'listCell', x: 54, y: 328, width: 642, height: 456, repeatX: 7, spaceX: 9, spaceY: 9 },
    box({ width: 84, height: 84, runtime: 'play/activity/actSecretBox/ActSecretBoxCell' }, [
      image({ name: 'backImg', skin: 'img/herorecruit/bg_Card.png', x: 42, width: 84, height: 84, anchorX: 0.5 }),
      image({ name: 'imgAdd', skin: 'img/baseUI/strip_1.png', x: 42, y: 42, anchorX: 0.5, anchorY: 0.5 }),
      box({ name: 'propGrid', x: 42, width: 84, height: 84, anchorX: 0.5 }),
      box({ name: 'boxEffect', x: 42, y: 42, scaleX: 0.6, scaleY: 0.6, mouseEnabled: false }),
      words('下一轮', { ...outlined, name: 'nextLab', y: 26, width: 84, align: 'center', mouseEnabled: false }),
    ]),
  ),
  box({ var: 'moneyBox', x: 285, y: 808, width: 180, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', width: 150, height: 44 }),
    box({ name: 'moneyType', x: 8, width: 44, height: 44 }),
    words('', { ...amount, name: 'moneyValue', x: 62, height: 44, valign: 'middle' }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnAddProp', x: 172, y: 22 }),
  ]),
  timeLeft('labTime', '剩余时间：', { centerX: 0, y: 880 }),
  closeButton(),
])

/**
 * A list in a list: each row is a round, and its inner list holds the prizes of that round, five
 * of 112 with gaps of 6, 584 in a width of 590. `roundLab` is 30 wide at a font size of 26, so
 * `wordWrap` breaks it after each Chinese glyph and it reads downwards. The radio ignores the
 * mouse and can't tick itself; the click belongs to the cell, and code must set the mark. Mask,
 * lock and stamp lie over the prize and ignore the mouse for the same reason.
 */
export const SecretBoxChooseUI = popup('设置终极大奖', { width: 700, height: 850 }, [
  words('选择本轮终极大奖', { y: 74, width: 700, align: 'center' }),
  list(
    { var: 'roundList', x: 24, y: 114, width: 652, height: 600, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ', elasticEnabled: true },
    row({ width: 652, height: 158, runtime: 'play/activity/actSecretBox/ActSecretChooseRCell' }, [
      words('', {
        name: 'roundLab',
        x: 16,
        width: 30,
        height: 150,
        align: 'center',
        valign: 'middle',
        fontSize: 26,
        color: ink.accent,
        wordWrap: true,
      }),
      list(
        { name: 'propList', x: 56, y: 8, width: 590, height: 142, repeatX: 5, repeatY: 1, spaceX: 6 },
        box({ width: 112, height: 142, runtime: 'play/activity/actSecretBox/ActSecretBoxChooseCell' }, [
          box({ name: 'propGrid', x: 8, width: 96, height: 96 }),
          image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 8, width: 96, height: 96, alpha: 0.7, mouseEnabled: false }),
          image({ name: 'imgLock', skin: 'img/baseUI/suo1.png', x: 34, y: 20, width: 44, height: 48, mouseEnabled: false }),
          got({ name: 'imgGot', x: 56, y: 48 }),
          radio({
            name: 'chooseRadio',
            skin: 'img/baseUI/radio1.png',
            stateNum: 2,
            x: 12,
            y: 104,
            scaleX: 0.8,
            scaleY: 0.8,
            mouseEnabled: false,
          }),
          words('', { name: 'chooseNumLab', x: 50, y: 106, width: 58, fontSize: 22, color: ink.dark }),
        ]),
      ),
    ]),
  ),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 764 }),
  goldButton('确定', { var: 'btnSure', x: 488, y: 764 }),
  closeButton(),
])

/**
 * The same frame as the egg rules, 156 lower in popup, paper and panel alike. In a row the name
 * takes 440 and the count the last 140 of 600, so a gap of 20 stays between them. `desBox` gets no
 * y here, but it has a `var` and can be placed once the prize list has its length.
 */
export const SecretBoxTipsUI = popup('规则说明', { width: 680, height: 714 }, [
  image({ ...field, height: 586 }),
  panel({ ...parts, height: 566 }, [
    section('奖励详情', { var: 'prizeBox', width: 640 }, [
      words('', { var: 'prizeTitle', x: 20, y: 50, fontSize: 26, color: ink.accent }),
      list(
        { var: 'prizeList', x: 20, y: 90, width: 600, repeatX: 1, spaceY: 4 },
        box({ width: 600, height: 34, runtime: 'play/activity/actSecretBox/ActSecretBoxTipsCell' }, [
          words('', { name: 'nameLab', width: 440, height: 34, valign: 'middle' }),
          words('', { name: 'timesLab', x: 460, width: 140, height: 34, align: 'right', valign: 'middle', color: ink.dark }),
        ]),
      ),
    ]),
    section('说明详情', { var: 'desBox', width: 640 }, [html({ ...sentences, var: 'des', bold: true })]),
  ]),
  closeButton(),
])
