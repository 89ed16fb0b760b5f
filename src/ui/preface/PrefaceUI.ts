/*
 * Stacks the scenes of the preface in one view: a stage, two texts in columns and a talk at the
 * lower edge. The columns, the talk and two of the black covers start hidden, so whatever plays
 * the preface has to show them in turn.
 */
import { box, image, script, view } from '../../engine'
import { blueButton, ink, title, words } from '../pieces'
import { design, fill } from '../login/scene'

const black = { skin: 'img/baseUI/black.png', ...fill }

/** A text in upright columns, from right to left, with rules between and about them. */
const columns = <const V extends string>(name: V, pictures: string[], step: number) => {
  // Every picture has a rule before it, and one more closes the row: five pictures make 11 nodes.
  // Odd indexes are pictures, so `img3` shows `pictures[1]`.
  const count = pictures.length * 2 + 1
  // The first node stands furthest right: with 11 nodes and a step of 60 the offsets from the
  // middle run from 300 down to -300. The box and its images are hidden separately, so showing the
  // box alone reveals nothing.
  return box(
    { var: name, ...design, visible: false },
    Array.from({ length: count }, (_, i) =>
      image({
        name: `img${i}`,
        skin: `img/preface/${i % 2 ? pictures[(i - 1) / 2] : 'line'}.png`,
        x: design.width / 2 + ((count - 1) / 2 - i) * step,
        y: 640,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
    ),
  )
}

/**
 * The figure ends 226 above the lower edge of a box 250 high, and the paper comes after it, so the
 * paper covers its lowest 24.
 */
const talk = box({ var: 'boxAct2', width: 750, height: 250, centerX: 0, bottom: 60, visible: false }, [
  image({ var: 'imgPic2', x: -30, bottom: 226, runtime: 'uiScript/AutoImage' }),
  image({ skin: 'img/guide/New_background.png', width: 750, height: 250 }),
  title('', { var: 'labName2', x: 20, y: 4, width: 200, height: 50, fontSize: 32 }),
  words('', { var: 'labContent2', x: 60, y: 76, width: 630, fontSize: 28, color: ink.dark, wordWrap: true, leading: 8 }),
  words('点击屏幕继续', { x: 500, y: 204, fontSize: 20 }),
  image({ skin: 'img/baseUI/Arrow_4.png', x: 640, y: 196 }, [script('uiScript/Movement', { speed: 600, distance: 5 })]),
])

/**
 * Later children lie above earlier ones: `bgMask` dims the stage but not the words, and
 * `inoutMask` must stay last to cover everything, the skip button included.
 */
export const PrefaceUI = view({ ...fill }, [
  image(black),
  box({ var: 'boxLayout', ...design }, [
    image({ var: 'imgBg', skin: 'common/battle_bg2.jpg', runtime: 'uiScript/BgScaleImage' }),
    box({ var: 'boxCtn', ...design }),
  ]),
  image({ var: 'bgMask', ...black, alpha: 0.7, visible: false }),
  columns('boxAct1', ['WordBegin1', 'WordBegin2', 'WordBegin3', 'WordBegin5', 'WordBegin6'], 60),
  columns('boxAct3', ['WordEnd1', 'WordEnd2', 'WordEnd3', 'WordEnd5', 'WordEnd4', 'WordEnd6'], 52),
  blueButton('跳过', { var: 'btnSkip', right: 20, top: 110, width: 130, height: 60, labelSize: 26 }),
  talk,
  image({ var: 'inoutMask', ...black, visible: false }),
])
