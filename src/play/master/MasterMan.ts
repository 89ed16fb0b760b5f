import { ActivityPoints } from '../../frame/data/ActivityPoints'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Bodies, CrossSrvMsg, MasterMsg, type Wallet } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { LevelUpMan } from './LevelUpMan'

const amountCmds = {
  m0: GameCmd.M0_CHANGE,
  m1: GameCmd.M1_CHANGE,
  m2: GameCmd.M2_CHANGE,
  heroExp: GameCmd.HERO_EXP_CHANGE,
  heroAsh: GameCmd.HERO_ASH_CHANGE,
  friendship: GameCmd.FRIENDSHIP_CHANGE,
  crystal: GameCmd.CRYSTAL_CHANGE,
  leaf: GameCmd.LEAF_CHANGE,
  ladderScore: GameCmd.LADDERSORCE_CHANGE,
  p0: GameCmd.P0_CHANGE,
  p1: GameCmd.P1_CHANGE,
  p2: GameCmd.P2_CHANGE,
  p3: GameCmd.P3_CHANGE,
  p4: GameCmd.P4_CHANGE,
} as const

/**
 * Keeps the player's role up to date and tells what has changed, each time after the new value is in place.
 *
 * After a lost connection the server sends everything again. A level is told then only if it differs, and as any later
 * change: it is the first one once in a run. So a level gained meanwhile opens its functions and is reported, and an old
 * one does neither a second time.
 */
export class MasterMan extends DataMan {
  protected override hears(): Hears {
    const { master, crossSrv } = this.data
    return {
      [MasterMsg.ID_HEX_REC]: ({ _idHex }) => {
        master.idHex = _idHex
        this.sendCmd(GameCmd.ID_HEX)
      },
      [MasterMsg.CREATE_MASTER_REC]: body => this.created(body),
      [MasterMsg.PROFILE_INFO_REC]: ({ data }) => {
        Object.assign(master.profile, data)
        this.sendCmd(GameCmd.PROFILE_CHANGE)
      },
      [MasterMsg.WALLET_REC]: ({ data }) => this.setWallet(data),
      [MasterMsg.VIP_DATA_REC]: ({ data }) => this.setVip(data),
      [MasterMsg.ACTIVITY_REC]: body => Object.assign(ActivityPoints, body),
      [MasterMsg.NOTE_BOOK_REC]: ({ data }) => {
        master.takeNoteBook(data)
        this.sendCmd(GameCmd.NOTE_BOOK_INIT)
      },
      [MasterMsg.LEVEL_EXP_REC]: ({ level, exp }) => {
        master.exp = exp
        this.setLevel(master, 'level', level, GameCmd.LEVEL_CHANGE)
      },
      [MasterMsg.LEVEL_UP_RWD_REC]: body => LevelUpMan.getIns().show(body),
      [MasterMsg.PAY_DATA_REC]: ({ data }) => {
        master.payData = data
        this.sendCmd(GameCmd.PAY_DATA_CHANGE)
      },
      [MasterMsg.ARCHIVE_REC]: ({ data }) => this.setArchive(data),
      [CrossSrvMsg.CROSSSRV_DATA_REC]: ({ enabled, worldLevel }) => {
        crossSrv.enabled = enabled
        this.setLevel(crossSrv, 'worldLevel', worldLevel, GameCmd.WORLDLEVEL_CHANGE)
      },
    }
  }

  private created({ result, note }: Bodies['2.11']) {
    if (result) return Managers.noticeMan.showNotice(note)
    this.data.masterCreated = true
    this.sendCmd(GameCmd.CREATE_MASATER_SUCC)
  }

  private setWallet(wallet: Wallet) {
    const changed = update(this.data.master.wallet, wallet)
    for (const currency of changed) this.sendCmd(amountCmds[currency])
    if (changed.length) this.sendCmd(GameCmd.WALLET_CHANGE)
  }

  private setVip(data: Bodies['2.51']['data']) {
    const { master } = this.data
    master.vipData = data
    master.vipTpl = TplMan.getTplInfo(TplName.VIP, data.level) ?? undefined
    this.setLevel(master, 'vip', data.level, GameCmd.VIP_CHANGE)
    this.sendCmd(GameCmd.VIP_DATA_CHANGE)
  }

  private setArchive(data: Bodies['2.121']['data']) {
    const { master } = this.data,
      { loginDays } = master.archive
    Object.assign(master.archive, data)
    this.sendCmd(GameCmd.ARCHIVE_CHANGE)
    if (loginDays && loginDays !== master.archive.loginDays) this.sendCmd(GameCmd.LOGIN_DAYS_CHANGE)
  }

  /** Sets one of the three levels that open functions. */
  private setLevel<F extends string>(
    owner: Record<F, number>,
    field: F,
    level: number,
    command: 'levelChange' | 'vipChange' | 'worldLevelChange',
  ) {
    const old = owner[field]
    owner[field] = level
    if (level !== old) this.sendCmd(command, old === undefined || undefined)
  }
}

/** Takes over what is new, and tells which fields that were. */
function update<T extends object>(target: T, source: T): (keyof T)[] {
  const changed = (Object.keys(source) as (keyof T)[]).filter(field => source[field] !== target[field])
  Object.assign(target, source)
  return changed
}
