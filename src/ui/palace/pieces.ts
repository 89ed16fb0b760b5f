import { box, html, image, type LayoutNode, script } from '../../engine'
import { heroHealth, ink, outlined, title, words } from '../pieces'

/** A hero of the team, his own or hired, with what is left of his health. */
export const member = <const R extends string>(runtime: R, { width, height }: { width: number; height: number }) =>
  box({ width, height, runtime }, [
    ...heroHealth(height - 40, { x: (width - height + 40) / 2, y: 6 }),
    image({ name: 'imgHire', skin: 'img/Expedition/Hire.png', x: 2, y: height - 78 }),
    script('uiScript/ScaleClick'),
  ])

/** A talisman on its card: what it does, and on a tag how many there are. `child`: what stands below it. */
export const talisman = <const R extends string>(runtime: R, size: { width: number; height: number }, child: readonly LayoutNode[] = []) =>
  box({ ...size, runtime }, [
    box({ name: 'ContentBox', width: 225, height: 383 }, [
      image({ name: 'backImage', skin: 'img/Palace/card.png' }),
      title('', { name: 'titleLabel', y: 16, width: 225, height: 50, fontSize: 32 }),
      box({ name: 'typeBox', x: 42, y: 82, width: 140, height: 140 }, [image({ name: 'typeImage', skin: 'img/Palace/pic7.png' })]),
      image({ name: 'qualityImg', skin: 'img/Palace/quality1.png', x: 158, y: 82 }),
      html({ name: 'destHtml', x: 8, y: 240, width: 209, height: 80, align: 'center', fontSize: 22, leading: 6, color: ink.dark }),
      image({ name: 'tabImage', skin: 'img/Palace/tab1.png', x: 12, y: 334 }, [
        words('', { ...outlined, name: 'labTab', width: 200, height: 38, align: 'center', valign: 'middle', fontSize: 22 }),
      ]),
      ...child,
      box({ name: 'EffectBox', x: 112, y: 190, mouseEnabled: false }),
    ]),
  ])
