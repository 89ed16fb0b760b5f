/*
 * Draws one entry of the list of domains and leads on from its button. DongTianFuDiMainMan makes
 * the entries; enter reads dataSource only at the tap, so a cell that was filled anew leads to the
 * entry it shows then.
 */
import type { Row } from '../../../../protocol/tables'
import { BaseCell } from '../../../common/BaseCell'
import { Managers } from '../../../Managers'
import { HappySpace5Man } from '../HappySpace5Man'

export interface DomainEntry {
  isSelf: boolean
  /** Missing for the player's own. */
  curCfg?: Row<'DONGTAIFUDI_BASE'>
  level: number
  isOpen: boolean
}

/** A domain that can be entered: the player's own, or another one. */
export class DongTianFuDiMainCell extends BaseCell<DomainEntry> {
  override built(): void {
    this.part('enterBtn')!.on('click', this, this.enter)
  }

  protected override fill({ isSelf, curCfg, level, isOpen }: DomainEntry): void {
    const [icon, ground] = isSelf ? ['zi6', 'bg1'] : [curCfg!.iconText, curCfg!.backImage]
    this.set('icon', { skin: `img/Happyspace/${icon}.png` })
    this.set('backImage', { skin: `img/Happyspace/${ground}.png` })
    this.set('layerTxt', { text: `（${level}层）` })
    this.set('enterBtn', { disabled: !isOpen })
    // A closed entry needs curCfg for its level. The player's own has none, so it must come with
    // isOpen true.
    this.set('enterBtnTxt', { text: isOpen ? '进入' : `${curCfg!.enterLevel}级开启` })
  }

  private enter() {
    const { isSelf, curCfg, level } = this.dataSource
    // Only the way to the own domain closes the list here.
    if (!isSelf) return HappySpace5Man.getIns().show(curCfg!, level)
    Managers.dongTianFuDiMainMan.closeUI()
    Managers.dongTianFuDiSelfMan.show()
  }
}
