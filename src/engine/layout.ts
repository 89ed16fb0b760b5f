import type { Sprite } from './Sprite'

/** The component kinds that layouts are made of. "Script" is a behaviour of the node it stands in. */
export type Kind =
  | 'View'
  | 'Image'
  | 'Label'
  | 'Box'
  | 'List'
  | 'Button'
  | 'Tab'
  | 'Panel'
  | 'CheckBox'
  | 'TextInput'
  | 'Radio'
  | 'RadioGroup'
  | 'Text'
  | 'HTMLDivElement'
  | 'Script'

/** Every property a layout may give. A component ignores those it doesn't have. */
export interface Props {
  x?: number
  y?: number
  width?: number
  height?: number
  anchorX?: number
  anchorY?: number
  pivotX?: number
  pivotY?: number
  scaleX?: number
  scaleY?: number
  /** Degrees, like the skews. */
  rotation?: number
  skewX?: number
  skewY?: number
  alpha?: number
  visible?: boolean
  /** Distance from the parent's edges, or of the centres. */
  left?: number
  right?: number
  top?: number
  bottom?: number
  centerX?: number
  centerY?: number
  /** Cuts off what reaches beyond it. */
  clip?: boolean
  mouseEnabled?: boolean
  mouseThrough?: boolean
  disabled?: boolean
  gray?: boolean
  /** Address of a picture. */
  skin?: string
  /** Nine-slice margins "top,right,bottom,left" where the picture doesn't bring its own. */
  sizeGrid?: string
  stateNum?: number
  text?: string
  color?: string
  fontSize?: number
  bold?: boolean
  align?: 'left' | 'center' | 'right'
  valign?: 'top' | 'middle' | 'bottom'
  stroke?: number
  strokeColor?: string
  wordWrap?: boolean
  /** Down to three quarters of its size, where it would be wider than it may be. */
  shrinks?: boolean
  leading?: number
  underline?: boolean
  underlineColor?: string
  /** The body font, "title", or a bitmap font by its name. */
  font?: string
  bgColor?: string
  padding?: string
  overflow?: 'visible' | 'hidden' | 'scroll'
  innerHTML?: string
  /** The caption of a button, check box or radio button. */
  label?: string
  /** Of the states up, over, down and disabled. */
  labelColors?: string
  labelSize?: number
  labelBold?: boolean
  labelStroke?: number
  labelStrokeColor?: string
  labelPadding?: string
  labelAlign?: 'left' | 'center' | 'right'
  strokeColors?: string
  selected?: boolean
  repeatX?: number
  repeatY?: number
  spaceX?: number
  spaceY?: number
  /** One blank: it scrolls that way, and no bar shows. */
  vScrollBarSkin?: string
  hScrollBarSkin?: string
  elasticEnabled?: boolean
  selectEnable?: boolean
  selectedIndex?: number
  space?: number
  direction?: 'horizontal' | 'vertical'
  prompt?: string
  promptColor?: string
  maxChars?: number
  /** The characters that may be typed, such as "0-9". */
  restrict?: string
  multiline?: boolean
  type?: 'text' | 'password'
  /** Settings of behaviours. */
  soundName?: string
  speed?: number
  distance?: number
  /** Under which a parent finds it among its direct children. */
  name?: string
}

/**
 * One node of a layout. Its type remembers the field it fills, so that a manager that uses a missing field does not compile.
 * `var` names the field of the view, `runtime` the class by path that is built instead of the kind's own.
 */
export interface LayoutNode<
  K extends Kind = Kind,
  V extends string = string,
  R extends string = string,
  // biome-ignore lint/suspicious/noExplicitAny: a node's children are nodes; the compiler can't be told so in the node's own declaration
  C extends readonly any[] = readonly any[],
> {
  readonly type: K
  readonly props: Props & { var?: V; runtime?: R }
  readonly child: C
}

const maker =
  <K extends Kind>(type: K) =>
  <const V extends string = '', const R extends string = '', const C extends readonly LayoutNode[] = []>(
    props: Props & { var?: V; runtime?: R },
    child?: C,
  ): LayoutNode<K, V, R, C> => ({ type, props, child: child ?? ([] as unknown as C) })

/** The root of a screen. */
export const view = maker('View')
export const image = maker('Image')
export const label = maker('Label')
export const text = maker('Text')
export const box = maker('Box')
export const button = maker('Button')
/** A tab bar; its items are the children named "item0", "item1" and so on. */
export const tab = maker('Tab')
/** Scrolls what is inside. */
export const panel = maker('Panel')
export const checkBox = maker('CheckBox')
export const textInput = maker('TextInput')
export const radio = maker('Radio')
export const radioGroup = maker('RadioGroup')
export const html = maker('HTMLDivElement')

/** A list and the template of its cells. */
export const list = <const V extends string = '', const R extends string = '', const C extends LayoutNode = LayoutNode>(
  props: Props & { var?: V; runtime?: R },
  cell: C,
): LayoutNode<'List', V, R, [C]> => ({ type: 'List', props, child: [cell] })

/** A behaviour, by the path of its class, for the node it stands in. */
export const script = (runtime: string, settings: Props = {}): LayoutNode<'Script', '', '', []> => ({
  type: 'Script',
  props: { ...settings, runtime: runtime as '' },
  child: [],
})

type CellOf<C> = C extends readonly [LayoutNode<Kind, string, infer R>] ? R : ''

/** Every field of a layout: its name, its kind, its class and, of a list, that of its cells. What stands inside a list belongs to the cells. */
export type FieldsOf<N> = 0 extends 1 & N
  ? never
  : N extends LayoutNode<infer K, infer V, infer R, infer C>
    ?
        | (string extends V ? never : V extends '' ? never : [V, K, R, K extends 'List' ? CellOf<C> : ''])
        | (K extends 'List' ? never : C extends readonly (infer Child)[] ? FieldsOf<Child> : never)
    : never

/** The pictures that a layout uses, in the order of their first appearance. */
export function picturesOf({ props, child }: LayoutNode): string[] {
  const digits = props.font?.includes('/') ? props.font : ''
  return [...new Set([props.skin?.trim() ?? '', digits, ...child.flatMap(picturesOf)])].filter(Boolean)
}

/** What a "Script" node attaches to its parent. */
export abstract class Behaviour {
  /** Called once, when its settings are in place. */
  abstract attach(owner: Sprite): void
}
