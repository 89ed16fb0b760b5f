import { DESIGN_WIDTH, Image, Label, type Sprite } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { CampType } from '../../frame/util/CampType'
import type { BattleStory } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { towers } from './fightTitle'
import type { BattlePlay } from './script/BattlePlay'

/** How a feature's fights look, its replays too. */
export interface FightLook {
  owns: (funcId: number) => boolean
  /** The address of the ground, when that depends on what is fought for. */
  ground?: (story: BattleStory) => string
  /** Names the other side, unless it answers nothing. */
  foeName?: (story: BattleStory) => string
}
/** Those of all features; `FightOwner` adds them. */
export const fightLooks: FightLook[] = []
/** Where all trials of the wilderness take place. */
const WILDERNESS = 'common/battle_bg2.jpg'

/** Fights that a player may leave before their end. */
const skippable: number[] = [FuncId.ARENA, FuncId.EXPEDITION, FuncId.TOTEM_FB, FuncId.ZONE_BOSS, FuncId.SKYBATTLE, FuncId.MAZE]
/** From the middle of a button to that of the next one. */
const BUTTON_GAP = 240
/** Fights in which only the damage counts. */
const counted: number[] = [FuncId.GUILD_BOSS, FuncId.ZONE_BOSS]

/** What stands around a fight: ground, music, both sides, and what is written over the scene. */
export class BattleInfo {
  /** Own signs over the scene, where other features put theirs too. */
  private signs: Sprite[] = []
  private txtDamage?: Label
  /** The boss's health when the showing began. */
  private bossHp = 0

  constructor(private readonly ui: ScreenView<'Battle'>) {}

  setBattleInfo(play: BattlePlay, funcId: number, isVideo: boolean): void {
    const { ui } = this,
      { story } = play.origin,
      isStory = funcId === FuncId.PREFACE_BATTLE,
      fought = funcId === FuncId.VIDEO && story ? story.funcId : funcId
    ui.boxInfo.visible = !isStory
    ui.btnVideoClose.visible = !isStory && isVideo
    if (isStory) return
    // the same music goes on from one fight to the next
    SoundMan.playBGM(funcId === FuncId.ARENA ? 'pvp' : 'pve')
    ui.imgBg.skin = groundOf(fought, story)
    showName(ui.labNameA, play.getTeamName('a'))
    showName(ui.labNameB, getTeamBName(play, fought))
    ui.imgFormA.skin = play.getTeamFormSkin('a')
    ui.imgFormB.skin = play.getTeamFormSkin('b')
    CampType.handleMixCamp(ui.btnCampA, play.getTeamCamp('a'))
    CampType.handleMixCamp(ui.btnCampB, play.getTeamCamp('b'))
    // a replay has no result to skip to, but a way out
    ui.btnSkip.visible = !isVideo && skippable.includes(funcId)
    this.placeButtons()
    ui.labRound.text = `第0/${play.roundMax}回合`
    if (towers[funcId] && story) this.showTowerLayer(story.combat, funcId)
  }

  /** Answers 0 where no damage is counted. */
  getBossDamage(): number {
    return Number(this.txtDamage?.text ?? 0)
  }

  initBoss(hpCur: number, funcId: number): void {
    if (!counted.includes(funcId)) return
    this.bossHp = hpCur
    if (this.txtDamage) return
    const plate = this.addSign(new Image(ResMan.getUrl(ResType.IMAGE, 'Guild/hurt.png'))).pos(255, 300)
    this.txtDamage = plate.addChild(new Label('0'))
    this.txtDamage.apply({ x: 130, y: 2, fontSize: 28, color: '#fffaeb', stroke: 4, bold: true })
  }

  updateBoss(hpCur: number): void {
    if (this.txtDamage) this.txtDamage.text = Math.round(this.bossHp - hpCur)
  }

  /** Takes everything off the scene, also what other features have put there. */
  clean(): void {
    for (const sign of this.signs) sign.dispose()
    this.signs = []
    this.txtDamage = undefined
    this.ui.boxSlot.removeChildren()
  }

  /** In the middle, with even gaps. */
  private placeButtons() {
    const { btnPalyRate, btnBuff, btnSkip } = this.ui,
      row = [btnPalyRate, btnBuff, btnSkip].filter(button => button.visible)
    for (const [i, button] of row.entries()) button.x = DESIGN_WIDTH / 2 + (i - (row.length - 1) / 2) * BUTTON_GAP
  }

  private showTowerLayer(floor: number, funcId: number) {
    const look = { fontSize: 26, color: '#ffe6b8', stroke: 4, strokeColor: '#160500', bold: true, centerX: 0, y: 120 }
    this.addSign(new Label(`${towers[funcId]}${floor}层`)).apply(look)
  }

  private addSign<T extends Sprite>(sign: T): T {
    this.signs.push(sign)
    return this.ui.boxSlot.addChild(sign)
  }
}

/** Long names get smaller letters: the formation stands beside them. */
function showName(label: Label, name: string) {
  label.text = name
  label.fontSize = name.length > 5 ? 22 : 26
}

export function stopBattleMusic(): void {
  SoundMan.stopBGM('pve')
  SoundMan.stopBGM('pvp')
}

/** The address of the ground's picture, empty where nobody has named one. */
function groundOf(funcId: number, story: BattleStory | undefined): string {
  const { ground } = lookOf(funcId)
  if (story && ground) return ground(story)
  if (TplMan.getTplInfo(TplName.RECK_LESS_TASK_BASE, null, { funId: funcId })?.length) return WILDERNESS
  const row = TplMan.getTplInfo(TplName.BATTLE_BG, funcId)
  return row ? `common/${row.pic}.jpg` : ''
}

const lookOf = (funcId: number): Partial<FightLook> => fightLooks.find(look => look.owns(funcId)) ?? {}

/** In the towers of the camps whoever guards the floor names the other side. */
function getTeamBName(play: BattlePlay, funcId: number): string {
  const { story, b } = play.origin,
    own = story && lookOf(funcId).foeName?.(story)
  if (own) return own
  if (!towers[funcId] || funcId === FuncId.TOWER) return play.getTeamName('b')
  return TplMan.getTplInfo(TplName.HERO, b.hs[0].tid)?.name ?? play.getTeamName('b')
}
