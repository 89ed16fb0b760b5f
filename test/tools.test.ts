/*
 * Runs the command line tools in processes of their own and checks what they print; without a
 * browser on the machine these tests are skipped.
 */
import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { expect, test as run } from 'vitest'
import { findBrowser } from '../tools/browser'

const test = run.skipIf(!findBrowser())
/** Runs a tool as its command does. What it says last is its result. */
async function tool(file: string, ...words: string[]): Promise<string[]> {
  // A tool that exits with an error rejects here, and so fails its test.
  const { stdout } = await promisify(execFile)('node', ['--import', 'tsx', `tools/${file}`, ...words], {
    env: { ...process.env, SHORT: 'true' },
  })
  return stdout.trim().split('\n')
}

test('a screen is photographed', { concurrent: true }, async () => {
  expect(await tool('shot.ts', 'Mail')).toEqual(['build/shots/Mail.png'])
})

test('the bench reaches its end, with a figure for everything', { concurrent: true }, async () => {
  const figures = Object.values(JSON.parse((await tool('bench.ts')).at(-1)!))
  expect(figures).toHaveLength(18)
  // Written as a negation so that figures which are no numbers are caught too: `'x' <= 0` is false
  // and would let one through.
  expect(figures.filter(figure => !((figure as number) > 0))).toEqual([])
})
