/*
 * Lists places to enter in a high popup, one to a row, each with a background, a picture of its
 * name, its layer and a button. The cell class finds these parts by their names, so the names must
 * stay as they are.
 */
import { box, image, list } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * enterBtn gets an empty caption and carries its own label enterBtnTxt, so the words on it can be
 * changed by name.
 */
export const HappySpace1UI = popup('洞天福地', { width: 690, height: 1100 }, [
  list(
    { var: 'list', x: 30, top: 80, width: 630, bottom: 44, repeatX: 1, spaceY: 8, vScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 630, height: 160, runtime: 'play/crossSrc/dongTianFuDi/view/DongTianFuDiMainCell' }, [
      image({ name: 'backImage', skin: 'img/Happyspace/bg1.png' }),
      image({ name: 'icon', skin: 'img/Happyspace/zi1.png', x: 24, y: 20 }),
      words('（1层）', { name: 'layerTxt', x: 100, y: 64, width: 120, fontSize: 28, color: ink.dark }),
      goldButton('', { name: 'enterBtn', x: 510, y: 84, width: 180 }, [
        words('进入', {
          name: 'enterBtnTxt',
          width: 180,
          height: 70,
          align: 'center',
          valign: 'middle',
          fontSize: 32,
          color: ink.gold,
        }),
      ]),
    ]),
  ),
  closeButton(),
])
