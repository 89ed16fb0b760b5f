import { EffectAnim } from './EffectAnim'

/** Effects beside the show itself. The clean-up ends them; so far no battle has any. */
export class BattleAuxAnim extends EffectAnim {}
