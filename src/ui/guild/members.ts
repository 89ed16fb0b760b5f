/** Who belongs to the guild, who wants to, and what is done about them. */
import { box, image, list } from '../../engine'
import {
  blueButton,
  closeButton,
  emptyNote,
  emptyNoteOf,
  goldButton,
  ink,
  pictureButton,
  popup,
  redButton,
  redDot,
  row,
  words,
} from '../pieces'

/**
 * The look of the filled-in half of a fact. Its height and font size equal those of the caption,
 * so the two read as one line.
 */
const value = { height: 30, valign: 'middle', fontSize: 22, color: ink.dark } as const
/**
 * Places the value right behind its caption by counting characters: at font size 22 a full-width
 * character is 22 wide. '职位：' has three, so from x 134 its value starts at 134 + 66 = 200; '活跃等级：'
 * has five and leads from 328 to 438. This holds for full-width characters only, so the colon has
 * to be the wide one too; a narrow colon would leave a gap.
 */
const fact = (caption: string, name: string, x: number, y: number) =>
  [
    words(caption, { x, y, height: 30, valign: 'middle', fontSize: 22 }),
    words('', { ...value, name, x: x + caption.length * 22, y }),
  ] as const

/**
 * The template for the rows of memberList, whose width of 630 it matches. selfTag covers the whole
 * row and comes first, so it stays behind the rest. Facts of the first column start at 134 and
 * those of the second at 328, which leaves a value such as postionLab 128 pixels before it runs
 * into the next caption.
 */
const member = row({ width: 630, height: 146, runtime: 'play/guild/GuildMemberCell' }, [
  image({ name: 'selfTag', skin: 'img/Guild/main_mask.png', width: 630, height: 146 }),
  box({ name: 'playerHeadBox', x: 18, y: 22, width: 100, height: 100 }),
  words('', { name: 'playerName', x: 134, y: 16, width: 250, fontSize: 26, color: ink.dark }),
  words('', { name: 'timeLab', x: 400, y: 20, width: 124, align: 'right', fontSize: 20 }),
  ...fact('职位：', 'postionLab', 134, 60),
  ...fact('贡献：', 'allDonateLab', 134, 98),
  ...fact('活跃等级：', 'activeLab', 328, 60),
  ...fact('今日贡献：', 'dayDonateLab', 328, 98),
  pictureButton('img/baseUI/cog.png', { name: 'btnOperate', x: 576, y: 74 }),
])
/**
 * The line above the list, used in two ways: memberLabBox with master1LabBox beside it, or
 * donateLabBox across the whole width. The two uses overlap, so they are not meant to be seen
 * together.
 */
const counts = { x: 40, y: 94, width: 560, height: 32 }

/**
 * btnRemind, btnDissolution and btnQuit all stand at 500, 940, so at most one of them may be
 * visible; otherwise the later one covers the earlier. btnApply at 200 mirrors that place about
 * the middle of the window, 350. Its red dot has negative offsets and so sticks out over the
 * corner of the button.
 */
export const GuildMemberUI = popup('成员列表', { width: 700, height: 1030 }, [
  box({ ...counts, var: 'memberLabBox' }, [
    words('人数:', { fontSize: 26 }),
    words('', { var: 'memberLab', x: 66, fontSize: 26, color: ink.dark }),
  ]),
  box({ ...counts, x: 270, width: 300, var: 'master1LabBox' }, [
    words('副掌门:', { fontSize: 26 }),
    words('', { var: 'master1Lab', x: 92, fontSize: 26, color: ink.dark }),
  ]),
  box({ ...counts, var: 'donateLabBox' }, [
    words('', { var: 'unActiveTip', width: 340 }),
    words('', { var: 'unActiveNum', x: 344, width: 130, color: ink.accent }),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 636, y: 110 }),
  image({ skin: 'img/baseUI/bg5.png', x: 25, y: 140, width: 650, height: 710 }),
  list({ var: 'memberList', x: 35, y: 150, width: 630, height: 690, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' }, member),
  emptyNote('大家今日都已完成', { x: 120, y: 340 }),
  box({ var: 'boxDesc', x: 92, y: 858, width: 520, height: 40 }, [
    image({ skin: 'img/baseUI/cog.png', y: 2, width: 34, height: 36 }),
    words('按钮中可执行任命、转让、移除等权限操作', { x: 44, height: 40, valign: 'middle' }),
  ]),
  blueButton('查看申请', { var: 'btnApply', x: 200, y: 940 }, [redDot('dotApply', { right: -2, top: -4 })]),
  goldButton('一键提醒', { var: 'btnRemind', x: 500, y: 940 }),
  redButton('解散仙盟', { var: 'btnDissolution', x: 500, y: 940 }),
  redButton('退出仙盟', { var: 'btnQuit', x: 500, y: 940 }),
  closeButton(),
])

/**
 * x 150 is the middle of btnBox, which is 300 wide, as buttons are placed by their middle.
 */
const action = { x: 150, width: 260 }
/**
 * The buttons follow each other at steps of 107 (38, 145, 252), with 38 left above the first
 * middle and below the last. tipLab wraps its text, and 90 pixels separate its top from btnBox, so
 * a long text would run into the buttons.
 */
export const GuildManageUI = popup('管理设置', { width: 560, height: 550 }, [
  words('', { var: 'tipLab', x: 40, y: 96, width: 480, align: 'center', wordWrap: true, leading: 8, fontSize: 26, color: ink.dark }),
  box({ var: 'btnBox', x: 130, y: 186, width: 300, height: 290 }, [
    goldButton('转让掌门', { ...action, var: 'btnMaster', y: 38 }),
    blueButton('任命副掌门', { ...action, var: 'btnMaster1', y: 145 }),
    redButton('移除出仙盟', { ...action, var: 'btnFire', y: 252 }),
  ]),
  closeButton(),
])

/**
 * With their middles at 398 and 532 and a width of 124, the buttons span 336 to 460 and 470 to
 * 594, clear of the name, which ends at 312. They carry names because each applicant's row has its
 * own pair.
 */
export const GuildApplyUI = popup('申请列表', { width: 690, height: 900 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 90, width: 630, height: 690 }),
  list(
    { var: 'applyList', x: 40, y: 100, width: 610, height: 670, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' },
    row({ width: 610, height: 130, runtime: 'play/guild/GuildApplyCell' }, [
      box({ name: 'playerHeadBox', x: 16, y: 14, width: 100, height: 100 }),
      words('', { name: 'playerName', x: 132, y: 28, width: 180, fontSize: 26, color: ink.dark }),
      words('战力:', { x: 132, y: 72, fontSize: 22 }),
      words('', { name: 'playerPower', x: 188, y: 72, fontSize: 22, color: ink.dark }),
      blueButton('拒绝', { name: 'btnRefuse', x: 398, y: 66, width: 124, height: 66, labelSize: 28 }),
      goldButton('同意', { name: 'btnAgree', x: 532, y: 66, width: 124, height: 66, labelSize: 28 }),
    ]),
  ),
  emptyNoteOf('noListShow', '还没有人申请', { x: 115, y: 270 }),
  words('可通过点击列表中玩家头像查看玩家信息', { y: 804, width: 690, align: 'center', fontSize: 22 }),
  closeButton(),
])

/**
 * Asks once more before the guild is dissolved. The two buttons stand at equal distances from the
 * middle, 280, and the confirming one is red like the button of the same purpose in GuildMemberUI.
 */
export const GuildDissolutionUI = popup('解散仙盟', { width: 560, height: 380 }, [
  words('是否确定解散仙盟', { y: 140, width: 560, align: 'center', fontSize: 30, color: ink.dark }),
  blueButton('取消', { var: 'btnCancel', x: 166, y: 278 }),
  redButton('确定', { var: 'btnSure', x: 394, y: 278 }),
  closeButton(),
])
