import { type Sprite, stage } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { GridFactory } from './grid/GridFactory'

/** What the tip keeps free at the screen's edges, and between itself and the reward. */
const GAP = 8

/** Names a reward that the player has tapped, right above it. The next tap takes it away. */
export class PreviewRwdTipMan extends BaseMan<'PreviewRwdTip'> {
  static readonly getIns = single(() => new PreviewRwdTipMan('PreviewRwdTip'))
  protected override taps = () => ({})

  show(item: Item, reward: Sprite): void {
    this.openUI()
    const { _ui: ui } = this,
      { x, y } = ui.parent!.stageToLocal(...middleTop(reward))
    GridFactory.addItemGrid({ ...item, num: 0 }, ui.propGrid).mouseEnabled = false
    ui.labName.text = item.baseTpl?.name
    ui.pos(Math.min(Math.max(GAP, x - ui.width / 2), ui.parent!.width - ui.width - GAP), y - ui.height - GAP)
  }

  protected override initUI() {
    this.setLayer(1)
    this._ui.mouseEnabled = false
  }

  protected override afterOpen() {
    stage.on('press', this, this.closeUI)
  }

  protected override afterClose() {
    stage.off('press', this, this.closeUI)
  }
}

function middleTop(sprite: Sprite): [number, number] {
  const { x, y } = sprite.localToStage(sprite.width / 2, 0)
  return [x, y]
}
