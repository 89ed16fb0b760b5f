/*
 * Fills the role panel with a gender and a drawn name, which the player may change before sending
 * both. The chosen gender is shared state: it filters the given names drawn and goes out with the
 * request. Sending doesn't close the panel; only the command that reports the new role does.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { MathUtil } from '../../frame/util/MathUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { MasterMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { holdBack } from '../common/holdBack'
import { Managers } from '../Managers'

const MALE = 0,
  FEMALE = 1
/** How often a drawn name is put together from a surname and a given name. */
const COMPOSED = 0.9

/** Lets a new player choose a gender and a name. */
export class CreateRoleMan extends BaseMan<'CreateRole'> {
  static readonly getIns = single(() => new CreateRoleMan('CreateRole'))
  /**
   * Equals neither gender, so the first choice gets past the check for an unchanged one and places
   * the mark.
   */
  private _sex = -1

  protected override hears(): Hears {
    return { [GameCmd.CREATE_MASATER_SUCC]: () => this.closeUI() }
  }

  protected override initUI() {
    this.setLayer(2, 2, 2)
    // The gender must be set before a name is drawn, since given names are filtered by it.
    this.chooseSex(MALE)
    this.drawName()
  }

  /** Whoever taps on through the story doesn't take the first name that comes. */
  protected override afterOpen() {
    holdBack(this._ui.btnSubmit, '确定', 1)
  }

  protected override taps(): Taps<'CreateRole'> {
    return {
      btnSubmit: () => this.submit(this._ui.inputName.text),
      btnDice: () => this.drawName(),
      boxMale: () => this.chooseSex(MALE),
      boxFemale: () => this.chooseSex(FEMALE),
    }
  }

  private chooseSex(sex: number) {
    // A change of gender leaves the name alone, so one the player typed isn't lost.
    if (sex === this._sex) return
    this._sex = sex
    const { boxMale, boxFemale, imgSelect } = this._ui
    ;(sex === MALE ? boxMale : boxFemale).addChild(imgSelect)
  }

  /**
   * A draw of 0.89 composes a name and 0.9 takes a complete one, unless the table has no second
   * row to take.
   */
  private drawName() {
    // the first complete name is never drawn
    const [, ...whole] = contentsOf(TplName.WHOLE_NAME),
      isComposed = Math.random() < COMPOSED || !whole.length
    this._ui.inputName.text = isComposed
      ? draw(contentsOf(TplName.SURNAME)) + draw(contentsOf(TplName.NAME, { sex: this._sex }))
      : draw(whole)
  }

  private submit(name: string) {
    const refusal = StrUtil.getNameRefusal(name)
    if (refusal) Managers.noticeMan.showNotice(refusal)
    else this.sendAlone(MasterMsg.CREATE_MASTER_REQ, { name, gender: this._sex })
  }
}

type NameTable = typeof TplName.SURNAME | typeof TplName.NAME | typeof TplName.WHOLE_NAME
/**
 * A table without matching rows gives an empty list, which draws as an empty name.
 */
const contentsOf = (table: NameTable, filter?: { sex: number }): string[] =>
  (TplMan.getTplInfo(table as typeof TplName.NAME, null, filter) ?? []).map(({ content }) => content)

const draw = (names: string[]): string => names[MathUtil.randomInt(0, names.length - 1)] ?? ''
