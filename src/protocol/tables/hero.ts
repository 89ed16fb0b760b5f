import { decimal, type Field, int, listTable, mapTable, name, type RowOf, type Table, table, text } from './table'

/** The heroes that a star costs, in one item string: given ones, then any of a kind. A cell of "0" asks for none. */
const heroCost: Field<string> = {
  titles: ['消耗指定英雄', '消耗狗粮'],
  read: (given = '0', any = '0') => (given === '0' ? '' : `${given}#`) + (any === '0' ? '' : any),
  write: cost => {
    const end = cost.indexOf('#')
    return [cost.slice(0, Math.max(end, 0)) || '0', cost.slice(end + 1) || '0']
  },
}

const skin = {
  id: int('ID'),
  name: text('名称'),
  heroProtoId: int('英雄原型ID'),
  desc: text('条件描述'),
  attr: text('属性'),
  icon: text('头像'),
}
type Skin = RowOf<typeof skin>

/** Heroes, what raises them and what they wear on the outside. */
export const hero = {
  HERO: table('英雄基础', {
    id: int('英雄ID'),
    protoId: int('原型ID'),
    preStarId: int('上一星英雄ID'),
    nextStarId: int('下一星英雄ID'),
    canMerge: int('是否进融合神殿'),
    name: name('英雄名'),
    icon: text('头像'),
    model: text('模型'),
    sound: text('语音'),
    talk: text('台词'),
    camp: int('阵营'),
    star: int('星级'),
    quality: int('品质'),
    job: int('职业'),
    getInfo: text('产出途径'),
    maxGrade: int('阶数上限'),
    maxLevel: int('等级上限'),
    cost1: heroCost,
    cost2: text('消耗进阶石'),
    cost3: text('消耗灌魔之瓶'),
    baseAttr: text('初始属性'),
    growAttr: text('属性等级成长'),
    skill: text('技能'),
    priority: text('上阵优先级'),
    tjShow: int('图鉴展示'),
    character: text('英雄类型描述'),
    beatenY: int('被击位置'),
    buffEffPos: text('状态特效位置', '0#0|0#-50|0#-100'),
    uiTempOffY: int('临时UI坐标偏移一定要改'),
    uiTempScale: decimal('临时面板缩放比例一定要改'),
  }),
  /** What reaching a level costs. */
  HERO_LEVEL: table('英雄升级', { level: int('level'), m0: int('m0'), heroExp: int('heroExp') }),
  /** By `protoId`, then grade. `costItem` counts grade stones. */
  HERO_GRADE: mapTable(
    '英雄进阶',
    {
      id: int('id'),
      protoId: int('protoId'),
      grade: int('grade'),
      attr: text('attr'),
      skillNum: int('skillNum'),
      maxLevel: int('maxLevel'),
      costM0: int('costM0'),
      costItem: int('costItem'),
    },
    'protoId',
    'grade',
  ),
  /** `isMax` marks the last level; `learnCost` is that of the row's own level. */
  HERO_TALENT: table('英雄天赋', {
    id: int('id'),
    name: text('name'),
    level: int('level'),
    skillId: int('skillId'),
    nextId: int('nextId'),
    isMax: int('isMax'),
    learnCost: text('learnCost'),
    forgetReturn: text('forgetReturn'),
  }),
  HERO_FETTERS: table('英雄羁绊', {
    id: int('ID'),
    heroProtoId: int('英雄原型ID'),
    pos: int('羁绊栏位'),
    type: int('羁绊类型'),
    value: int('羁绊要求'),
    star: int('羁绊栏位开启星级'),
    minHeroStar: int('羁绊英雄最低星级'),
    maxHeroStar: int('羁绊英雄最高星级'),
    attrGroup: int('羁绊属性库'),
  }),
  HERO_FETTERS_ATTR: table('羁绊属性库', { id: int('id'), star: int('star'), group: int('group'), attr: text('attr') }),
  /** Props that stand for any hero of a star and camp; camp 0 for every camp. */
  UPSTARPROP: table('升星道具', { id: int('id'), star: int('star'), camp: int('camp') }),
  COME_STRONGER: table('推荐阵容', {
    ID: int('ID'),
    title: text('标题内容'),
    ids: text('英雄ID'),
    dest: text('内容描述'),
  }),
  /** Skins by id, and under "proto_" with a hero's `protoId` the list of that hero's skins. */
  SKIN: {
    name: '皮肤',
    fields: skin,
    store: (skins, row) => {
      skins[row.id] = row
      ;(skins[`proto_${row.heroProtoId}`] ??= []).push(row)
    },
  } satisfies Table<'皮肤', typeof skin, { [id: number]: Skin; [hero: `proto_${number}`]: Skin[] }>,
  /** The skins a hero can wear, by the hero's `protoId`. */
  SKIN_WEAR: listTable(
    '皮肤穿戴管理',
    {
      id: int('ID'),
      heroProtoId: int('英雄原型ID'),
      heroSkinId: int('皮肤ID'),
      skinName: text('皮肤名称'),
      pic: text('原画'),
      offset: text('坐标偏移'),
      cardBg: text('卡片背景'),
      cardPortrait: text('卡牌形象'),
      sort: int('排序'),
    },
    'heroProtoId',
  ),
  /** Props that give a skin for `limitTime` seconds, or for ever; who has it for ever gets ingots. */
  SKIN_ACTIVE_ITEM: table('皮肤激活道具', {
    id: int('id'),
    skinId: int('skinId'),
    limitTime: int('limitTime'),
    returnM1: int('returnM1'),
    tag: int('tag'),
  }),
  /** What a sacrificed hero returns, by its level, its grade and its star. `item`s are counts of ash, grade stones and up-star props. */
  SACRIFICE_LEVEL: table('英雄献祭等级', { id: int('id'), exp: int('exp'), m0: int('m0') }),
  SACRIFICE_GRADE: table('英雄献祭升阶', { id: int('id'), item: int('item'), m0: int('m0') }),
  SACRIFICE_STAR: table('英雄献祭星级', {
    id: int('id'),
    item0: int('item0'),
    item1: int('item1'),
    exp: int('exp'),
    item2: decimal('item2'),
  }),
  /** The price of a fall from `star` to `backStar`. */
  HERO_BACK_COST: table('英雄回退消耗', { id: int('id'), star: int('star'), backStar: int('backStar'), cost: text('cost') }),
  /** What was paid up to there, in counts: grade stones and up-star props; hero experience and copper; grade stones and copper. */
  HERO_BACK_STAR: table('英雄回退星级奖励', { id: int('id'), cost1: int('cost1'), cost2: int('cost2') }),
  HERO_BACK_LEVEL: table('英雄回退等级奖励', { id: int('id'), cost1: int('cost1'), cost2: int('cost2') }),
  HERO_BACK_GRADE: table('英雄回退阶数奖励', { id: int('id'), cost1: int('cost1'), m0: int('m0') }),
  /** How many up-star props of each star stand for any hero of the star `id`. */
  HERO_BACK_NUM: table('英雄材料回退数量', {
    id: int('id'),
    star5: int('star5'),
    star6: int('star6'),
    star7: int('star7'),
    star8: int('star8'),
    star9: int('star9'),
    star10: int('star10'),
    star11: int('star11'),
    star12: int('star12'),
    star13: int('star13'),
    star14: int('star14'),
  }),
  TOTEM: table('图腾基础', { id: int('id'), name: text('name'), icon: text('icon'), maxLevel: int('maxLevel'), maxGrade: int('maxGrade') }),
  /** By totem, then level. `attr` is what all injections of the levels below gave, `onceAttr` what one gives. */
  TOTEM_LEVEL: mapTable(
    '图腾注能',
    {
      id: int('id'),
      tid: int('tid'),
      level: int('level'),
      onceExp: int('onceExp'),
      needTimes: int('needTimes'),
      costItem: text('costItem'),
      costM0: text('costM0'),
      attr: text('attr'),
      onceAttr: text('onceAttr'),
    },
    'tid',
    'level',
  ),
  /** By totem, then grade from 0 on: what the grade gives, and what the next one costs. */
  TOTEM_GRADE: mapTable(
    '图腾进阶',
    {
      id: int('id'),
      totemId: int('totemId'),
      grade: int('grade'),
      attr: text('attr'),
      costHero: text('costHero'),
      needLevel: int('needLevel'),
      costItem: text('costItem'),
    },
    'totemId',
    'grade',
  ),
}
