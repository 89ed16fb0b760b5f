import { TplMan } from '../../frame/tpl/TplMan'
import type { RecruitRecord } from '../../protocol'
import { TplName } from '../../protocol/tables'

let record: RecruitRecord | undefined

/** The kinds of draws, what they draw from, and how far the player is with them. */
export const RecruitData = {
  BASIC0: 1,
  BASIC1: 2,
  FRIEND0: 3,
  FRIEND1: 4,
  HEIGHT0: 5,
  HEIGHT1: 6,
  POINTS: 7,
  /** The tickets of basic and of advanced draws. */
  RECRUITPROP0: 100021,
  RECRUITPROP1: 100022,

  /** Nothing until the server has told it. */
  getRecruitData: (): RecruitRecord | undefined => record,
  setRecruitData(data: RecruitRecord): void {
    record = data
  },
  getRecruitTypeData: (type: number) => record?.statusMap[type],

  /** The groups of a text such as "3:60#4:32", with their weights. */
  strArr2Num: (text: string): { id: number; power: number }[] =>
    text.split('#').map(entry => {
      const [id, power] = entry.split(':').map(Number)
      return { id, power }
    }),

  /** Whom a kind of draw can bring. The weights of all groups, and of the heroes of each, are added up. */
  getRecruitGroupData(type: number) {
    const rows = TplMan.getTplInfo(TplName.RECRUIT_GROUP)!,
      groupArr = RecruitData.strArr2Num(TplMan.getTplInfo(TplName.RECRUIT, type)!.groups).map(group => {
        const heroArr = rows.filter(row => row.group === group.id).map(({ heroId, power }) => ({ heroId, power }))
        return { ...group, heroArr, groupPower: sum(heroArr) }
      })
    return { groupArr, allPower: sum(groupArr) }
  },
}

const sum = (list: { power: number }[]) => list.reduce((total, { power }) => total + power, 0)
