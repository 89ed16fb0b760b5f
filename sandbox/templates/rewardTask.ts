import type { Samples } from '../../src/protocol/tables'

const HOUR = 3600
/** Three tasks of each grade: what is to be done, and where. */
const tasks = [
  ['采药-桃源', '巡山-桃源', '送信-女儿国'],
  ['护送商队-流云渡', '寻物-女儿国', '捕鱼-流云渡'],
  ['商贸开拓-朝歌', '降妖-赤焰岭', '探路-寒冰谷'],
  ['剿匪-迷雾林', '取经-寒冰谷', '守城-朝歌'],
  ['斩妖-古妖冢', '炼丹-浮空城', '夺宝-迷雾林'],
  ['镇魔-九幽渊', '闯关-南天门', '求仙-浮空城'],
]
/** What each grade pays. */
const prizes = [
  ['0:0:30000', '0:4:10000', '3:100001:30'],
  ['0:0:80000', '0:4:30000', '3:100021:1'],
  ['0:1:10', '0:4:80000', '3:100001:100'],
  ['0:1:15', '3:100021:3', '3:100001:200'],
  ['0:1:20', '3:100022:1', '3:100025:5'],
  ['0:1:40', '3:100022:1', '3:100025:12'],
]

export const rewardTask = {
  REWARDTASK_DATA: tasks.flatMap((names, i) =>
    names.map((name, j) => ({
      id: i * 3 + j + 1,
      name,
      grade: i + 1,
      // the very first is over soon
      time: i + j ? Math.min(8, 1 + i + j) * HOUR : 60,
      prize: prizes[i][j],
      cost: 5 * 3 ** i,
      heroNum: 1 + Math.floor((i + 1) / 2),
      // each of the first camps is asked for in turn
      camps: Array.from({ length: Math.floor((i + 1) / 2) }, (_, k) => 1 + ((i + j + 2 * k) % 5)).join('#'),
      star: [3, 3, 4, 4, 5, 5][i],
      quickCost: 10 * (i + 1),
    })),
  ),
} satisfies Samples
