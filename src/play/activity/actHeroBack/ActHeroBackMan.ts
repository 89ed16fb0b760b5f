import type { Taps } from '../../../frame/BaseMan'
import { ActHeroBackMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import type { Row } from '../../../protocol/tables'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import { findRow, rowsOf } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { Heroback2 } from '../../sacrifice/Heroback2'
import { HeroFall } from '../../sacrifice/HeroFall'
import { event } from '../event'
import { run } from '../run'

/** The explanation text. */
const RULES = 1531
/** The tab of the sacrifice on which heroes fall back at any time. */
const ALWAYS = 3

/** Heroes fall back to five stars, and all that raised them returns. */
export class ActHeroBackMan extends event('ActHeroback', {
  funcId: FuncId.LIMIT_BACK,
  dots: [DotId.ACT_HEROBACK, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1060.png',
  data: ActHeroBackMsg.DATA_REC,
  read: run('ACT_HEROBACK_BASE'),
}) {
  private fall!: HeroFall

  /** The row of the run, if one goes on. */
  get actTpl(): Row<'ACT_HEROBACK_BASE'> | undefined {
    return this.actOpen ? this.srvData!.tpl : undefined
  }

  /** What it costs to let a hero fall, by his stars; the least while there is none. */
  getHeroBackCost(heroIdHex: string): string {
    const star = this.data.bag.hero.getItem(heroIdHex)?.baseTpl.star
    return (star ? findRow('ACT_HEROBACK_TYPE', star) : rowsOf('ACT_HEROBACK_TYPE')[0])?.cost ?? ''
  }

  protected override taps(): Taps<'ActHeroback'> {
    const choose = () => this.fall.choose()
    return {
      btnTip: () => ExplainTipsMan.showById(RULES),
      btnAddHero: choose,
      boxHeroClick: choose,
      btnStarList0: choose,
      btnStarList1: choose,
      btnBackTo: () => this.fall.goBack(),
      btnPropAdd: () => Managers.heroBackShopMan.openUI(),
      btnHeroBack: () => Managers.sacrificeMan.openByType(ALWAYS),
    }
  }

  override draw() {
    this.fall.show()
  }

  protected override initUI() {
    const { _ui: ui } = this
    super.initUI()
    this.fall = new HeroFall(
      {
        stage: { boxModel: ui.boxModel, imgCamp: ui.imgCamp, labName: ui.labHeroName, boxStar: ui.btnStarList0 },
        stars: ui.btnStarList1,
        levels: [ui.labHeroLavel0, ui.labHeroLavel1],
        add: ui.btnAddHero,
        ofHero: [ui.boxHeroDetail],
        returns: ui.listProp,
        cost: ui.boxMoneyBox,
        more: ui.moveTipImg,
      },
      1,
    )
  }

  /** Nobody chooses a hero any more. */
  protected override afterClose() {
    Heroback2.getIns().closeUI()
  }

  protected override get ready(): boolean {
    return false
  }
}
