/*
 * Slides a banner with a hero's icon, its name and the skill's name in from the side, holds it and
 * fades it out, as a chain of tweens on the image that belongs to the hero's team. Each team has
 * its own image, so both sides can announce at once.
 */
import type { Image, Label } from '../../../engine'
import type { ScreenView } from '../../../frame/BaseMan'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import type { Row } from '../../../protocol/tables'
import type { BattleActor } from '../stage/BattleActor'
import { BattleTween } from '../stage/BattleTween'

/** Where the banner of a team waits beside the screen, and where it is read. */
const PLACES = { 1: { rest: -430, shown: 0 }, 2: { rest: 750, shown: 320 } }
const FLY_IN = 120,
  HOLD = 500,
  FADE = 300

/** Tells who calls out which skill. */
export class SkillBanner {
  constructor(private readonly ui: ScreenView<'Battle'>) {}

  skillBroadCast({ data: { team, tpl } }: BattleActor, skill: Row<'SKILL'>): void {
    const banner = this.bannerOf(team),
      { rest, shown } = team === 1 ? PLACES[1] : PLACES[2]
    banner.getChildByName<Image>('imgHead')!.skin = ResMan.getUrl(ResType.IMAGE_ICON, tpl.icon)
    banner.getChildByName<Label>('labHero')!.text = tpl.name
    banner.getChildByName<Label>('labName')!.text = skill.name
    // A second call from the same team would otherwise meet the fade of the first, which would
    // hide the fresh banner.
    BattleTween.clearTarget(banner)
    Object.assign(banner, { x: rest, alpha: 1, visible: true })
    BattleTween.to(banner, { x: shown, complete: () => this.broadCastStep0(banner) }, FLY_IN)
  }

  reset(): void {
    this.bannerOf(1).visible = this.bannerOf(2).visible = false
  }

  private broadCastStep0(banner: Image) {
    const fade = () => BattleTween.to(banner, { alpha: 0, complete: () => (banner.visible = false) }, FADE)
    // This tween changes no property and only spends time before the fade. From call to hidden it
    // takes 120 + 500 + 300 = 920 ms.
    BattleTween.to(banner, { complete: fade }, HOLD)
  }

  private bannerOf(team: number): Image {
    return team === 1 ? this.ui.imgSkillBCA : this.ui.imgSkillBCB
  }
}
