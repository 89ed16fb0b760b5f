/** Makes all sounds of the client: music and fanfares as MP3, effects and voices as WAV. */
import { readdirSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { VersionMap } from '../../src/protocol/assets'
import { job, once, publish, share, written } from '../art/press/workshop'
import { type Effects, render } from './kit/effect'
import { mp3, wav } from './kit/files'
import { play } from './kit/play'
import type { Piece } from './kit/score'
import { rate, type Wave } from './kit/wave'

const here = fileURLToPath(new URL('.', import.meta.url))

interface Sound {
  /** The file that describes it. */
  file: string
  make: () => Buffer | Promise<Buffer>
}
/** Music files export pieces, effect files tables; the names are those that the client asks for. */
async function sounds(): Promise<Record<string, Sound>> {
  const all: Record<string, Sound> = {},
    files = (folder: string) => readdirSync(here + folder).map(name => `${folder}/${name}`)
  for (const file of files('music'))
    for (const [name, piece] of Object.entries<Piece>(await import(/* @vite-ignore */ `./${file}`)))
      all[`${name}.mp3`] = { file, make: () => mp3(...play(piece)) }
  for (const file of files('effects'))
    for (const table of Object.values<Effects>(await import(/* @vite-ignore */ `./${file}`)))
      for (const [name, effect] of Object.entries(table)) all[`${name}.wav`] = { file, make: () => pack(render(effect)) }
  return all
}

/** Seconds from which on a sound would be too large as WAV. */
const LONG = 2
const pack = (wave: Wave) => (wave.length > LONG * rate ? mp3(wave, wave) : wav(wave))

export async function buildSounds(out: string): Promise<VersionMap> {
  const { versions } = await once(out, written(here), async () => ({
    versions: await share(Object.keys(await sounds()).map(name => job(import.meta.url, makeSound, { out, name }))),
  }))
  return versions
}

/** A sound is made again only when its own file or the kit has changed. */
export async function makeSound({ out, name }: { out: string; name: string }): Promise<VersionMap> {
  const { file, make } = (await sounds())[name]
  const { versions } = await once(out, name + written(`${here}kit`) + readFileSync(here + file, 'utf8'), async () => {
    const content = await make()
    // the name tells what the client asks for
    return { versions: publish(out, `sound/${name}`, content, content.toString('latin1', 0, 4) === 'RIFF' ? '.wav' : '.mp3') }
  })
  return versions
}
