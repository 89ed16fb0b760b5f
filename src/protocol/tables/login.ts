import { int, table, text } from './table'

/** From the loading screen to the first name. */
export const login = {
  LOAD_HERO_POOL: table('加载英雄库'),
  REMINDER_POOL: table('提示语言库'),
  SURNAME: table('姓', { id: int('id'), content: text('content') }),
  /** `sex` 0 male, 1 female. */
  NAME: table('名', { id: int('id'), content: text('content'), sex: int('sex') }),
  WHOLE_NAME: table('完整', { id: int('id'), content: text('content') }),
  MASK_WORD: table('屏蔽字库', { id: int('id'), content: text('content') }),
  PREFACEPLOT: table('序章剧情'),
  PREFACE_TALK: table('序章战斗对话'),
}
