/*
 * Offers three grades of strength for the next stage and shows what each gives up. `show` sets the
 * activity, from which trial and stage are looked up afresh in the store, so a redraw follows the
 * server. Choosing a grade sends nothing yet: it passes on to `Manhuang2Man`, which asks and
 * sends.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { Managers } from '../Managers'
import { Manhuang2Man } from './Manhuang2Man'
import { ReckLessTaskStore } from './ReckLessTaskStore'
import { stagesOf } from './trialRows'

/** Strengthens the heroes for the next stage, in three grades: each costs one reward more. */
export class Manhuang1Man extends PopupMan<'Manhuang1'> {
  static readonly getIns = single(() => new Manhuang1Man('Manhuang1'))
  private activeId = 0

  show(activeId: number): void {
    this.activeId = activeId
    this.openUI()
  }

  protected override taps(): Taps<'Manhuang1'> {
    return { btnOk1: () => this.choose(1), btnOk2: () => this.choose(2), btnOk3: () => this.choose(3) }
  }

  override draw() {
    const { trial, stage, _ui: ui } = this
    if (!trial || !stage) return this.closeUI()
    for (const grade of [1, 2, 3] as const) {
      ui[`propAdd${grade}`].text = `+${stage[`buff${grade}`]}%`
      ui[`list${grade}`].array = this.lostBy(grade)
      // `choose` makes the same test and answers such a grade with a notice.
      ui[`btnOk${grade}`].gray = grade <= trial.buff
    }
  }

  private get trial() {
    return ReckLessTaskStore.find(this.activeId)
  }

  private get stage() {
    const { trial } = this
    // `level` counts cleared stages, so the next one is a step higher. After the last there is
    // none, and `draw` closes.
    return trial && stagesOf(trial).find(({ level }) => level === trial.level + 1)
  }

  private lostBy(grade: number) {
    const { rwd1, rwd2, rwd3 } = this.stage!
    // Grade 2 gives `rwd1#rwd2`. `prizeOf` cuts off the same rewards, so both must change
    // together.
    return ItemUtil.splitStr2Arr([rwd1, rwd2, rwd3].slice(0, grade).join('#'))
  }

  private choose(grade: number) {
    if (grade <= this.trial!.buff) Managers.noticeMan.showNotice('已激活同档或更高档位的Buff')
    else Manhuang2Man.getIns().show(this.trial!, grade, this.lostBy(grade))
  }
}
