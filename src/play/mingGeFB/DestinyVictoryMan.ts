/*
 * Shows a won mission with its three condition lines, its rewards and the stars that this fight
 * added. The conditions met now are compared with those met before: old stars are lit at once,
 * while new ones start dark and are lit later by a timer. The timers belong to the condition
 * lines, so closing the screen can clear them line by line.
 */
import { clock, type HtmlText, type Image, type Sprite } from '../../engine'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { BattleScript, Bodies } from '../../protocol'
import { TplName } from '../../protocol/tables'
import type { ResultCallback } from '../battle/FightResultMan'
import { VictoryMan } from '../battle/VictoryMan'
import { EffectUtil } from '../common/EffectUtil'
import { challengesOf, starSkin } from './challenges'

/** New stars fall one after another, in ms, from so near the eye. */
const FIRST = 700,
  NEXT = 350,
  FALL = 250,
  NEAR = 3

/** A mission that was won, with the conditions that this fight has met. */
export class DestinyVictoryMan extends VictoryMan<'DestinyVictory'> {
  static readonly getIns = single(() => new DestinyVictoryMan('DestinyVictory'))

  /** @param before the conditions that earlier fights had met */
  show({ funcId, reward, met }: Bodies['26.4'], play: BattleScript, before: boolean[], callback: ResultCallback): void {
    this.begin(funcId, play, callback)
    const { _ui: ui } = this,
      mission = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, play.story?.combat ?? 0),
      texts = mission ? challengesOf(mission, StrUtil.ON_DARK) : []
    // With two new stars the first falls after 700 ms and the second after 1050; old and unmet
    // conditions take up no time.
    let wait = FIRST
    for (const i of [0, 1, 2] as const) {
      const line = ui[`battleChal${i}`],
        isNew = met[i] && !before[i]
      line.getChildByName<HtmlText>('desc')!.innerHTML = texts[i] ?? ''
      line.getChildByName<Image>('star')!.skin = starSkin(met[i] && !isNew)
      if (!isNew) continue
      clock.once(wait, line, () => light(line))
      wait += NEXT
    }
    ui.listRwd.array = reward.items
    ui.listRwd.scrollTo(0)
    this.celebrate([ui.boxWin1, ui.boxWin2, ui.boxWin3, ui.boxWin4])
  }

  /**
   * Timers still waiting would otherwise light stars on a closed screen, or on one shown again for
   * the next victory.
   */
  protected override afterClose() {
    for (const i of [0, 1, 2] as const) clock.clearAll(this._ui[`battleChal${i}`])
    super.afterClose()
  }
}

function light(line: Sprite) {
  const star = line.getChildByName<Image>('star')!
  star.skin = starSkin(true)
  star.zoom = NEAR
  clock.tween<Image>(star, { zoom: 1 }, FALL, () =>
    EffectUtil.showEffect('shouhun/shouhundianji', line.getChildByName('boxEff')!, 0, 0).scale(0.4),
  )
}
