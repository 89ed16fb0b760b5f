/*
 * Explains the draws in a popup: initUI fills in the two texts and works out the percentage of
 * each group of heroes, and the detail buttons open RecruitRewardMan for their kind of draw.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { RecruitData } from './RecruitData'
import { RecruitRewardMan } from './RecruitRewardMan'

const { BASIC0, FRIEND0, HEIGHT0, POINTS } = RecruitData
/** The explanation texts about odds, and about what else there is to know. */
const ODDS = 701,
  NOTES = 702

/** How likely a hero of so many stars is, by the kinds of draws. */
export class RecruitRuleMan extends PopupMan<'RecruitRule'> {
  static readonly getIns = single(() => new RecruitRuleMan('RecruitRule'))

  protected override taps(): Taps<'RecruitRule'> {
    // Gives back a handler, so nothing opens before the tap.
    const preview = (type: number) => () => RecruitRewardMan.getIns().show(type)
    return {
      btnBasicDetail: preview(BASIC0),
      btnFriendDetail: preview(FRIEND0),
      btnHightDetail: preview(HEIGHT0),
      btnPointsDetail: preview(POINTS),
    }
  }

  protected override initUI() {
    const { _ui: ui } = this
    ui.gaiLvTip.innerHTML = StrUtil.getHtmlExplainTipById(ODDS)
    ui.specialTip.innerHTML = StrUtil.getHtmlExplainTipById(NOTES)
    // Labels are matched to groupArr by index, so each group needs a label at its own place, in
    // the same order as in the data.
    for (const [type, labels] of [
      [BASIC0, [ui.basicGaiLv0, ui.basicGaiLv1, ui.basicGaiLv2, ui.basicGaiLv3, ui.basicGaiLv4]],
      [FRIEND0, [ui.friendGaiLv0, ui.friendGaiLv1, ui.friendGaiLv2, ui.friendGaiLv3]],
      [HEIGHT0, [ui.hightGaiLv0, ui.hightGaiLv1, ui.hightGaiLv2]],
      [POINTS, [ui.pointGaiLv0]],
    ] as const) {
      const { groupArr, allPower } = RecruitData.getRecruitGroupData(type)
      // A power of 125 out of 10000 gives 1.25%. Number drops trailing zeros, so 5.00 is shown as
      // 5%.
      for (const [i, { power }] of groupArr.entries()) labels[i].text = `${Number(((100 * power) / allPower).toFixed(2))}%`
    }
  }
}
