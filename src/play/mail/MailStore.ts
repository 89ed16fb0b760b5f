import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Mail } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** The player's letters, the newest first. */
export const MailStore = {
  letters: [] as Mail[],

  init(letters: Mail[]): void {
    MailStore.letters = letters.sort((a, b) => b.createTime - a.createTime)
  },

  add(mail: Mail): void {
    MailStore.letters = [mail, ...MailStore.letters]
  },

  /** Puts letters in the places of those with the same ids. */
  update(letters: Mail[]): void {
    MailStore.letters = MailStore.letters.map(old => letters.find(({ _idHex }) => _idHex === old._idHex) ?? old)
  },

  delete(idHexList: string[]): void {
    MailStore.letters = MailStore.letters.filter(({ _idHex }) => !idHexList.includes(_idHex))
  },

  find: (idHex: string): Mail | undefined => MailStore.letters.find(({ _idHex }) => _idHex === idHex),

  /** Title and text: the letter's own, or those of its row in the template table. */
  contentOf: (mail: Mail): { title: string; text: string } =>
    (mail.contentId ? TplMan.getTplInfo(TplName.MAIL, mail.contentId) : null) ?? mail,

  ageOf: ({ createTime }: Mail): string => `${StrUtil.time2Str1(TimeUtil.getTimeStamp() - createTime)}前`,
}
