import { bag } from './bag'
import { battle } from './battle/battle'
import { crossSrv } from './crossSrv'
import { gm } from './gm'
import { hero } from './hero'
import { mail } from './mail'
import { master } from './master'
import type { Feature } from './Player'
import { preface } from './preface'
import { system } from './system'
import { task } from './task'

/** Everything the game server can do, in the order in which a player's data are sent. */
export const features: Feature[] = [master, hero, bag, task, crossSrv, system, battle, preface, mail, gm]
