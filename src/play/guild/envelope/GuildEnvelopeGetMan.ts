/*
 * Shows the claims on one envelope, the largest first, with its sender and the time left.
 * openGetDetail is the way in: it keeps the envelope, and afterOpen draws from it.
 */
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import type { GuildEnvelope } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { PlayerHead } from '../../friend/PlayerHead'
import { GuildPopMan } from '../GuildPopMan'
import { MyGuildStore } from '../MyGuildStore'

/** Who has got how much out of an envelope, and who was the luckiest. */
export class GuildEnvelopeGetMan extends GuildPopMan<'GuildEnvelopeGet'> {
  static readonly getIns = single(() => new GuildEnvelopeGetMan('GuildEnvelopeGet'))
  private envelope!: GuildEnvelope
  protected override taps = () => ({})

  openGetDetail(envelope: GuildEnvelope | null | undefined): void {
    // Callers may pass on an envelope that was not found; then nothing opens.
    if (!envelope) return
    // Has to be set before openUI, since afterOpen reads it.
    this.envelope = envelope
    this.openUI()
  }

  protected override afterOpen() {
    const { _ui: ui, envelope } = this,
      { id, issuerId, issuerName, members, mtype } = envelope,
      { nameImg, tip, envelopeNum } = TplMan.getTplInfo(TplName.GUILD_ENVELOPE, id)!,
      sender = MyGuildStore.getMyGuildData()?.getMemberByIdHex(issuerId)
    ui.envelopeNameLab.skin = nameImg
    ui.envelopeTipLab.text = tip
    ui.envelopeMasterLab.text = `${issuerName}的红包`
    // whoever has left the guild has no head here
    ui.envelopeHeadBox.removeChildren()
    if (sender) PlayerHead.addPlayerHead(sender.it, ui.envelopeHeadBox)
    // Sorts a copy, so the envelope keeps its order. Amounts 5, 9, 9 become 9, 9, 5, and the
    // earlier 9 gets the tag.
    ui.getList.array = members.toSorted((a, b) => b.amount - a.amount).map((claim, i) => ({ ...claim, mtype, lucky: i === 0 }))
    // With 10 shares and 3 claims this reads 7/10; it never falls below 0.
    ui.envelopeNumLab.text = `${Math.max(0, envelopeNum - members.length)}/${envelopeNum}`
    ui.envelopeTimeLab.text = TimeUtil.getCdTimeStrByMs(MyGuildStore.getEnvelopeTime(envelope), '[hh]小时[mm]分钟')
  }
}
