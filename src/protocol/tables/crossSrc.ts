import { int, intOr0, table, text } from './table'
import { season } from './tier'

/** What is played across servers. */
export const crossSrc = {
  /** The modes: their posters, when they are open, what they bring, and the dot on them, 0 for none. */
  CROSS_SRC_BASE: table('跨服战场', { id: int('id'), pic: text('pic'), desc: text('desc'), rwd: text('rwd'), dotId: intOr0('dotId') }),
  SKYBATTLE_PRIZE: table('天梯争霸排名奖励', season),
  /** By level: what a minute earns, what the next level costs, and the seconds after which nothing more is earned. */
  DONGTAIFUDI_SELF: table('我的洞天福地', {
    id: int('id'),
    sources: text('sources'),
    levelCost: text('levelCost'),
    maxLimitTime: int('maxLimitTime'),
  }),
  DONGTAIFUDI_BASE: table('掠夺', {
    id: int('主键id'),
    gameId: int('洞天福地id'),
    landLevel: int('据点等级'),
    name: text('洞天名称'),
    landName: text('据点名称'),
    landPos: text('据点位置'),
    landLayer: int('层数'),
    time: int('寻宝时长'),
    priceGroup: text('每分钟产出组包'),
    monsterId: int('防守怪物'),
    battleLevel: int('挑战据点等级'),
    battlePower: int('挑战据点战力'),
    enterLevel: int('进入等级限制'),
    mapId: text('地图id'),
    iconText: text('面板美术字'),
    backImage: text('背景图片'),
    aniIcons: text('收益动画icon'),
    aniSpeed: int('收益动画频率'),
    monsterGroup: text('守关怪物阵容'),
    sources: text('每分钟资源产出'),
  }),
}
