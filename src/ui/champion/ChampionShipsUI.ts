/*
 * Lays out the championship screen: four tabs over one painted frame and the strip below it. Each
 * tab has its own full-size box, `box0` to `box3`, in the order of the tab indexes, and the third,
 * the bracket, is selected at first. The versus panel stands outside these boxes, beneath them, so
 * it belongs to no single tab. Season texts and the row of buttons at the bottom are likewise
 * common to the screen.
 */
import { box, image, list, tab, view } from '../../engine'
import { closeButton, emptyNoteOf, goldButton, ink, outlined, pictureButton, words, wordTab } from '../pieces'
import { finalPage, groupPage } from './bracket'
import { championRow, ownChampionRow } from './pieces'
import { versusPanel } from './versus'

/** The painted frame, and below it a strip: what belongs to each tab, then the season and the ways out. */
const frame = { y: 186, width: 750, height: 735 },
  strip = { x: 28, y: 936, width: 694, height: 124 }
/**
 * One height with middle alignment keeps texts of different sizes level, as with the 22 caption
 * and the 26 number of the guesses left. That number starts at 100 and the word after it at 118,
 * so it has 18 of room before they meet.
 */
const line = { height: 40, valign: 'middle' } as const

/** A die stands for a side, whose name is beside it. */
const die = <const S extends 'A' | 'B'>(side: S, picture: string, x: number, nameX: number) =>
  [
    words('', { var: `box1Name${side}Lab`, x: nameX, y: 28, width: 140, align: 'center', fontSize: 26, color: ink.dark }),
    pictureButton(`img/champion/${picture}.png`, { var: `box1Guess${side}Img`, x, y: 44, width: 74, height: 80 }),
    words('竞猜', { ...outlined, var: `box1Guess${side}Lab`, x: x - 70, y: 88, width: 140, align: 'center' }),
  ] as const

/** What stands on the flag when there is no match to show. */
const flag = [image({ skin: 'img/champion/flag.png', x: 95, y: 48 }), image({ skin: 'img/champion/champion.png', x: 310, y: 130 })] as const
/**
 * Centred on the frame: 125 + 500 / 2 = 375, half of 750.
 */
const onFlag = { ...outlined, x: 125, width: 500, align: 'center' } as const

/**
 * The tab boxes lie over one another and over the versus panel, and each covers the whole stage;
 * `mouseThrough` lets clicks on their empty parts reach what is below. None is hidden here, so
 * visibility has to follow the tab. The same goes for the two notices on the flag in `box0`, for
 * the group and final pages in `box2` with their own inner tab, and for `btnBox0Record` and
 * `btnBox1Record`, which both stand at (510, 1112).
 */
export const ChampionShipsUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_champ.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    tab({ var: 'tabType', x: 24, y: 126, space: 6, selectedIndex: 2 }, [
      wordTab(0, '我的竞赛'),
      wordTab(1, '竞猜', 150, 'dotGuess'),
      wordTab(2, '32强赛'),
      wordTab(3, '排行榜'),
    ]),
    closeButton({ x: 706, y: 148 }),
    image({ skin: 'img/champion/bg2.png', y: frame.y }),
    image({ skin: 'img/baseUI/paper_6.png', x: 6, y: 916, width: 738, height: 262 }),
    box({ ...frame, mouseThrough: true }, [versusPanel]),

    box({ var: 'box0', width: 750, height: 1334, mouseThrough: true }, [
      box({ var: 'box0NoOpenBox', ...frame }, [
        ...flag,
        words('本次三界争霸尚未开启', { ...onFlag, y: 320, fontSize: 34 }),
        words('开启倒计时:', { ...outlined, x: 190, y: 386, width: 190, align: 'right', fontSize: 28 }),
        words('', { ...outlined, var: 'box0CdtimeLab', x: 390, y: 386, fontSize: 28, color: '#a9f07e' }),
        box({ centerX: 0, y: 450, width: 430, height: 40 }, [
          words('竞技场排名前', { ...outlined }),
          words('128名', { ...outlined, x: 146, color: '#ffe27a' }),
          words('的玩', { ...outlined, x: 214 }),
          words('家将自动参与', { ...outlined, x: 262 }),
        ]),
      ]),
      box({ var: 'box0NoEnterBox', ...frame }, [...flag, words('您未能参与本次三界争霸', { ...onFlag, y: 360, fontSize: 34 })]),
      box(strip, [
        words('', { ...line, var: 'box0RoundLab', y: 14, width: 400, fontSize: 30, color: ink.accent }),
        words('', { ...line, var: 'box0ResultLab', y: 62, width: 600, color: ink.dark }),
      ]),
    ]),

    box({ var: 'box1', width: 750, height: 1334, mouseThrough: true }, [
      emptyNoteOf('box1NoAnythingBox', '现在没有可以竞猜的比赛', { centerX: 0, y: 400 }),
      box({ var: 'box1GuessBox', ...strip }, [
        ...die('A', 'dice_red1', 200, 6),
        ...die('B', 'dice_blue1', 494, 548),
        box({ x: 272, y: 30, width: 150, height: 40 }, [
          words('剩余竞猜:', { ...line, width: 100, fontSize: 22 }),
          words('', { ...line, var: 'box1GuessTiemsLab', x: 100, fontSize: 26, color: ink.accent }),
          words('次', { ...line, x: 118, fontSize: 22 }),
        ]),
      ]),
    ]),

    box({ var: 'box2', width: 750, height: 1334, mouseThrough: true }, [
      box({ ...frame, mouseThrough: true }, [groupPage, finalPage]),
      tab({ var: 'tabBox2Type', x: strip.x, y: 966, space: 6, selectedIndex: 0 }, [wordTab(0, '32强赛'), wordTab(1, '4强赛')]),
      box({ var: 'box2GroupBox', x: 404, y: 960, width: 306, height: 70 }, [
        pictureButton('img/herocut/Arrow_4.png', { var: 'btnBox2Pre', x: 40, y: 35, scaleX: -0.9, scaleY: 0.9 }),
        words('', {
          ...line,
          var: 'box2GroupName',
          x: 83,
          y: 15,
          width: 140,
          align: 'center',
          fontSize: 32,
          color: ink.accent,
        }),
        pictureButton('img/herocut/Arrow_4.png', { var: 'btnBox2Next', x: 266, y: 35, scaleX: 0.9, scaleY: 0.9 }),
      ]),
    ]),

    box({ var: 'box3', width: 750, height: 1334, mouseThrough: true }, [
      list(
        { var: 'box3RankList', x: 60, y: 210, width: 630, height: 686, repeatX: 1, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
        championRow,
      ),
      emptyNoteOf('box3NoAnythingBox', '还没有人上榜', { centerX: 0, y: 400 }),
      ownChampionRow({ x: 60, y: strip.y }, [
        'box3IndexBox',
        'box3PlayerHeadBox',
        'box3PlayerName',
        'box3ZhanliLab',
        'box3Points',
        'box3Admired',
        'box3AdmiredTimes',
      ]),
    ]),

    words('', { ...line, var: 'roundTipLab', x: strip.x, y: 1092, width: 340 }),
    box({ var: 'boxOpenTip', x: strip.x, y: 1082, width: 212, height: 60 }, [
      words('', { var: 'boxOpenDayTip', width: 212, fontSize: 20 }),
      words('', { var: 'boxOpenCdTimeLab', y: 28, width: 212, color: ink.enough }),
    ]),
    goldButton('进入挑战', { var: 'btnFight', x: 324, y: 1112, width: 138, height: 62, labelSize: 26 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 428, y: 1106 }),
    pictureButton('img/champion/tab_record.png', { var: 'btnBox0Record', x: 510, y: 1112 }),
    pictureButton('img/champion/tab_guess.png', { var: 'btnBox1Record', x: 510, y: 1112 }),
    pictureButton('img/champion/tab_rew.png', { var: 'btnPrize', x: 598, y: 1112 }),
    pictureButton('img/champion/tab_shop.png', { var: 'btnShop', x: 686, y: 1112 }),
  ]),
])
