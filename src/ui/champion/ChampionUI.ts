/*
 * Lays out the entrance to two competitions, one per tab, with the hall of the best above and a
 * paper with details below. Both tabs have the same form: three values, the season with its time
 * left, a hint on rewards and a button to enter. The helpers place these by line number, so both
 * detail boxes keep the same grid.
 */
import { box, image, tab, view } from '../../engine'
import { blueButton, closeButton, goldButton, hallOfBest, ink, outlined, pictureButton, redDot, ways, words, wordTab } from '../pieces'

/**
 * Lines repeat every 37. Captions are reckoned at 24 a character, so one of five puts its value at
 * 5 * 24 - 2 = 118 with a width of 310; every value thus ends at 428.
 */
const line = (i: number) => ({ y: i * 37, height: 36, valign: 'middle' }) as const

/** A value with its caption. */
const value = <const V extends string>(i: number, caption: string, name: V) =>
  [
    words(caption, line(i)),
    words('', { ...line(i), var: name, x: caption.length * 24 - 2, width: 430 - caption.length * 24, color: ink.dark }),
  ] as const
/** The time of a season, and below it what is left of that. */
const season = <const S extends string, const L extends string>(i: number, span: S, left: L) =>
  [
    ...value(i, '赛季时间:', span),
    words('', { ...line(i + 1), var: left, width: 430, color: ink.enough }),
    words('系统提示:赛季结束时将通过邮件发放排名奖励', { y: (i + 2) * 37 + 4, width: 480, fontSize: 20 }),
  ] as const
/**
 * Shared by both detail boxes, which lie on each other; only one may show.
 */
const details = { x: 32, y: 930, width: 690, height: 230, mouseThrough: true }
/**
 * Keeps both enter buttons in one spot. In screen terms its x is 32 + 596 = 628, the same as that
 * of `btnPostion` above.
 */
const enter = { x: 596, y: 142, width: 200, height: 76, labelSize: 30 }

/**
 * `btnAdd` is placed by hand level with the third line: 2 * 37 + 36 / 2 = 92. If the order of the
 * values changes, it must move too. The two title pictures also share one place, one for each tab.
 */
export const ChampionUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'backImg', skin: 'common/bg_champ.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    hallOfBest('topShowBox', 'titles'),
    image({ var: 'titleTag0', skin: 'img/champion/img2.png', centerX: 0, y: 166 }),
    image({ var: 'titleTag1', skin: 'img/champion/img1.png', centerX: 0, y: 166 }),
    tab({ var: 'tabType', x: 192, y: 118, space: 12, selectedIndex: 1 }, [wordTab(0, '排位赛', 176), wordTab(1, '三界争霸', 176)]),
    ways({ btnTips: 'rules', btnRank: 'ranking' }, { x: 4, y: 190 }),
    pictureButton('img/champion/btn_1.png', { var: 'btnSpace', x: 46, y: 430 }),
    closeButton({ x: 706, y: 148 }),

    image({ skin: 'img/champion/word_bg.png', x: 215, y: 866, width: 320, height: 42 }),
    words('被膜拜次数:', { ...outlined, x: 270, y: 868, height: 36, valign: 'middle' }),
    words('', { ...outlined, var: 'admiredTimesLab', x: 408, y: 868, width: 90, height: 36, valign: 'middle', color: '#ffe27a' }),

    image({ skin: 'img/baseUI/paper_6.png', x: 6, y: 908, width: 738, height: 268 }),
    box({ var: 'detailBox0', ...details }, [
      ...value(0, '我的积分:', 'pointLab0'),
      ...value(1, '我的排名:', 'rankLab0'),
      ...value(2, '挑战卷数:', 'propNumLab0'),
      pictureButton('img/baseUI/strip_1.png', { var: 'btnAdd', x: 224, y: 92 }),
      ...season(3, 'timeTip0', 'timeLeft0'),
      goldButton('进入挑战', { ...enter, var: 'btnArea' }, [redDot('dotArea', { right: -2, top: -4 })]),
    ]),
    box({ var: 'detailBox1', ...details }, [
      ...value(0, '当前赛程:', 'roundTipLab'),
      ...value(1, '当前排名:', 'rankLab1'),
      ...value(2, '历史最高排名:', 'rankHistory1'),
      ...season(3, 'timeTip1', 'timeLeft1'),
      goldButton('进入挑战', { ...enter, var: 'btnChampion' }, [redDot('dotChampion', { right: -2, top: -4 })]),
    ]),
    blueButton('我的布阵', { var: 'btnPostion', x: 628, y: 978, width: 200, labelSize: 30 }),
  ]),
])
