/*
 * Draws one place of the ladder, either held by a rival or empty with a hero in it. The two are
 * told apart by the field ms, which an empty place lacks. Both the button and the box lead to the
 * same challenge, which goes on to the ladder's manager.
 */
import { type Sprite, stage } from '../../../engine'
import { TplMan } from '../../../frame/tpl/TplMan'
import type { SkyBattleData } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { UIRole } from '../../common/UIRole'
import { Managers } from '../../Managers'
import { SkyBattleStore } from './SkyBattleStore'

export type Rival = SkyBattleData['list'][number]
/** An empty place, with the hero that stands for it. */
type Vacancy = { rank: -1; heroId: number }

const SCALE = 0.39

/** A place on the ladder that the player may fight for. */
export class SkyBattleCell extends BaseCell<Rival | Vacancy> {
  /** Who stood here last. */
  private foe?: string

  override built(): void {
    for (const name of ['btnFight', 'boxClick']) this.part(name)!.on('click', this, this.fight)
  }

  protected override fill(place: Rival | Vacancy): void {
    const isTaken = 'ms' in place,
      model = this.part<Sprite>('model')!
    for (const name of ['boxClick', 'cpImg', 'btnFight']) this.set(name, { visible: isTaken })
    this.set('tipLab', { visible: !isTaken && !SkyBattleStore.isOpen })
    this.set('rankLab', { text: isTaken ? `${place.rank}名` : '未上榜' })
    this.set('nameLab', { text: isTaken ? place.ms.profile.name : '虚位以待' })
    // Runs when somebody else has come to this place; a redraw with the same rival passes it by.
    if (isTaken && place.ms._idHex !== this.foe) stage.input.shift(this)
    // An empty place forgets its rival, so the next one counts as new even if he is the same.
    this.foe = isTaken ? place.ms._idHex : undefined
    if (isTaken) {
      const avatar = TplMan.getTplInfo(TplName.AVATAR, place.ms.profile.avatarId)
      this.set('cpLab', { text: `${place.ms.power}` })
      if (avatar) UIRole.addAvatar(avatar, model, SCALE)
      else UIRole.removeUIRole(model)
    } else {
      const hero = TplMan.getTplInfo(TplName.HERO, place.heroId)
      if (hero) UIRole.addUIRole(hero.model, model, hero.star).scale(SCALE)
    }
  }

  private fight() {
    const { dataSource } = this
    // An empty place has nobody to fight.
    if ('ms' in dataSource) Managers.skyBattleMan.fightToData(dataSource)
  }
}
