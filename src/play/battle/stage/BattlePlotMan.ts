import { answer, type Callback } from '../../../engine'
import { BaseMan } from '../../../frame/BaseMan'
import { single } from '../../../frame/single'

/** What somebody says, and his picture among the common ones. */
export interface PlotLine {
  pic: string
  content: string
}

/** Tells a story over a fight, line by line; taps lead on. */
export class BattlePlotMan extends BaseMan<'Plot'> {
  static readonly getIns = single(() => new BattlePlotMan('Plot'))
  /** What is still to be said, and who waits for the end of it. */
  private lines: PlotLine[] = []
  private onEnd?: Callback
  protected override taps = () => ({})

  /** Ends the story with its fight; nobody is told. */
  static insCloseUI(): void {
    BattlePlotMan.getIns().closeUI()
  }

  showPlot(lines: PlotLine[], onEnd: Callback): void {
    this.lines = lines.slice()
    this.onEnd = onEnd
    this.openUI()
    this.sayNext()
  }

  protected override initUI() {
    this.setLayer(1)
  }

  protected override afterClose() {
    this.lines = []
    this.onEnd = undefined
  }

  protected override onClick() {
    this.sayNext()
  }

  private sayNext() {
    const line = this.lines.shift(),
      { onEnd } = this
    if (line) {
      this._ui.imgPic.skin = `common/${line.pic}.png`
      this._ui.labContent.text = line.content
      return
    }
    this.closeUI()
    answer(onEnd)
  }
}
