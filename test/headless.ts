/** Lets PixiJS run in Node: it measures text on a canvas of its own and never draws. */
import { createCanvas, Image } from '@napi-rs/canvas'
import { WebSocket } from 'ws'

Object.assign(globalThis, { WebSocket, navigator: globalThis.navigator ?? { userAgent: 'node' } })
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
