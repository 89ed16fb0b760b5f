/*
 * Builds the layout of the achievement page and of the banner for a finished task. A column of
 * four tabs stands to the right of four pages, which lie on the same rectangle, in the same order
 * as the tabs. The daily and weekly pages come from one function that differs only in names and
 * runtimes. The other two are written out, the last with a second row of cells to pick from above
 * its tasks. Everything here is a description of nodes; the `var` and `runtime` strings tie it to
 * the code that fills it.
 */
import { box, image, list, tab, view } from '../../engine'
import { chestBar, hanging, ink, outlined, page, quest, sheet, words } from '../pieces'

/**
 * With `top` and `bottom` at 0 a page takes its height from the box around it, so the four pages
 * stay equal in size when the screen height changes.
 */
const field = { width: 628, top: 0, bottom: 0 } as const
/**
 * Shared by the task lists. Each use must add its own `top`, because the height follows from `top`
 * and `bottom`. The skin `' '` is truthy yet names no picture.
 */
const rows = { x: 8, width: 612, bottom: 8, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true } as const

/** Tasks under a bar of activity points with its chests. */
const activity = <
  const F extends string,
  const P extends string,
  const B extends string,
  const L extends string,
  const R extends string,
  const C extends string,
>(
  name: F,
  points: P,
  boxes: B,
  tasks: L,
  chest: C,
  runtime: R,
) =>
  box({ ...field, var: name }, [
    box({ var: `${points}Box` as `${P}Box`, x: 14, y: 74, width: 44, height: 44 }),
    chestBar(`${points}Pro` as `${P}Pro`, boxes, 4, { x: 64, y: 8, width: 516 }, chest),
    words('', { var: points, x: 60, y: 108, fontSize: 22, color: ink.accent }),
    list({ ...rows, var: tasks, top: 144 }, quest({ width: 612, height: 141, runtime }, { get: '提交' })),
  ] as const)

/**
 * Cell of the row over the hard tasks. Later children lie over earlier ones, so the label covers
 * the bar and the dot stays above the selection mask. Five cells fill the row exactly: 5 * 120 + 4
 * * 3 = 612.
 */
const type = box({ width: 120, height: 154, runtime: 'play/achievement/AchieveHardTabCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 120, height: 154 }),
  image({ name: 'imgType', x: 8, y: 2, width: 104, height: 118 }),
  image({ skin: 'img/baseUI/Progress3bg.png', x: 8, y: 120, width: 104, height: 24 }),
  image({ name: 'pro', skin: 'img/baseUI/Progress3.png', x: 11, y: 123, width: 98, height: 18, runtime: 'uiScript/ProgBar' }),
  words('', { ...outlined, name: 'lab', y: 120, width: 120, height: 24, align: 'center', valign: 'middle', fontSize: 20 }),
  image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', width: 120, height: 154 }),
  image({ name: 'dot', skin: 'img/baseUI/dian0.png', x: 92, y: -2 }),
])

/**
 * Keep the tabs and the pages in step when adding one: tab 0 is daily, 1 weekly, 2 normal and 3
 * hard. In `activity` the second argument yields three names, so `dailyActive` also gives
 * `dailyActiveBox` and `dailyActivePro`.
 */
export const AchievementUI = page([
  tab({ var: 'tabType', x: 666, y: 200, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/achievement/tab0.png', 'dotDaily'),
    hanging(1, 'img/achievement/tab1.png', 'dotWeekAchieve'),
    hanging(2, 'img/achievement/tab2.png', 'dotAchieve'),
    hanging(3, 'img/achievement/tab3.png', 'dotHardAchieve'),
  ]),
  sheet,
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    activity(
      'dailyBox',
      'dailyActive',
      'dailyPrizeBox',
      'dailyList',
      'play/achievement/AchievementBoxCell',
      'play/achievement/AchievementDailyCell',
    ),
    activity(
      'weekAchieveBox',
      'weekActive',
      'weekPrizeBox',
      'weekTaskList',
      'play/achievement/AchievementWeekBoxCell',
      'play/achievement/AchievementWeekCell',
    ),
    box({ ...field, var: 'achieveBox' }, [
      list(
        { ...rows, var: 'normalTaskList', top: 8 },
        quest({ width: 612, height: 168, runtime: 'play/achievement/AchievementNormalCell' }, { title: true, get: '提交' }),
      ),
    ]),
    box({ ...field, var: 'hardAchieveBox' }, [
      list({ var: 'hardTabList', x: 8, y: 10, width: 612, height: 154, repeatY: 1, spaceX: 3, hScrollBarSkin: ' ' }, type),
      list(
        { ...rows, var: 'hardTaskList', top: 172 },
        quest({ width: 612, height: 168, runtime: 'play/achievement/AchievementHardCell' }, { title: true }),
      ),
    ]),
  ]),
])

/** Slides in from above when a task is finished; a tap on it leads to its book. */
export const AchievementAchievedUI = view({ width: 420, height: 110, top: 0, centerX: 0 }, [
  box({ var: 'boxTween', width: 420, height: 124 }, [
    image({ skin: 'img/baseUI/tips_1.png', width: 420, height: 124 }),
    image({ var: 'imgFunc', x: 16, y: 22, width: 80, height: 80 }),
    words('', { var: 'taskName', x: 108, y: 16, fontSize: 28, color: '#ffd98a' }),
    words('', { var: 'taskInfo', x: 108, y: 54, width: 258, height: 56, fontSize: 22, color: ink.light, wordWrap: true, valign: 'middle' }),
    image({ skin: 'img/baseUI/arrow_3.png', x: 374, y: 50, scaleX: 0.34, scaleY: 0.34 }),
  ]),
])
