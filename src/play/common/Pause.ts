import { TimeUtil } from '../../frame/util/TimeUtil'
import { Managers } from '../Managers'

/** Between two times that the player does something which costs nothing, such as a refresh. */
export class Pause {
  private last = 0

  constructor(private readonly ms: number) {}

  /** Answers whether it may happen now, and counts that; if not, says how long the player has to wait. */
  isOver(): boolean {
    const now = TimeUtil.getTimeStamp(),
      gone = now - this.last
    if (gone > 0 && gone < this.ms) {
      Managers.noticeMan.showNotice(`你点击过于频繁，${Math.ceil(this.ms / 1000) - Math.floor(gone / 1000)}s再试！`)
      return false
    }
    this.last = now
    return true
  }
}
