import { type Mail, MailMsg } from '../../../src/protocol'
import { ITEMS } from '../bag/bag'
import { now } from '../clock'
import type { Feature, Player } from '../Player'
import { playerOf } from '../presence'
import { keep, newId, type Role } from '../Store'
import { reward } from '../system'

const HOUR = 3600_000,
  /** So long stays a letter that holds nothing any more. */
  KEPT = 30 * 24 * HOUR

/** What a letter holds; the rest is the same for all new ones. */
type Content = Partial<Pick<Mail, 'contentId' | 'title' | 'text' | 'rwd'>>

const write = (content: Content, hoursAgo = 0): Mail => ({
  _idHex: newId(),
  read: false,
  contentId: 0,
  title: '',
  text: '',
  rwd: '',
  createTime: now() - hoursAgo * HOUR,
  ...content,
})

/** What a new player finds in his box. */
const welcome = () => write({ title: '欢迎来到三界', text: '上仙一路辛苦，些许薄礼，不成敬意。', rwd: '0:1:500#3:100022:5#0:0:50000' })

/** And somebody who has played for days, the newest first. */
const older = (): Mail[] => [
  write({ contentId: 1, rwd: '0:1:50#0:0:20000' }, 1),
  write({ title: '维护补偿', text: '感谢上仙的耐心等待，补偿已奉上。', rwd: '3:100001:200' }, 5),
  write({ contentId: 2, rwd: '0:12:100' }, 20),
  write({ title: '挂机小提示', text: '离线时英雄们也在战斗，记得每天回来领取收益。' }, 30),
  ...['一', '二', '三', '四', '五'].map((day, i) => ({
    ...write({ title: `新手指南（${day}）`, text: '英雄的阵营有相克之道，布阵时不妨多看看。' }, 72 + 24 * i),
    read: true,
  })),
]

const keptOf = keep('mail', () => ({ letters: [welcome()] }))

function lettersOf(role: Role): Mail[] {
  const kept = keptOf(role)
  kept.letters = kept.letters.filter(({ rwd, createTime }) => rwd || createTime + KEPT > now())
  return kept.letters
}

/** For testers: fills the box with letters of many days. */
export function fillBox(player: Player) {
  const list = [welcome(), ...older()]
  keptOf(player.role).letters = list
  player.send(MailMsg.MAIL_LIST_REC, { list })
}

/** Sends a player a letter, with what an item string names in it. A role alone will do: he may be away. */
export function sendMail({ role }: Pick<Player, 'role'>, content: Content) {
  const mail = write(content)
  keptOf(role).letters.unshift(mail)
  playerOf(role)?.send(MailMsg.NEW_MAIL_REC, { mail })
}

export const mail: Feature = {
  answers: {
    [MailMsg.MAIL_LIST_REQ]: player => player.send(MailMsg.MAIL_LIST_REC, { list: lettersOf(player.role) }),

    [MailMsg.OPERATE_REQ](player, { _idHexList, get }) {
      const list = keptOf(player.role).letters.filter(({ _idHex }) => _idHexList.includes(_idHex)),
        rwd = list.flatMap(letter => letter.rwd || []).join('#')
      if (get && rwd) reward(player, rwd)
      for (const letter of list) Object.assign(letter, { read: true }, get && { rwd: '' })
      player.send(MailMsg.OPERATE_REC, { list })
    },

    /** What still holds something stays. */
    [MailMsg.DELETE_REQ](player, { _idHexList }) {
      const kept = keptOf(player.role),
        gone = kept.letters.filter(({ _idHex, rwd }) => _idHexList.includes(_idHex) && !rwd)
      kept.letters = kept.letters.filter(letter => !gone.includes(letter))
      player.send(MailMsg.DELETE_REC, { _idHexList: gone.map(({ _idHex }) => _idHex) })
    },
  },

  commands: {
    邮件: {
      mail: {
        name: '寄信',
        desc: `给自己寄一封信。${ITEMS}`,
        params: ['标题', '物品'],
        run: (player, [title, rwd]) => sendMail(player, { title, rwd }),
      },
    },
  },
}
