/** What popups about an item are made of: its attributes and skills, now and afterwards. */
import { box, html, image, type LayoutNode, list, panel, type Props } from '../../engine'
import { columns } from './ranks'
import { ink, type Named, words } from './text'

/** The paper of a tip whose lines have colours of their own: on the dark ground those would be lost. */
export const tipPaper = image({ skin: 'img/baseUI/bg3.png', x: 12, width: 570, top: 154, bottom: 12 })

/** A part under a heading of 40; as high as what it holds. */
export const section = <const V extends string, const C extends readonly LayoutNode[]>(
  caption: string,
  props: Named<V> & { width: number },
  child: C,
) => box(props, [columns([[caption, props.width / 2]], { width: props.width }), ...child] as const)

/** Attributes, a line each, in as many columns as `repeatX` says. */
export const attributeLines = <const V extends string = ''>(props: Named<V> & { width: number }) =>
  list(
    { repeatX: 1, ...props } as Named<V>,
    box({ width: props.width / (props.repeatX ?? 1), height: 38, runtime: 'play/common/AttrCell' }, [
      image({ name: 'imgType', x: 4, y: 2, width: 34, height: 34 }),
      words('', { name: 'labType', x: 46, height: 38, valign: 'middle', fontSize: 22 }),
      words('', { name: 'labValue', x: 142, height: 38, valign: 'middle', color: ink.dark }),
    ]),
  )

/** A skill with what it does, beside its sign. */
export const skillLine = <const V extends string = ''>(props: Named<V> & { width: number }) =>
  box({ height: 116, ...props, runtime: 'play/skill/SkillCell2' } as Named<V> & { runtime: 'play/skill/SkillCell2' }, [
    box({ name: 'boxCtn', x: 10, y: 12, width: 90, height: 92 }),
    words('', { name: 'labNameLv', x: 116, y: 10, color: ink.dark }),
    words('类型：', { x: props.width - 130, y: 12, fontSize: 20 }),
    words('', { name: 'labType', x: props.width - 70, y: 12, fontSize: 20 }),
    panel({ name: 'panelDesc', x: 116, y: 44, width: props.width - 130, height: 66, vScrollBarSkin: ' ' }, [
      html({ name: 'labDesc', width: props.width - 130, fontSize: 22, leading: 6 }),
    ]),
  ])

/** Skills of a tip below each other. */
export const skillLines = <const V extends string>(props: Named<V> & { width: number }) =>
  list({ ...props, repeatX: 1 } as Named<V>, skillLine({ width: props.width }))

/** The names of skills as words in a line, in the colours of their levels: with the level as "labNameLv", without it as "colorName". */
export const skillNames = <const V extends string = ''>(props: Named<V>, part: 'labNameLv' | 'colorName') =>
  list(
    { repeatY: 1, spaceX: 10, ...props } as Named<V>,
    box({ width: 136, height: 30, runtime: 'play/skill/SkillLabelCell' }, [
      words('', { name: part, width: 136, fontSize: 22, underline: true }),
    ]),
  )

/** Where the columns of a popup of 690 stand that compares what is with what will be, and how wide they are. */
export const sides = { left: 28, right: 366, width: 296 }

/** Their papers with their headings: the second is the brighter, and an arrow leads there. Content starts 56 below their top. */
export const comparison = (headings: readonly [now: string, next: string], { y, height }: Required<Pick<Props, 'y' | 'height'>>) => {
  const heading = { y: y + 14, width: sides.width, align: 'center', fontSize: 26 } as const
  return [
    image({ skin: 'img/baseUI/bg5.png', x: sides.left, y, width: sides.width, height }),
    image({ skin: 'img/baseUI/bg3.png', x: sides.right, y, width: sides.width, height }),
    words(headings[0], { ...heading, x: sides.left }),
    words(headings[1], { ...heading, x: sides.right, color: ink.accent }),
    image({ skin: 'img/baseUI/arrow_3.png', x: 324, y: y + height / 2 - 14, width: 42, height: 28 }),
  ] as const
}
