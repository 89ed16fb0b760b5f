/** `npm run build`: the client as players get it, and all that it loads, as static files in build/client. */
import { cpSync, readFileSync, writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { build } from 'vite'
import { pageConfig } from '../sandbox/main'
import { buildResources } from '../sandbox/resources'

const OUT = 'build/client',
  RES = 'build/res',
  /** Beside what players share the publisher shows it, by this name. */
  ICON = 'icon/Appicon.png'

await Promise.all([build({ logLevel: 'warn', build: { outDir: OUT, emptyOutDir: true } }), buildResources(RES)])
// beside them lie those of earlier versions
const versions: Record<string, string> = JSON.parse(readFileSync(`${RES}/version.json`, 'utf8'))
for (const file of ['version.json', 'fileconfig.json', 'credits.md', ...Object.values(versions)])
  cpSync(`${RES}/${file}`, `${OUT}/res/${file}`)
await sharp(`${RES}/${versions[ICON]}`).toFile(`${OUT}/res/${ICON}`)
writeFileSync(`${OUT}/config.js`, `zorvConfig = ${JSON.stringify(pageConfig(''), null, 2)}\n`)
console.log(OUT)
