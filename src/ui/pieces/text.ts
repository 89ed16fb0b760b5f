/** Words and their colours. */
import { box, image, label, type Props, text, textInput } from '../../engine'

/** Colours of text: on paper, on painted or dark ground, on buttons, and of what there is enough of. */
export const ink = {
  body: '#785d41',
  dark: '#683f12',
  accent: '#a24a0a',
  light: '#fffdf1',
  gold: '#6b3a20',
  blue: '#31576a',
  enough: '#398f00',
}

/** The properties of a node, with the field of the screen that it fills. */
export type Named<V extends string> = Props & { var?: V }

/** Text on paper. With a width it keeps to that, as well as it can. */
export const words = <const V extends string = ''>(content: string, props: Named<V>) =>
  text({ text: content, fontSize: 24, color: ink.body, shrinks: true, ...props } as Named<V>)

/** Text on painted ground. */
export const outlined = { color: ink.light, stroke: 4, strokeColor: '#361d15' }

/** A few large characters in the title font, always with an outline. */
export const title = <const V extends string = ''>(words: string, props: Named<V> & { fontSize: number }) =>
  label({
    text: words,
    font: 'title',
    color: '#fff6d6',
    stroke: Math.round(props.fontSize / 6),
    strokeColor: '#4c1518',
    align: 'center',
    valign: 'middle',
    ...props,
  } as Named<V>)

/** Time that runs out, to be read on any ground: the caption, which may be a field, and the label that counts down. */
export const timeLeft = <const V extends string, const B extends string = '', const C extends string = ''>(
  name: V,
  caption: string,
  place: Named<B>,
  captionName?: C,
) => {
  const line = { height: 35, fontSize: 20, valign: 'middle' } as const,
    x = 46 + caption.length * 20
  return box({ width: x + 116, height: 36, ...place }, [
    image({ skin: 'img/baseUI/time.png', left: 0, right: 0 }),
    words(caption, { ...line, var: captionName, x: 42, color: ink.light }),
    words('09:46:54', { ...line, var: name, x, color: '#a9f07e' }),
  ])
}

/** A field to type in, on its paper. */
export const field = <const V extends string>(
  name: V,
  prompt: string,
  maxChars: number,
  place: Props & { width: number; height: number },
) =>
  [
    image({ skin: 'img/baseUI/bg3.png', x: place.x, y: place.y, width: place.width, height: place.height }),
    textInput({
      var: name,
      prompt,
      maxChars,
      fontSize: 26,
      color: ink.dark,
      ...place,
      x: place.x! + 18,
      y: place.y! + (place.multiline ? 12 : 0),
      width: place.width - 36,
      height: place.height - (place.multiline ? 26 : 6),
    }),
  ] as const
