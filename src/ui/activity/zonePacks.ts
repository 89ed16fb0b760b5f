/*
 * Lays out two purchase-limit windows from one pack row, which shows the prizes, the old price,
 * the buy button, the counts and a bar of three chests. One window repeats the row in a scrolling
 * list, the other places exactly three by hand. The number passed to the row is added to the names
 * inside it, which tells the three fixed packs apart. Both windows use the same runtime for the
 * pack and differ in the one for the chests.
 */
import { image, list, type Props } from '../../engine'
import { chestBar, closeButton, goldButton, icon, ink, pictureButton, popup, row, timeLeft, words } from '../pieces'

/**
 * The y of 14 is that of the title strip, so these texts lie on it. The pack's name overrides the
 * font size with 26.
 */
const line = { y: 14, height: 38, valign: 'middle', fontSize: 22 } as const

/** A pack with its counts, and the chests that all open together. In a list it has no number. */
const zonePack = <const V extends string = ''>(
  no: string,
  place: Props & { var?: V },
  chest: 'play/actZoneLimit/ActZoneLimitCell' | 'play/zoneLimit/ZoneLimitCell',
) =>
  row({ ...place, name: `box${no}`, width: 640, height: 320, runtime: 'play/actZoneLimit/ActZoneLimitBoxCell' }, [
    image({ skin: 'img/baseUI/di_title1.png', x: 12, y: 14, width: 612 }),
    words('', { ...line, name: `nameLab${no}`, x: 36, width: 220, fontSize: 26, color: ink.accent }),
    words('全服购买次数:', { ...line, x: 290 }),
    words('', { ...line, name: `srvLimitTimes${no}`, x: 440, color: ink.accent }),
    words('', { ...line, name: `srvLimitMaxTimes${no}`, x: 480 }),
    image({ skin: 'img/baseUI/discount.png', x: 548, y: -10, width: 88, height: 86 }),
    image({ skin: 'img/baseUI/black.png', x: 558, y: 44, width: 72, height: 2, rotation: -20 }),
    words('', {
      name: `oldPrice${no}`,
      x: 552,
      y: -10,
      width: 80,
      height: 84,
      align: 'center',
      valign: 'middle',
      fontSize: 22,
      color: ink.light,
    }),
    list({ name: `rwdList${no}`, x: 20, y: 68, width: 420, height: 104, repeatY: 1, spaceX: 6, runtime: 'uiScript/CenterList' }, icon(100)),
    goldButton('', { name: `btnBuy${no}`, x: 532, y: 114, width: 180, height: 72 }),
    words('个人剩余次数:', { x: 444, y: 156, fontSize: 22 }),
    words('', { name: `myLimitTimes${no}`, x: 594, y: 156, fontSize: 22, color: ink.accent }),
    words('全服可领:', { x: 20, y: 262, fontSize: 20 }),
    chestBar(`zoneBuyPro${no}`, `zonePrize${no}Box`, 3, { x: 124, y: 186, width: 474 }, chest),
  ])

/**
 * The tuple is constant so that each element keeps its own type, with its var, when it is spread
 * into a window.
 */
const head = (caption: string) =>
  [
    timeLeft('labTime', caption, { centerX: 0, y: 58 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 74, y: 76 }),
    closeButton(),
  ] as const

/**
 * With an empty number the names are plain, such as btnBuy and zonePrizeBox, and every row of the
 * list has the same ones. A row and its gap take 325, so 986 shows three packs and 11 of a fourth.
 */
export const ActZoneLimitUI = popup('全服限购', { width: 750, height: 1150 }, [
  ...head('全服超值礼包倒计时：'),
  list(
    { var: 'giftList', x: 55, y: 108, width: 640, height: 986, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
    zonePack('', {}, 'play/actZoneLimit/ActZoneLimitCell'),
  ),
])
/**
 * The step of 325 is the row's height of 320 and a gap of 5. The packs start at 108, 433 and 758,
 * and the last ends at 1078 of 1134.
 */
const place = (no: 0 | 1 | 2) => ({ x: 55, y: 108 + no * 325 })
/**
 * The digit is given three times for each pack, as the suffix, the place and the var, and the
 * three must agree.
 */
export const ZoneLimitUI = popup('全服限购', { width: 750, height: 1134 }, [
  ...head('开服超值礼包倒计时：'),
  zonePack('0', { ...place(0), var: 'box0' }, 'play/zoneLimit/ZoneLimitCell'),
  zonePack('1', { ...place(1), var: 'box1' }, 'play/zoneLimit/ZoneLimitCell'),
  zonePack('2', { ...place(2), var: 'box2' }, 'play/zoneLimit/ZoneLimitCell'),
])
