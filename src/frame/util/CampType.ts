import type { Image } from '../../engine/Image'
import type { Sprite } from '../../engine/Sprite'
import type { Label } from '../../engine/text/Label'
import { ResMan } from '../ResMan'
import { ResType } from '../ResType'

const names = ['', '人', '仙', '妖', '神', '魔', '神魔']

/** The camps of heroes; 0 is none. */
export const CampType = {
  C1: 1,
  C2: 2,
  C3: 3,
  C4: 4,
  C5: 5,
  C6: 6,

  getName: (camp: number): string | undefined => names[camp] || undefined,

  /**
   * Shows which camps a line-up is strong in. The box holds a picture "imgCamp" and two badges "imgNum0" and "imgNum1"
   * with a count "labNum" in each; `camps` holds the camp of every hero.
   */
  handleMixCamp(box: Sprite, camps: number[]) {
    const counts = new Map<number, number>()
    for (const camp of camps) counts.set(camp, (counts.get(camp) ?? 0) + 1)
    const isRainbow = counts.size === 5
    const strong = isRainbow
      ? []
      : [...counts]
          .filter(([, count]) => count > 1)
          .sort(([a, m], [b, n]) => n - m || a - b)
          .slice(0, 2)
    const badge = isRainbow ? '0' : strong.map(([camp]) => camp).join('') || 'X'
    box.getChildByName<Image>('imgCamp')!.skin = ResMan.getUrl(ResType.IMAGE_ICON, `camp${badge}`)
    for (const i of [0, 1]) {
      const num = box.getChildByName(`imgNum${i}`)!
      num.visible = i < strong.length
      if (num.visible) num.getChildByName<Label>('labNum')!.text = strong[i][1]
    }
  },
} as const
