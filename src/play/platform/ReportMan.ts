import { DataMan, each, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { Occasion, report } from './report'

/** What a report needs to be complete, as it comes in. */
const news = [
  GameCmd.ID_HEX,
  GameCmd.PROFILE_CHANGE,
  GameCmd.CP_CHANGE,
  GameCmd.VIP_CHANGE,
  GameCmd.M1_CHANGE,
  GameCmd.ARCHIVE_CHANGE,
] as const

/** Tells the publisher's platform of the role: once when it was made and once when it has logged in, each as soon as all is known of it; and of every level. */
export class ReportMan extends DataMan {
  /** A role was made in this run. */
  private createRole = false
  private createRoleReported = false
  private srvLoginReported = false

  protected override hears(): Hears {
    return {
      ...each(news, () => this.check()),
      [GameCmd.LEVEL_CHANGE]: isFirst => {
        this.check()
        if (!isFirst) report(Occasion.LEVEL_UP)
      },
      [GameCmd.CREATE_MASATER_SUCC]: () => {
        this.createRole = true
        this.reportCreateRole()
        this.check()
      },
    }
  }

  private check() {
    this.reportSrvLogin()
    this.reportCreateRole()
  }

  private get isComplete(): boolean {
    const { masterCreated, master } = this.data
    const { idHex, level, cp, vip, wallet, archive, name } = master
    return masterCreated && !!name && [idHex, level, cp, vip, wallet.m1, archive.createTime].every(value => value !== undefined)
  }

  private reportSrvLogin() {
    if (this.srvLoginReported || !this.isComplete) return
    this.srvLoginReported = true
    report(Occasion.SRV_LOGIN)
  }

  private reportCreateRole() {
    if (!this.createRole || this.createRoleReported || !this.isComplete) return
    this.createRoleReported = true
    report(Occasion.CREATE_ROLE)
  }
}
