import type { Hears } from '../../../frame/BaseMan'
import { SkyBattleMsg } from '../../../protocol'
import { LaterMan } from '../../LaterMan'
import { SkyBattleStore } from './SkyBattleStore'

/** The ladder, on which players of several servers climb. */
export class SkyBattleMan extends LaterMan {
  /** Gives the holder of a place a thumb, counted from 1. */
  admire(rank: number): void {
    this.sendMsg(SkyBattleMsg.ADMIRE_REQ, { rank })
  }

  protected override hears(): Hears {
    return {
      [SkyBattleMsg.ADMIRE_REC]: ({ data }) => (SkyBattleStore.admireRanks = data),
      [SkyBattleMsg.RECORD_REC]: ({ myData, allData }) => {
        if (myData) SkyBattleStore.myRecordData = myData
        if (allData) SkyBattleStore.allRecordData = allData
      },
    }
  }
}
