import { readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const layouts = fileURLToPath(new URL('../../../src/ui', import.meta.url))

/** The folders of layouts that show each picture. */
export async function showUsage(): Promise<Record<string, string[]>> {
  // PixiJS, which comes with the layouts, asks for its browser
  globalThis.navigator ??= { userAgent: 'node' } as Navigator
  const { picturesOf } = await import('../../../src/engine')
  const usage: Record<string, string[]> = {},
    folders = readdirSync(layouts, { withFileTypes: true }).filter(
      entry => entry.isDirectory() && !['pieces', 'samples'].includes(entry.name),
    )
  for (const { name } of folders)
    for (const picture of new Set(Object.values(await import(`${layouts}/${name}/index.ts`)).flatMap(picturesOf as never)))
      (usage[picture as string] ??= []).push(name)
  return usage
}
