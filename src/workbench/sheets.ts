/** What bare layouts show: the sample sheets, which no manager drives, and a story that would go on by itself. */
import { Label, Sprite } from '../engine'
import type { ScreenView } from '../frame/BaseMan'
import { ColorDef } from '../frame/def/ColorDef'
import { ListEffectType } from '../frame/def/ListEffectType'
import { type Attr, AttrType } from '../frame/util/AttrType'
import { CdTimer } from '../frame/util/CdTimer'
import { ItemUtil } from '../frame/util/ItemUtil'
import { StrUtil } from '../frame/util/StrUtil'
import { TimeUtil } from '../frame/util/TimeUtil'
import { EffectUtil } from '../play/common/EffectUtil'
import type { ExpandList } from '../play/common/ExpandList'
import { MoneyCellData } from '../play/common/cell/MoneyCellData'
import { GridFactory } from '../play/common/grid/GridFactory'
import { ProgCirBox } from '../play/common/item/ProgCirBox'
import { ProgBarBox } from '../play/common/ProgBarBox'
import { IconImage } from '../play/common/IconImage'
import { PlayTimesUtil } from '../play/common/PlayTimesUtil'
import { PulseAni } from '../play/common/PulseAni'
import { StarUtil } from '../play/common/StarUtil'
import { UIRole } from '../play/common/UIRole'
import { PlayerHead } from '../play/friend/PlayerHead'
import type { Profile } from '../protocol'
import { FuncId } from '../protocol/FuncId'
import type { CustomProgBar } from '../uiScript/CustomProgBar'
import { pieces, playerOf } from './pieces/fill'

/** Every kind of item, plain and rare. */
const ITEMS = [
  '0:0:125000#0:1:200#3:100022:5#3:100053:1#4:301001:15#1:100105:1',
  '1:100108:1#1:100114:1#1:51:1#2:1001:5#2:1020:1#5:1:1',
  '5:25:1#6:11:1#6:34:1#7:100:1#7:105:1#8:5:30',
].join('#')
/**
 * In milliseconds, so that the durations below can be written as hours, such as 6.5 * HOUR.
 */
const HOUR = TimeUtil.ONEHOURMILLISECONDS

/**
 * openScreen comes here only for a name that has neither a sample nor a manager, and a layout
 * without an entry stays as built. The view is passed with a cast, so a wrong parameter type on a
 * method isn't noticed at the call. A key below would replace one of the same name from pieces.
 */
export const sheets = {
  ...pieces,

  Preface({ bgMask, boxAct1 }: ScreenView<'Preface'>) {
    // Only direct children of boxAct1 are turned on; what is hidden deeper stays hidden.
    for (const part of [bgMask, boxAct1, ...boxAct1.children]) part.visible = true
  },

  yanse({ boxModel, boxStar, listItem }: ScreenView<'yanse'>) {
    UIRole.addUIRole(1001, boxModel, 10).scale(0.75).clickMotionProxy = boxModel
    StarUtil.addStars(8, boxStar, 34)
    listItem.array = ItemUtil.splitStr2Arr('1:100105:1#1:100305:1#1:100405:1#1:100505:1#1:100605:1')
  },

  yanse1({ moneyTip0, moneyTip1, dailyActivePro }: ScreenView<'yanse1'>) {
    moneyTip0.dataSource = MoneyCellData.getStrTypeData('0:1:100')
    moneyTip1.dataSource = MoneyCellData.getStrTypeData('0:1:100000', true)
    dailyActivePro.value = 0.4
  },

  yanse2(ui: ScreenView<'yanse2'>) {
    const attributes = AttrType.splitStr2Arr('3:18652#1:20654#4:8420#2:1286#7:1500#99:1')
    // Copies each item to add a level, whatever its kind, and leaves the split ones as they were.
    ui.listItem.array = ItemUtil.splitStr2Arr(ITEMS).map(item => ({ ...item, level: 60 }))
    showIcons(ui.boxIcons)
    ui.listCost.array = ['0:0:5000', '3:100001:9999', '3:100210:5']
    ui.listAttr.array = attributes
    ui.labCP.text = Math.floor(AttrType.attrArr2CP(attributes))
    // One value beyond its maximum, one close to nothing, and no data at all. boxBars needs three
    // children, as Object.assign throws on a missing one.
    const bars = [ProgBarBox.getProgBarData(120, 100), ProgBarBox.getProgBarData(1, 100), undefined]
    for (const [i, dataSource] of bars.entries()) Object.assign(ui.boxBars.children[i], { dataSource })
    ui.boxRing.dataSource = ProgCirBox.getProgBarData(65, 100)
    ui.listChest.array = [0, 1, 2]
    ui.listCamp.array = [0, 1, 2, 3, 4, 5]
    ui.listCamp.selectedIndex = 2
    ui.labTimes.text = describeValues()
    ui.htmlText.innerHTML = StrUtil.getHtmlExplainTipById(126) + '<br>获得' + StrUtil.getHtmlByItemStr('0:1:100#3:100022:5')
    // A fortieth of an hour is 90 seconds. The label is passed along with show, which writes to it
    // as this.
    CdTimer.start(HOUR / 40, ui.labDown, show)
    // The last argument comes to 1:59:58, two seconds short of a full hour.
    CdTimer.start(10 * HOUR, ui.labUp, show, 2, '[hh]:[mm]:[ss]', 2 * HOUR - 2000)
  },

  yanse3(ui: ScreenView<'yanse3'>) {
    // Members of ColorDef that aren't strings are left out. The cast is needed because the filter
    // doesn't narrow the type of the pairs.
    const colours = Object.entries(ColorDef).filter(([, color]) => typeof color === 'string') as [string, string][]
    ui.listColor.array = colours
    // Writes each name in its own colour. The array must be set first, and every colour needs a
    // cell, or this throws.
    for (const [i, [text, color]] of colours.entries()) ui.listColor.getCell(i)!.getChildByName('lab')!.apply({ text, color })
    // Refuses the third tab and lets the others through.
    ui.tabPage.checkHandler = index => index !== 2
    ui.htmlLong.innerHTML = StrUtil.getHtmlExplainTipById(126).repeat(3)
    // Types run from 1 to 19 and begin again: row 18 has 19, row 19 has 1.
    ui.listLong.array = Array.from({ length: 500 }, (_, i) => ({ type: 1 + (i % 19), value: i + 1 }))
    showExpanding(ui.listExpand)
    showMilestones(ui.progSteps, ui.boxSteps)
    const rewards = ItemUtil.splitStr2Arr('0:1:200#3:100022:5#5:25:1')
    ui.listCenter.array = rewards.slice(1)
    ui.listRight.array = rewards
    // Set up before the array, so the effect is in place when the one reward arrives.
    ui.listEffect.showEffect(ui, () => {}, 15, 3, 5, ListEffectType.SCALE)
    ui.listEffect.array = rewards.slice(0, 1)
    PulseAni.start(ui.listCenter)
    EffectUtil.showEffect('shouhun/shouhundianji', ui.listRight, 160, 42).scale(0.4)
  },

  yanse4(ui: ScreenView<'yanse4'>) {
    const rich = playerOf('云中客', 6, 120),
      poor = playerOf('小满', 2, 1)
    // The numbers only call four cells into being; the heads are put into them by hand below.
    ui.listHead.array = [0, 1, 2, 3]
    const boxes = [0, 1, 2, 3].map(i => ui.listHead.getCell<Sprite>(i)!)
    PlayerHead.addMyPlayerHead(boxes[0])
    PlayerHead.addPlayerHead(rich, boxes[1])
    PlayerHead.addPlayerHead(poor, boxes[2])
    // A player whose profile is empty, to show what a head looks like without name, icon or frame.
    PlayerHead.addPlayerHead({ profile: {} as Profile }, boxes[3])
    ui.rankTop.dataSource = [{ owner: rich }, { owner: poor }]
    ui.listSkill.array = [{ tid: 112 }, { tid: 613, enabled: false }, { tid: 231 }, { tid: 0 }]
    ui.listSkill3.array = [{ tid: 113 }, { tid: 722 }]
    // Entries may be bare ids or objects with a tid, and 0 is among them.
    ui.listLabel.array = [111, 122, { tid: 133 }, 0]
    for (const i of [0, 1, 2, 3]) {
      const icon = ui.boxBuff
        .addChild(new IconImage())
        .size(40, 40)
        .pos(i * 60, 0)
      // Gives buff1, buff7, buff13 and buff19.
      icon.iconId = `buff${i * 6 + 1}`
    }
    const showPrice = () => {
      // The price is looked up by the number of times before this one: for the third time, 2 is
      // passed. Where no price comes back, the label says so.
      const price = PlayTimesUtil.getTimesTplCostObj(FuncId.SKYBATTLE, ui.numChoose.nowNum - 1)
      ui.labPrice.text = price ? `第${ui.numChoose.nowNum}次：${price.num}元宝` : '没有价格'
    }
    ui.numChoose.dataSource = { nowNum: 3, maxNum: 6, caller: ui, callBack: showPrice }
    ui.subAdd.dataSource = { nowNum: 3, maxNum: 10, caller: ui, callBack: () => (ui.labCount.text = ui.subAdd.nowNum) }
  },
}

/**
 * Has to be a function with its own this, the label given to CdTimer. The two unused parameters
 * keep the text in third place.
 */
function show(this: Label, _ms: number, _isEnd: boolean, text: string) {
  this.text = text
}

/** A tap makes a row higher, and the one before low again. */
function showExpanding(rows: ExpandList<Attr & { size: number }>) {
  rows.array = Array.from({ length: 9 }, (_, i) => ({ type: 1 + i, value: i, size: 44 }))
  rows.clickHandler = (_, index) => {
    // Tapping a row of 44 makes it 100 and sets the others to 44; tapping it again finds 100 and
    // brings it back to 44. So at most one row is high.
    for (const [i, row] of rows.array!.entries()) row.size = i === index && row.size === 44 ? 100 : 44
    // The sizes were changed inside the same array, so the list has to be told to lay its rows out
    // anew.
    rows.refreshExpand()
  }
}

/** Stretches between milestones are filled each at a speed of its own. */
function showMilestones(bar: CustomProgBar, box: Sprite) {
  // The first 10 take 100 of width, the next 40 take 200, and the last 150 take 190.
  bar.data = [
    { num: 10, x: 100 },
    { num: 50, x: 300 },
    { num: 200, x: 490 },
  ]
  // Equals the second milestone, which stands at 300.
  bar.value = 50
  // x may be absent in the type, hence the default. The anchor centres each number on its mark.
  for (const { num, x = 0 } of bar.data) box.addChild(new Label(num)).apply({ x, fontSize: 20, color: ColorDef.NORMAL_BASE, anchorX: 0.5 })
}

/** What else icons can be: grey, without a frame, small, and those of skills, artifacts and totems. */
function showIcons(box: Sprite) {
  // Each call adds a new holder; 88 wide at steps of 96, they stand 8 apart.
  const place = (i: number) =>
      box
        .addChild(new Sprite())
        .size(88, 88)
        .pos(i * 96, 0),
    [prop] = ItemUtil.splitStr2Arr('3:100022:5')
  GridFactory.addItemGrid(prop, place(0)).gray = true
  GridFactory.addItemGrid(prop, place(1)).hideBg()
  GridFactory.addWealthGridByInfo(prop, place(2))
  GridFactory.addSkillGrid({ tid: 112 }, place(3)).showLevel = true
  GridFactory.addSkillGrid({ tid: 613 }, place(4))
  GridFactory.addArtifactGrid({ tid: 1 }, place(5))
  GridFactory.addTotemGrid({ tid: 2, grade: 3 }, place(6)).showLevel = true
}

function describeValues(): string {
  // Lengths that pass a day are among them: 77 hours are 3 days and 5 hours, 50 are 2 days and 2.
  const durations = [TimeUtil.getCdTimeStrByMs(6.5 * HOUR), TimeUtil.getDayHourStr(77 * HOUR), StrUtil.time2Str1(50 * HOUR)],
    amounts = [99999, 123456, 123456789].map(StrUtil.num2Str)
  return [durations.join('  '), amounts.join('  '), `第${StrUtil.num2Chinese(12)}轮`].join('\n')
}
