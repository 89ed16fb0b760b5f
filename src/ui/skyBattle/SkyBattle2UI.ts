import { duelRow, duels, ink, replayButton, words } from '../pieces'

/** A side's place, below its name. */
const rank = <const N extends 0 | 1>(i: N) =>
  [
    words('排名:', { x: 13 + i * 250, y: 138, width: 66, align: 'right', fontSize: 20 }),
    words('', { name: `rankLab${i}`, x: 84 + i * 250, y: 136, width: 100, fontSize: 22, color: ink.accent }),
  ] as const

/** A fight on the ladder, also in the reports of the domains. */
export const ladderDuel = duelRow(
  'play/crossSrc/skyBattle/SkyBattleRecordCell',
  [...rank(0), ...rank(1), replayButton({ x: 520, y: 66 })],
  'both',
  174,
)

export const SkyBattle2UI = duels('战报', ladderDuel, '还没有战报', ['我的记录', '大神风采'])
