import { int, table, text } from './table'

/** What a player shows of himself. */
export const personal = {
  /** `needType` 1 a hero by `protoId`, 2 a VIP level, 3 one of some skins. */
  HEAD: table('头像', {
    id: int('id'),
    name: text('name'),
    icon: int('icon'),
    needType: int('needType'),
    needValue: text('needValue'),
    sort: int('sort'),
  }),
  HEAD_FRAME: table('头像框', {
    id: int('ID'),
    name: text('名称'),
    icon: int('图标'),
    needDesc: text('条件描述'),
    time: int('使用期限'),
    sort: int('排序'),
    gameActionId: int('行为ID'),
  }),
  /** `type` 1 a hero, 2 a skin. `needType` as for heads, with one id. */
  AVATAR: table('冒险形象', {
    id: int('id'),
    type: int('type'),
    needType: int('needType'),
    needValue: int('needValue'),
    model: text('model'),
    star: int('star'),
    sort: int('sort'),
  }),
  TITLE: table('称号', {
    id: int('ID'),
    name: text('名称'),
    icon: text('图标'),
    needDesc: text('条件描述'),
    attr: text('属性'),
    time: int('使用期限'),
    sort: int('排序'),
    gameActionId: int('行为ID'),
  }),
  /** Props that bring a frame or a title, and the ingots that each returns to who has it for ever already. */
  FRAME_ACTIVE_ITEM: table('头像框激活道具', { id: int('id'), frameId: int('frameId'), returnM1: int('returnM1') }),
  TITLE_ACTIVE_ITEM: table('称号激活道具', { id: int('id'), titleId: int('titleId'), returnM1: int('returnM1') }),
  PROVINCE: table('省市', { code: int('code'), name: text('name') }),
  CITY: table('地区', { code: int('code'), name: text('name'), province: int('province') }),
}
