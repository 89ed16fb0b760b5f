/*
 * Lays out the page on which a hero is equipped and levelled. `slot` places equipment, runes and
 * fairies in two columns of four; row 3 starts at 44 + 3 * 118 = 398. The slots are centred in the
 * upper part, while the buttons and the level gains keep to its lower edge, near the figure on
 * longer phones. Two pairs on the paper share a spot and need one partner hidden: the cost row and
 * the notice about the level cap, and the buttons for putting everything on and taking everything
 * off. The unlit grade marks precede the lit ones, which cover them.
 */
import { box, image, label, list, script } from '../../engine'
import { blueButton, goldButton, ink, lock, outlined, pictureButton, redDot, words } from '../pieces'
import { attributes, cost, heroPage, pips, skills } from './pieces'

/** A place for something that the hero wears, in the left or the right column. */
const slot = <const V extends string, const R extends string>(name: V, runtime: R, column: 0 | 1, row: number, empty: string) =>
  box({ var: name, x: column ? 508 : 12, y: 44 + row * 118, width: 108, height: 108, runtime }, [
    image({ name: 'imgBack', skin: `img/${empty}.png`, width: 108, height: 108 }),
    box({ name: 'boxCtn', width: 108, height: 108 }),
    ...lock(108),
    image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 86, y: -6, visible: false }),
    script('uiScript/ScaleClick'),
  ])
/**
 * One line of the gains shown after levelling up, named `attr0` to `attr3`. The spread of
 * `outlined` comes first so that the values after it win. The text is a sample to be overwritten,
 * and with no x or y the four lines start on the same spot until they are moved. Their box begins
 * hidden, so none of this shows early, and it takes no taps, so the floating lines never block the
 * figure behind them.
 */
const gain = (index: number) => label({ ...outlined, name: `attr${index}`, text: '攻击+24', fontSize: 28, color: '#a9f07e' })

/** What the hero wears stands beside it; on the paper lies what it takes to level and grade it. */
export const levelPage = heroPage(
  0,
  [
    box({ centerY: 0, width: 628, height: 560, mouseThrough: true }, [
      slot('imgEquip1', 'play/hero/HeroEquipGrid', 0, 0, 'herocut/Kuang_2'),
      slot('imgEquip4', 'play/hero/HeroEquipGrid', 0, 1, 'herocut/Kuang_3'),
      slot('boxRune1', 'play/hero/rune/HeroRuneGrid', 0, 2, 'grid/bg_Rune0'),
      slot('boxFairy1', 'play/hero/fairy/HeroFairyGrid', 0, 3, 'grid/bg_fairy0'),
      slot('imgEquip2', 'play/hero/HeroEquipGrid', 1, 0, 'herocut/Kuang_4'),
      slot('imgEquip3', 'play/hero/HeroEquipGrid', 1, 1, 'herocut/Kuang_1'),
      slot('boxRune2', 'play/hero/rune/HeroRuneGrid', 1, 2, 'grid/bg_Rune0'),
      slot('boxFairy2', 'play/hero/fairy/HeroFairyGrid', 1, 3, 'grid/bg_fairy0'),
    ]),
    box({ bottom: 0, width: 628, height: 560, mouseThrough: true }, [
      pictureButton('img/herocut/sound.png', { var: 'btnSound', x: 152, bottom: 128 }),
      pictureButton('img/herocut/share.png', { var: 'btnShare', x: 152, bottom: 64 }),
      pictureButton('img/herocut/lock1.png', { var: 'btnLock', x: 152, bottom: 0 }),
      pictureButton('img/herocut/pifu.png', { var: 'btnSkin', x: 466, bottom: 84 }),
      pictureButton('img/herocut/chongsheng.png', { var: 'btnReborn', x: 466, bottom: 2 }),
      box({ var: 'boxLvUpAttr', x: 235, y: 350, visible: false, mouseEnabled: false }, [
        image({ name: 'plate', skin: 'img/baseUI/haze.png', x: -46, y: -32, width: 230 }),
        gain(0),
        gain(1),
        gain(2),
        gain(3),
      ]),
    ]),
  ],
  [
    skills('list0Skill', { y: 60, width: 628 }),
    attributes('list0Attr', { x: 12, y: 164 }),
    words('进阶', { x: 26, y: 252, fontSize: 26, color: ink.accent }),
    pips('list0MaxGrade', false, { x: 100, y: 250 }),
    pips('list0Grade', true, { x: 100, y: 250 }),
    words('等级', { x: 426, y: 250, fontSize: 28, color: ink.dark }),
    words('', { var: 'lab0Level', x: 494, y: 250, fontSize: 28, color: ink.dark }),
    box({ var: 'box0cost', x: 26, y: 296, width: 590, height: 44 }, [
      words('升级', { y: 8, fontSize: 26, color: ink.accent }),
      list({ var: 'list0Cost', x: 74, repeatX: 2, spaceX: 20 }, cost({})),
    ]),
    image({ var: 'img0Max', skin: 'img/herocut/tab.png', x: 104, y: 294 }, [
      label({ text: '已达等级上限', width: 420, height: 50, align: 'center', valign: 'middle', fontSize: 26, color: '#ffe6a3' }),
    ]),
    words('', { var: 'lab0Character', x: 26, y: 352, width: 576, fontSize: 22 }),
    blueButton('属性详情', { var: 'btnAttrDetail', x: 108, y: 428, width: 190, labelSize: 28 }),
    blueButton('一键换装', { var: 'btnOnAll', x: 314, y: 428, width: 190, labelSize: 28 }, [
      image({ skin: 'img/baseUI/dian0.png', x: 171, y: -4 }),
    ]),
    blueButton('一键卸下', { var: 'btnOffAll', x: 314, y: 428, width: 190, labelSize: 28 }),
    goldButton('升级', { var: 'btn0Up', x: 520, y: 428, width: 190 }, [redDot('img0UpDot', { x: 171, y: -4 })]),
  ],
)
