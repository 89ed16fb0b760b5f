import { BaseMan } from '../../frame/BaseMan'
import { type CmdName, type Command, GameCmd } from '../../frame/GameCmd'
import { Occasion, report } from './report'

const commands = [
  GameCmd.LEVEL_CHANGE,
  GameCmd.ID_HEX,
  GameCmd.PROFILE_CHANGE,
  GameCmd.CP_CHANGE,
  GameCmd.CREATE_MASATER_SUCC,
  GameCmd.VIP_CHANGE,
  GameCmd.M1_CHANGE,
  GameCmd.ARCHIVE_CHANGE,
] as const

/** Tells the publisher's platform of the role: once when it was made and once when it has logged in, each as soon as all is known of it; and of every level. */
export class ReportMan extends BaseMan<never> {
  /** A role was made in this run. */
  private createRole = false
  private createRoleReported = false
  private srvLoginReported = false

  protected override getCmds(): CmdName[] {
    return [...commands]
  }

  protected override exeCmd(...[isFirst, name]: Command<(typeof commands)[number]>) {
    if (name === GameCmd.CREATE_MASATER_SUCC) {
      this.createRole = true
      this.reportCreateRole()
    }
    this.reportSrvLogin()
    this.reportCreateRole()
    if (name === GameCmd.LEVEL_CHANGE && !isFirst) report(Occasion.LEVEL_UP)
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
