/** `npm test`: types, lint and every test, the browser's included. With words behind it, only the test files that have them in their names. */
import { spawn } from 'node:child_process'
import { setFlagsFromString } from 'node:v8'
import { BaseSequencer, startVitest } from 'vitest/node'

const run = (command: string, ...args: string[]) =>
  new Promise<boolean>(resolve =>
    spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' }).once('exit', code => resolve(code === 0)),
  )

/** What takes longest begins first: whole journeys, and whatever needs a browser. */
class Order extends BaseSequencer {
  override async sort(files: Parameters<BaseSequencer['sort']>[0]) {
    const isLong = ({ moduleId }: { moduleId: string }) => Number(/test\/[^/]+$/.test(moduleId))
    return (await super.sort(files)).sort((a, b) => isLong(b) - isLong(a))
  }
}

// threads that may take gigabytes collect their garbage late
setFlagsFromString('--max-old-space-size=1000')
const checks = [run('tsc', '-p', '.', '--singleThreaded'), run('biome', 'ci', '--reporter=summary')]
const vitest = await startVitest('test', process.argv.slice(2), { watch: false, sequence: { sequencer: Order } })
const all = [...tests(vitest.state.getFiles())],
  passed = all.filter(({ result }) => result?.state === 'pass').length,
  skipped = all.filter(({ mode }) => mode === 'skip').length,
  failed = all.length - passed - skipped
const [types, lint] = await Promise.all(checks)
await vitest.close()
if (!types) console.log('types: failed')
if (!lint) console.log('lint: failed')
if (skipped) console.log(`${skipped} left out: no Chrome or Chromium`)
console.log(`${passed} passed, ${failed} failed`)
process.exit(types && lint && !failed && !process.exitCode ? 0 : 1)

type Task = { mode: string; tasks?: Task[]; result?: { state: string } }
/** A file that can't even be read counts as a test. */
function* tests(tasks: Task[]): Generator<Task> {
  for (const task of tasks) task.tasks?.length ? yield* tests(task.tasks) : yield task
}
