import type { Sprite } from '../../engine'
import { DataMan, type Hears } from '../../frame/DataMan'
import { type CmdName, GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { lackFor } from '../../protocol/tables/mainCity'
import { Managers } from '../Managers'

/** What a picture may do with the state of a function, by the mode it is registered with. */
const looks: ((sprite: Sprite, open: boolean) => void)[] = [
  (sprite, open) => (sprite.gray = !open),
  (sprite, open) => (sprite.visible = !open),
  (sprite, open) => (sprite.visible = open),
  (sprite, open) => (sprite.visible = open),
]

/** Knows which functions are open to the player, and tells when one opens. */
export class FuncMan extends DataMan {
  /** The levels whose first value has not come: before, nothing is open. */
  private awaited = new Set<CmdName>([GameCmd.LEVEL_CHANGE, GameCmd.VIP_CHANGE, GameCmd.WORLDLEVEL_CHANGE])
  /** The open functions. What has opened stays open. */
  private funcIds?: Set<number>
  /** The modes of the pictures that follow a function. */
  private _funcImgDic = new Map<number, Map<Sprite, Set<number>>>()

  protected override hears(): Hears {
    const { LEVEL_CHANGE, VIP_CHANGE, WORLDLEVEL_CHANGE } = GameCmd
    return {
      [LEVEL_CHANGE]: isFirst => this.levelChanged(LEVEL_CHANGE, isFirst),
      [VIP_CHANGE]: isFirst => this.levelChanged(VIP_CHANGE, isFirst),
      [WORLDLEVEL_CHANGE]: isFirst => this.levelChanged(WORLDLEVEL_CHANGE, isFirst),
    }
  }

  /** Whether a function is open; a closed one tells the first thing that the player lacks, unless `showTip` is false. */
  checkFuncOpen(funcId: number, showTip = true): boolean {
    if (!this.funcIds) return false
    if (this.funcIds.has(funcId)) return true
    const row = TplMan.getTplInfo(TplName.FUNC_OPEN, funcId),
      lack = row ? this.lackFor(row) : ''
    if (lack && showTip) Managers.noticeMan.showNotice(lack)
    return !lack
  }

  /** What opens a function, for its closed entry: "30级 VIP3开启". The world level is not told. */
  getOpenTip(funcId: number): string {
    const { level = 0, vip = 0 } = TplMan.getTplInfo(TplName.FUNC_OPEN, funcId) ?? {},
      needs = [level ? `${level}级` : '', vip ? `VIP${vip}` : ''].filter(Boolean)
    return needs.length ? `${needs.join(' ')}开启` : ''
  }

  /**
   * Lets a picture follow a function for good.
   * @param mode 0 grey while closed, 1 there only while closed, 2 or 3 there only while open
   */
  regFuncImg(funcId: number, sprite: Sprite, mode = 0): void {
    const sprites = this._funcImgDic.get(funcId) ?? new Map<Sprite, Set<number>>()
    this._funcImgDic.set(funcId, sprites.set(sprite, (sprites.get(sprite) ?? new Set()).add(mode)))
    this.updateFuncImg(funcId)
  }

  private levelChanged(level: CmdName, isFirst?: boolean) {
    if (!isFirst) return this.checkSendCmd()
    this.awaited.delete(level)
    if (!this.awaited.size) this.initFuncIds()
  }

  private initFuncIds() {
    this.funcIds = new Set(this.rows.filter(row => this.simpleCheckOpen(row)).map(({ id }) => id))
    this.sendCmd(GameCmd.FUNC_INIT)
    for (const funcId of this._funcImgDic.keys()) this.updateFuncImg(funcId)
  }

  /** Opens what a change has brought into reach, one by one: who hears of a function finds it open. */
  private checkSendCmd() {
    for (const row of this.rows) {
      if (!this.funcIds || this.funcIds.has(row.id) || !this.simpleCheckOpen(row)) continue
      this.funcIds.add(row.id)
      this.sendCmd(GameCmd.FUNC_OPEN, row.id)
      this.updateFuncImg(row.id)
    }
  }

  private get rows(): Row<'FUNC_OPEN'>[] {
    return TplMan.getTplInfo(TplName.FUNC_OPEN) ?? []
  }

  private simpleCheckOpen(row: Row<'FUNC_OPEN'>): boolean {
    return !this.lackFor(row)
  }

  private lackFor(row: Row<'FUNC_OPEN'>): string {
    const { master, crossSrv } = this.data
    return lackFor(row, { level: master.level, vip: master.vip, worldLevel: crossSrv.worldLevel })
  }

  private updateFuncImg(funcId: number) {
    const open = this.checkFuncOpen(funcId, false)
    for (const [sprite, modes] of this._funcImgDic.get(funcId) ?? []) for (const mode of modes) looks[mode]?.(sprite, open)
  }
}
