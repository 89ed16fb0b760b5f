/*
 * Lets the player use a healing cell once, with a question first if it would be wasted. Opening
 * fills the popup and notes who is hurt or fallen; later draws only check whether the cell is
 * still unused. The tap on the button weighs those notes and sends the action either at once or
 * after a confirmation.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { ColorDef } from '../../../frame/def/ColorDef'
import { single } from '../../../frame/single'
import { StrUtil } from '../../../frame/util/StrUtil'
import { type PalaceCell, PalaceCellType } from '../../../protocol'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { isFallen } from '../../trial/GuestPositionMan'

const green = (text: string) => StrUtil.getHtmlByColor(text, ColorDef.PALACE_CURE_NUM_GREEN)
/**
 * Picture and texts by cell type. A further type of healing cell needs an entry here, or its
 * button does nothing.
 */
const looks = {
  [PalaceCellType.SPRING]: {
    picture: 'cure',
    name: '灵泉',
    text: `浸泡泉水可使所有存活的英雄恢复${green('30%')}的生命值，泉水仅可使用一次。`,
    button: '使用',
    question: '当前所有非阵亡英雄均满血，使用灵泉将不会有效果，是否继续？',
  },
  [PalaceCellType.TEMPLE]: {
    picture: 'resurrect',
    name: '复活圣殿',
    text: `随机复活一位已阵亡的英雄并回复其${green('70%')}的血量；若无阵亡英雄则回复血量最低英雄${green('100%')}的生命（包括雇佣英雄）。`,
    button: '复活',
    question: '当前没有阵亡英雄，使用复活神殿将不会有效果，是否继续？',
  },
}

/** A spring, or a temple. It shows the team as it was when the popup opened. */
export class PalaceCureMan extends PopupMan<'PalaceCure'> {
  static readonly getIns = single(() => new PalaceCureMan('PalaceCure'))
  private cellData!: PalaceCell
  private isHasDeadHero = false
  private isHasBloodHero = false

  /** @param _level the floor */
  show(_level: number, cellData: PalaceCell): void {
    this.cellData = cellData
    this.openUI()
  }

  protected override taps(): Taps<'PalaceCure'> {
    return { btnFuHuo: () => this.use() }
  }

  /** Nobody can use it twice. */
  override draw() {
    const { x, state } = this.cellData
    // Compares with the state at opening. If the run is gone, the left side is undefined and the
    // popup closes too.
    if (Managers.palaceMan.run?.cells[x].state !== state) this.closeUI()
  }

  protected override afterOpen() {
    const { _ui: ui, look } = this,
      heroes = Managers.palaceMan.heroes('spring')
    ui.list.array = heroes
    this.isHasDeadHero = heroes.some(isFallen)
    // A missing share counts as full health. 0.4 is wounded, while 0 and 1 are not: a spring helps
    // neither the fallen nor the unhurt.
    this.isHasBloodHero = heroes.some(({ hpExtend = 1 }) => hpExtend > 0 && hpExtend < 1)
    if (!look) return
    ui.typeImage.skin = `img/Palace/${look.picture}.png`
    ui.tileName.text = ui.downTitleName.text = look.name
    ui.htmlText.innerHTML = look.text
    ui.btnFuHuo.label = look.button
  }

  private get look() {
    // The cast adds undefined, since a cell can be of a type that the table lacks.
    return looks[this.cellData.type as keyof typeof looks] as (typeof looks)[keyof typeof looks] | undefined
  }

  /** Asks first where it would help nobody. */
  private use() {
    const { look, cellData } = this,
      helps = cellData.type === PalaceCellType.SPRING ? this.isHasBloodHero : this.isHasDeadHero
    const go = () => {
      Managers.palaceMan.callAction(this.uiClass!, cellData.x, -1)
      this.closeUI()
    }
    if (!look) return
    // The question is a function, so it is worked out when asked for, and gives false once this
    // popup has closed.
    if (helps) go()
    else MsgBoxMan.confirm(() => this.isOpen && look.question, go)
  }
}
