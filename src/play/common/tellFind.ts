import { escapeHtml } from '../../engine'
import { QualityType } from '../../frame/def/QualityType'
import { StrUtil } from '../../frame/util/StrUtil'
import type { ItemCount } from '../../protocol'

/** What somebody has won, in its colour by the ground that it stands on. The name may hold anything. */
export const tellFind = ({ name, item }: { name: string; item: ItemCount }, colorOf = QualityType.toColor): string =>
  `${escapeHtml(`[${name}]获得`)}${StrUtil.getHtmlByItemStr(`${item.type}:${item.tid}:${item.num}`, colorOf)}`
