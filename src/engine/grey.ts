import { DOMAdapter, ImageSource, Texture, type TextureSource } from 'pixi.js'

const sources = new WeakMap<TextureSource, TextureSource>()
const textures = new WeakMap<Texture, Texture>()

/** The same picture without colour. A whole file is greyed once, since a filter on each of many icons is slow. */
export function greyed(texture: Texture): Texture {
  let grey = textures.get(texture)
  if (!grey || grey.source.destroyed) {
    grey = new Texture({ source: greySource(texture.source), frame: texture.frame })
    textures.set(texture, grey)
  }
  return grey
}

function greySource(source: TextureSource): TextureSource {
  const known = sources.get(source)
  if (known && !known.destroyed) return known
  const { pixelWidth: width, pixelHeight: height } = source,
    canvas = DOMAdapter.get().createCanvas(width, height)
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D
  if (source.resource) {
    pen.drawImage(source.resource, 0, 0)
    pen.globalCompositeOperation = 'saturation'
    pen.fillStyle = '#808080'
    pen.fillRect(0, 0, width, height)
    // the fill has covered what was empty: cut it out again
    pen.globalCompositeOperation = 'destination-in'
    pen.drawImage(source.resource, 0, 0)
  }
  const grey = new ImageSource({ resource: canvas })
  sources.set(source, grey)
  source.once('destroy', () => grey.destroy())
  return grey
}
