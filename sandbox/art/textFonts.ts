/**
 * The two fonts of all texts. Each is a large file with a set of characters that stays as it is, so that a phone keeps it from release
 * to release, and a small one ("body+", "title+") with whatever else is written in the sources.
 */
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import subset from 'subset-font'
import type { VersionMap } from '../../src/protocol/assets'
import { fontSources } from './press/render'
import { job, once, publish, share, written } from './press/workshop'

const row = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i)
/** The 3755 characters in daily use, which a national standard lists in these rows: players' names and chats need them. */
const common = new TextDecoder('gb18030').decode(
  Uint8Array.from(row(0xb0, 0xd7).flatMap(high => row(0xa1, high === 0xd7 ? 0xf9 : 0xfe).flatMap(low => [high, low]))),
)
const ascii = String.fromCharCode(...row(32, 126))
const signs = '·—…‘’“”、。〈〉《》「」『』【】！（），：；？～￥％＋－×÷±°→←↑↓★☆●○◆◇■□▲△▼▽√℃'

const folder = (path: string) => written(fileURLToPath(new URL(path, import.meta.url)))
/** Body texts can say anything; titles are written in the client, apart from the names of heroes. */
const sets = {
  body: { lasting: common, others: () => folder('../../src') + folder('..') },
  // what titles were written with when their font was last cut anew
  title: { lasting: readFileSync(new URL('titles.txt', import.meta.url), 'utf8'), others: () => folder('../../src') + folder('hero') },
}
type Font = keyof typeof sets

export async function cutFonts(out: string): Promise<VersionMap> {
  const cuts = (Object.keys(sets) as Font[]).flatMap(font => {
    const lasting = new Set(ascii + signs + sets[font].lasting),
      others = [...new Set(sets[font].others())].filter(c => c > ' ' && !lasting.has(c))
    return [cut(out, font, font, [...lasting]), cut(out, font, `${font}+`, others)]
  })
  return Object.assign({}, ...(await Promise.all(cuts)))
}

async function cut(out: string, font: Font, name: string, characters: string[]): Promise<VersionMap> {
  if (!characters.length) return {}
  const text = characters.sort().join('')
  const { versions } = await once(out, name + text, async () => ({
    versions: await share([job(import.meta.url, cutFont, { out, font, name, text })], true),
  }))
  return versions
}
export const cutFont = async ({ out, font, name, text }: { out: string; font: Font; name: string; text: string }): Promise<VersionMap> =>
  publish(out, `font/${name}.woff2`, await subset(readFileSync(fontSources[font]), text, { targetFormat: 'woff2' }))
