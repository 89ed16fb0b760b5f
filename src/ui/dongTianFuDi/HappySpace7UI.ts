/*
 * Asks the player to confirm leaving the attacking heroes to defend a place, and shows the income,
 * the defenders and what the choice means. The explanation is three lines with coloured parts,
 * each part a label of its own set by sentence.
 */
import { image } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, scrollTitle, words } from '../pieces'
import { defenders, income } from './pieces'

/**
 * Font size, and also the width counted for a character. That holds for full-width Chinese signs;
 * Latin letters or digits are narrower and would leave gaps.
 */
const SIZE = 24
/** Pieces of a sentence beside each other, each in its colour. */
const sentence = (y: number, ...parts: [text: string, color?: string][]) => {
  // The second sentence has 3 + 2 + 13 = 18 characters, so 432.
  const width = parts.reduce((sum, [text]) => sum + text.length * SIZE, 0)
  // Centres the line in the 680 popup: (680 - 432) / 2 = 124, and its parts start at 124, 196 and
  // 244. Nothing wraps, so more than 28 characters would run over the edges.
  let x = (680 - width) / 2
  return parts.map(([text, color = ink.body]) => {
    const label = words(text, { x, y, fontSize: SIZE, color })
    // Moved on only after the label has taken its x, so parts must be given in reading order.
    x += text.length * SIZE
    return label
  })
}

export const HappySpace7UI = popup('', { width: 680, height: 650 }, [
  scrollTitle('寻宝奖励', 'tileName'),
  ...[54, 250, 446].map(x => image({ skin: 'img/baseUI/di_num.png', x, y: 86, width: 180, height: 48 })),
  income({ var: 'rwd1', x: 54, y: 86 }),
  income({ var: 'rwd2', x: 250, y: 86 }),
  income({ var: 'rwd3', x: 446, y: 86 }),
  ...sentence(154, ['恭喜挑战成功，您可以将'], ['进攻英雄', ink.enough], ['镇守此地进行防御夺宝，']),
  ...sentence(190, ['此阵容'], ['无法', '#c22a1c'], ['再对其他洞天福地进行挑战。']),
  ...sentence(226, ['寻宝有几率获得法宝碎片', ink.enough], ['，是否确定防御夺宝？']),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 272, width: 600, height: 204 }),
  words('防守阵容', { y: 286, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  defenders({ x: 40, y: 328 }),
  blueButton('取消', { var: 'btnCancel', x: 200, y: 548 }),
  goldButton('确定', { var: 'btnSure', x: 480, y: 548 }),
  closeButton(),
])
