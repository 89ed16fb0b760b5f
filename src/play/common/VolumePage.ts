import type { Label, List, Sprite } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { holdChanged } from './holdBack'
import { UIRole } from './UIRole'

/** A boss stage of a volume. */
export interface Stage {
  /** Rows of the heroes and of the sides of fights: who stands for it, and who fights there. */
  heroId: number
  fightId: number
  power: number
  /** An item string. */
  prize: string
  isPassed: boolean
}

interface Volume {
  title: string
  stages: Stage[]
  /** In ms of server time. */
  endTime: number
  /** The price of the next volume while it can be opened early. */
  unlock?: string
}

/** What the layout `volume` has. */
interface Parts {
  sanTitleLab: Label
  boxModel: Sprite
  heroName: Label
  heroList: List<Stage>
  powerLab: Label
  prizeTitleLab: Label
  killPrizeList: List<Item>
  btnFight: Sprite
  btnFightLab: Sprite
  btnFightMoney: Sprite
  nextTipImg: Sprite
  cdTimeLab: Label
}

/** Shows a volume, and the stage that the player looks at: at first the one that is to be fought next. */
export class VolumePage {
  /** The stage to be fought, none when all are passed. */
  private next = 0
  private unlock = ''

  constructor(private readonly ui: Parts) {
    ui.heroList.selectHandler = () => this.showStage()
    // whoever comes back, or from another volume, looks at the next one again
    ui.heroList.on('display', this, () => (ui.heroList.selectedIndex = -1))
  }

  get stage(): Stage | null {
    return this.ui.heroList.selectedItem
  }

  /** The button below the stages: what waits next is the fight, or the next volume for its price. */
  press(fight: () => void, open: () => void): void {
    if (this.unlock) open()
    else if (this.isNext) fight()
    else Managers.noticeMan.showNotice(this.stage?.isPassed ? '该关卡已通关' : '请先通关前面的关卡')
  }

  show({ title, stages, endTime, unlock = '' }: Volume): void {
    const { sanTitleLab, powerLab, heroList, btnFight, btnFightLab, btnFightMoney, nextTipImg } = this.ui,
      next = stages.findIndex(({ isPassed }) => !isPassed),
      isOther = this.next !== next || heroList.selectedIndex < 0
    this.next = next
    this.unlock = unlock
    sanTitleLab.text = title
    heroList.array = stages
    btnFight.visible = next >= 0 || !!unlock
    // the notice takes its place
    powerLab.parent!.visible = btnFightLab.visible = !unlock
    btnFightMoney.visible = nextTipImg.visible = !!unlock
    holdChanged(unlock, btnFight)
    btnFightMoney.getChildByName<Label>('labPrice')!.text = `${ItemUtil.parseItemStr(unlock || '0:1:0').num}解锁`
    if (isOther) {
      heroList.selectedIndex = Math.max(0, next)
      heroList.scrollTo(Math.max(0, next - 1))
    }
    this.showStage()
    CdTimer.showLeft(this.ui.cdTimeLab, endTime)
  }

  /** Only the next stage can be fought. */
  private get isNext(): boolean {
    return this.ui.heroList.selectedIndex === this.next
  }

  private showStage() {
    const { stage, ui } = this,
      hero = TplMan.getTplInfo(TplName.HERO_INSTANCE, stage?.heroId ?? 0),
      row = TplMan.getTplInfo(TplName.HERO, hero?.heroId ?? 0)
    if (!stage || !row) return
    ui.btnFight.gray = this.next >= 0 && !this.isNext
    ui.heroName.text = row.name
    ui.powerLab.text = stage.power
    ui.prizeTitleLab.text = stage.isPassed ? '通关奖励' : '下关奖励'
    ui.killPrizeList.array = ItemUtil.splitStr2Arr(stage.prize)
    UIRole.addUIRole(row.model, ui.boxModel, row.star)
  }
}
