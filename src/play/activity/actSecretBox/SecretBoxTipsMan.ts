import { single } from '../../../frame/single'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { Managers } from '../../Managers'
import { rowsOf } from '../../offer/rows'
import { EventPopMan } from '../EventPopMan'

/** The explanation text, and the colour in which it is written. */
const RULES = 178,
  COLOR = 2461
const GAP = 15

/** The rules of the secret box, and which prizes of the round are still to be had. */
export class SecretBoxTipsMan extends EventPopMan<'SecretBoxTips'> {
  static readonly getIns = single(() => new SecretBoxTipsMan('SecretBoxTips'))

  protected override get event() {
    return Managers.actSecretBoxMan
  }

  showDetail(): void {
    this.openUI()
  }

  protected override initUI() {
    const { des, desBox } = this._ui
    des.innerHTML = StrUtil.str2Html(StrUtil.getExplainTipById(RULES), COLOR)
    desBox.height = des.y + des.textHeight + GAP
  }

  /** Equal prizes share a line, in the order in which the first of each stands in the table. */
  protected override fill() {
    const { uiPanel, prizeBox, prizeTitle, prizeList, desBox } = this._ui,
      { turn, round, actTpl } = Managers.actSecretBoxMan,
      ids = new Map<string, number[]>()
    for (const row of [...rowsOf('ACT_SECRET_PRIZE')].sort((a, b) => a.id - b.id))
      if (row.group === actTpl.prizeGroup && row.round === round) ids.set(row.rwd, [...(ids.get(row.rwd) ?? []), row.id])
    prizeTitle.text = `第${turn}轮奖励`
    prizeList.array = [...ids].map(([rwd, same]) => ({
      propData: ItemUtil.parseItemStr(rwd),
      times: same.length,
      get: same.filter(id => Managers.actSecretBoxMan.hasGotTid(id)).length,
    }))
    prizeBox.height = prizeList.y + prizeList.height
    desBox.y = prizeBox.y + prizeBox.height + GAP
    uiPanel.refresh()
  }
}
