/** The two fonts of all texts, cut down to the characters that can appear. */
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

/** Body texts can say anything; titles are written in the client, apart from the names of heroes. */
const folder = (path: string) => written(fileURLToPath(new URL(path, import.meta.url)))
const characters = {
  body: () => common + folder('../../src') + folder('..'),
  title: () => folder('../../src') + folder('hero'),
}
type Font = keyof typeof characters

export async function cutFonts(out: string): Promise<VersionMap> {
  const cuts = (Object.keys(characters) as Font[]).map(async font => {
    const text = [...new Set(ascii + signs + characters[font]())].sort().join('')
    const { versions } = await once(out, font + text, async () => ({
      versions: await share([job(import.meta.url, cutFont, { out, font, text })], true),
    }))
    return versions
  })
  return Object.assign({}, ...(await Promise.all(cuts)))
}
export const cutFont = async ({ out, font, text }: { out: string; font: Font; text: string }): Promise<VersionMap> =>
  publish(out, `font/${font}.woff2`, await subset(readFileSync(fontSources[font]), text, { targetFormat: 'woff2' }))
