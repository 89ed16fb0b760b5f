import { type GMCommand, GMMsg, SystemMsg } from '../../src/protocol'
import { bag } from '../templates/bag'
import { equip } from '../templates/equip'
import { fairy } from '../templates/fairy'
import { mingGe } from '../templates/mingGe'
import { rune } from '../templates/rune'
import { beIdle, setMission } from './adventure'
import { gain, pay } from './bag'
import { now, passDays, passHours } from './clock'
import { speak, stranger, whisper } from './chat'
import { formCrowd } from './company'
import { clearFloors, renewTries } from './floors'
import { clearStages } from './endless'
import { clearLevels, hurt } from './expedition'
import { beAsked } from './friend'
import { makeLucky } from './forge'
import { beApplied, beFired, setPost } from './guildMembers'
import { guildOf } from './guilds'
import { enlist } from './hero'
import { sendMail } from './mail'
import { checkDay, gainExp, setLevel, setVip } from './master'
import { beOnline } from './onlineGift'
import { lightPrayer } from './mingGePray'
import type { Feature, Player } from './Player'
import { addPoints } from './recruit'
import { giveSkin } from './skin'
import { giveMaterials, setStar } from './star'
import { clearVolumes } from './reckLessTask'
import { finishErrands } from './rewardTask'
import { order } from './recharge'
import { reward } from './system'
import { finishTask } from './task'
import { setTotem } from './totem'
import { unique } from './unique'
import { makeVeteran } from './veteran'
import { praise } from './video'

type Command = Omit<GMCommand, 'id'> & { run(player: Player, params: string[]): unknown }

const ITEMS = '类型:编号:数量，多项以#相连。货币的类型为0，如 0:1:500 为500元宝'

/** What testers may do, by group. */
const groups: Record<string, Record<string, Command>> = {
  主角: {
    level: { name: '等级', desc: '设定主角等级', params: ['等级'], run: (player, [level]) => setLevel(player, Number(level) || 1) },
    exp: { name: '经验', desc: '获得主角经验', params: ['经验'], run: (player, [exp]) => gainExp(player, Number(exp) || 0) },
    buy: { name: '充值', desc: '购买充值项，如 1001 为6元宝箱', params: ['充值项ID'], run: (player, [id]) => order(player, Number(id)) },
    vip: { name: 'VIP等级', desc: '设定VIP等级', params: ['等级'], run: (player, [level]) => setVip(player, Number(level) || 0) },
  },
  英雄: {
    veteran: { name: '老玩家', desc: '英雄全部换成老玩家的阵容，并补足各种物品', params: [], run: makeVeteran },
    crowd: {
      name: '招兵',
      desc: '获得各阵营的英雄',
      params: ['数量'],
      run: (player, [count]) => enlist(player, formCrowd(Number(count) || 10)),
    },
    material: {
      name: '材料',
      desc: '获得该英雄下一次升星的全部材料',
      params: ['英雄名'],
      run: (player, [name]) => giveMaterials(player, name),
    },
    star: {
      name: '星级',
      desc: '设定英雄星级，等级和阶数升至上限',
      params: ['英雄名', '星级'],
      run: (player, [name, stars]) => setStar(player, name, Number(stars)),
    },
    skin: {
      name: '皮肤',
      desc: '获得皮肤，0天为永久',
      params: ['皮肤名', '天数'],
      run: (player, [name, days]) => giveSkin(player, name, Number(days) || 0),
    },
    totem: {
      name: '图腾',
      desc: '设定一个阵营的图腾',
      params: ['阵营', '等级', '阶数'],
      run: (player, [camp, level, grade]) => setTotem(player, Number(camp) || 1, Number(level) || 1, Number(grade) || 0),
    },
  },
  召唤: {
    points: { name: '积分', desc: '获得召唤积分', params: ['数量'], run: (player, [points]) => addPoints(player, Number(points) || 1000) },
  },
  任务: {
    finish: { name: '完成', desc: '完成当前的主线任务和下一件法宝的任务', params: [], run: finishTask },
  },
  冒险: {
    stage: { name: '关卡', desc: '已通关的关卡', params: ['关卡'], run: (player, [stage]) => setMission(player, Number(stage) || 0) },
    online: {
      name: '在线',
      desc: '增加今日在线时间',
      params: ['分钟'],
      run: (player, [minutes]) => beOnline(player, Number(minutes) || 1),
    },
    volume: { name: '试炼', desc: '通关限时试炼的当前卷', params: [], run: clearVolumes },
    errands: { name: '悬赏', desc: '完成进行中的悬赏任务', params: [], run: finishErrands },
    idle: { name: '挂机', desc: '增加挂机时间', params: ['小时'], run: (player, [hours]) => beIdle(player, Number(hours) || 1) },
  },
  关卡: {
    floors: {
      name: '通关',
      desc: '功能的已通关层数，如 1080 玲珑塔，1031 人族塔',
      params: ['功能', '层数'],
      run: (player, [id, floor]) => clearFloors(player, Number(id), Number(floor) || 0),
    },
    stages: {
      name: '无尽',
      desc: '无尽试炼已通关的关卡',
      params: ['关卡'],
      run: (player, [stage]) => clearStages(player, Number(stage) || 0),
    },
    levels: {
      name: '远征',
      desc: '昆仑秘境本轮已通关的关卡',
      params: ['关卡'],
      run: (player, [level]) => clearLevels(player, Number(level) || 0),
    },
    wounds: {
      name: '伤势',
      desc: '昆仑秘境中每隔一名英雄只剩这些生命',
      params: ['百分比'],
      run: (player, [share]) => hurt(player, Number(share) || 0),
    },
    tries: { name: '次数', desc: '恢复今日的挑战和购买次数', params: [], run: renewTries },
  },
  时间: {
    hour: {
      name: '过几小时',
      desc: '所有服务器的时间前进',
      params: ['小时'],
      run(player, [hours]) {
        passHours(Number(hours) || 1)
        checkDay(player)
      },
    },
    day: { name: '过一天', desc: '所有服务器的时间前进一天', params: [], run: passDay },
  },
  公告: {
    notice: {
      name: '公告',
      desc: '短的浮现片刻，长的打开公告',
      params: ['内容'],
      run: (player, [text]) => player.send(SystemMsg.NOTICE_REC, { text }),
    },
    bulletin: {
      name: '跑马灯',
      desc: '顶部滚动的消息',
      params: ['内容'],
      run: (player, [text]) => player.send(SystemMsg.BULLETIN_REC, { text }),
    },
    testEnd: {
      name: '测试结束',
      desc: '告别测试的玩家',
      params: [],
      run: player => player.send(SystemMsg.SERVER_STATUS_REC, { testEnded: true }),
    },
  },
  聊天: {
    say: {
      name: '发言',
      desc: '有人在频道中发言，如 2 世界，12 省区，20 跨服',
      params: ['频道', '内容'],
      run: (player, [channel, text]) => speak(player, stranger(player), Number(channel) || 2, text),
    },
    whisper: { name: '私聊', desc: '有人发来私聊', params: ['内容'], run: (player, [text]) => whisper(player, text) },
  },
  录像: {
    praise: {
      name: '点赞',
      desc: '别人给你的最近一场战斗点赞',
      params: ['次数'],
      run: (player, [times]) => praise(player, Number(times) || 1),
    },
  },
  兽魂: {
    pray: { name: '祈祷', desc: '点亮祈祷等级', params: ['1至4'], run: (player, [level]) => lightPrayer(player, Number(level) || 4) },
  },
  好友: {
    asked: { name: '申请', desc: '有人申请成为好友', params: ['人数'], run: (player, [count]) => beAsked(player, Number(count) || 1) },
  },
  仙盟: {
    guildLevel: {
      name: '等级',
      desc: '设定仙盟等级',
      params: ['等级'],
      run: ({ role }, [level]) => Object.assign(guildOf(role) ?? {}, { level: Math.min(20, Number(level) || 1) }),
    },
    guildPost: {
      name: '职位',
      desc: '0成员，1副掌门，2掌门；没有仙盟时加入一个',
      params: ['职位'],
      run: (player, [position]) => setPost(player, Number(position) || 0),
    },
    guildApply: {
      name: '申请',
      desc: '有人申请加入仙盟',
      params: ['人数'],
      run: (player, [count]) => beApplied(player, Number(count) || 1),
    },
    guildFire: { name: '逐出', desc: '被移出仙盟', params: [], run: beFired },
  },
  邮件: {
    mail: {
      name: '寄信',
      desc: `给自己寄一封信。${ITEMS}`,
      params: ['标题', '物品'],
      run: (player, [title, rwd]) => sendMail(player, { title, rwd }),
    },
  },
  背包: {
    gain: { name: '获得', desc: ITEMS, params: ['物品'], run: (player, [items]) => reward(player, items) },
    all: { name: '百宝箱', desc: '各种物品都来一些', params: [], run: fillBag },
    lend: {
      name: '限时获得',
      desc: `到时间后消失的道具。${ITEMS}`,
      params: ['物品', '小时'],
      run: (player, [items, hours]) => gain(player, items, { expireTime: now() + (Number(hours) || 1) * 3600_000 }),
    },
    luck: { name: '鸿运', desc: '各种玺印的下一次重铸必为幸运重铸', params: [], run: makeLucky },
    pay: { name: '扣除', desc: ITEMS, params: ['物品'], run: (player, [items]) => pay(player, items) },
  },
}

const commands = unique(Object.values(groups).flatMap(group => Object.entries(group)))

export const gm: Feature = {
  answers: {
    [GMMsg.MENU_REQ]: player =>
      player.send(GMMsg.MENU_REC, {
        groups: Object.entries(groups).map(([name, commands]) => ({
          name,
          commands: Object.entries(commands).map(([id, { name, desc, params }]) => ({ id, name, desc, params })),
        })),
      }),
    [GMMsg.EXECUTE_REQ](player, { id, params }) {
      try {
        commands.get(id)?.run(player, params)
      } catch (error) {
        player.send(SystemMsg.NOTICE_REC, { text: String(error) })
      }
    },
  },
}

/** What testers want to have: every prop, pieces of every tier, and what raising them costs. */
function fillBag(player: Player) {
  const many = (type: number, num: number, rows: { id: number }[]) => rows.map(({ id }) => `${type}:${id}:${num}`),
    pieces = equip.EQUIP.filter(({ isRefine }) => !isRefine),
    refined = equip.EQUIP.filter(({ isRefine }) => isRefine)
  const items = [
    '0:0:10000000#0:1:20000#0:4:1000000',
    ...many(
      3,
      20,
      bag.PROP.filter(({ id, type }) => id < 200000 && type !== 1),
    ),
    '3:100014:2000#3:100025:1000#3:100052:500#3:100016:100#3:100063:500#3:100064:300',
    ...many(2, 5, pieces),
    ...many(2, 3, refined),
    ...many(4, 60, bag.FRAGMENT.slice(0, 2)),
    ...many(4, 15, bag.FRAGMENT.slice(2, 5)),
    ...many(5, 6, rune.RUNE.slice(0, 5)),
    ...many(5, 2, rune.RUNE.filter(({ level }) => level === 1 || level > 13).slice(5)),
    '5:101:60#5:102:30#6:100037:30#6:100038:20#3:100007:100#3:100036:2000#0:7:2000',
    ...many(
      6,
      1,
      mingGe.MING_GE.filter(({ type }) => type),
    ),
    ...many(7, 1, fairy.FAIRY.filter(({ level }) => !level).slice(0, 5)),
    '7:304:1',
    ...many(8, 60, fairy.FAIRY_FRAGMENT.slice(0, 3)),
    ...many(8, 20, fairy.FAIRY_FRAGMENT.slice(3, 6)),
  ]
  gain(player, items.join('#'))
  for (const [i, { id }] of refined.entries()) gain(player, `2:${id}:1`, { campMark: (i % 5) + 1 })
}

function passDay(player: Player) {
  passDays(1)
  checkDay(player)
}
