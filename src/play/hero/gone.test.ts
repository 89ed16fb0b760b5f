import { expect, test } from 'vitest'
import { dismiss, heroesOf } from '../../../sandbox/server/hero/hero'
import { enterWorld, pass } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { SacrificeHero } from '../sacrifice/SacrificeHero'
import { LihuiMan } from '../skinWear/LihuiMan'
import { HeroChongShengMan } from './HeroChongShengMan'
import { HeroEquipOnMan } from './HeroEquipOnMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroyokeMan } from './HeroyokeMan'
import { TalentUpMan } from './talent/TalentUpMan'

const player = enterWorld(),
  { hero } = GameData.getIns().bag

test('a popup closes when its hero has gone', () => {
  const gone = hero.list.find(({ baseTpl, talentDic }) => baseTpl.name === '玄烛' && talentDic[0])!,
    popups = [
      [HeroUpGradeMan.getIns(), () => HeroUpGradeMan.getIns().show(gone)],
      [HeroChongShengMan.getIns(), () => HeroChongShengMan.getIns().show(gone)],
      [HeroEquipOnMan.getIns(), () => HeroEquipOnMan.getIns().show(null, 1, gone)],
      [HeroyokeMan.getIns(), () => HeroyokeMan.getIns().show(0, gone)],
      [TalentUpMan.getIns(), () => TalentUpMan.getIns().show(0, gone)],
      [LihuiMan.getIns(), () => LihuiMan.getIns().show(gone)],
      [SacrificeHero.getIns(), () => SacrificeHero.getIns().show({ [gone.idHex!]: gone })],
    ] as const
  for (const [, open] of popups) open()
  expect(popups.map(([{ isOpen }]) => isOpen)).toEqual(popups.map(() => true))
  dismiss(
    player,
    heroesOf(player.role).filter(({ _idHex }) => _idHex === gone.idHex),
  )
  // what lies under a full screen is drawn when that has closed
  for (let i = 0; i < 2; i++) pass(16)
  expect(popups.map(([{ isOpen }]) => isOpen)).toEqual(popups.map(() => false))
})
