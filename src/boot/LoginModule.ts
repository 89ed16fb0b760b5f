import { loader, registerClass } from '../engine'
import { GameCmd } from '../frame/GameCmd'
import { LoginAlert } from '../frame/LoginAlert'
import { LogicModule } from '../frame/LogicModule'
import { ScreenAdapter } from '../frame/ScreenAdapter'
import { Screens } from '../frame/Screens'
import * as cells from '../play/login/cells'
import { LoadingMan } from '../play/login/LoadingMan'
import { LoginMan } from '../play/login/LoginMan'
import { Managers } from '../play/Managers'
import { NoticeMan } from '../play/notice/NoticeMan'
import { ui } from '../ui'
import * as login from '../ui/login'
import { NoticeUI } from '../ui/notice/NoticeUI'
import * as behaviours from '../uiScript'

/** Ms for the login's pictures, before the rest of the script is fetched in any case. */
const PATIENCE = 5000

/**
 * The login, which a small first part of the script can show. Everything else, below `PlayModule`, comes while the player logs in:
 * what is imported here makes him wait, however many features there are.
 */
export const LoginModule = {
  /** Makes its layouts known, and the classes that they and the alert name. */
  register(): void {
    Object.assign(ui, login, { NoticeUI })
    for (const [path, type] of Object.entries({ ...behaviours, ...cells })) registerClass(path, type)
  },

  init(): void {
    const first = { loginMan: new LoginMan(), loadingMan: new LoadingMan(), noticeMan: new NoticeMan() }
    Object.assign(Managers, first)
    const play = async () => {
      const { PlayModule } = await import('./PlayModule')
      return PlayModule.getIns(first)
    }
    ScreenAdapter.initNotch(() => {
      Screens.leaveOut(ScreenAdapter.notchHeight)
      LogicModule.regCmd(GameCmd.PRE_LOAD, null, () => {
        Managers.loadingMan.beginProg()
        Managers.loadingMan.updateProg('载入基础素材中...', 1 / 5)
        play().then(
          module => module.load(),
          () => LoginAlert.show('基础资源载入发生错误，点击确定重新尝试'),
        )
      })
      LogicModule.exeCmd(GameCmd.LOGIN)
      loader.whenCalm(PATIENCE, () => play().catch(() => {}))
    })
  },
}
