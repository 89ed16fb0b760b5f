import type { Samples } from '../../src/protocol/tables'
import { beastModels, heroModels, shapes } from '../art/models'
import { titleNames } from '../art/titleNames'
import { heroId } from './hero'

/** Frames: name, how to get them, the behaviour that leads there. */
const frames: [name: string, needDesc: string, action: number][] = [
  ['初心', '初始头像框', 0],
  ['青玉', '主角达到30级', 33],
  ['碧海', '通关玲珑塔100层', 7],
  ['紫霄', 'VIP达到6级', 64],
  ['赤焰', '演武场赛季前十名', 9],
  ['金乌', '三界争霸冠军', 74],
]
/** How to get the titles, in their order, and what they are worth where that isn't their number. */
const titles: [needDesc: string, action: number, worth?: number][] = [
  ['主角达到10级', 33],
  ['主角达到30级', 33],
  ['完成100次悬赏任务', 4],
  ['通关玲珑塔50层', 7],
  ['无尽试炼达到100关', 3],
  ['拥有50名好友', 1],
  ['使用100次摇钱树', 43],
  ['演武场赛季前百名', 9],
  ['演武场赛季前十名', 9],
  ['天梯争霸前百名', 81],
  ['拥有十名十星英雄', 44],
  ['三界争霸冠军', 74],
  ['三界争霸第二、三名', 74, 11],
]

/** For how many seconds a prop lends a title, where that isn't for ever. */
const lent: Record<string, number> = { 小有名气: 3 * 24 * 3600 }

/** The heads and figures that everybody has: 石岳 and 青岚, who stand for the two genders when a role is made. */
export const MALE_LOOK = 8,
  FEMALE_LOOK = 1
const VIP_LOOK = 12
/** Who can show a hero: everybody those two, players of a VIP level one more, all others whoever has the hero. */
const needOf = (protoId: number) => {
  const look = heroModels.findIndex(({ id }) => id === protoId) + 1,
    vip = { [MALE_LOOK]: 0, [FEMALE_LOOK]: 0, [VIP_LOOK]: 5 }[look]
  return vip === undefined ? { needType: 1, needValue: protoId } : { needType: 2, needValue: vip }
}
/** Whose shape heroes can take. */
const beasts = beastModels.filter(({ name }) => shapes.some(([, beast]) => beast === name))

/** Where players may live: each province with its larger cities. */
const places: Record<string, string> = {
  北京: '北京',
  上海: '上海',
  浙江: '杭州 宁波 温州 嘉兴 绍兴 金华 台州',
  广东: '广州 深圳 佛山 东莞 珠海 中山 惠州 汕头',
  四川: '成都 绵阳 德阳 宜宾 南充 泸州',
  陕西: '西安 咸阳 宝鸡 渭南 汉中',
  天津: '天津',
  重庆: '重庆',
  河北: '石家庄 唐山 保定 邯郸 廊坊',
  山西: '太原 大同 临汾 长治',
  内蒙古: '呼和浩特 包头 鄂尔多斯 赤峰',
  辽宁: '沈阳 大连 鞍山 锦州',
  吉林: '长春 吉林 四平',
  黑龙江: '哈尔滨 齐齐哈尔 大庆 牡丹江',
  江苏: '南京 苏州 无锡 常州 南通 徐州 扬州',
  安徽: '合肥 芜湖 蚌埠 安庆 阜阳',
  福建: '福州 厦门 泉州 漳州 莆田',
  江西: '南昌 赣州 九江 上饶',
  山东: '济南 青岛 烟台 潍坊 临沂 淄博',
  河南: '郑州 洛阳 开封 南阳 新乡',
  湖北: '武汉 宜昌 襄阳 荆州 黄石',
  湖南: '长沙 株洲 湘潭 衡阳 岳阳',
  广西: '南宁 柳州 桂林 北海',
  海南: '海口 三亚',
  贵州: '贵阳 遵义 安顺',
  云南: '昆明 大理 曲靖 丽江',
  西藏: '拉萨 日喀则',
  甘肃: '兰州 天水 酒泉',
  青海: '西宁 海东',
  宁夏: '银川 石嘴山',
  新疆: '乌鲁木齐 克拉玛依 喀什',
  香港: '香港',
  澳门: '澳门',
  台湾: '台北 高雄 台中',
}
const provinces = Object.entries(places).map(([name, cities], i) => ({ code: i + 1, name, cities: cities.split(' ') }))

export const personal = {
  PROVINCE: provinces.map(({ code, name }) => ({ code, name })),
  CITY: provinces.flatMap(({ code: province, cities }) => cities.map((name, i) => ({ code: province * 100 + i + 1, name, province }))),
  HEAD: [
    ...heroModels.map(({ id, name }) => ({ name, icon: id, ...needOf(id) })),
    // the first one serves with either of two skins
    ...beasts.map(({ id, name }, i) => ({ name, icon: id, needType: 3, needValue: [id, ...(i ? [] : [beasts[1].id])].join('#') })),
  ].map((row, i) => ({ id: i + 1, ...row, needValue: `${row.needValue}`, sort: i + 1 })),
  AVATAR: [
    ...heroModels.map(({ id, star }) => {
      const { needType, needValue } = needOf(id)
      return { type: 1, needType, needValue: needType === 1 ? heroId(id, star) : needValue, model: `${id}`, star }
    }),
    ...beasts.map(({ id, star }) => ({ type: 2, needType: 3, needValue: id, model: `${id}`, star })),
  ].map((row, i) => ({ id: i + 1, ...row, sort: i + 1 })),
  HEAD_FRAME: frames.map(([name, needDesc, gameActionId], i) => ({
    id: i + 1,
    name,
    icon: 30001 + i,
    needDesc,
    time: 0,
    sort: i + 1,
    gameActionId,
  })),
  FRAME_ACTIVE_ITEM: [{ id: 100091, frameId: 2, returnM1: 100 }],
  TITLE_ACTIVE_ITEM: [{ id: 100092, titleId: 2, returnM1: 100 }],
  TITLE: titles.map(([needDesc, gameActionId, worth], i) => ({
    id: i + 1,
    name: titleNames[i],
    icon: `${40001 + i}`,
    needDesc,
    attr: `1:${(worth ?? i + 1) * 500}#3:${(worth ?? i + 1) * 50}`,
    time: lent[titleNames[i]] ?? 0,
    sort: i + 1,
    gameActionId,
  })),
} satisfies Samples
