/*
 * Feeds line-ups to one small tree of sprites and compares the badge and the counts it then shows.
 */
import { expect, test } from 'vitest'
import { Image } from '../../engine/Image'
import { Sprite } from '../../engine/Sprite'
import { Label } from '../../engine/text/Label'
import { CampType } from './CampType'

test('the badge of a line-up names its strongest camps', () => {
  const imgCamp = new Image(),
    box = new Sprite(),
    nums = [0, 1].map(i => {
      const num = new Sprite().apply({ name: `imgNum${i}` })
      return num.addChild(new Label().apply({ name: 'labNum' }))
    })
  box.addChild(imgCamp).name = 'imgCamp'
  for (const num of nums) box.addChild(num.parent!)
  // Exactly five different camps give "0", even with a pair among them; six fall through to "X",
  // as none comes twice. Equal counts put the lower camp first.
  const cases: [camps: number[], badge: string, ...counts: string[]][] = [
    [[1, 2, 3, 4, 5, 6], 'X'],
    [[5, 4, 3, 2, 1], '0'],
    [[5, 5, 4, 3, 2, 1], '0'],
    [[1, 1, 1, 2, 2, 3], '12', '3', '2'],
    [[2, 2, 1, 1, 3, 3], '12', '2', '2'],
    [[1, 3, 3, 1, 3], '31', '3', '2'],
    [[2, 2], '2', '2'],
    [[], 'X'],
  ]
  for (const [camps, badge, ...counts] of cases) {
    CampType.handleMixCamp(box, camps)
    // The same nodes serve every case, and a hidden count keeps its old text, so visibility has to
    // be asked first.
    const shown = nums.filter(num => num.parent!.visible).map(num => num.text)
    expect([camps, imgCamp.skin, shown]).toEqual([camps, `icon/camp${badge}.png`, counts])
  }
})
