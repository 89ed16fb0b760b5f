/** A stretch of text in one colour. */
export interface Run {
  text: string
  /** Left out, the text's own. */
  color?: string
  /** What a tap on it hands over. */
  link?: string
  /** The address of a picture that stands in place of its one character. */
  picture?: string
}

/** What of a run stands on one line. */
export interface Part {
  run: Run
  text: string
  width: number
}

export interface Line {
  parts: Part[]
  width: number
}

const rows = /\n|[^\n]+/g
/** What stays together: words and numbers, and punctuation with what it belongs to. */
const pieces = /\n|[+\-([{（［｛《〈【「『〔“‘]*(?:\w+(?:[.,:/'-]\w+)*|[^\n])[.,:;!?%)\]}。，、；：！？％）］｝》〉】」』〕”’…—]*/gu

/** Sets runs in lines that are no wider than the room, breaking between any two characters but for what stays together. */
export function breakLines(runs: readonly Run[], room: number, widthOf: (text: string) => number): Line[] {
  const lines: Line[] = []
  const whole = runs.map(run => run.text).join('')
  let line!: Line,
    index = 0,
    end = runs[0]?.text.length
  const feed = () => lines.push((line = { parts: [], width: 0 }))
  const put = (text: string, at: number) => {
    while (at >= end) end += runs[++index].text.length
    const own = text.slice(0, end - at),
      width = widthOf(own),
      last = line.parts.at(-1)
    if (last?.run === runs[index]) {
      last.text += own
      last.width += width
    } else line.parts.push({ run: runs[index], text: own, width })
    line.width += width
    if (own.length < text.length) put(text.slice(own.length), end)
  }
  if (whole) feed()
  for (const { 0: piece, index: at } of whole.matchAll(room < Infinity ? pieces : rows)) {
    if (piece === '\n') {
      feed()
      continue
    }
    const fits = room === Infinity || line.width + widthOf(piece) <= room
    // a blank at the end of a line may hang over, so that none begins the next one
    if (fits || piece === ' ') put(piece, at)
    else if (widthOf(piece) <= room) {
      feed()
      put(piece, at)
    } else {
      let from = at
      for (const character of piece) {
        if (line.width && line.width + widthOf(character) > room) feed()
        put(character, from)
        from += character.length
      }
    }
  }
  // a break at the very end opens no line of its own
  if (whole.endsWith('\n')) lines.pop()
  return lines
}
