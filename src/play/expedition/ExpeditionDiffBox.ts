/*
 * Fills one difficulty's box with its merged prizes and its power demand, then handles its clicks.
 * The button sends the choice; a click on the box tells what is lacking, if anything. Both the
 * look and the notice rest on the same lack text, where an empty string means open.
 */
import type { Label, List, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil, type ItemObj } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { ExpeditionMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'

/** A difficulty to choose, with all that its levels pay. The harder ones ask for the one before, and for power. */
export class ExpeditionDiffBox {
  private readonly cp: number

  constructor(
    private readonly difficulty: number,
    private readonly box: Sprite,
  ) {
    const prizes: ItemObj[] = []
    // Adds up levels and chests alike: two rows that pay 10 and 20 of one item show as a single
    // 30.
    for (const { rwd, chest } of TplMan.getTplInfo(TplName.EXPEDITION, null, { diff: difficulty })!)
      ItemUtil.mergeItems(prizes, ItemUtil.splitStr2Arr(`${rwd}#${chest}`))
    this.part<List>('listRwd').array = prizes
    // A demand of 0, or no row at all, means that the box is never locked.
    this.cp = TplMan.getTplInfo(TplName.EXPEDITION_DIFF, difficulty)?.cp || 0
    if (this.cp) this.part('boxCP').getChildByName<Label>('labCP')!.text = StrUtil.num2Str(this.cp)
    this.part('btnChose').on('click', this, this.onChose)
    box.on('click', this, this.lockClick)
  }

  updateState(): void {
    if (!this.cp) return
    this.part('btnChose').visible = !this.lack
    this.part('boxCP').visible = !!this.lack
  }

  private onChose() {
    LogicModule.sendMsg(ExpeditionMsg.DIFF_CHOSE_REQ, { difficulty: this.difficulty })
  }

  private lockClick() {
    if (this.lack) Managers.noticeMan.showNotice(this.lack)
  }

  /** The first thing that keeps it closed. */
  private get lack(): string {
    if (!this.cp) return ''
    // With difficulty 1 cleared, 1 + 1 < 3 keeps 3 closed, while 2 goes on to the power check.
    if (Managers.expeditionMan.getPassDiff() + 1 < this.difficulty) return '全部通关上一难度后开启'
    return GameData.getIns().master.cp < this.cp ? '战力达到要求后开启' : ''
  }

  private part<P extends Sprite>(name: string): P {
    return this.box.getChildByName<P>(name)!
  }
}
