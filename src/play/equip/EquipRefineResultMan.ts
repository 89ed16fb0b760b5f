import { PopupMan } from '../../frame/PopupMan'
import { ListEffectType } from '../../frame/def/ListEffectType'
import { SoundMan } from '../../frame/SoundMan'
import { single } from '../../frame/single'
import { EquipParser } from '../../frame/util/EquipParser'
import type { EquipRecord } from '../../protocol'
import { EffectUtil } from '../common/EffectUtil'

/** The titles of an appraisal, a recast and a mark. */
const titles = ['jdwc', 'czwc', 'tywc']
const ACROSS = 4,
  ROWS = 3,
  ROW = 165,
  BORDER = 65

/** Shows the pieces that have come out of an appraisal, a recast or a mark. */
export class EquipRefineResultMan extends PopupMan<'EquipRefineResult'> {
  static readonly getIns = single(() => new EquipRefineResultMan('EquipRefineResult'))
  protected override taps = () => ({})

  /** `kind`: 0 an appraisal, which shows marked pieces first, 1 a recast, 2 a mark. */
  show(list: EquipRecord[], kind: number): void {
    const pieces = list.map(piece => EquipParser.parseData({ ...piece })),
      rank = ({ campMark }: EquipRecord) => campMark || Infinity
    if (kind === 0) pieces.sort((a, b) => (rank(a) === rank(b) ? 0 : rank(a) - rank(b)))
    this.openUI()
    SoundMan.playSound('se_gift.wav')
    const { imgTitle, listRwd } = this._ui,
      rows = Math.min(ROWS, Math.ceil(pieces.length / ACROSS))
    imgTitle.skin = `img/Refine/${titles[kind] ?? titles[2]}.png`
    listRwd.apply({ repeatX: Math.min(ACROSS, pieces.length), repeatY: rows })
    this._ui.height = rows * ROW + BORDER
    listRwd.showEffect(this, this.flash, 15, 3, 5, ListEffectType.SCALE)
    listRwd.array = pieces
    listRwd.scrollTo(0)
  }

  /** Light on the marked ones. */
  private flash() {
    const { listRwd } = this._ui
    for (const [i, piece] of listRwd.array!.entries()) {
      const cell = 'campMark' in piece && piece.campMark ? listRwd.getCell(i) : null
      if (cell) EffectUtil.showEffect('shouhun/shouhundianji', cell, 30, 30).scale(0.3)
    }
  }
}
