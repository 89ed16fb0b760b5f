/*
 * Names the commands that the parts of the client send one another, and ties each name to the type
 * of its value. The strings of `GameCmd` are the keys under which `LogicModule` keeps the
 * handlers; `CmdName` is their union, `CmdData` lists the values by string, and `DataOf` looks a
 * value up for `sendCmd` and for the `hears` of a manager. Only the table of names exists at run
 * time, so nothing checks there that a value fits its command.
 */
import type { PlayerSummary, Rune } from '../protocol'

/** News between the parts of the client. A command never leaves it; every handler has run when `sendCmd` returns. */
export const GameCmd = {
  LOGIN: 'login',
  PRE_LOAD: 'preLoad',
  TEMPLATES_PARSED: 'templateParsed',
  SOCKET_CONNECTED: 'socket_connected',
  SOCKET_CLOSE: 'socket_close',
  SOCKET_RECONNECTED: 'socket_reconnected',
  SOCKET_UNREADABLE: 'socket_unreadable',
  SERVER_CONNECTED: 'server_connected',
  FUNC_INIT: 'funcInit',
  FUNC_OPEN: 'funcOpen',
  CLOSE_MAIN_CITY: 'closeMainCity',
  LEVEL_CHANGE: 'levelChange',
  M0_CHANGE: 'm0Change',
  M1_CHANGE: 'm1Change',
  M2_CHANGE: 'm2Change',
  VIP_CHANGE: 'vipChange',
  VIP_DATA_CHANGE: 'vipDataChange',
  PAY_DATA_CHANGE: 'payDataChange',
  HERO_EXP_CHANGE: 'heroExpChange',
  HERO_ASH_CHANGE: 'heroAshChange',
  FRIENDSHIP_CHANGE: 'friendshipChange',
  CRYSTAL_CHANGE: 'crystalChange',
  LEAF_CHANGE: 'leafChange',
  LADDERSORCE_CHANGE: 'ladderSorceChange',
  P0_CHANGE: 'p0Change',
  P1_CHANGE: 'p1Change',
  P2_CHANGE: 'p2Change',
  P3_CHANGE: 'p3Change',
  P4_CHANGE: 'p4Change',
  ID_HEX: 'IdHex',
  PROFILE_CHANGE: 'profileChange',
  ARCHIVE_CHANGE: 'archiveChange',
  LOGIN_DAYS_CHANGE: 'loginDaysChange',
  MASTER_STAUTS_CHANGE: 'masterStatusChange',
  CREATE_MASATER_SUCC: 'createRoleSucc',
  DECORATE_INIT: 'decorateInit',
  ADD_FRAME: 'addFrame',
  DELETE_FRAME: 'deleteFrame',
  ADD_TITLE: 'addTitle',
  DELETE_TITLE: 'deleteTitle',
  ADD_SKIN: 'addSkin',
  DELETE_SKIN: 'deleteSkin',
  WALLET_CHANGE: 'walletChange',
  MISSION_CHANGE: 'missionChange',
  POSITION_CHANGE: 'positionChange',
  CP_CHANGE: 'CPChange',
  DONGTIANFUDI_DATA_CHANGE: 'DongTianFuData_Data_Update',
  HERO_BASE_CHANGE: 'heroBaseChange',
  HERO_TID_CHANGE: 'heroTidChange',
  HERO_LEVEL_CHANGE: 'heroLevelChange',
  HERO_GRADE_CHANGE: 'heroGradeChange',
  HERO_EQUIP_ON: 'heroEquipOn',
  HERO_EQUIP_OFF: 'heroEquipOff',
  HERO_EQUIP_REFINE: 'heroEquipRefine',
  HERO_EQUIP_RECAST: 'heroEquipRecast',
  HERO_EQUIP_MARK: 'heroEquipMark',
  HERO_RUNE_ON: 'heroRuneOn',
  HERO_RUNE_OFF: 'heroRuneOff',
  HERO_RUNE_TUPO: 'heroRuneTupo',
  HERO_RUNE_LEVEL_UP: 'heroRuneLevelUp',
  HERO_FAIRY_ON: 'heroFairyOn',
  HERO_FAIRY_OFF: 'heroFairyOff',
  HERO_FAIRY_LEVEL_UP: 'heroFairyLevelUp',
  HERO_FETTER_ON: 'heroFetterOn',
  HERO_FETTER_OFF: 'heroFetterOff',
  HERO_SKIN_CHANGE: 'heroSkinChange',
  HERO_TALENT_CHANGE: 'heroTalentChange',
  HERO_INIT: 'heroInit',
  HERO_ADD_NEW: 'heroAddNew',
  HERO_DELETE: 'heroDelete',
  HERO_LOCKSTATUS: 'heroLockStatus',
  HERO_MING_GE_ON: 'heroMingGeOn',
  HERO_MING_GE_OFF: 'heroMingGeOff',
  HERO_REBORN: 'heroReborn',
  HERO_BACK: 'heroBack',
  MING_GE_LEVEL_EXP_CHANGE: 'mingGeLevelExpChange',
  MING_GE_RANDOM_ATTR: 'mingGeRandomAttr',
  MING_GE_RANDOM_ATTR_SAVE: 'mingGeRandomAttrSave',
  TOTEM_INIT: 'totemInit',
  TOTEM_CHANGE: 'totemChange',
  ITEM_INIT: 'itemInit',
  ITEM_ADD_NEW: 'itemAddNew',
  ITEM_CHANGE_NUM: 'itemChangeNum',
  ITEM_DELETE: 'itemDelete',
  RUNE_REFORGE: 'runeReforge',
  BAG_EQUIP_RECAST: 'bagEquipRecast',
  BAG_EQUIP_MARK: 'bagEquipMark',
  BAG_RUNE_TUPO: 'bagRuneTupo',
  BAG_RUNE_LEVEl_UP: 'bagRuneLevelUp',
  RUNE_SKILL_LEVEL_UP: 'runeSkillLevelUp',
  NOTE_BOOK_INIT: 'noteBookInit',
  TASK_INIT: 'taskInit',
  TASK_CHANGE_ITEM: 'taskChangeItem',
  ACTIVITY_INIT: 'activityInit',
  ACTIVITY_CHANGE_ITEM: 'activityChangeItem',
  PLAYER_SNAPSHOT: 'playerSnapshot',
  MYGUILD_INIT: 'myGuild_init',
  MYGUILD_ACTIVE_LV: 'myGuild_active_lv',
  MYGUILD_SKILL: 'myGuild_skill',
  BATTLE_CLEAN: 'battleClean',
  BATTLE_GIVEN_UP: 'battleGivenUp',
  HANG_ACTOR_DEAD: 'hangActorDead',
  VIDEO_PLAYSTART: 'videoplaystart',
  VIDEO_PLAYOVER: 'videoplayover',
  BATTLE_BOSS_INIT: 'battleBossInit',
  BATTLE_BOSS_CURHP: 'battleBossCurhp',
  BATTLE_LIFT_CHANGE: 'battleLiftChange',
  BATTLE_ROUND_CHANGE: 'battleRoundChange',
  CROSS_DAY: 'crossDay',
  CROSS_WEEK: 'crossWeek',
  CROSS_MONTH: 'crossMonth',
  OPEN_UI: 'openUI',
  CLOSE_UI: 'closeUI',
  ARTIFACT_DATA_CHANGE: 'artifactDataChange',
  CHAMPION_PERIOD_CHANGE: 'championPeriodChange',
  PALACE_HERO_STATE_CHANGE: 'place_hero_state_change',
  CROSSSRVDATA_INIT: 'crossSrvDataInit',
  WORLDLEVEL_CHANGE: 'worldLevelChange',
  NET_SPEED: 'netSpeed',
  NET_SLOW: 'netSlow',
} as const

/**
 * The strings, not the constants' names: `as const` keeps them literal, so a misspelt command does
 * not compile. None may begin with a digit, because `DataMan` takes such a key of `hears` for the
 * id of a server message.
 */
export type CmdName = (typeof GameCmd)[keyof typeof GameCmd]

/** True for the first value after login, nothing for a later change. */
type First = true | undefined
/**
 * The base for commands about one hero; one that carries more intersects it, as `heroRuneLevelUp`
 * does to add the rune.
 */
type OfHero = { idHex: string }
/**
 * Here the hero and the slot are both required, unlike in `runeReforge`, where they are absent if
 * no hero wears the rune.
 */
type HeroSlot = { idHex: string; pos: number }

/** The value that a command carries; one that is not listed carries none. */
export interface CmdData {
  /** Whether it is being made again. */
  socket_close: boolean
  /**
   * Required, since the type does not admit `undefined`: sending this command without its number
   * does not compile.
   */
  funcOpen: number
  /**
   * `First` admits `undefined`, so `sendCmd` may leave the value out, and a handler must take a
   * missing one for a later change.
   */
  levelChange: First
  vipChange: First
  worldLevelChange: First
  /**
   * A bare string, while most commands about heroes wrap theirs in a record: a handler shared with
   * those would have to tell the two apart.
   */
  heroBaseChange: string
  heroTidChange: OfHero
  heroDelete: OfHero
  /**
   * Carries both ends, because one command may span several levels: from 10 to 13 is a single
   * call.
   */
  heroLevelChange: { idHex: string; oldLevel: number; newLevel: number }
  heroGradeChange: { idHex: string; oldGrade: number; newGrade: number }
  heroEquipOn: OfHero
  heroEquipOff: OfHero
  heroEquipRefine: OfHero
  heroEquipRecast: OfHero
  heroEquipMark: OfHero
  heroRuneOn: OfHero
  heroRuneOff: OfHero
  heroRuneTupo: OfHero
  /**
   * The rune itself comes along, as in `bagRuneLevelUp`, which names no hero.
   */
  heroRuneLevelUp: OfHero & { rune: Rune }
  heroTalentChange: OfHero
  heroSkinChange: OfHero
  heroReborn: OfHero
  heroMingGeOn: HeroSlot
  heroMingGeOff: HeroSlot
  heroFairyOn: HeroSlot
  heroFairyOff: HeroSlot
  heroFairyLevelUp: HeroSlot
  heroFetterOn: HeroSlot
  heroFetterOff: HeroSlot
  /** A guild was gained or lost. */
  myGuild_init: First
  /** The player's activity level has risen. */
  myGuild_active_lv: { before: number; now: number }
  /** The soul, and its slot if a hero wears it. */
  mingGeLevelExpChange: { idHex: string; heroIdHex?: string; pos?: number }
  /**
   * The hero may be absent, but the record may not: `sendCmd` still wants an object, if need be an
   * empty one.
   */
  mingGeRandomAttrSave: { heroIdHex?: string }
  bagRuneLevelUp: { rune: Rune }
  /** The skills, each before and after its rise. */
  runeSkillLevelUp: { before: number; after: number }[]
  /** A rune, and its slot if a hero wears it. */
  runeReforge: { idHex: string; heroIdHex?: string; pos?: number }
  /**
   * The key differs from the `idHex` of the other hero commands, so `OfHero` does not fit here.
   */
  heroLockStatus: { ownerIdHex: string }
  /**
   * One command can cover several entries of `list`, which share the `type` and `itemType`.
   */
  itemChangeNum: { type: number; itemType: number; list: number[] }
  /**
   * Shaped like `itemChangeNum`, so one handler can serve both.
   */
  itemDelete: { type: number; itemType: number; list: number[] }
  /** `done`: the tasks that this change has finished. */
  taskChangeItem: { funcId: number; done: number[] }
  playerSnapshot: PlayerSummary
  positionChange: { funcId: number }
  /**
   * Sent by `BaseMan.openUI` after the first draw, and not at all if that draw has closed the
   * screen. Bringing an open screen to the front sends it again, so openings and closings need not
   * pair up. `uiName` is the name without the ending of the layout: `hero` for `heroUI`.
   */
  openUI: { uiName: string }
  /**
   * Sent after `afterClose`, when `isOpen` is already false; closing a screen that is shut sends
   * nothing.
   */
  closeUI: { uiName: string }
  battleClean: { funcId: number }
  /** Its result never came. */
  battleGivenUp: { funcId: number }
  /**
   * `battleBossCurhp` brings only the current value, so a handler that shows a share of the whole
   * has to keep `hpMax` from here.
   */
  battleBossInit: { hpMax: number; hpCur: number; funcId: number }
  battleBossCurhp: { hpCur: number; funcId: number }
  battleRoundChange: number
  netSpeed: NetSpeed
  /** Whether somebody has to wait for the network. */
  netSlow: boolean
}

/** Bytes and messages of the last measuring period, in and out, with their maxima. */
export interface NetSpeed {
  /**
   * The `Flow` fields count bytes, the `Num` fields messages; each `Max` belongs to the field
   * before it.
   */
  inFlow: number
  inFlowMax: number
  outFlow: number
  outFlowMax: number
  inNum: number
  inNumMax: number
  outNum: number
  outNumMax: number
}

/**
 * The `undefined` for an unlisted name is what lets `sendCmd('login')` compile without a value,
 * while `sendCmd('closeUI')` needs its record. A new command that carries something must therefore
 * be entered in `CmdData`, or its handlers see the value typed as `undefined`.
 */
export type DataOf<C extends CmdName> = C extends keyof CmdData ? CmdData[C] : undefined
