/*
 * Checks the exact text of the links that ChatLinkUtil writes, for items, a fight and a hero.
 */
import { expect, test } from 'vitest'
import { GameData } from '../../frame/GameData'
import { ChatLinkUtil } from './ChatLinkUtil'

test('links name what they lead to, whatever stands in it', () => {
  // Fixed, so that the timed links can be compared whole: it comes out as "time":"1000".
  GameData.getIns().serverTime = 1000
  const prop = { _idHex: 'a1', type: 3, tid: 100022, num: 1, note: 'a b', baseTpl: { name: '高级召唤券', quality: 5 } }
  // The quality picks the colour: 5 gives 2209, 0 gives 2204. A count shows only above 1.
  const cases: [link: string, expected: string][] = [
    [ChatLinkUtil.getPropChat(prop as never), '<link{"_idHex":"a1","type":3,"tid":100022,"num":1,"note":"ab"} 2209 [高级召唤券]>'],
    [ChatLinkUtil.getEquChat({ type: 2, num: 5, baseTpl: { name: '剑', quality: 0 } } as never), '<link{"type":2,"num":5} 2204 [剑×5]>'],
    [ChatLinkUtil.getFightChat('f1', '[<b>甲VS乙]'), '<link{"replayIdHex":"f1","type":1001,"time":"1000"} 2208 [b甲VS乙]>'],
    [ChatLinkUtil.getHeroChat('d1', '[青岚]'), '<link{"displayIdHex":"d1","type":1002,"time":"1000"} 2208 [青岚]>'],
  ]
  for (const [link, expected] of cases) expect(link).toBe(expected)
  expect(prop).toMatchObject({ note: 'a b', baseTpl: { quality: 5 } })
})
