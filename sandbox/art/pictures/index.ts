/** Every named picture of the client: one table a folder, joined to whole addresses. */
import { Activity } from './Activity'
import { achievement } from './achievement'
import { Arena } from './Arena'
import { artifact } from './artifact'
import { bag } from './bag'
import { baseUI } from './baseUI'
import { buzhen } from './buzhen'
import { champion } from './champion'
import { chat } from './chat'
import { common } from './common'
import { crossSrc } from './crossSrc'
import { daily } from './daily'
import { Dailyrecharge } from './Dailyrecharge'
import { Destiny } from './Destiny'
import { end } from './end'
import { Expedition } from './Expedition'
import { font } from './fonts'
import { forge } from './forge'
import { friend } from './friend'
import { fund } from './fund'
import { Gold } from './Gold'
import { grid } from './grid'
import { guide } from './guide'
import { Guild } from './Guild'
import { Happyspace } from './Happyspace'
import { hefuhuodong } from './hefuhuodong'
import { herocut } from './herocut'
import { herorecruit } from './herorecruit'
import { icon } from './icon'
import { LevelUp } from './LevelUp'
import { lilian } from './lilian'
import { mail } from './mail'
import { mainCity } from './mainCity'
import { maoxian } from './maoxian'
import { Palace } from './Palace'
import { preface } from './preface'
import { preUI } from './preUI'
import { RaceTower } from './RaceTower'
import { rank } from './rank'
import { recharge } from './recharge'
import { Refine } from './Refine'
import { Sanctuary } from './Sanctuary'
import { shop } from './shop'
import { ShopElf } from './ShopElf'
import { Skybattle } from './Skybattle'
import { Temple } from './Temple'
import { tongtianta } from './tongtianta'
import { Tree } from './Tree'
import { Video } from './Video'
import { wechat } from './wechat'
import { Welfare } from './Welfare'
import { WorldBoss } from './WorldBoss'
import { zhandou } from './zhandou'
import type { Picture, Pictures } from './picture'

/** The folders below img/; common/, font/ and icon/ stand beside it. */
const img: Record<string, Pictures> = {
  achievement,
  Activity,
  Arena,
  artifact,
  bag,
  baseUI,
  buzhen,
  champion,
  chat,
  crossSrc,
  daily,
  Dailyrecharge,
  Destiny,
  end,
  Expedition,
  forge,
  friend,
  fund,
  Gold,
  grid,
  guide,
  Guild,
  Happyspace,
  hefuhuodong,
  herocut,
  herorecruit,
  LevelUp,
  lilian,
  mail,
  mainCity,
  maoxian,
  Palace,
  preface,
  preUI,
  RaceTower,
  rank,
  recharge,
  Refine,
  Sanctuary,
  shop,
  ShopElf,
  Skybattle,
  Temple,
  tongtianta,
  Tree,
  Video,
  wechat,
  Welfare,
  WorldBoss,
  zhandou,
}
/**
 * The shorthand keys above double as folder names, so renaming an import there changes the
 * addresses too. Each of them gets the prefix img/, as mail becomes img/mail and Activity becomes
 * img/Activity with its capital kept, while common, font and icon stay bare. Thanks to the prefix
 * a folder below img/ cannot overwrite one of those three in the spread.
 */
const folders = { common, font, icon, ...Object.fromEntries(Object.entries(img).map(([name, table]) => [`img/${name}`, table])) }

/**
 * Two levels are flattened into one: the entry mail_1.png of the table img/mail ends up under
 * img/mail/mail_1.png. The folder in the address keeps equal file names apart, such as the
 * title.png or line.png of different tables; were two whole addresses equal, the later would
 * silently win. The result is put together once, when the module loads, and holds the same Picture
 * objects as the tables. No draw runs here, so a drawing that throws shows itself only when it is
 * asked for.
 */
export const pictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(folders).flatMap(([folder, table]) => Object.entries(table).map(([file, picture]) => [`${folder}/${file}`, picture])),
)
