/** Makes everything that the resource server hands out: npx tsx sandbox/resources.ts */
import { copyFileSync, existsSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { buildPictures } from './art/build'
import { write } from './art/press/workshop'
import { buildSounds } from './sound/build'
import { buildTemplates } from './templates'

/** The first time takes a quarter of a minute; later only what has changed is made again. */
export async function buildResources(out = 'build/res'): Promise<void> {
  if (!existsSync(`${out}/version.json`)) console.log('drawing the pictures, only this once')
  const { versions, atlas } = await buildPictures(out),
    sounds = await buildSounds(out)
  write(`${out}/fileconfig.json`, JSON.stringify(atlas))
  write(`${out}/version.json`, JSON.stringify({ ...versions, ...sounds, ...buildTemplates(out) }))
  copyFileSync(fileURLToPath(new URL('./art/CREDITS.md', import.meta.url)), `${out}/credits.md`)
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildResources()
