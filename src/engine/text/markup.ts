import { Parser } from 'htmlparser2'
import type { Run } from './lines'

const marks: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

/** Makes text of players, servers and tables safe to stand in markup: it then shows as it is. */
export function escapeHtml(text: string | number): string {
  return String(text).replace(/[&<>"]/g, mark => marks[mark])
}

/** Markup in a colour such as "#77f62a". */
export function colorHtml(html: string, color: string): string {
  return `<span style="color:${escapeHtml(color)}">${html}</span>`
}

/** "<c0392b#text>": a piece of text in a colour. */
const PIECE = /<([^<>#]*)#([^<>#]*)[^<>]*>/

/** Makes markup of a text with coloured pieces. `plain` makes it of what lies in and between them. */
export const piecesHtml = (text: string, plain: (text: string) => string): string =>
  text
    // plain text, a colour, the text in it, plain text ...
    .split(PIECE)
    .map((part, i, parts) => (i % 3 === 0 ? plain(part) : i % 3 === 1 ? colorHtml(plain(parts[i + 1]), `#${part}`) : ''))
    .join('')

/** Markup that can be tapped; the payload, any text, reaches the listener of "link" as it is. */
export function linkHtml(html: string, payload: string): string {
  return `<a href="${escapeHtml(payload)}">${html}</a>`
}

/** A small picture within a text. */
export const pictureHtml = (address: string): string => `<img src="${escapeHtml(address)}">`
/** As wide as a picture is. */
const BLANK = '\u3000'

type Look = Omit<Run, 'text'>
/** What a tag makes of the look around it. */
const tags: Record<string, (attributes: Record<string, string>, outer: Look) => Look> = {
  span: ({ style }, outer) => ({ ...outer, color: /^color:\s*(#(?:[\da-f]{3}){1,2})\b/i.exec(style)?.[1] ?? outer.color }),
  a: ({ href }, outer) => ({ ...outer, link: href }),
}

/** Reads coloured spans, links, pictures, line breaks and entities; everything else is plain text. */
export function parseHtml(html: string): Run[] {
  const runs: Run[] = [],
    looks: Look[] = [{}]
  let done = 0,
    last: Look | undefined
  const add = (text: string) => {
    if (text && last === looks[0]) runs[runs.length - 1].text += text
    else if (text) runs.push({ ...(last = looks[0]), text })
  }
  /** Goes on behind what was understood; what was passed over shows as it is. */
  const pass = () => {
    add(html.slice(done, parser.startIndex))
    done = parser.endIndex + 1
  }
  const parser = new Parser({
    ontext(text) {
      pass()
      add(text)
    },
    onopentag(name, attributes) {
      const isPicture = name === 'img' && !!attributes.src
      if (name !== 'br' && !tags[name] && !isPicture) return
      pass()
      if (name === 'br') add('\n')
      else if (isPicture) {
        runs.push({ ...looks[0], text: BLANK, picture: attributes.src })
        last = undefined
      } else looks.unshift(tags[name](attributes, looks[0]))
    },
    onclosetag(name, implied) {
      if (!tags[name]) return
      if (!implied) pass()
      // a tag that breaks off at the very end is closed without ever having been opened
      if (looks.length > 1) looks.shift()
    },
  })
  parser.end(html)
  add(html.slice(done))
  return runs
}
