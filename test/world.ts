/**
 * The whole client and a server of its own in one process, with no network and no screen between them.
 * A test presses what a player presses, and looks at what the screen then says.
 */
import type { WebSocket } from 'ws'
import { pictures } from '../sandbox/art/pictures'
import { features } from '../sandbox/server/features'
import { Player } from '../sandbox/server/Player'
import { type Account, Store } from '../sandbox/server/Store'
import { samples } from '../sandbox/templates'
import { StageConfig } from '../src/boot/StageConfig'
import { clock, loader, type Sprite, stage } from '../src/engine'
import { Logger } from '../src/frame/Logger'
import { LogicModule } from '../src/frame/LogicModule'
import { NetClient } from '../src/frame/NetClient'
import { Managers } from '../src/play/Managers'
import '../src/play/registry'
import type { MsgId } from '../src/protocol'
import { unpackMsg } from '../src/protocol/wire'
import { useRows } from './rows'

StageConfig.init()
// the pictures give the buttons their sizes; none of them has to come
Object.assign(loader.atlas.pictures, pictures)
loader.load = () => {}
Object.assign(Logger, { log: () => {} })
globalThis.reportError = error => console.error(error)

/** A player who has just made his role and stands in the city, without a guide at his side. */
export function enterWorld(): Player {
  const client = NetClient.getIns() as unknown as { socket: object; receive(frame: Uint8Array): void },
    player = new Player({ send: (frame: Uint8Array) => client.receive(frame) } as WebSocket, new Store(''), { id: 'a' } as Account, 's1')
  const answer = (id: MsgId, body: unknown) => {
    for (const { answers } of features) (answers?.[id] as ((player: Player, body: unknown) => void) | undefined)?.(player, body)
  }
  client.socket = { readyState: 1, send: (frame: Uint8Array) => answer(...(unpackMsg(frame) as [MsgId, unknown])) }
  useRows({ ...samples, GUIDE: [] } as never)
  Managers.init()
  Managers.mainCityMan.openUI()
  LogicModule.sendMsg('2.10', { name: '青岚', gender: 0 })
  return player
}

/** Taps the middle of a node, whatever lies there, and lets a frame pass. */
export function tap(node: Sprite): void {
  const { x, y } = node.localToStage(node.width / 2, node.height / 2)
  stage.input.press(x, y)
  stage.input.release(x, y)
  clock.step(16)
}

/** All texts that a node and what is inside show. */
export function textOf(node: Sprite): string {
  const own = 'text' in node ? String(node.text) : ''
  return node.visible ? [own, ...node.children.map(textOf)].filter(Boolean).join(' ') : ''
}
