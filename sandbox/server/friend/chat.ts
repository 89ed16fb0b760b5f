import { ChatMsg, type ChatRecord, type ChatSender, type HeroBg, HeroMsg, type HeroRecord, ItemType } from '../../../src/protocol'
import { heroModels } from '../../art/models'
import { chat as tables } from '../../templates/chat'
import { heroId } from '../../templates/hero'
import { personal } from '../../templates/personal'
import { rowOf } from '../../templates/rows'
import { isLucky, one } from '../chance'
import { itemsOf } from '../bag/bag'
import { fighter, heroBg } from '../battle/fighter'
import { now } from '../clock'
import { guildOf } from '../guild/guilds'
import { isSeen } from '../personal/names'
import { profileOf } from '../personal/personal'
import { everybody, find, type Somebody, srvOf } from '../people'
import type { Feature, Player } from '../Player'
import { playerOf } from '../presence'
import { keep, newId, type Role } from '../Store'
import { refuse } from '../system'

const PROVINCE = 12,
  CROSS = 20,
  ZONE = 2,
  GUILD = 1,
  PRIVATE = 3
/** Where nobody speaks but the system. */
export const SYSTEM = 99
/** So many messages of a channel or a conversation are kept, and so many are there from the start. */
const MOST = 50,
  FIRST = 20,
  /** So many conversations a player keeps: for no more does he note until when he has read them. */
  MOST_TALKS = 100
/** Who speaks for the system: he has no card. */
const HERALD: ChatSender = { id: '', name: '系统', srvIndex: 0, city: 0, headIcon: 1, headFrame: 1, level: 1 }
/** How much of a message is kept, and how much of it beside links, and again in their words. */
const LENGTH = 2000,
  WORDS = 80
/** Accents that are no part of a letter: heaped up they leave the bubble. */
const ACCENTS = /[\u0300-\u036f]+/g
/** So often can somebody speak in so many ms: nobody types and shares more than that. */
const OFTEN = 8,
  WHILE = 10_000
const MINUTE = 60_000
/** The invented are silent for so many ms when one of them has spoken. */
const PAUSE = 1000

const lines = [
  '有没有人一起切磋？',
  '今天的日常副本做完了吗',
  '求带无尽试炼！',
  '刚抽到一个神族，开心',
  '新人报到，请多关照~',
  '第十五关怎么过啊',
  '阵营光环真的很重要',
  '晚上八点世界BOSS见',
  '[微笑] 大家好',
  '谁知道红装怎么合成？',
  '仙盟招人，活跃的来',
  '挂机一晚上收获不少 [大笑]',
  '来看看我的宝贝<link{"type":3,"tid":100022,"num":5} 2207 [高级召唤券×5]>',
  '悬赏任务别忘了派遣',
]
const answers = ['你好呀 [微笑]', '在忙，等会儿聊', '好的好的', '哈哈哈 [大笑]', '明天一起打副本吧', '谢谢！']

interface Conversation {
  partner: ChatSender
  list: ChatRecord[]
  /** An invented partner owes an answer. */
  waits?: boolean
}
const keptOf = keep('chat', () => ({ privates: [] as Conversation[] }))
/** Messages by channel, and by server where each has its own. They last as long as the sandbox runs. */
const said = new Map<string, ChatRecord[]>()
/** Heroes that were shown, by the ids of their displays: so many of them, the last ones. */
const SHOWN = 1000
const displays = new Map<string, { hero: HeroRecord; heroBg: HeroBg }>()

function senderOf(who: Somebody): ChatSender {
  const { _idHex, level } = who,
    profile = profileOf(who),
    { code, index } = srvOf(who)
  return {
    id: _idHex,
    name: profile.name,
    srvCode: code,
    srvIndex: index,
    // who has chosen none lives in the first one
    city: profile.city || personal.CITY[0].code,
    headIcon: profile.headIcon,
    headFrame: profile.headFrame,
    level,
  }
}

const write = (who: Somebody | undefined, channel: number, content: string, time = now()): ChatRecord => ({
  channel,
  time,
  sender: who ? senderOf(who) : HERALD,
  content: clean(content),
})

/** One line, not too long: a text is cut, but a cut link would be none. Their words count on their own. */
function clean(text: string): string {
  let left = WORDS,
    linked = WORDS
  const parts = text
    .normalize('NFC')
    .replace(ACCENTS, '')
    .replace(/\s*[\r\n]+\s*/g, ' ')
    .split(/(<link[^ ]* \d+ [^>]*>)/)
    .map((part, i) => {
      if (i % 2) {
        linked -= part.replace(/^[^ ]* \d+ /, '').length
        return linked < 0 ? '' : part
      }
      const kept = [...part].slice(0, left).join('')
      left -= [...kept].length
      return kept
    })
  let whole = ''
  for (const part of parts) if (whole.length + part.length <= LENGTH) whole += part
  return whole
}
/** When each role has spoken of late. */
const spoke = new WeakMap<Role, number[]>()

/** Whether a player floods the others with words, and is told so. */
function isFlood(player: Player): boolean {
  const recent = (spoke.get(player.role) ?? []).filter(time => time > now() - WHILE)
  if (recent.length >= OFTEN) return !refuse(player, '发言太频繁，请稍后再试')
  spoke.set(player.role, [...recent, now()])
  return false
}

const pick = <T>(list: T[], n: number) => list[n % list.length]

/** In whose midst somebody stands in a channel: of all, of his guild, his server, or his province there. They hear one another. */
function circleOf(who: Somebody, channel: number): string {
  const { code } = srvOf(who)
  if (channel === CROSS) return ''
  if (channel === GUILD) return guildOf(who)?.idHex ?? ''
  return channel === PROVINCE ? `${code} ${who.profile.province}` : code
}

/** Who may speak there by himself. */
function talkers(player: Player, channel: number): Somebody[] {
  const circle = circleOf(player.role, channel)
  return everybody(player, channel === CROSS).filter(who => 'fighters' in who && circleOf(who, channel) === circle)
}

const channelsOf = ({ role }: Player) => [PROVINCE, ZONE, CROSS, ...(guildOf(role) ? [GUILD] : [])]

/** What was said in a channel, as the player's server or guild has it. */
function linesOf(player: Player, channel: number): ChatRecord[] {
  const key = `${channel} ${circleOf(player.role, channel)}`
  if (!said.has(key)) {
    const people = talkers(player, channel),
      first = Array.from({ length: people.length && FIRST }, (_, i) =>
        write(pick(people, i * 23 + channel), channel, pick(lines, i * 5 + channel), now() - (FIRST - i) * 7 * MINUTE),
      )
    said.set(key, channel === SYSTEM ? [write(undefined, SYSTEM, '欢迎来到三界！请文明发言，谨防诈骗。', now() - MINUTE)] : first)
  }
  return said.get(key)!
}

/** Somebody invented, for testers. */
const stranger = (player: Player) =>
  pick(
    everybody(player).filter(who => 'fighters' in who),
    7,
  )

/** Lets somebody speak before all who hear the channel as the player does; nobody for the system. */
export function speak(player: Player, who: Somebody | undefined, channel: number, content: string) {
  const msg = write(who, channel, content),
    list = linesOf(player, channel)
  if (!isSeen(msg.content)) return
  list.push(msg)
  list.splice(0, list.length - MOST)
  const circle = circleOf(player.role, channel)
  for (const role of player.store.roles) if (circleOf(role, channel) === circle) playerOf(role)?.send(ChatMsg.CHAT_MSG_REC, { msg })
}

/** Adds to a role's conversation, and tells him if he is there. */
function note(role: Role, partner: ChatSender, msg: ChatRecord): Conversation {
  const kept = keptOf(role),
    talk = kept.privates.find(talk => talk.partner.id === partner.id) ?? { partner, list: [] }
  // he may have another name or head by now
  talk.partner = partner
  kept.privates = [talk, ...kept.privates.filter(other => other !== talk)].slice(0, MOST_TALKS)
  talk.list.push(msg)
  talk.list.splice(0, talk.list.length - MOST)
  playerOf(role)?.send(ChatMsg.CHAT_PRIVATEMSG_REC, { partner, msg })
  return talk
}

/** Throws a role's conversation with somebody away. */
export function forget(role: Role, idHex: string) {
  const kept = keptOf(role)
  kept.privates = kept.privates.filter(({ partner }) => partner.id !== idHex)
}

/** An invented player writes to the player. */
function whisper(player: Player, content: string, who: Somebody = stranger(player)) {
  note(player.role, senderOf(who), write(who, PRIVATE, content))
}

/** When one of the invented may speak again: heartbeats, which make them speak, can come in thousands. */
let quietUntil = 0
/** Whoever owes an answer gives it, and now and then somebody speaks. */
function chatter(player: Player) {
  const { privates } = keptOf(player.role)
  for (const talk of privates.filter(({ waits }) => waits)) {
    const who = find(player, talk.partner.id)
    talk.waits = false
    if (who) whisper(player, pick(answers, talk.list.length), who)
  }
  if (!isLucky(10) || now() < quietUntil) return
  quietUntil = now() + PAUSE
  const channel = one([...channelsOf(player), SYSTEM]),
    people = talkers(player, channel)
  if (!people.length) return
  if (channel === SYSTEM) praise(player, one(people), [heroId(one(heroModels).id, RARE)])
  else speak(player, one(people), channel, one(lines))
}

function sendAll(player: Player) {
  const channels = Object.fromEntries([...channelsOf(player), SYSTEM].map(channel => [channel, linesOf(player, channel)]))
  const privates = keptOf(player.role).privates.map(({ partner, list }) => {
    // he may be called otherwise by now
    const who = find(player, partner.id)
    return { partner: who ? senderOf(who) : partner, list }
  })
  player.send(ChatMsg.CHAT_DATA_REC, { channels, privates })
}

/** All hear who has drawn heroes with so many stars. */
const RARE = 5
function praise(player: Player, who: Somebody, heroes: number[]) {
  const names = heroes.flatMap(tid => {
    const row = rowOf('HERO', tid)
    return row && row.star >= RARE ? `【${row.name}】` : []
  })
  if (names.length) speak(player, undefined, SYSTEM, `恭喜${who.profile.name}召唤出五星英雄${names.join('')}！`)
}

export const chat: Feature = {
  enter: sendAll,
  after: { beat: chatter, guild: sendAll, moved: sendAll, recruited: (player, { heroes }) => praise(player, player.role, heroes) },

  answers: {
    [ChatMsg.CHAT_MSG_SEND](player, { channel, content }) {
      const rule = tables.CHAT_LEVEL.find(row => row.channel === channel)
      if (!channelsOf(player).includes(channel) || player.role.level < rule!.level || isFlood(player)) return
      speak(player, player.role, channel, content)
    },

    [ChatMsg.CHAT_PRIVATEMSG_SEND](player, { idHex, content }) {
      const who = find(player, idHex),
        msg = write(player.role, PRIVATE, content)
      if (!who || who === player.role || !isSeen(msg.content) || isFlood(player)) return
      const talk = note(player.role, senderOf(who), msg)
      if ('fighters' in who) talk.waits = true
      else note(who, msg.sender, msg)
    },

    [ChatMsg.CHAT_PRIVATEDEL_ASK]: ({ role }, { idHex }) => forget(role, idHex),

    [HeroMsg.HERO_DISPLAY_REQ](player, { heroIdHex }) {
      const hero = (itemsOf(player.role, ItemType.HERO) as HeroRecord[]).find(({ _idHex }) => _idHex === heroIdHex)
      if (!hero) return
      const displayIdHex = newId()
      displays.set(displayIdHex, { hero: structuredClone(fighter(hero, player.role)), heroBg: heroBg(hero, player.role) })
      for (const oldest of [...displays.keys()].slice(0, -SHOWN)) displays.delete(oldest)
      player.send(HeroMsg.HERO_DISPLAY_REC, { heroIdHex, displayIdHex })
    },

    [HeroMsg.HERO_DISPLAY_DATA_REQ](player, { displayIdHex }) {
      const display = displays.get(displayIdHex)
      if (display) player.send(HeroMsg.HERO_DISPLAY_DATA_REC, { displayIdHex, ...display })
      else refuse(player, '分享已过期')
    },
  },

  commands: {
    聊天: {
      say: {
        name: '发言',
        desc: '有人在频道中发言，如 2 世界，12 省区，20 跨服',
        params: ['频道', '内容'],
        run: (player, [channel, text]) => speak(player, stranger(player), Number(channel) || 2, text),
      },
      whisper: { name: '私聊', desc: '有人发来私聊', params: ['内容'], run: (player, [text]) => whisper(player, text) },
    },
  },
}
