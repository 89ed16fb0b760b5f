/** Which pictures share a page, and how the pages and the pictures of their own come to be files. */
import type { AtlasMap, VersionMap } from '../../../src/protocol/assets'
import { compress, draw, type Page, pack } from '../press/page'
import { crop, type Pixels, paint } from '../press/render'
import { at, picture, times } from '../svg'
import { type Job, job, once, publish } from '../press/workshop'
import { pictures } from './index'
import type { Picture } from './picture'

/**
 * A picture lies with what is shown together with it. What a new player sees before he can do anything comes first, in the order in which
 * he waits for it: the login, the city, the story. All else lies in the atlas of the folder whose layouts show it, or in "shared" where several do.
 */
const first: Groups = [
    // all that the login and the loading screen show
    [
      'preUI',
      /^img\/(preUI|baseUI\/(btn\d|Arrow_4|bg5|close|close_1|radio1|gou|bg3|paper|paper_5|roller|rise_2|tips_1|toast|line|black|mask|di_num|Progress4|Progress4bg)\.)/,
    ],
    // with the faces of new players
    ['baseUI', /^(img\/(mainCity|baseUI\/(collapse|CP)\.)|icon\/head100[18]\.)/, 'mainCity'],
    ['preface', /^img\/preface/, 'preface'],
    ['shared', /^img\/(baseUI|grid)/],
  ],
  others: Groups = [
    ['battle', /^font\/(hurt|crit|absorb|fcup1|huihe)_num/],
    ['font', /^font/],
    ['heads', /^icon\/head/],
    ['shards', /^icon\/shard/],
    ['goods', /^icon\/(item|wealth|equip|FW|mingge|fairy|artifact)/],
    ['battle', /^icon\/(buff|camp)/],
    ['signs', /^icon/],
  ]
/** The pictures of a group by their addresses, and the folder of layouts whose pictures belong to it too. */
type Groups = [name: string, pictures: RegExp, folder?: string][]

function atlasOf(address: string, users: string[] = []): string {
  const among = (groups: Groups) => groups.find(([, pictures, folder = '']) => pictures.test(address) || users.includes(folder))?.[0]
  return among(first) ?? (users.length > 1 ? 'shared' : users[0]) ?? among(others) ?? address.split('/')[1]
}

/** Pictures of which a screen shows one at a time, and all large ones, are files of their own. */
const single = /^(common|icon\/(hengfu|bg|EC|totemBoss|Appicon))/
const LARGE = 512 * 512

interface Sheet {
  out: string
  address: string
  /** The pictures on it by address. */
  page: Page<string>
}

/** Finds a place for every picture; the jobs draw them. */
export function layOut(out: string, usage: Record<string, string[]> = {}, table = pictures): { atlas: AtlasMap; jobs: Job[] } {
  const atlas: AtlasMap = { atlases: {}, pictures: {} },
    sheets: Sheet[] = [],
    shared: Record<string, { address: string; width: number; height: number }[]> = {}
  for (const [address, { size, states, slice }] of Object.entries(table)) {
    const [width, height] = [size[0], size[1] * (states ?? 1)]
    atlas.pictures[address] = { size, states, slice }
    if (single.test(address) || width * height > LARGE)
      sheets.push({ out, address, page: { width, height, places: [{ x: 0, y: 0, of: address }] } })
    else (shared[atlasOf(address, usage[address])] ??= []).push({ address, width, height })
  }
  for (const [name, members] of Object.entries(shared))
    atlas.atlases[name] = pack(members).map((page, i) => {
      const address = `atlas/${name}${i}.webp`
      for (const { x, y, of } of page.places) atlas.pictures[of.address].at = [address, x, y]
      sheets.push({ out, address, page: { ...page, places: page.places.map(({ x, y, of }) => ({ x, y, of: of.address })) } })
      return address
    })
  // the longest work first, so that the cores end together
  sheets.sort((a, b) => b.page.width * b.page.height - a.page.width * a.page.height)
  return { atlas, jobs: sheets.map(sheet => job(import.meta.url, drawSheet, sheet)) }
}

/** Draws a page of an atlas or a picture of its own. */
export async function drawSheet({ out, address, page }: Sheet): Promise<VersionMap> {
  const drawings = page.places.map(({ of }) => drawing(pictures[of]))
  const { versions } = await once(out, JSON.stringify([address, page, drawings]), async () => {
    const painted = { ...page, places: page.places.map((place, i) => ({ ...place, of: pixels(pictures[place.of], drawings[i]) })) }
    const file = address in pictures ? await compress(painted.places[0].of) : await draw(painted)
    return { versions: publish(out, address, file, '.webp') }
  })
  return versions
}

/** All states of a picture, one below the other. */
const drawing = ({ size: [width, height], states = 1, draw }: Picture) =>
  // the renderer gives up on parts that lie far outside a small canvas
  picture(
    Math.max(width, 480),
    Math.max(height * states, 480),
    times(states, i => at(0, i * height, draw(i))),
  )
const pixels = ({ size: [width, height], states = 1 }: Picture, svg: string): Pixels => crop(paint(svg), 0, 0, width, height * states)
