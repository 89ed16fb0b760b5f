import { int, table } from './table'

/** The player. */
export const master = {
  /** `exp` leads to the next level; the last one has none. */
  LEVEL: table('冒险等级', { level: int('level'), exp: int('exp') }),
}
