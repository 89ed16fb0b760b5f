/*
 * Lays out one mixed string with a stubbed font and picture, then compares its width and its inks
 * before and after the picture has come.
 */
import { type Sprite as Picture, Text, TextureSource } from 'pixi.js'
import { afterEach, expect, test, vi } from 'vitest'
import { BitmapLabel, Label, loader, loadFonts, stage } from '..'

afterEach(() => {
  stage.removeChildren()
  vi.restoreAllMocks()
})

test('drawn characters are measured at once and drawn late, with normal text for those that the font lacks', async () => {
  const font = `info face="huihe_num" size=30
common lineHeight=40 base=30 scaleW=100 scaleH=40 pages=1 packed=0
page id=0 file="huihe_num.png"
char id=31532 x=0 y=0 width=30 height=40 xoffset=0 yoffset=0 xadvance=28 page=0 chnl=15
char id=49 x=30 y=0 width=12 height=40 xoffset=0 yoffset=0 xadvance=10 page=0 chnl=15
`
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(font))
  vi.spyOn(loader, 'decode').mockImplementation(async () => new TextureSource({ width: 100, height: 40 }))
  loader.versions = { 'font/huihe_num.fnt': 'font/huihe_num.fnt' }
  await loadFonts()
  const label = stage.addChild(new BitmapLabel()).apply({ font: 'huihe_num', text: '第11轮' })
  // The font size is 0, so the font's own 30 counts and the ratio is 1: 28 + 10 + 10 = 48, plus
  // the missing character as normal text.
  expect(label.textWidth).toBe(48 + new Label('轮').apply({ fontSize: 30 }).textWidth)
  // A glyph without its page yields false, a placed one the left edge of its cut, so 0 also means
  // drawn.
  const drawn = () => label.view.children.map(ink => (ink instanceof Text ? ink.text : ink.visible && (ink as Picture).texture.frame.x))
  expect(drawn()).toEqual([false, false, false, '轮'])
  await vi.waitFor(() => expect(drawn()).toEqual([0, 30, 30, '轮']), 10_000)
})
