import type { CheckBox } from '../../engine'
import { GameIdDef } from '../../frame/def/GameIdDef'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { NativeBridge } from '../../frame/NativeBridge'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { PersonalMsg, type Sounds } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { DropDown } from '../common/DropDown'
import { UIRole } from '../common/UIRole'
import { MyGuildStore } from '../guild/MyGuildStore'
import { Managers } from '../Managers'
import { PlatformSdk } from '../platform/PlatformSdk'
import { SkinGetMan } from '../skinWear/SkinGetMan'
import { DecorateStore } from './DecorateStore'
import { PersonalBugMan } from './PersonalBugMan'
import { PersonalDecorateMan } from './PersonalDecorateMan'
import { PersonalGiftMan } from './PersonalGiftMan'
import { PersonalRenameMan } from './PersonalRenameMan'

/** Where the buttons for gift codes and for other accounts stand: one alone, or side by side. */
const ALONE = 375,
  BESIDE = 261
const FIGURE = 0.8
/** A city in its list, the height up to which that doesn't scroll, and what its paper needs besides. */
const CITY = 34,
  HIGHEST = 200,
  EDGE = 4

const citiesOf = (province: number) => TplMan.getTplInfo(TplName.CITY, null, { province }) ?? []

/** The player himself: who he is, where he lives, what he wears and what he wants to hear. */
export class SpaceMan extends PopupMan<'PersonalSpace'> {
  /** Undefined until the server has sent it. */
  private config?: Sounds
  private provinces!: DropDown<Row<'PROVINCE'>>
  private cities!: DropDown<Row<'CITY'>>

  constructor() {
    super('PersonalSpace')
  }

  get musicOn(): boolean {
    return !!this.config?.music
  }
  get soundOn(): boolean {
    return !!this.config?.soundEffects
  }
  get voiceOn(): boolean {
    return !!this.config?.voice
  }

  protected override hears(): Hears {
    return {
      [PersonalMsg.CONFIG_REC]: ({ config }) => this.hear(config),
      [PersonalMsg.DECORATE_DATA_REC]: ({ show }) => DecorateStore.init(show),
      [PersonalMsg.DELETE_REC]: body => DecorateStore.delete(body),
      [PersonalMsg.ACTIVE_SKIN_REC]: ({ skin }) => {
        DecorateStore.addSkin(skin)
        SkinGetMan.getIns().showGetInfoSkin(skin.tid)
      },
      [PersonalMsg.ACTIVE_FRAME_REC]: ({ frame }) => {
        DecorateStore.addFrame(frame)
        PersonalDecorateMan.getIns().openByFrameId(frame.tid)
      },
      [PersonalMsg.ACTIVE_TITLE_REC]: ({ title }) => {
        DecorateStore.addTitle(title)
        PersonalDecorateMan.getIns().openByTitleId(title.tid)
      },
    }
  }

  protected override taps(): Taps<'PersonalSpace'> {
    // one answer is waited for at a time: an older one would undo what was tapped since
    const sound = () => this.isUnderWay(PersonalMsg.CONFIG_REQ) || this.tellSounds()
    return {
      btnRename: () => this.rename(),
      btnProvince: () => this.provinces.toggle(),
      btnCity: () => this.cities.toggle(),
      btnDecorate: () => PersonalDecorateMan.getIns().openUI(),
      cbSound: sound,
      cbMusic: sound,
      cbVoice: sound,
      btnGift: () => PersonalGiftMan.getIns().openUI(),
      btnLogout: () => PlatformSdk.logout(),
      btnFaq: () => NativeBridge.call('openFaq'),
      btnCopyGUID: () => NativeBridge.call('copyGUID'),
      btnBug: () => PersonalBugMan.getIns().openUI(),
    }
  }

  protected override initUI() {
    const ui = this._ui,
      isOverseas = String(GlobalConfig.gameId) === GameIdDef.OVERSEAS
    this.provinces = new DropDown(
      { button: ui.btnProvince, label: ui.labProvince, box: ui.choseProvince, list: ui.listProvince },
      ({ name }) => name,
    )
    this.provinces.handler = ({ code }) => {
      this.showCities(code)
      this.move()
    }
    this.cities = new DropDown({ button: ui.btnCity, label: ui.labCity, box: ui.choseCity, list: ui.listCity }, ({ name }) => name)
    this.cities.handler = () => this.move()
    ui.btnBug.visible = false
    ui.btnFaq.visible = ui.btnCopyGUID.visible = isOverseas
    ui.btnLogout.visible = GlobalConfig.isNative
    ui.btnGift.visible = !NativeBridge.isIOSVerify
    if (!GlobalConfig.isNative || NativeBridge.isIOSVerify) ui.btnGift.x = ui.btnLogout.x = ALONE
    else ui.btnGift.x = BESIDE
  }

  protected override afterOpen() {
    if (!this.isUnderWay(PersonalMsg.CONFIG_REQ)) this.showSounds()
  }

  override draw() {
    const ui = this._ui,
      { master, zoneCode, zoneName } = this.data,
      { profile } = master
    ui.labName.text = master.name
    ui.labLevel.text = `${master.level}`
    ui.labVip.text = `V${master.vip}`
    ui.labSrv.text = `${zoneCode} ${zoneName}`
    ui.labGuild.text = MyGuildStore.getMyGuildData()?.guildName ?? '尚未加入'
    if (!profile.name) return GlobalConfig.reportError('normalError', 'spaceMan-refresnInfo，profile不存在')
    const title = TplMan.getTplInfo(TplName.TITLE, profile.titleId),
      avatar = TplMan.getTplInfo(TplName.AVATAR, profile.avatarId)
    ui.imgTitle.skin = title ? ResMan.getUrl(ResType.IMAGE_ICON, `title${title.icon}`) : ''
    if (avatar) UIRole.addAvatar(avatar, ui.boxModel, FIGURE)
    // a place that was just chosen stands there until the server has it
    if (this.isUnderWay(PersonalMsg.CHANGE_AREA_REQ)) return
    const provinces = TplMan.getTplInfo(TplName.PROVINCE) ?? []
    this.provinces.fill(
      provinces,
      Math.max(
        0,
        provinces.findIndex(({ code }) => code === profile.province),
      ),
    )
    this.showCities(profile.province, profile.city)
  }

  private showCities(province: number, city?: number) {
    const { listCity, bgCity } = this._ui,
      cities = citiesOf(province)
    this.cities.fill(
      cities,
      Math.max(
        0,
        cities.findIndex(({ code }) => code === city),
      ),
    )
    // an open list keeps its cities
    listCity.height = Math.min(HIGHEST, listCity.array!.length * CITY)
    bgCity.height = listCity.height + EDGE
  }

  /** Tells where the player lives now. */
  private move() {
    const [province, city] = [this.provinces.chosen!.code, this.cities.chosen!.code]
    this.sendMsg(PersonalMsg.CHANGE_AREA_REQ, { province, city })
  }

  private rename() {
    const level = TplMan.getGlobalValue(GlobalId.RENAME_LEVEL),
      { master } = this.data
    if (master.level < level && master.vip < TplMan.getGlobalValue(GlobalId.RENAME_VIP))
      Managers.noticeMan.showNotice(`${level}级后可以改名`)
    else PersonalRenameMan.getIns().openUI()
  }

  /** What the player wants to hear holds at once. Music that plays goes on: it may be that of a fight. Only that of the login ends here. */
  private hear(config: Sounds) {
    this.config = config
    Object.assign(SoundMan, { musicOn: config.music, soundOn: config.soundEffects, voiceOn: config.voice })
    SoundMan.stopBGM('launch')
    if (!config.music) SoundMan.stopMusic()
    else if (!SoundMan.hasMusic) SoundMan.playBGM()
    // what was tapped since is still to be said
    if (this.isUnderWay(PersonalMsg.CONFIG_REQ) && this.switches.some(([box, on]) => box.selected !== on)) this.tellSounds()
    else if (this.isOpen) this.showSounds()
  }

  /**
   * Nobody knows yet what stands in them before the server has told: one tap would switch the others off.
   * Other news leave them alone: what was tapped a moment ago goes along with the next tap.
   */
  private showSounds() {
    for (const [box, selected] of this.switches) Object.assign(box, { selected, disabled: !this.config })
  }

  /** Each with what the server has said of it. */
  private get switches(): [CheckBox, boolean][] {
    const { cbMusic, cbSound, cbVoice } = this._ui
    return [
      [cbMusic, this.musicOn],
      [cbSound, this.soundOn],
      [cbVoice, this.voiceOn],
    ]
  }

  private tellSounds() {
    const { cbMusic, cbSound, cbVoice } = this._ui
    this.sendMsg(PersonalMsg.CONFIG_REQ, { music: cbMusic.selected, soundEffects: cbSound.selected, voice: cbVoice.selected })
  }
}
