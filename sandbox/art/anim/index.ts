/** Every moving picture by the name that the client asks for. */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { VersionMap } from '../../../src/protocol/assets'
import { holy, levelUp } from '../effects'
import { camps } from '../hero/hero'
import { modelFigures } from '../models'
import { job, publish } from '../press/workshop'
import { treasureNames } from '../treasures'
import { type Animation, makeAnimation } from '../press/animation'
import { battleAnimations, campGround, campLight, IN_BATTLE, ON_SCREEN, run } from './battle'
import { idleChest, openingChest } from './chests'
import * as city from './city'
import { login } from './login'
import * as places from './places'
import * as results from './results'

/**
 * The values are functions, so a figure is built only when its own name is asked for. `campLight`
 * and `campGround` count camps from 1, as the names do, hence i + 1. The numbers of a chest are
 * its grade, its size and its coins.
 */
const onScreens: Record<string, () => Animation> = {
  'denglu/denglu': login,
  'zhucheng/far': city.far,
  'zhucheng/near': city.near,
  'chest/guajibaoxiang': idleChest,
  'chest/xiaobao': () => openingChest(0, 1.2, 4),
  'chest/zhongbao': () => openingChest(1, 1.5, 7),
  'chest/dabao': () => openingChest(2, 1.9, 11),
  'UI/shengli_1': results.twinkles,
  'UI/shengli_2': results.victory,
  'UI/shengli_3': results.flash,
  'UI/shengli_4': results.turningLight,
  'UI/shibai_1': results.defeat,
  'zhaomu/choujiang': places.summoning,
  'ta/towertop': places.towerTop,
  'zawu/xinyunchongzhu': places.luck,
  'kuafu/kuafulianxian': places.link,
  'dongtianfudi/dongtianliuguang': places.streaming,
  'dongtianfudi/dongtianbao': places.burstOfTreasure,
  'shouhun/shouhundianji': places.rareSoul,
  // high ranks, as large as the models of the windows
  ...Object.fromEntries(
    camps.flatMap((_, i) => [
      [`Herorace/herorace_${i + 1}`, () => campLight(i + 1, ON_SCREEN)],
      [`Herorace/heroracebottom_${i + 1}`, () => campGround(i + 1, ON_SCREEN)],
    ]),
  ),
  ...Object.fromEntries(treasureNames.artifact.map(name => [`artifact/${name}_UI`, () => places.artifactOnScreen(name)])),
}

/** Their descriptions come in one file, before anybody fights. */
const inFights: Record<string, () => Animation> = {
  'UI/tiaozhan_1': results.challenge,
  'UI/lvguang': () => run(600, t => levelUp(t, '#7fd65a')),
  // a fallen hero stands up again
  '301400/301400_s2_tx_1': () => run(1000, holy),
  ...Object.fromEntries(
    camps.flatMap((_, i) => [
      [`Herorace/heroracebattle_${i + 1}`, () => campLight(i + 1, IN_BATTLE)],
      [`Herorace/heroracebattlebottom_${i + 1}`, () => campGround(i + 1, IN_BATTLE)],
    ]),
  ),
  ...Object.fromEntries(treasureNames.artifact.map(name => [`artifact/${name}_battle`, () => places.artifactInBattle(name)])),
  ...battleAnimations,
  ...modelFigures,
}

/**
 * Where a name stood in both tables, the later one, inFights, would win. Inside inFights the same
 * holds for the two tables spread at its end.
 */
export const animations = { ...onScreens, ...inFights }

/**
 * The job carries only the name, and the figure is looked up and built here. A name that is not in
 * the table throws, since there is no function to call.
 */
export const drawAnimation = ({ out, name }: { out: string; name: string }) => makeAnimation(out, name, animations[name]())
/**
 * One job for each name, those of the fights included: `gather` reads their single files
 * afterwards.
 */
export const animationJobs = (out: string) => Object.keys(animations).map(name => job(import.meta.url, drawAnimation, { out, name }))

/** Makes "anim.json" of the descriptions that have been made. */
export function gather(out: string, versions: VersionMap): VersionMap {
  // `versions` leads from the plain name to the file as it lies in `out`. It must already hold an
  // entry for each name of inFights, so the jobs have to be done first; without one, `join`
  // throws.
  const read = (name: string) => JSON.parse(readFileSync(join(out, versions[`anim/${name}.json`]), 'utf8'))
  // Only the names of inFights go in; figures of single screens keep their own files. The result
  // is what `publish` gives for this one file, and `versions` itself is left as it was.
  return publish(out, 'anim.json', JSON.stringify(Object.fromEntries(Object.keys(inFights).map(name => [name, read(name)]))))
}
