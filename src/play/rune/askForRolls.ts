import type { OwnRune } from '../../frame/data/RuneBag'
import { MsgBoxMan } from '../common/MsgBoxMan'

/** Asks before runes are used up, or become others, while a roll that was paid for waits to be saved. */
export function askForRolls(runes: OwnRune[], act: () => unknown): void {
  MsgBoxMan.askFirst(() => runes.some(({ temp }) => temp) && '所选玺印有尚未保存的重铸结果，继续后将会丢失，是否继续？', act)
}
