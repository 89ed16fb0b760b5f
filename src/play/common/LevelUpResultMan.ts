import { single } from '../../frame/single'
import type { Attr } from '../../frame/util/AttrType'
import { CelebrationMan } from './CelebrationMan'

interface ShowData {
  name: string
  levelBefore: number
  levelAfter: number
  attrList: (Attr & { nextValue: number })[]
}

/** From the panel's upper edge to the attributes, and what one of them takes. */
const TOP = 178,
  ATTRIBUTE = 46,
  MOST = 3
const BORDER = 30

/** Celebrates that something of the player's has reached a new level: an artifact or a totem. */
export class LevelUpResultMan extends CelebrationMan<'Upgrad', ShowData> {
  static readonly getIns = single(() => new LevelUpResultMan('Upgrad'))

  /** What to show; each attribute has its values before and after. */
  static getShowData(name: string, levelBefore: number, levelAfter: number, attrList: ShowData['attrList']): ShowData {
    return { name, levelBefore, levelAfter, attrList }
  }

  openUpUi(showData: ShowData): void {
    this.celebrate(showData)
  }

  protected override fill({ name, levelBefore, levelAfter, attrList }: ShowData) {
    const { _ui: ui } = this
    ui.title.text = name
    ui.preLevel.text = `${levelBefore}级`
    ui.curLevel.text = `${levelAfter}级`
    ui.listAttr.array = attrList
    ui.height = TOP + Math.min(MOST, attrList.length) * ATTRIBUTE + BORDER
  }
}
