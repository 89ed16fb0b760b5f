/*
 * Checks that `deepCopy` shares no nested record with its source, yet keeps the prototype, so that
 * getters go on working.
 */
import { expect, test } from 'vitest'
import { CommonUtil } from './CommonUtil'

class Hero {
  level = 1
  runes = [{ level: 3 }]
  get power() {
    return this.level * 10 + this.runes[0].level
  }
}

test('a copy can be changed down to its last record, and works like the source', () => {
  const hero = new Hero(),
    copy = CommonUtil.deepCopy(hero)
  copy.level = 2
  copy.runes[0].level = 5
  // 1 * 10 + 3 for the source, 2 * 10 + 5 for the copy.
  expect([hero.power, copy.power]).toEqual([13, 25])
})
