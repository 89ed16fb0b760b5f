import { list, type Props } from '../../engine'
import { chestBar, closeButton, goldButton, icon, ink, pictureButton, popup, row, timeLeft, words } from '../pieces'

/** A pack with its counts, and the chests that all open together. In a list it has no number. */
const zonePack = <const V extends string = ''>(
  no: string,
  place: Props & { var?: V },
  chest: 'play/actZoneLimit/ActZoneLimitCell' | 'play/zoneLimit/ZoneLimitCell',
) =>
  row({ ...place, name: `box${no}`, width: 640, height: 320, runtime: 'play/actZoneLimit/ActZoneLimitBoxCell' }, [
    words('', { name: `nameLab${no}`, x: 24, y: 14, fontSize: 28, color: ink.accent }),
    words('原价', { x: 190, y: 18, fontSize: 22 }),
    words('', { name: `oldPrice${no}`, x: 238, y: 18, fontSize: 22, color: ink.dark }),
    words('', { x: 186, y: 30, width: 108, height: 3, bgColor: '#db1b0d' }),
    words('全服可领:', { x: 24, y: 74, fontSize: 22 }),
    chestBar(`zoneBuyPro${no}`, `zonePrize${no}Box`, 3, { x: 90, y: 34, width: 500 }, chest),
    list(
      { name: `rwdList${no}`, x: 20, y: 164, width: 420, height: 104, repeatY: 1, spaceX: 8, runtime: 'uiScript/CenterList' },
      icon(100),
    ),
    goldButton('', { name: `btnBuy${no}`, x: 532, y: 214, width: 180, height: 72 }),
    words('个人剩余次数:', { x: 24, y: 280, fontSize: 22 }),
    words('', { name: `myLimitTimes${no}`, x: 174, y: 280, fontSize: 22, color: ink.accent }),
    words('全服购买次数:', { x: 330, y: 280, fontSize: 22 }),
    words('', { name: `srvLimitTimes${no}`, x: 480, y: 280, fontSize: 22, color: ink.accent }),
    words('', { name: `srvLimitMaxTimes${no}`, x: 520, y: 280, fontSize: 22 }),
  ])

const head = (caption: string) =>
  [
    timeLeft('labTime', caption, { centerX: 0, y: 58 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 74, y: 76 }),
    closeButton(),
  ] as const

export const ActZoneLimitUI = popup('全服限购', { width: 750, height: 1150 }, [
  ...head('全服超值礼包倒计时：'),
  list(
    { var: 'giftList', x: 55, y: 108, width: 640, height: 986, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
    zonePack('', {}, 'play/actZoneLimit/ActZoneLimitCell'),
  ),
])
const place = (no: 0 | 1 | 2) => ({ x: 55, y: 108 + no * 325 })
export const ZoneLimitUI = popup('全服限购', { width: 750, height: 1134 }, [
  ...head('开服超值礼包倒计时：'),
  zonePack('0', { ...place(0), var: 'box0' }, 'play/zoneLimit/ZoneLimitCell'),
  zonePack('1', { ...place(1), var: 'box1' }, 'play/zoneLimit/ZoneLimitCell'),
  zonePack('2', { ...place(2), var: 'box2' }, 'play/zoneLimit/ZoneLimitCell'),
])
