/** Recorded fights, as lists show them. */
import { box, image, type LayoutNode, list } from '../../engine'
import { ink, pictureButton, row, words } from '../pieces'

/**
 * A field is three icons and the two gaps of 4 between them: 3 * 66 + 2 * 4 = 206. Change the
 * list's spacing and the 8 has to follow.
 */
const CELL = 66,
  FIELD = 3 * CELL + 8

/** A side of a recorded fight; the right one stands the other way round. */
const side = (name: 'A' | 'B') => {
  // Side B is mirrored within the card's 620: a part at x of a given width goes to 620 - x -
  // width. The mark at 10, 64 wide, lands at 546, which again leaves 10 to the edge. The caller
  // must pass the part's true width, or the mirrored one drifts from its place.
  const right = name === 'B',
    align = right ? 'right' : 'left',
    from = (x: number, width: number) => (right ? 620 - x - width : x)
  // Only the boxes and the aligned texts are mirrored; inside the power and rank boxes the order
  // stays left to right on both sides. The marks for winning and losing lie on the same spot, so
  // one has to be hidden. The hero list has the same name on both sides and must be looked up
  // through its side's own box, whereas the other names carry the side or its role.
  return [
    box({ name: `side${name}Mark`, x: from(10, 64), y: 10, width: 64, height: 64 }, [
      image({ name: `side${name}WinMark`, skin: 'img/baseUI/vitory.png', width: 64, height: 64 }),
      image({ name: `side${name}FailMark`, skin: 'img/baseUI/fail.png', width: 64, height: 64 }),
    ]),
    words('', { name: `side${name}RoleName`, x: from(80, 200), y: 12, width: 200, align, fontSize: 26, color: ink.dark }),
    words('', { name: `roleLevel${name}`, x: from(80, 80), y: 46, width: 80, align, fontSize: 22 }),
    words(right ? '防守方' : '进攻方', {
      name: right ? 'defenseTypeLabel' : 'attackTypeLabel',
      x: from(160, 80),
      y: 46,
      width: 80,
      align,
      fontSize: 22,
      color: ink.accent,
    }),
    box({ name: `side${name}RoleList`, x: from(14, FIELD), y: 84, width: FIELD, height: FIELD }, [
      list(
        { name: 'heroList', width: FIELD, height: FIELD, repeatX: 3, repeatY: 3, spaceX: 4, spaceY: 4 },
        box({ width: CELL, height: CELL, runtime: 'play/video/VideoHeroIconCell' }, [
          image({ skin: 'img/grid/empty.png', width: CELL, height: CELL, alpha: 0.5 }),
          box({ name: 'boxCtn', width: CELL, height: CELL }),
        ]),
      ),
    ]),
    box({ name: `side${name}PwBox`, x: from(14, 146), y: 298, width: 146, height: 32 }, [
      image({ skin: 'img/baseUI/CP.png', width: 30, height: 30 }),
      words('', { name: `side${name}RolePower`, x: 34, width: 112, height: 32, valign: 'middle', fontSize: 22, color: ink.dark }),
    ]),
    box({ name: `rank${name}Box`, x: from(14, 130), y: 332, width: 130, height: 32 }, [
      words('排行', { height: 32, valign: 'middle', fontSize: 22 }),
      words('', { name: `rankName${name}`, x: 50, width: 80, height: 32, valign: 'middle', fontSize: 22, color: ink.dark }),
    ]),
  ] as const
}

/**
 * The texts run from 235 to 385 around 310, half of the card. The hero fields end at 14 + 206 =
 * 220 and begin again at 400, which leaves 15 free on either side; the time of creation, 180 wide,
 * uses up that whole gap.
 */
const middle = { x: 235, width: 150, align: 'center', fontSize: 22 } as const

/** A recorded fight, with whatever can be done with it; it needs a height of 340 itself. */
export const fightCard = <const R extends string, const C extends readonly LayoutNode[]>(runtime: R, height: number, child: C) =>
  row({ width: 620, height, runtime }, [
    ...side('A'),
    ...side('B'),
    words('', { ...middle, name: 'replayProfileName', y: 84, fontSize: 26, color: ink.accent }),
    pictureButton('img/Video/play.png', { name: 'btnToReplay', x: 310, y: 176 }),
    words('', { ...middle, name: 'replayProfileRoundTxt', y: 236, color: ink.dark }),
    words('', { ...middle, name: 'replayProfileCreateTime', x: 220, width: 180, y: 300, fontSize: 20 }),
    ...child,
  ] as const)
