import { type Decorations, type Owned, PersonalMsg } from '../../src/protocol'
import { hero as tables } from '../templates/hero'
import { now } from './clock'
import type { Player } from './Player'
import { keep, type Role } from './Store'

/** The skins, head frames and titles that a role owns. */
export const decorationsOf = keep('personal', (): Decorations => ({ skins: [], frames: [], titles: [] }))

/** Gives a decoration for some ms, or without them for ever. Time that is left counts on. Answers false where the player has it for ever already. */
export function adorn(player: Player, kind: keyof Decorations, tid: number, ms = 0): boolean {
  const list = decorationsOf(player.role)[kind],
    old = list.find(item => item.tid === tid)
  if (old && old.expireTime < 0) return false
  const item = { tid, expireTime: ms ? Math.max(now(), old?.expireTime ?? 0) + ms : -1 }
  decorationsOf(player.role)[kind] = [...list.filter(other => other !== old), item]
  tell[kind](player, item)
  return true
}

const tell: Record<keyof Decorations, (player: Player, item: Owned) => void> = {
  skins: (player, skin) => player.send(PersonalMsg.ACTIVE_SKIN_REC, { skin }),
  frames: (player, frame) => player.send(PersonalMsg.ADD_FRAME_REC, { frame }),
  titles: (player, title) => player.send(PersonalMsg.ADD_TITLE_REC, { title }),
}

/** What a player's skins of a hero add to it, worn or not. */
export const skinAttrs = (role: Role, protoId: number): string[] =>
  decorationsOf(role).skins.flatMap(({ tid, expireTime }) => {
    const row = tables.SKIN.find(({ id }) => id === tid)
    return row?.heroProtoId === protoId && (expireTime < 0 || expireTime > now()) ? row.attr : []
  })
