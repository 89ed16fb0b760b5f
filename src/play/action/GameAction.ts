import type { BaseMan } from '../../frame/BaseMan'
import type { Screen } from '../../frame/Screens'
import type { TabContainerMan } from '../../frame/TabContainerMan'
import { TabPageMan } from '../../frame/TabPageMan'
import { ItemType } from '../../protocol'
import { type Feature, Managers, Popups } from '../Managers'

type Target = Feature | keyof typeof Popups
/** Who opens something, which of its operations does it, with what. Without an operation it is `openUI`. */
export type Step = readonly [target: Target, operation?: string, ...args: unknown[]]

const city: Step = ['mainCityMan']
const envelope = (type: number): Step[] => [
  ['GuildEnvelopeMan', 'openTabIndex', 0],
  ['GuildEnvelopeMan', 'setShowSendBox', type, true],
]

/** What each behaviour opens, by its id: a later step only if the one before has really opened. */
export const actions: Record<number, readonly Step[]> = {
  1: [['friendMan']],
  2: [city, ['recruitMan']],
  3: [['endlessMan']],
  4: [['rewardTaskMan']],
  5: [city, ['dailyFBMan']],
  6: [['expeditionMan']],
  7: [city, ['raceTowerMan']],
  8: [city, ['totemFBMan']],
  9: [city, ['arena']],
  10: [['championshipsMan']],
  11: [['sacrificeMan', 'openByType', 1]],
  12: [['sacrificeMan', 'openByType', 2]],
  13: [city, ['templeMan', 'openTabUi', 0]],
  14: [city, ['templeMan', 'openTabUi', 1]],
  15: [city, ['forgeMan', 'openTabUi', 0]],
  16: [city, ['forgeMan', 'openTabUi', 1]],
  17: [['GuildDonateMan']],
  18: [['GuildActiveMan']],
  19: [['GuildSkillMan']],
  20: [['GuildBossMan']],
  21: [['shopMan', 'openTabUi', 0]],
  22: [['shopMan', 'openTabUi', 1]],
  23: [['shopMan', 'openTabUi', 2, 0]],
  24: [['shopMan', 'openTabUi', 2, 1]],
  25: [['shopMan', 'openTabUi', 2, 2]],
  26: [['shopMan', 'openTabUi', 2, 3]],
  27: [['shopMan', 'openTabUi', 2, 4]],
  28: [['shopMan', 'openTabUi', 3]],
  29: [['shopMan', 'openTabUi', 4]],
  30: [['treasureMan', 'openTabUi', 0]],
  31: [['treasureMan', 'openTabUi', 1]],
  32: [['sign']],
  33: [['adventureMan']],
  34: [['AdvQuickMan']],
  35: [city, ['dailyFBMan', 'openTabUi', 0]],
  36: [city, ['dailyFBMan', 'openTabUi', 1]],
  37: [city, ['dailyFBMan', 'openTabUi', 2]],
  38: [city, ['dailyFBMan', 'openTabUi', 3]],
  39: [city, ['dailyFBMan', 'openTabUi', 4]],
  40: [['shopElfMan']],
  41: [['achievementMan', 'openTabUI', 2]],
  42: [['achievementMan', 'openTabUI', 3]],
  43: [['GoldMan']],
  44: [['heroMan', 'openByType', 0]],
  45: [['heroMan', 'openByType', 1]],
  46: [['heroMan', 'openTotem']],
  47: [['guildMan']],
  48: [['artifactMan', 'openUiTid']],
  49: [['bagMan', 'openByType', ItemType.EQUIP]],
  50: [['bagMan', 'openByType', ItemType.PROP]],
  51: [['bagMan', 'openByType', ItemType.FRAGMENT]],
  52: [['bagMan', 'openByType', ItemType.RUNE]],
  53: [['advTGRwdMan']],
  54: [['positionMan', 'openByFuncId', 0]],
  55: [['recruitMan', 'openTab', 1]],
  56: [['recruitMan', 'openTab', 2]],
  57: [['GuildEnvelopeMan']],
  58: [['payMan']],
  59: [city, ['mingGeFBMan']],
  60: [['privilegeShopMan']],
  61: [['limitTimeMan']],
  62: [['MingGePrayMan']],
  63: [['DestinyShopMan']],
  64: [['vipMan']],
  65: [['payMan']],
  66: envelope(0),
  67: envelope(1),
  68: envelope(2),
  69: [city, ['recruitMan', 'openTab', 0]],
  70: [city, ['recruitMan', 'openTab', 1]],
  71: [city, ['recruitMan', 'openTab', 2]],
  72: [['achievementMan', 'openTabUI', 0]],
  73: [['notepadMan']],
  74: [['championshipsMan', 'openTabUi', 1]],
  75: [['shareMan']],
  76: [['achievementMan', 'openTabUI', 1]],
  77: [['bodhiTreeMan']],
  78: [['eliteCallMan']],
  79: [['sacrificeMan', 'openByType', 3]],
  80: [['weekLimitShopMan']],
  81: [['skyBattleMan']],
  82: [city, ['actSecretBoxMall']],
  83: [city, ['worldBossMan']],
  84: [['palaceMan']],
  85: [['palaceMan'], ['PalaceLifeMan']],
  86: [['palaceMan'], ['palaceNotepadMan']],
  87: [city, ['forgeMan', 'openTabUi', 3]],
  88: [city, ['limitEliteCallMan']],
  89: [['bagMan', 'openByType', ItemType.FAIRY]],
  90: [city],
}

/** Leads the player to a screen by a number, as tables and chat links give it. Whoever refuses him says why. */
export const GameAction = {
  do(actionId: number): void {
    if (!actionId) return
    const steps = actions[actionId]
    if (steps) follow(steps)
    else Managers.noticeMan.showNotice(`没有支持的行为ID:${actionId}`)
  },

  /** The same from a screen that the city would replace: where the player is refused, he stays. */
  leaveFor(actionId: number): void {
    const [first, next] = actions[actionId] ?? []
    if (first !== city || !next || (manOf(next[0]) as BaseMan).checkOpen()) GameAction.do(actionId)
  },
}

function follow(steps: readonly Step[]) {
  for (const [target] of steps) uncover(manOf(target))
  steps.every(open)
}

const manOf = (target: Target): Screen => (target in Popups ? Popups[target as keyof typeof Popups].getIns() : Managers[target as Feature])

/** A full screen that is open already would stay under the popups that lie over it: it has to come anew. */
function uncover(man: Screen) {
  const screen = (man instanceof TabPageMan && (man.hub as TabContainerMan)) || man
  if (screen.placement === 'full') screen.closeUI()
}

/** Answers whether the screen is open then. */
export function open([target, operation = 'openUI', ...args]: Step): boolean {
  const man = manOf(target),
    // a feature still to come has no other operation
    { [operation]: run = man.openUI } = man as unknown as Record<string, (...args: unknown[]) => void>
  run.apply(man, args)
  return man.isOpen
}
