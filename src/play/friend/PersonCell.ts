import { StrUtil } from '../../frame/util/StrUtil'
import type { PlayerSummary } from '../../protocol'
import { ink } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { PlayerData } from './PlayerData'
import { PlayerHead } from './PlayerHead'

const AWAY = '#8a7a66'

/** The base of rows that show another player; a tap on his head opens his card. */
export abstract class PersonCell<T> extends BaseCell<T> {
  /** What a tap does on each button, by their names. */
  protected abstract readonly buttons: Record<string, (data: T) => unknown>

  override built(): void {
    for (const [name, act] of Object.entries(this.buttons)) this.part(name)?.on('click', this, () => act(this.dataSource))
  }

  protected showPerson(player: PlayerSummary): void {
    const { name, power, onlineTip } = PlayerData.getTmpPlayerData(player)
    PlayerHead.addPlayerHead(player, this.part('head')!)
    this.set('playerName', { text: name })
    this.set('playerZhanLi', { text: `战力:${StrUtil.num2Str(power)}` })
    this.set('onlineLab', { text: onlineTip, color: player.online ? ink.enough : AWAY })
  }
}
