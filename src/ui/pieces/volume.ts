/** A volume of boss stages that are fought one after another. */
import { box, image, label, type LayoutNode, list, script, view } from '../../engine'
import { closeButton, goldButton, ways } from './buttons'
import { icon } from './rows'
import { ink, outlined, timeLeft, title, words } from './text'

/** How high the paper at the lower edge is. */
const PAPER = 372

/** The page of a volume: the boss of the chosen stage, below it the stages, what the next one pays, and the way into the fight. `VolumePage` fills it. */
export const volume = <const R extends string, const C extends readonly LayoutNode[] = []>(cell: R, child?: C) =>
  view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
    image({ skin: 'common/Sanctuary_bg.png', runtime: 'uiScript/BgScaleImage' }),
    box({ centerX: 0, centerY: -150, width: 750, height: 417 }, [
      // bosses are larger than life: some reach up to the title
      box({ var: 'boxModel', x: 230, width: 290, height: 417, scaleX: 1.15, scaleY: 1.15, anchorX: 0 }),
      image({ skin: 'img/herocut/plate.png', x: 66, y: 60, width: 64, height: 250 }, [
        title('通天教主', { var: 'heroName', x: 18, y: 34, width: 28, height: 200, fontSize: 34, wordWrap: true, leading: -6 }),
      ]),
    ]),
    image({ skin: 'img/baseUI/rise_2.png', centerX: 0, y: 112, width: 300 }),
    title('卷一', { var: 'sanTitleLab', centerX: 0, y: 112, width: 300, height: 66, fontSize: 40 }),
    timeLeft('cdTimeLab', '限时挑战:', { centerX: 0, y: 190 }),
    ways({ btnTips: 'rules', btnVideo: 'videos', btnPreview: 'lineUp' }, { x: 656, y: 210 }),
    image({ skin: 'img/Sanctuary/add.png', centerX: 0, bottom: 138 + PAPER + 8, width: 420 }, [
      label({ var: 'powerLab', x: 206, height: 60, valign: 'middle', fontSize: 34, font: 'Sanctuary_num', runtime: 'uiScript/BMLabel' }),
    ]),
    box({ var: 'curSanDetailBox', x: 6, width: 738, height: PAPER, bottom: 138 }, [
      image({ skin: 'img/baseUI/paper_5.png', width: 738, height: PAPER }),
      list(
        { var: 'heroList', x: 147, y: 24, width: 444, height: 146, repeatY: 1, spaceX: 12, hScrollBarSkin: ' ', selectEnable: true },
        box({ width: 140, height: 140, runtime: cell }, [
          image({ skin: 'img/baseUI/bg3.png', width: 140, height: 140 }),
          box({ name: 'boxCtn', x: 12, y: 12, width: 116, height: 116 }),
          image({ name: 'imgOk', skin: 'img/Sanctuary/get.png', x: 12, y: 34 }),
          image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', width: 140, height: 140 }),
          script('uiScript/ScaleClick'),
        ]),
      ),
      words('下关奖励', { var: 'prizeTitleLab', x: 34, y: 184, fontSize: 26, color: ink.accent }),
      list({ var: 'killPrizeList', x: 30, y: 222, width: 436, height: 104, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ' }, icon(102)),
      goldButton('', { var: 'btnFight', x: 600, y: 284, width: 230, height: 88 }, [
        title('挑战', { var: 'btnFightLab', width: 230, height: 80, fontSize: 42 }),
        box({ var: 'btnFightMoney', width: 230, height: 80 }, [
          image({ skin: 'img/baseUI/yb.png', x: 20, y: 18, width: 48, height: 44 }),
          label({ name: 'labPrice', text: '100解锁', x: 74, width: 146, height: 80, valign: 'middle', fontSize: 32, color: ink.gold }),
        ]),
      ]),
      ...((child ?? []) as C),
    ] as const),
    image(
      { var: 'nextTipImg', skin: 'img/baseUI/tips_1.png', centerX: 0, bottom: 138 + PAPER + 6, width: 640, height: 100, visible: false },
      [
        words('恭喜上仙超越本服99%的玩家，通关本卷，下一卷奖励更加丰富，上仙可提前解锁下一卷！', {
          ...outlined,
          x: 30,
          y: 10,
          width: 580,
          height: 84,
          fontSize: 24,
          wordWrap: true,
          leading: 8,
          align: 'center',
          valign: 'middle',
        }),
      ],
    ),
    closeButton({ x: 706, y: 148 }),
  ] as const)
