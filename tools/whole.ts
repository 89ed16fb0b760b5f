import { readdirSync, readFileSync } from 'node:fs'
import { dirname, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build, type Plugin, type Rollup } from 'vite'

const ROOT = resolve('build/whole')

/** Client and sandbox as one script, with a door to each of their files. */
async function compile(): Promise<Map<string, Rollup.OutputChunk>> {
  const files = ['src', 'sandbox', 'test'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(name => /(?<!\.test|\.d)\.ts$/.test(name))
      .map(name => `${folder}/${name.slice(0, -3)}`),
  )
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    plugins: [
      { name: 'places', transform: (code, id) => ({ code: code.replaceAll('import.meta.url', `'${pathToFileURL(id)}'`), map: null }) },
    ],
    build: {
      ssr: true,
      write: false,
      outDir: ROOT,
      minify: false,
      sourcemap: true,
      rolldownOptions: {
        input: Object.fromEntries(files.map(file => [file, resolve(`${file}.ts`)])),
        treeshake: false,
        output: { entryFileNames: '[name].js', strictExecutionOrder: true, codeSplitting: { groups: [{ name: 'whole', test: /./ }] } },
      },
    },
  })) as Rollup.RollupOutput
  return new Map(output.filter(part => part.type === 'chunk').map(chunk => [resolve(ROOT, chunk.fileName), chunk]))
}

/**
 * Tests read client and sandbox from one script: a thousand modules, fetched one by one, take seconds in each file.
 * Only a file that mocks modules still gets them so.
 */
export function whole(): Plugin {
  let doors: ReturnType<typeof compile>
  return {
    name: 'whole',
    enforce: 'pre',
    async resolveId(id, importer = '') {
      if (id[0] !== '.') return
      if (importer.startsWith(ROOT)) return resolve(dirname(importer), id)
      if (!importer.endsWith('.test.ts') || readFileSync(importer, 'utf8').includes('vi.mock(')) return
      const names = await (doors ??= compile()),
        file = resolve(ROOT, resolve(dirname(importer), id).slice(resolve().length + 1))
      return [`${file}.js`, `${file}/index.js`].find(name => names.has(name))
    },
    async load(id) {
      if (id.startsWith(ROOT)) return (await doors).get(id)
    },
  }
}
