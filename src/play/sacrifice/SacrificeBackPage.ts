/*
 * Connects the widgets of one sacrifice page to a `HeroFall` of type 0, the ordinary way from 10
 * to 15 stars down to 9. Taps are passed on to it, and `show` redraws it after setting the shared
 * parts of the screen.
 */
import type { ScreenView } from '../../frame/BaseMan'
import { Managers } from '../Managers'
import { HeroFall } from './HeroFall'

/** The page on which a hero falls back to fewer stars. */
export class SacrificeBackPage {
  private readonly fall: HeroFall
  /**
   * These are created before the constructor body assigns `fall`, so they must reach it through
   * functions.
   */
  readonly taps = {
    btn3AddHero: () => this.fall.choose(),
    box3HeroClick: () => this.fall.choose(),
    btn3BackTo: () => this.fall.goBack(),
    btn3PropAdd: () => this.fall.getMore(),
    btn3HeroBack: () => Managers.actHeroBackMan.openUI(),
  }

  constructor(private readonly ui: ScreenView<'Sacrifice'>) {
    this.fall = new HeroFall(
      {
        stage: { boxModel: ui.box3Model, imgCamp: ui.img3Camp, labName: ui.lab3HeroName, boxStar: ui.box3StarList0 },
        stars: ui.box3StarList1,
        levels: [ui.lab3HeroLavel0, ui.lab3HeroLavel1],
        add: ui.btn3AddHero,
        ofHero: [ui.box3HeroClick, ui.img3Plate, ui.box3StarList0.parent!],
        returns: ui.list3Prop,
        cost: ui.box3MoneyBox,
      },
      0,
    )
  }

  show(): void {
    this.ui.noAnythingBox.visible = false
    this.ui.btn3HeroBack.visible = Managers.actHeroBackMan.actOpen
    this.fall.show()
  }
}
