import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { type AttrMap, AttrType } from '../../frame/util/AttrType'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Decorations, Owned } from '../../protocol'
import { TplName } from '../../protocol/tables'

const owned: Decorations = { skins: [], frames: [], titles: [] }

/** What has run out is not owned any more. */
const find = (kind: keyof Decorations, id: number) =>
  owned[kind].find(({ tid, expireTime }) => tid === id && (expireTime < 0 || expireTime > TimeUtil.getTimeStamp()))
const isForever = (kind: keyof Decorations, id: number) => (find(kind, id)?.expireTime ?? 0) < 0

function add(kind: keyof Decorations, item: Owned) {
  owned[kind] = [...owned[kind].filter(({ tid }) => tid !== item.tid), item]
}

/** The skins, head frames and titles that the player owns, for a time or for ever. */
export const DecorateStore = {
  init({ skins, frames, titles }: Decorations): void {
    Object.assign(owned, { skins, frames, titles })
    LogicModule.sendCmd(GameCmd.DECORATE_INIT)
  },

  addSkin(skin: Owned): void {
    add('skins', skin)
    LogicModule.sendCmd(GameCmd.ADD_SKIN)
  },
  addFrame(frame: Owned): void {
    add('frames', frame)
    LogicModule.sendCmd(GameCmd.ADD_FRAME)
  },
  addTitle(title: Owned): void {
    add('titles', title)
    LogicModule.sendCmd(GameCmd.ADD_TITLE)
  },

  delete(gone: Partial<Record<keyof Decorations, number[]>>): void {
    for (const [kind, cmd] of [
      ['skins', GameCmd.DELETE_SKIN],
      ['frames', GameCmd.DELETE_FRAME],
      ['titles', GameCmd.DELETE_TITLE],
    ] as const) {
      const ids = gone[kind]
      if (!ids?.length) continue
      owned[kind] = owned[kind].filter(({ tid }) => !ids.includes(tid))
      LogicModule.sendCmd(cmd)
    }
  },

  isGotSkin: (id: number): boolean => !!find('skins', id),
  isGotFrame: (id: number): boolean => !!find('frames', id),
  isGotTitle: (id: number): boolean => !!find('titles', id),
  isGotSkinForever: (id: number): boolean => isForever('skins', id),
  isGotFrameForever: (id: number): boolean => isForever('frames', id),
  isGotTitleForever: (id: number): boolean => isForever('titles', id),

  /** What titles add to every hero: those given, or else the player's own. */
  getTitleAttr(titles: Owned[] | null = null): AttrMap {
    const attrs: AttrMap = {}
    for (const { tid } of titles ?? owned.titles)
      if (titles || find('titles', tid)) AttrType.mergeDic2Dic(attrs, AttrType.splitStr2Dic(TplMan.getTplInfo(TplName.TITLE, tid)?.attr))
    return attrs
  },

  /** What the player's skins of a hero add to it, worn or not. */
  getSkinAttrByHeroProtoId(protoId: number): AttrMap {
    const attrs: AttrMap = {}
    for (const { tid } of owned.skins) {
      const row = find('skins', tid) && TplMan.getTplInfo(TplName.SKIN, tid)
      if (row && row.heroProtoId === protoId) AttrType.mergeDic2Dic(attrs, AttrType.splitStr2Dic(row.attr))
    }
    return attrs
  },

  /** Until when the player owns a frame, in server time; -1 for ever, 0 if he doesn't. */
  getFrameExpireTime: (id: number): number => find('frames', id)?.expireTime ?? 0,
  getTitleExpireTime: (id: number): number => find('titles', id)?.expireTime ?? 0,
  /** The same for any of some skins. */
  getSkinTidsTime(ids: number[]): number {
    const ends = ids.flatMap(id => find('skins', id)?.expireTime ?? [])
    return ends.some(end => end < 0) ? -1 : Math.max(0, ...ends)
  },
}
