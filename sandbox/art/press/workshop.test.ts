/*
 * Checks that `share` rejects, naming task and input, when a helper process is killed before it
 * answers.
 */
import { expect, test } from 'vitest'
import { job, share } from './workshop'

test('work that the system has ended is not taken for done', async () => {
  const lost = async () => ({}),
    module = `data:text/javascript,export const ${lost.name} = () => process.kill(process.pid, 'SIGKILL')`
  await expect(share([job(module, lost, 'a picture')], true)).rejects.toThrow('lost failed for "a picture"')
})
