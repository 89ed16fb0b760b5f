import type { Samples } from '../../src/protocol/tables'
import { heroModels } from '../art/models'

/** Frames and titles: name, how to get them, the behaviour that leads there. */
const frames: [name: string, needDesc: string, action: number][] = [
  ['初心', '初始头像框', 0],
  ['青玉', '主角达到30级', 33],
  ['碧海', '通关玲珑塔100层', 7],
  ['紫霄', 'VIP达到6级', 64],
  ['赤焰', '演武场赛季前十名', 9],
  ['金乌', '三界争霸冠军', 74],
]
const titles: typeof frames = [
  ['初出茅庐', '主角达到10级', 33],
  ['小有名气', '主角达到30级', 33],
  ['行侠仗义', '完成100次悬赏任务', 4],
  ['登高望远', '通关玲珑塔50层', 7],
  ['百折不挠', '无尽试炼达到100关', 3],
  ['桃李天下', '拥有50名好友', 1],
  ['富甲一方', '累计获得一亿铜钱', 43],
  ['名震三界', '演武场赛季前百名', 9],
  ['独步天下', '演武场赛季前十名', 9],
  ['万夫莫敌', '天梯争霸前百名', 81],
  ['一代宗师', '拥有十名十星英雄', 44],
  ['三界至尊', '三界争霸冠军', 74],
]

/** The heads and figures that everybody has: 石岳 and 青岚, who stand for the two genders when a role is made. */
export const MALE_LOOK = 8,
  FEMALE_LOOK = 1
const isFree = (id: number) => id === MALE_LOOK || id === FEMALE_LOOK

/** Where players may live: each province with its cities. */
const places: Record<string, string> = {
  北京: '北京',
  上海: '上海',
  浙江: '杭州 宁波 温州',
  广东: '广州 深圳 佛山',
  四川: '成都 绵阳',
  陕西: '西安 咸阳',
}
const provinces = Object.entries(places).map(([name, cities], i) => ({ code: i + 1, name, cities: cities.split(' ') }))

export const personal = {
  PROVINCE: provinces.map(({ code, name }) => ({ code, name })),
  CITY: provinces.flatMap(({ code: province, cities }) => cities.map((name, i) => ({ code: province * 100 + i + 1, name, province }))),
  HEAD: heroModels.map(({ id, name }, i) => ({
    id: i + 1,
    name,
    icon: id,
    needType: isFree(i + 1) ? 2 : 1,
    needValue: isFree(i + 1) ? '0' : `${id}`,
    sort: i + 1,
  })),
  AVATAR: heroModels.map(({ id, star }, i) => ({
    id: i + 1,
    type: 1,
    needType: isFree(i + 1) ? 2 : 1,
    needValue: isFree(i + 1) ? 0 : id,
    model: `${id}`,
    star,
    sort: i + 1,
  })),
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
  TITLE: titles.map(([name, needDesc, gameActionId], i) => ({
    id: i + 1,
    name,
    icon: `${40001 + i}`,
    needDesc,
    attr: `1:${(i + 1) * 500}#3:${(i + 1) * 50}`,
    time: 0,
    sort: i + 1,
    gameActionId,
  })),
} satisfies Samples
