/*
 * Fills one row of an envelope's claims with head, name and post, time and money, and marks the
 * luckiest claim and the player's own.
 */
import { GameData } from '../../../frame/GameData'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import type { GuildEnvelope } from '../../../protocol'
import { BaseCell } from '../../common/BaseCell'
import type { MoneyCell } from '../../common/cell/MoneyCell'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { PlayerHead } from '../../friend/PlayerHead'
import { AllGuildStore } from '../AllGuildStore'

/**
 * A claim knows neither its currency nor whether it was the best, so the page that lists the
 * claims adds mtype and lucky to each.
 */
type Claim = GuildEnvelope['members'][number] & Pick<GuildEnvelope, 'mtype'> & { lucky: boolean }

/** What somebody has got out of an envelope. */
export class GuildEnvelopeGetCell extends BaseCell<Claim> {
  protected override fill({ id, it, position, time, amount, mtype, lucky }: Claim): void {
    PlayerHead.addPlayerHead(it, this.part('head')!)
    this.set('name', { text: `${it.profile.name}(${AllGuildStore.POSITIONNAMES[position]})` })
    this.set('time', { text: TimeUtil.getTimeStmapStr(time, '[YY]-[MM]-[DD] [hh]:[mm]:[ss]') })
    // The money part is a cell of its own and draws itself from this data.
    this.part<MoneyCell>('money')!.dataSource = MoneyCellData.getWealthTypeData(mtype, amount)
    this.set('luckyTag', { visible: lucky })
    this.set('myTagImg', { visible: id === GameData.getIns().master.idHex })
  }
}
