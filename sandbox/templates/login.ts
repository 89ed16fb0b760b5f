/*
 * Turns lists of words into numbered rows for player names and masked words; whitespace separates
 * entries, so none can contain a space.
 */
import type { Samples } from '../../src/protocol/tables'

const rows = (words: string) =>
  words
    .trim()
    .split(/\s+/)
    .map((content, i) => ({ id: i + 1, content }))

const surnames = '李 王 张 赵 陈 林 沈 苏 白 叶 顾 陆 萧 秦 楚 洛 云 风 江 谢 温 柳 燕 慕容 上官 欧阳 司马 诸葛 东方 南宫 百里 独孤'
const male = '长风 青山 子墨 逸尘 天行 无涯 惊鸿 破军 怀远 云舟 北辰 少卿 星河 照野 清川 知秋 凌霄 拂衣 不悔 问剑'
const female = '清欢 若水 灵犀 采薇 挽歌 晚晴 初雪 流萤 红袖 轻烟 如月 霜华 听雨 素心 明珠 未央 云裳 小蝶 半夏 南枝'

/**
 * Female ids start at 101 to stay clear of the male ones, which leaves room for 100 male names.
 */
export const login = {
  SURNAME: rows(surnames),
  NAME: [...rows(male).map(name => ({ ...name, sex: 0 })), ...rows(female).map(({ id, content }) => ({ id: id + 100, content, sex: 1 }))],
  // the first one is never drawn
  WHOLE_NAME: rows('无名氏 一剑霜寒 醉卧松云 山海行者 闲云野鹤 踏雪寻梅 半盏清茶 听风说雨 月下独酌 江湖夜雨 桃花流水 不系之舟'),
  MASK_WORD: rows('官方 客服 管理员 系统 运营 充值返利 代充 外挂 私服 加微信 加群 GM 傻瓜 笨蛋 混蛋 白痴'),
} satisfies Samples
