import { GameData } from '../../frame/GameData'
import type { ArenaData } from '../../protocol'
import { DuelCell } from '../common/DuelCell'

type Fight = ArenaData['records'][number]

/** A fight of the arena as the player saw it: he stands on the left, whoever has challenged. */
export class ArenaRecordCell extends DuelCell<Fight> {
  protected override fill(record: Fight): void {
    const { a, b, winner, change } = record,
      isOwn = a._idHex === GameData.getIns().master.idHex,
      won = isOwn === (winner === 0)
    super.fill(isOwn ? record : { ...record, a: b, b: a })
    this.set('winTag', { visible: won })
    this.set('failTag', { visible: !won })
    this.set('tip', { text: `${isOwn ? '进攻' : '防守'}${won ? '成功' : '失败'}` })
    this.set('upImg', { visible: change > 0 })
    this.set('downImg', { visible: change < 0 })
    this.set('points', { text: `${change > 0 ? '+' : ''}${change}` })
  }
}
