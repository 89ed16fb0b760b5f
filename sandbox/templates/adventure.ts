import type { Samples } from '../../src/protocol/tables'
import { FuncId } from '../../src/protocol/FuncId'
import { enemies, guardsAt, heroNamed } from './battle'
import { pieceId } from './equip'

const STAGES = 220,
  /** Stages of a chapter. */
  LENGTH = 20
/** Each with the ground on which its battles take place. */
const chapters: [name: string, ground: number][] = [
  ['桃源村', 1],
  ['女儿国', 8],
  ['流云渡', 2],
  ['赤焰岭', 3],
  ['寒冰谷', 4],
  ['迷雾林', 5],
  ['古妖冢', 6],
  ['浮空城', 7],
  ['九幽渊', 9],
  ['南天门', 7],
  ['凌霄殿', 10],
]

/** What a stage drops: a piece of equipment of the chapter's tier, and materials. Five stages in a row drop the same. */
function dropsOf(stage: number): string {
  const tier = Math.floor((stage - 1) / (2 * LENGTH)),
    part = Math.floor((stage - 1) / 5) % 4
  return `2:${pieceId(part, tier)}:1#3:100001:${5 + Math.floor(stage / 5)}#3:100021:1`
}

/** Heroes with five stars for clearing stages 50 and 150; every tenth stage else pays ingots. */
const recruits: Record<number, string> = { 50: '虎牙', 150: '赤羽' }
const extraOf = (stage: number) => (recruits[stage] ? `1:${heroNamed(recruits[stage], 5).id}:1` : `0:1:${20 + stage / 2}`)

/** The gate's trials in the order of their pictures: function, behaviour, red dot, what they pay, in no fixed amounts, and what they say. */
const trials: [funcId: number, actionId: number, dotId: number, rwd: string, desc: string][] = [
  [FuncId.DAILY_FB, 5, 12001, '0:0:0#0:4:0#3:100001:0', '参与可获得大量实用道具'],
  [FuncId.EXPEDITION, 6, 14001, '0:10:0#0:0:0#3:100001:0', '带上英雄远征昆仑'],
  [FuncId.ENDLESS, 3, 13001, '0:1:0#3:100022:0#0:4:0', '看看你能坚持多少关'],
  [FuncId.MAZE, 84, 24261, '0:1:0#3:100022:0#3:100065:0', '步步机缘的天界迷宫'],
  [FuncId.TOTEM_FB, 8, 0, '0:1:0#3:100061:0#3:100062:0', '为图腾取得圣物'],
]

export const adventure = {
  ADVENTURE: Array.from({ length: STAGES }, (_, i) => {
    const id = i + 1,
      count = Math.min(5, 2 + Math.floor(id / 4))
    return {
      id,
      monsterSideId: enemies(FuncId.ADVENTURE_BOSS, id, { power: guardsAt(id, count), count }),
      exp: 10 + Math.floor(id / 2),
      heroExp: 40 + 3 * id,
      m0: 100 + 8 * id,
      m2: 1,
      chapterId: 1 + Math.floor(i / LENGTH),
      rwdDropShow: dropsOf(id),
      bossDropShow: id % 5 ? 0 : 1,
      bossNeedLv: Math.floor(id / 3),
      rwdEx: id % 10 ? '' : extraOf(id),
      rwdTipUrl: '',
      rwdTip: '',
    }
  }),
  ADV_CHAPTER: chapters.map(([name, ground], i) => ({ id: i + 1, name, pic: `battle_bg${ground}` })),
  ADV_TG_RWD: [5, 10, ...Array.from({ length: STAGES / 20 }, (_, i) => 20 * (i + 1))].map((num, i) => ({
    id: i + 1,
    num,
    // chests of wood, copper and silver
    rwd: `0:1:${20 + Math.floor(num / 2)}#3:100022:${1 + Math.floor(num / 50)}#3:${100041 + Math.min(2, i >> 2)}:2`,
  })),
  ONLINE_REWARD_CONF: [1, 5, 15, 30, 60, 120].map((minutes, i) => ({
    id: i + 1,
    time: minutes * 60,
    rwd: ['0:0:20000', '3:100021:1', '0:4:20000', '0:1:50', '3:100001:100', '3:100022:1'][i],
  })),
  LI_LIAN: trials.map(([funcId, actionId, dotId, rwd, desc], i) => ({ id: i + 1, pic: `tab${i}`, rwd, desc, funcId, actionId, dotId })),
} satisfies Samples
