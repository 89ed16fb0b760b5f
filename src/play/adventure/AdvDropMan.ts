import { type List, rewind, type Sprite } from '../../engine'
import { PopupMan } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Row, TplName } from '../../protocol/tables'
import type { ChapterBar } from './AdvDropBarCell'
import type { StageDrops } from './AdvDropCell'
import { AdventureStore } from './AdventureStore'

/** So many stages ahead whose drops are new. */
const AHEAD = 10
const BAR = 72,
  DROPS = 160

/** What stages drop: their bosses by chapter, and idle time here and further on. */
export class AdvDropMan extends PopupMan<'AdvDrop'> {
  static readonly getIns = single(() => new AdvDropMan('AdvDrop'))
  /** The chapter whose stages show. */
  private chapter = 1
  protected override taps = () => ({})

  protected override initUI() {
    const { tabType, listBossBar0, listBossBar1 } = this._ui
    tabType.selectHandler = () => Screens.drawLater(this)
    for (const list of [listBossBar0, listBossBar1]) list.clickHandler = ({ id, isLocked }) => isLocked || this.showChapter(id)
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = 0
    this.showChapter(this.reached)
  }

  override draw() {
    const { tabType, boxBoss, boxHang } = this._ui
    boxBoss.visible = tabType.selectedIndex === 0
    boxHang.visible = !boxBoss.visible
    if (boxBoss.visible) this.drawBosses()
    else this.drawIdle()
  }

  /** The chapter of the stage to be fought next. */
  private get reached(): number {
    const { nextRow, idleRow } = AdventureStore
    return (nextRow ?? idleRow).chapterId
  }

  /** Opens a chapter, with the drops of its stages from the first on, and brings its bar to the top. */
  private showChapter(id: number) {
    const { panelBoss } = this._ui
    this.chapter = id
    this.draw()
    rewind(panelBoss)
    panelBoss.scroller.value = (id - 1) * BAR
  }

  /** The open chapter's stages stand below its bar, and the later chapters below them. */
  private drawBosses() {
    const { panelBoss, listBossBar0, listBossRwd, listBossBar1 } = this._ui,
      chapters = TplMan.getTplInfo(TplName.ADV_CHAPTER) ?? [],
      bars = chapters.map(({ id, name }): ChapterBar => ({ id, name, isOpen: id === this.chapter, isLocked: id > this.reached })),
      stages = (TplMan.getTplInfo(TplName.ADVENTURE) ?? []).filter(row => row.chapterId === this.chapter && row.bossDropShow)
    let y = stack(listBossBar0, bars.slice(0, this.chapter), BAR, 0)
    y = stack(
      listBossRwd,
      stages.map(row => dropsOf(row, `第${row.id}关`)),
      DROPS,
      y,
    )
    stack(listBossBar1, bars.slice(this.chapter), BAR, y)
    panelBoss.refresh()
  }

  private drawIdle() {
    const { listCurHang, listPreHang } = this._ui,
      { idleRow } = AdventureStore,
      rows = TplMan.getTplInfo(TplName.ADVENTURE) ?? [],
      news = rows.filter(({ id, rwdDropShow }) => id > idleRow.id && rwdDropShow !== AdventureStore.stageRow(id - 1)!.rwdDropShow)
    listCurHang.array = ItemUtil.splitStr2Arr(idleRow.rwdDropShow)
    listPreHang.array = news.slice(0, AHEAD).map(row => dropsOf(row, `通关${row.id}关`))
  }
}

const dropsOf = ({ rwdDropShow }: Row<'ADVENTURE'>, desc: string): StageDrops => ({ desc, drops: ItemUtil.splitStr2Arr(rwdDropShow) })

/** Fills a list that is as high as its rows, and answers where it ends. */
function stack<T>(list: List<T>, rows: T[], height: number, y: number): number {
  list.apply({ y, height: rows.length * height, visible: rows.length > 0 } satisfies Partial<Sprite>)
  list.array = rows
  return y + rows.length * height
}
