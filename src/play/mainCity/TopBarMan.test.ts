/*
 * Checks the top bar against server messages, the opening and closing of other screens, and the
 * height of a notch. Each test builds its own bar, but the message handling and the notch height
 * are global. Messages are delivered by hand, and a short step of the clock lets the bar redraw
 * before it is read.
 */
import { expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import { LogicModule } from '../../frame/LogicModule'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { Screens } from '../../frame/Screens'
import { MasterMsg, type Bodies, type Profile, type Wallet } from '../../protocol'
import '../registry'
import '../../../test/stage'
import { clock } from '../../engine'
import { CpMan } from '../master/CpMan'
import { MasterMan } from '../master/MasterMan'
import { TopBarMan } from './TopBarMan'

useRows({
  HEAD: [{ id: 3, icon: 1007 }],
  HEAD_FRAME: [{ id: 2, icon: 30002 }],
  LEVEL: [
    { level: 7, exp: 200 },
    { level: 100, exp: Number.NaN },
  ],
})

test('shows what the server has said, before and after it was opened', () => {
  new MasterMan()
  new CpMan()
  const man = new TopBarMan(),
    after = (message: Partial<Bodies>) => {
      for (const [id, body] of Object.entries(message)) LogicModule.exeMsg(id, body)
      clock.step(16)
      return [man.uiView.txtLv.text, man.uiView.pbExp.value]
    }
  const profile = (headIcon: number) => ({ [MasterMsg.PROFILE_INFO_REC]: { data: { name: '云中客', headIcon, headFrame: 2 } as Profile } })
  // The power arrives before the bar exists, so it has to be kept in the data and appear at the
  // first full draw.
  LogicModule.exeMsg(MasterMsg.CP_REC, { cp: 123456789 })
  man.openUI()
  after(profile(3))
  // The table has no head 99, so the picture of head 3 must stay.
  after(profile(99))
  after({ [MasterMsg.WALLET_REC]: { data: { m0: 123456, m1: 99, heroExp: 5 } as Wallet } })
  const { txtName, imgHead, imgFrame, labM0, labM1, labCP } = man.uiView
  expect([txtName.text, imgHead.skin, imgFrame.skin]).toEqual(['云中客', 'icon/head1007.png', 'icon/headbox30002.png'])
  // 123456 is shortened to tens of thousands with one decimal, 99 is not, and the power is written
  // out in full.
  expect([labM0.text, labM1.text, labCP.text]).toEqual(['12.3万', '99', '123456789'])
  // a level that the table doesn't know leaves the bar as it was; the last one has nothing more to reach
  const cases: [level: number, exp: number, bar: number][] = [
    [7, 50, 0.25],
    [300, 9, 0.25],
    [100, 9, 1],
  ]
  // The order matters: 50 of 200 gives 0.25, and level 300 must then leave exactly this value
  // while its number still appears.
  for (const [level, exp, bar] of cases) expect(after({ [MasterMsg.LEVEL_EXP_REC]: { level, exp } })).toEqual([`${level}`, bar])
})

test('hero experience takes the place of the ingots beside a hero, but not in the shop', () => {
  const man = new TopBarMan()
  man.openUI()
  const after = (name: 'openUI' | 'closeUI', uiName: string) => {
    LogicModule.sendCmd(name, { uiName })
    return [man.uiView.heroExpBox.visible, man.uiView.m1Box.visible]
  }
  // With both screens open the shop wins. Closing the bag changes nothing, closing the shop leaves
  // only the hero and brings the experience, and closing the hero brings back the ingots.
  expect([
    after('openUI', 'Shop'),
    after('openUI', 'HeroDetail'),
    after('closeUI', 'Bag'),
    after('closeUI', 'Shop'),
    after('closeUI', 'HeroDetail'),
  ]).toEqual([
    [false, true],
    [false, true],
    [false, true],
    [true, false],
    [false, true],
  ])
})

test('the bar stands below a notch, and its backdrop covers that', () => {
  const below = (notchHeight: number) => {
    ScreenAdapter.notchHeight = notchHeight
    Screens.leaveOut(notchHeight)
    // A new bar for each height, because the notch is read only while the view is set up.
    const man = new TopBarMan()
    man.openUI()
    const { imgNotch } = man.uiView
    return [man.uiView.localToStage(0, 0).y, imgNotch.height, imgNotch.localToStage(0, 0).y <= 0]
  }
  // The backdrop is 100 high and has to reach 4 below the notch: 96 just fits, while 120 stretches
  // it to 124.
  expect([below(0), below(96), below(120)]).toEqual([
    [0, 100, true],
    [96, 100, true],
    [120, 124, true],
  ])
  // The notch height is shared by all screens, so it goes back to zero.
  ScreenAdapter.notchHeight = 0
  Screens.leaveOut(0)
})
