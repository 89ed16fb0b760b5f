import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'

interface Light {
  level: number
  lingted: boolean
  /** The row of its icon. */
  cfg: Row<'GUILD_SKILL_ATTR'>
  /** Whether it is the next one. */
  back: boolean
}

/** One of the six lights of a guild skill's level. */
export class GuildSkillCell extends BaseCell<Light> {
  static getSKillData(level: number, lingted: boolean, cfg: Light['cfg'], back: boolean): Light {
    return { level, lingted, cfg, back }
  }

  protected override fill({ lingted, cfg, back }: Light): void {
    this.set('skillIcon', { skin: ResMan.getUrl(ResType.IMAGE_ICON, cfg.icon), gray: !lingted })
    this.set('back', { visible: back })
  }
}
