/** How resources are made: by one process a core, only when what they are made from has changed, under names that tell their content. */
import { fork } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { dirname, extname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { VersionMap } from '../../../src/protocol/assets'

/** A piece of work: a function that its module exports, and what it is called with. */
export interface Job {
  module: string
  task: (of: never) => Promise<VersionMap>
  of: unknown
}
export const job = <T>(module: string, task: (of: T) => Promise<VersionMap>, of: T): Job => ({ module, task, of })

/** Ms between two words of how far the work is: on a slow machine it takes minutes. */
const COUNT_EVERY = 5000

/** Does jobs on all cores, the first ones first. A few are done here, unless they are long: other processes take a moment to start. */
export async function share(jobs: Job[], long = jobs.length > 8): Promise<VersionMap> {
  const versions: VersionMap = {},
    left = [...jobs]
  if (!long) {
    for (const { task, of } of jobs) Object.assign(versions, await task(of as never))
    return versions
  }
  const helpers = Array.from({ length: Math.min(availableParallelism(), jobs.length) }, () => helper(left, versions)),
    count = setInterval(() => left.length && console.log(`${jobs.length - left.length} of ${jobs.length} files`), COUNT_EVERY)
  const failed = (await Promise.allSettled(helpers)).find(end => end.status === 'rejected')
  clearInterval(count)
  if (failed) throw failed.reason
  return versions
}

/** Starts a process that takes one job after the other. */
function helper(left: Job[], versions: VersionMap): Promise<void> {
  const child = fork(fileURLToPath(new URL('./worker.ts', import.meta.url)), { execArgv: ['--import', 'tsx'] })
  let now: Job | undefined
  const next = () => {
    now = left.shift()
    if (now) child.send({ module: now.module, task: now.task.name, of: now.of })
    else child.disconnect()
  }
  next()
  child.on('message', made => {
    Object.assign(versions, made)
    next()
  })
  return new Promise((resolve, reject) =>
    child.once('exit', code => {
      // who was ended by the system, as when memory is short, has no code
      if (code === 0) return resolve()
      left.length = 0
      reject(new Error(`${now?.task.name} failed for ${JSON.stringify(now?.of).slice(0, 200)}`))
    }),
  )
}

/** What is written in this folder: other tools make other files. */
const tools = written(fileURLToPath(new URL('.', import.meta.url)))

/** What came of some work: the files it published, and whatever else is to be known of them. */
interface Made {
  versions: VersionMap
}

export const mark = (content: string | Buffer) => createHash('sha1').update(content).digest('hex').slice(0, 10)

/** Does some work for a folder, unless it was done before in the same way from the same source and its files are still there. */
export async function once<M extends Made>(out: string, source: string, work: () => Promise<M>): Promise<M> {
  const memo = join(`${out}-made`, mark(source + work + tools))
  if (existsSync(memo)) {
    const made: M = JSON.parse(readFileSync(memo, 'utf8'))
    if (Object.values(made.versions).every(name => existsSync(join(out, name)))) return made
  }
  const made = await work()
  write(memo, JSON.stringify(made))
  return made
}

/** Lays a file into a folder, under its address with a mark of its content. */
export function publish(out: string, address: string, content: string | Buffer, ending = extname(address)): VersionMap {
  const name = `${address.slice(0, -extname(address).length)}-${mark(content)}${ending}`
  if (!existsSync(join(out, name))) write(join(out, name), content)
  return { [address]: name }
}

/** Writes a whole file or none: whoever reads or builds at the same time never meets half of one. */
export function write(file: string, content: string | Buffer) {
  const draft = `${file}.${process.pid}`
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(draft, content)
  renameSync(draft, file)
}

/** Everything that is written below a folder, tests aside. */
export function written(folder: string): string {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(name => /\.\w+$/.test(name) && !name.endsWith('.test.ts'))
    .sort()
    .map(name => readFileSync(join(folder, name), 'utf8'))
    .join('')
}
