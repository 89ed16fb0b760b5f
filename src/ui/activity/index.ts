// the events behind each line; their rules and rows lie under the same names in the sandbox
export * from './holders' // 限时, 夏日, 合服
export * from './contests' // 竞赛, 任务, 限定升星
export * from './packs' // 商城, 限购, 礼包
export * from './carnival' // 七日历练
export * from './themed' // 锦囊之谜, 功劳簿, 云游仙境, 充值任务
export * from './zonePacks' // 全服限购
export * from './choices' // 随心自选, 妖王兑换, 超值礼包
export * from './tokens' // 挂机寻宝, 夏日小卖部, 夏日登录礼
export * from './merge' // 合服返利, 目标, 任务, 签到, 礼包
export * from './weekCards' // 玺印, 重铸, 兽魂, 图腾周卡
export * from './passes' // 试炼, 迷宫, 夏日战令
export * from './calls' // 精英点将, 限定点将
export * from './changes' // 英雄回溯, 英雄置换
export * from './souls' // 天级兽魂, 限时皮肤
export * from './draws' // 天降福袋, 好运锦鲤
export * from './eggs' // 砸金蛋, 乾坤宝匣
