import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { rowsOf } from '../offer/rows'
import { ratesOf } from '../recruit/odds'

/** The explanation text. */
const RULES = 1581
const GAP = 12,
  BORDER = 14

/** The rules of the golden eggs, and how likely each prize is. */
export class GoldenEggTipsMan extends PopupMan<'GoldenEggTips'> {
  static readonly getIns = single(() => new GoldenEggTipsMan('GoldenEggTips'))
  protected override taps = () => ({})

  protected override initUI() {
    const { uiPanel, contentTip, glBox, listBackImg, chanceList } = this._ui,
      // the likeliest takes what rounding leaves, so that all add up to 100 %
      prizes = [...rowsOf('GOLDENEGG_PRIZE')].sort((a, b) => b.power - a.power)
    contentTip.innerHTML = StrUtil.getHtmlExplainTipById(RULES)
    chanceList.array = ratesOf([{ power: 1, heroArr: prizes }], 2)[0].heroArr.reverse()
    glBox.y = contentTip.y + contentTip.height + GAP
    listBackImg.height = chanceList.height + 2 * BORDER
    uiPanel.refresh()
  }
}
