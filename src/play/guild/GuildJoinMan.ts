/*
 * Lets a player without a guild browse the guilds, search for one, or found his own, on three
 * tabs. Taps send requests; GuildMan stores the lists that are answered in AllGuildStore, and draw
 * shows them from there. The one state kept here is whether the third tab shows results or the
 * search field. Once the player belongs to a guild, GuildMan leads him from here to the hub.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { GUILD_LEVELS, type GuildInfo, GuildMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { Managers } from '../Managers'
import { AllGuildStore } from './AllGuildStore'
import { GuildManifesto1Man } from './GuildManifesto1Man'
import { joinRules } from './GuildSetUpCell'
import { levelRow } from './levelRow'

/** The first tab. */
const LIST = 0
const BAR_TAB = 4

/**
 * How many members fit depends on the guild's level: one of level 1 that holds 10 is full at 10.
 */
const isFull = ({ level, memberNum }: GuildInfo) => memberNum >= levelRow('GUILD', level).memberNum

/** For players without a guild: to find one, or to found it. */
export class GuildJoinMan extends BaseMan<'GuildJoin'> {
  /** What the last search has found stands in place of its field. */
  private showsFound = false

  constructor() {
    super('GuildJoin')
  }

  /**
   * Called by the rows of the list. The screen stays open, since a guild may first want to look at
   * the application.
   */
  joinGuild(guildIdHex: string): void {
    this.sendMsg(GuildMsg.GUILD_APPLY_ASK, { guildIdHex })
  }

  protected override hears(): Hears {
    return {
      // Set by the answer, not by the tap, so the search field stays until there are results to
      // show. The results themselves are stored by GuildMan, which hears the same message.
      [GuildMsg.GUILD_SEARCHLIST_REC]: () => {
        this.showsFound = true
      },
    }
  }

  protected override taps(): Taps<'GuildJoin'> {
    const { createInfoInput, searchInput, searchGuildList } = this._ui
    return {
      btnInfo: () => GuildManifesto1Man.getIns().choose(info => createInfoInput.apply({ text: info })),
      btnCreate: () => this.found(),
      btnSearch: () => {
        // A key of nothing but blanks is refused; any other is sent as it was typed, blanks
        // included.
        if (searchInput.text.trim()) this.sendMsg(GuildMsg.GUILD_LIST_ASK, { key: searchInput.text })
        else Managers.noticeMan.showNotice('请输入需要查找的内容')
      },
      btnBackSearch: () => {
        this.showsFound = false
        // The next results then start at their first row, not where the player had scrolled to in
        // these.
        searchGuildList.scrollTo(0)
        Screens.drawLater(this)
      },
    }
  }

  protected override initUI() {
    const { tabType, createSetting, createLevel, createVipTip } = this._ui
    tabType.selectHandler = () => Screens.drawLater(this)
    joinRules.show(createSetting, createLevel, { verify: true, levelRequired: GUILD_LEVELS[0] })
    createVipTip.text = `需达VIP${TplMan.getGlobalValue(GlobalId.GUILD_VIP)}才可创建仙盟`
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(BAR_TAB)
    this.showsFound = false
    this._ui.tabType.selectedIndex = LIST
    // Without a key this asks for the general list, whereas btnSearch sends the same message with
    // one.
    this.sendMsg(GuildMsg.GUILD_LIST_ASK, {})
  }

  /** A filter was ticked. */
  protected override onClick() {
    Screens.drawLater(this)
  }

  override draw() {
    const ui = this._ui,
      { selectedIndex } = ui.tabType,
      shown = [ui.guildListBox, ui.createGuildBox, this.showsFound ? ui.searchResultBox : ui.searchBox][selectedIndex],
      [reachable, roomy] = [0, 1].map(box => ui.checkBoxs.chosen.includes(box)),
      { level } = this.data.master
    for (const box of [ui.guildListBox, ui.createGuildBox, ui.searchBox, ui.searchResultBox]) box.visible = box === shown
    // An unticked filter lets every guild pass. With the first one ticked, a player of level 30
    // sees a guild that requires 22, but not one that requires 40. Both ticked, a guild must meet
    // both.
    ui.guildList.array = AllGuildStore._guildList?.filter(
      guild => (!reachable || guild.levelRequired <= level) && (!roomy || !isFull(guild)),
    )
    ui.searchGuildList.array = AllGuildStore.found
    const list = shown === ui.guildListBox ? ui.guildList : ui.searchGuildList
    // A list that has no array yet has no length either, so it doesn't count as empty, and the box
    // stays hidden until an answer has really brought nothing.
    ui.noAnythingBox.visible = (shown === ui.guildListBox || shown === ui.searchResultBox) && list.array?.length === 0
    ui.createMoneyBox.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_PRICE, true)
    ui.createVipTip.visible = this.data.master.vip < TplMan.getGlobalValue(GlobalId.GUILD_VIP)
  }

  /**
   * Checks the name alone before asking. Whether the player's VIP level suffices isn't checked
   * here, so the request goes out all the same and may be refused.
   */
  private found() {
    const { createNameInput, createInfoInput, createSetting, createLevel } = this._ui,
      name = createNameInput.text,
      refusal = StrUtil.getNameRefusal(name),
      { verify, levelRequired } = joinRules.read(createSetting, createLevel)
    if (refusal) Managers.noticeMan.showNotice(refusal)
    else this.sendMsg(GuildMsg.GUILD_CREATE_ASK, { name, info: createInfoInput.text, verify, level: levelRequired })
  }
}
