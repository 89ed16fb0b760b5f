import type { Samples } from '../../src/protocol/tables'

/** Who may speak where: channel, player level, seconds between two messages. */
const rules: [channel: number, level: number, seconds: number][] = [
  [12, 1, 5],
  [20, 30, 30],
  [2, 1, 5],
  [1, 1, 2],
  [3, 1, 2],
]

export const chat = {
  CHAT_LEVEL: rules.map(([channel, level, seconds]) => ({ channel, level, seconds })),
} satisfies Samples
