import type { List } from '../../engine'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { ComStrongerMan } from './ComStrongerMan'

/** A recommended line-up, and whether its analysis is open. */
export interface StrongerLineUp {
  model: Row<'COME_STRONGER'>
  index: number
  isShow: boolean
}

/** The glass opens the analysis below the row, and closes it again. */
export class ComStrongerCell extends BaseCell<StrongerLineUp> {
  override built(): void {
    this.part('checkBtn')!.on('click', this, () => {
      const { isShow, index } = this.dataSource
      ComStrongerMan.getIns().onClickIndex(isShow ? -1 : index)
    })
  }

  protected override fill({ model, isShow }: StrongerLineUp): void {
    this.set('back', { skin: `img/baseUI/${isShow ? 'paper' : 'bg3'}.png` })
    this.set('tileLabel', { text: model.title })
    this.part<List<number>>('heroList')!.array = StrUtil.splitToNumArr(model.ids)
  }
}
