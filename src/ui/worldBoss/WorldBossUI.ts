/*
 * Builds the popup of the world boss from top to bottom: a clipped scene with the boss, its name
 * and the player's money, then the rewards of the next stage, the attempts left and the button to
 * fight. Texts such as 9999 stand in the layout until code sets them.
 */
import { box, image } from '../../engine'
import { attempts, closeButton, goldButton, ink, pictureButton, popup, rewards, scrollTitle, timeLeft, title, ways, words } from '../pieces'

/**
 * The scene's picture starts at -28, -420 and is cut off by the clipping box. The model box
 * shrinks to 168 by about 375, so from y 46 it ends near 421, just above the dark strip at 436
 * that carries money and name.
 */
export const WorldBossUI = popup('', { width: 741, height: 940 }, [
  scrollTitle('世界BOSS', 'labTitle'),
  box({ x: 24, y: 64, width: 693, height: 496, clip: true }, [
    image({ skin: 'common/battle_bg6.jpg', x: -28, y: -420 }),
    // beasts are larger than heroes
    box({ var: 'boxModel', x: 262, y: 46, width: 300, height: 670, scaleX: 0.56, scaleY: 0.56 }),
    image({ skin: 'img/baseUI/black.png', y: 436, width: 693, height: 60, alpha: 0.5 }),
    box({ var: 'moneyBox', x: 20, y: 444, width: 200, height: 44, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
      box({ name: 'moneyType', width: 44, height: 44 }),
      words('9999', { name: 'moneyValue', x: 52, height: 44, valign: 'middle', fontSize: 28, color: ink.light }),
    ]),
    pictureButton('img/WorldBoss/exchange.png', { var: 'btnGet', x: 240, y: 466 }),
    title('', { var: 'bossName', x: 420, y: 438, width: 250, height: 56, fontSize: 38 }),
  ]),
  timeLeft('cdTimeLab', '活动时间：', { x: 36, y: 78 }),
  ways({ btnTips: 'rules', btnRwd: 'rewards' }, { x: 626, y: 70 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 574, width: 681, height: 180 }),
  words('下一关奖励', { var: 'labNext', y: 584, width: 741, align: 'center', fontSize: 26, color: ink.accent }),
  rewards('rwdList', { x: 70, y: 622, width: 601 }),
  attempts('freeTimes', '挑战次数：', { x: 250, y: 762 }, 'btnAdd'),
  goldButton('挑战', { var: 'btnFight', x: 370, y: 856, width: 230 }),
  closeButton(),
])
