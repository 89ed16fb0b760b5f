import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { startSandbox } from '../sandbox/main'
import { buildResources } from '../sandbox/resources'
import { builtPage } from '../sandbox/server/files'

/** Of this process alone, since several may test at the same time. */
export const PAGE = mkdtempSync(join(tmpdir(), 'client-'))

/** The built client on a sandbox of its own, with new players only. Closed, it leaves nothing behind. */
export async function startBuiltPage(leastVersion?: string) {
  await Promise.all([buildResources(), build({ logLevel: 'warn', build: { outDir: PAGE, emptyOutDir: true } })])
  const sandbox = await startSandbox({ page: builtPage(PAGE), dataFile: `${PAGE}/players.json`, leastVersion })
  return { ...sandbox, close: () => sandbox.close().then(() => rmSync(PAGE, { recursive: true })) }
}
