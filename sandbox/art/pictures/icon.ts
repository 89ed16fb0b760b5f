/**
 * Icons by id. They are 104 x 104 without a frame, so that a cell can lay them on any quality; layouts scale them down beside text.
 * The numbers of things are those of the template tables; families without fixed numbers count from 1 or 1001.
 */
import { campBadge, camps, glyph, goods, item, type Kind, skill } from '../items'
import { beast, beasts } from '../hero/beast'
import { bust } from '../hero/hero'
import { roster } from '../hero/roster'
import { beastModels, type Model } from '../models'
import { alpha, azure, gold, ink, jade, lacquer, shade, tint, wood } from '../palette'
import { type Mood, rays, view } from '../scene'
import { at, clip, each, edge, ellipse, flip, group, linear, path, radial, rect, stroke, times } from '../svg'
import { brush, say } from '../ui'
import { cel, gem, sheen } from '../paint'
import { titleNames } from '../titleNames'
import { treasureNames } from '../treasures'
import {
  art,
  crop,
  entry,
  face,
  family,
  numbered,
  type Picture,
  type Pictures,
  type Poster,
  posters,
  stand,
  tabSign,
  title,
  whole,
} from './picture'
import { formation, formations } from './zhandou'

/**
 * The given function must paint round 0,0, because its result is moved to the middle of the
 * square: art 86 wide then reaches from 9 to 95. It is called only when the picture is drawn, so
 * building the table below draws none of these icons.
 */
const thing = (draw: () => string): Picture => ({ size: [104, 104], draw: () => at(52, 52, draw()) })

/** Currencies and counters. */
const wealth: Record<number, string> = {
  10001: 'exp',
  10002: 'heroExp',
  10003: 'coin',
  10004: 'ingot',
  10005: 'feather',
  10006: 'guild',
  10007: 'friendship',
  10008: 'duel',
  10009: 'maze',
  10011: 'bounty',
  10012: 'tower',
  10013: 'stars',
  10014: 'ash',
  10015: 'guildExp',
  10016: 'token',
  10017: 'leaf',
  10021: 'feather',
}
/** Props by id: the name of the goods, the quality that colours them, and the word on them. */
const props: Record<number, [name: string, quality?: number, word?: string]> = {
  10001: ['stone', 3],
  10002: ['elixir', 2],
  10003: ['elixir', 3],
  10004: ['elixir', 4],
  10005: ['pill', 1],
  10006: ['pill', 3],
  10007: ['pill', 4],
  10011: ['talisman', 4, '退'],
  10012: ['gourd'],
  10013: ['letter'],
  10014: ['tripod'],
  10015: ['bag'],
  10016: ['seal'],
  10021: ['ticket', 2],
  10022: ['ticket', 4],
  10023: ['ticket', 3, '宝'],
  10024: ['ticket', 5, '武'],
  10025: ['talisman'],
  10026: ['crystal'],
  10027: ['ticket', 5, '宝'],
  10031: ['scroll', 2],
  10032: ['scroll', 3],
  10033: ['scroll', 4],
  10034: ['scroll', 5],
  10036: ['soul'],
  10041: ['chest', 1],
  10042: ['chest', 2],
  10043: ['chest', 3],
  10044: ['chest', 4],
  10045: ['chest', 5],
  10046: ['rainbow'],
  10052: ['stone', 2],
  10055: ['stone', 0],
  10056: ['scroll', 1],
  10061: ['eyeStone'],
  10062: ['idol'],
  10065: ['stardust'],
  10066: ['talisman', 5, '魔'],
  10069: ['talisman', 4, '赋'],
  10071: ['lots'],
  10072: ['talisman', 4, '命'],
  10089: ['mask'],
  10090: ['talisman', 5, '遗'],
  10091: ['frame'],
  10092: ['plaque'],
  10208: ['talisman', 3, '试'],
  10209: ['talisman', 4, '宫'],
  10211: ['cup'],
  10212: ['talisman', 4, '夏'],
  10213: ['ice'],
  10214: ['scale'],
  10216: ['key', 4],
  10217: ['ticket', 5, '将'],
  10218: ['talisman', 5, '换'],
  10219: ['bag', 3],
  10220: ['dew'],
  10221: ['bag', 2],
  10222: ['talisman', 5, '功'],
}
/**
 * The order here fixes the ids of equipment. Each kind takes five numbers in a row, one for each
 * tier: weapons 1001 to 1005, cloth 1006 to 1010, helmets 1011 to 1015, shoes 1016 to 1020. The
 * satisfies clause checks each word against Kind and still keeps the exact words as types.
 */
const pieces = ['weapon', 'cloth', 'helmet', 'shoes'] as const satisfies readonly Kind[]

/** A portrait alone, over the light of its camp. */
const portrait = (camp: number, draw: () => string): Picture => ({
  size: [104, 104],
  // Camps count from 1 and the array from 0, hence the minus one; a camp of 0 would find no entry
  // and fail here. The inner call runs the function passed in, not this property itself. The
  // figure comes last, so it stands before the light and the ring.
  draw: () => {
    const c = camps[camp - 1].colour
    return (
      rect(0, 0, 104, 104, 0, radial([tint(c, 0.75), tint(c, 0.15), shade(c, 0.45)], 0.5, 0.35, 0.8)) +
      ellipse(52, 46, 44, 44, 'none', edge(alpha('#ffffff', 0.3), 8)) +
      draw()
    )
  },
})
/**
 * One fixed pose and scale serve the whole roster, so that the heads match as a set. The position
 * in the roster gives the file number: the first hero becomes head1001, and moving a hero in that
 * list gives the face another id.
 */
const head = (hero: (typeof roster)[number]) =>
  portrait(hero.camp, () =>
    at(52, 56, bust(hero, { armFront: { turn: -6 }, foreFront: { turn: -60 }, weapon: { turn: 84 }, armBack: { turn: 10 } }, 0.38)),
  )
/** Where the faces of the beasts are whose shapes heroes take, from their feet, and how large they are drawn. */
const beastFaces: Record<string, [x: number, y: number, scale: number]> = {
  九绫: [120, -350, 0.33],
  沧溟君: [34, -410, 0.34],
  朱翎: [20, -430, 0.36],
  负岳: [284, -296, 0.44],
  霜脊: [90, -260, 0.48],
  魇主: [14, -450, 0.36],
  磐公: [14, -400, 0.4],
  槐阿公: [20, -270, 0.36],
}
/**
 * The counterpart of head for models that are beasts. The table below passes in only models whose
 * name is in beastFaces, and the body relies on that. A new beast model without an entry there
 * gets no picture at all, and no error tells of it.
 */
const beastHead = ({ camp, name }: Model) =>
  portrait(camp, () => {
    // The key of a beast is found by comparing its title with the name of the model, so the two
    // texts must be equal to the letter. If none matches, find gives undefined and the
    // destructuring throws, but only when this picture is drawn. Here title is the beast's own
    // field and hides the imported function of that name.
    const [kind] = Object.entries(beasts).find(([, { title }]) => title === name)!,
      [x, y, scale] = beastFaces[name]
    // The face is measured from the feet, so its scaled offset is subtracted to bring it to 52,
    // 54. For 九绫 the feet go to x 52 - 120 * 0.33 = 12.4 and y 54 + 350 * 0.33 = 169.5. That is
    // far below the 104, and so only the upper part is seen.
    return at(52 - x * scale, 54 - y * scale, beast(kind), scale)
  })

/** Frames round the player's portrait, 124 wide over a head of 104: plain, then with growing ornament. */
const headFrames: [m: { light: string; base: string; deep: string }, stone: string][] = [
  [gold, jade.base],
  [jade, gold.base],
  [azure, '#e9f4f6'],
  [{ light: '#ecc9f7', base: '#a765ca', deep: '#6b3489' }, gold.base],
  [lacquer, gold.base],
  [{ light: '#fffbe0', base: '#ffd75a', deep: '#d9602a' }, lacquer.light],
]
/**
 * The even-odd rule turns the second outline into a hole from 12 to 112, which leaves a ring 10
 * wide. That opening is 100, so the ring laps 2 over each side of a centred head of 104. The rank
 * is the index in headFrames: from 1 on there are gems in the corners, growing from 7.6 to 10,
 * from 3 on wings and a gem on top, and at 5 a clasp below. The clasp hangs beneath the ring,
 * which is why the picture is higher than wide.
 */
const headFrame = ([m, stone]: (typeof headFrames)[number], rank: number) =>
  path(
    'M18,2 H106 Q122,2 122,18 V106 Q122,122 106,122 H18 Q2,122 2,106 V18 Q2,2 18,2Z M20,12 Q12,12 12,20 V104 Q12,112 20,112 H104 Q112,112 112,104 V20 Q112,12 104,12Z',
    sheen(m),
    `${edge(shade(m.deep, 0.55), 2.6)} fill-rule="evenodd"`,
  ) +
  (rank > 0
    ? each(
        [
          [12, 12],
          [112, 12],
          [12, 112],
          [112, 112],
        ],
        ([x, y]) => gem(x, y, 7 + rank * 0.6, stone),
      )
    : '') +
  (rank > 2
    ? each([1, -1], s =>
        at(62, 8, `<g transform="scale(${s} 1)">${cel('M8,4 C26,-10 44,-6 54,6 C40,4 26,8 8,10Z', m.base, '', 2.2)}</g>`),
      ) + gem(62, 9, 9, stone)
    : '') +
  (rank > 4 ? at(62, 116, cel('M-30,-4 Q0,12 30,-4 L20,8 Q0,16 -20,8Z', m.base, '', 2.2)) : '')

/** The camp badge of a line-up: one camp, two that lead together, all five, or none. */
const campIcon = (...ids: number[]): Picture => ({
  size: [88, 88],
  // The number of ids chooses the picture. With two, the same disc is painted twice and clipped to
  // opposite triangles, the first camp upper left and the second lower right; so 12 and 21 differ.
  // With none or five, sectors go clockwise from the top, each 1.2566 radians or a fifth of the
  // circle: the first runs from 0,-34 to 32.3,-10.5. Five ids give the sectors the colours of
  // camps in table order, not in the order passed; none gives greys and the sign 无.
  draw: () =>
    at(
      44,
      44,
      ids.length === 1
        ? campBadge(ids[0], 37)
        : ellipse(0, 0, 40, 40, sheen(gold), edge(gold.dark, 2.5)) +
            (ids.length === 2
              ? each(ids, (id, i) =>
                  group(
                    ellipse(
                      0,
                      0,
                      34,
                      34,
                      linear([tint(camps[id - 1].colour, 0.4), camps[id - 1].colour, shade(camps[id - 1].colour, 0.35)]),
                    ),
                    `clip-path="${clip(`<path d="${i ? 'M40,-40 V40 H-40Z' : 'M-40,40 V-40 H40Z'}"/>`)}"`,
                  ),
                ) +
                stroke('M-24,24 L24,-24', gold.base, 4) +
                each(ids, (id, i) =>
                  say(i ? 13 : -13, i ? 13 : -13, camps[id - 1].name, {
                    size: 29,
                    title: true,
                    align: 'middle',
                    colour: '#fff8e0',
                    outline: shade(camps[id - 1].colour, 0.65),
                    width: 5,
                  }),
                )
              : times(5, i =>
                  path(
                    `M0,0 L${(34 * Math.sin(i * 1.2566)).toFixed(1)},${(-34 * Math.cos(i * 1.2566)).toFixed(1)} A34,34 0 0 1 ${(34 * Math.sin((i + 1) * 1.2566)).toFixed(1)},${(-34 * Math.cos((i + 1) * 1.2566)).toFixed(1)}Z`,
                    ids.length ? camps[i].colour : ['#a99a86', '#8a7c6a'][i % 2],
                    edge(gold.light, 2),
                  ),
                ) +
                ellipse(0, 0, 13, 13, sheen(gold), edge(gold.dark, 2)) +
                (ids.length ? '' : say(0, 0, '无', { size: 20, align: 'middle', colour: wood.dark }))),
    ),
})
/**
 * These numbers serve as tiers of equipment, as qualities of runes and souls, and as ids of camps.
 * The length is part of the file numbers: the second rune starts at FW1006 because the first takes
 * five. A sixth entry would shift those ids and also ask camps for a camp that the badges do not
 * provide for.
 */
const ones = [1, 2, 3, 4, 5]

/** Signs of functions by their id: what a new level opens. */
const functions: Record<number, [sign: string, colour?: string]> = {
  700: ['gem-pendant', '#a765ca'],
  710: ['ingot'],
  720: ['present'],
  860: ['letter'],
  870: ['bubble'],
  880: ['bag'],
  881: ['gourd'],
  890: ['map'],
  900: ['friends'],
  980: ['cup'],
  990: ['film-projector'],
  1000: ['crossed-swords'],
  1003: ['bounty'],
  1004: ['hourglass'],
  1010: ['scroll'],
  1011: ['trophy-cup'],
  1012: ['sword-altar'],
  1014: ['calendar', '#7fb56a'],
  1030: ['tower'],
  1080: ['stone-tower', '#7fb5c0'],
  1090: ['duel'],
  1100: ['flame-claws', '#e0704a'],
  1120: ['mountains', '#7fb5c0'],
  2100: ['ticket'],
  2110: ['tripod'],
  2120: ['lotus', '#e58aa0'],
  2200: ['anvil', '#a9b4c0'],
  2300: ['crystal'],
  2400: ['totem-mask', '#7fb56a'],
  3000: ['guild'],
  3002: ['dragon-head', '#d9604a'],
  4000: ['calendar'],
  5000: ['stars'],
  5100: ['maze'],
  5200: ['heaven-gate'],
  6000: ['exp'],
  7100: ['leaf'],
  8600: ['totem', '#c98a5a'],
  9000: ['laurels-trophy'],
  13400: ['token'],
  14200: ['spiked-dragon-head', '#a765ca'],
  90000: ['magic-portal', '#7fb5f0'],
  91000: ['star-flag', '#7fb5f0'],
}

/** Buffs on a small square: what helps is green, blue or gold, what harms is red, violet or grey. */
const buffs: [sign: string, good: boolean][] = [
  ['crossed-swords', true],
  ['checked-shield', true],
  ['feather', true],
  ['healing', true],
  ['bolt-eye', true],
  ['on-target', true],
  ['sprint', true],
  ['energy-shield', true],
  ['shield-reflect', true],
  ['heart-plus', true],
  ['flame', true],
  ['all-seeing-eye', true],
  ['broken-shield', false],
  ['sword-break', false],
  ['frozen-block', false],
  ['small-fire', false],
  ['poison-gas', false],
  ['silenced', false],
  ['bleeding-wound', false],
  ['night-sleep', false],
  ['stoned-skull', false],
  ['crossed-chains', false],
  ['heart-minus', false],
  ['lightning-arc', false],
  ['spider-web', false],
  ['evil-eyes', false],
]
/**
 * The file number follows the position in this list, so a new sign belongs at the end. One put in
 * between would give every later skill another number and, since the colour goes by position too,
 * another colour.
 */
const skills = [
  'water-splash',
  'fire-spell-cast',
  'lotus',
  'wind-slap',
  'sword-array',
  'lightning-storm',
  'healing',
  'vine-leaf',
  'dragon-breath',
  'moon',
  'crossed-slashes',
  'ice-spear',
  'meteor-impact',
  'tornado',
  'poison-cloud',
  'sunbeams',
  'wolf-howl',
  'shield-bash',
  'arrow-cluster',
  'quake-stomp',
  'soul-vessel',
  'heavy-lightning',
  'flower-emblem',
  'star-swirl',
]

/** The twenty-eight mansions of the moon: dragon, tiger, bird and tortoise, seven each. */
const mansions = ['角亢氐房心尾箕', '奎娄胃昴毕觜参', '井鬼柳星张翼轸', '斗牛女虚危室壁'],
  mansionColours = ['#58a68f', '#b9c6d0', '#e0704a', '#5f8fd0']

/** A plate with wings for a player's title. Higher titles carry more gold. */
const titlePlate = (name: string, rank: number): Picture => {
  // Two neighbouring ranks share a metal, since the shift halves the rank and drops the rest: 6
  // and 7 both give 3, the violet one. The minimum holds ranks from 10 upward at the last entry,
  // so a longer list of names cannot run past the end of the metals.
  const m = [
    { light: '#d9e4e6', base: '#8fa5ab', deep: '#4f6870' },
    jade,
    azure,
    { light: '#ecc9f7', base: '#a765ca', deep: '#6b3489' },
    { light: '#ffe2a0', base: '#f0962f', deep: '#a8520f' },
    lacquer,
  ][Math.min(5, rank >> 1)]
  // The width follows from the wings: their tips lie 118 from the centre at 120, so they reach
  // from 2 to 238. Longer wings need a wider picture.
  return {
    size: [240, 72],
    // Wings come first so that the plate covers their roots. The left one is the right one
    // mirrored by a scale of -1 about the centre. Odd ranks get golden wings and a gem of 9
    // instead of 7, which tells apart the two ranks of one metal. The shift of 8 gives the gem on
    // the upper edge its room.
    draw: () =>
      at(
        0,
        8,
        each([1, -1], s =>
          at(
            120,
            32,
            `<g transform="scale(${s} 1)">${cel('M70,-10 C92,-26 104,-22 118,-28 C112,-12 116,4 100,12 C92,8 82,12 70,14Z', rank % 2 ? gold.base : m.base, stroke('M76,0 C90,-10 100,-10 110,-20', alpha('#ffffff', 0.5), 2.6), 2.6)}</g>`,
          ),
        ) +
          path('M52,8 H188 L202,32 L188,56 H52 L38,32Z', linear([m.light, m.base, m.deep]), edge(gold.base, 3)) +
          path('M57,14 H183 L194,32 L183,50 H57 L46,32Z', 'none', edge(alpha('#ffffff', 0.45), 1.8)) +
          at(120, 7, gem(0, 0, 7 + (rank % 2) * 2, lacquer.light)) +
          say(120, 34, name, { size: 28, title: true, align: 'middle', colour: '#fffbe8', outline: shade(m.deep, 0.5), width: 5 }),
      ),
  }
}

/** Banners of the contests and other limited events, each with the thing that it is about. */
const contests: [file: string, title: string, mood: Mood, hero: string, about: string, note?: string][] = [
  ['10001.png', '登塔竞赛', 'day', '青岚', 'pagoda'],
  ['10002.png', '远征竞赛', 'snow', '沧澜', 'tent'],
  ['10003.png', '签到任务', 'spring', '小满', 'scroll'],
  ['10004.png', '无尽竞赛', 'demon', '炎魁', 'portal'],
  ['10005.png', '悬赏竞赛', 'autumn', '笠影', 'bounty'],
  ['10006.png', '武斗竞赛', 'dusk', '石岳', 'swords'],
  ['10007.png', '摇钱竞赛', 'autumn', '虎牙', 'moneyTree'],
  ['10008.png', '升星任务', 'night', '月弦', 'shiningStars'],
  ['10009.png', '快战任务', 'jade', '赤羽', 'sands-of-time'],
  ['10010.png', '充值任务', 'dusk', '狐十七', 'ingot'],
  ['10011.png', '重铸任务', 'demon', '玄烛', 'anvil'],
  ['10012.png', '祈愿竞赛', 'heaven', '鹿鸣', 'altar'],
  ['10013.jpg', '灵玉赠礼', 'jade', '灵芽', 'crystal'],
  ['10014.jpg', '限时升星', 'night', '夜罗', 'shiningStars'],
  ['10015.jpg', '随心自选', 'spring', '白团', 'present'],
]
/** Heads of the popups of events, each with one thing. Below some titles stands the time left; the rod of the scroll covers the upper edge. */
const heads: Record<string, Poster> = {
  'headReforge.jpg': { mood: 'demon', title: '重铸周卡', hero: '玄烛', pile: ['anvil'] },
  'headRune.jpg': { mood: 'dusk', title: '玺印周卡', hero: '狐十七', pile: ['talisman'] },
  'headSoul.jpg': { mood: 'jade', title: '兽魂周卡', hero: '灵芽', pile: ['soul'] },
  'headLuckyBag.jpg': { mood: 'autumn', title: '天降福袋', hero: '虎牙', pile: ['bag'] },
  'headKoi.jpg': { mood: 'day', title: '好运锦鲤', hero: '沧澜', pile: ['koi'] },
  'headEgg.jpg': { mood: 'autumn', title: '砸金蛋', hero: '小满', pile: ['egg'] },
  'headSoulUp.jpg': { mood: 'jade', title: '天级兽魂', hero: '白团', pile: ['soul'], high: 90 },
  'headSkin.jpg': { mood: 'day', title: '限时皮肤', hero: '狐十七', pile: ['feather'], high: 90 },
  'headMerge.jpg': { mood: 'heaven', title: '合服贺礼', hero: '云将军', pile: ['present'] },
}
/**
 * Each row makes an activity picture, and a row with an id below 1020 also makes a contest picture
 * with the same sign, word and colour. So a change to 1015 shows in two files, one to 1042 in a
 * single one. The id is written in the row, and the order is therefore free, unlike in the lists
 * that number by position.
 */
const tabs: [id: number, sign: string, word: string, colour: string][] = [
  [1002, 'stone-tower', '爬塔赛', '#3f6f94'],
  [1008, 'mountains', '远征赛', azure.deep],
  [1009, 'flame-claws', '无尽赛', '#8d2f42'],
  [1010, 'bounty', '悬赏赛', '#c9772f'],
  [1011, 'duel', '武斗赛', lacquer.base],
  [1012, 'hourglass', '快战', jade.deep],
  [1015, 'coin', '摇钱赛', '#c9772f'],
  [1042, 'calendar', '签到', lacquer.base],
  [1043, 'ingot', '返利', '#c9772f'],
  [1044, 'on-target', '目标', azure.deep],
  [1045, 'scroll', '任务', jade.deep],
  [1046, 'bag', '商店', '#8d5a9a'],
  [1047, 'peach', '登录礼', '#c9577a'],
  [1048, 'gourd', '掉落', jade.deep],
  [1049, 'present', '特卖', '#c9772f'],
  [1050, 'token', '种族基金', '#6a5696'],
  [1051, 'calendar', '签到', lacquer.base],
  [1052, 'shiningStars', '升星', azure.deep],
  [1053, 'ingot', '充值', '#c9772f'],
  [1054, 'anvil', '重铸', '#6a5696'],
  [1055, 'altar', '祈愿', jade.deep],
  [1056, 'bag', '商城', '#c9772f'],
  [1057, 'scroll', '每日礼', jade.deep],
  [1058, 'gourd', '福运礼', lacquer.base],
  [1059, 'scale', '挂机', azure.deep],
  [1060, 'sands-of-time', '回溯', '#6a5696'],
  [1061, 'crystal', '灵玉', jade.deep],
  [1062, 'present', '自选', '#c9577a'],
  [1063, 'lots', '置换', '#8d5a9a'],
  [1064, 'pill', '周限购', azure.deep],
  [1065, 'cup', '兑换', '#c9772f'],
  [1066, 'peach', '佳节', '#c9577a'],
  [1067, 'feather', '点将', lacquer.base],
  [1068, 'token', '限定', '#8d2f42'],
  [1069, 'exp', '培养', jade.deep],
  [1070, 'chest', '周末', azure.deep],
  [1074, 'totem-mask', '图腾', jade.deep],
  // super gifts
  [1071, 'swords', '英雄', lacquer.base],
  [1072, 'tripod', '法宝', jade.deep],
  [1073, 'soul', '兽魂', azure.deep],
]
/**
 * The order gives the number in the totemBoss files. The totemName files take their names from a
 * separate list of five near the end of the table, numbered in the same way, so both lists must be
 * reordered or extended together.
 */
const bosses: (keyof typeof beasts)[] = ['golem', 'dragon', 'ninetail', 'phoenix', 'demon']

/**
 * Where two spreads give the same file name, the later one wins without a warning, so the number
 * ranges must stay apart. The five camps fill item10047 to item10051, just before the prop 10052;
 * a sixth camp would replace that prop. In the same way the sprouts start at FW1031, which leaves
 * room for six runes of five qualities, and a seventh rune would lose files to them.
 */
export const icon: Pictures = {
  'Appicon.png': {
    size: [256, 256],
    // The scene and the face are cropped together to rounded corners. The border stays outside the
    // crop and comes last: a stroke of 9 set in by 5 covers 0.5 to 9.5, and so it hides the cut
    // edge without being cut itself.
    draw: () =>
      crop(256, 256, view(256, 256, 'day', { seed: 5, horizon: 0.8 }) + face('青岚', 126, 132, 0.98), 48) +
      rect(5, 5, 246, 246, 45, 'none', edge(gold.base, 9)),
  },
  ...family(roster, (_, i) => `head${1001 + i}.png`, head),
  ...family(
    beastModels.filter(({ name }) => name in beastFaces),
    ({ id }) => `head${id}.png`,
    beastHead,
  ),
  ...family(
    headFrames,
    (_, i) => `headbox${30001 + i}.png`,
    (look, i) => ({ size: [124, 132], draw: () => headFrame(look, i) }),
  ),
  ...family(
    Object.entries(wealth),
    ([id]) => `wealth${id}.png`,
    ([, name]) => thing(() => item('goods', name)),
  ),
  ...family(
    Object.entries(props),
    ([id]) => `item${id}.png`,
    ([, [name, q, word]]) => thing(() => item('goods', name, q, word)),
  ),
  ...family(
    camps,
    (_, i) => `item${10047 + i}.png`,
    ({ name, colour }) => thing(() => goods.embryo(colour, name)),
  ),
  // equipment: four pieces in five tiers, weapons first
  ...family(
    pieces.flatMap(kind => ones.map(tier => ({ kind, tier }))),
    (_, i) => `equip${1001 + i}.png`,
    ({ kind, tier }) => thing(() => item(kind, String(tier))),
  ),
  ...family(
    treasureNames.rune.flatMap(name => ones.map(q => ({ name, q }))),
    (_, i) => `FW${1001 + i}.png`,
    ({ name, q }) => thing(() => item('rune', name, q)),
  ),
  // what makes runes grow
  ...numbered('FW#.png', [1, 3], q => thing(() => item('goods', 'sprout', q)), 1031),
  ...family(
    treasureNames.soul.flatMap(name => ones.map(q => ({ name, q }))),
    (_, i) => `mingge${1001 + i}.png`,
    ({ name, q }) => thing(() => item('soul', name, q)),
  ),
  ...family(
    treasureNames.fairy,
    (_, i) => `fairy${1001 + i}.png`,
    name => thing(() => item('fairy', name)),
  ),
  ...family(
    treasureNames.artifact,
    (_, i) => `artifact${1001 + i}.png`,
    name => thing(() => item('artifact', name)),
  ),
  ...family(
    roster,
    (_, i) => `shard${1001 + i}.png`,
    hero => thing(() => item('fragment', hero.name)),
  ),
  ...numbered('skill#.png', skills, (sign, i) => ({
    size: [90, 92],
    // The remainder walks through six colours again and again, so skills six places apart look
    // alike in colour. The colour says nothing about what the sign means.
    draw: () => skill(sign, ['#3f94ad', '#b5432f', '#c9577a', '#58a68f', '#6a5696', '#c98a3c'][i % 6]),
  })),
  ...numbered('buff#.png', buffs, ([sign, good], i) => {
    // The flag picks the set of colours and the remainder one of its three. At i = 4 the remainder
    // is 1, so a helpful buff would be blue and a harmful one violet. The count runs through the
    // whole list and does not start again with the harmful ones; neighbours of the same kind thus
    // always differ.
    const c = good ? ['#3f8a4a', '#2c6ca7', '#c9822f'][i % 3] : ['#a83a2f', '#6b3a86', '#5a5f6a'][i % 3]
    return {
      size: [32, 32],
      // The square runs from 1 to 31, so that the rim of 1.8 still fits into the 32. The sign of
      // 24 leaves 4 on each side.
      draw: () =>
        rect(1, 1, 30, 30, 6, linear([tint(c, 0.3), shade(c, 0.25)]), edge('#fff3cf', 1.8)) + at(16, 16, glyph(sign, '#fff1c9', 24)),
    }
  }),
  ...numbered('form#.png', formations, cells => ({
    size: [104, 104],
    // Unlike most signs here, the formation is not moved to the centre but to 17, 17, so it has to
    // paint to the right of and below its own origin. A margin of 17 on both sides leaves 70 for
    // its cells.
    draw: () => rect(2, 2, 100, 100, 14, linear(['#4f6f7a', '#22384a']), edge(gold.deep, 3)) + at(17, 17, formation(cells)),
  })),
  ...family(
    Object.entries(functions),
    ([id]) => `func${id}.png`,
    ([, [sign, colour]]) => thing(() => art(sign, colour, 86)),
  ),
  ...family(titleNames, (_, i) => `title${40001 + i}.png`, titlePlate),
  ...family(
    ['英雄召唤', '英雄培养', '更换装备', '提升法宝'],
    (_, i) => `fg${1001 + i}.png`,
    (_, i) =>
      thing(() =>
        [() => item('goods', 'ticket', 4), () => item('goods', 'heroExp'), () => item('weapon', '4'), () => item('goods', 'tripod')][i](),
      ),
  ),

  // camps
  'camp0.png': campIcon(...ones),
  'campX.png': campIcon(),
  ...family(
    ones,
    id => `camp${id}.png`,
    id => campIcon(id),
  ),
  ...family(
    ones.flatMap(a => ones.filter(b => b !== a).map(b => [a, b])),
    ([a, b]) => `camp${a}${b}.png`,
    pair => campIcon(...pair),
  ),

  // constellations
  ...family(
    mansions.flatMap((names, job) => [...names].map((name, n) => ({ name, job, id: (job + 1) * 1000 + n + 1 }))),
    ({ id }) => `xingxiu${id}.png`,
    ({ name, job }) => ({
      size: [84, 84],
      // The job is the index of the group and picks the colour; the id joins both positions, each
      // counted from 1. So 角 is xingxiu1001, 奎 is 2001 and 壁, seventh of the fourth group, is
      // 4007. The four small stars are the same in each picture and do not show the real
      // constellation. The name comes last, above them.
      draw: () =>
        ellipse(
          42,
          42,
          39,
          39,
          radial([shade(mansionColours[job], 0.25), '#16284a'], 0.5, 0.4, 0.75),
          edge(tint(mansionColours[job], 0.4), 3),
        ) +
        each(
          [
            [18, 26],
            [64, 20],
            [68, 56],
            [22, 64],
          ],
          ([x, y]) => ellipse(x, y, 2, 2, '#fff8d0'),
        ) +
        say(42, 42, name, { size: 44, title: true, align: 'middle', colour: tint(mansionColours[job], 0.8), outline: '#101c34', width: 6 }),
    }),
  ),

  // events
  ...family(
    tabs,
    ([id]) => `activity${id}.png`,
    ([, sign, word, colour]) => tabSign(sign, word, colour),
  ),
  // the ways to those that count what is done on other pages
  ...family(
    tabs.filter(([id]) => id < 1020),
    ([id]) => `contest${id}.png`,
    ([, sign, word, colour]) => entry(sign, word, colour),
  ),
  ...posters(
    750,
    138,
    Object.fromEntries(
      contests.map(([file, title, mood, hero, about, note]) => [
        `hengfu${file}`,
        // the time left stands below the title
        { title, mood, hero, note, pile: [about, 'chest'], high: !note },
      ]),
    ),
  ),
  ...posters(722, 180, heads),
  ...posters(750, 250, {
    'gift1.jpg': { mood: 'day', title: '英雄礼包', hero: '青岚', pile: ['ticket'], high: true },
    'gift2.jpg': { mood: 'jade', title: '法宝礼包', hero: '沧澜', pile: ['tripod'], high: true },
    'gift3.jpg': { mood: 'night', title: '兽魂礼包', hero: '月弦', pile: ['soul'], high: true },
    'bg1003.jpg': { mood: 'autumn', title: '挂机寻宝', hero: '沧澜', pile: ['chest', 'crystal'], high: true },
  }),
  ...family(
    roster.slice(0, 15),
    (_, i) => `EC_${5001 + i}.png`,
    hero => ({
      size: [172, 254],
      // The order builds the card from back to front: camp colour, rays, hero, darkness, name. The
      // hero is placed at y 268, below the lower edge at 254, and the crop cuts off what hangs
      // over. The dark band starts clear at 196 and grows to 0.8, which keeps the name at 228
      // readable on a bright robe. Only the first fifteen of the roster get a card, EC_5001 to
      // EC_5015.
      draw: () =>
        crop(
          172,
          254,
          rect(
            0,
            0,
            172,
            254,
            0,
            linear([tint(camps[hero.camp - 1].colour, 0.6), camps[hero.camp - 1].colour, shade(camps[hero.camp - 1].colour, 0.5)]),
          ) +
            at(86, 100, rays(130, '#fff6d2')) +
            stand(hero.name, 82, 268, 0.62) +
            rect(0, 196, 172, 58, 0, linear([alpha(ink, 0), alpha(ink, 0.8)])) +
            at(86, 228, brush(hero.name, 36)),
          10,
        ),
    }),
  ),
  ...numbered('totemName#.png', ['磐公', '沧溟君', '九绫', '朱翎', '魇主'], name => title(name, 52)),
  ...numbered('totemBoss#.png', bosses, name => ({
    size: [420, 420],
    // The shadow goes into whole together with the beast, so both take the same scale and stay
    // joined at the feet. Only the beast is flipped; the shadow is even on both sides and needs no
    // turning. The rays stay outside and keep their full size behind it.
    draw: () =>
      at(210, 230, rays(200, '#ffd0a0')) + whole(ellipse(0, 0, 150, 22, alpha(ink, 0.35)) + flip(beast(name)), 420, 420, 396, 0.43),
  })),
}
