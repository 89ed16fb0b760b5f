import type { Image } from '../../../engine'
import type { ScreenView } from '../../../frame/BaseMan'
import type { BattleTarget } from '../script/BattleAction'
import type { BattleTeam } from '../script/BattleTeam'
import { BattleActor } from '../stage/BattleActor'
import { BattleArtifactActor } from '../stage/BattleArtifactActor'
import type { BattleBullet } from '../stage/BattleBullet'
import { EffectAnim } from '../stage/EffectAnim'
import { getGridPos } from './slots'

/** How heroes lie over each other, the hindmost first: line by line, the front column first. */
const ORDER = [1, 4, 7, 2, 5, 8, 3, 6, 9]

/** Everybody who takes part in a fight, in their places. */
export class BattleField {
  /** By `pid`. */
  actorDic: Record<number, BattleActor> = {}
  artifactDic: Record<number, BattleArtifactActor> = {}

  constructor(private readonly ui: ScreenView<'Battle'>) {}

  get actors(): BattleActor[] {
    return Object.values(this.actorDic)
  }

  enter(teams: BattleTeam[]): void {
    for (const team of teams) {
      for (const hero of team.heros) {
        const actor = this.ui.boxPlayer.addChild(new BattleActor()),
          { x, y } = getGridPos(hero.team, hero.pos)
        actor.init(hero)
        Object.assign(actor, { x, y, originX: x, originY: y })
        this.actorDic[hero.pid] = actor
      }
      this.enterArtifact(team)
    }
  }

  clean(): void {
    for (const actor of [...this.actors, ...Object.values(this.artifactDic)]) actor.dispose()
    this.actorDic = {}
    this.artifactDic = {}
    this.boxArtifact(1).visible = this.boxArtifact(2).visible = false
  }

  /** Everybody looks at the other side again and lies where the line says, below whatever plays over the heroes. */
  sortActorIndex(): void {
    const place = ({ data: { team, pos } }: BattleActor) => team * ORDER.length + ORDER.indexOf(pos)
    this.actors
      .sort((a, b) => place(a) - place(b))
      .forEach((actor, index) => {
        actor.modelScaleX = 0
        this.ui.boxPlayer.setChildIndex(actor, index)
      })
  }

  raise(actor: BattleActor): void {
    this.ui.boxPlayer.addChild(actor)
  }

  /** The first of the targets that stands on the field. */
  firstOf(targets: BattleTarget[]): BattleActor | undefined {
    return targets.map(({ pid }) => this.actorDic[pid]).find(Boolean)
  }

  /** Plays an effect once, over the heroes or under them, as its name says. */
  addEffect(name: string, x: number, y: number, scaleX: number): void {
    const { boxPlayer } = this.ui
    const effect = boxPlayer.addChildAt(new EffectAnim(name), name.endsWith('1') ? boxPlayer.children.length : 0)
    effect.pos(x, y).scaleX = scaleX
  }

  addBullet(bullet: BattleBullet): void {
    this.ui.boxPlayer.addChild(bullet)
  }

  /** Lights so many of the dots that count the rounds to the artifact's skill. */
  showProgress(team: number, count: number): void {
    for (const i of [1, 2, 3]) this.boxArtifact(team).getChildByName<Image>(`progDot${i}`)!.visible = i <= count
  }

  private enterArtifact({ team, artifact }: BattleTeam) {
    const box = this.boxArtifact(team)
    box.visible = !!artifact
    if (!artifact) return
    const actor = new BattleArtifactActor(artifact.tpl.model.replace('_UI', '_battle'), true)
    actor.init(artifact)
    this.artifactDic[artifact.pid] = box.addChild(actor).pos(box.width / 2, box.height / 2)
    this.showProgress(team, 0)
  }

  private boxArtifact(team: number) {
    return team === 1 ? this.ui.boxArtifact1 : this.ui.boxArtifact2
  }
}
