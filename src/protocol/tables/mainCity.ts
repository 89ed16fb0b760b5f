import { derived, int, table, text } from './table'

/** What a function asks for, or what a player has reached. */
interface Levels {
  level: number
  vip: number
  worldLevel: number
}
/** The first thing that a player lacks for a function, as he is told. An empty cell asks for nothing. */
export function lackFor(asked: Levels, reached: Levels): string {
  if (reached.level < asked.level) return `主角等级${asked.level}级开放`
  if (reached.vip < asked.vip) return `VIP等级${asked.vip}级开放`
  if (reached.worldLevel < asked.worldLevel) return `世界等级${asked.worldLevel}级开放`
  return ''
}

/** The way through the city. */
export const mainCity = {
  FUNC_OPEN: table('功能开启', {
    id: int('功能代号'),
    name: text('功能名称'),
    icon: int('图标'),
    lvUpShow: int('升级展示'),
    desc: text('描述'),
    level: int('主角等级'),
    vip: int('VIP'),
    worldLevel: int('世界等级'),
  }),
  GUIDE: table('引导配置', {
    id: int('ID'),
    group: int('任务大类型'),
    type: int('引导类型'),
    descTip: text('小助手提示内容'),
    descBubble: text('气泡框内容'),
    openUIName: text('面板打开触发'),
    closeUIName: text('面板关闭触发'),
    targetPanel: text('引导所在面板'),
    targetComponent: text('引导指向控件'),
    targetRect: text('引导响应区域'),
    cityScroll: int('主城滚动值'),
    gameActionIds: derived(text('引导响应区域')),
  }),
  LIMITACTENTER: table('限时玩法入口', {
    id: int('ID'),
    funcId: int('功能ID'),
    icon: text('图标'),
    name: text('名称'),
    power: int('排序'),
    previewTime: int('预告时长'),
  }),
  MAINTASK: table('主线任务'),
}
