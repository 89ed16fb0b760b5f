/** Lets PixiJS run in Node: it measures text on a canvas of its own and never draws. */
import { createCanvas, GlobalFonts, Image } from '@napi-rs/canvas'
import crypto, { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { syncBuiltinESMExports } from 'node:module'
import { resolve } from 'node:path'
import { WebSocket } from 'ws'

// the game's own font, under the first name that texts ask for: whatever the machine has makes no difference
const { 'font/body.woff2': font } = JSON.parse(readFileSync('build/res/version.json', 'utf8'))
if (!GlobalFonts.has('PingFang SC')) GlobalFonts.registerFromPath(resolve('build/res', font), 'PingFang SC')

globalThis.navigator ??= { userAgent: 'node' } as Navigator
Object.assign(globalThis, { WebSocket })
const { DOMAdapter } = await import('pixi.js')
const context = createCanvas(1, 1).getContext('2d')
DOMAdapter.set({
  createCanvas: (width = 1, height = 1) => createCanvas(width, height),
  createImage: () => new Image(),
  getCanvasRenderingContext2D: () => context.constructor,
  getWebGLRenderingContext: () => class {},
  getNavigator: () => ({ userAgent: 'node', gpu: null }),
  getBaseUrl: () => 'http://localhost/',
  getFontFaceSet: () => null,
  fetch: globalThis.fetch,
  parseXML: () => null,
} as never)

/** Chance repeats itself in every file, and so do ids, which order what is equal otherwise: what passes once passes always. */
let chance = 1
Math.random = () => (chance = (chance * 48271) % 0x7fffffff) / 0x7fffffff
let drawn = 0
Object.assign(crypto, { randomBytes: (size: number) => createHash('sha256').update(`${++drawn}`).digest().subarray(0, size) })
syncBuiltinESMExports()
