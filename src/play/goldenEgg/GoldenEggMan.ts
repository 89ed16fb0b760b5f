import { clock, easeOut } from '../../engine'
import type { Hears, Taps } from '../../frame/BaseMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { GoldenEggMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { run } from '../activity/run'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { findRow, rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { GoldenEggBuyMan } from './GoldenEggBuyMan'
import { GoldenEggTipsMan } from './GoldenEggTipsMan'

/** So many prizes are shown before anything is won. */
const EXAMPLES = 4
/** Ms in which the egg shakes, and then lies open; degrees that it leans. */
const SHAKE = 500,
  CRACKED = 350,
  LEAN = 12
/** One egg, and ten. */
const ONE = 1,
  TEN = 2

/** Golden eggs to smash. */
export class GoldenEggMan extends event('GoldenEgg', {
  funcId: FuncId.GOLDEN_EGG,
  dots: [DotId.GOLDENEGG_ENTER],
  button: TopBtnId.GOLDENEGG,
  popup: true,
  data: GoldenEggMsg.DATA_REC,
  read: run('GOLDENEGG_BASE'),
}) {
  /** What was in the eggs, until it is shown. */
  private won: string[] = []
  private began = 0

  /** The chances that can still be bought today. */
  get buyTimes(): number {
    const { tpl, bought } = this.srvData!
    return Math.max(0, tpl.buyTimes - bought)
  }

  protected override hears(): Hears {
    return { ...super.hears(), [GoldenEggMsg.EGG_REC]: ({ rwds }) => this.open(rwds) }
  }

  protected override taps(): Taps<'GoldenEgg'> {
    return {
      btnTips: () => GoldenEggTipsMan.getIns().openUI(),
      btnAdd: () => GoldenEggBuyMan.getIns().show(),
      btnOne: () => this.smash(ONE),
      btnTen: () => this.smash(TEN),
    }
  }

  protected override get ready(): boolean {
    return this.srvData!.times > 0
  }

  protected override initUI() {
    super.initUI()
    const rarest = [...rowsOf('GOLDENEGG_PRIZE')].sort((a, b) => a.power - b.power).slice(0, EXAMPLES)
    this._ui.previewList.array = rarest.flatMap(({ rwd }) => ItemUtil.splitStr2Arr(rwd))
  }

  protected override afterClose() {
    this.showWon()
  }

  override draw() {
    const { rmbLab, m1Lab, eggTimesLab, btnAdd } = this._ui,
      { rmb, m1, times } = this.srvData!
    rmbLab.text = `${rmb}元`
    m1Lab.text = `${m1}元宝`
    eggTimesLab.text = `${times}`
    btnAdd.visible = this.buyTimes > 0
  }

  private smash(type: typeof ONE | typeof TEN) {
    if (this.won.length) return
    // a chance that was just bought may be enough: the server knows
    if (this.srvData!.times < findRow('GOLDENEGG_TYPE', type)!.times && !this.isUnderWay(GoldenEggMsg.BUY_REQ)) {
      Managers.noticeMan.showNotice('砸蛋次数不足')
      if (this.buyTimes) GoldenEggBuyMan.getIns().show()
    } else this.sendAlone(GoldenEggMsg.EGG_REQ, { type })
  }

  /** The egg shakes and cracks before it shows what was in it. */
  private open(rwds: string[]) {
    this.won = [...this.won, ...rwds]
    if (!this.isOpen) return this.showWon()
    this.began = clock.now
    clock.everyFrame(this, this.shake)
    clock.once(SHAKE, this, this.crack)
  }

  private shake() {
    this._ui.eggImg.rotation = LEAN * Math.sin(((clock.now - this.began) / SHAKE) * Math.PI * 6)
  }

  private crack() {
    const { eggImg } = this._ui
    clock.clear(this, this.shake)
    eggImg.apply({ rotation: 0, skin: 'img/Activity/eggCracked.png', zoom: 1.15 })
    clock.tween(eggImg, { zoom: 1 }, CRACKED, undefined, easeOut)
    clock.once(CRACKED, this, this.showWon)
  }

  /** At once, when the player doesn't wait for it. */
  private showWon() {
    const { won } = this
    if (!won.length) return
    for (const step of [this.shake, this.crack, this.showWon]) clock.clear(this, step)
    this._ui?.eggImg.apply({ rotation: 0, skin: 'img/Activity/egg.png' })
    this.won = []
    Managers.comRwdMan.show(ItemUtil.splitStr2Arr(won.join('#')))
  }
}
