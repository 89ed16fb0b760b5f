/*
 * Shows which servers play together with the player's own. On opening it either shows the own
 * server alone or asks for the members, and the answer builds the rows that KuaFu2Cell draws. The
 * links between rows are effects that lie outside the list, so they are kept in step with its
 * length and its scrolling by hand.
 */
import { UIEffect } from '../../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { type Bodies, CrossSrvMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import type { Pair } from './KuaFu2Cell'

const RULES = 160
const LINK = 'kuafu/kuafulianxian'
/** The height of a row. */
const ROW = 260

/** The servers that play together with the player's own. */
export class KuaFu2Man extends BaseMan<'KuaFu2'> {
  /**
   * One fewer than there are rows; the link at index i stands at ROW * (i + 1). They are kept from
   * one answer to the next.
   */
  private readonly links: UIEffect[] = []

  constructor() {
    super('KuaFu2')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.CORSSSER_ENTER)
  }

  protected override hears(): Hears {
    // An answer that comes after the screen has closed, or without a list, is dropped.
    return { [CrossSrvMsg.CROSSSRV_MEM_REC]: ({ memberList }) => this.isOpen && memberList && this.showServers(memberList) }
  }

  protected override taps(): Taps<'KuaFu2'> {
    return {
      btnTip: () => ExplainTipsMan.showById(RULES),
      btnRank: () => Managers.rankMan.openTabIndex(1),
      ttzbBtn: () => {
        const { skyBattleMan } = Managers
        skyBattleMan.openUI()
        // The ladder may refuse to open, for instance at too low a level; then the player stays
        // here.
        if (skyBattleMan.isOpen) this.closeUI()
      },
    }
  }

  protected override initUI() {
    const { listSrv, boxSrvEffectIn, ttzbBtn, xmzBtn, kfjjcBtn } = this._ui
    this.setLayer(0, 1, 0, 2)
    Managers.funcMan.regFuncImg(FuncId.SKYBATTLE, ttzbBtn)
    for (const button of [xmzBtn, kfjjcBtn]) button.disabled = true
    // Moves the links against the scroll value: at 260, one row down, they stand at -260.
    listSrv.scroller.on('scroll', this, () => (boxSrvEffectIn.y = -listSrv.scroller.value))
  }

  protected override afterOpen() {
    const { kfDownTitle, kfDownDest, boxSrv, boxSingle, singleSrvNameLab, singleLevelLab } = this._ui,
      { crossSrv, zoneName } = this.data
    kfDownTitle.text = '当前跨服玩法'
    kfDownDest.text = '跨服时空每隔一段时间会重组'
    // Stays hidden until the members arrive, so an earlier group isn't shown meanwhile.
    boxSrv.visible = false
    boxSingle.visible = !crossSrv.enabled
    singleSrvNameLab.text = zoneName
    singleLevelLab.text = `世界等级${crossSrv.worldLevel}级`
    if (crossSrv.enabled) this.sendMsg(CrossSrvMsg.CROSSSRV_MEM_REQ)
  }

  /** Two in a row, the first at the right, and a link from each row to the next. */
  private showServers(members: Bodies['20000.4']['memberList']) {
    const { boxSrv, listSrv, boxSrvEffectIn } = this._ui,
      { links } = this,
      pairs: Pair[] = []
    // With an odd count the last read goes past the end and gives undefined: five servers make
    // three pairs, the last without a left one.
    for (let i = 0; i < members.length; i += 2) pairs.push({ right: members[i], left: members[i + 1] })
    boxSrv.visible = true
    listSrv.array = pairs
    // Adds only what is missing. The place is worked out before the push, so the first link stands
    // at 260 and the second at 520.
    while (links.length < pairs.length - 1) {
      const link = boxSrvEffectIn.addChild(new UIEffect(LINK, true))
      link.apply({ x: 259, y: ROW * (links.length + 1), scaleX: 1.5, rotation: 45 })
      links.push(link)
    }
    // Cuts the surplus out of the array and disposes of it. Without the maximum, an empty group
    // would give splice(-1), which takes only the last link and leaves the others.
    for (const link of links.splice(Math.max(0, pairs.length - 1))) link.dispose()
  }
}
