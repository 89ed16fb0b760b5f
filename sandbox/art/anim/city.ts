/** What moves in the city, before the two nearest layers of its panorama. The middle of a layer's design area is the origin. */
import { fire, moonDoor, moonSign, whirl } from '../buildings'
import { alpha, azure, gold } from '../palette'
import { groundOf, inLayer, places } from '../pictures/city'
import { cloud, lantern } from '../scene'
import { at, edge, ellipse, stroke } from '../svg'
import { act, type Layer, piece, scene, spin, stream, sway } from './moves'
import { flock, sparks } from './pieces'

/**
 * The x of the middle of each layer, and half the height of the design area. Places are measured
 * from the left and the top, so these are subtracted to bring them to the origin of the scene.
 */
const middles = { 1: 750, 2: 675 },
  HALF = 667

/** A point of a building, measured from its foot as its drawing is; and the size in which that is drawn. */
function on(file: string, x: number, y: number) {
  // The file must be among the places, or taking it apart here throws. A place without a size is
  // drawn at 1.
  const place = places.find(p => p.file === file)!,
    { size = 1, layer } = place
  // The offset is in the units of the drawing and so grows with the building, while the 12 by
  // which the foot is raised does not. At size 1 the point (0, -74) lies at place.y - 12 - 74 -
  // 667.
  return { x: place.x + x * size - middles[layer], y: place.y - 12 + y * size - HALF, size }
}

/** It flares over the still one of the picture. */
function flame(name: string, file: string, left: number, top: number, size: number, ms: number): Layer {
  // The size of the building is renamed, since `size` is already that of the flame; the two are
  // multiplied for the drawing.
  const { x, y, size: scale } = on(file, left, top)
  return { parts: [piece(name, x, y, fire(size * scale))], tracks: [sway(name, ms, 'h1.2 w1.04')] }
}

const streak = stroke('M0,0 V16', alpha('#ffffff', 0.85), 3.4)
/** Water runs down from every island. */
const water = (layer: 1 | 2): Layer[] =>
  inLayer(layer).map((place, i) => {
    const { side, wide, deep } = groundOf(place, i)
    // Three streaks start in a small field about the edge of the island and fall 0.9 of its depth.
    // The seed differs from island to island, or all the water would run alike.
    return stream(`water${i}.`, [streak], 3, {
      ms: 1100,
      area: [place.x + side * wide * 0.31 - middles[layer] - 5, place.y + 10 - HALF, 9, 8],
      by: [0, deep * 0.9],
      seed: i + 2,
    })
  })

const drifting = (name: string, x: number, y: number, size: number, ms: number, by: string): Layer => ({
  parts: [piece(name, x, y, cloud(0, 0, size))],
  tracks: [sway(name, ms, by)],
})

/** The farther buildings, and above them the sky that longer phones show. */
export function far() {
  // The door, its sign and the sparks below it are all placed from this one point, so they stay
  // together when the building is moved.
  const door = on('recruit', 0, -74)
  // The top of the design area is at y -667. The upper flock is slower and begins farther along
  // its way, so that the two do not cross side by side. The flames of a pair have different
  // lengths for the same reason: 520 and 610 ms at the temple.
  return scene([
    drifting('high', -420, -560, 0.9, 26000, 'x90'),
    drifting('low', 330, -470, 0.7, 31000, 'x-110'),
    flock('flock', -420),
    flock('upper', -660, 47000, 0.7),
    ...water(2),
    {
      parts: [
        piece('door', door.x, door.y, at(0, 0, moonDoor(), door.size)),
        piece('sign', door.x, door.y, at(0, 0, moonSign(), door.size)),
      ],
      tracks: [spin('sign', 12000), sway('door', 3000, 'a.8')],
    },
    stream('spark', sparks(), 7, { ms: 2800, area: [door.x - 60, door.y + 10, 120, 40], by: [0, -120], size: [0.5, 1] }),
    flame('left', 'temple', -112, -46, 0.5, 520),
    flame('right', 'temple', 112, -46, 0.5, 610),
    flame('altarLeft', 'sacrifice', -108, -66, 0.5, 560),
    flame('altarRight', 'sacrifice', 108, -66, 0.5, 480),
  ])
}

/** The nearer buildings. */
export function near() {
  const portal = on('crossSrv', 0, -92),
    sphere = on('mingGeFB', 0, -196),
    chimney = on('forge', 62, -176)
  const lamps = inLayer(1).map((place, i): Layer => {
    // The index must count within the layer, as it does in `water`, so that both ask for the same
    // ground. The minus puts the lamp on the side away from the water.
    const { side, wide } = groundOf(place, i),
      name = `lamp${i}`
    // Each lamp takes 370 ms longer than the one before, so they drift out of step. The last key
    // repeats the first, which lets the swing loop without a jump.
    return {
      parts: [piece(name, place.x - side * wide * 0.44 - middles[1], place.y - 60 - HALF, lantern(0, 14, 0.9))],
      tracks: [act(name, 3000 + i * 370, '0 r-5 y4 | .5 r5 y-6 | 1 r-5 y4')],
    }
  })
  // The ring and the moon hang from 'orbit', so one spin carries both. The moon sits at x 62, the
  // end of the ring's long half-axis, and therefore stays on the ring at every angle.
  return scene([
    ...water(1),
    flame('forge', 'forge', 0, -22, 1, 540),
    stream('smoke', [cloud(0, 0, 0.2)], 5, { ms: 6000, area: [chimney.x - 4, chimney.y, 8, 6], by: [70, -130], size: [0.7, 1.7] }),
    { parts: [piece('whirl', portal.x, portal.y, at(0, 0, whirl(), 0.96))], tracks: [spin('whirl', 9000)] },
    {
      parts: [
        piece('orbit', sphere.x, sphere.y),
        piece(
          'ring',
          0,
          0,
          ellipse(0, 0, 62, 17, 'none', edge(gold.dark, 6)) + ellipse(0, 0, 62, 17, 'none', edge(gold.light, 3)),
          'orbit',
        ),
        piece('moon', 62, 0, ellipse(0, 0, 7, 7, azure.light, edge(azure.deep, 2.6)), 'orbit'),
      ],
      tracks: [spin('orbit', 16000)],
    },
    ...lamps,
    drifting('left', -560, 520, 0.9, 21000, 'x70'),
    drifting('right', 420, 540, 1, 25000, 'x-80'),
  ])
}
