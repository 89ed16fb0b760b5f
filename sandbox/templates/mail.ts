/*
 * Holds the title and text of two mails as fixed rows.
 */
import type { Samples } from '../../src/protocol/tables'

export const mail = {
  MAIL: [
    { id: 1, title: '演武场每日奖励', text: '上仙在演武场表现出色，奖励如下，请查收。' },
    { id: 2, title: '仙盟首领击杀奖励', text: '仙盟成员齐心协力，击败了首领！\n这是上仙应得的一份。' },
  ],
} satisfies Samples
