import { colorHtml, escapeHtml } from '../../engine'

/** "<c0392b#text>": a piece of text in a colour. */
const SEGMENT = /<([^<>#]*)#([^<>#]*)[^<>]*>/

/** Makes markup of a login notice. Nothing in it but coloured pieces and line breaks has a meaning; "《" and "》" stand for "<" and ">". */
export function noticeHtml(content: string): string {
  // plain text, a colour, the text in it, plain text ...
  const pieces = content.split(SEGMENT)
  let html = toHtml(pieces[0])
  for (let i = 1; i < pieces.length; i += 3) html += colorHtml(toHtml(pieces[i + 1]), `#${pieces[i]}`) + toHtml(pieces[i + 2])
  return html
}

const toHtml = (text: string) =>
  escapeHtml(text.replaceAll('《', '<').replaceAll('》', '>')).replaceAll(' ', '&nbsp;').replaceAll('\n', '<br>')
