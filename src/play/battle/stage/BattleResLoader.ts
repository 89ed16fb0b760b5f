import { animAddress, answer, type Callback, clock, FramePack, loader, ResPack } from '../../../engine'
import type { AnimInfo } from '../../../protocol/assets'
import type { Row } from '../../../protocol/tables'
import { SoundMan } from '../../../frame/SoundMan'
import { Managers } from '../../Managers'
import { LOSE_SOUND, WIN_SOUND } from '../ResultEffects'
import type { BattleBuff } from '../script/BattleBuff'
import type { BattleHero } from '../script/BattleHero'
import { BattlePlay } from '../script/BattlePlay'
import type { BattleRound } from '../script/BattleRound'
import { skillSounds } from '../staging/skillSounds'
import { starEffects } from './starEffects'

/** Ms after which a fight starts with what has come, and for which it waits for effects once ground and figures are there. */
const PATIENCE = 10_000,
  EFFECTS_PATIENCE = 500
/** What every fight may show. */
const common = ['UI/tiaozhan_1', 'UI/lvguang', '301400/301400_s2_tx_1']
/** Of the files that signs, heads, numbers and banners lie in, one picture each; the ground comes with the fight. */
const pictures = ['icon/buff1.png', 'icon/head1002.png', 'font/hurt_num.png', 'img/zhandou/bg_skill0.png']

/** How to give back what the present fight holds. */
let held: (() => void)[] = []
let done: Callback | undefined

/** Fetches what a fight shows, and holds it until the fight is cleaned up. */
export const BattleResLoader = {
  /** How many of the resources that the beginning needs have come, or failed. */
  packLoadedNum: 0,
  /** Of so many that are known by now. */
  packNum: 0,

  get share(): number {
    return BattleResLoader.packNum && BattleResLoader.packLoadedNum / BattleResLoader.packNum
  },

  /** The handler runs once, also when something is missing: the fight then goes on without it. Later rounds come while it plays. */
  loadPlayRes(play: BattlePlay, onComplete?: Callback, startRound = 0): void {
    BattleResLoader.clean()
    done = onComplete
    clock.once(PATIENCE, BattleResLoader, finish)
    hold([Managers.battleMan.uiView.imgBg.skin].filter(Boolean), figuresOf(play), () => {
      const { roundList } = play,
        next = roundList.slice(startRound, startRound + 1),
        first = effectsOf(play, next)
      clock.once(EFFECTS_PATIENCE, BattleResLoader, finish)
      hold(pictures, first, finish)
      SoundMan.prepare([...soundsOf(play, next), WIN_SOUND, LOSE_SOUND, ...soundsOf(play, roundList)])
      for (const name of effectsOf(play, roundList)) if (!first.has(name)) loadAhead(name)
    })
  },

  /** Also ends a load under way; its handler is not called. */
  clean(): void {
    done = undefined
    clock.clearAll(BattleResLoader)
    for (const release of held) release()
    held = []
    BattleResLoader.packLoadedNum = BattleResLoader.packNum = 0
  },
}

/** Goes on when all of them have come or failed. */
function hold(files: string[], animations: Set<string>, then: () => void) {
  let missing = files.length + animations.size
  BattleResLoader.packNum += missing
  const arrived = () => {
    BattleResLoader.packLoadedNum++
    if (!--missing) then()
  }
  // small descriptions first: more files follow them
  for (const name of animations) holdAnimation(name, arrived)
  for (const picture of files) holdFile(loader.fileOf(picture), arrived)
}

function holdFile(address: string, ready: () => void) {
  const pack = ResPack.getRes(address, BattleResLoader, ready)
  held.push(() => ResPack.delRes(pack, BattleResLoader))
}

function holdAnimation(name: string, ready: () => void) {
  const own = held
  loader.load(animAddress(name), file => {
    const info = file as AnimInfo | null
    if (own !== held) return
    if (info) holdPicture(name, info, ready)
    else ready()
  })
}

function holdPicture(name: string, info: AnimInfo, ready: () => void) {
  if (!('frames' in info)) return holdFile(info.image, ready)
  const pack = FramePack.getRes(name, BattleResLoader, ready)
  held.push(() => FramePack.delRes(pack, BattleResLoader))
}

/** Holds it from its arrival on. */
function loadAhead(name: string) {
  const own = held
  loader.loadAhead(animAddress(name), file => {
    const info = file as AnimInfo | null
    if (info && own === held) loader.loadAhead(info.image, () => own === held && holdPicture(name, info, () => {}))
  })
}

function finish() {
  const callback = done
  done = undefined
  clock.clearAll(BattleResLoader)
  answer(callback)
}

const herosOf = (play: BattlePlay) => play.getStartTeamData(0).flatMap(team => team.heros)

/** Who stands on the ground, by the names of animations. */
function figuresOf(play: BattlePlay): Set<string> {
  const artifacts = play.getStartTeamData(0).flatMap(({ artifact }) => (artifact ? [artifact.tpl.model.replace('_UI', '_battle')] : []))
  return new Set([...herosOf(play).flatMap(figureOf), ...artifacts])
}

/** Everything else that moves in some rounds of a fight. */
function effectsOf(play: BattlePlay, rounds: BattleRound[]): Set<string> {
  const heros = new Map(herosOf(play).map(hero => [hero.pid, hero])),
    actions = rounds.flatMap(round => round.actionList),
    added = actions.flatMap(action => action.resultList).flatMap(result => ('buff' in result ? [result.buff] : []))
  return new Set([
    ...common,
    ...actions.flatMap(({ tpl, pid }) => (tpl ? skillEffects(tpl, heros.get(pid)?.skin) : [])),
    ...[...[...heros.values()].flatMap(hero => hero.buffs), ...added].flatMap(stateEffects),
  ])
}

/** What is heard in some rounds. */
function soundsOf(play: BattlePlay, rounds: BattleRound[]): string[] {
  const skins = new Map(herosOf(play).map(({ pid, skin }) => [pid, skin]))
  return rounds.flatMap(round => round.actionList).flatMap(({ tpl, pid }) => (tpl ? skillSounds(tpl, skins.get(pid)) : []))
}

function figureOf({ skin, tpl }: BattleHero): string[] {
  const id = skin || tpl.model
  return [`${id}/${id}`, ...Object.values(starEffects(tpl)).filter(Boolean)]
}

function skillEffects(skill: Row<'SKILL'>, skin?: number): string[] {
  const skinned = skin ? BattlePlay.getSkinSkillTpl(skin, skill.id) : undefined
  return [skill, skinned].flatMap(row =>
    row ? [row.flyEffect, ...row.castEffect, ...row.startEffect, ...row.beatenEffect].filter(Boolean) : [],
  )
}

const stateEffects = ({ tpl }: BattleBuff): string[] =>
  [tpl?.effect.split('#')[0], ...(tpl?.teamEffect.split('#') ?? [])].filter(Boolean).map(name => `state/state_${name}`)
