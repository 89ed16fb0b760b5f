import { box, image } from '../../engine'
import { blueButton, goldButton, ink, needBar, pictureButton, words } from '../pieces'
import { amount, mode, parts } from './pieces'

/** Three pieces become a better one. */
export const equipMode = mode(
  'zbBox',
  [
    pictureButton('img/baseUI/tab_record.png', { var: 'zbBtnRecord', x: 690, y: 70 }),
    image({ skin: 'img/grid/empty.png', x: 165, y: 130 }),
    image({ skin: 'img/grid/empty.png', x: 465, y: 130 }),
    box({ var: 'zbGridCell0', x: 165, y: 130, width: 120, height: 120 }),
    image({ skin: 'img/baseUI/arrow_3.png', x: 323, y: 157 }),
    box({ var: 'zbGridCell1', x: 465, y: 130, width: 120, height: 120 }),
    needBar(140, { var: 'zbProgBar', x: 155, y: 266 }),
    box({ var: 'zbNumChoose', x: 425, y: 256, width: 200, height: 52, runtime: 'play/forge/SubAndAddNum' }, [
      pictureButton('img/baseUI/strip_2.png', { name: 'btnSub', x: 26, y: 26 }),
      image({ skin: 'img/baseUI/bg_time1.png', x: 54, y: 5, width: 92, height: 42 }),
      words('', { name: 'numLab', x: 54, width: 92, height: 52, align: 'center', valign: 'middle', fontSize: 28, color: ink.light }),
      pictureButton('img/baseUI/strip_1.png', { name: 'btnAdd', x: 174, y: 26 }),
    ]),
    amount('zbMoneyIcon', 'zbMoneyNum', { x: 265, y: 350 }),
    blueButton('一键合成', { var: 'zbBtnOneKey', x: 240, y: 456 }),
    goldButton('合成', { var: 'zbBtnForge', x: 510, y: 456 }),
  ],
  parts('zbTabType', 'zbList', ['zbWuQiRed', 'zbYiFuRed', 'zbTouKuiRed', 'zbXieZiRed']),
)
