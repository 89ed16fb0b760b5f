import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { StrUtil } from '../../../frame/util/StrUtil'
import { BaseCell } from '../../common/BaseCell'
import { EffectUtil } from '../../common/EffectUtil'
import type { Talisman } from './talismans'

const pictureOf = (name: string) => ResMan.getUrl(ResType.IMAGE, `Palace/${name}.png`)

/** A talisman of the run on its card, with how many there are. */
export class PalaceBuffCell<T extends Talisman = Talisman> extends BaseCell<T> {
  protected override fill({ row, num }: T): void {
    this.set('titleLabel', { text: row.name })
    this.set('typeImage', { skin: pictureOf(`pic${row.icon}`) })
    this.set('qualityImg', { skin: pictureOf(`quality${row.quality}`) })
    this.set('destHtml', { innerHTML: StrUtil.str2Html(row.desc) })
    this.set('tabImage', { visible: num > 0 })
    this.set('labTab', { text: this.tagOf(num) })
  }

  protected tagOf = (num: number) => `×${num}`
}

/** One of those to choose from, by its button alone. */
export class PalaceBuffChooseCell extends PalaceBuffCell<Talisman & { choose: (cell: PalaceBuffChooseCell) => void }> {
  override built(): void {
    this.part('btnImg')!.on('click', this, () => this.dataSource.choose(this))
  }

  protected override tagOf = (num: number) => `已有${num}枚`

  /** Tells that it was chosen. */
  flare(): void {
    EffectUtil.showEffect('UI/shengli_1', this.part('EffectBox')!, 0, 0)
  }
}

/** A kind of talisman in the row before a fight. */
export class PalaceBuffBossCell extends BaseCell<Talisman> {
  protected override fill({ row, num }: Talisman): void {
    this.set('item', { skin: pictureOf(`pic${row.icon}`) })
    this.set('numTxt', { text: `${num}` })
  }
}
