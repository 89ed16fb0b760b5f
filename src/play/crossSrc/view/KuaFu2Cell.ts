/*
 * Draws one row of the server list, which holds one or two servers. Each side is hidden or filled
 * on its own, so a row works without a left server.
 */
import type { Label, Sprite } from '../../../engine'
import { GameData } from '../../../frame/GameData'
import type { Bodies } from '../../../protocol'
import { ink } from '../../../ui/pieces'
import { BaseCell } from '../../common/BaseCell'

type Server = Bodies['20000.4']['memberList'][number]
export type Pair = { right: Server; left?: Server }

/** Two servers of the group. */
export class KuaFu2Cell extends BaseCell<Pair> {
  protected override fill({ right, left }: Pair): void {
    this.show('right', right)
    this.show('left', left)
  }

  private show(side: keyof Pair, server?: Server) {
    const gate = this.part<Sprite>(side)!
    gate.visible = !!server
    // Visibility is set before this return, so a side without a server is hidden.
    if (!server) return
    const { index, name, worldLevel } = server,
      isOwn = index === GameData.getIns().zoneIndex
    // The own server 1 reads 本服1服 without its name; another reads 2服 and its name.
    gate
      .getChildByName<Label>('serveLabel')!
      .apply({ text: isOwn ? `本服${index}服` : `${index}服 ${name}`, color: isOwn ? '#ffe27a' : ink.light })
    gate.getChildByName<Label>('levelLabel')!.text = `世界等级${worldLevel}级`
  }
}
