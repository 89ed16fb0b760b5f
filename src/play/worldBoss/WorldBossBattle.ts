import { buildView, clock, easeOut, type Image } from '../../engine'
import type { ViewOf } from '../../frame/BaseMan'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { FuncId } from '../../protocol/FuncId'
import { WorldBossBattleUI } from '../../ui/worldBoss/WorldBossBattleUI'
import { Managers } from '../Managers'
import { WorldBossStore } from './WorldBossStore'

/** Ms in which the pale bar follows the bright one, a chest springs from the boss, lies there, and flies to the others. */
const FOLLOW = 400,
  SPRING = 300,
  REST = 400,
  FLY = 400

/** What stands over the fight against the world boss: the health of the present level, and a chest for each that has fallen. */
export class WorldBossBattle extends DataMan {
  private ui?: ViewOf<typeof WorldBossBattleUI>
  /** The boss's health when the showing began: who joins late counts from there. */
  private hpBegin = 0
  private felled = 0
  private chests = 0

  protected override hears(): Hears {
    const isOwn = ({ funcId }: { funcId: number }) => funcId === FuncId.WORLD_BOSS
    return {
      [GameCmd.BATTLE_BOSS_INIT]: boss => isOwn(boss) && this.begin(boss.hpCur),
      [GameCmd.BATTLE_BOSS_CURHP]: boss => isOwn(boss) && this.show(this.hpBegin - boss.hpCur),
      [GameCmd.BATTLE_CLEAN]: fight => isOwn(fight) && this.rest(),
    }
  }

  private begin(hpCur: number) {
    const ui = (this.ui ??= buildView(WorldBossBattleUI) as ViewOf<typeof WorldBossBattleUI>)
    this.rest()
    this.hpBegin = hpCur
    this.felled = this.chests = 0
    Managers.battleMan.boxSlot.addChild(ui)
    ui.numLab.text = 0
    ui.hpPro1.value = 1
    this.show(0)
  }

  /** Levels that have fallen stay so, even if the boss heals himself. */
  private show(hurt: number) {
    const { ui } = this,
      { felled, hp } = WorldBossStore.stateAt(hurt)
    if (!ui || felled < this.felled) return
    const isNext = felled > this.felled
    for (; this.felled < felled; this.felled++) this.drop()
    ui.nameLab.text = `第${Math.min(felled + 1, WorldBossStore.levels.length)}关`
    ui.hpPro.value = hp
    clock.stopTween(ui.hpPro1)
    if (isNext) ui.hpPro1.value = 1
    clock.tween(ui.hpPro1, { value: hp }, FOLLOW)
  }

  /** A chest springs from the boss and joins the others; where all pictures fly already, it is only counted. */
  private drop() {
    const { createLoc, randomRect, rwdImage } = this.ui!,
      chest = this.pictures.find(({ visible }) => !visible)
    if (!chest) return this.count()
    const x = randomRect.x + Math.random() * randomRect.width,
      y = randomRect.y + Math.random() * randomRect.height
    chest.apply({ x: createLoc.x, y: createLoc.y, visible: true })
    clock.tween<Image>(chest, { x, y }, SPRING, undefined, easeOut)
    const land = () => {
      chest.visible = false
      this.count()
    }
    clock.once(SPRING + REST, chest, () => clock.tween<Image>(chest, { x: rwdImage.x, y: rwdImage.y }, FLY, land))
  }

  private count() {
    this.ui!.numLab.text = ++this.chests
  }

  private rest() {
    if (!this.ui) return
    clock.stopTween(this.ui.hpPro1)
    for (const chest of this.pictures) {
      clock.stopTween(chest)
      clock.clearAll(chest)
      chest.visible = false
    }
  }

  private get pictures(): Image[] {
    const { useImage1, useImage2, useImage3, useImage4 } = this.ui!
    return [useImage1, useImage2, useImage3, useImage4]
  }
}
