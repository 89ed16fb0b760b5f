import type { Sprite } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Body, type RankEntry, RankMsg, SkyBattleMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { ArenaStore } from '../arena/ArenaStore'
import { ChampionStore } from '../champion/ChampionStore'
import { BaseCell } from '../common/BaseCell'
import { UIRole } from '../common/UIRole'
import { SkyBattleStore } from '../crossSrc/skyBattle/SkyBattleStore'
import { FriendDataMan } from '../friend/FriendDataMan'
import { Managers } from '../Managers'
import { type IsNew, withThumbs } from './places'

const PLACES = 3
/** How large the first stands, and the two beside him. */
const FIGURES = [0.7, 0.63, 0.63]
const PLAIN_TITLE = 'icon/title40001.png'

type Board = (typeof FuncId)['ARENA' | 'CHAMPION' | 'SKYBATTLE']

/** The first three of a board in the hall of the best, made with `hallOfBest`. The player can give them thumbs. */
export class RankActTopCell extends BaseCell<RankEntry[]> {
  private funcId: Board | 0 = 0
  private showType = 0

  override built(): void {
    LogicModule.regCmd(GameCmd.PROFILE_CHANGE, this, () => this.refresh())
    LogicModule.regMsg(RankMsg.ARENA_RANK_REC, this, ({ list }: Body<'97.202'>) => this.take(FuncId.ARENA, list))
    LogicModule.regMsg(RankMsg.CHAMPION_RANK_REC, this, ({ list }: Body<'97.1102'>) => this.take(FuncId.CHAMPION, list))
    LogicModule.regMsg(SkyBattleMsg.RANK_REC, this, ({ msList }: Body<'30000.9'>) =>
      this.take(FuncId.SKYBATTLE, msList, place => SkyBattleStore.thumbs.includes(place)),
    )
    for (let place = 0; place < PLACES; place++) {
      this.part(`btnAdmired${place}`)!.on('click', this, () => this.onClickAdm(place))
      this.part(`boxInfo${place}`)!.on('click', this, () => FriendDataMan.showNeighbour(this.dataSource[place].owner))
    }
  }

  /** Chooses the board, and asks for it. Never while drawing: the reply would draw again. @param showType 0 for plain names, else with titles */
  showFuncId(funcId: Board, showType = 0): void {
    if (funcId !== this.funcId || !this.dataSource?.length) this.forget()
    Object.assign(this, { funcId, showType })
    this.refresh()
    this.askRank()
  }

  /** Shows the same players as they are now, and who can still get a thumb. */
  refresh(): void {
    if (this.onStage && this.dataSource) this.fill(this.dataSource)
  }

  protected override fill(entries: RankEntry[]): void {
    for (let place = 0; place < PLACES; place++) this.refreshHead(place, entries[place])
  }

  private askRank() {
    const { rankMan } = Managers,
      limit = PLACES,
      // like every reply of the board, this one comes by its message
      done = () => {}
    if (this.funcId === FuncId.ARENA) rankMan.ask(RankMsg.ARENA_RANK_ASK, { limit }, done)
    else if (this.funcId === FuncId.SKYBATTLE) rankMan.ask(SkyBattleMsg.RANK_REQ, { count: limit }, done)
    else if (ChampionStore.isFighting) this.take(FuncId.CHAMPION, [])
    else rankMan.ask(RankMsg.CHAMPION_RANK_REQ, { limit }, done)
  }

  private take(funcId: Board, list: RankEntry[], isNew?: IsNew) {
    if (!this.onStage || funcId !== this.funcId) return
    // nobody is the best before the last match
    const isVacant = funcId === FuncId.CHAMPION && ChampionStore.isFighting
    this.dataSource = isVacant ? [] : withThumbs(list, isNew).slice(0, PLACES)
  }

  /** Until the board has come, neither do the players of another one stand there nor is a place free. */
  private forget() {
    this.dataSource = undefined
    for (let place = 0; place < PLACES; place++) {
      this.refreshHead(place)
      this.set(`kongLab${place}`, { visible: false })
    }
  }

  private refreshHead(place: number, entry?: RankEntry) {
    const box = this.part(`model${place}`)!,
      title = this.part(`chengHaoBox${place}`),
      { master } = GameData.getIns()
    for (const part of ['btnAdmired', 'nameLab', 'guildLab']) this.set(part + place, { visible: !!entry })
    this.set(`kongLab${place}`, { visible: !entry })
    this.set(`boxInfo${place}`, { mouseEnabled: !!entry })
    if (title) title.visible = !!entry && this.showType > 0
    if (!entry) return UIRole.removeUIRole(box)
    const { owner, admiredTimes = 0 } = entry
    if (owner._idHex === master.idHex) entry.owner = { ...owner, profile: master.profile }
    const { avatarId, name } = entry.owner.profile,
      avatar = TplMan.getTplInfo(TplName.AVATAR, avatarId)
    if (avatar) UIRole.addAvatar(avatar, box, FIGURES[place])
    else UIRole.removeUIRole(box)
    this.set(`nameLab${place}`, { text: name, visible: !title?.visible })
    this.set(`guildLab${place}`, { text: owner.guildName || '暂无仙盟' })
    if (title) {
      title.getChildByName<Sprite & { text: string }>('name')!.text = name
      title.getChildByName<Sprite & { skin: string }>('img')!.skin = this.getTitleUrl(place)
    }
    this.set(`admiredTimes${place}`, { text: `${admiredTimes}` })
    this.set(`btnAdmired${place}`, { disabled: !this.isCanAdmired(place) })
  }

  private isCanAdmired(place: number): boolean {
    return this.funcId === FuncId.SKYBATTLE
      ? SkyBattleStore.isCanAdmired(place + 1)
      : ArenaStore.isCanAdmired(this.dataSource[place].owner._idHex)
  }

  /** Shows the thumb at once: nobody waits for an answer, and none takes it back. */
  private onClickAdm(place: number) {
    const entry = this.dataSource[place]
    entry.admiredTimes = (entry.admiredTimes ?? 0) + 1
    if (this.funcId === FuncId.SKYBATTLE) SkyBattleStore.thumbs.push(place + 1)
    else ArenaStore.admire(entry.owner._idHex)
    this.refresh()
    if (this.funcId === FuncId.ARENA) Managers.arena.sendThumb(place)
    else if (this.funcId === FuncId.CHAMPION) Managers.championshipsMan.sendThumb(place)
    else Managers.skyBattleMan.admire(place + 1)
  }

  /** The title that a place of the board brings. */
  private getTitleUrl(place: number): string {
    const { funcId } = this,
      table = funcId === FuncId.ARENA ? TplName.ARENA_SEASON_PRIZE : TplName.CHAMPION_PRIZE,
      prize = funcId === FuncId.SKYBATTLE ? undefined : TplMan.getTplInfo(table, place + 1),
      title = TplMan.getTplInfo(TplName.TITLE, prize?.titleId ?? 1)
    return title ? ResMan.getUrl(ResType.IMAGE_ICON, `title${title.icon}`) : PLAIN_TITLE
  }
}
