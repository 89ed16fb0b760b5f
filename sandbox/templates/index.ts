/*
 * Merges the tables of all imported features into one object, passes it through `nameWays` once
 * when the module loads, and publishes the result on request. The merge is a plain spread, so if
 * two features define a table of the same name, the later one replaces the earlier without a
 * warning. Each feature satisfies `Samples` with only its own tables, so the type does not report
 * a feature that is imported but not spread here.
 */
import type { VersionMap } from '../../src/protocol/assets'
import type { Samples } from '../../src/protocol/tables'
import { publish } from '../art/press/workshop'
import { adventure } from './adventure'
import { arena } from './arena'
import { artifact } from './artifact'
import { crossSrc } from './crossSrc'
import { bag } from './bag'
import { battle } from './battle'
import { bodhiTree } from './bodhiTree'
import { boss } from './boss'
import { chat } from './chat'
import { common } from './common'
import { dailyFB } from './dailyFB'
import { equip } from './equip'
import { endless } from './endless'
import { events } from './events'
import { expedition } from './expedition'
import { fairy } from './fairy'
import { guide } from './guide'
import { guild } from './guild'
import { hero } from './hero'
import { login } from './login'
import { mail } from './mail'
import { mainCity } from './mainCity'
import { master } from './master'
import { mingGe } from './mingGe'
import { mingGeFB } from './mingGeFB'
import { palace } from './palace'
import { personal } from './personal'
import { position } from './position'
import { preface } from './preface'
import { rank } from './rank'
import { recharge } from './recharge'
import { reckLessTask } from './reckLessTask'
import { recruit } from './recruit'
import { rewardTask } from './rewardTask'
import { rune } from './rune'
import { sanctuary } from './sanctuary'
import { shop } from './shop'
import { sacrifice } from './sacrifice'
import { skill } from './skill'
import { task } from './task'
import { totemFB } from './totemFB'
import { tower } from './tower'
import { treasure } from './treasure'
import { totem } from './totem'
import { welfare } from './welfare'
import { nameWays } from './ways'
import { writeTemplates } from './write'

/** The game's tables, one file a feature. */
export const samples: Samples = nameWays({
  ...common,
  ...chat,
  ...login,
  ...mail,
  ...mainCity,
  ...guide,
  ...guild,
  ...master,
  ...task,
  ...hero,
  ...skill,
  ...totem,
  ...sacrifice,
  ...battle,
  ...bodhiTree,
  ...boss,
  ...adventure,
  ...arena,
  ...artifact,
  ...crossSrc,
  ...bag,
  ...equip,
  ...endless,
  ...events,
  ...expedition,
  ...fairy,
  ...rune,
  ...mingGe,
  ...mingGeFB,
  ...palace,
  ...personal,
  ...position,
  ...rank,
  ...recharge,
  ...reckLessTask,
  ...sanctuary,
  ...shop,
  ...rewardTask,
  ...recruit,
  ...preface,
  ...tower,
  ...treasure,
  ...dailyFB,
  ...totemFB,
  ...welfare,
})

/** What players read while the game loads. */
const tips = [
  '英雄的阵营有相克之道，布阵时不妨多看看',
  '挂机也有收获，记得每天回来领取',
  '等级到了上限？试试给英雄进阶',
  '同阵营的英雄一起上阵，会有额外加成',
  '好友每天可以互赠友情点',
  '玲珑塔的首通奖励十分丰厚',
  '速度越快，出手越早',
  '锁定心爱的英雄，就不会误作材料',
  '元宝珍贵，先用在召唤上',
]

/** Lays the template files and the tips into a folder. */
export function buildTemplates(out = 'build/res'): VersionMap {
  // Serialised once and used for both binary files below, so the two names carry the same content.
  const templates = writeTemplates(samples)
  // Each call contributes its own entries to the returned version map, so a file published without
  // being spread here would be absent from it. The tips become one string separated by `#`, which
  // means that no tip may contain that character itself.
  return {
    ...publish(out, 'templates.bin', templates),
    ...publish(out, 'templates_iosVerify.bin', templates),
    ...publish(out, 'template/dongtaitishi.txt', tips.join('#')),
  }
}
