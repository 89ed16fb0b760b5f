import { bases } from './bases'
import { contests } from './contests'
import { carnival } from './carnival'
import { themed } from './themed'
import { packs } from './packs'
import { zonePacks } from './zonePacks'
import { choices } from './choices'
import { tokens } from './tokens'
import { merge } from './merge'
import { weekCards } from './weekCards'
import { passes } from './passes'
import { calls } from './calls'
import { changes } from './changes'
import { souls } from './souls'
import { draws } from './draws'
import { eggs } from './eggs'

/** What goes on for a limited time, a file for each kind. */
export const events = {
  ...bases,
  ...contests,
  ...carnival,
  ...themed,
  ...packs,
  ...zonePacks,
  ...choices,
  ...tokens,
  ...merge,
  ...weekCards,
  ...passes,
  ...calls,
  ...changes,
  ...souls,
  ...draws,
  ...eggs,
}
