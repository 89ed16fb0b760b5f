import type { Sprite } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import type { BattleMan } from './BattleMan'

/** What the controls do that only testers see: any rate, a pause, a jump to any round. */
export function testButtons(ui: ScreenView<'Battle'>, man: BattleMan): [button: Sprite, press: () => void][] {
  const last = () => man.play?.roundList.length ?? 1,
    round = () => Number(ui.labGoRound.text),
    choose = (value: number) => (ui.labGoRound.text = Math.max(1, Math.min(value, last())))
  return [
    [ui.btnRate, () => setRate(Number(ui.inputRate.text), man)],
    [ui.btnPause, () => (man.pause = !man.pause)],
    [ui.btnTestSkip, () => man.skip()],
    [ui.btnMinRound, () => choose(1)],
    [ui.btnSubRound, () => choose(round() - 1)],
    [ui.btnAddRound, () => choose(round() + 1)],
    [ui.btnMaxRound, () => choose(last())],
    [ui.btnGoRound, () => man.goRound(round() - 1)],
  ]
}

/** With any other rate the fight would stand still. */
function setRate(rate: number, man: BattleMan) {
  if (rate > 0 && Number.isFinite(rate)) man.playRate = rate
}
