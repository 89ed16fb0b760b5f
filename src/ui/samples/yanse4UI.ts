/*
 * Shows players, a podium, skills and counts, with places for data that start empty. The podium
 * turns each of its three positions into five nodes whose names end in the index of the place, so
 * model1, name1 and boxInfo1 belong together; they go flat into one box and are told apart by that
 * number. Counts are shown in two ways, each with a label of its own beside it.
 */
import { box, button, html, image, label, list, panel, view } from '../../engine'
import { closeButton, ink, outlined, stepper, words } from '../pieces'
import { sheet, tray } from './sheet'

/**
 * Places a caption by the corner of its tray.
 */
const heading = (text: string, x: number, y: number) => words(text, { x, y, fontSize: 22, color: ink.accent })

/** The first place stands in the middle, and highest. */
const podium = [
  [290, 30],
  [90, 52],
  [490, 62],
].flatMap(([x, y], i) => [
  image({ skin: 'img/baseUI/di_art.png', x: x - 4, y: y + 180, width: 120 }),
  box({ name: `model${i}`, x, y, width: 112, height: 204 }),
  label({ name: `qMark${i}`, text: '?', x, y: y + 70, width: 112, align: 'center', fontSize: 80, ...outlined }),
  words('', { name: `name${i}`, x: x - 40, y: y + 218, width: 192, align: 'center', color: ink.dark }),
  box({ name: `boxInfo${i}`, x, y, width: 112, height: 240 }),
])

/**
 * Two cells and the gap of 18 make 690, the width of the trays. Two rows end at 528 + 130 + 8 +
 * 130 = 796, just above the next tray at 806, so a fifth skill would run into it. The description
 * has a width but no height: it wraps at 212 and grows downwards, and the panel cuts it at 72 and
 * lets it scroll.
 */
const skill = box({ width: 336, height: 130, runtime: 'play/skill/SkillCell2' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 336, height: 130 }),
  box({ name: 'boxCtn', x: 12, y: 18, width: 90, height: 92 }),
  words('', { name: 'labNameLv', x: 112, y: 12, color: ink.dark }),
  words('', { name: 'labType', x: 280, y: 14, fontSize: 20, color: ink.accent }),
  panel({ name: 'panelDesc', x: 112, y: 46, width: 212, height: 72, vScrollBarSkin: ' ' }, [
    html({ name: 'labDesc', width: 212, fontSize: 20, leading: 4 }),
  ]),
])

/**
 * Has no ground of its own and relies on that of the tray. The description is not in a panel, so a
 * long one is not cut off: from y 40 it has 70 before the cell ends. Two cells from x 16 end at
 * 688 of the tray's 690, which leaves no room for a gap.
 */
const skillBeside = box({ width: 336, height: 110, runtime: 'play/skill/SkillCell3' }, [
  box({ name: 'boxCtn', width: 90, height: 92 }),
  words('', { name: 'colorName', x: 104, y: 6 }),
  html({ name: 'labDesc', x: 104, y: 40, width: 226, fontSize: 20, leading: 4 }),
])

/** Players, skills and counts: the shared cells of lists and popups, with much, little and no data. */
export const yanse4UI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  ...sheet,
  tray(30, 30, 690, 164, [
    heading('玩家', 16, 6),
    list({ var: 'listHead', x: 24, y: 40, repeatX: 5, spaceX: 28 }, box({ width: 105, height: 105 })),
  ]),
  tray(30, 204, 690, 314, [
    heading('排行', 16, 6),
    box({ var: 'rankTop', width: 690, height: 314, runtime: 'play/rank/RankTopCell' }, podium),
  ]),
  list({ var: 'listSkill', x: 30, y: 528, repeatX: 2, spaceX: 18, spaceY: 8 }, skill),
  tray(30, 806, 690, 126, [list({ var: 'listSkill3', x: 16, y: 12, repeatX: 2 }, skillBeside)]),
  tray(30, 942, 690, 128, [
    heading('技能', 16, 8),
    list(
      { var: 'listLabel', x: 90, y: 8, repeatX: 4, spaceX: 10 },
      box({ width: 136, height: 30, runtime: 'play/skill/SkillLabelCell' }, [
        words('', { name: 'labNameLv', fontSize: 20, underline: true }),
      ]),
    ),
    heading('状态', 16, 58),
    box({ var: 'boxBuff', x: 90, y: 52, width: 560, height: 40 }),
  ]),
  tray(30, 1080, 690, 190, [
    heading('数量', 16, 8),
    box({ var: 'numChoose', x: 90, y: 30, width: 200, height: 50, runtime: 'play/forge/SubAndAddNum' }, [
      button({ name: 'btnSub', skin: 'img/baseUI/strip_2.png', y: 2 }),
      words('', { name: 'numLab', x: 44, width: 112, height: 50, align: 'center', valign: 'middle', color: ink.dark }),
      button({ name: 'btnAdd', skin: 'img/baseUI/strip_1.png', x: 156, y: 2 }),
    ]),
    words('', { var: 'labPrice', x: 330, y: 42, color: ink.dark }),
    stepper('subAdd', { x: 90, y: 110 }),
    words('', { var: 'labCount', x: 630, y: 122, color: ink.dark }),
  ]),
  closeButton({ x: 720, y: 30 }),
])
