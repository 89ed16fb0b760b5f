import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { RecruitData } from '../../recruit/RecruitData'
import { callOdds } from './callOdds'

/** The explanation texts about calls and about their odds. */
const RULES = 168,
  ODDS = 140
const GAP = 30

const heroOf = (id = 0) => TplMan.getTplInfo(TplName.HERO, id)

/** The rules of both calls, and how likely their hero is. Where one of them doesn't go on, the other stands in for it. */
export class EliteCallTipsMan extends PopupMan<'EliteCallTips'> {
  static readonly getIns = single(() => new EliteCallTipsMan('EliteCallTips'))
  protected override taps = () => ({})

  showDetail(): void {
    this.openUI()
  }

  protected override afterOpen() {
    const { uiPanel, contentBox, contentTip, glBox, gailvTip } = this._ui,
      chosen = Managers.eliteCallMan.getPickHeroData(),
      featured = Managers.limitEliteCallMan.getPickHeroData(),
      hero = heroOf((featured ?? chosen)?.heroId),
      { up, others } = callOdds(RecruitData.getRecruitGroupData(RecruitData.HEIGHT0), chosen ?? featured, id => heroOf(id)!.star),
      chances = [up, others[5], others[4], others[3]].map(chance => `${(100 * chance).toFixed(2)}%`),
      fill = (id: number, values: string[]) => StrUtil.str2Html(StrUtil.replaceDS(StrUtil.getExplainTipById(id), values), 2461)
    contentTip.innerHTML = fill(RULES, hero ? [hero.name] : [])
    gailvTip.innerHTML = fill(ODDS, chances)
    glBox.y = contentBox.y + contentTip.y + contentTip.textHeight + GAP
    uiPanel.refresh()
  }
}
