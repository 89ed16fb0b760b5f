/** For tools and tests that drive the page from outside; players never load it. */
import * as engine from '../engine'
import { BaseMan } from '../frame/BaseMan'
import { GameData } from '../frame/GameData'
import { LogicModule } from '../frame/LogicModule'
import { ScreenAdapter } from '../frame/ScreenAdapter'
import { Screens } from '../frame/Screens'
import type { Page } from '../frame/TabContainerMan'
import { HubMan } from '../play/common/HubMan'
import { Managers } from '../play/Managers'
import { OfferMan } from '../play/offer/OfferMan'
import { GMMsg, MasterMsg } from '../protocol'
import * as layouts from '../ui/screens'
import { tap, textOf } from './hand'
import * as measure from './measure'
import * as pieces from './pieces/layouts'
import * as features from './samples'
import { sheets } from './sheets'

const samples: Record<string, () => void> = { ...features },
  screens: Record<string, engine.LayoutNode> = { ...layouts, ...pieces }
/** Bare layouts that were opened. */
const bare: engine.Sprite[] = []

/** Opens a screen by its name: as the game would, or its bare layout where nobody drives it. The answer may be waited for. */
function openScreen(name: string): Promise<void> | undefined {
  // several events may share a screen
  const men = Object.values(Managers).filter(m => m instanceof BaseMan && m.uiClass === name) as BaseMan[],
    man = men.find(man => !isClosed(man)) ?? men[0]
  if (name in samples) samples[name]()
  else if (man) return new Promise(opened => openMan(man, MOST_WEEKS, opened))
  else {
    const view = engine.buildView(screens[`${name}UI`])
    // pages stand below the bars
    ScreenAdapter.layers[view.top === 0 ? 0 : 1].addChild(view)
    bare.push(view)
    sheets[name as keyof typeof sheets]?.(view as never)
  }
  return undefined
}

/** Ms in which the server has answered. */
const ANSWERED = 240
/** Events begin anew after four weeks; a busy machine may answer late. */
const MOST_WEEKS = 8
const pagesOf = (man: unknown): Page[] => (man instanceof OfferMan ? [man] : man instanceof HubMan ? man.pages : [])
const isClosed = (man: unknown) => !pagesOf(man).some(page => page.tabVisibleCheck())
/** What is open now comes first, since it may be gone later; then what is there in a role's second week alone. */
const rankOf = (man: unknown) => (isClosed(man) ? (man === Managers.sevenDay2Man ? 1 : 2) : 0)
/** Screens that may have to wait for their week: nobody else may show anything then. */
const events = () => {
  const own = Object.values(Managers)
    .filter(man => pagesOf(man).length)
    .sort((a, b) => rankOf(a) - rankOf(b))
  return [...new Set(own.map(man => String((man as { uiClass?: string }).uiClass)))]
}

/** An event goes on in some of four weeks, or after servers were joined: for a closed one time has to pass. */
function openMan(man: BaseMan, weeks: number, opened: () => void): void {
  if (weeks && pagesOf(man).length && isClosed(man)) {
    for (const id of ['eventWeek', 'merge']) LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params: [] })
    engine.clock.once(ANSWERED, {}, () => openMan(man, weeks - 1, opened))
  } else {
    man.openUI()
    opened()
  }
}

/** Leaves the city alone on the screen. */
function clear(): void {
  for (const view of bare.splice(0)) view.dispose()
  const { topBarMan, bottomBarMan, mainCityMan, guideMan } = Managers
  if (guideMan.isOpen) tap(guideMan.uiView.btnSkip)
  const hub: unknown[] = [topBarMan, bottomBarMan, mainCityMan]
  for (const screen of Screens.open) if (!hub.includes(screen)) screen.closeUI()
  mainCityMan.openUI()
}

/** Skips the opening story. A name has six characters at most. */
function createRole(): void {
  LogicModule.sendMsg(MasterMsg.CREATE_MASTER_REQ, { name: `试${Date.now() % 1e5}`, gender: 0 })
}

/** Testers' commands that leave no screen without anything to show. No popup opens by itself any more. */
function ownAll(): void {
  Managers.mainCityMan.openAtReturn = () => {}
  for (const [id, ...params] of [
    ['veteran'],
    ['level', '80'],
    ['all'],
    ['guildPost', '2'],
    ['guildApply', '3'],
    ['guildEnvelope', '1'],
    ['guildEnvelope', '2'],
  ])
    LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
}

export const workbench = {
  engine,
  GameData,
  LogicModule,
  Managers,
  Screens,
  clear,
  createRole,
  events,
  measure,
  openScreen,
  ownAll,
  tap,
  textOf,
  /** Screens that can be opened by name, and what samples open besides, such as a screen's other pages. */
  screens: [...new Set([...Object.keys(screens).flatMap(name => /(.+)UI$/.exec(name)?.[1] ?? []), ...Object.keys(samples)])],
}

Object.assign(globalThis, { workbench })
