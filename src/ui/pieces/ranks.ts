/** Who stands where: rankings, and two players against each other. */
import { box, image, label, type LayoutNode, type Props, script } from '../../engine'
import { pictureButton } from './buttons'
import { row } from './rows'
import { ink, type Named, outlined, words } from './text'

/** From the left edge and the upper one to the feet of the first, the second and the third, on their steps. */
const steps = [
  [315, 210],
  [128, 230],
  [502, 242],
]

/** Nobody can be tapped before it is known who stands there. */
const unknown = { mouseEnabled: false }

/** The first three of a ranking on their steps, 630 x 300; a tap on one opens his card. */
export const podium = <const V extends string>(name: V, place: Props) =>
  box({ width: 630, height: 300, ...place, var: name, runtime: 'play/rank/RankTopCell' }, [
    image({ skin: 'common/podium.jpg' }),
    ...steps.flatMap(([x, foot], i) => [
      box({ name: `model${i}`, x: x - 56, y: foot - 192, width: 112, height: 192 }),
      label({ ...outlined, name: `qMark${i}`, text: '?', x: x - 56, y: foot - 100, width: 112, align: 'center', fontSize: 80 }),
      words('', { ...outlined, name: `name${i}`, x: x - 90, y: foot + 20, width: 180, align: 'center' }),
      box({ ...unknown, name: `boxInfo${i}`, x: x - 80, y: foot - 192, width: 160, height: 250 }),
    ]),
  ])

/** The feet of the first three in the hall of the best, and the upper left corners of the arches behind them. */
const stands = [
  { x: 375, foot: 610, arch: [260, 282] },
  { x: 139, foot: 680, arch: [24, 352] },
  { x: 611, foot: 700, arch: [496, 372] },
] as const

/** The first three in the hall of the best, each with a thumb, 750 x 1334: a `RankActTopCell` asks for them. @param below their names: titles, or their guilds */
export const hallOfBest = <const V extends string>(name: V, below: 'titles' | 'guilds', place: Props = {}) =>
  box({ width: 750, height: 1334, mouseThrough: true, ...place, var: name, runtime: 'play/rank/RankActTopCell' }, [
    ...stands.map(({ arch: [x, y] }, i) => image({ skin: `common/champion_Rank${i + 1}.png`, x, y })),
    image({ skin: 'common/champion_frame.png', y: 560 }),
    ...stands.flatMap(({ x, foot, arch: [, top] }, i) => {
      const line = { ...outlined, x: x - 110, width: 220, align: 'center' } as const
      return [
        box({ name: `model${i}`, x: x - 100, y: foot - 280, width: 200, height: 280 }),
        image({ skin: `img/baseUI/num_${i + 1}.png`, x, y: top + 14, anchorX: 0.5, anchorY: 0.5 }),
        words('虚位以待', { ...line, name: `kongLab${i}`, visible: false, y: foot - 140, fontSize: 30 }),
        box({ ...unknown, name: `boxInfo${i}`, x: x - 100, y: foot - 270, width: 200, height: 280 }, [
          script('uiScript/ClickSound', { soundName: 'se_icon_click.wav' }),
        ]),
        words('', { ...line, name: `nameLab${i}`, y: foot + 28 }),
        below === 'guilds'
          ? words('', { ...line, name: `guildLab${i}`, y: foot + 60, fontSize: 20, color: '#ffe27a' })
          : box({ name: `chengHaoBox${i}`, x: x - 110, y: foot - 26, width: 220, height: 88, mouseEnabled: false }, [
              image({ name: 'img', x: 110, y: 24, anchorX: 0.5, anchorY: 0.5, scaleX: 0.8, scaleY: 0.8 }),
              words('', { ...outlined, name: 'name', y: 54, width: 220, align: 'center' }),
            ]),
        pictureButton('img/champion/btn.png', { name: `btnAdmired${i}`, visible: false, x, y: foot + 112, width: 116, height: 48 }, [
          image({ skin: 'img/baseUI/zan.png', x: 14, y: 2, width: 40, height: 40 }),
          words('', { name: `admiredTimes${i}`, x: 58, width: 50, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
        ]),
      ]
    }),
  ])

/** The captions of a ranking, each above the middle of its column. */
export const columns = (captions: readonly (readonly [caption: string, x: number])[], place: Props) =>
  box({ width: 630, height: 40, ...place }, [
    image({ skin: 'img/baseUI/di_title1.png', left: 0, right: 0 }),
    ...captions.map(([text, x]) =>
      words(text, { x: x - 90, width: 180, height: 38, align: 'center', valign: 'middle', fontSize: 22, color: ink.accent }),
    ),
  ])

/** A value in a ranking, below the middle of its column. */
export const rankValue = <const V extends string = ''>(x: number, { width = 180, ...props }: Named<V>) =>
  words('', {
    x: x - width / 2,
    width,
    height: 118,
    align: 'center',
    valign: 'middle',
    fontSize: 30,
    color: ink.dark,
    ...props,
  } as Named<V>)

/** A place in a ranking, for the left end of a row. */
const place = <const I extends string = ''>(name: Named<I>) =>
  box({ ...name, x: 14, width: 92, height: 118, runtime: 'play/rank/RankIndexCell' }, [
    image({ name: 'tag', x: 6, y: 15 }),
    words('', { name: 'num', width: 92, height: 116, align: 'center', valign: 'middle', fontSize: 30, color: ink.dark }),
  ])

/** In a row with a thumb the power stands below the name, and what the board counts beside both. */
export const abovePower = { y: 18, width: 180, height: 42 }
export const powerBelow = <const P extends string = ''>(power: Named<P>) => {
  const line = { y: 64, height: 36, valign: 'middle', fontSize: 22 } as const
  return [words('战力:', { ...line, x: 228 }), words('', { ...line, x: 284, width: 126, color: ink.dark, ...power } as Named<P>)] as const
}

/** As wide is a player's name, unless values stand close. */
const NAME = 190

type Parts<I extends string, H extends string, N extends string> = readonly [index: Named<I>, head: Named<H>, name: Named<N>]

/** A player's place, head and name, then his values: the cell of a ranking. Its parts are told by name. */
export const rankRow = <
  const R extends string,
  const C extends readonly LayoutNode[],
  const I extends string = '',
  const H extends string = '',
  const N extends string = '',
>(
  props: Props & { runtime?: R },
  [index, head, name]: Parts<I, H, N>,
  values: C,
  state: 0 | 1 = 0,
) =>
  row(
    { width: 630, height: 122, ...props },
    [
      place(index),
      box({ ...head, x: 114, y: 10, width: 98, height: 98 }),
      words('', { x: 228, width: NAME, height: 118, valign: 'middle', fontSize: 26, color: ink.dark, ...name } as Named<N>),
      ...values,
    ] as const,
    state,
  )

/** A guild's place, name and, below that, head, then its values. */
export const guildRow = <
  const R extends string,
  const C extends readonly LayoutNode[],
  const I extends string = '',
  const G extends string = '',
  const M extends string = '',
>(
  props: Props & { runtime?: R },
  [index, guild, master]: Parts<I, G, M>,
  values: C,
  state: 0 | 1 = 0,
) =>
  row(
    { width: 630, height: 122, ...props },
    [
      place(index),
      words('', { x: 114, y: 24, width: 216, fontSize: 26, color: ink.dark, ...guild } as Named<G>),
      words('', { x: 114, y: 66, width: 216, fontSize: 22, ...master } as Named<M>),
      ...values,
    ] as const,
    state,
  )

const thumb = image({ skin: 'img/baseUI/zan.png', x: 10, y: 4, width: 40, height: 40 }),
  count = { x: 54, width: 52, height: 46, valign: 'middle', fontSize: 26, color: ink.dark } as const
/** At the right end of a row: gives the player a thumb, and tells how many he has got. An `AdmireCell` fills it. */
export const thumbButton = pictureButton('img/champion/btn.png', { name: 'btnAdmired', x: 566, y: 59, width: 110, height: 52 }, [
  thumb,
  words('', { ...count, name: 'admiredTimes' }),
])
/** There in the player's own row: how many he has got. */
export const thumbs = <const B extends string, const N extends string>(name: B, number: N) =>
  box({ var: name, x: 511, y: 33, width: 110, height: 52 }, [thumb, words('', { ...count, var: number })])

/** Marks the row below a ranking as the player's own; its place then stands `below` the mark. */
export const ownMark = image({ skin: 'img/baseUI/table_1.png', x: 2, y: 2, width: 70, height: 70 })
export const below = { y: 16 }

/** The player's own place below a ranking, in gold. Its parts are fields of the screen. */
export const ownRank = <const C extends readonly LayoutNode[], const I extends string, const H extends string, const N extends string>(
  place: Props,
  index: I,
  head: H,
  name: N,
  values: C,
  nameWidth = NAME,
) => rankRow(place, [{ var: index, ...below }, { var: head }, { var: name, width: nameWidth }], [...values, ownMark] as const, 1)

const mark = (name: string, picture: string, side: number, marks: string) =>
  image({
    name: marks === 'both' ? `${name}${side}` : name,
    skin: `img/baseUI/${picture}.png`,
    x: side ? 340 : -4,
    y: -6,
    width: 60,
    height: 60,
    visible: false,
  })

/** Two players face to face, 400 x 130, for cells: heads and names by number, and over the heads who has won. @param marks of which sides; the left one's alone have no number */
export const versus = (place: Props, marks: 'both' | 'left' = 'both') =>
  box({ width: 400, height: 130, ...place }, [
    ...[0, 1].flatMap(i => [
      box({ name: `playerHeadBox${i}`, x: i ? 280 : 30, width: 90, height: 90 }),
      words('', { name: `playerName${i}`, x: i ? 230 : -20, y: 98, width: 190, align: 'center', fontSize: 22, color: ink.dark }),
      ...(marks === 'both' || !i ? [mark('winTag', 'vitory', i, marks), mark('failTag', 'fail', i, marks)] : []),
    ]),
    image({ skin: 'img/baseUI/VS.png', x: 200, y: 46, anchorX: 0.5, anchorY: 0.5 }),
  ])

const damageRow = <const N extends 0 | 1 | 2>(i: N) =>
  box({ var: `rank${i}`, x: 8, y: 44 + i * 62, width: 240, height: 58, runtime: 'play/rank/DamageCell' }, [
    image({ skin: `img/baseUI/Medal_${i + 1}.png`, y: 4, width: 42, height: 48 }),
    words('', { name: 'labName', x: 48, y: 2, width: 190, fontSize: 22, color: ink.light }),
    words('[999万伤害]', { name: 'labTier', x: 48, y: 30, width: 190, fontSize: 20, color: '#ffe28a' }),
  ])

/** Who has done most to a boss, on a strip of 256 x 272 before its picture, with a link to all others. `DamageCell.showTop` fills it. */
export const damageTop = (caption: string, place: Props) =>
  box({ width: 256, height: 272, ...place, var: 'rankBox' }, [
    image({ skin: 'img/baseUI/black.png', width: 256, height: 272, alpha: 0.5 }),
    words(caption, { y: 10, width: 256, align: 'center', color: '#ffe28a' }),
    damageRow(0),
    damageRow(1),
    damageRow(2),
    words('点击查看详情', {
      var: 'btnDetail',
      y: 232,
      width: 256,
      height: 36,
      align: 'center',
      fontSize: 22,
      color: '#a9f07e',
      underline: true,
    }),
  ])
