/*
 * Lets the player look through heads, frames, figures and titles and put them on. Each kind has a
 * DecorateTab that sorts its list and hands the chosen item back to a show function here, which
 * fills the panel beside the list. Choosing a tab runs sort, which begins that list anew, while
 * draw only renews what is shown. A tap merely asks the server; the list is sorted again when the
 * changed profile arrives.
 */
import type { Label } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { CdTimer } from '../../frame/util/CdTimer'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { isUnlocked, PersonalMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { UIRole } from '../common/UIRole'
import { HeroTJStore } from '../hero/HeroTJStore'
import { Managers } from '../Managers'
import { DecorateStore } from './DecorateStore'
import { type Decoration, DecorateTab } from './DecorateTab'

/**
 * These are the positions in tabType. The boxes in sort and the tabs in the tab getter stand in
 * the same order and must be changed together with them.
 */
const HEADS = 0,
  FRAMES = 1,
  AVATARS = 2,
  TITLES = 3
/** The types of avatars. */
const HERO = 1,
  SKIN = 2
const FIGURE = 0.8

/** The things that a player wears: head, frame, figure and title. */
export class PersonalDecorateMan extends PopupMan<'PersonalDecorate'> {
  static readonly getIns = single(() => new PersonalDecorateMan('PersonalDecorate'))
  private heads!: DecorateTab<Row<'HEAD'>>
  private frames!: DecorateTab<Row<'HEAD_FRAME'>>
  private avatars!: DecorateTab<Row<'AVATAR'>>
  private titles!: DecorateTab<Row<'TITLE'>>
  /** Which figures are to be seen; it stays until the next time. */
  private type = HERO

  openTab(tab: number): void {
    // Opening turns to the heads, so the wanted tab is set afterwards.
    this.openUI()
    this._ui.tabType.selectedIndex = tab
  }

  openByFrameId(frameId: number): void {
    this.openTab(FRAMES)
    // This comes after the tab is opened: sorting gives the list its final order and puts the
    // choice back to the top, which would undo an earlier choice.
    this.frames.choose(frameId)
  }

  openByTitleId(titleId: number): void {
    this.openTab(TITLES)
    this.titles.choose(titleId)
  }

  protected override hears(): Hears {
    return {
      // Other changes of the profile leave order and choice alone; only a newly worn thing of the
      // tab in view sorts it again.
      [GameCmd.PROFILE_CHANGE]: () => this.isOpen && this.tab?.isWornAnew && this.sort(),
      [GameCmd.ADD_FRAME]: () => this.sort(FRAMES),
      [GameCmd.ADD_TITLE]: () => this.sort(TITLES),
    }
  }

  protected override taps(): Taps<'PersonalDecorate'> {
    const ui = this._ui
    return {
      btnHead: () => this.sendMsg(PersonalMsg.CHANGE_HEAD_REQ, { headIcon: ui.listHead.selectedItem!.tpl.id }),
      btnFrame: () => this.wear(ui.listFrame.selectedItem!, headFrame => this.sendMsg(PersonalMsg.CHANGE_FRAME_REQ, { headFrame })),
      btnTitle: () => this.wear(ui.listTitle.selectedItem!, titleId => this.sendMsg(PersonalMsg.CHANGE_TITLE_REQ, { titleId })),
      btnAvatar: () => {
        const { selectedItem } = ui.listAvatar
        if (selectedItem) this.sendMsg(PersonalMsg.CHANGE_AVATAR_REQ, { avatarId: selectedItem.tpl.id })
        else Managers.noticeMan.showNotice('请先选择形象')
      },
      btnAvatarHero: () => this.showAvatars(HERO),
      btnAvatarSkin: () => this.showAvatars(SKIN),
    }
  }

  protected override initUI() {
    const ui = this._ui,
      mayShow = (row: Row<'HEAD'> | Row<'AVATAR'>, hero: (id: number) => boolean) =>
        isUnlocked(row, { hero, vip: this.data.master.vip, skin: DecorateStore.isGotSkin })
    this.heads = new DecorateTab({
      list: ui.listHead,
      rows: TplMan.getTplInfo(TplName.HEAD)!,
      // Heads name a hero by protoId and avatars by hero id, so each hands its own test to
      // mayShow.
      isGot: row => mayShow(row, HeroTJStore.isGotProto),
      worn: 'headIcon',
      show: item => item && this.showHead(item),
    })
    this.frames = new DecorateTab({
      list: ui.listFrame,
      rows: TplMan.getTplInfo(TplName.HEAD_FRAME)!,
      isGot: ({ id }) => DecorateStore.isGotFrame(id),
      worn: 'headFrame',
      show: item => item && this.showFrame(item),
    })
    this.avatars = new DecorateTab({
      list: ui.listAvatar,
      rows: [],
      isGot: row => mayShow(row, HeroTJStore.isGotHero),
      worn: 'avatarId',
      // Unlike the other tabs, this one passes null on: showAvatar then falls back to the worn
      // figure.
      show: item => this.showAvatar(item),
    })
    this.titles = new DecorateTab({
      list: ui.listTitle,
      rows: TplMan.getTplInfo(TplName.TITLE)!,
      isGot: ({ id }) => DecorateStore.isGotTitle(id),
      worn: 'titleId',
      show: item => item && this.showWay(ui.btnTitle, item),
    })
    ui.tabType.selectHandler = () => this.sort()
  }

  protected override afterOpen() {
    this._ui.tabType.turnTo(HEADS)
  }

  override draw() {
    this.tab?.draw()
  }

  private get tab() {
    return [this.heads, this.frames, this.avatars, this.titles][this._ui.tabType.selectedIndex]
  }

  /** Shows the chosen tab from its beginning, or only if it is a certain one. */
  private sort(only?: number) {
    // New frames and titles may arrive before the popup was ever built. The empty object lets the
    // destructuring pass, and the next line ends the call.
    const { tabType, boxHead, boxFrame, boxAvatar, boxTitle } = this._ui ?? {}
    if (!this.isOpen || (only !== undefined && only !== tabType.selectedIndex)) return
    for (const [i, box] of [boxHead, boxFrame, boxAvatar, boxTitle].entries()) box.visible = i === tabType.selectedIndex
    // The rows of the figures depend on the type, so showAvatars sets them before it sorts.
    if (tabType.selectedIndex === AVATARS) this.showAvatars(this.type)
    else this.tab.sort()
  }

  /** Puts it on, or leads to where it is to be had. */
  private wear({ tpl, got }: Decoration<Row<'HEAD_FRAME' | 'TITLE'>>, ask: (id: number) => void) {
    // What isn't owned has a button too: it leads to the place named by gameActionId.
    if (got) ask(tpl.id)
    else GameAction.leaveFor(tpl.gameActionId)
  }
  private showWay(button: { label: string; visible: boolean }, { tpl, got }: Decoration<Row<'HEAD_FRAME' | 'TITLE'>>) {
    button.label = got ? '穿戴' : '前往'
    // Without an action there is nowhere to go, so the button shows only once the thing is owned.
    button.visible = got || !!tpl.gameActionId
  }

  private showHead({ tpl, got }: Decoration<Row<'HEAD'>>) {
    const { imgHead, headName, headGet, headTime, btnHead } = this._ui
    imgHead.skin = ResMan.getUrl(ResType.IMAGE_ICON, `head${tpl.icon}`)
    headName.text = tpl.name
    headGet.text = needOfHead(tpl)
    btnHead.gray = !got
    // Only a head that comes with skins can run out. It lasts as long as the longest of them: with
    // one skin for ever and one for a day, the end is -1.
    showTime(headTime, got, tpl.needType === 3 ? DecorateStore.getSkinTidsTime(StrUtil.splitToNumArr(tpl.needValue)) : -1)
  }

  private showFrame(item: Decoration<Row<'HEAD_FRAME'>>) {
    const { imgFrame, frameName, frameGet, frameTime, btnFrame } = this._ui,
      { id, icon, name, needDesc } = item.tpl
    imgFrame.skin = ResMan.getUrl(ResType.IMAGE_ICON, `headbox${icon}`)
    frameName.text = name
    frameGet.text = needDesc
    showTime(frameTime, item.got, DecorateStore.getFrameExpireTime(id), frameLeft)
    this.showWay(btnFrame, item)
  }

  private showAvatars(type: number) {
    const { btnAvatarHero, btnAvatarSkin } = this._ui
    this.type = type
    // Each button leads to the other type, so the one for the type in view is hidden.
    btnAvatarHero.visible = type === SKIN
    btnAvatarSkin.visible = type === HERO
    this.avatars.rows = TplMan.getTplInfo(TplName.AVATAR, null, { type })!
    // If the player wears a skin figure and looks at heroes, no item is in use and none is chosen,
    // so the worn figure stays in view. Only a player without any figure gets the first one chosen
    // for him.
    this.avatars.sort({ choosesFirst: !this.wornAvatar })
  }
  private get wornAvatar(): Row<'AVATAR'> | null {
    return TplMan.getTplInfo(TplName.AVATAR, this.data.master.profile.avatarId)
  }

  /** The chosen figure, or else the one that the player wears. */
  private showAvatar(item: Decoration<Row<'AVATAR'>> | null) {
    const { boxModel, boxAttr, avatarAttr, avatarGet, btnAvatar } = this._ui,
      row = item?.tpl ?? this.wornAvatar
    // With nothing chosen the button is gray even though the worn figure is shown, and a tap asks
    // the player to choose first.
    btnAvatar.gray = !item?.got
    if (!row) return
    const skin = row.needType === 3 && TplMan.getTplInfo(TplName.SKIN, row.needValue)
    UIRole.addAvatar(row, boxModel, FIGURE)
    avatarGet.text = needOfAvatar(row)
    // Only skins bring attributes, so the box is hidden for figures that come from heroes or VIP
    // levels.
    boxAttr.visible = !!skin
    if (skin) avatarAttr.array = AttrType.splitStr2Arr(skin.attr)
  }
}

const needOfVip = (level: number) => (level ? `VIP${level}级` : '初始拥有')

function needOfHead({ needType, needValue }: Row<'HEAD'>): string {
  if (needType === 1) return `获得英雄[${TplMan.getTplInfo(TplName.HERO, null, { protoId: Number(needValue) })?.[0]?.name}]`
  if (needType === 2) return needOfVip(Number(needValue))
  const skins = StrUtil.splitToNumArr(needValue).map(id => `[${TplMan.getTplInfo(TplName.SKIN, id)?.name}]`)
  // Any one of several skins is enough, which the ending "之一" says; a single skin goes without it.
  return `激活皮肤${skins.join('')}${skins.length > 1 ? '之一' : ''}`
}

function needOfAvatar({ needType, needValue }: Row<'AVATAR'>): string {
  if (needType === 2) return needOfVip(needValue)
  if (needType === 3) return `获得皮肤[${TplMan.getTplInfo(TplName.SKIN, needValue)?.name}]`
  const hero = TplMan.getTplInfo(TplName.HERO, needValue)
  return `获得英雄[${hero?.star}星${hero?.name}]`
}

/** @param end in server time, -1 for ever */
function showTime(label: Label, got: boolean, end: number, say?: (ms: number) => string) {
  label.text = got ? '永久' : '未获得'
  // Callers may pass -1 for a thing that isn't owned, as showHead does, so the end is replaced by
  // 0 here.
  CdTimer.showLeft(label, got ? end : 0, undefined, say)
}
/** The last day of a frame begins as 24:00:00. */
const frameLeft = (ms: number) => (ms > TimeUtil.ONEDAYMILLISECONDS ? TimeUtil.getDayHourStr(ms) : TimeUtil.getCdTimeStrByMs(ms))
