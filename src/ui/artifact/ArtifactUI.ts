/*
 * Describes the artifact screen as one tree of nodes. Two panels take the same lower part: one
 * tells what unlocks the artifact or what owning it gives, the other raises it by level, skill or
 * refinement. In the second, three boxes of 658 by 480 lie on one sheet of paper beside their
 * hanging tabs. Nothing here hides a panel or a box, so the code that uses the view has to choose
 * which one shows. One-off parts go by var, and the parts of a repeated cell by name.
 */
import { box, html, image, label, list, tab, view } from '../../engine'
import { blueButton, closeButton, goldButton, hanging, ink, outlined, pictureButton, redDot, title, words } from '../pieces'
import { attribute, money } from './pieces'

const SHINE = '#f8c21e'
/**
 * The digit ends each field name: bonus('1') gives preTagLevel1, infoLevel1, infoValue1 and
 * aftTagLevel1. The const type parameter and as const keep those names as literal types, which a
 * plain string would lose.
 */
const bonus = <const N extends '0' | '1' | '2'>(line: N) =>
  [
    image({ var: `preTagLevel${line}`, skin: 'img/baseUI/star0.png', x: 208, y: 484, width: 24, height: 24 }),
    words('', { ...outlined, var: `infoLevel${line}`, x: 238, y: 484 }),
    words('', { ...outlined, var: `infoValue${line}`, x: 340, y: 484, leading: 4 }),
    image({ var: `aftTagLevel${line}`, skin: 'img/baseUI/star0.png', x: 500, y: 484, width: 24, height: 24 }),
  ] as const

/**
 * The claim button and the go button share the spot 272, 94, and okTag covers nearly the same
 * place, so the cell has to show one at a time. A button's x and y are its middle: 272 with a
 * width of 124 spans 210 to 334, inside the paper's 348.
 */
const task = box({ width: 348, height: 126, runtime: 'play/artifact/ArtifactTaskCell' }, [
  image({ name: 'paper', skin: 'img/baseUI/bg3.png', width: 348, height: 126 }),
  box({ name: 'prizeGrid', x: 14, y: 18, width: 88, height: 88 }),
  words('', { name: 'info', x: 112, y: 16, width: 226, height: 56, fontSize: 20, wordWrap: true, leading: 3, color: ink.dark }),
  image({ name: 'okTag', skin: 'img/baseUI/yilingqu.png', x: 224, y: 56, width: 100, height: 65 }),
  goldButton('领取', { name: 'btnGet', x: 272, y: 94, width: 124, height: 54, labelSize: 24 }, [
    image({ name: 'dot', skin: 'img/baseUI/dian0.png', x: 108, y: -6 }),
  ]),
  blueButton('前往', { name: 'btnGo', x: 272, y: 94, width: 124, height: 54, labelSize: 24 }),
])

/** What unlocks the artifact, or what it gives while others are still locked. */
const unlocking = box({ var: 'artifactGetInfo', width: 750, height: 480, bottom: 138 }, [
  image({ skin: 'img/baseUI/paper_5.png', x: -8, width: 766, height: 480 }),
  box({ var: 'getInfoSkillGrid', x: 30, y: 26, width: 90, height: 92 }),
  words('', { var: 'getInfoSkillName', x: 136, y: 28, fontSize: 28, color: ink.dark }),
  html({ var: 'getInfoSkillInfo', x: 136, y: 66, width: 580, fontSize: 22, bold: true, color: '#593a21' }),
  image({ skin: 'img/baseUI/line.png', x: 75, y: 128, width: 600 }),
  list({ var: 'artifactList', x: 22, y: 142, width: 706, height: 262, repeatX: 2, spaceX: 10, spaceY: 8, vScrollBarSkin: ' ' }, task),
  html({ var: 'getInfoPctLab', x: 75, y: 418, width: 600, fontSize: 24, align: 'center', bold: true, color: '#593a21' }),
  box({ var: 'artifactHasGot', y: 142, width: 750, height: 300 }, [
    words('全队基础属性', { width: 750, y: 8, align: 'center', fontSize: 26, color: ink.accent }),
    attribute('hasGotAttrCell0', { x: 130, y: 56 }),
    attribute('hasGotAttrCell1', { x: 420, y: 56 }),
    words('出战界面选择穿戴激活法宝技能和主属性', { y: 122, width: 750, align: 'center' }),
    goldButton('去探险', { var: 'btnHasGotGo', x: 375, y: 214 }),
  ]),
])

/**
 * Leaves y 202 to 246 free, because the raising panel draws one line at 222 for all three boxes.
 * The bar lies 5 inside its 500 by 32 trough, which gives 490 by 22. Prices and buttons share
 * upLevelBtnBox, so they can be hidden together when the text for the highest level, at y 290,
 * takes their place.
 */
const levelBox = box({ var: 'upLevelBox', width: 658, height: 480 }, [
  words('全队基础属性', { width: 658, y: 30, align: 'center', fontSize: 26, color: ink.accent }),
  attribute('upLevelAttrCell0', { x: 84, y: 78 }),
  attribute('upLevelAttrCell1', { x: 374, y: 78 }),
  box({ var: 'upLevelProBox', x: 79, y: 166, width: 500, height: 36 }, [
    image({ skin: 'img/baseUI/Progress4bg.png', width: 500, height: 32 }),
    image({ var: 'upLevelPro', skin: 'img/baseUI/Progress4.png', x: 5, y: 5, width: 490, height: 22, runtime: 'uiScript/ProgBar' }),
    words('', { ...outlined, var: 'upLevelPctLab', width: 500, height: 32, align: 'center', valign: 'middle' }),
  ]),
  box({ var: 'upLevelBtnBox', y: 246, width: 658, height: 170 }, [
    money('upLevelMoney0', 84, 0),
    money('upLevelMoney1', 346, 0),
    blueButton('升级', { var: 'btnUpLevel', x: 200, y: 110 }),
    goldButton('一键升级', { var: 'btnUpLevelOneKey', x: 460, y: 110 }),
  ]),
])

/**
 * The red upSkillUpTip at y 262 falls in the strip from 246 to 290 that the prices use, so only
 * one of the two can be read at a time. The button stands outside upSkillMoneyBox and does not
 * vanish with it. The skill text has no set height and must end above the shared line at 222.
 */
const skillBox = box({ var: 'upSkillBox', width: 658, height: 480 }, [
  box({ var: 'upSkillGrid', x: 44, y: 44, width: 90, height: 92 }),
  words('', { var: 'upSkillName', x: 156, y: 40, fontSize: 28, color: ink.dark }),
  html({ var: 'upSkillInfo', x: 156, y: 82, width: 456, fontSize: 24, leading: 6, bold: true }),
  words('', { var: 'upSkillUpTip', y: 262, width: 658, align: 'center', fontSize: 26, color: '#db1b0d' }),
  box({ var: 'upSkillMoneyBox', y: 246, width: 658, height: 44 }, [money('upSkillMoney0', 84, 0), money('upSkillMoney1', 346, 0)]),
  goldButton('升级', { var: 'btnUpSkillLevel', x: 329, y: 356 }),
])

/**
 * One card for a refinement level. The digit tells the labels of the two cards apart, as in
 * upRefineName0 and upRefineName1, while the captions are the same on both.
 */
const refinement = <const V extends string, const N extends '0' | '1'>(name: V, n: N, x: number) =>
  box({ var: name, x, y: 40, width: 266, height: 164 }, [
    image({ skin: 'img/baseUI/bg3.png', width: 266, height: 164 }),
    words('', { var: `upRefineName${n}`, y: 18, width: 266, align: 'center', fontSize: 26, color: ink.accent }),
    words('技能伤害增加:', { x: 18, y: 66, fontSize: 22 }),
    words('', { var: `upRefineSkillValue${n}`, x: 166, y: 64, color: ink.dark }),
    words('总伤害:', { x: 18, y: 108, fontSize: 22 }),
    words('', { var: `upRefineSkillTotle${n}`, x: 166, y: 106, color: ink.dark }),
  ])
/**
 * The cards span 32 to 298 and 360 to 626, which leaves 32 at either edge and a gap of 62 for the
 * arrow of 52. Wider cards would run under the arrow.
 */
const refineBox = box({ var: 'upRefineBox', width: 658, height: 480 }, [
  refinement('upRefineCurLevel', '0', 32),
  image({ var: 'upRefineArrow', skin: 'img/baseUI/arrow_3.png', x: 303, y: 106, width: 52, height: 33 }),
  refinement('upRefineNextLevel', '1', 360),
  box({ var: 'upRefineBtnBox', y: 246, width: 658, height: 170 }, [
    money('upRefineMoney0', 84, 0),
    money('upRefineMoney1', 346, 0),
    goldButton('精炼', { var: 'btnUpRefine', x: 329, y: 110 }),
  ]),
])

/** The four ways to raise an artifact. */
const raising = box({ var: 'artifactUpInfo', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
  box({ bottom: 620, width: 750, height: 600, mouseThrough: true }, [
    image({ skin: 'img/baseUI/Icon_7.png', x: 225, y: 396, width: 300 }),
    label({ var: 'cpLab', x: 355, y: 396, height: 48, valign: 'middle', font: 'Artifact_num', runtime: 'uiScript/BMLabel' }),
    image({ skin: 'img/baseUI/bg_time1.png', x: 195, y: 446, width: 360, height: 146 }),
    words('技能加成', { ...outlined, y: 452, width: 750, align: 'center', color: SHINE }),
    ...bonus('0'),
    ...bonus('1'),
    ...bonus('2'),
    pictureButton('img/artifact/seal.png', { var: 'btnSeal', x: 690, y: 440 }, [redDot('dotSeal', { right: -2, top: -4 })]),
    pictureButton('img/artifact/redo.png', { var: 'btnRedo', x: 690, y: 540 }),
  ]),
  tab({ var: 'upTabType', x: 666, bottom: 140, height: 470 }, [
    hanging(0, 'img/artifact/tab0.png', 'dotLevel', '', 158),
    hanging(1, 'img/artifact/tab1.png', 'dotSkill', '', 158),
    hanging(2, 'img/artifact/tab2.png', 'dotRefine', '', 158),
  ]),
  box({ width: 658, height: 480, bottom: 138 }, [
    image({ skin: 'img/baseUI/paper_5.png', x: 6, width: 658, height: 480 }),
    levelBox,
    skillBox,
    refineBox,
    image({ var: 'upLineImg', skin: 'img/baseUI/line.png', x: 79, y: 222, width: 500 }),
    title('已满级', { var: 'upManTipLab', y: 290, width: 658, height: 80, fontSize: 52 }),
  ]),
])

/**
 * Child order is drawing order. The raising panel covers the whole view, so its mouseThrough lets
 * clicks on empty parts reach btnArtifact and the arrows below. Both upper boxes are 600 high with
 * bottom 620, so their children share one coordinate frame. The lower panels end at 138 + 480 =
 * 618, just beneath it. The close button comes last to stay on top.
 */
export const ArtifactUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/hero_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  image({ skin: 'img/baseUI/rise_2.png', x: 215, y: 114, width: 320 }),
  title('', { var: 'artifactNameLab', x: 215, y: 120, width: 320, height: 56, fontSize: 34 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 52, y: 154 }),
  box({ bottom: 620, width: 750, height: 600, mouseThrough: true }, [
    box({ var: 'btnArtifact', x: 215, y: 64, width: 320, height: 320, mouseEnabled: true }),
    pictureButton('img/herocut/Arrow_4.png', { var: 'btnLeft', x: 110, y: 230, rotation: 180 }),
    pictureButton('img/herocut/Arrow_4.png', { var: 'btnRight', x: 640, y: 230 }),
    pictureButton('img/artifact/show.png', { var: 'btnShow', x: 60, y: 540 }),
  ]),
  unlocking,
  raising,
  closeButton({ x: 706, y: 148 }),
])
