import type { Button, List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { ink, papers } from '../../ui/pieces'
import { BaseCell } from './BaseCell'

/** Something that is asked for a reward. */
export interface Quest {
  name?: string
  desc: string
  /** How far it is, of how much. */
  now: number
  of: number
  /** An item string. */
  rewards: string
  /** On its way (0), its reward waits (1), or taken (2); as chests have it. */
  state: 0 | 1 | 2
  /** The words on a grey button, where nothing leads on and nothing can be taken yet. */
  closed?: string
  /** Takes the reward, or leads to where the task is done. */
  press?: () => unknown
}

/** The row `quest` of the layouts. The row whose reward waits is gold, and one that is over pale. */
export class QuestCell extends BaseCell<Quest> {
  /** What the layout has written on the button that takes the reward. */
  private caption = ''

  override built(): void {
    this.caption = this.part<Button>('btnGet')?.label ?? ''
    for (const button of ['btnGet', 'btnGo']) this.part(button)?.on('click', this, () => this.dataSource.press?.())
  }

  protected override fill({ name = '', desc, now, of, rewards, state, closed }: Quest): void {
    this.set('paper', { skin: papers[state] })
    this.set('taskName', { text: name })
    this.set('labDesc', { text: desc })
    this.set('labNum', { text: `${StrUtil.num2Str(Math.min(now, of))}/${StrUtil.num2Str(of)}`, color: now < of ? ink.accent : ink.enough })
    this.showRewards(ItemUtil.splitStr2Arr(rewards))
    this.set('btnGo', { visible: state === 0 && !closed })
    this.set('btnGet', { visible: state === 1 || !!closed, gray: !!closed, label: closed ?? this.caption })
    this.set('imgGot', { visible: state === 2 })
  }

  protected showRewards(rewards: Item[]): void {
    this.part<List>('listRwd')!.array = rewards
  }
}
