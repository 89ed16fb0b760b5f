import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { HeroData } from '../../frame/data/HeroData'
import { type Bodies, type HeroRecord, type PalaceCell, PalaceCellType, PalaceMsg, type PalaceRun } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import type { MapStyle } from '../../ui/palace/map'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { entriesOf, type GuestEntry } from '../trial/GuestPositionMan'
import { PalaceFloor } from './PalaceFloor'
import { PalaceStarStore } from './star/PalaceStarStore'
import { compareBy, heroOrders } from './view/heroOrder'
import { PalaceAidMan } from './view/PalaceAidMan'
import { PalaceBagMan } from './view/PalaceBagMan'
import { PalaceBossMan } from './view/PalaceBossMan'
import { PalaceBuffChooseMan } from './view/PalaceBuffChooseMan'
import { PalaceChooseMan } from './view/PalaceChooseMan'
import { PalaceCureMan } from './view/PalaceCureMan'
import { PalaceHeroMan } from './view/PalaceHeroMan'
import { PalaceLifeMan } from './view/PalaceLifeMan'
import { PalacePositionMan } from './view/PalacePositionMan'
import { PalaceShopMan } from './view/PalaceShopMan'
import { PalaceTongGMan } from './view/PalaceTongGMan'

/** The explanation text. */
const RULES = 900
const AHEAD = 0,
  NEXT = 1,
  TAKEN = 2
/** So far above the foot of the screen the map shows the team. */
const FOOT = 390
/** In which the map follows the team. */
const FOLLOW_MS = 500

/** The heaven maze: three floors of cells, one of each row to be taken. The run goes on whether its screen is open or not. */
export class PalaceMan extends BaseMan<'Palace'> {
  /** The popups that act on a cell, by the names that the server knows them by. */
  static readonly PalaceBoss = 'PalaceBoss'
  static readonly PalaceCure = 'PalaceCure'
  static readonly PalaceAid = 'PalaceAid'
  static readonly PalaceChoose = 'PalaceChoose'
  static readonly PalaceShop = 'PalaceShop'

  /** Nothing until the server has told it. */
  run?: PalaceRun
  private readonly floors: Partial<Record<MapStyle, PalaceFloor>> = {}
  /** What the whole run has brought, until the player has seen it. */
  private total = ''
  private readonly fights = new FightOwner<Bodies['33.70']>(this, {
    owns: funcId => funcId === FuncId.MAZE,
    closed: () => this.showLoot(),
  })

  constructor() {
    super('Palace')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.MAZE)
  }

  /** Sends what the player has decided in the popup of a cell. */
  callAction(uiName: string, x: number, y: number): void {
    this.sendMsg(PalaceMsg.PALACE_ACT_REQ, { uiName, x, y })
  }

  reqUseNvWaShi(): void {
    this.sendMsg(PalaceMsg.PALACE_USE_FHS_REQ)
  }

  /** What is left of the heroes' health, by their ids; who is missing is unhurt. */
  getHeroHPExtend = (): Record<string, number> => this.run?.hp ?? {}
  /** The same of one hero, nothing while he is unhurt. */
  getHeroHPObj(idHex: string): { hpRate: number } | undefined {
    const hpRate = this.getHeroHPExtend()[idHex]
    return hpRate === undefined ? undefined : { hpRate }
  }
  /** Hired for this run. */
  getCanHireHeros = (): HeroRecord[] => this.run?.heros ?? []

  /** The whole team, the player's own heroes and hired ones, in the order of a popup. */
  heroes(order: keyof typeof heroOrders): GuestEntry[] {
    const guests = this.getCanHireHeros().map(hero => new HeroData(hero))
    return entriesOf(this.data.bag.hero.list, guests, this.getHeroHPExtend()).sort(compareBy(heroOrders[order]))
  }

  protected override hears(): Hears {
    const change = (part: Partial<PalaceRun>) => Object.assign(this.run ?? {}, part)
    const tellHeroes = () => this.sendCmd(GameCmd.PALACE_HERO_STATE_CHANGE)
    return {
      [PalaceMsg.PALACE_DATA_REC]: ({ data }) => {
        const isReset = this.run && data.endTime !== this.run.endTime
        this.run = data
        if (isReset) {
          closeAll()
          this.showTeam()
        }
        tellHeroes()
      },
      [PalaceMsg.PALACE_TO_HERO_STATE_REC]: state => {
        change(state)
        tellHeroes()
      },
      [PalaceMsg.PALACE_TO_ADD_NEW_HERO_REC]: ({ hero }) => {
        this.run?.heros.push(hero)
        tellHeroes()
      },
      [PalaceMsg.PALACE_TO_ADD_FZ_REC]: ({ tid }) => this.run?.fuZhao.push(tid),
      [PalaceMsg.PALACE_TO_UPDATE_FZALL_REC]: ({ list }) => change({ fuZhao: list }),
      [PalaceMsg.PALACE_TO_HERO_LOC_UPDATE_REC]: ({ x }) => {
        change({ at: x })
        this.showTeam(FOLLOW_MS)
      },
      [PalaceMsg.PALACE_TO_MAP_UPDATE_REC]: map => {
        change(map)
        this.showTeam()
      },
      [PalaceMsg.PALACE_TO_GRID_UPDATE_REC]: ({ cell }) => this.run?.cells.splice(cell.x, 1, cell),
      [PalaceMsg.PALACE_TO_FIGHT_RESULT_REC]: result => this.fights.end(result),
      [PalaceMsg.PALACE_GET_RWD_REC]: () => PalaceBuffChooseMan.getIns().closeUI(),
      [PalaceMsg.PALACE_TOTOTAL_REWARD_REC]: ({ items }) => (this.total = items),
    }
  }

  protected override taps(): Taps<'Palace'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnFuZhao: () => PalaceBagMan.getIns().openUI(),
      btnHero: () => PalaceHeroMan.getIns().openUI(),
      btnLife: () => PalaceLifeMan.getIns().openUI(),
      btnStar: () => Managers.palaceStarMan.openUI(),
      btnNotepad: () => Managers.palaceNotepadMan.openUI(),
      btnNext: () => this.sendMsg(PalaceMsg.PALACE_TO_NEXT_LEVEL_REQ),
    }
  }

  override draw() {
    const { _ui: ui, run } = this
    if (!run) return
    const isCleared = run.cells.some(({ type, state }) => type === PalaceCellType.BOSS && state === TAKEN)
    ui.labTitle.text = `天界迷宫·${StrUtil.num2Chinese(run.level)}层`
    ui.btnNext.visible = isCleared && !run.over
    ui.boxOver.visible = run.over
    ui.dotStar.visible = [1, 2, 3, 4].some(PalaceStarStore.canLight)
    for (const style of [1, 2, 3] as const) ui[`mapContent${style}`].apply({ visible: style === run.style, gray: run.over })
    this.floorOf(run.style as MapStyle).draw(run)
    CdTimer.showLeft(ui.labTime, run.endTime)
    this.showTotal()
  }

  protected override tell() {
    const { run } = this,
      // a chest, or a talisman
      waits = run?.cells.some(({ type, state, offers }) => state === NEXT && (offers || type === PalaceCellType.CHEST)),
      isOpen = Managers.funcMan.checkFuncOpen(FuncId.MAZE, false)
    RedDotMan.setDot(DotId.ACT_MAZE, this, isOpen && !!run && !run.over && (!run.difficulty || !!waits))
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    RedDotMan.regDot(DotId.ACT_MAZE_ZHANLING, this._ui.dotNotepad)
  }

  protected override afterOpen() {
    this.showTeam()
    this.showLoot()
  }

  /** What a cell leads to, by its type and its state. */
  private tapCell(cell: PalaceCell) {
    const { type, state, x } = cell,
      { ui = '' } = TplMan.getTplInfo(TplName.PALACE_CELL_TYPE, type) ?? {}
    if (this.run!.over || state > NEXT) return
    if (state === AHEAD) Managers.noticeMan.showNotice('尚未到达')
    else if (this.loot) this.showLoot()
    else if (type === PalaceCellType.CHEST) this.sendMsg(PalaceMsg.PALACE_GET_RWD_REQ, { x, index: 0 })
    else if (ui === PalaceMan.PalaceCure) PalaceCureMan.getIns().show(this.run!.level, cell)
    else cellPopups[ui]?.getIns().show(cell)
  }

  /** After a won fight, also one that the player has left: the talismans to choose from. */
  private showLoot() {
    const { loot } = this
    if (loot) PalaceBuffChooseMan.getIns().show(loot)
  }

  private get loot(): PalaceCell | undefined {
    return this.run?.cells.find(({ offers }) => offers)
  }

  /** When the last fight has closed, or the player comes back who has left it. */
  private showTotal() {
    if (!this.total) return
    PalaceTongGMan.getIns().show()
    Managers.comRwdMan.show(ItemUtil.splitStr2Arr(this.total))
    this.total = ''
  }

  private floorOf(style: MapStyle): PalaceFloor {
    this.floors[style] ??= new PalaceFloor(this._ui[`mapContent${style}`], style, cell => this.tapCell(cell))
    return this.floors[style]
  }

  /** Scrolls to where the team stands, so that it sees its way. */
  private showTeam(ms = 0) {
    if (!this.isOpen || !this.run) return
    const { mapGrid, ContentBox, mapContent1 } = this._ui,
      height = this.floorOf(this.run.style as MapStyle).heightOf(this.run.at),
      value = ContentBox.y + mapContent1.y + height + FOOT - mapGrid.height
    if (ms) mapGrid.scroller.tweenTo(value, ms)
    else mapGrid.scroller.value = value
  }
}

/** Those that act on a cell, by the names in the table of its types. */
const cellPopups: Record<string, { getIns: () => { show(cell: PalaceCell): void } } | undefined> = {
  [PalaceMan.PalaceBoss]: PalaceBossMan,
  [PalaceMan.PalaceAid]: PalaceAidMan,
  [PalaceMan.PalaceChoose]: PalaceChooseMan,
  [PalaceMan.PalaceShop]: PalaceShopMan,
}
const popups = [
  PalaceAidMan,
  PalaceBagMan,
  PalaceBossMan,
  PalaceBuffChooseMan,
  PalaceChooseMan,
  PalaceCureMan,
  PalaceHeroMan,
  PalaceLifeMan,
  PalacePositionMan,
  PalaceShopMan,
]

/** What they show belongs to a run that is over. */
function closeAll() {
  for (const popup of popups) popup.getIns().closeUI()
}
