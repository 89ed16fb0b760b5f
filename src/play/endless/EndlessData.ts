import { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { AidHero, Bodies, Run } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'

/** Stages on the same ground, and how many grounds follow one another. */
const STAGES = 10,
  GROUNDS = 9

/** How far the player is in the endless trial, and the friend's hero who helps him. */
export const EndlessData = {
  /** Nothing until the server has told it. */
  data: undefined as Bodies['14.2']['data'] | undefined,

  get run(): Run | undefined {
    return EndlessData.data?.run
  },
  setRun(run?: Run): void {
    if (EndlessData.data) EndlessData.data.run = run
  },

  setHireHero(aid?: AidHero): void {
    if (EndlessData.data) EndlessData.data.hired = aid
  },
  getHireHero(): HeroData | undefined {
    const hired = EndlessData.data?.hired
    return hired && new HeroData(hired.hero)
  },
  checkHireHero: (idHex: string): boolean => EndlessData.data?.hired?.hero._idHex === idHex,

  /** The next stage whose first victory brings something that was not taken yet. */
  getNextFirst: (): Row<'ENDLESS'> | undefined =>
    TplMan.getTplInfo(TplName.ENDLESS)!.find(({ id, firstRwd }) => firstRwd && id > (EndlessData.data?.gotFirst ?? 0)),
  get canGetFirst(): boolean {
    return (EndlessData.getNextFirst()?.id ?? Infinity) <= (EndlessData.data?.top ?? 0)
  },

  /** The address of the ground on which a stage is fought. */
  getBattleBg: (combat: number): string => `common/battle_bg${1 + (Math.floor((combat - 1) / STAGES) % GROUNDS)}.jpg`,
}
