/** What leaders say of their guild, and what has happened in it. */
import { box, checkBox, html, image, list, panel, radio } from '../../engine'
import { blueButton, closeButton, emptyNote, field, goldButton, ink, popup, row, words } from '../pieces'
import { manifesto, money, setting } from './pieces'

/**
 * The width of the windows made with `size`. `sure` and the full-width texts of GuildRecruitUI are
 * derived from it, but the other x values are plain numbers and would have to be moved by hand.
 */
const WIDTH = 600
/**
 * Leaves just the height to be chosen, so these windows cannot drift apart in width.
 */
const size = (height: number) => ({ width: WIDTH, height })
/**
 * A button is placed by its middle, not its corner, so WIDTH / 2 = 300 centres it. `y` is likewise
 * the middle of the button and has to follow the height of the window.
 */
const sure = (y: number) => goldButton('确定', { var: 'btnSure', x: WIDTH / 2, y })

/**
 * Both settings are the same piece, told apart by their `var`. The second row, caption and box
 * alike, lies 100 below the first.
 */
export const GuildSetUpUI = popup('加入设置', size(470), [
  words('验证设置:', { x: 60, y: 124, fontSize: 26 }),
  setting('settingBox', { x: 200, y: 114 }),
  words('入盟要求:', { x: 60, y: 224, fontSize: 26 }),
  setting('levelBox', { x: 200, y: 214 }),
  sure(366),
  closeButton(),
])

/**
 * `field` gives several nodes, hence the spread. The money cell is 260 wide by default, so x 170
 * puts its middle at 300, right above the button.
 */
export const GuildNameUI = popup('仙盟改名', size(450), [
  words('仙盟大名:', { x: 48, y: 134, fontSize: 26 }),
  ...field('inputText', '仙盟名字最多6个字', 7, { x: 172, y: 116, width: 380, height: 68 }),
  money({ var: 'moneyBox', x: 170, y: 230 }),
  sure(344),
  closeButton(),
])

/**
 * The limit of 100 characters is set inside `manifesto`, not here. numTip starts empty and is
 * aligned to the right, so its text grows leftwards from x 556 and stays under the right end of
 * the input.
 */
export const GuildManifestoUI = popup('修改宣言', size(560), [
  words('仙盟宣言:', { x: 44, y: 96, fontSize: 26 }),
  ...manifesto('inputText', { x: 36, y: 138, width: 528, height: 246 }),
  words('', { var: 'numTip', x: 396, y: 394, width: 160, align: 'right', fontSize: 22 }),
  sure(468),
  closeButton(),
])

/**
 * Offers ready texts to choose from instead of an input. The radio has `mouseEnabled` false, so it
 * takes no presses itself and the row as a whole can be what is pressed; it merely displays the
 * choice.
 */
export const GuildManifesto1UI = popup('修改宣言', size(820), [
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 90, width: 544, height: 584 }),
  list(
    { var: 'infoList', x: 38, y: 100, width: 524, height: 564, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' },
    row({ width: 524, height: 96, runtime: 'play/guild/GuildManifesto1Cell' }, [
      words('', { name: 'info', x: 24, y: 8, width: 410, height: 80, valign: 'middle', wordWrap: true, leading: 6, color: ink.dark }),
      radio({ name: 'btn', skin: 'img/baseUI/radio1.png', stateNum: 2, x: 456, y: 26, mouseEnabled: false }),
    ]),
  ),
  sure(732),
  closeButton(),
])

/**
 * Spread first wherever it is used, so the second line can replace font size and colour while
 * keeping the full width and the centring.
 */
const question = { width: WIDTH, align: 'center', fontSize: 28, color: ink.dark } as const
/**
 * freeTipBox and moneyTipBox overlap (y 170 to 290 and 160 to 290), so one of them is to be shown
 * at a time. moneyTip0 and moneyTip1 use the cell class that `money` uses and repeat its part
 * names midBox, moneyType and moneyValue, with words of their own around the price; those names
 * must stay the same. The parts of midBox have no x here, since the width of the price varies.
 */
export const GuildRecruitUI = popup('招募', size(500), [
  words('剩余次数:', { x: 226, y: 100, fontSize: 24 }),
  words('', { var: 'times', x: 340, y: 100, fontSize: 24, color: ink.dark }),
  box({ var: 'freeTipBox', width: WIDTH, y: 170, height: 120 }, [
    words('是否确定发布招募公告？', question),
    words('(每日首次发布公告免费)', { ...question, y: 56, fontSize: 24, color: ink.enough }),
  ]),
  box({ var: 'moneyTipBox', width: WIDTH, y: 160, height: 130 }, [
    box({ var: 'moneyTip0', width: WIDTH, height: 44, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'midBox', centerX: 0, height: 44 }, [
        words('是否确定花费', { height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
        box({ name: 'moneyType', width: 44, height: 44 }),
        words('', { name: 'moneyValue', height: 44, valign: 'middle', fontSize: 26, color: ink.accent }),
        words('发布招募广告？', { height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
      ]),
    ]),
    box({ var: 'moneyTip1', width: WIDTH, y: 70, height: 44, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'midBox', centerX: 0, height: 44 }, [
        words('发布消耗:', { height: 44, valign: 'middle' }),
        box({ name: 'moneyType', width: 44, height: 44 }),
        words('', { name: 'moneyValue', height: 44, valign: 'middle', color: ink.dark }),
      ]),
    ]),
  ]),
  blueButton('取消', { var: 'btnCancel', x: 180, y: 396 }),
  goldButton('确定', { var: 'btnSure', x: 420, y: 396 }),
  closeButton(),
])

/**
 * Keeps the two filters alike; each adds just its name, label and place. It is spread first, so a
 * single box could still differ.
 */
const check = { skin: 'img/baseUI/radio1.png', stateNum: 2, labelSize: 24, labelColors: ink.body, labelPadding: '6' } as const
/**
 * logsBox is as wide as its panel and has no height, so long logs extend downwards and scroll
 * within the 662 pixels shown. The boxes in checkBoxs are named item plus an index counted from 0,
 * in step with selectedIndex. btnDetailBox wraps its button, whose place 100, 38 is the middle of
 * the 200 by 76 box.
 */
export const GuildNoticeUI = popup('公告列表', { width: 680, height: 980 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 90, width: 620, height: 690 }),
  panel({ var: 'logsPan', x: 48, y: 104, width: 584, height: 662, vScrollBarSkin: ' ', elasticEnabled: true }, [
    html({ var: 'logsBox', width: 584, fontSize: 22, leading: 12 }),
  ]),
  emptyNote('还没有记录', { x: 110, y: 270 }),
  box({ var: 'checkBoxs', x: 60, y: 796, width: 560, height: 54, runtime: 'play/common/CheckBoxs', selectedIndex: 0 }, [
    checkBox({ ...check, name: 'item0', label: '仙盟捐献情况' }),
    checkBox({ ...check, name: 'item1', label: '仙盟副本情况', x: 300 }),
  ]),
  box({ var: 'btnDetailBox', x: 240, y: 860, width: 200, height: 76 }, [blueButton('查看详情', { var: 'btnDeatil', x: 100, y: 38 })]),
  closeButton(),
])
