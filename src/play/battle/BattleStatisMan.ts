import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { HeroData } from '../../frame/data/HeroData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { single } from '../../frame/single'
import { BattleMsg, type BattleScript } from '../../protocol'
import { Managers } from '../Managers'

type Performance = Record<'damage' | 'heal', number>

/** What a hero did in a fight, against the most that one of its side did. */
export interface BattleStatis {
  heroData: HeroData
  pos: number
  done: Performance
  most: Performance
  /** Which of the two shows. */
  type: keyof Performance
}

/** What each hero of both sides did in a fight. */
export class BattleStatisMan extends PopupMan<'BattleStatis'> {
  static readonly getIns = single(() => new BattleStatisMan('BattleStatis'))

  show(play?: BattleScript) {
    if (play) return this.fill(play)
    GlobalConfig.reportError('normalError', '查看战斗统计时，没有剧本')
    Managers.noticeMan.showNotice('统计结果找不到了...')
  }

  protected override hears(): Hears {
    return { [BattleMsg.REPORT_DATA_REC]: ({ play }) => this.show(play) }
  }

  protected override taps(): Taps<'BattleStatis'> {
    return { btnSure: () => this.closeUI() }
  }

  protected override initUI() {
    this._ui.tabType.selectHandler = index => this.typeSelect(index)
  }

  private fill(play: BattleScript) {
    this.openUI()
    const { labNameA, labNameB, listA, listB, tabType } = this._ui
    labNameA.text = play.a.ms.profile.name
    labNameB.text = play.b.ms.profile.name
    listA.array = rowsOf(play, 'a')
    listB.array = rowsOf(play, 'b')
    // the bars grow anew, also on the tab that was chosen
    tabType.turnTo(0)
  }

  private typeSelect(index: number) {
    const type = (['damage', 'heal'] as const)[index],
      { listA, listB } = this._ui
    for (const list of [listA, listB]) list.array = (list.array ?? []).map(row => ({ ...row, type }))
  }
}

/** In the order in which they stand. A side that did nothing has no best hero. */
function rowsOf({ teamEnd, ...play }: BattleScript, side: 'a' | 'b'): BattleStatis[] {
  const { heros } = teamEnd[side],
    mostOf = (type: keyof Performance) => Math.max(1, ...heros.map(({ performance }) => performance[type])),
    most = { damage: mostOf('damage'), heal: mostOf('heal') }
  const rows = play[side].hs.map((record): BattleStatis => {
    const { pos, performance } = heros.find(({ idHex }) => idHex === record._idHex) ?? { pos: 0, performance: { damage: 0, heal: 0 } }
    return { heroData: new HeroData(record), pos, done: performance, most, type: 'damage' }
  })
  return rows.sort((a, b) => a.pos - b.pos)
}
