import { Button } from './components/Button'
import { CheckBox } from './components/CheckBox'
import { List } from './components/List'
import { Panel } from './components/Panel'
import { Radio } from './components/Radio'
import { Tab } from './components/Tab'
import { Image } from './Image'
import type { Behaviour, Kind, LayoutNode } from './layout'
import { Sprite, tappableInside } from './Sprite'
import { stage } from './Stage'
import { HtmlText } from './text/HtmlText'
import { Label } from './text/Label'
import { TextInput } from './text/TextInput'

type Class = new () => Sprite | Behaviour

/** What the component kinds are built of. */
export const kinds = {
  Box: Sprite,
  Image,
  Button,
  CheckBox,
  Radio,
  RadioGroup: Tab,
  Tab,
  List,
  Panel,
  Label,
  Text: Label,
  HTMLDivElement: HtmlText,
  TextInput,
} satisfies Partial<Record<Kind, new () => Sprite>>
const classes = new Map<string, Class>()

/** Makes a class known under the path by which layouts name it. */
export function registerClass(path: string, type: Class) {
  classes.set(path, type)
}

/** The root of a screen, with a field for every `var` of its layout. It takes the taps on its whole area, unless it passes them. */
export class View extends Sprite {
  override get takesTaps(): boolean {
    return this.mouseEnabled ?? !this.mouseThrough
  }

  /** Nobody has tapped for what an answer or a timer brings into sight. */
  protected override appeared(node: Sprite): void {
    if (tappableInside(node)) stage.input.reveal(node)
  }
}

export function buildView(layout: LayoutNode): View {
  const view = new View()
  fill(view, layout, view as unknown as Record<string, Sprite>)
  return view
}

/** Builds a node, its children before its own properties. */
export function build(node: LayoutNode, fields?: Record<string, Sprite>): Sprite {
  const { runtime, var: field } = node.props
  const type = runtime ? classes.get(runtime) : kinds[node.type as keyof typeof kinds]
  if (!type) throw new Error(`No class for ${node.type} with runtime "${runtime ?? ''}"`)
  const sprite = new type() as Sprite
  fill(sprite, node, fields)
  if (field && fields) fields[field] = sprite
  return sprite
}

function fill(sprite: Sprite, node: LayoutNode, fields?: Record<string, Sprite>) {
  const children: Sprite[] = []
  if (sprite instanceof List) sprite.setTemplate(node.child[0], build)
  else for (const child of node.child) if (child.type !== 'Script') children.push(build(child, fields))
  sprite.apply(node.props, children)
  sprite.built()
  for (const child of node.child) if (child.type === 'Script') attach(child, sprite)
}

function attach({ props: { runtime, ...settings } }: LayoutNode, owner: Sprite) {
  const type = classes.get(runtime!)
  if (!type) throw new Error(`No behaviour "${runtime}"`)
  const behaviour = Object.assign(new type(), settings) as Behaviour
  behaviour.attach(owner)
}
