import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'

/** Numbers and texts that rules refer to by id. */
const globals: Record<number, string | number> = {
  // slots for heroes: the first price, what each step adds, purchases a step, slots a purchase
  310: 100,
  311: 50,
  390: 2,
  391: 5,
  // friends, points given at once, applications, blocked players
  400: 50,
  904: '1.举报会由客服核实处理\n2.恶意举报会受到处罚',
  402: '1.派遣满足条件的英雄完成悬赏任务，获得奖励\n2.接取任务需要消耗悬赏令，挂机可获得悬赏令\n3.每日可免费刷新任务，任务中的英雄仍可参加战斗',
  401: 30,
  403: 50,
  404: 50,
  // when free draws come back
  601: '5:00#12:00#18:00',
  // runes that a synthesis takes at most
  704: 5,
  // breaking a rune through
  706: '3:100025:20',
  // rerolling a soul with one and two attributes kept, in ingots
  901: '50#120',
  // who may change his name: from this level or this VIP level on
  1301: 10,
  1302: 1,
  // what artifacts grow by: levels, skills, refining, seals, and what a seal adds
  3001: 100014,
  3002: 100025,
  3003: 100052,
  3004: 100016,
  3400: '1:500#3:50',
  // stars that open the talent slots
  4001: 10,
  4002: 11,
  // what opens the rune slots: a hero's level, a hero's stars
  4003: 100,
  4004: 7,
  // the price of reforging while that event runs
  4005: 0.7,
  // daily dungeons: free plays of each a day, and what a further one costs in ingots
  8001: 2,
  8002: 50,
  // floors of the camps' towers that can be cleared a day
  8705: 10,
  // idle time: minutes from which the chest grows; bounty tokens held at most
  8812: '0#60#480',
  11004: 20000,
  // friends' heroes that can be hired a day for the expedition
  11201: 3,
  // battles: the player's level that lets them run faster, how often of 10000 times heroes speak, whether allies are announced
  18000: 10,
  20002: 4000,
  50002: 1,
  // from this level on a hero can be reborn
  30001: 10,
  // from so many stars on a fairy is not decomposed in haste
  37001: 3,
  // player levels for the twelfth star and for those above
  51001: 80,
  51002: 100,
  // what following the account in WeChat brings
  9999900: '0:1:200#3:100022:2#0:0:50000',
}

/** Colours of texts: links in chats by the quality they show, then the bodies of windows. */
const colours: Record<number, string> = {
  2204: '#7e7361',
  2205: '#33852f',
  2206: '#2c6ca7',
  2207: '#873aa7',
  2208: '#cd6213',
  2209: '#aa2b0d',
  2210: '#785d41',
  2211: '#683f12',
  2451: '#ded5c3',
  2454: '#785d41',
  2461: '#683f12',
  2468: '#785d41',
}

/** The rules behind the "?" buttons. */
const tips: Record<number, string> = {
  403: '1.试炼限时开放，每次通关一关即可挑战下一关\n2.挑战前可激活Buff强化全队，但会失去对应的奖励\n3.通关本卷后，可用元宝提前解锁下一卷',
  401: '1.每次快速作战立即获得当前关卡120分钟的挂机收益\n2.免费次数用完后，可用元宝继续作战\n3.次数每日刷新，激活特权可获得更多次数',
  102: '1.商店的商品每日5点刷新\n2.限购次数用完后，等待下一次刷新即可再次购买',
  106: '1.重铸会重新随机玺印的属性和技能\n2.对结果满意时点击保存，否则原有属性不变\n3.重铸达到一定次数，必定触发一次幸运重铸',
  110: '1.法宝为全队提供属性，并在战斗中释放技能\n2.完成对应任务可解锁新的法宝\n3.升级、精炼和圣印都能提高法宝的威力',
  114: '1.点亮技能可以提升对应职业英雄的属性\n2.每重天点亮六次后进入下一重天\n3.重置本系技能会返还部分铜钱和仙盟贡献',
  117: '1.图腾为对应阵营的全部英雄提供属性\n2.注能提升等级，进阶提升等级上限\n3.进阶需要消耗对应阵营的英雄',
  123: '1.摇钱树每日可免费获取铜钱\n2.VIP等级越高，获得的铜钱越多',
  124: '1.玲珑塔每层首次通关有额外奖励\n2.失败不消耗次数，可以随时再来',
  126: '1.英雄达到10星开启第一个天赋栏，11星开启第二个\n2.学习和升级天赋需要消耗卷轴\n3.遗忘天赋会返还部分卷轴',
  129: '首次重置本系技能只需要{}元宝',
  131: '重置本系技能需要{}元宝',
  134: '1.洗练会重新随机兽魂的附加属性\n2.锁定的属性不会改变，但需要额外消耗元宝',
  135: '1.英雄达到9星后可以装配兽魂\n2.兽魂的品质和等级越高，提供的属性越多\n3.多余的兽魂可以用来升级',
  140: '{}出现概率：{}\n五星英雄：{}\n四星英雄：{}\n三星英雄：{}',
  152: '1.周卡有效期内每日可领取奖励\n2.未领取的奖励会通过邮件发放',
  159: '1.回退后英雄恢复为9星，保留等级上限以内的等级\n2.升星消耗的材料英雄会全部返还\n3.返还的英雄需要占用英雄栏位',
  160: '1.多个区服组成一个跨服组，共用世界等级\n2.同组的玩家可以在天梯争霸中交手',
  168: '1.活动期间必定出现{}\n2.每召唤一次都会增加幸运值',
  169: '1.每层要求上阵一定数量的人族英雄\n2.每日通关次数有限',
  170: '1.每层要求上阵一定数量的仙族英雄\n2.每日通关次数有限',
  171: '1.每层要求上阵一定数量的妖族英雄\n2.每日通关次数有限',
  172: '1.每层要求上阵一定数量的神族英雄\n2.每日通关次数有限',
  173: '1.每层要求上阵一定数量的魔族英雄\n2.每日通关次数有限',
  178: '1.每一轮都有一份终极大奖\n2.抽中终极大奖后进入下一轮',
  180: '1.迷宫每三日重置一次\n2.英雄的生命会保留到下一场战斗',
  185: '1.分解仙器会返还全部材料\n2.专属仙器分解后无法恢复，请谨慎操作',
  189: '1.强化玺印需要吞噬其他玺印\n2.等级达到5、10、15级时激活新的属性',
  190: '1.福地每分钟都有收益，达到上限后不再累积，请及时领取\n2.福地等级越高，收益和上限越高',
  191: '1.挑战守关大将可以占领据点，也可以掠夺别人的收益\n2.寻宝次数会随时间恢复\n3.保护时间内的据点不会被掠夺',
  193: '1.副将的星级越高，提供的羁绊属性越多\n2.成为副将的英雄不能单独上阵',
  311: '1.集齐所需的英雄和材料即可融合出更高星级的英雄\n2.被消耗的英雄升级和进阶的花费全部返还\n3.已锁定或已上阵的英雄不会被消耗',
  312: '1.献祭英雄可以获得英雄尘和培养材料\n2.英雄尘可以在商店兑换英雄\n3.穿戴的装备、符文、仙器和兽魂会回到背包',
  313: '1.多余的碎片可以分解成英雄尘\n2.碎片集齐后可以在背包合成英雄',
  314: '1.重生后英雄回到1级0阶，花费全部返还\n2.天赋和副将保持不变\n3.开服前7天免费，之后每日次数越多花费越高',
  801: '1.每种副本每日可免费扫荡两次，之后可用元宝继续扫荡\n2.挑战新的难度不消耗次数\n3.主角等级和战力达到要求，并通关前一难度后，开启下一难度\n4.VIP等级越高，每日可购买的次数越多',
  315: '1.技能分为初级、中级、高级和超级四档\n2.天赋和玺印都可以获得这些技能\n3.点击技能查看详情',
  194: '1.阵营和星级符合要求的英雄才能成为副将\n2.已锁定或已上阵的英雄不能成为副将\n3.卸下后英雄不再是副将',
  201: '1.鉴定后的装备基础属性更高\n2.有较低几率获得种族印记\n3.印记可为该种族的英雄提升装备的基础属性',
  202: '1.拓印必定获得一种种族印记\n2.重铸会将印记替换为另外四种之一\n3.只有鉴定过的装备可以拓印和重铸',
  203: '1.用三件低一阶的精良装备合成一件更好的\n2.材料中带有印记的越多，成品带有印记的概率越高\n3.材料的印记会消失',
  204: '1.放入2至5枚同类玺印可合成高一阶的玺印\n2.每放入一枚提高20%成功率\n3.合成失败返还1枚玺印\n4.消耗的玺印会增加熔炼值，熔炼值满后可领取奖励',
  321: '1.升星会提升仙器的全部属性，专属仙器还会激活或提升仙器技能\n2.仙器技能只对它专属的英雄生效\n3.分解仙器会返还仙器碎片',
  322: '1.放入两枚同样的玺印作为副印，可将主印突破为真龙印\n2.突破后继承主印的玺印技能，基础属性重新随机\n3.真龙印强化到5级、10级、15级时各提升一次技能，15级时全部技能升至最高级',
  323: '1.每次祈祷都有机会点亮更高一级的祈祷，否则回到黄级\n2.级别越高，越容易获得稀有的兽魂\n3.每日第一次祈祷免费，之后优先消耗魂丹\n4.祈祷所得最多存放18件，请及时领取\n5.每祈祷20次可领取一次奖励',
  205: '1.集齐仙器碎片即可合成仙器\n2.专属仙器只对对应的英雄生效',
  701: '每次召唤的英雄星级按以下概率随机决定，点击放大镜可查看每名英雄的概率',
  702: '1.基础召唤每8小时免费一次，高级召唤每48小时免费一次\n2.高级召唤每获得一名英雄，增加10点召唤积分\n3.积分召唤必出从五星开始的英雄',
  703: '1.选择一张命签，可随机召唤该阵营的4~5星英雄或其碎片\n2.每次解签都会获得槐阴叶，可在商店中兑换\n3.人、仙、妖三族的4星和5星英雄可以转换为同阵营、同星级的其他英雄\n4.转换后的结果可以保留，也可以放弃',
  802: '1.每个关卡有三个条件，每达成一个获得一颗星\n2.获得三星的关卡可以直接扫荡\n3.挑战胜利或扫荡消耗一次挑战次数，次数每日刷新\n4.每章累计一定星数可领取宝箱',
  803: '1.每一关前可选择一种增益，直到本次挑战结束都有效\n2.英雄的伤势会保留到下一关\n3.挑战失败或退出时，发放已累计的全部奖励\n4.首次通关指定关卡可领取首通奖励',
  804: '1.每日开始新的一轮，选择难度后本轮无法更改\n2.英雄和敌人的伤势会保留到下一场战斗，阵亡的英雄本轮无法再上阵\n3.每通关三关可领取一个宝箱',
}

/** Ways to get things, by id: name, text, function that must be open, behaviour that leads there. */
const ways: Record<number, [title: string, info: string, funcId: number, actionId: number]> = {
  1: ['英雄召唤', '高级召唤有机会获得五星英雄', 2100, 2],
  2: ['友情召唤', '用友情点召唤英雄', 2100, 55],
  3: ['冒险', '挂机和挑战关卡获得', 1000, 33],
  4: ['悬赏任务', '完成悬赏任务获得', 1003, 4],
  5: ['玲珑塔', '挑战玲珑塔获得', 1080, 7],
  6: ['日常副本', '挑战日常副本获得', 4000, 5],
  7: ['昆仑秘境', '昆仑秘境途中获得', 1120, 6],
  8: ['无尽试炼', '挑战无尽试炼获得', 1100, 3],
  9: ['演武场', '演武场挑战和排名奖励', 1090, 9],
  10: ['商城', '在商城购买', 880, 21],
  11: ['神秘商店', '在神秘商店购买', 881, 40],
  12: ['炼妖炉', '献祭英雄获得', 2110, 11],
  13: ['锻造', '在锻造坊合成', 2200, 15],
  14: ['玺印合成', '在锻造坊合成玺印', 2200, 16],
  15: ['仙器合成', '用仙器碎片合成', 2200, 87],
  16: ['寻宝', '幸运寻宝获得', 890, 30],
  17: ['摇钱树', '摇一摇获得铜钱', 0, 43],
  18: ['充值', '充值获得', 710, 58],
  19: ['好友', '好友每日赠送', 900, 1],
  20: ['签到', '每日签到获得', 10010, 32],
  21: ['任务', '完成日常任务获得', 1010, 72],
  22: ['成就', '达成成就获得', 1011, 41],
  23: ['兽魂祈祷', '祈祷获得兽魂', 5000, 62],
  24: ['天界迷宫', '探索天界迷宫获得', 5100, 84],
  25: ['仙盟', '仙盟捐献和首领奖励', 3000, 47],
  26: ['活动', '限时活动获得', 0, 61],
}

/** Tries of a day: how many are free, and the ingots that each further one costs. */
const tries: [funcId: number, free: number, prices: number[]][] = [
  [FuncId.TOWER_TOTAL, 3, [20, 40, 60, 80, 100]],
  [FuncId.TOWER, 1, [50, 100, 150]],
  [FuncId.MING_GE_FB, 2, [50, 50, 100, 100]],
  [FuncId.TOTEM_FB, 2, [50, 100, 150]],
  [FuncId.SKYBATTLE, 5, [10, 20, 30, 40, 50]],
]

export const common = {
  GLOBAL: Object.entries(globals).map(([id, value]) => ({ id: +id, value: `${value}` })),
  HTML_TEXT_TYPE: Object.entries(colours).map(([id, colour]) => ({ id: +id, colour })),
  EXPLAINTIP: Object.entries(tips).map(([id, text]) => ({ id: +id, text })),
  PROPGETINFO: Object.entries(ways).map(([id, [title, info, funcId, actionId]]) => ({ id: +id, title, info, funcId, actionId })),
  BATTLE_TIMES: tries.map(([funcId, freeTimes, prices]) => ({ funcId, freeTimes, buyTimes: prices.length, m1: prices.at(-1)! })),
  BATTLE_TIME_COST: tries
    .flatMap(([funcId, , prices]) => prices.map((num, index) => ({ funcId, index, num })))
    .map((row, i) => ({ id: i + 1, ...row })),
} satisfies Samples
