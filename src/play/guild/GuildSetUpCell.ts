import { GUILD_LEVELS } from '../../protocol'
import { BaseCell } from '../common/BaseCell'

interface Choice {
  options: readonly string[]
  index: number
}

/** Chooses one of a few things by the arrows beside it, which stop at the ends. */
export class GuildSetUpCell extends BaseCell<Choice> {
  /** Which one is chosen. */
  index = 0

  override built(): void {
    this.part('btnSub')?.on('click', this, () => this.choose(this.index - 1))
    this.part('btnAdd')?.on('click', this, () => this.choose(this.index + 1))
  }

  protected override fill({ index }: Choice): void {
    this.choose(index)
  }

  private choose(index: number) {
    const { options } = this.dataSource
    this.index = index
    this.set('value', { text: options[index] })
    this.set('btnSub', { disabled: index === 0 })
    this.set('btnAdd', { disabled: index === options.length - 1 })
  }
}

interface JoinRules {
  verify: boolean
  levelRequired: number
}

/** What a guild asks of those who want to join, on two such steppers. */
export const joinRules = {
  show(verifyBox: GuildSetUpCell, levelBox: GuildSetUpCell, { verify, levelRequired }: JoinRules): void {
    verifyBox.dataSource = { options: ['需要验证', '无需验证'], index: verify ? 0 : 1 }
    levelBox.dataSource = { options: GUILD_LEVELS.map(level => `${level}级`), index: Math.max(0, GUILD_LEVELS.indexOf(levelRequired)) }
  },

  read: (verifyBox: GuildSetUpCell, levelBox: GuildSetUpCell): JoinRules => ({
    verify: verifyBox.index === 0,
    levelRequired: GUILD_LEVELS[levelBox.index],
  }),
}
