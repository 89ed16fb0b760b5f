/*
 * Runs the hub screen from which the towers are entered. Server messages go into TowerData or into
 * a list of running fights, and the drawing code reads both, so the message handlers write no
 * widget themselves. The same list drives the fight labels on the screen and the battle mark in
 * the main city. A tap on a camp's box has to get past closedBy before the floors of that tower
 * open.
 */
import type { HtmlText, Sprite } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { SoundMan } from '../../frame/SoundMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { BattleMsg, type FightResult, RaceTowerMsg, TowerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import type { Row } from '../../protocol/tables'
import { PulseAni } from '../common/PulseAni'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { TowerData } from '../tower/TowerData'
import { hasClearReward } from '../tower/clearRewards'
import { towerFuncs } from '../tower/towers'
import { closedBy, raceTowers } from './towerDays'

const GOLD = '#ffd973',
  GREEN = '#60c51c'

/** The way into the tower and those of the camps. It keeps their data, and tells in the city of their fights and rewards. */
export class RaceTowerMan extends BaseMan<'RaceTower'> {
  /** The functions of the fights that are under way: one entry a script. */
  private readonly fights: number[] = []

  /**
   * The name picks the layout whose widgets appear as _ui, so the keys in taps have to match it.
   */
  constructor() {
    super('RaceTower')
  }

  protected override hears(): Hears {
    // Takes out one entry at most. A result for a fight that isn't listed gives -1, and without
    // the check splice(-1, 1) would drop the last entry, which belongs to another fight.
    const over = ({ funcId }: Pick<FightResult, 'funcId'>) => {
      const at = this.fights.indexOf(funcId)
      if (at >= 0) this.fights.splice(at, 1)
    }
    return {
      // The flag tells the two stores apart: false for the main tower, true for the camps.
      [TowerMsg.DATA_REC]: ({ data }) => TowerData.setData(data, false),
      [RaceTowerMsg.DATA_REC]: ({ data }) => TowerData.setData(data, true),
      [TowerMsg.GET_TG_RWD_REC]: ({ id }) => TowerData.setTgRwdGot(id),
      [BattleMsg.BATTLE_PLAY_REC]: ({ funcId }) => towerFuncs.includes(funcId as never) && this.fights.push(funcId),
      [TowerMsg.BATTLE_RESULT_REC]: over,
      [RaceTowerMsg.BATTLE_RESULT_REC]: over,
      [GameCmd.BATTLE_GIVEN_UP]: fight => {
        over(fight)
        RaceTowerMan.dataChanged()
      },
      // other towers are open
      [GameCmd.CROSS_DAY]: () => RaceTowerMan.dataChanged(),
      // A new connection starts with no known fights. Setting the length empties the same array,
      // since the field is readonly.
      [GameCmd.SOCKET_RECONNECTED]: () => {
        this.fights.length = 0
        RaceTowerMan.dataChanged()
      },
    }
  }

  protected override taps(): Taps<'RaceTower'> {
    // i is a place in the list sorted by type, not a type; enter looks up the row.
    const enter = (i: number) => () => this.enter(i)
    return {
      topBackImage: () => Managers.raceTowerInfoMan.show(0),
      race0Box: enter(0),
      race1Box: enter(1),
      race2Box: enter(2),
      race3Box: enter(3),
      race4Box: enter(4),
      btnActTower: () => Managers.actCTTowerMan.openUI(),
    }
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.TOWER)
  }

  override draw() {
    const { levelTxt, inFightLabel, enterTiLLT, btnActTower } = this._ui,
      isFighting = this.fights.includes(FuncId.TOWER)
    levelTxt.text = `第${TowerData.getPassLevel()}层`
    inFightLabel.visible = isFighting
    enterTiLLT.visible = !isFighting
    btnActTower.visible = Managers.actCTTowerMan.actOpen
    for (const [i, row] of raceTowers().entries()) this.drawBox(this._ui[`race${i as 0 | 1 | 2 | 3 | 4}Box`], row)
  }

  protected override tell() {
    // Any listed fight counts here, a camp's too, and the mark is set before the check below, so
    // it can also go out while the tower is locked.
    Managers.mainCityMan.setInBattle(FuncId.TOWER, this.fights.length > 0)
    if (!Managers.funcMan.checkFuncOpen(FuncId.TOWER, false)) return
    for (const dot of [DotId.TOWER_TG_RWD, DotId.TOWER, DotId.CITY_ENTER]) RedDotMan.setDot(dot, this, hasClearReward())
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    PulseAni.start(this._ui.enterTiLLT)
    this._ui.effect.addChild(new UIEffect('ta/towertop')).pos(0, 10)
    RedDotMan.regDot(DotId.ACT_TASK_TOWER_FUNC, this._ui.dotAct)
  }

  protected override afterOpen() {
    this.sendMsg(TowerMsg.DATA_REQ)
    SoundMan.playBGM('raceTower')
  }

  protected override afterClose() {
    SoundMan.stopBGM('raceTower')
    SoundMan.playBGM()
  }

  private drawBox(box: Sprite, row: Row<'RACE_TOWER_BASE'>) {
    // Undefined for an open tower, so it serves as the flag and as the reason.
    const closed = closedBy(row),
      part = <T extends Sprite>(name: string) => box.getChildByName<T>(name)!,
      in2 = (text: string | number, colour: string) => StrUtil.getHtmlByColor(text, colour)
    part('titleName').apply({ text: row.name })
    part('selfRecordLevel').apply({ text: `第${TowerData.getNewPassLevel(row.type)}层`, visible: !closed })
    part('inFightLabel').visible = this.fights.includes(FuncId.TOWER_TOTAL + row.type)
    part('backImage').gray = part('blockContent').visible = !!closed
    if (!closed) return
    part('blockContent').getChildByName<HtmlText>('openText')!.innerHTML =
      'stage' in closed
        ? in2('主线剧情', GOLD) + in2(closed.stage, GREEN) + in2('层开启', GOLD)
        : in2(closed.days, GREEN) + in2('开启', GOLD)
  }

  private enter(i: number) {
    // Without a row for this place both branches are skipped and the tap does nothing.
    const row = raceTowers()[i],
      closed = row && closedBy(row)
    if (closed) Managers.noticeMan.showNotice('stage' in closed ? `主线剧情${closed.stage}层开启` : `只有${closed.days}开启`)
    else if (row) Managers.raceTowerInfoMan.show(row.type)
  }
}
