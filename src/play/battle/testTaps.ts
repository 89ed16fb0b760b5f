import type { ScreenView } from '../../frame/BaseMan'
import type { BattleMan } from './BattleMan'

/** What the controls do that only testers see: any rate, a pause, a jump to any round. */
export function testTaps(ui: ScreenView<'Battle'>, man: BattleMan) {
  const last = () => man.play?.roundList.length ?? 1,
    round = () => Number(ui.labGoRound.text),
    choose = (value: number) => (ui.labGoRound.text = Math.max(1, Math.min(value, last())))
  return {
    btnRate: () => setRate(Number(ui.inputRate.text), man),
    btnPause: () => (man.pause = !man.pause),
    btnTestSkip: () => man.skip(),
    btnMinRound: () => choose(1),
    btnSubRound: () => choose(round() - 1),
    btnAddRound: () => choose(round() + 1),
    btnMaxRound: () => choose(last()),
    btnGoRound: () => man.goRound(round() - 1),
  }
}

/** With any other rate the fight would stand still. */
function setRate(rate: number, man: BattleMan) {
  if (rate > 0 && Number.isFinite(rate)) man.playRate = rate
}
