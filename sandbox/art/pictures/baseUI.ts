/** Buttons, bars, badges and marks that every screen uses. */
import { campBadge, camps, glyph, goods } from '../items'
import { hats, weapons } from '../hero/gear'
import { shadow } from '../hero/hero'
import { alpha, azure, gold, ink, jade, lacquer, paper, shade, text, tint, wood } from '../palette'
import { banner, hall } from '../scene'
import { at, blur, each, edge, ellipse, group, linear, path, radial, rect, stroke } from '../svg'
import {
  arrow,
  beam,
  brush,
  buttonFace,
  chevron,
  closeButton,
  column,
  cornerTag,
  field,
  flatTab,
  knob,
  medallion,
  mountedFace,
  plainFace,
  padlock,
  plaqueFace,
  rollerFace,
  redDot,
  rosette,
  roundFace,
  roundFrame,
  rule,
  say,
  stamp,
  star,
  tick,
} from '../ui'
import { cel, gem, sheen } from '../paint'
import { art, entry, even, family, numbered, type Pictures, plate, row, veil } from './picture'

/** The tabs of the bottom bar: file, word and picture. */
export const entries: [file: string, word: string, art: () => string][] = [
  ['Main', '主城', () => at(0, 30, hall(112, 1, 'teal', 44, 3), 0.5)],
  ['hero', '英雄', () => at(0, 66, hats.helm('#e2b04a'), 0.36)],
  ['bag', '背包', () => at(0, 0, goods.bag(), 0.74)],
  ['Experience', '历练', () => at(-22, 22, weapons.sword(lacquer.base), 0.33, 40) + at(22, 22, weapons.sabre(jade.base), 0.33, -48)],
  ['Guild', '仙盟', () => at(-17, 34, banner(0, 0, '盟', lacquer.base, 0.58))],
  ['Artifact', '法宝', () => at(0, 8, goods.tripod(), 0.68)],
]
/**
 * Draws about the origin, so the caller has to place it. The flag changes only the colour of the
 * letters; size and outline stay, and so does the space the word takes.
 */
const entryWord = (word: string, on = false) =>
  say(0, 0, word, { size: 27, title: true, align: 'middle', colour: on ? '#fff3c4' : '#ecd2a6', outline: wood.dark, width: 6 })

/** The round buttons at the upper edge of the city, by number. */
const activities: [word: string, sign: string, colour: string][] = [
  ['限时', 'hourglass', lacquer.base],
  ['寻宝', 'treasure-map', '#6a5696'],
  ['七日历练', 'sword-altar', '#b5452f'],
  ['七日礼', 'peach', '#4f8f5a'],
  ['福利', 'chest', lacquer.base],
  ['锦囊', 'bag', '#8d5a9a'],
  ['功劳簿', 'exp', '#c9772f'],
  ['云游', 'gourd', azure.base],
  ['充值', 'ingot', '#b5452f'],
  ['首充', 'broadsword', '#c9772f'],
  ['月基金', 'coin', jade.deep],
  ['钜惠', 'present', lacquer.base],
  ['搜神', 'spiked-dragon-head', '#4f5f96'],
  ['庆典', 'firework-rocket', '#b5452f'],
  ['战令', 'token', '#3f6f94'],
  ['日充', 'coins-pile', '#c9772f'],
  ['全服购', 'shop', jade.deep],
  ['限时玩法', 'crossed-swords', '#8d2f42'],
  ['玺印卡', 'rune-stone', '#6a5696'],
  ['兽魂卡', 'wolf-head', '#4f6f8a'],
  ['砸金蛋', 'big-egg', '#b5452f'],
  ['图腾卡', 'totem-mask', '#4f8f5a'],
  ['锦鲤', 'double-fish', azure.base],
  ['七日乐', 'calendar', '#c9577a'],
  ['世界BOSS', 'dragon-head', '#5a3a6a'],
  ['超值礼', 'chest', '#a04a8c'],
  ['全服BOSS', 'horned-skull', '#8d2f42'],
  ['霓裳', 'robe', '#c9577a'],
  ['兽魂', 'fox-head', '#c9772f'],
  ['关注', 'megaphone', '#4f8f5a'],
  ['活动', 'party-flags', '#3f6f94'],
  ['华服', 'large-dress', '#8d5a9a'],
  ['宝盒', 'locked-chest', '#6a5696'],
  ['福袋', 'bag', '#b5452f'],
  ['抽奖', 'talisman', lacquer.base],
  ['合服', 'linked-rings', jade.deep],
  ['夏日', 'palm-tree', azure.base],
  ['夏令', 'sailboat', '#c9772f'],
  ['莽荒', 'mountain-cave', '#8d5a2f'],
  ['洪荒', 'volcano', '#8d2f42'],
]
/**
 * The file names are spelled out here, so unlike the activities above, these rows can change their
 * order without renaming a picture.
 */
const social: [file: string, word: string, sign: string][] = [
  ['chat', '聊天', 'bubble'],
  ['mail', '邮件', 'letter'],
  ['friend', '好友', 'friends'],
  ['rank', '排行', 'cup'],
  ['task', '任务', 'scroll'],
  ['video', '录像', 'film-projector'],
  ['expand', '展开', 'expand'],
  ['collapse', '收起', 'contract'],
]

/** Chests grow in worth: wood, jade, lacquer, violet. An open one shows its light and its stones. */
export const chest = (grade: number, open = false) => {
  // Only the colour wraps around: grade 5 is jade again, while the trim and the red stone on a
  // closed lid go by the grade itself. The chest pictures below count from 0 to 7 and pass i >> 1
  // as the grade and an even i as open: 4 is an open chest of grade 2, 5 a closed one.
  const colour = [wood.light, jade.base, lacquer.base, '#7a5ea8'][grade % 4],
    trim = grade ? gold.base : '#c9a76a'
  // One string serves both body and lid, so it runs from -60 to 50, past the top of the open lid
  // at about -43 and the bottom of the body at 38. The dark stroke of 12 under the bright one of 7
  // leaves an edge of 2.5 on either side.
  const straps = stroke('M-27,-60 V50 M27,-60 V50', shade(trim, 0.6), 12) + stroke('M-27,-60 V50 M27,-60 V50', trim, 7)
  // The last part to be painted in both forms. An open chest sets it 6 lower, on the body alone,
  // since no lid hangs down over the rim.
  const lock = path('M-11,-10 H11 V10 Q0,18 -11,10Z', sheen(gold), edge(gold.dark, 2.6)) + ellipse(0, 1, 4, 5, ink)
  // When open, the body follows the glow, the raised lid and the light, and so stands in front of
  // them. When closed, it comes before the lid, whose lower edge sags to -1 in the middle and so
  // overlaps the rim at -6.
  const body = cel('M-44,-6 H44 V34 Q0,42 -44,34Z', colour, straps)
  return open
    ? ellipse(0, -16, 62, 42, radial([alpha('#fff3b0', 0.95), alpha('#ffd27a', 0)])) +
        cel('M-46,-14 C-50,-52 50,-52 46,-14Z', shade(colour, 0.35), straps) +
        path('M-44,-6 H44 L37,-20 H-37Z', linear(['#fff8d0', '#f7b54a']), edge(shade(colour, 0.7), 3)) +
        each([-18, 0, 18], (x, i) => gem(x, -15, 7.5, ['#e2513a', gold.base, azure.base][i])) +
        body +
        at(0, 6, lock)
    : body +
        cel('M-46,-6 C-48,-46 48,-46 46,-6 Q0,4 -46,-6Z', tint(colour, 0.14), straps) +
        (grade > 2 ? gem(0, -25, 8, '#e2513a') : '') +
        lock
}

/** Gold, silver and bronze. */
const places = [gold, { light: '#ffffff', base: '#c3d0d8', deep: '#7f93a0' }, { light: '#ffe0b8', base: '#d08a52', deep: '#8a4a2a' }]
/**
 * Takes 1, 2 or 3. Any other place finds no metal in the list, and reading its colours throws.
 */
const medal = (place: number) => {
  // Places count from 1 and the list from 0. The ribbons are painted first, because the rosette,
  // 34 in radius about 40,36, has to cover their upper ends; their tips reach y 82.
  const metal = places[place - 1]
  return (
    path(
      'M20,34 L8,78 L24,70 L34,82 L40,50Z M60,34 L72,78 L56,70 L46,82 L40,50Z',
      [lacquer.base, azure.base, jade.deep][place - 1],
      edge(ink, 2.4),
    ) +
    at(
      40,
      36,
      rosette(34, metal.base) +
        ellipse(0, 0, 23, 23, sheen(metal), edge(shade(metal.deep, 0.4), 2.4)) +
        say(0, 0, place, { size: 34, align: 'middle', colour: '#fff', outline: shade(metal.deep, 0.5), width: 6 }),
    )
  )
}
/**
 * The groove of a bar. It is inset by 1 so that the edge of 2 stays within the canvas, and its
 * radius is half of what remains: a height of 16 gives a body of 14 with a radius of 7, so the
 * ends are full half circles.
 */
const track = (w: number, h: number) => rect(1, 1, w - 2, h - 2, h / 2 - 1, linear(['#3a2620', '#5b4034']), edge('#2a1a17', 2))
/**
 * The colours run from top to bottom, light first. A pale streak gives the gloss: in a bar of 104
 * by 10 it starts at 3, is 98 long and lies 1.4 below the top. The fillings are smaller than their
 * grooves by an equal margin all round, 3 for Progress3, 5 for Progress4 and 2 for the hp bars, so
 * a changed size must change in both.
 */
const filling = (w: number, h: number, [light, base, deep]: string[], r = h / 2) =>
  rect(0, 0, w, h, r, linear([light, base, deep])) + rect(r * 0.6, h * 0.14, w - r * 1.2, h * 0.28, h * 0.14, alpha('#ffffff', 0.5))
/**
 * The order is light, base, deep, as filling takes them apart; turned round, a bar would be lit
 * from below.
 */
const green = ['#d3f08a', '#7cc247', '#3f8a34'],
  red = ['#ffab85', '#e04a33', '#9c2119'],
  amber = ['#fff0a8', '#f4b53e', '#c4701f']
/**
 * Shared by CP, cp_1 and Icon_7, so the sign of power has one colour in all three.
 */
const swords = (size: number) => glyph('crossed-swords', '#f2b04a', size)

/**
 * Parts joined by + are painted in that order, later ones on top. Where a picture has states, its
 * size is that of a single one. The groups spread into this table are merged from top to bottom,
 * and a file name that occurs twice keeps only its last picture without any complaint. The slices
 * count from the top clockwise: top, right, bottom, left.
 */
export const baseUI: Pictures = {
  // buttons: gold is the main action, blue the other one, red spends
  'btn0.png': { size: [200, 76], slice: [36, 44, 38, 44], draw: () => buttonFace('gold') },
  'btn1.png': { size: [176, 70], slice: [34, 42, 34, 42], draw: () => buttonFace('gold', '', 176, 70) },
  'btn2.png': { size: [176, 70], slice: [34, 42, 34, 42], draw: () => buttonFace('blue', '', 176, 70) },
  'btn3.png': { size: [176, 70], slice: [34, 42, 34, 42], draw: () => buttonFace('red', '', 176, 70) },
  'close.png': { size: [64, 68], draw: () => at(32, 32, closeButton(30)) },
  'close_1.png': { size: [64, 68], draw: () => at(32, 32, knob(29, stroke('M-9,-9 L9,9 M9,-9 L-9,9', text.dark, 6))) },
  'Return.png': {
    size: [94, 290],
    // The body runs on to x 96 while the canvas ends at 94, so its right outline falls outside and
    // the tab seems to grow out of the edge of the screen. The shadow comes first, to lie beneath.
    // The gold line is open on the right for the same reason.
    draw: () =>
      path('M94,10 H30 Q8,14 6,40 V240 Q8,272 30,276 H94Z', alpha('#1d0f16', 0.4), `filter="${blur(5)}"`) +
      path('M96,6 H32 Q8,10 6,38 V238 Q8,270 32,274 H96Z', sheen(lacquer, 0), edge(lacquer.dark, 3)) +
      stroke('M96,14 H34 Q15,18 14,42 V236 Q15,262 34,266 H96', gold.base, 2.6) +
      at(52, 62, chevron(26, 34), 1, 180) +
      column(53, 128, '返回', { size: 46, title: true, colour: '#fff3cf', outline: lacquer.dark, width: 7 }, 54) +
      at(52, 232, gem(0, 0, 9, gold.base)),
  },
  'quill.png': { size: [52, 54], draw: () => at(26, 25, knob(24, glyph('quill', text.accent, 32))) },
  'cog.png': { size: [52, 54], draw: () => at(26, 25, knob(24, glyph('cog', text.accent, 32))) },
  'Q_mark.png': { size: [52, 54], draw: () => at(26, 25, knob(24, say(0, 0, '?', { size: 35, align: 'middle', colour: text.accent }))) },
  'strip_1.png': {
    size: [44, 46],
    // The plus is two crossing bars of 16. The minus in strip_2 repeats this knob with only the
    // flat bar, so a change of colour or size has to be made in both.
    draw: () =>
      at(22, 21, knob(20, stroke('M-8,0 H8 M0,-8 V8', '#fff', 6), { light: '#b9e48a', base: '#5da63e', deep: '#33752f' }, '#234f22')),
  },
  'strip_2.png': {
    size: [44, 46],
    draw: () => at(22, 21, knob(20, stroke('M-8,0 H8', '#fff', 6), { light: '#b9e48a', base: '#5da63e', deep: '#33752f' }, '#234f22')),
  },
  'playback.png': {
    size: [68, 70],
    // The triangle reaches from -9 to 17, not equally far to both sides: its centre of gravity
    // then lies almost on the centre of the knob, and it looks centred.
    draw: () => at(34, 33, knob(31, path('M-9,-15 L17,0 L-9,15Z', '#fff8e0', edge(azure.dark, 2.5)), azure, gold.base)),
  },
  'Hurt.png': {
    size: [72, 76],
    // Each pair is the left edge and the height of a bar. The top is 12 - h, so that all bars
    // stand on one line: the middle one, 26 high, runs from -14 to 12. The word follows last and
    // lies over the lower rim of the knob.
    draw: () =>
      at(
        36,
        33,
        knob(
          31,
          each(
            [
              [-15, 16],
              [-4, 26],
              [7, 20],
            ],
            ([x, h]) => rect(x, 12 - h, 8, h, 2, sheen(lacquer), edge(lacquer.dark, 1.8)),
          ),
        ) + say(0, 30, '统计', { size: 21, align: 'middle', colour: '#fffbe8', outline: '#3a1d1c', width: 5 }),
      ),
  },
  'radio1.png': {
    size: [44, 44],
    states: 2,
    // The argument is the number of the state: 0 counts as off and leaves the empty ring, 1 adds
    // the red dot with its highlight. Drawing the ring the same way in both keeps it still when
    // the state changes.
    draw: on =>
      ellipse(22, 22, 18, 18, sheen(paper), edge(gold.deep, 3)) +
      ellipse(22, 22, 11, 11, alpha('#a87c44', 0.25)) +
      (on ? ellipse(22, 22, 10, 10, linear([lacquer.light, lacquer.deep])) + ellipse(19, 18, 3.5, 2.6, '#ffffffb0') : ''),
  },

  // the two bars and the buttons of the city
  'bg20.png': { size: [750, 124], draw: () => beam(0, 6, 750, 118, false) },
  'bg_top.png': { size: [750, 100], draw: () => beam(0, 0, 750, 94, true) },
  ...family(
    entries,
    ([file]) => `${file}.png`,
    ([, word, draw]) => ({ size: [100, 118], draw: () => at(50, 44, draw()) + at(50, 96, entryWord(word)) }),
  ),
  'fight.png': {
    size: [166, 170],
    // The red face of radius 65 leaves 13 of the golden disc of 78 visible as a rim. Both swords
    // are halved in size and turned by 42 degrees in opposite directions, so they cross. They come
    // after the pale arc, which therefore shines on the face and not on the blades. The shadow
    // sits 8 lower and still ends inside the canvas, at 166 of 170.
    draw: () =>
      at(
        83,
        80,
        ellipse(0, 8, 80, 78, alpha('#160c12', 0.45)) +
          ellipse(0, 0, 78, 78, linear([gold.light, gold.base, gold.deep, gold.dark]), edge(gold.dark, 3.5)) +
          ellipse(0, 0, 65, 65, radial(['#ff9a5c', '#d4472f', '#7c1f20'], 0.5, 0.4, 0.65), edge(lacquer.dark, 3)) +
          stroke('M-42,-22 a48,48 0 0 1 84,0', alpha('#ffffff', 0.4), 6) +
          at(-28, 30, weapons.sword('#ac3429'), 0.5, 42) +
          at(28, 30, weapons.sword('#2c7069'), 0.5, -42),
      ),
  },
  'fightname.png': {
    size: [124, 60],
    draw: () => say(62, 29, '冒险', { size: 46, title: true, align: 'middle', colour: '#fff3c4', outline: '#5a1715', width: 10 }),
  },
  'activity_icon.png': { size: [88, 92], draw: () => at(44, 42, roundFrame()) },
  ...numbered(
    'activity_#.png',
    activities,
    ([word, sign, colour]) => ({ size: [88, 92], draw: () => at(44, 42, roundFace(art(sign), word, colour)) }),
    0,
  ),
  'bg_time1.png': {
    size: [88, 24],
    slice: [10, 12, 10, 12],
    // The radius of 11 is half the height of 22, so the ends are round. With the inset of 1 they
    // take up 12 pixels, exactly the side slices: a larger radius would be stretched with the
    // middle.
    draw: () => rect(1, 1, 86, 22, 11, alpha('#180f14', 0.72), edge(alpha(gold.base, 0.4), 1.5)),
  },
  'main9g.png': {
    size: [100, 120],
    slice: [30, 30, 40, 30],
    draw: () => rect(3, 3, 94, 114, 46, alpha('#1d2a34', 0.5), edge(alpha(gold.base, 0.6), 2.5)),
  },
  'mainbtn1.png': { size: [44, 34], draw: () => at(22, 16, chevron(22, 32), 1, 90) },
  'back_limitEnter.png': {
    size: [260, 88],
    slice: [20, 30, 20, 90],
    // The left slice of 90 is much wider than the right one because it has to hold the small inner
    // field, which ends at 82, without stretching it.
    draw: () =>
      rect(2, 2, 256, 80, 14, linear([alpha('#3a2c38', 0.95), alpha('#241a26', 0.92)]), edge(gold.deep, 2.5)) +
      rect(8, 7, 74, 70, 10, alpha(gold.base, 0.16), edge(alpha(gold.base, 0.4), 1.6)),
  },
  ...family(
    social,
    ([file]) => `${file}.png`,
    ([, word, sign]) => ({ size: [84, 88], draw: () => at(42, 40, medallion(art(sign, '#b97a4f'), word, '#d9b98a')) }),
  ),
  'mask_integral.png': {
    size: [88, 88],
    // The centre is 44,42 as in the activity buttons, not the middle of this canvas. Laid on such
    // a button corner to corner, the ring stays concentric with it.
    draw: () => ellipse(44, 42, 41, 41, 'none', edge(alpha('#fff3a8', 0.35), 6)) + ellipse(44, 42, 40, 40, 'none', edge('#ffe27a', 2.5)),
  },
  'Di_lamp.png': {
    size: [540, 40],
    slice: [10, 60, 10, 60],
    // The lines run from 60 to 480, just the part between the side slices, so they grow with the
    // strip. The bell, about 24 to 52, stays within the left slice and keeps its shape.
    draw: () =>
      plate(540, 36, '#2a1a22', 0.8) +
      stroke('M60,2 H480 M60,34 H480', alpha(gold.base, 0.5), 1.6) +
      at(38, 18, glyph('ringing-bell', gold.base, 28)),
  },

  // panels: the paper of popups, inner fields, rows and bands
  'paper_5.png': { size: [400, 300], slice: [90, 60, 70, 60], draw: () => mountedFace(2, 2, 396, 290) },
  // for full sheets
  'paper_6.png': { size: [200, 150], slice: [30, 30, 40, 30], draw: () => plainFace(2, 2, 196, 140) },
  'roller.png': { size: [300, 44], slice: [0, 60, 0, 60], draw: () => rollerFace(300, 44) },
  'rise_2.png': { size: [340, 78], slice: [0, 60, 0, 60], draw: () => plaqueFace(4, 0, 332, 70, '') },
  'bg5.png': { size: [120, 120], slice: even(20), draw: () => field(1, 1, 118, 118) },
  'bg3.png': { size: [630, 150], slice: even(36), draw: () => row(630, 150) },
  'paper.png': { size: [630, 122], slice: even(36), draw: () => row(630, 122, '#f6e0ae', gold.deep) },
  // what is over
  'paper_1.png': { size: [630, 150], slice: even(36), draw: () => group(row(630, 150, '#ecdfc3', '#c9b48c'), 'opacity=".8"') },
  'table_1.png': { size: [84, 84], draw: () => cornerTag('我的', 82, jade.deep) },
  'tips_1.png': {
    size: [200, 205],
    slice: even(40),
    // The blurred shadow reaches 4 lower than the panel and is painted first, so it shows mainly
    // below. The corners end at 3 + 14 = 17, well inside the slice of 40.
    draw: () =>
      rect(4, 6, 192, 196, 14, alpha('#1d0f16', 0.4), `filter="${blur(3)}"`) +
      rect(3, 2, 194, 196, 14, linear([alpha('#241720', 0.97), alpha('#160d14', 0.97)]), edge(gold.deep, 3)) +
      rect(9, 8, 182, 184, 9, 'none', edge(alpha(gold.light, 0.35), 1.6)),
  },
  // what goes on beyond the edge of a hub's strip of signs sinks into its background
  'fade.png': { size: [60, 160], draw: () => rect(0, 0, 60, 160, 0, linear([alpha('#2b5869', 0), '#2b5869'], 0)) },
  // a notice: a dark strip that fades out at both ends, between gold lines
  'toast.png': {
    size: [300, 60],
    slice: [28, 70, 28, 70],
    // Each line is 2.5 high, so the second starts at 57.5 to end on the lower edge at 60. The
    // slices of 28 above and below hold both lines, which keep their thickness when the notice
    // grows taller.
    draw: () =>
      plate(300, 60, '#2a1a22', 0.9) +
      each([0, 57.5], y => rect(0, y, 300, 2.5, 0, linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0))),
  },
  // behind words on a figure: a shadow without edges
  'haze.png': {
    size: [100, 100],
    slice: even(46),
    // The margin of 22 gives the blur room to run out; with less, the edge of the canvas would cut
    // it and show. Slices of 46 leave only the 8 pixels in the middle to stretch, so the soft rim
    // keeps its width at any size.
    draw: () => rect(22, 22, 56, 56, 16, alpha('#2a1a22', 0.82), `filter="${blur(8)}"`),
  },
  'time.png': {
    size: [200, 36],
    slice: [0, 24, 0, 48],
    // The hourglass spans about 12 to 36, inside the left slice of 48. The right slice of 24 needs
    // to hold only the round end, which takes 18.
    draw: () =>
      rect(1, 1, 198, 34, 17, alpha('#2a1a22', 0.78), edge(alpha(gold.base, 0.5), 1.6)) +
      at(24, 18, glyph('sands-of-time', gold.light, 24)),
  },
  'di_num.png': {
    size: [150, 36],
    slice: [12, 18, 12, 18],
    // The round ends fill the side slices exactly: an inset of 1 and a radius of 17 make 18.
    draw: () => rect(1, 1, 148, 34, 17, alpha('#b98f55', 0.25), edge(alpha('#a87c44', 0.35), 1.6)),
  },
  'di_title1.png': {
    size: [625, 40],
    slice: [0, 60, 0, 60],
    // The gold fades from left to right, slowly up to 60 percent and then to nothing. The red bar
    // is painted over its strong end and lies inside the left slice, so it stays 8 wide however
    // long the title becomes.
    draw: () =>
      rect(
        0,
        2,
        625,
        36,
        6,
        linear(
          [
            [alpha(gold.deep, 0.42), 0],
            [alpha(gold.base, 0.3), 0.6],
            [alpha(gold.base, 0), 1],
          ],
          0,
        ),
      ) + rect(0, 2, 8, 36, 3, sheen(lacquer), edge(lacquer.dark, 1.6)),
  },
  'line.png': { size: [300, 12], slice: [0, 120, 0, 120], draw: () => rule(0, 6, 300) },
  'ray.png': {
    size: [130, 40],
    // A wide soft halo with a thin core, 6 high, painted over it; in the opposite order the halo
    // would tint the core.
    draw: () => ellipse(65, 20, 64, 12, radial([alpha('#ffe08a', 0.9), alpha('#ffb43c', 0)])) + ellipse(65, 20, 60, 3, '#fff6cf'),
  },
  'black.png': { size: [16, 16], slice: even(4), draw: () => rect(0, 0, 16, 16, 0, '#140d14') },
  'mask.png': { size: [120, 120], slice: even(18), draw: () => veil(120, 120) },
  'gai_die.png': { size: [120, 120], slice: even(18), draw: () => veil(120, 120, 12, 0.74) },

  // bars and dots
  'Progress3bg.png': { size: [110, 16], slice: [0, 9, 0, 9], draw: () => track(110, 16) },
  'Progress3.png': { size: [104, 10], slice: [0, 6, 0, 6], draw: () => filling(104, 10, green) },
  'Progress4bg.png': { size: [560, 22], slice: [0, 12, 0, 12], draw: () => track(560, 22) },
  'Progress4.png': { size: [550, 12], slice: [0, 8, 0, 8], draw: () => filling(550, 12, amber) },
  'Progress5bg.png': { size: [22, 22], draw: () => ellipse(11, 11, 8.5, 8.5, '#5b4034', edge(gold.dark, 2.6)) },
  'Progress5.png': {
    size: [22, 22],
    // The same canvas and centre as Progress5bg, so the lit dot can lie exactly on the dark one.
    // Its faint halo of 10.5 is what reaches beyond the dark dot.
    draw: () =>
      ellipse(11, 11, 10.5, 10.5, alpha('#ffd27a', 0.4)) + ellipse(11, 11, 8, 8, linear(['#fff6b0', '#f2a53a']), edge(gold.dark, 2.2)),
  },
  'hp_bg.png': { size: [72, 10], draw: () => track(72, 10) },
  ...family(
    [
      ['white', ['#ffffff', '#f4ead8', '#c9bba8']],
      ['green', green],
      ['red', red],
    ] as const,
    ([name]) => `hp_${name}.png`,
    ([, colours]) => ({ size: [68, 6], draw: () => filling(68, 6, [...colours]) }),
  ),
  'shadow.png': { size: [128, 56], draw: () => at(64, 30, shadow(62)) },
  'dian0.png': { size: [28, 28], draw: () => at(14, 14, redDot(11.5)) },

  // stars, camps, places
  ...family(
    [gold.base, '#ea5a3c', '#b78af0'],
    (_, i) => `star${i}.png`,
    colour => ({ size: [40, 40], draw: () => star(20, 21, 18, colour) }),
  ),
  ...family(
    camps,
    (_, i) => `camp${i + 1}.png`,
    (_, i) => ({ size: [44, 44], draw: () => at(22, 22, campBadge(i + 1, 19)) }),
  ),
  ...family(
    camps,
    (_, i) => `camp_hero${i + 1}.png`,
    (_, i) => ({ size: [36, 36], draw: () => at(18, 18, campBadge(i + 1, 15.5)) }),
  ),
  ...family(
    ['战士', '法师', '坦克', '辅助'],
    (_, i) => `job${i + 1}.png`,
    (_, i) => ({
      size: [40, 40],
      // Name, colour and glyph are matched by position alone: the first, 战士, takes the first entry
      // of jobColours and the crossed swords. A job added to one list needs its entry in the
      // others too.
      draw: () =>
        at(
          20,
          20,
          path(
            'M0,-18 L16,-9 V9 L0,18 L-16,9 V-9Z',
            linear([tint(jobColours[i], 0.4), jobColours[i], shade(jobColours[i], 0.4)]),
            edge(gold.light, 2),
          ) + glyph(['crossed-swords', 'fire-spell-cast', 'checked-shield', 'healing'][i], '#fff3cf', 23),
        ),
    }),
  ),
  ...family(
    [1, 2, 3],
    place => `Medal_${place}.png`,
    place => ({ size: [80, 86], draw: () => medal(place) }),
  ),
  ...family(
    [1, 2, 3],
    place => `num_${place}.png`,
    place => ({
      size: [76, 84],
      // Uses the metals of the medals, so the place must again be 1, 2 or 3. The outline is the
      // deep tone darkened further, which keeps the pale digit readable on the laurels.
      draw: () =>
        at(
          38,
          42,
          glyph('laurels', places[place - 1].base, 74) +
            say(0, 0, place, { size: 46, align: 'middle', colour: '#fffbe8', outline: shade(places[place - 1].deep, 0.55), width: 9 }),
        ),
    }),
  ),
  // the ways out of a page
  'tab_rank.png': entry('cup', '排行', lacquer.base),
  'tab_reward.png': entry('chest', '奖励', lacquer.base),
  'tab_shop.png': entry('shop', '商店', jade.deep),
  'tab_record.png': entry('scroll', '记录', '#3f6f94'),
  'tab_lineup.png': entry('checked-shield', '阵容', '#3f6f8f'),
  'tab_notice.png': entry('ringing-bell', '通知', '#6a5696'),
  'tab_video.png': entry('film-projector', '录像', '#6a5696'),
  'tabFlat.png': { size: [150, 60], states: 2, slice: [24, 30, 24, 30], draw: on => flatTab(!!on) },
  'tab1.png': { size: [116, 148], states: 2, draw: on => hubTab(!!on) },

  // marks
  'suo1.png': { size: [64, 68], draw: () => at(32, 38, ellipse(0, -2, 30, 30, alpha('#1d0f16', 0.45)) + padlock()) },
  'gou.png': { size: [64, 56], draw: () => at(32, 27, tick()) },
  'get.png': { size: [86, 62], draw: () => at(43, 31, stamp('已领', 26)) },
  'getgo.png': { size: [150, 96], draw: () => at(75, 48, stamp('已领取', 36)) },
  'yilingqu.png': { size: [116, 76], draw: () => at(58, 38, stamp('已领取', 27)) },
  'sell.png': { size: [150, 96], draw: () => at(75, 48, stamp('已售罄', 36, '#6a5a4a')) },
  'Sold.png': { size: [150, 110], draw: () => at(75, 55, stamp('售罄', 44, '#6a5a4a')) },
  'vitory.png': { size: [88, 88], draw: () => at(44, 44, rosette(40, '#d9902f') + brush('胜', 46)) },
  'fail.png': {
    size: [88, 88],
    // The grey tones replace the default colours of the brush, which the sign for 胜 keeps; size
    // and rosette are otherwise the same.
    draw: () => at(44, 44, rosette(40, '#7f8a93') + brush('败', 46, ['#ffffff', '#dfe6ea', '#a9b4bc'], '#3a434c')),
  },
  'VS.png': { size: [110, 76], draw: () => at(55, 38, brush('VS', 62)) },
  'worn.png': { size: [92, 92], draw: () => cornerTag('穿戴中', 90, jade.deep) },
  'rare.png': { size: [76, 76], draw: () => cornerTag('稀有', 74) },
  'overflow.png': { size: [76, 76], draw: () => cornerTag('超值', 74) },
  'discount8.png': {
    size: [76, 76],
    draw: () =>
      at(
        38,
        38,
        rosette(35, lacquer.light) + say(0, 0, '8折', { size: 27, align: 'middle', colour: '#fff8d8', outline: lacquer.dark, width: 5 }),
      ),
  },
  'discount.png': { size: [72, 72], draw: () => at(36, 36, rosette(33, lacquer.light)) },
  'zk.png': {
    size: [96, 96],
    // Only the word is drawn, to the right of and below the centre, which leaves the rest of the
    // rosette empty. In discount8 above, the number is part of the picture.
    draw: () =>
      at(
        48,
        48,
        rosette(45, lacquer.light) + say(22, 14, '折', { size: 25, align: 'middle', colour: '#ffe27a', outline: lacquer.dark, width: 4 }),
      ),
  },
  ...family(['限定', '典藏', '传世'], (_, i) => `pifu${i + 1}.png`, tag),
  ...family(
    ['初级', '中级', '高级', '超级'],
    (_, i) => `tier${i + 1}.png`,
    (word, i) => tag(word, i - 1),
  ),

  // small signs
  'CP.png': { size: [40, 40], draw: () => at(20, 20, swords(38)) },
  'cp_1.png': { size: [36, 36], draw: () => at(18, 18, swords(34)) },
  'Icon_7.png': {
    size: [280, 48],
    slice: [0, 50, 0, 120],
    // The band is solid from 16 to 70 percent, about 45 to 196, and transparent at both ends. The
    // two characters of 28 start at 62 and end near 118, so the left slice of 120 keeps swords and
    // word unstretched and only the empty band behind them grows.
    draw: () =>
      rect(
        0,
        3,
        280,
        42,
        21,
        linear(
          [
            [alpha(lacquer.deep, 0), 0],
            [lacquer.deep, 0.16],
            [lacquer.deep, 0.7],
            [alpha(lacquer.deep, 0), 1],
          ],
          0,
        ),
      ) +
      at(38, 24, swords(38)) +
      say(62, 24, '战力', { size: 28, title: true, colour: '#ffdf9a', outline: lacquer.dark, width: 4 }),
  },
  'zhandouli.png': { size: [176, 70], draw: () => at(88, 36, brush('战斗力', 50)) },
  'yb.png': { size: [48, 44], draw: () => at(24, 23, goods.ingot(), 0.48) },
  'zan.png': { size: [36, 36], draw: () => at(18, 18, glyph('thumb-up', '#f2b04a', 33)) },
  'loupe.png': { size: [38, 38], draw: () => at(19, 19, glyph('magnifying-glass', '#c98a3c', 35)) },
  'head_Video.png': {
    size: [65, 65],
    draw: () =>
      rect(2, 2, 61, 61, 9, alpha('#a87c44', 0.3), edge(alpha('#7b5630', 0.7), 2.5)) + at(32, 34, glyph('character', '#b99a6a', 42)),
  },
  'di_art.png': {
    size: [104, 40],
    // The dark hollow sits 3 higher than the golden disc. That leaves a rim of 3 at the back and 9
    // at the front, and the stand looks as if seen from above.
    draw: () => ellipse(52, 23, 50, 15, sheen(gold), edge(gold.dark, 3)) + ellipse(52, 20, 36, 9, wood.deep, edge(gold.dark, 2)),
  },
  'Arrow_1.png': { size: [64, 40], draw: () => at(32, 13, chevron(15, 46), 1, 90) + at(32, 27, chevron(15, 46), 1, 90) },
  'more.png': {
    size: [56, 14],
    draw: () => rect(1, 1, 54, 12, 3, wood.deep, edge(gold.light, 2)) + path('M17,3.5 L39,3.5 L28,10.5Z', gold.base),
  },
  'arrow_3.png': { size: [104, 66], draw: () => at(52, 33, arrow(96, 58)) },
  'Arrow_4.png': { size: [40, 34], draw: () => at(20, 16, chevron(24, 34), 1, 90) },
  ...numbered('chest_#.png', [...Array(8).keys()], i => ({ size: [104, 92], draw: () => at(52, 48, chest(i >> 1, !(i % 2))) })),
}

/**
 * These constants are set after the table above has been built, so only the draw functions in it
 * may read them, as those run later. Reading one while the table is being built would throw.
 */
const jobColours = ['#b5452f', '#6a5696', '#3f7f9a', '#4f8f5a'],
  tagColours = ['#4f9fd6', '#a765ca', '#e0802f']

/** A word on a small flag, plain before the first colour. */
function tag(word: string, i: number) {
  // The cast is needed: without it the size would be inferred as a list of any length and not as a
  // pair.
  return {
    size: [58, 28] as [number, number],
    // The word is centred on 25, half of the 50 pixels that lie left of the notch.
    draw: () => {
      // An index without a colour falls back to green. The tiers pass i - 1, so 初级 asks for -1 and
      // gets the green, 中级 gets the blue at 0 and 超级 the orange at 2. The pifu flags pass their
      // index as it is and begin with the blue. The lookup has to stay inside draw, for tag is
      // already in use while the table is built, before the colours are set.
      const colour = tagColours[i] ?? '#7fa05a'
      return (
        path('M1,1 H57 L50,14 L57,27 H1Z', linear([tint(colour, 0.3), colour]), edge(gold.light, 1.6)) +
        say(25, 14, word, { size: 18, align: 'middle', colour: '#fff' })
      )
    },
  }
}
/** The hanging tab of the wide hubs; its sign and word are pictures of their own. */
const hubTab = (on: boolean) => {
  // Shadow and body share this outline, so they cannot drift apart; the inner line is a separate
  // path and has to be adapted by hand. The chosen tab takes the lacquer tones and a full gold
  // line, the other one wood and a fainter line. The tip at 142 leaves room for the offset of 1
  // and the shadow below it in a height of 148.
  const shape = 'M8,2 H108 Q114,2 114,10 V118 L58,142 L2,118 V10 Q2,2 8,2Z',
    m = on ? lacquer : wood
  // clear of the upper edge, or it would shine into the state that lies above it
  return at(
    0,
    1,
    path(shape, alpha('#1d0f16', 0.4), `filter="${blur(3)}" transform="translate(0 3)"`) +
      path(shape, linear([m.light, m.base, m.deep]), edge(m.dark, 3)) +
      path('M12,8 H104 Q108,8 108,13 V113 L58,134 L8,113 V13 Q8,8 12,8Z', 'none', edge(on ? gold.base : alpha('#e2b884', 0.45), 2.4)),
  )
}
