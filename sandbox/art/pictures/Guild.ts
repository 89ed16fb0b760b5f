/** The guild: the red envelope, donations and the damage plate of its boss. */
import { alpha, gold, jade, lacquer, quality, shade, tint } from '../palette'
import { view } from '../scene'
import { at, edge, ellipse, linear, path, radial, rect, stroke } from '../svg'
import { brush, say, stamp } from '../ui'
import { cel, gem, sheen } from '../paint'
import { art, crop, even, family, numbered, type Pictures, plate, sideTabs, stand, title } from './picture'

export const Guild: Pictures = {
  ...sideTabs({ 'tab0.png': '列表', 'tab1.png': '创建', 'tab2.png': '查找' }, 80, 150),
  // what the guild's hall leads to
  ...numbered(
    'card_#.jpg',
    [
      ['活跃', 'day', '小满'],
      ['副本', 'dusk', '赤羽'],
      ['技能', 'jade', '沧澜'],
      ['盟战', 'night', '石岳'],
    ] as const,
    ([word, mood, who], i) => ({
      size: [170, 450],
      // i + 1 skips white, so the four cards are framed in green, blue, purple and orange. The
      // seed also moves with i, which gives each card its own number for the view.
      draw: () =>
        crop(170, 450, view(170, 450, mood, { seed: 14 + i, horizon: 0.7, tall: 1.5 }) + stand(who, 84, 432, 0.6)) +
        rect(3, 3, 164, 444, 4, 'none', edge(quality[i + 1].deep, 6)) +
        rect(3, 3, 164, 444, 4, 'none', edge(gold.light, 2)) +
        at(85, 52, brush(word, 46)),
    }),
    0,
  ),
  // the number stands from x 130 on
  'hurt.png': {
    size: [330, 42],
    draw: () =>
      plate(330, 42, lacquer.dark, 0.85) +
      say(66, 21, '伤害', { size: 31, title: true, align: 'middle', colour: '#ffd36b', outline: '#3a1518', width: 5 }),
  },
  'main.png': {
    size: [88, 100],
    // The flap's curve is lowest at y 53 (halfway between its ends at 40 and its control point at
    // 66). The gem, centred at 48 with radius 13, therefore sits on the line like a clasp.
    draw: () =>
      cel('M12,8 H76 V84 Q44,94 12,84Z', lacquer.light, stroke('M12,40 Q44,66 76,40', gold.base, 4)) +
      at(44, 48, gem(0, 0, 13, gold.base)) +
      say(44, 84, '红包', { size: 24, align: 'middle', colour: '#fffbe8', outline: '#5a1715', width: 5 }),
  },
  'main_mask.png': {
    size: [96, 108],
    slice: even(30),
    // Nothing is filled, so what lies beneath stays visible. The broad faint stroke makes the glow
    // and the thin one a crisp line on it. The slice of 30 is wider than the corner radius of 14,
    // so stretching leaves the corners round.
    draw: () => rect(4, 4, 88, 100, 14, 'none', edge(alpha('#fff3a8', 0.35), 7)) + rect(5, 5, 86, 98, 13, 'none', edge('#ffe27a', 2.6)),
  },
  // an envelope by its kind: purse, chest, coins; its name lies over it
  ...numbered(
    'envelope_#.png',
    [
      [quality[3], 'ingot'],
      [quality[4], 'chest'],
      [quality[5], 'coin'],
    ] as const,
    ([{ light, base, deep }, sign]) => ({
      size: [260, 360],
      // The order is that of a real envelope: body, flap, cord, seal. The cord's curve is lowest
      // at y 185 (126 at the ends, 244 at the control point), so the seal centred at y 186 seems
      // to hold it; moving the flap means moving the cord and the seal as well. Purple, orange and
      // red come from the row's quality, whose light tone lights up the seal.
      draw: () =>
        rect(6, 10, 248, 346, 20, alpha('#1d0f16', 0.35)) +
        rect(4, 4, 252, 346, 20, linear([base, deep]), edge(shade(deep, 0.5), 4)) +
        path('M6,24 Q6,6 24,6 H236 Q254,6 254,24 V118 Q130,236 6,118Z', linear([tint(base, 0.18), base]), edge(shade(deep, 0.3), 3)) +
        stroke('M8,126 Q130,244 252,126', gold.base, 4) +
        ellipse(130, 186, 54, 54, sheen(gold), edge(gold.dark, 3)) +
        ellipse(130, 186, 45, 45, radial([light, base, deep]), edge(gold.dark, 2)) +
        at(130, 186, art(sign), 0.82) +
        rect(12, 12, 236, 330, 14, 'none', edge(alpha(gold.light, 0.5), 2)),
    }),
    0,
  ),
  'envelope_mask.png': { size: [260, 360], draw: () => rect(4, 4, 252, 346, 20, alpha('#1c1218', 0.6)) },
  ...numbered('envelope_name_#.png', ['元宝红包', '土豪红包', '铜钱红包'], word => title(word, 44), 0),
  'lucky.png': { size: [104, 72], draw: () => at(52, 36, stamp('最佳', 30)) },
  'donated.png': { size: [150, 96], draw: () => at(75, 48, stamp('已捐献', 36)) },
  'done.png': { size: [116, 76], draw: () => at(58, 38, stamp('已完成', 27)) },
  // how often a task begins anew
  ...family(
    [
      ['tag_day', '每日', jade.dark],
      ['tag_week', '每周', lacquer.dark],
    ] as const,
    ([file]) => `${file}.png`,
    ([, word, colour]) => ({
      size: [64, 34],
      // family() takes one function for the file name and one for the picture, and both get the
      // whole row. Here the first uses the file, the second the word and the colour.
      draw: () => rect(1, 1, 62, 32, 8, colour, edge(gold.base, 2)) + say(32, 17, word, { size: 22, align: 'middle', colour: '#fffbe8' }),
    }),
  ),
  ...numbered(
    'jx_#.png',
    ['coin', 'ingot', 'chest'],
    (sign, i) => ({
      size: [116, 116],
      // The index i chooses the gradient, so signs and pairs must stay equal in number and order.
      // The middle pair has the values of azure.light and azure.deep written out: a change of the
      // palette does not reach it.
      draw: () =>
        ellipse(58, 60, 54, 54, alpha('#1d0f16', 0.3)) +
        ellipse(58, 57, 54, 54, sheen(gold), edge(gold.dark, 3)) +
        ellipse(
          58,
          57,
          45,
          45,
          linear(
            [
              [jade.light, jade.deep],
              ['#a9dbe3', '#23617f'],
              [lacquer.light, lacquer.deep],
            ][i],
          ),
          edge(gold.dark, 2),
        ) +
        at(58, 57, art(sign), 0.86),
    }),
    0,
  ),
}
