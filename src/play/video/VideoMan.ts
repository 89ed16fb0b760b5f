import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { BattleMsg, type BattleScript, type VideoEntry, VideoMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { VideoType } from '../battle/VideoType'
import { ChatChannel } from '../chat/ChatChannel'
import { ChatLinkUtil } from '../chat/ChatLinkUtil'
import { DropDown } from '../common/DropDown'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { modeOf } from './modes'
import { VideoStore } from './VideoStore'

/** In which order a list can stand. */
const orders: [name: string, value: (entry: VideoEntry) => number][] = [
  ['最新', ({ data }) => data.replayProfile.createDate],
  ['播放最多', ({ data }) => data.playedTimes],
  ['点赞最多', ({ data }) => data.admiredTimes],
]
/** Fights count as near the player's level when one of the two is at most so far from it. */
const NEAR = 10
/** Where the player's note book keeps how many likes he has seen. */
const SEEN = 'videoLikes'

/** Recorded fights: those of others in the hall, the player's own ones, and his favourites. It plays any of them for all features. */
export class VideoMan extends PopupMan<'Video'> {
  static readonly TYPE_VIDEO_SELF = 1
  static readonly TYPE_VIDEO_SELF_FAV = 2
  static readonly TYPE_VIDEO_AREA = 3
  static readonly TYPE_VIDEO_CHAMPION = 4
  static readonly TYPE_VIDEO_LEARN_FROM = 5
  static readonly TYPE_VIDEO_TIANQIZHIBA = 6

  private order!: DropDown<(typeof orders)[number]>
  /** A replay shows. */
  private isPlaying = false
  /** What the choice of a channel is about. */
  private shared = { group: 0, replayIdHex: '', text: '' }

  constructor() {
    super('Video')
  }

  /** Fetches a fight that was kept and shows it from its start. */
  getVideo(replayIdHex: string, funcId: number = FuncId.VIDEO): void {
    this.sendMsg(BattleMsg.VIDEO_DATA_REQ, { replayIdHex, funcId })
  }

  /** Counts that a fight is watched. */
  playVideoTimes(group: number, replayIdHex: string): void {
    this.sendMsg(VideoMsg.VIDEO_PLAY_REQ, { group, replayIdHex })
  }

  collectVideo(group: number, replayIdHex: string): void {
    this.sendMsg(VideoMsg.VIDEO_FAV_REQ, { group, replayIdHex })
  }

  uncollectVideo(group: number, replayIdHex: string): void {
    this.sendMsg(VideoMsg.CANCEL_VIDEO_FAV_REQ, { group, replayIdHex })
  }

  admiredVideo(group: number, replayIdHex: string): void {
    this.sendMsg(VideoMsg.VIDEO_DO_LIKE_REQ, { group, replayIdHex })
  }

  /** What each hero did in a fight: the statistics open with the answer. */
  showFightDataFun(_group: number, replayIdHex: string): void {
    this.sendMsg(BattleMsg.REPORT_DATA_REQ, { replayIdHex })
  }

  /** Asks over the pressed button where to tell of a fight; `x` and `y` are the button's corner on the stage. */
  shareVideo(
    group: number,
    replayIdHex: string,
    { x, y, width }: { x: number; y: number; width: number },
    nameA: string,
    nameB: string,
  ): void {
    const { shareViewContent: choice } = this._ui,
      place = this._ui.stageToLocal(x + width / 2, y),
      story = VideoStore.find(replayIdHex)?.data.replayProfile.story,
      link = ChatLinkUtil.getFightChat(replayIdHex, `[${nameA}VS${nameB}]`)
    this.shared = { group, replayIdHex, text: `我分享了${modeOf(story?.funcId)}战斗${link},请点击查看录像！` }
    choice.pos(Math.max(0, Math.min(place.x - choice.width / 2, this._ui.width - choice.width)), place.y - choice.height)
    choice.visible = true
  }

  protected override hears(): Hears {
    const count = (id: string, counter: 'playedTimes' | 'sharedTimes' | 'admiredTimes', num: number) =>
      VideoStore.patch(id, ({ data }) => (data[counter] = num))
    return {
      [VideoMsg.VIDEO_SELF_REC]: ({ list }) => VideoStore.replace([VideoMan.TYPE_VIDEO_SELF, VideoMan.TYPE_VIDEO_SELF_FAV], list),
      [VideoMsg.VIDEO_SELF_LIKE_REC]: ({ num }) => (VideoStore.likeNum = num),
      [VideoMsg.VIDEO_ADD_ONE_REC]: ({ item }) => VideoStore.add(item),
      [VideoMsg.VIDEO_GROUP_TPYE_REC]: ({ group, list }) => VideoStore.replace([group], list),
      [VideoMsg.VIDEO_PLAY_REC]: ({ replayIdHex, num }) => count(replayIdHex, 'playedTimes', num),
      [VideoMsg.VIDEO_SHARE_REC]: ({ replayIdHex, num }) => count(replayIdHex, 'sharedTimes', num),
      [VideoMsg.VIDEO_DO_LIKE_REC]: ({ replayIdHex, num }) => {
        count(replayIdHex, 'admiredTimes', num)
        VideoStore.patch(replayIdHex, entry => (entry.isCanAdmire = false))
      },
      [VideoMsg.VIDEO_FAV_REC]: ({ replayIdHex }) => VideoStore.collect(replayIdHex, true),
      [VideoMsg.CANCEL_VIDEO_FAV_REC]: ({ replayIdHex }) => VideoStore.collect(replayIdHex, false),
      [BattleMsg.VIDEO_DATA_REC]: ({ play }) => this.play(play),
      [GameCmd.BATTLE_CLEAN]: () => {
        if (this.isPlaying) this.sendCmd(GameCmd.VIDEO_PLAYOVER)
        this.isPlaying = false
      },
    }
  }

  protected override taps(): Taps<'Video'> {
    return {
      BtnClose: () => this.closeUI(),
      btnTypeChoose: () => this.order.toggle(),
      cbLevelCs: () => Screens.drawLater(this),
      btnShareToWorld: () => this.share(ChatChannel.TPYE_ZONE),
      btnShareToGang: () => this.share(ChatChannel.TPYE_GUILD),
    }
  }

  override draw() {
    const { tabType, jiFenTab, likeContent, likeNum, cbLevelCs, listContent, noAnythingBox } = this._ui,
      { group } = this,
      [, value] = this.order.chosen!,
      { level } = this.data.master,
      isNear = ({
        data: {
          replayProfile: { A, B },
        },
      }: VideoEntry) => [A, B].some(({ ms }) => Math.abs(ms.level - level) <= NEAR)
    jiFenTab.visible = !tabType.selectedIndex
    likeContent.visible = group === VideoMan.TYPE_VIDEO_SELF
    likeNum.text = `${VideoStore.likeNum}`
    if (likeContent.visible && this.hasNewLikes) this.data.master.writeNoteBook(SEEN, VideoStore.likeNum)
    const entries = VideoStore.groupOf(group).filter(entry => !cbLevelCs.selected || isNear(entry))
    listContent.array = entries.sort((a, b) => value(b) - value(a))
    noAnythingBox.visible = VideoStore.known.has(group) && !entries.length
  }

  protected override initUI() {
    const { tabType, jiFenTab, choseType, shareViewContent, btnTypeChoose, labType, listType, dotOwn } = this._ui
    RedDotMan.regDot(DotId.VIDEO_ENTER, dotOwn)
    shareViewContent.visible = false
    for (const tab of [tabType, jiFenTab]) tab.selectHandler = () => this.look()
    this.order = new DropDown({ button: btnTypeChoose, label: labType, box: choseType, list: listType }, ([name]) => name)
    this.order.handler = () => Screens.drawLater(this)
    this.order.fill(orders)
  }

  protected override afterOpen() {
    this.look()
  }

  /** Every other tap leaves the choice that stands open. */
  protected override onClick() {
    this._ui.shareViewContent.visible = false
  }

  protected override tell() {
    RedDotMan.setDot(DotId.VIDEO_ENTER, this, this.hasNewLikes)
  }

  private get hasNewLikes(): boolean {
    return VideoStore.likeNum > (this.data.master.readNoteBook(SEEN) ?? 0)
  }

  /** The list that is chosen: those of the hall have tabs of their own. */
  private get group(): number {
    const { tabType, jiFenTab } = this._ui
    return tabType.selectedIndex || VideoMan.TYPE_VIDEO_AREA + jiFenTab.selectedIndex
  }

  /** The player looks at another list. */
  private look() {
    const { group } = this
    this.onClick()
    this._ui.listContent.scrollTo(0)
    this.askFor(() => {
      if (group >= VideoMan.TYPE_VIDEO_AREA) this.sendMsg(VideoMsg.VIDEO_GROUP_TPYE_REQ, { group })
      else this.sendMsg(VideoMsg.VIDEO_SELF_REQ)
    })
    Screens.drawLater(this)
  }

  /** Whosever fight it was, it is none of his now: one that goes on behind it comes back. */
  private play(play: BattleScript) {
    Managers.battleMan.watchBattle(play, FuncId.VIDEO, null, null, VideoType.REPLAY)
    this.isPlaying = true
    this.sendCmd(GameCmd.VIDEO_PLAYSTART)
  }

  private share(channel: number) {
    const { text, ...fight } = this.shared
    this.onClick()
    if (!Managers.chatMan.chatToServer(channel, text)) return
    this.sendMsg(VideoMsg.VIDEO_SHARE_REQ, { ...fight, channel })
    Managers.noticeMan.showNotice('分享成功请到聊天室查看')
  }
}
