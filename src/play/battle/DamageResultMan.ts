import type { ScreenName, Taps, ViewOf } from '../../frame/BaseMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type BattleScript, type FightResult, ItemType } from '../../protocol'
import type { damageResult } from '../../ui/battle/duelResult'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { FightResultMan } from './FightResultMan'
import { ResultEffects } from './ResultEffects'

type Parts = ViewOf<ReturnType<typeof damageResult<[]>>>

/** The base of popups made with `damageResult`: won or lost, the damage counts. A tap beside it closes it. */
export abstract class DamageResultMan<S extends ScreenName> extends FightResultMan<S> {
  /** Opens the popup. Without a script there are no statistics to see. */
  protected showDamage(hurt: number, { funcId, reward }: FightResult, play?: BattleScript, closed: () => void = () => {}): void {
    this.begin(funcId, play, closed)
    const { boxWin1, boxWin2, boxWin3, boxWin4, hurtNumLab, m0Box, btnHurt } = this._ui as unknown as Parts
    ResultEffects.win([boxWin1, boxWin2, boxWin3, boxWin4])
    hurtNumLab.text = StrUtil.num2Str(hurt)
    btnHurt.visible = !!play
    m0Box.dataSource = MoneyCellData.getWealthTypeData(WealthType.M0, this.gainOf(WealthType.M0, reward))
  }

  /** How much of a currency the fight has brought. */
  protected gainOf(wealthType: number, { items }: FightResult['reward']): number {
    return items.find(({ type, tid }) => type === ItemType.WEALTH && tid === wealthType)?.num ?? 0
  }

  protected override taps(): Taps<S> {
    return { btnHurt: () => this.showStatis() } as unknown as Taps<S>
  }
}
