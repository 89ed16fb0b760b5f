/** What members light for their heroes. */
import { box, html, image, tab } from '../../engine'
import { attributeLines, blueButton, closeButton, columns, goldButton, ink, pictureButton, popup, rewards, wordTab, words } from '../pieces'
import { money } from './pieces'

/** The six lights stand on a ring, the first one at the top and the others clockwise. */
const ring = { x: 345, y: 412, width: 190, height: 170 },
  LIGHT = 92
/**
 * `index` counts from 0 at the top. The width and height of `ring` serve as the distances from its
 * middle to a light, not as full extents, so the lights stand on an ellipse 380 wide and 340 high.
 */
const light = <const V extends string>(name: V, index: number) => {
  // A sixth of a full turn for each index: 1 gives 60 degrees, 3 gives 180 and thus the bottom.
  const turn = (index * Math.PI) / 3
  // Sine goes with x and minus cosine with y because the angle starts at the top and y grows
  // downwards. Half of LIGHT turns the middle into the top left corner, and rounding keeps it on
  // whole pixels. Index 0 gives 299, 196; index 1 gives 345 + 164.5 - 46, rounded to 464, and 412
  // - 85 - 46 = 281.
  return box(
    {
      var: name,
      x: Math.round(ring.x + ring.width * Math.sin(turn) - LIGHT / 2),
      y: Math.round(ring.y - ring.height * Math.cos(turn) - LIGHT / 2),
      width: LIGHT,
      height: LIGHT,
      runtime: 'play/guild/skill/GuildSkillCell',
    },
    [
      image({ name: 'skillIcon', x: 1, width: 90, height: 92 }),
      image({ name: 'back', skin: 'img/baseUI/mask_integral.png', x: -4, y: -4, width: 100, height: 100 }),
    ],
  )
}
/**
 * No x is given, since the place of the value depends on how wide the text before it turns out.
 */
const gain = { y: 0, height: 40, valign: 'middle', fontSize: 28 } as const

/**
 * nextAttrBox is computed from `ring`, so it stays in the middle when the ring is moved. The
 * numbers passed to `light` must remain 0 to 5, each used once, or two lights would coincide. The
 * two costs are mirrored: 60 to 320 and 370 to 630 in a width of 690.
 */
export const GuildSkillUI = popup('仙盟技能', { width: 690, height: 1010 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 24, y: 126, width: 642, height: 540 }),
  tab({ var: 'tabType', x: 36, y: 70, selectedIndex: 0 }, [
    wordTab(0, '战士职业', 152, 'dotJob1'),
    wordTab(1, '法师职业', 152, 'dotJob2'),
    wordTab(2, '坦克职业', 152, 'dotJob3'),
    wordTab(3, '辅助职业', 152, 'dotJob4'),
  ]),
  words('', { var: 'attrLevelLab', x: 145, y: 146, width: 400, align: 'center', fontSize: 30, color: ink.accent }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 628, y: 166 }),
  light('skillBox0', 0),
  light('skillBox1', 1),
  light('skillBox2', 2),
  light('skillBox3', 3),
  light('skillBox4', 4),
  light('skillBox5', 5),
  box({ var: 'nextAttrBox', x: ring.x - 120, y: ring.y - 20, width: 240, height: 40 }, [
    words('', { ...gain, var: 'nextLabType', color: ink.dark }),
    words('', { ...gain, var: 'nextLabValue', color: ink.enough }),
  ]),
  blueButton('重置本系技能', { var: 'btnReset', x: 568, y: 634, width: 180, height: 56, labelSize: 24 }),
  columns([['加成总览', 315]], { x: 30, y: 672 }),
  attributeLines({ var: 'skillAttrList', x: 36, y: 716, width: 618, height: 80, repeatX: 3, spaceY: 4 }),
  money({ var: 'costBox0', x: 60, y: 826 }),
  money({ var: 'costBox1', x: 370, y: 826 }),
  goldButton('点亮', { var: 'btnLight', x: 345, y: 920 }),
  closeButton(),
])

/**
 * resetTip has no fixed height, but the caption below stays at y 168. That leaves 64 pixels, about
 * two lines at size 26 with a leading of 8.
 */
export const GuildSkillResetUI = popup('技能重置', { width: 600, height: 500 }, [
  html({ var: 'resetTip', x: 50, y: 104, width: 500, align: 'center', fontSize: 26, leading: 8 }),
  words('返还:', { y: 168, width: 600, align: 'center', fontSize: 24 }),
  rewards('getList', { x: 30, y: 210, width: 540 }),
  blueButton('取消', { var: 'btnCancel', x: 180, y: 400 }),
  goldButton('确定重置', { var: 'btnSure', x: 420, y: 400 }),
  closeButton(),
])
