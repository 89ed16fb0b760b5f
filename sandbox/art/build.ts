/** Makes all pictures, moving pictures and fonts of the client. */
import { fileURLToPath } from 'node:url'
import type { AtlasMap, VersionMap } from '../../src/protocol/assets'
import { cutFonts } from './textFonts'
import { once, share, written } from './press/workshop'

const here = fileURLToPath(new URL('.', import.meta.url)),
  layouts = fileURLToPath(new URL('../../src/ui', import.meta.url))

/**
 * The names found in the layouts are joined with commas, repeats included; if there are none,
 * match gives null and the text simply ends in "null".
 */
export async function buildPictures(out: string): Promise<{ versions: VersionMap; atlas: AtlasMap }> {
  // which pictures lie together depends on the layouts that name them
  const named = written(layouts).match(/\b(img|icon|font)\/[^'`]+/g),
    [fonts, drawn] = await Promise.all([cutFonts(out), once(out, written(here) + named, () => drawAll(out))])
  return { ...drawn, versions: { ...drawn.versions, ...fonts } }
}

async function drawAll(out: string) {
  // Imported here and not at the top, so this module asks for the drawing code just when drawAll
  // runs.
  const [{ layOut }, { showUsage }, { fontJobs }, { animationJobs, gather }] = await Promise.all([
    import('./pictures/atlases'),
    import('./pictures/usage'),
    import('./pictures/fonts'),
    import('./anim'),
  ])
  const { atlas, jobs } = layOut(out, await showUsage()),
    versions = await share([...jobs, ...animationJobs(out), ...fontJobs(out)])
  // gather takes the versions that share has finished, so it must come last; its entries win over
  // equal names.
  return { atlas, versions: { ...versions, ...gather(out, versions) } }
}
