import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'

/** A kind of envelope to choose; those that aren't chosen lie in the dark. */
export class GuildEnvelopeTypeCell extends BaseCell<Row<'GUILD_ENVELOPE'> & { isChosen: boolean }> {
  protected override fill({ nameImg, icon, dec, isChosen }: GuildEnvelopeTypeCell['dataSource']): void {
    this.set('nameImg', { skin: nameImg })
    this.set('icon', { skin: icon })
    this.set('tipLab', { text: dec })
    this.set('maskImg', { visible: !isChosen })
  }
}
