/**
 * Contact sheets of what is drawn, to look at while drawing: npx tsx sandbox/art/sheets.ts [parts of names...]
 * One sheet a folder of pictures, one of the heroes and one of the beasts, in build/sheets.
 */
import { beast, beasts } from './hero/beast'
import { figure } from './hero/hero'
import { roster } from './hero/roster'
import { pictures } from './pictures'
import { toPng } from './press/render'
import { at, each, picture, rect, times } from './svg'
import { say } from './ui'
import { write } from './press/workshop'

interface Cell {
  name: string
  size: [width: number, height: number]
  art: string
}
const sheets: Record<string, Cell[]> = {
  heroes: roster.map(hero => ({ name: hero.name, size: [440, 480], art: at(220, 450, figure(hero)) })),
  beasts: Object.keys(beasts).map(name => ({ name, size: [760, 760], art: at(380, 730, beast(name)) })),
}
for (const [address, { size, states = 1, draw }] of Object.entries(pictures)) {
  const [, folder, name] = address.match(/^(.*)\/(.*)\./)!
  ;(sheets[folder.replace('/', '-')] ??= []).push({
    name,
    size: [size[0], size[1] * states],
    art: times(states, i => at(0, i * size[1], draw(i))),
  })
}

const WIDTH = 1600,
  TALLEST = 200,
  GAP = 14
/** Rows of cells with their names below, large ones made smaller. */
function sheet(cells: Cell[]): string {
  let x = GAP,
    y = GAP,
    tallest = 0
  const placed = cells.map(({ name, size: [width, height], art }) => {
    const scale = Math.min(1, TALLEST / height, (TALLEST * 3) / width),
      wide = Math.max(width * scale, name.length * 8)
    if (x + wide > WIDTH) [x, y, tallest] = [GAP, y + tallest + 34, 0]
    const cell =
      `<svg x="${x}" y="${y}" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${art}</svg>` +
      say(x, y + height * scale + 12, name, { size: 14, colour: '#d9ece6' })
    x += wide + GAP
    tallest = Math.max(tallest, height * scale)
    return cell
  })
  const height = Math.ceil(y + tallest + 34)
  return picture(WIDTH, height, rect(0, 0, WIDTH, height, 0, '#4a7a86') + each(placed, cell => cell))
}

const wanted = process.argv.slice(2)
for (const [name, cells] of Object.entries(sheets))
  if (!wanted.length || wanted.some(part => name.includes(part))) write(`build/sheets/${name}.png`, toPng(sheet(cells)))
