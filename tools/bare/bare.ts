/** The least that a page can do with PixiJS to show the city's pictures: what the client's start is measured against. */
import { Assets, Sprite, WebGLRenderer, Container } from 'pixi.js'

const renderer = new WebGLRenderer()
await renderer.init({ width: 750, height: 1334 })
document.body.append(renderer.canvas)
const versions = await (await fetch('/res/version.json')).json()
const stage = new Container()
for (const texture of await Promise.all([5, 4, 3, 2, 1].map(i => Assets.load(`/res/${versions[`common/city${i}.png`]}`))))
  stage.addChild(new Sprite(texture))
renderer.render(stage)
requestAnimationFrame(() => Object.assign(globalThis, { shownAt: performance.now() }))
