/*
 * Builds the tip for one soul: type and level at the head, then attributes, skill and random
 * attributes, a row of handles and a remark on feeding. The parts below the head carry no y, so
 * their places depend on which of them show and how high they are.
 */
import { attributeLines, blueButton, handles, ink, section, skillLine, tip, tipPaper, words } from '../pieces'
import { list, box } from '../../engine'

/**
 * The shared left edge and width of the parts.
 */
const part = { x: 24, width: 546 }

/**
 * boxAttrMax is 261 wide at x 12, half of the 522 of listAttr, so it lines up with that list's
 * first column. listRandomAttr and labRandomDesc begin at nearly the same height and would overlap
 * if both had content.
 */
export const DestinyTipsUI = tip([
  words('', { var: 'labType', x: 164, y: 80, color: ink.light }),
  words('', { var: 'labLevel', x: 164, y: 112, color: ink.light }),
  tipPaper,
  section('基础属性', { ...part, var: 'boxType1' }, [attributeLines({ var: 'listAttr', x: 12, y: 46, width: 522, repeatX: 2 })]),
  box({ ...part, var: 'boxMax', height: 38 }, [
    box({ var: 'boxAttrMax', x: 12, width: 261, height: 38, runtime: 'play/common/AttrCell' }, [
      words('', { name: 'labType', x: 46, height: 38, valign: 'middle', fontSize: 22 }),
      words('', { name: 'labValue', x: 142, height: 38, valign: 'middle' }),
    ]),
    words('', { var: 'labAttrMaxTip', x: 290, height: 38, valign: 'middle', fontSize: 22 }),
  ]),
  section('兽魂技能', { ...part, var: 'boxType2' }, [skillLine({ var: 'boxSkill', y: 42, width: 546 })]),
  section('随机属性', { ...part, var: 'boxRandomAttr' }, [
    blueButton('属性类型', { var: 'btnPreview', x: 478, y: 20, width: 128, height: 46, labelSize: 20 }),
    list(
      { var: 'listRandomAttr', x: 12, y: 48, repeatX: 2 },
      box({ width: 261, height: 34, runtime: 'play/mingGe/MGRandomAttrCell' }, [
        words('', { name: 'labAttr', x: 10, fontSize: 22, color: ink.dark }),
      ]),
    ),
    words('', { var: 'labRandomDesc', y: 50, width: 546, align: 'center', fontSize: 22 }),
  ]),
  handles('boxHandle', { btnRandomAttr: '洗炼', btnLevelUp: '吞噬', btnOff: '卸下', btnOn: '穿戴', btnReplace: '替换' }, 'btnLevelUp'),
  words('注:兽魂作为吞噬材料可提供一定经验', { ...part, var: 'labTip', height: 30, align: 'center', fontSize: 20 }),
])
