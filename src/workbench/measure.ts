/** The measurements of `npm run bench` that run in the page, each a function. */
import * as engine from '../engine'
import { compareWithBare } from '../engine/bare'
import { HeroData } from '../frame/data/HeroData'
import { GameData } from '../frame/GameData'
import { LogicModule } from '../frame/LogicModule'
import { HeroUtil } from '../play/hero/HeroUtil'
import { Managers } from '../play/Managers'
import { DotId } from '../play/redDot/DotId'
import { RedDotMan } from '../play/redDot/RedDotMan'
import { BagMsg, type HeroRecord, MasterMsg } from '../protocol'
import { ui } from '../ui'

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]
const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

/** Ms of script that a frame takes at the median, with the call of `move` that comes before it. */
export async function framesWhile(count: number, move: (frame: number) => void): Promise<number> {
  const costs: number[] = []
  for (let i = 0; i < count; i++) {
    const start = performance.now()
    move(i)
    const own = performance.now() - start
    await nextFrame()
    costs.push(own + (engine.stats.frames.at(-1) ?? 0))
  }
  return median(costs)
}

/** How many times longer screens take to open than as many bare nodes: all of them, or the first ones. */
export async function open(most = Infinity): Promise<number> {
  const ratios: number[] = []
  for (const layout of Object.values(ui).slice(0, most)) {
    ratios.push(compareWithBare(() => engine.buildView(layout)))
    await nextFrame()
  }
  return median(ratios)
}

/** Ms of script a frame while a finger drags a list of 500 icons, which lies on a page as most lists do. */
export async function scroll(): Promise<number> {
  const cell = engine.box({ runtime: 'play/common/grid/GridCell', width: 130, height: 130 }, [
    engine.box({ name: 'boxCtn', width: 120, height: 120 }),
  ])
  const sheet = { x: 25, y: 100, width: 700, height: 1000, repeatX: 5, spaceX: 10, spaceY: 10, vScrollBarSkin: ' ' }
  Managers.mailMan.openUI()
  const icons = Managers.mailMan.uiView.addChild(engine.build(engine.list(sheet, cell))) as engine.List
  icons.array = Array.from({ length: 500 }, (_, i) => ({ type: 0, tid: i % 9, num: i + 1 }))
  engine.stage.input.press(375, 900)
  const ms = await framesWhile(200, i => engine.stage.input.move(375, 900 - i * 20))
  engine.stage.input.release(375, -3000)
  icons.dispose()
  Managers.mailMan.closeUI()
  return ms
}

/** Ms of script in the frame that fills a list of 100 rewards. */
export async function fillRewards(): Promise<number> {
  const cell = engine.box({ runtime: 'play/common/grid/GridCell', width: 70, height: 70 }, [
      engine.box({ name: 'boxCtn', width: 66, height: 66 }),
    ]),
    list = engine.stage.addChild(engine.build(engine.list({ x: 20, y: 100, repeatX: 10 }, cell))) as engine.List
  const ms = await framesWhile(20, frame => {
    list.array = Array.from({ length: 100 }, (_, i) => ({ type: 0, tid: (i + frame) % 9, num: i + 1 }))
  })
  list.dispose()
  return ms
}

/** Ms of script in a frame in which the wallet changes 1,000 times. */
export function changeWallet(): Promise<number> {
  const { wallet } = GameData.getIns().master
  return framesWhile(20, frame => {
    for (let i = 0; i < 1000; i++) LogicModule.exeMsg(MasterMsg.WALLET_REC, { data: { ...wallet, m0: frame * 1000 + i } })
  })
}

/** Ms of script a frame while a finger drags the city to and fro. */
export async function dragCity(): Promise<number> {
  const { input } = engine.stage,
    sky = 220
  input.press(375, sky)
  const ms = await framesWhile(200, i => input.move(375 + 300 * Math.sin(i / 10), sky))
  input.release(375, sky)
  return ms
}

/** Ms of script a frame that turns 1,000 red dots on or off, while the city shows many of them. */
export function changeDots(): Promise<number> {
  const ids = Object.values(DotId)
  return framesWhile(200, frame => {
    for (let i = 0; i < 1000; i++) RedDotMan.setDot(ids[i % ids.length], i, frame % 2 === 0)
  })
}

/** Ms of script in the frame that opens the roster with these heroes. */
export async function openRoster(heroes: HeroRecord[]): Promise<number> {
  const costs: number[] = []
  LogicModule.exeMsg(BagMsg.HERO_INIT_REC, { data: heroes })
  for (let i = 0; i < 20; i++) {
    Managers.mainCityMan.openUI()
    await nextFrame()
    costs.push(await framesWhile(1, () => Managers.heroMan.openUI()))
  }
  return median(costs)
}

/** How many times longer it takes to reckon the attributes and the power of these heroes than to parse their records. */
export function reckonHeroes(heroes: HeroRecord[]): number {
  const json = JSON.stringify(heroes),
    own = heroes.map(hero => new HeroData(hero)),
    time = (run: () => unknown) => {
      const start = performance.now()
      for (let i = 0; i < 10; i++) run()
      return performance.now() - start
    },
    ratios = Array.from({ length: 20 }, () => {
      const ours = time(() => own.map(hero => HeroUtil.getCP(hero, HeroUtil.getAttr(hero))))
      return ours / time(() => JSON.parse(json))
    })
  return median(ratios)
}
