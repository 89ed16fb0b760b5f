/*
 * Lays out the main screen of the endless mode and the bar shown during a run. The panel holds
 * rewards, the best three players and the buttons that lead to a fight; platform is an empty layer
 * above it, and challenge, hidden at first, lies on top of both. Small builders supply the
 * repeated cells, captions and ranking rows. The ranking vars count from zero but the medal
 * pictures from one, so rank0 wears Medal_1.
 */
import { box, html, image, list, view } from '../../engine'
import { blueButton, closeButton, contestWay, goldButton, ink, pictureButton, redDot, title, words } from '../pieces'

/**
 * Spread first into both reward strips, so that what a strip sets after it wins. One row and a gap
 * of 10 mean that two prizes of 100 take 210 of the 220 pixels in listFirstRwd.
 */
const prizes = { repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' } as const
/**
 * The cell and its boxCtn share one size, so a single number keeps the icon filling the cell;
 * change both together.
 */
const prize = (size: number) =>
  box({ width: size, height: size, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: size, height: size })])
/**
 * The left edge is fixed at 34 so that the captions of all sections line up; only the height
 * differs.
 */
const heading = (caption: string, y: number) => words(caption, { x: 34, y, fontSize: 26, color: '#ffe6a3' })

/** A place among the best three. */
const place = <const N extends 0 | 1 | 2>(n: N) =>
  box({ var: `rank${n}`, x: 30, y: 508 + n * 54, width: 690, height: 50 }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 690, height: 50 }),
    image({ skin: `img/baseUI/Medal_${n + 1}.png`, x: 16, y: 2, width: 43, height: 46 }),
    words('', { name: 'labName', x: 90, height: 50, valign: 'middle', fontSize: 26, color: ink.light }),
    words('', { name: 'labLevel', x: 500, width: 170, height: 50, align: 'right', valign: 'middle', fontSize: 26, color: '#ffe6a3' }),
  ])

/**
 * Order is depth here: platform spans the whole height above the panel and needs mouseThrough, or
 * it would keep taps from the buttons below. The challenge bar covers y 98 to 216, where the help
 * and close buttons of the panel stand, so it brings its own cQuit. Inside the panel one block
 * hangs from the top and the other from the bottom. The last ranking row ends at 330 + 666 = 996
 * and the lower block starts 310 above the bottom edge, so they meet on a stage lower than 1306.
 * labMaxLevel lies across boxFirstRwd, so show one or the other.
 */
export const EndlessUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'panel', width: 750, top: 0, bottom: 0 }, [
    image({ skin: 'common/bg_endless.jpg', y: 98, height: 330 }),
    box({ width: 750, height: 830, top: 330, mouseThrough: true }, [
      heading('玩法奖励', 110),
      pictureButton('img/baseUI/loupe.png', { var: 'btnAllRwd', x: 166, y: 125 }),
      list({ ...prizes, var: 'allRwd', x: 30, y: 148, width: 690, height: 100 }, prize(100)),
      heading('首通奖励', 262),
      box({ var: 'boxFirstRwd', x: 30, y: 300, width: 690, height: 150 }, [
        image({ skin: 'img/baseUI/bg_time1.png', width: 690, height: 150 }),
        words('', { var: 'labFirstRwd', x: 20, y: 14, fontSize: 26, color: ink.light }),
        html({ var: 'htmlRecord', x: 20, y: 56, width: 260, fontSize: 22, color: '#ded5c3' }),
        html({ var: 'htmlMoreLevel', x: 20, y: 92, width: 260, fontSize: 22, color: '#ded5c3' }),
        list({ ...prizes, var: 'listFirstRwd', x: 270, y: 26, width: 220, height: 100 }, prize(100)),
        goldButton('领取', { var: 'btnGetFirst', x: 590, y: 76, width: 170, height: 70 }, [
          image({ name: 'dot', skin: 'img/baseUI/dian0.png', x: 146, y: -4 }),
        ]),
      ]),
      words('当前关卡全部完成，敬请期待后续', { var: 'labMaxLevel', y: 360, width: 750, align: 'center', fontSize: 28, color: ink.light }),
      heading('排行榜', 468),
      words('点击查看详情', {
        var: 'btnRank',
        x: 560,
        y: 468,
        width: 160,
        align: 'right',
        color: '#9be36a',
        underline: true,
        mouseEnabled: true,
      }),
      place(0),
      place(1),
      place(2),
    ]),
    box({ width: 750, height: 170, bottom: 140, mouseThrough: true }, [
      contestWay('btnActEndless', 1009, { x: 70, y: 46 }),
      blueButton('好友助阵', { var: 'btnAid', x: 250, y: 50, width: 200 }, [redDot('dotAid', { right: -4, top: -4 })]),
      words('选择一位好友的英雄帮助', { var: 'labAidHeroTip', x: 130, y: 94, width: 240, align: 'center', fontSize: 20, color: '#ded5c3' }),
      goldButton('开始挑战', { var: 'btnBattle', x: 520, y: 50, width: 260, height: 84 }, [redDot('dotBattle', { right: -4, top: -4 })]),
      words('', { var: 'todayPass', x: 380, y: 100, width: 290, align: 'center', fontSize: 20, color: '#ded5c3' }),
    ]),
    pictureButton('img/baseUI/Q_mark.png', { var: 'tips', x: 48, y: 148 }),
    closeButton({ x: 706, y: 148 }),
  ]),
  box({ var: 'platform', width: 750, top: 0, bottom: 0, mouseThrough: true }),
  // free between the top bar and the artifacts of a fight
  box({ var: 'challenge', y: 98, width: 750, height: 118, visible: false }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 750, height: 118 }),
    title('第1关', { var: 'cLevel', x: 16, y: 2, width: 170, height: 50, fontSize: 34, align: 'left' }),
    words('增益效果:', { x: 200, y: 12, fontSize: 22, color: '#ffe6a3' }),
    words('', { var: 'cBuff', x: 304, width: 240, height: 54, valign: 'middle', wordWrap: true, fontSize: 20, color: ink.light }),
    words('已累计奖励：', { x: 20, y: 66, fontSize: 22, color: '#ffe6a3' }),
    list(
      { var: 'cListRwd', x: 148, y: 58, width: 400, height: 44, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ' },
      box({ width: 126, height: 44, runtime: 'play/common/grid/GridCell' }, [
        box({ name: 'boxWealth', width: 36, height: 36, y: 4 }),
        words('', { name: 'labNum', x: 40, height: 44, valign: 'middle', fontSize: 20, color: ink.light }),
      ]),
    ),
    words('暂无', { var: 'cNoneRwd', x: 152, y: 66, fontSize: 22, color: ink.light }),
    box({ var: 'cBtnFirst', x: 556, y: 12, width: 110, height: 94, mouseEnabled: true }, [
      image({ skin: 'img/baseUI/chest_4.png', x: 18, width: 74, height: 64 }),
      html({ var: 'cHtmlFirst', y: 66, width: 110, fontSize: 20, align: 'center', color: ink.light }),
      image({ var: 'cMaskFirst', skin: 'img/baseUI/dian0.png', x: 82, y: -2, visible: false }),
    ]),
    pictureButton('img/baseUI/close_1.png', { var: 'cQuit', x: 708, y: 52 }),
  ]),
])
