/** What the sample sheets of the shared pieces show: a page in its hub, a shop, a ranking, a line-up. */
import type { Image, Label, Sprite } from '../../engine'
import type { ViewOf } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { BaseCell } from '../../play/common/BaseCell'
import { fillChests } from '../../play/common/ChestCell'
import { GridFactory } from '../../play/common/grid/GridFactory'
import type { Quest } from '../../play/common/QuestCell'
import { PlayerHead } from '../../play/friend/PlayerHead'
import type { DayCell } from '../../play/offer/DayCell'
import type { Pack } from '../../play/offer/PackCell'
import type { PlayerSummary } from '../../protocol'
import { papers } from '../../ui/pieces'
import type * as layouts from './layouts'

/**
 * Ties a sheet to its layout by the export's name, so a name that ./layouts doesn't export fails
 * to compile. The import is of types alone and loads nothing at run time.
 */
type View<L extends keyof typeof layouts> = ViewOf<(typeof layouts)[L]>

/**
 * The name doubles as _idHex, so two players of one name share an id, and a single number serves
 * as avatar, icon and frame. The cast hides the fields left out: code that reads another one gets
 * undefined.
 */
export const playerOf = (name: string, id: number, level: number): PlayerSummary =>
  ({ _idHex: name, profile: { name, avatarId: id, headIcon: id, headFrame: id }, level, srv: { code: 's1', index: 1 } }) as PlayerSummary
const players = [playerOf('云中客', 6, 120), playerOf('小满', 2, 64), playerOf('桃花坞主', 3, 88), playerOf('折剑', 4, 71)]

/** A part of a cell or a card, wherever it stands inside. */
function part<T extends Sprite>(node: Sprite, name: string): T {
  // Goes down level by level, so the shallowest node of that name wins over deeper ones. The given
  // node itself is not tested, and the search ends at a level without children.
  for (let nodes = node.children; nodes.length; nodes = nodes.flatMap(n => n.children)) {
    const found = nodes.find(n => n.name === name)
    if (found) return found as T
  }
  // A renamed part stops the sheet here with its name, not later at some property of undefined.
  // The type T is the caller's word and isn't checked.
  throw new Error(`no part ${name}`)
}

/**
 * The count doesn't settle the state: 10 of 10 has state 1, while 1 of 1 has state 2. DayPieces
 * borrows the rewards of the second quest, which holds three items.
 */
const quests: Quest[] = [
  { desc: '武斗场挑战10次', now: 10, of: 10, rewards: '0:1:200#3:100022:5', state: 1 },
  { desc: '武斗场挑战30次', now: 18, of: 30, rewards: '0:1:500#3:100022:10#3:100001:50', state: 0 },
  { desc: '登录游戏', now: 1, of: 1, rewards: '0:0:50000', state: 2 },
]
/**
 * The order matters: PagePieces treats the third as sold out by its index, not by its 5/5 limit,
 * and DayPieces takes the items in turn by i % 3.
 */
const goods: [item: string, price: string, limit: string, discount: string][] = [
  ['3:100022:5', '600', '每日限购1/5', '8折'],
  ['3:100001:50', '120', '每日限购0/5', ''],
  ['0:0:125000', '80', '每日限购5/5', ''],
]

/** One for nothing, one for money, and one that is sold out. */
const packs: Pack[] = [
  { price: 0, purchaseNum: 0 },
  { price: 98, purchaseNum: 0 },
  { price: 6, purchaseNum: 2 },
].map(({ price, purchaseNum }, i) => ({
  tid: i,
  purchaseNum,
  tpl: { id: i, rwd: '3:100022:10#3:100053:1#0:1:980', price, limitNum: 2, payItemId: price, m1Price: 0 },
  press: () => {},
}))

/**
 * Each key is the name of a layout without its UI ending; openScreen builds the layout, puts it on
 * a layer and then calls the method of that name with the view.
 */
export const pieces = {
  HubPieces(view: View<'HubPiecesUI'>) {
    view.listTask.array = quests
    // The chests stand at 25, 50, 75 and 100. The value 60 lies past the first two, which fits
    // their states 2 and 1, while the others keep 0.
    fillChests(
      view.progBar,
      [view.chest0, view.chest1, view.chest2, view.chest3],
      [2, 1, 0, 0].map((state, i) => ({ num: i * 25 + 25, rwd: '0:1:200', state, claim: () => {} })),
      60,
    )
    view.pack.dataSource = packs[1]
  },

  QuestPagePieces({ listCell, btnBuy }: View<'QuestPagePiecesUI'>) {
    listCell.array = quests
    btnBuy.label = '98元购买'
  },

  PackPagePieces({ listCell, labTime }: View<'PackPagePiecesUI'>) {
    listCell.array = packs
    labTime.text = '6天11小时'
  },

  DayPieces({ boxDays, labDay, listRwd }: View<'DayPiecesUI'>) {
    // Seven days share three goods, so the fourth box shows the first item again. Two days are
    // taken and the third is chosen, in step with the label below.
    for (const [i, box] of (boxDays.children as DayCell[]).entries())
      box.dataSource = { rwd: goods[i % 3][0], isTaken: i < 2, isChosen: i === 2, press: () => {} }
    labDay.text = '第3天'
    listRwd.array = ItemUtil.splitStr2Arr(quests[1].rewards)
  },

  PagePieces({ listGoods, noAnythingBox }: View<'PagePiecesUI'>) {
    listGoods.array = goods
    // The list has goods, yet the note for an empty one is turned on, so one sheet shows both.
    noAnythingBox.visible = true
    for (const [i, [text, price, limit, discount]] of goods.entries()) {
      // Cells are there only once the array is set, and all three goods must have one, since a
      // missing cell isn't handled here.
      const card = listGoods.getCell<Sprite>(i)!,
        [item] = ItemUtil.splitStr2Arr(text),
        isGone = i === 2
      GridFactory.addItemGrid(item, part(card, 'propIcon')).gray = isGone
      GridFactory.addWealthGridByInfo({ type: 0, tid: 1, num: 0 }, part(card, 'cellMoneyIcon'))
      part<Label>(card, 'propName').text = item.baseTpl!.name
      part<Label>(card, 'cellMoneyNum').text = price
      // Object.assign gets round the type, as part gives back a plain Sprite that declares no
      // innerHTML.
      Object.assign(part(card, 'propInfo'), { innerHTML: `<span style="color:${isGone ? '#785d41' : '#398f00'}">${limit}</span>` })
      // An empty text hides the badge, which leaves it on the first card alone.
      part(card, 'discount').visible = !!discount
      part<Label>(card, 'label').text = discount
      part(card, 'btnBuy').gray = isGone
      part(card, 'sellout').visible = isGone
      if (isGone) part<Image>(card, 'paper').skin = papers[2]
    }
  },

  RankPieces({ rankTop, rankList, myIndexBox, myPlayerHeadBox, myPlayerName, myPower, boxFight }: View<'RankPiecesUI'>) {
    rankTop.dataSource = players.slice(0, 2).map(owner => ({ owner }))
    rankList.array = players
    for (const [i, player] of players.entries()) {
      const cell = rankList.getCell<Sprite>(i)
      // A row that has no cell is passed over, and the rest of the sheet is still filled.
      if (!cell) continue
      part<BaseCell<number>>(cell, 'indexBox').dataSource = i + 1
      PlayerHead.addPlayerHead(player, part(cell, 'playerHeadBox'))
      part<Label>(cell, 'playerName').text = player.profile.name
      // Falls by 9120 a rank, from 128450 to 101090 for the fourth, so that power agrees with
      // place.
      part<Label>(cell, 'power').text = `${128450 - i * 9120}`
    }
    myIndexBox.dataSource = 25
    PlayerHead.addMyPlayerHead(myPlayerHeadBox)
    myPlayerName.text = GameData.getIns().master.name
    myPower.text = '36120'
    for (const i of [0, 1]) {
      PlayerHead.addPlayerHead(players[i], part(boxFight, `playerHeadBox${i}`))
      part<Label>(boxFight, `playerName${i}`).text = players[i].profile.name
    }
    part(boxFight, 'winTag0').visible = part(boxFight, 'failTag1').visible = true
  },

  LineUpPieces(view: View<'LineUpPiecesUI'>) {
    const heroes = ItemUtil.splitStr2Arr('1:100105:1#1:100305:1#1:100405:1#1:100505:1#1:100605:1#1:100108:1#1:100114:1')
    view.listCamp.array = [0, 1, 2, 3, 4, 5]
    view.listCamp.selectedIndex = 0
    view.listHero.array = heroes
    view.noAnythingBox.visible = false
    view.labCP.text = 116923
    // The first five heroes go to these places in turn, the fifth to imgPos9; the other two appear
    // in the list alone.
    for (const [i, pos] of ([1, 2, 4, 6, 9] as const).entries()) GridFactory.addItemGrid(heroes[i], view[`imgPos${pos}`])
    for (const pos of [3, 7] as const) view[`imgPos${pos}`].skin = 'img/grid/bg_Position.png'
    // Both numbers hold a labNum, so each is sought inside its own imgNum; from btnCamp the first
    // match would be found twice. They read 2 and 1.
    for (const i of [0, 1]) part<Label>(part(view.btnCamp, `imgNum${i}`), 'labNum').text = `${2 - i}`
  },
}
