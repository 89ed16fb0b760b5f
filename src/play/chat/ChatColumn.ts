import type { Panel, Sprite } from '../../engine'
import type { ChatRecord } from '../../protocol'
import { ChatItem } from './ChatItem'

/** So many show at most: who reads the oldest ones keeps them for a while when the channel has dropped them. */
const LONGEST = 100

/** Messages below each other. Whoever looks at the last one goes on seeing the last one. */
export class ChatColumn {
  private items = new Map<ChatRecord, ChatItem>()
  private shown?: unknown

  constructor(
    private readonly panel: Panel,
    private readonly box: Sprite,
  ) {
    // opened again, it shows the last one
    box.on('undisplay', this, () => (this.shown = undefined))
  }

  get atEnd(): boolean {
    return this.panel.scroller.atEnd
  }

  /** @param whose changes with the channel or the conversation */
  show(whose: unknown, records: ChatRecord[], channel: number): void {
    const { box, panel } = this,
      stays = this.shown === whose && !this.atEnd
    this.shown = whose
    const old = this.items,
      { scroller } = panel,
      first = old.get(records.find(record => old.has(record))!),
      // how far below the first message that stays the player reads
      below = scroller.value - (first?.y ?? 0),
      all = stays && first ? [...new Set([...old.keys(), ...records])].slice(-LONGEST) : records
    this.items = new Map(all.map(record => [record, old.get(record) ?? this.add(record, channel)]))
    for (const [record, item] of old)
      if (this.items.has(record)) item.showHead()
      else item.dispose()
    let y = 0
    for (const item of this.items.values()) {
      item.y = y
      y += item.getShowHei()
    }
    box.height = y
    panel.refresh()
    const line = below + (first?.y ?? 0)
    if (!stays) this.toEnd()
    else if (line !== scroller.value) scroller.value = line
  }

  toEnd(): void {
    const { scroller } = this.panel
    scroller.value = scroller.max
  }

  private add(record: ChatRecord, channel: number): ChatItem {
    const item = this.box.addChild(new ChatItem())
    item.setInfo(record, channel)
    return item
  }
}
