import { build, device, Label, loader } from '../engine'
import { goldButton, ink, popup, words } from '../ui/pieces'
import { GlobalConfig } from './GlobalConfig'
import { makeCover, Screens } from './Screens'

const panel = popup('提示', { width: 620, height: 380 }, [
  words('', {
    name: 'labText',
    x: 60,
    y: 90,
    width: 500,
    height: 160,
    fontSize: 28,
    color: ink.dark,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  }),
  goldButton('确定', { name: 'btnSure', x: 310, y: 302 }),
])

/** The blocking alert of the start and the login. Its one button starts the client again, which is the way on after each of them. */
export const LoginAlert = {
  show(text: string): void {
    Screens.alerts.removeChildren()
    const box = Screens.alerts.addChild(makeCover()).addChild(build({ ...panel, type: 'Box' }))
    box.getChildByName('labText')!.apply({ text })
    // without the atlas map there is no paper to read it on
    if (!loader.picture('img/baseUI/paper.png')) box.addChildAt(new Label().apply({ width: 620, height: 380, bgColor: '#f3e4c1' }), 0)
    box.getChildByName('btnSure')!.on('click', GlobalConfig, () => {
      if (device.isOffline) box.getChildByName('labText')!.apply({ text: '没有网络，连上后将自动重新开始' })
      GlobalConfig.reload()
    })
  },
}
