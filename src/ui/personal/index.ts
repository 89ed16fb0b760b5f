/** The player's own space, and what he changes from there. */
import { box, checkBox, image, label, list, tab, textInput } from '../../engine'
import { blueButton, closeButton, field, goldButton, ink, outlined, pictureButton, popup, wordTab, words } from '../pieces'

const caption = (text: string, x: number, y: number) => words(text, { x, y, height: 52, valign: 'middle', fontSize: 26 })
const value = { height: 52, valign: 'middle', fontSize: 26, color: ink.dark } as const
/** What opens a list of places, with the one that is chosen. */
const place = <const B extends string, const L extends string>(button: B, chosen: L, x: number) =>
  box({ var: button, x, y: 748, width: 220, height: 58, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/bg3.png', width: 220, height: 58 }),
    words('', { ...value, var: chosen, x: 18, width: 160 }),
    words('▾', { ...value, x: 184 }),
  ])
const places = <const L extends string, const R extends string>(name: L, runtime: R, height: number) =>
  list(
    { var: name, x: 10, y: 2, width: 200, height: 200, repeatX: 1, vScrollBarSkin: ' ', selectEnable: true },
    box({ width: 200, height, runtime }, [
      words('', { name: 'labName', x: 12, width: 140, height, valign: 'middle', color: ink.dark }),
      image({ name: 'selectBox', skin: 'img/baseUI/gou.png', x: 160, y: (height - 26) / 2, width: 30, height: 26 }),
    ]),
  )

const sound = <const V extends string>(name: V, label: string, x: number) =>
  checkBox({
    var: name,
    x,
    y: 852,
    label,
    skin: 'img/baseUI/radio1.png',
    stateNum: 2,
    labelSize: 26,
    labelColors: ink.body,
    labelPadding: '8',
  })
const stage = { width: 662, height: 448 }

export const PersonalSpaceUI = popup('个人空间', { width: 750, height: 1063 }, [
  box({ ...stage, x: 44, y: 78, clip: true }, [image({ skin: 'common/hero_stage.jpg', width: 662, height: 1033, bottom: 0 })]),
  box({ var: 'boxModel', x: 275, y: 176, width: 200, height: 300 }),
  image({ var: 'imgTitle', centerX: 0, y: 92 }),
  pictureButton('img/baseUI/cog.png', { var: 'btnDecorate', x: 648, y: 448 }, [
    label({ ...outlined, text: '个性设置', x: -26, y: 48, width: 108, align: 'center', fontSize: 22 }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 538, width: 682, height: 290 }),
  caption('名字:', 60, 556),
  words('', { ...value, var: 'labName', x: 132, y: 556, width: 180 }),
  pictureButton('img/baseUI/quill.png', { var: 'btnRename', x: 344, y: 582 }),
  caption('等级:', 404, 556),
  words('', { ...value, var: 'labLevel', x: 476, y: 556 }),
  label({
    var: 'labVip',
    x: 570,
    y: 556,
    width: 110,
    height: 52,
    valign: 'middle',
    font: 'person_num',
    fontSize: 30,
    runtime: 'uiScript/BMLabel',
  }),
  caption('仙盟:', 60, 650),
  words('', { ...value, var: 'labGuild', x: 132, y: 650, width: 240 }),
  caption('区服:', 404, 650),
  words('', { ...value, var: 'labSrv', x: 476, y: 650, width: 220 }),
  caption('省市:', 60, 750),
  place('btnProvince', 'labProvince', 132),
  caption('地区:', 404, 750),
  place('btnCity', 'labCity', 476),
  sound('cbSound', '音效', 116),
  sound('cbMusic', '音乐', 322),
  sound('cbVoice', '语音', 528),
  blueButton('礼包兑换', { var: 'btnGift', x: 375, y: 958 }),
  blueButton('切换账号', { var: 'btnLogout', x: 489, y: 958 }),
  blueButton('联系客服', { var: 'btnFaq', x: 126, y: 116, width: 150, height: 60, labelSize: 26 }),
  blueButton('复制绑定ID', { var: 'btnCopyGUID', x: 624, y: 116, width: 160, height: 60, labelSize: 24 }),
  blueButton('BUG反馈', { var: 'btnBug', x: 124, y: 480, width: 150, height: 60, labelSize: 26 }),
  // the lists lie over what stands below their buttons
  box({ var: 'choseProvince', x: 132, y: 808, width: 220, height: 204 }, [
    image({ skin: 'img/baseUI/bg3.png', width: 220, height: 204 }),
    places('listProvince', 'play/personal/ProvinceCell', 40),
  ]),
  box({ var: 'choseCity', x: 476, y: 808, width: 220, height: 204 }, [
    image({ var: 'bgCity', skin: 'img/baseUI/bg3.png', width: 220, height: 204 }),
    places('listCity', 'play/personal/CityCell', 34),
  ]),
  closeButton(),
])

export const PersonalRenameUI = popup('名字修改', { width: 690, height: 382 }, [
  words('名字:', { x: 84, y: 116, fontSize: 28 }),
  ...field('input', '请输入名字(限制6字)', 7, { x: 166, y: 96, width: 420, height: 72 }),
  box({ var: 'boxCost', x: 290, y: 190, width: 44, height: 44 }),
  words('200', { var: 'labNum', x: 342, y: 190, height: 44, valign: 'middle', fontSize: 28, color: ink.dark }),
  words('首次改名免费', {
    var: 'labTip',
    y: 190,
    width: 690,
    height: 44,
    align: 'center',
    valign: 'middle',
    fontSize: 26,
    color: ink.enough,
  }),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 282 }),
  goldButton('确定', { var: 'btnSure', x: 478, y: 282 }),
  closeButton(),
])

export const PersonalGiftUI = popup('礼包兑换', { width: 690, height: 385 }, [
  ...field('inputText', '请输入正确的兑换码', 30, { x: 105, y: 120, width: 480, height: 76 }),
  goldButton('兑换', { var: 'btnSure', x: 345, y: 278 }),
  closeButton(),
])

export const PersonalBugUI = popup('反馈问题', { width: 696, height: 729 }, [
  tab({ x: 46, y: 70, selectedIndex: 0 }, [wordTab(0, '提交建议', 180), wordTab(1, 'BUG反馈', 180)]),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 126, width: 636, height: 458 }),
  words('亲爱的冒险者大人:', { x: 52, y: 144, color: ink.dark }),
  words('欢迎您进驻我们的冒险世界，如果在游戏中发现BUG或有什么建议。欢迎您填写留言！', {
    x: 52,
    y: 180,
    width: 592,
    wordWrap: true,
    leading: 8,
  }),
  words('标题：', { x: 52, y: 280 }),
  ...field('inputText', '请输入标题', 20, { x: 126, y: 262, width: 510, height: 64 }),
  words('内容：', { x: 52, y: 350 }),
  image({ skin: 'img/baseUI/bg3.png', x: 126, y: 340, width: 510, height: 226 }),
  textInput({ prompt: '请输入内容', maxChars: 200, multiline: true, leading: 8, x: 144, y: 352, width: 474, height: 200, color: ink.dark }),
  goldButton('提交', { var: 'btnSure', x: 348, y: 632 }),
  closeButton(),
])
