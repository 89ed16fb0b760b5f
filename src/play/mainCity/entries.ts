/*
 * Lists the city's buttons as plain tuples, so that a button's target, red dot and required
 * function are found by position and not by code. The activities are keyed by id because
 * TopButtons works from the keys: ids from 0 to 199 fill the first row, 200 to 299 and then 1000
 * to 1999 the second, and 300 to 999 the folding column. An id outside these ranges would be shown
 * or hidden but never placed. Whole-number keys are walked in ascending order, so the id, not the
 * line on which an entry stands, decides its place within a group.
 */
import type { FieldsOf } from '../../engine'
import { FuncId } from '../../protocol/FuncId'
import type { Step } from '../action/GameAction'
import type { Feature } from '../Managers'
import type { MainCityUI } from '../../ui/mainCity/MainCityUI'
import { DotId } from '../redDot/DotId'
import { TopBtnId } from './TopBtnId'

/**
 * Only layout fields whose names begin with btn pass, so a misspelt or removed button fails to
 * compile here instead of giving TopButtons.button() an undefined node.
 */
type Button = Extract<FieldsOf<typeof MainCityUI>[0], `btn${string}`>

/** A button of the city, the feature that it leads to, or how exactly, the red dot on it, and the function that must be open. */
export type Entry = readonly [button: Button, target?: Feature | Step, dotId?: number, funcId?: number]

/**
 * Each building names its function in the fourth place, so one without a red dot needs the 0 in
 * the third to keep the positions right; a left-out dot would turn the function id into a dot id.
 * The pair "as const satisfies" checks each tuple against Entry and still keeps the literal names
 * and numbers as types.
 */
export const buildings = [
  ['btnRecruit', 'recruitMan', DotId.RECRUIT_ENTER, FuncId.HERO_RECRUIT],
  ['btnShop', 'shopMan', 0, FuncId.SHOP],
  ['btnTemple', 'templeMan', 0, FuncId.TEMPLE],
  ['btnSacrifice', 'sacrificeMan', DotId.SACRIFICE_ENTER, FuncId.SACRIFICE],
  ['btnShopElf', 'shopElfMan', 0, FuncId.SHOPELF],
  ['btnArena', 'arena', DotId.ARENA_ENTER, FuncId.ARENA],
  ['btnCrossSrv', 'kuaFu1Man', DotId.CORSSSRV_ENTER, FuncId.CORSSSER_ENTER],
  ['btnTotemFB', 'totemFBMan', 0, FuncId.TOTEM_FB],
  ['btnForge', 'forgeMan', DotId.FORGE_ENTER, FuncId.FORGE],
  ['btnTower', 'raceTowerMan', DotId.TOWER, FuncId.TOWER],
  ['btnMingGeFB', 'mingGeFBMan', DotId.MING_GE_FB_ENTER, FuncId.MING_GE_FB],
] as const satisfies Entry[]

/**
 * The last three stop after the target: their dot and function are undefined, not 0, so a reader
 * has to accept both as "none". The achievement button depends on TASK_DAILY, a function named
 * differently from the button. This list is not exported by itself and is reached through entries.
 */
const others = [
  ['btnVideo', 'videoMan', DotId.VIDEO_ENTER, FuncId.VIDEO],
  ['btnFriend', 'friendMan', 0, FuncId.FRIEND],
  ['btnMail', 'mailMan', 0, FuncId.MAIL],
  ['btnRank', 'rankMan', 0, FuncId.RANK],
  ['btnChat', 'chatMan', 0, FuncId.CHAT],
  ['btnAchievement', 'achievementMan', DotId.ACHIEVEMENT_ENTER, FuncId.TASK_DAILY],
  ['btnBattleTest', 'battleTestMan'],
  ['btnGM', 'gmMan'],
  ['btnEndlessBuff', 'endlessMan'],
] as const satisfies Entry[]

/** The activity buttons by their ids. */
export const activities = {
  [TopBtnId.TREASURE]: ['btnTreasure', 'treasureMan', DotId.TREASURE_ENTER],
  [TopBtnId.WELFARE]: ['btnWelfare', 'welfareMan', DotId.WELFARE_ENTER],
  [TopBtnId.SEVEN_DAY]: ['btnSevenDay', 'sevenDayMan', DotId.SEVEN_DAY],
  [TopBtnId.SEVEN_DAY1]: ['btnSevenDay1', 'sevenDay1Man', DotId.SEVEN_DAY1],
  [TopBtnId.SEVEN_DAY2]: ['btnSevenDay2', 'sevenDay2Man', DotId.SEVEN_DAY2],
  [TopBtnId.LIMIT_TIME]: ['btnLimitTime', 'limitTimeMan', DotId.ACT_LIMIT_TIME],
  [TopBtnId.QRLL]: ['btnQRLL', 'qrllMan', DotId.ACT_QRLL],
  [TopBtnId.JNZM]: ['btnJNZM', 'jnzmMan', DotId.ACT_JNZM],
  [TopBtnId.GLB]: ['btnGLB', 'glbMan', DotId.ACT_GLB],
  [TopBtnId.YYXJ]: ['btnYYXJ', 'yyxjMan', DotId.ACT_YYXJ],
  [TopBtnId.NOTEPAD]: ['btnNotepad', 'notepadMan', DotId.NOTEPAD_ENTER],
  [TopBtnId.RECHARGE]: ['btnRecharge', 'rechargeMan', DotId.RECHARGE_ENTER],
  [TopBtnId.MONTHFUND]: ['btnMonthFund', 'monthFundMan', DotId.MONTH_FUND_ENTER],
  [TopBtnId.HUGEGIFT]: ['btnHugeGift', 'hugeGiftMan'],
  [TopBtnId.SANCTUARY]: ['btnSanctuary', 'sanctuaryMan', DotId.SANCTUARY_ENTER],
  [TopBtnId.ZONELIMIT]: ['btnZoneLimit', 'zoneLimit', DotId.ZONE_LIMIT],
  [TopBtnId.ACTZONELIMIT]: ['btnActZoneLimit', 'actZoneLimit', DotId.ACT_ZONE_LIMIT],
  [TopBtnId.GOLDENEGG]: ['btnGoldenEgg', 'goldenEggMan', DotId.GOLDENEGG_ENTER],
  [TopBtnId.KOIFISH]: ['btnKoiFish', 'koiFishMan', DotId.KOI_FISH_ENTER],
  [TopBtnId.WORLDBOSS]: ['btnWorldBoss', 'worldBossMan', DotId.WORLD_BOSS],
  [TopBtnId.SUPER_GIFT]: ['btnSuperGift', 'timeGiftMan', DotId.VALUE_PACK],
  [TopBtnId.QUANFU_BOSS]: ['btnQuanFuBoss', 'zoneBossMan', DotId.QUANFU_BOSS],
  [TopBtnId.SKIN_SHOP]: ['btnSkinShop', 'limitSkinMan', DotId.SKIN_SHOP],
  [TopBtnId.SKIN_SHOP2]: ['btnSkinShop2', 'limitSkin2Man', DotId.SKIN_SHOP2],
  [TopBtnId.RECK_LESS_TASK1]: ['btnMangHuang1', ['reckLessTaskMan', 'openTrial', 1], DotId.RECK_LESS_TASK_ENTER1],
  [TopBtnId.RECK_LESS_TASK2]: ['btnMangHuang2', ['reckLessTaskMan', 'openTrial', 2], DotId.RECK_LESS_TASK_ENTER2],
  [TopBtnId.SUMMERGIFT]: ['btnSummerGift', 'summerGiftMan', DotId.SUMMERGIFT_ENTER],
  [TopBtnId.SUMMERNOTE]: ['btnSummerNote', 'summerNotepadMan', DotId.SUMMERNOTE_ENTER],
  [TopBtnId.FIRSTCHARGE]: ['btnFirstCharge', 'firstCharge', DotId.FIRSTCHARGE_ENTER],
  [TopBtnId.DAILYERCHARGE]: ['btnDailyerCharge', 'dailyerCharge', DotId.DAILYERCHARGE_ENTER],
  [TopBtnId.SOUL_UP]: ['btnSoulUp', 'actSoulUpMan', DotId.SOUL_UP],
  [TopBtnId.TOTEMGIFT]: ['btnTotemGift', 'totemGift', DotId.TOTEM_GIFT_ENTER],
  [TopBtnId.RUNEREFORGECARD]: ['btnRuneReforgeGift', 'runeReforgeGift', DotId.RUNEREFORGE_GIFT_ENTER],
  [TopBtnId.SOULGIFT]: ['btnSoulGift', 'soulGift', DotId.SOUL_GIFT_ENTER],
  [TopBtnId.RUNE_GIFT]: ['btnRuneGift', 'runeGift', DotId.RUNE_GIFT],
  [TopBtnId.FOLLOW_WECHAT]: ['btnFollowWechat'],
  [TopBtnId.SECRETBOX]: ['btnSecretBox', 'actSecretBoxMan', DotId.ACT_SECRETBOX],
  [TopBtnId.LUCKYBAG]: ['btnLuckyBag', 'actLuckyBagMan', DotId.LUCKY_BAG_ENTER],
  [TopBtnId.COMSER]: ['btnComSer', 'combinedSer', DotId.COMSER_ENTER],
  [TopBtnId.LIMITACT]: ['btnLimitActEnter'],
} as const satisfies Record<TopBtnId, Entry>

/**
 * One flat list: buildings, then the others, then the activities by ascending id. The activity ids
 * are lost here, so whoever needs them must use activities instead. The tuples differ in length,
 * and some activities have neither target nor dot, so everything after the button name must be
 * read as optional.
 */
export const entries = [...buildings, ...others, ...Object.values(activities)]
