import { SystemMsg } from '../../src/protocol'
import { dropExpired, gain, times } from './bag/bag'
import { now, passHours } from './clock'
import { checkDay } from './personal/master'
import type { Feature, Player } from './Player'

/** Ten years, which testers may let pass at once. */
const MOST_HOURS = 10 * 365 * 24

/** Gives the player what an item string names, and shows it to him. */
export function reward(player: Player, items: string) {
  gain(player, items)
  player.send(SystemMsg.REWARD_REC, { rwd: times(items, 1) })
}

/** Says why not: no request stays without a word. Answers false, for whoever has to say so himself. */
export function refuse(player: Player, text: string): false {
  player.send(SystemMsg.NOTICE_REC, { text })
  return false
}

/** Lets time go by on all servers. */
export function letPass(player: Player, hours: number) {
  passHours(hours)
  if (player.role) dropExpired(player)
  checkDay(player)
}

export const system: Feature = {
  answers: {
    [SystemMsg.HEART_BEAT_REQ](player) {
      player.send(SystemMsg.HEART_BEAT_REC, { timestamp: now() })
      checkDay(player)
      if (player.role) player.changed('beat')
    },
  },

  commands: {
    时间: {
      hour: {
        name: '过几小时',
        desc: '所有服务器的时间前进',
        params: ['小时'],
        run(player, [text]) {
          const hours = Number(text) || 1
          if (hours < 0 || hours > MOST_HOURS) throw new Error(`时间不能倒流，也不能一次过十年以上：${text}`)
          letPass(player, hours)
        },
      },
      day: { name: '过一天', desc: '所有服务器的时间前进一天', run: player => letPass(player, 24) },
    },
    公告: {
      notice: {
        name: '公告',
        desc: '短的浮现片刻，长的打开公告',
        params: ['内容'],
        run: (player, [text]) => player.send(SystemMsg.NOTICE_REC, { text }),
      },
      bulletin: {
        name: '跑马灯',
        desc: '顶部滚动的消息',
        params: ['内容'],
        run: (player, [text]) => player.send(SystemMsg.BULLETIN_REC, { text }),
      },
      testEnd: {
        name: '测试结束',
        desc: '告别测试的玩家',
        run: player => player.send(SystemMsg.SERVER_STATUS_REC, { testEnded: true }),
      },
    },
  },
}
