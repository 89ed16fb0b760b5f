import type { Sprite } from '../../engine'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Equip } from '../../frame/util/EquipParser'
import { ForgeMsg, ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import type { ProgBar } from '../../uiScript/ProgBar'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { ForgeData } from './ForgeData'
import type { ForgeMan } from './ForgeMan'
import { ForgeParts } from './ForgeParts'
import { JLDZMaterialMan } from './JLDZMaterialMan'

const RULES = 203
const SLOTS = [0, 1, 2]

/** Three refined pieces, which the player chooses, become one of the next tier. */
export class ForgeRefinePage {
  private parts: ForgeParts
  /** The stacks that the materials come from, by slot. */
  private materials: (string | undefined)[] = []
  readonly taps = {
    imgJL0: () => this.choose(0),
    imgJL1: () => this.choose(1),
    imgJL2: () => this.choose(2),
    btnJLHC: () => this.forge(),
    btnJLTips: () => ExplainTipsMan.showById(RULES),
  }

  constructor(private readonly man: ForgeMan) {
    const { jlzbTab, jlzbList, dotJL1, dotJL2, dotJL3, dotJL4 } = man.uiView
    this.parts = new ForgeParts(jlzbTab, jlzbList, [dotJL1, dotJL2, dotJL3, dotJL4], 1, () => this.clear())
  }

  open(): void {
    this.parts.open()
  }

  /** Empties the slots: what was in them is used up, or something else is to be made. */
  clear(): void {
    this.materials = []
    Screens.drawLater(this.man)
  }

  draw(): void {
    const { imgJL0, imgJL1, imgJL2, imgJL, imgJLLine0, imgJLLine1, imgJLLine2, jlRate1, boxJLCost } = this.man.uiView,
      { product } = this.parts,
      // what has left the bag meanwhile
      pieces = SLOTS.map(slot => this.pieceIn(slot)),
      filled = pieces.filter(piece => piece !== undefined)
    this.parts.draw()
    if (!product) return
    for (const [i, box] of [imgJL0, imgJL1, imgJL2].entries()) show(box, pieces[i] && { ...pieces[i], num: 1 }, 1)
    for (const [i, line] of [imgJLLine0, imgJLLine1, imgJLLine2].entries()) line.visible = !!pieces[i]
    const icon = show(imgJL, { type: ItemType.EQUIP, tid: product.id }, filled.length / SLOTS.length)
    if (icon) icon.gray = filled.length < SLOTS.length
    const rate = TplMan.getTplInfo(TplName.EQUIP_JLDZ_CM_RATE, filled.filter(({ campMark }) => campMark).length)?.rate
    jlRate1.text = `${rate}%`
    boxJLCost.dataSource = `0:0:${product.makeM0}`
  }

  private pieceIn(slot: number): Equip | undefined {
    const idHex = this.materials[slot],
      stack = this.candidates.find(({ _idHex }) => _idHex === idHex),
      before = this.materials.slice(0, slot).filter(other => other === idHex).length
    return stack && stack.num > before ? stack : undefined
  }

  /** The stacks that materials may come from. */
  private get candidates(): Equip[] {
    const source = this.parts.product && ForgeData.getSource(this.parts.product)
    return this.man.equipOf(source?.id ?? 0)
  }

  /** Each slot takes one piece; a stack fills as many as it has. */
  private choose(slot: number) {
    const others = this.materials.filter((_, i) => i !== slot),
      free = this.candidates.filter(({ _idHex, num }) => num > others.filter(idHex => idHex === _idHex).length)
    JLDZMaterialMan.getIns().show(free, this.materials[slot], idHex => {
      this.materials[slot] = idHex
      Screens.drawLater(this.man)
    })
  }

  private forge() {
    const equipIdHexList = SLOTS.flatMap(slot => this.pieceIn(slot)?._idHex ?? []),
      { product } = this.parts
    if (equipIdHexList.length < SLOTS.length) Managers.noticeMan.showNotice('请放入三件材料')
    else this.man.sendAlone(ForgeMsg.REFINE_EQUIP_FORGE_REQ, { tid: product!.id, equipIdHexList })
  }
}

/** Shows a piece in a slot, and how far the plus sign is filled that waits there. */
function show(slot: Sprite, piece: Parameters<typeof GridFactory.addItemGrid>[0] | undefined, share: number) {
  const box = slot.getChildByName('boxCtn')!,
    pro = slot.getChildByName<ProgBar>('pro')!
  pro.apply({ value: share, visible: !piece || share < 1 })
  if (piece) return GridFactory.addItemGrid(piece, box)
  GridFactory.removeGrid(box)
}
