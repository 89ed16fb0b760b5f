/*
 * Builds the page of daily dungeons: tabs with red dots at the right, and on the sheet a banner,
 * the attempts left today and a list of levels. A level shows its difficulty, its prizes and one
 * of three buttons. The list is tied to the top and the bottom, so a higher screen shows more
 * levels.
 */
import { box, image, label, list, tab } from '../../engine'
import { attempts, blueButton, goldButton, hanging, icon, ink, page, pictureButton, row, sheet, words } from '../pieces'

/**
 * WIDTH serves the rows, the banner and the list, which all start at x 29 and so stay in line.
 */
const WIDTH = 612,
  HEIGHT = 135
/** Where the one button of a level stands. */
const action = { x: WIDTH - 96, y: 74, width: 164, height: 70, labelSize: 28 }

/**
 * The three buttons take the same place from action and none is hidden here, so the cell has to
 * show one and hide the others. btnMopUp has no caption of its own because a money icon and a
 * label for the price lie on it. Two prizes fit side by side, 2 x 106 + 10 = 222 of 230.
 */
const level = row({ width: WIDTH, height: HEIGHT, runtime: 'play/dailyFB/DailyFBCell' }, [
  image({ name: 'hardLevelImg', x: 14, y: 26 }),
  label({ name: 'levelName', x: 14, y: 78, width: 108, align: 'center', fontSize: 30, stroke: 4 }),
  image({ name: 'recommendTag', skin: 'img/daily/tj.png', x: 0, y: -6 }),
  list({ name: 'prizeList', x: 146, y: 14, width: 230, height: 106, repeatY: 1, spaceX: 10 }, icon(106)),
  words('', { name: 'openTip', x: 360, y: 10, width: 236, align: 'right', fontSize: 20, color: ink.accent }),
  goldButton('挑战', { ...action, name: 'btnFight' }),
  blueButton('未开启', { ...action, name: 'btnNoOpen' }),
  blueButton('', { ...action, name: 'btnMopUp' }, [
    box({ name: 'moneyGrid', x: 12, y: 14, width: 36, height: 36 }),
    label({ name: 'moneyLab', width: 164, height: 62, align: 'center', valign: 'middle', fontSize: 28, color: ink.blue, bold: true }),
  ]),
])

/**
 * Picture numbers do not follow the tab numbers: tab 2 uses btn_4, tab 3 btn_2 and tab 4 btn_3.
 * The dots do follow them, so code may go from a tab's index to its dot but not to its picture.
 */
export const DailyFBUI = page([
  tab({ var: 'tabType', x: 666, y: 200, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/daily/btn_0.png', 'dot0'),
    hanging(1, 'img/daily/btn_1.png', 'dot1'),
    hanging(2, 'img/daily/btn_4.png', 'dot2'),
    hanging(3, 'img/daily/btn_2.png', 'dot3'),
    hanging(4, 'img/daily/btn_3.png', 'dot4'),
  ]),
  sheet,
  image({ var: 'infoImg', skin: 'common/daily0.png', x: 29, y: 128, width: WIDTH, height: 163 }),
  attempts('freeTimesLab', '今日剩余次数:', { x: 29, y: 300 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 610, y: 326 }),
  list(
    { var: 'fbList', x: 29, width: WIDTH, top: 362, bottom: 164, repeatX: 1, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
    level,
  ),
])
