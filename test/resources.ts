import { buildResources } from '../sandbox/resources'

/** Before all tests: they read what the resource server hands out, and live in another time zone than the game servers, wherever they run. */
export async function setup() {
  process.env.TZ = 'UTC'
  await buildResources()
}
