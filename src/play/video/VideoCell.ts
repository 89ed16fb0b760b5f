/*
 * Draws one recorded fight as a row of a list and hands taps on its buttons to Managers.videoMan.
 * `built` binds the buttons, and each handler reads `dataSource` when the tap comes, so it acts on
 * the entry that the cell holds at that moment. `fill` writes the counters, the marks and both
 * sides, for which `slotsOf` turns the positions of a BattleSide into nine slots. The cell raises
 * no counter itself: the numbers come with the entry, which VideoMan patches in VideoStore when
 * the server answers.
 */
import type { List, Sprite, TapEvent } from '../../engine'
import { HeroData } from '../../frame/data/HeroData'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { BattleSide, VideoEntry } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { BaseCell } from '../common/BaseCell'
import { holdMoved } from '../common/holdBack'
import { Managers } from '../Managers'
import { modeOf } from './modes'
import type { VideoSlot } from './VideoHeroIconCell'
import { VideoMan } from './VideoMan'

/** The slots in reading order, so that the front columns of both sides face each other. */
const ORDER = { a: [7, 4, 1, 8, 5, 2, 9, 6, 3], b: [1, 4, 7, 2, 5, 8, 3, 6, 9] }
/** Modes in which one side has attacked the other. */
const duels: number[] = [FuncId.ARENA, FuncId.LEARN_FROM]
/** From the left edge: four buttons, or three below the one that plays. */
const PLACES = { btnCollect: 194, btnDataShow: 254, btnShare: 314, btnAdmired: 374 },
  GAP = 8

/** A recorded fight: who stood where, who won, and what can be done with the record. */
export class VideoCell extends BaseCell<VideoEntry> {
  override built(): void {
    // A layout may lack some of these buttons; the optional call skips them instead of failing.
    const on = (name: string, act: (entry: VideoEntry, id: string, event: TapEvent) => void) =>
      this.part(name)?.on('click', this, (event: TapEvent) => act(this.dataSource, this.dataSource.data.replayProfile.replayIdHex, event))
    const { videoMan } = Managers
    on('btnToReplay', ({ group }, id) => {
      // in no list of the hall nobody counts
      if (group) videoMan.playVideoTimes(group, id)
      // Without a funcId, getVideo asks with FuncId.VIDEO.
      videoMan.getVideo(id)
    })
    on('btnCollect', ({ group, isCollect }, id) => (isCollect ? videoMan.uncollectVideo(group, id) : videoMan.collectVideo(group, id)))
    on('btnDataShow', ({ group }, id) => videoMan.showFightDataFun(group, id))
    on('btnAdmired', ({ group }, id) => videoMan.admiredVideo(group, id))
    on('btnShare', ({ group, data: { replayProfile } }, id, event) => {
      const { A, B } = replayProfile,
        button = this.part('btnShare')!
      // a tap elsewhere would close the choice
      event.stop()
      videoMan.shareVideo(group, id, { ...button.localToStage(0, 0), width: button.width }, A.ms.profile.name, B.ms.profile.name)
    })
  }

  protected override fill({ group, isCollect, isCanAdmire, data }: VideoEntry): void {
    const { playedTimes, sharedTimes, admiredTimes, replayProfile } = data,
      { winner, round, roundMax, story, createDate } = replayProfile,
      isArena = story?.funcId === FuncId.ARENA,
      isDuel = duels.includes(story?.funcId ?? 0)
    this.set('playNumLabel', { text: `${playedTimes}` })
    this.set('shareLabel', { text: `${sharedTimes}` })
    this.set('admiredLabel', { text: `${admiredTimes}` })
    this.set('replayProfileRoundTxt', { text: `${round}/${roundMax}回合` })
    this.set('replayProfileName', { text: modeOf(story?.funcId) })
    this.set('replayProfileCreateTime', { text: TimeUtil.getTimeStmapStr(createDate, '[YY]-[MM]-[DD] [hh]:[mm]') })
    this.set('attackTypeLabel', { visible: isDuel })
    this.set('defenseTypeLabel', { visible: isDuel })
    for (const [side, own] of [
      ['A', 'a'],
      ['B', 'b'],
    ] as const) {
      const { ms } = replayProfile[side],
        rank = replayProfile[`extra${side}`]?.rank ?? -1,
        won = (winner === 1) === (side === 'A')
      // Only winner 1 means that A won; any other value counts as a victory of B, so each side
      // shows exactly one of its two marks.
      this.set(`side${side}WinMark`, { visible: won })
      this.set(`side${side}FailMark`, { visible: !won })
      this.set(`side${side}RoleName`, { text: ms.profile.name })
      this.set(`roleLevel${side}`, { text: `${ms.level}级` })
      this.set(`side${side}RolePower`, { text: `${ms.power}` })
      this.set(`rank${side}Box`, { visible: isArena })
      // Ranks count from 0: rank 0 reads "1", while a missing extra gives -1 and reads as not
      // ranked.
      this.set(`rankName${side}`, { text: rank < 0 ? '未上榜' : `${rank + 1}` })
      this.part(`side${side}RoleList`)!.getChildByName<List<VideoSlot>>('heroList')!.array = slotsOf(replayProfile[side], own)
    }
    // placeButtons reads the width of btnDataShow, so it must not run in a layout without that
    // button. Groups 1 and 2, the player's fights and his favourites, lie below 3 and count as
    // own.
    if (this.part('btnDataShow')) this.placeButtons(group < VideoMan.TYPE_VIDEO_AREA)
    const star = this.part('btnCollect')
    if (star) holdMoved(replayProfile.replayIdHex, star)
    this.set('btnCollect', { skin: `img/Video/btn_${isCollect ? 6 : 3}.png` })
    this.set('btnAdmired', { gray: !isCanAdmire })
    this.set('admireDot', { visible: !!isCanAdmire })
  }

  /** Nobody likes his own fights. */
  private placeButtons(isOwn: boolean) {
    // All four places are set first, because the cell may have been arranged for an own fight
    // before.
    for (const [name, x] of Object.entries(PLACES)) this.set(name, { x })
    this.set('btnAdmired', { visible: !isOwn })
    if (!isOwn) return
    const { width } = this.part<Sprite>('btnDataShow')!,
      x = this.part('btnToReplay')!.x - width / 2
    // The middle button is centred on btnToReplay. With that at 300 and a width of 50, `x` is 275
    // and the three stand at 217, 275 and 333.
    for (const [i, name] of ['btnCollect', 'btnDataShow', 'btnShare'].entries()) this.set(name, { x: x + (i - 1) * (width + GAP) })
  }
}

/** Nine slots; where a hero's record is missing, nobody stands. */
export const slotsOf = ({ grids, hs, bg }: BattleSide, side: 'a' | 'b'): VideoSlot[] =>
  ORDER[side].map(pos => {
    // Position 1 comes out at index 2 for side a but at index 0 for side b. An empty position
    // still yields `{}`, so the list keeps nine cells and VideoHeroIconCell can clear an old icon.
    const grid = grids.find(grid => grid.pos === pos),
      record = hs.find(({ _idHex }) => _idHex === grid?._idHex)
    return record ? { heroData: new HeroData(record), heroBg: bg?.heros.find(({ heroIdHex }) => heroIdHex === record._idHex) } : {}
  })
