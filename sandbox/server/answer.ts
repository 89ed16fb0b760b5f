import { MasterMsg, PrefaceMsg, SystemMsg } from '../../src/protocol'
import { settle } from './arena/season'
import { dropExpired } from './bag/bag'
import { now } from './clock'
import { features } from './features'
import { checkOpen } from './functions'
import type { Player } from './Player'
import { isSound } from './requests'
import { unique } from './unique'

type Answer = (player: Player, body: unknown) => void
/** What answers each request, and the function that has to be open for it. */
const answers = unique(
  features.flatMap(({ funcId, answers = {} }) =>
    Object.entries(answers).map(([id, answer]): [string, { answer: Answer; funcId?: number }] => [
      id,
      { answer: answer as Answer, funcId },
    ]),
  ),
)
/** What a player without a role may ask. */
const early: string[] = [MasterMsg.INIT_INFO_REQ, MasterMsg.CREATE_MASTER_REQ, SystemMsg.HEART_BEAT_REQ, PrefaceMsg.PLAY_REQ]

/** Has a request answered by the feature that it is meant for. False when there is none, or when it brings what it should not. */
export function answer(player: Player, id: string, body: unknown): boolean {
  player.heardAt = now()
  settle(player)
  if (player.role) dropExpired(player)
  const asked = isSound(id, body) && answers.get(id)
  if (asked && (player.role || early.includes(id)) && checkOpen(player, asked.funcId)) asked.answer(player, body)
  if (player.role) {
    player.changed('answered')
    player.tellNews()
  }
  return !!asked
}
