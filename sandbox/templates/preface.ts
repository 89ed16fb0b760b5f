import type { Samples } from '../../src/protocol/tables'
import { heroNamed } from './battle'

/** The opening story: lines of talk, each with the speaker's picture. */
const plot: [name: string, pic: number, content: string][] = [
  ['青岚', 1, '天门的封印松动了，魔气正从裂隙里涌出来。'],
  ['赤羽', 2, '来得正好，我的长枪已经等了三百年！'],
]
/** What is said in its battle before a hero uses its plain attack (0) or its active skill (1) in a round. */
const talks: [round: number, hero: string, skill: 0 | 1, pic: number, content: string][] = [
  [1, '青岚', 0, 1, '魔头，休想再向前一步！'],
  [1, '夜罗', 0, 6, '哈哈哈，凭你们几个也想拦住魔界大军？'],
  [2, '赤羽', 1, 2, '看我万剑归宗！'],
]
const line = (id: number, name: string, pic: number, content: string) => ({ id: `${id}`, name, pic: `heroPic${pic}`, content })

export const preface = {
  PREFACEPLOT: plot.map((words, i) => line(i + 1, ...words)),
  PREFACE_TALK: talks.map(([round, name, skill, pic, content], i) => {
    const hero = heroNamed(name)
    return { ...line(i + 1, name, pic, content), round: `${round}`, heroTid: `${hero.id}`, skillTid: hero.skill.split('#')[skill] }
  }),
} satisfies Samples
