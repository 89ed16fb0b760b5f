/** Fights between two players, to be watched again. */
import { type LayoutNode, list, type Props, tab } from '../../engine'
import { closeButton, pictureButton, wordTab } from './buttons'
import { versus } from './ranks'
import { emptyNote, row } from './rows'
import { popup } from './screens'
import { ink, words } from './text'

/** A fight between two players, for a `DuelCell`; from 424 on there is room for what else a mode tells, between 50 and 110 below the top. */
export const duelRow = <const R extends string, const C extends readonly LayoutNode[]>(
  runtime: R,
  child: C,
  marks: 'both' | 'left' = 'both',
  height = 148,
) =>
  row({ width: 630, height, runtime }, [
    versus({ x: 8, y: 12 }, marks),
    words('', { name: 'tip', x: 424, y: 16, width: 196, fontSize: 26, color: ink.accent }),
    words('', { name: 'recordTime', x: 414, y: height - 36, width: 210, fontSize: 20 }),
    ...child,
  ] as const)

/** Shows a fight again. */
export const replayButton = (place: Props = { x: 588, y: 76 }) => pictureButton('img/baseUI/playback.png', { ...place, name: 'btnWatch' })

/** A list of them, perhaps on tabs. @param note what there is none of yet */
export const duels = <const L extends LayoutNode>(caption: string, cell: L, note: string, tabs: readonly string[] = []) =>
  popup(caption, { width: 680, height: 820 }, [
    tab(
      { var: 'typeTab', x: 28, y: 76, space: 6, selectedIndex: 0, visible: tabs.length > 0 },
      tabs.map((words, i) => wordTab(i, words)),
    ),
    list(
      {
        var: 'recordList',
        x: 25,
        top: tabs.length ? 142 : 76,
        width: 630,
        bottom: 44,
        repeatX: 1,
        spaceY: 5,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
      },
      cell,
    ),
    emptyNote(note),
    closeButton(),
  ])
