/*
 * Lays out the main city: five panorama layers at the back, then the task box, round buttons,
 * buff, envelope and activity strip, all tied to the screen's edges. The layers go from the
 * farthest to the nearest and widen from 900 to 1500, each centred, so the nearest overhangs a
 * screen of 750 by 375 on either side. Helpers build the `var` names from one short name:
 * `building('Forge', …)` gives `boxForge` and `btnForge`, `signDot` gives `dotForge`, and
 * `lock('Tower')` gives `suoTower` and `suoTowerLab`. Renaming a building therefore means changing
 * it in each of these calls.
 */
import { box, image, label, type LayoutNode, script, view } from '../../engine'
import { outlined, redDot } from '../pieces'

/** A layer of the panorama, in the middle of the screen; its picture begins at `y`, and together they cover the tallest screens. */
const layer = <const V extends string, const C extends readonly LayoutNode[]>(
  name: V,
  width: number,
  picture: string,
  y: number,
  child: C,
) =>
  box({ var: name, width, height: 1334, centerX: 0, centerY: 0, mouseThrough: true }, [
    image({ skin: `common/${picture}.png`, y }),
    ...child,
  ] as const)

/** The area of a building for taps, and the sign that hangs below the middle of its foot. */
const building = <const N extends string, const C extends readonly LayoutNode[]>(name: N, x: number, y: number, sign: string, marks: C) =>
  [
    box({ var: `box${name}`, x: x - 110, y: y - 190, width: 220, height: 200 }),
    image(
      { var: `btn${name}`, skin: `img/mainCity/${sign}.png`, x, y: y + 36, anchorX: 0.5, anchorY: 0.5, runtime: 'uiScript/ImgButton' },
      marks,
    ),
  ] as const

/**
 * Passed to `building` as a mark, so it is a child of the sign, moves with it, and stands 8 beyond
 * its right edge. Not every building has one: `Temple` and `TotemFB` have a lock but no dot,
 * `Forge` has a dot but no lock, and `ShopElf` and `Shop` have neither. Code that goes through the
 * buildings by name has to allow for that.
 */
const signDot = <const N extends string>(name: N) => redDot(`dot${name}`, { right: -8, top: 2 })

/** Shown while the building is closed, with what opens it. */
const lock = <const N extends string>(name: N) =>
  image({ var: `suo${name}`, name: 'lock', skin: 'img/baseUI/suo1.png', centerX: 0, top: -38, scaleX: 0.8, scaleY: 0.8 }, [
    label({ ...outlined, var: `suo${name}Lab`, name: 'lab', text: '20级开启', centerX: 0, top: 124, fontSize: 24 }),
  ])

/** An activity button. Its red dot is named "dot"; "cd" is the strip with its countdown, hidden until there is one. */
const activity = <
  const B extends string,
  const D extends string = '',
  const X extends string = '',
  const L extends string = '',
  const I extends string = '',
>(
  name: B,
  icon: number,
  dot = '' as D,
  cdBox = '' as X,
  cdLabel = '' as L,
  iconVar = '' as I,
) =>
  image({ var: name, skin: 'img/baseUI/activity_icon.png', visible: false, runtime: 'uiScript/ImgButton' }, [
    image({ var: iconVar, skin: `img/baseUI/activity_${icon}.png` }),
    redDot(dot, { right: 2, top: 0 }),
    box({ var: cdBox, name: 'cd', x: -2, y: 88, width: 92, height: 24, visible: false }, [
      image({ skin: 'img/baseUI/bg_time1.png', width: 92 }),
      label({
        var: cdLabel,
        name: 'lab',
        text: '21:10:10',
        width: 92,
        height: 23,
        align: 'center',
        valign: 'middle',
        fontSize: 18,
        color: '#a9f07e',
      }),
    ]),
  ])

/**
 * Arguments count by place: button, picture number, dot, countdown box, countdown label, picture's
 * `var`. The names follow no single pattern: `cdTime7Day` is a label, with `cdTime7DayBox` around
 * it, but `cdSevenDay2` is a box, with `cdSevenDay2Lab` inside. `btnHugeGift` has a countdown and
 * no dot, so an empty third argument keeps the later names in place. Picture numbers may repeat,
 * as 16, 18 and 23 do. No entry sets a position, and each starts hidden; its countdown is hidden
 * separately, so showing the button does not show the strip. `as const` keeps the literal names.
 */
const activities = [
  activity('btnTreasure', 1, 'dotTreasure'),
  activity('btnWelfare', 4, 'dotWelfare'),
  activity('btnSevenDay', 3, 'dot7Day', 'cdTime7DayBox', 'cdTime7Day'),
  activity('btnSevenDay1', 23, 'dot7Day1', 'cdTime7Day1Box', 'cdTime7Day1'),
  activity('btnSevenDay2', 23, 'dotSevenDay2', 'cdSevenDay2', 'cdSevenDay2Lab'),
  activity('btnLimitTime', 0, 'dotLimitTime'),
  activity('btnQRLL', 2, 'dotQRLL'),
  activity('btnJNZM', 5, 'dotJNZM'),
  activity('btnGLB', 6, 'dotGLB'),
  activity('btnYYXJ', 7, 'dotYYXJ'),
  activity('btnNotepad', 14, 'dotNotepad'),
  activity('btnRecharge', 8, 'dotRecharge'),
  activity('btnMonthFund', 10, 'dotMonthFund'),
  activity('btnHugeGift', 11, '', 'cdHugeGiftBox', 'cdHugeGift'),
  activity('btnSanctuary', 12, 'dotSanctuary', 'cdSanctuaryBox', 'cdSanctuary'),
  activity('btnZoneLimit', 16, 'dotZoneLimit', 'cdZoneLimitBox', 'cdZoneLimitLabel'),
  activity('btnActZoneLimit', 16, 'dotActZoneLimit', 'cdActZoneLimitBox', 'cdActZoneLimitLabel'),
  activity('btnGoldenEgg', 20, 'dotGoldenEgg', 'cdGoldenEggBox', 'cdGoldenEggLabel'),
  activity('btnKoiFish', 22, 'dotKoiFish', 'cdKoiFishBox', 'cdKoiFishLabel'),
  activity('btnWorldBoss', 24, 'dotWorldBoss', 'cdWorldBossBox', 'cdWorldBoss'),
  activity('btnSuperGift', 25, 'dotSuperGift', 'cdTimeSuperGiftBox', 'cdTimeSuperGift'),
  activity('btnQuanFuBoss', 26, 'dotQuanFuBoss', 'cdQuanFuBossBox', 'cdQuanFuBoss'),
  activity('btnSkinShop', 27, 'dotSkinShop', 'cdSkinShopBox', 'cdSkinShopTime'),
  activity('btnSkinShop2', 31, 'dotSkinShop2', 'cdSkinShopBox2', 'cdSkinShopTime2'),
  activity('btnMangHuang1', 38, 'dotMangHuang1', 'cdMangHuangBox1', 'cdMangHuang1', 'btnMangHuangBack1'),
  activity('btnMangHuang2', 39, 'dotMangHuang2', 'cdMangHuangBox2', 'cdMangHuang2', 'btnMangHuangBack2'),
  activity('btnSummerGift', 36, 'dotSummerGift', 'cdSummerGift', 'cdSummerGiftLab'),
  activity('btnSummerNote', 37, 'dotSummerNote', 'cdSummerNote', 'cdSummerNoteLab'),
  activity('btnFirstCharge', 9, 'dotFirstCharge'),
  activity('btnDailyerCharge', 15, 'dotDailyerCharge'),
  activity('btnSoulUp', 28, 'dotSoulUp', 'cdSoulUpBox', 'cdSoulUpLab'),
  activity('btnTotemGift', 21, 'dotTotemGift', 'cdTotemGiftBox', 'cdTotemGiftLabel'),
  activity('btnRuneReforgeGift', 18, 'dotRuneReforgeGift', 'cdRuneReforgeGiftBox', 'cdRuneReforgeGift'),
  activity('btnSoulGift', 19, 'dotSoulGift', 'cdSoulGiftBox', 'cdSoulGiftLabel'),
  activity('btnRuneGift', 18, 'dotRuneGift', 'cdRuneGift', 'cdRuneGiftLab'),
  activity('btnFollowWechat', 29),
  activity('btnSecretBox', 32, 'dotSecretBox', 'cdSecretBox', 'cdSecretBoxLab'),
  activity('btnLuckyBag', 33, 'dotLuckyBag', 'cdLuckyBag', 'cdLuckyBagLab'),
  activity('btnComSer', 35, 'dotComSer', 'cdComSer', 'cdComSerLab'),
  activity('btnLimitActEnter', 17),
] as const

/**
 * Comes before the activities in `boxActivity`, so that its ground lies behind their buttons and
 * takes the touches that fall between them. The arrow is anchored in its middle, at (46, 24) of a
 * box of 92 by 48, so it can be turned or mirrored without shifting. The dot sits in a hidden box
 * of its own: it appears only when `btnFold2`, `boxDotFold2` and the dot itself are all visible.
 */
const fold = [
  image({ var: 'imgBtnBg2', skin: 'img/baseUI/main9g.png', visible: false, mouseEnabled: true }),
  box({ var: 'btnFold2', width: 92, height: 48, visible: false }, [
    image({ var: 'imgFold2', skin: 'img/baseUI/mainbtn1.png', x: 46, y: 24, anchorX: 0.5, anchorY: 0.5 }),
    box({ var: 'boxDotFold2', x: 66, visible: false }, [redDot('dotFold2', {})]),
    script('uiScript/ScaleClick'),
  ]),
] as const

/** A round button at the lower right, by the place of its middle. */
const social = <const V extends string, const C extends readonly LayoutNode[]>(name: V, picture: string, x: number, y: number, marks: C) =>
  image({ var: name, skin: `img/baseUI/${picture}.png`, x, y, anchorX: 0.5, anchorY: 0.5 }, [
    ...marks,
    script('uiScript/ScaleClick'),
  ] as const)

/** A number on a red ground. */
const count = <const N extends string>(name: N) =>
  box({ var: `${name}NumBox`, x: 49, y: -6, width: 36, height: 36, visible: false }, [
    image({ skin: 'img/baseUI/dian0.png', width: 36, height: 36 }),
    label({ var: `${name}NumLab`, text: '99', width: 36, height: 35, align: 'center', valign: 'middle', fontSize: 18, color: '#fffdf1' }),
  ])

/** What a tester's entry is called, over the word of its picture. */
const test = (words: string) =>
  label({
    text: words,
    y: 60,
    width: 84,
    height: 28,
    align: 'center',
    valign: 'middle',
    fontSize: 18,
    color: '#fffdf1',
    bgColor: '#4c1518',
  })

/**
 * The order is the depth: in layers 1 and 2 the effect box precedes the buildings, so effects stay
 * behind the signs. Large containers have `mouseThrough`, or their empty parts would block the
 * city below. The round buttons stand on a grid with steps of 88 and 92; `boxExpand` starts at its
 * parent's origin, so its buttons use the same grid, and `btnRank` at (320, 184) falls right above
 * `btnExpand` at (320, 276). The envelope ends at 96 and the buff starts at 104, so both can show
 * side by side.
 */
export const MainCityUI = view({ left: 0, right: 0, top: 0, bottom: 0 }, [
  layer('boxLayer5', 900, 'city5', -146, []),
  layer('boxLayer4', 950, 'city4', 334, []),
  layer('boxLayer3', 1100, 'city3', 220, [
    image({ var: 'imgIsland', skin: 'img/mainCity/island.png', x: 330, y: 330, scaleX: 0.4, scaleY: 0.4, alpha: 0.9 }),
  ]),
  layer('boxLayer2', 1350, 'city2', 334, [
    box({ var: 'boxEffect2', width: 1350, height: 1334, mouseThrough: true }),
    ...building('ShopElf', 128, 706, 'shopElf', []),
    ...building('Temple', 380, 560, 'temple', [lock('Temple')]),
    ...building('Recruit', 596, 712, 'recruit', [signDot('Recruit'), lock('Recruit')]),
    ...building('Shop', 838, 566, 'shop', []),
    ...building('Arena', 1040, 716, 'arena', [signDot('Arena'), lock('Arena')]),
    ...building('Sacrifice', 1180, 570, 'sacrifice', [signDot('Sacrifice'), lock('Sacrifice')]),
  ]),
  layer('boxLayer1', 1500, 'city1', 702, [
    image({ var: 'imgScroll', skin: 'img/mainCity/scroll.png', x: 1115, y: 800, scaleX: 0.4, scaleY: 0.4 }),
    box({ var: 'boxEffect1', width: 1500, height: 1334, mouseThrough: true }),
    ...building('Forge', 160, 1000, 'forge', [signDot('Forge')]),
    ...building('Tower', 460, 1066, 'tower', [signDot('Tower'), lock('Tower')]),
    ...building('CrossSrv', 722, 1004, 'crossSrv', [signDot('CrossSrv'), lock('CrossSrv')]),
    ...building('MingGeFB', 1010, 1064, 'mingGeFB', [signDot('MingGeFB'), lock('MingGeFB')]),
    ...building('TotemFB', 1322, 1012, 'totemFB', [lock('TotemFB')]),
  ]),
  box({ var: 'mainTaskBox', left: 6, bottom: 126, width: 277, height: 120, mouseThrough: true }),
  box({ width: 540, height: 320, right: 0, bottom: 124, mouseThrough: true }, [
    social('btnExpand', 'expand', 320, 276, []),
    social('btnMail', 'mail', 408, 276, [count('btnMail')]),
    social('btnChat', 'chat', 496, 276, [
      image({ var: 'btnChatMask', skin: 'img/baseUI/mask_integral.png', x: -2, y: -2, visible: false }),
      count('btnChat'),
    ]),
    social('btnAchievement', 'task', 408, 184, [redDot('dotAchievement', { right: 2, top: 0 })]),
    social('btnFriend', 'friend', 496, 184, [count('btnFriend')]),
    box({ var: 'boxExpand', width: 540, height: 228, visible: false, mouseThrough: true }, [
      social('btnRank', 'rank', 320, 184, []),
      social('btnVideo', 'video', 232, 184, [redDot('dotVideo', { right: 2, top: 0 })]),
      social('btnBattleTest', 'chat', 408, 92, [test('战斗测试')]),
      social('btnGM', 'chat', 496, 92, [test('GM工具')]),
    ]),
  ]),
  box({ var: 'boxEndlessBuff', left: 104, bottom: 480, width: 84, height: 134, visible: false }, [
    image({ var: 'btnEndlessBuff', skin: 'img/mainCity/btn_buff.png' }, [script('uiScript/ScaleClick')]),
    label({ ...outlined, text: '无尽Buff', y: 86, width: 84, align: 'center', fontSize: 20 }),
    label({ ...outlined, var: 'labEndlessCd', text: '(60S)', y: 110, width: 84, align: 'center', fontSize: 20 }),
  ]),
  box({ var: 'guildEnvelopeBox', left: 8, bottom: 480, width: 88, height: 100, visible: false }, [
    image({ skin: 'img/Guild/main.png' }),
    image({ var: 'guildEnvelopMask', skin: 'img/Guild/main_mask.png', x: -4, y: -4 }),
    script('uiScript/ScaleClick'),
  ]),
  box({ var: 'boxActivity', width: 750, height: 144, right: 0, top: 100, mouseThrough: true }, [
    ...fold,
    ...activities,
    box({ var: 'boxLimitActEnter', width: 260, height: 176, visible: false }),
  ]),
])
