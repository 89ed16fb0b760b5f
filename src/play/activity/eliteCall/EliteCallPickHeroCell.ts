import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TplName } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { HeroTJDetailMan } from '../../hero/HeroTJDetailMan'

/** The cards are numbered as the lines of heroes are, from here on. */
const CARDS = 4000

/** The card of a hero who can be called. All but the chosen one lie in the shade, and a tap tells about him. */
export class EliteCallPickHeroCell extends BaseCell<{ heroId: number; isUp: boolean }> {
  override built(): void {
    this.on('click', this, () => HeroTJDetailMan.getIns().showHero(this.dataSource.heroId))
  }

  protected override fill({ heroId, isUp }: { heroId: number; isUp: boolean }): void {
    const { protoId } = TplMan.getTplInfo(TplName.HERO, heroId)!
    this.set('heroImg', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `EC_${CARDS + protoId}`) })
    this.set('maskImg', { visible: !isUp })
    this.set('upImg', { visible: isUp })
  }
}
