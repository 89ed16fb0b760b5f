import { Image, Label, Sprite } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { AttrType } from '../../../frame/util/AttrType'
import { AttrChangeReason, BattleResultType } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import type { BattleBuff } from '../script/BattleBuff'
import type { BattleHero } from '../script/BattleHero'
import type { BattleResult, ResultOf } from '../script/BattleResult'
import { RoleMotion } from '../script/RoleMotion'
import { skinnedSkill } from '../script/skinnedSkill'
import { playLater } from '../staging/skillSounds'
import { readPoint } from '../staging/slots'
import { BattleBuffIcon } from './BattleBuffIcon'
import { battleClock } from './BattleClock'
import { BattleHpBar } from './BattleHpBar'
import { BattleRoleModel } from './BattleRoleModel'
import { BattleTween } from './BattleTween'
import { ChatBubble } from './ChatBubble'
import { EffectAnim } from './EffectAnim'
import { FlyWordMark } from './FlyWordMark'
import { FlyWordNumber } from './FlyWordNumber'
import { FlyWordQueue } from './FlyWordQueue'
import { starEffects } from './starEffects'

/** Ms for which dying and coming back hold up what else happens to a hero. */
const LIFE_CHANGE = 1000
/** How the dead vanish after a moment: to this opacity within so many ms. */
const BLINK_DELAY = 300,
  BLINK = [
    [0, 80],
    [1, 80],
    [0, 80],
    [1, 80],
    [0, 200],
  ] as const
/** How far a blow throws a hero back, and the ms of each way. */
const REEL = { x: 25, ms: 130 }
/** Kinds of buffs that take blows: one without a number, one that tells what it took. */
const SHIELD_MARK = 32,
  SHIELD_NUMBER = 33
const MOST_ICONS = 3
/** Where the bar of health stands; the other signs keep to it. */
const BAR = { x: -36, y: -180 }

/**
 * A hero on the battlefield, with the feet at the origin: the figure, and over it what is to be known of the hero.
 * Event: "stopped" with the name of a motion that has ended.
 */
export class BattleActor extends Sprite {
  static get playRate(): number {
    return battleClock.playRate
  }
  static set playRate(rate: number) {
    battleClock.playRate = rate
  }
  static pauseAll = BattleTween.pauseAll
  static resumeAll = BattleTween.resumeAll

  data!: BattleHero
  /** Where the hero belongs; skills lead away from there. */
  originX = 0
  originY = 0
  /** While either holds, further results have to wait. */
  resurrecting = false
  deading = false

  /** Turns with the hero; what it holds besides the figure lies behind or before it. */
  private modelCtn = this.addChild(new Sprite())
  private model = new BattleRoleModel()
  /** Never mirrored. */
  private infoCtn = this.addChild(new Sprite())
  private hpBar = new BattleHpBar()
  private chatBox?: ChatBubble
  private _modelScaleX = 0
  /** The opacity of the whole figure. Words that rise from an invisible hero are still seen. */
  private alphaProxy = fadeOf(this.modelCtn, this.infoCtn)

  /** The hero's buffs by template. */
  private buffDic: Record<number, BattleBuff[]> = {}
  private buffGridDic: Record<number, BattleBuffIcon> = {}
  /** By the text in which a row names its effect: buffs with the same one share it. */
  private buffEffectDic: Record<string, EffectAnim> = {}
  /** Counted from 1. */
  private roundNum = 1

  init(hero: BattleHero): void {
    const { skin, tpl, team, level, hpCur, hpMax } = hero
    this.data = hero
    this.modelCtn.addChild(baseImage('shadow.png', -64, -30))
    this.model.changeSkin(skin || tpl.model)
    this.modelCtn.addChild(this.model).on('stopped', this, this.event, ['stopped'])
    const { light, ground } = starEffects(tpl)
    if (light) this.modelCtn.addChild(new EffectAnim(light, true))
    if (ground) this.modelCtn.addChildAt(new EffectAnim(ground, true), 0)
    this.modelScaleX = 0

    // above the heads of giants
    this.infoCtn.y = Math.min(0, -BAR.y - this.model.headHeight)
    this.infoCtn.addChild(this.hpBar).pos(BAR.x, BAR.y)
    this.hpBar.init(team)
    this.hpBar.changeHP(hpCur, hpMax)
    this.infoCtn.addChild(baseImage(`camp_hero${tpl.camp}.png`, BAR.x - 19, BAR.y - 25))
    const txtLevel = new Label(level).apply({ color: '#ffffff', fontSize: 22, stroke: 4, strokeColor: '#000000' })
    this.infoCtn.addChild(txtLevel).pos(BAR.x + 16, BAR.y - 22)
    if (hpCur <= 0) this.alphaProxy.alpha = 0
  }

  /** 1 looks to the right, -1 to the left, 0 towards the other team. */
  get modelScaleX(): number {
    return this._modelScaleX
  }
  set modelScaleX(value: number) {
    this._modelScaleX = value
    this.modelCtn.scaleX = value || (this.data.team === 1 ? 1 : -1)
  }

  /** Of this figure alone, on top of the battle's. */
  get playRate(): number {
    return this.model.playRate
  }
  set playRate(rate: number) {
    this.model.playRate = rate
  }

  pause(): void {
    this.model.pause()
  }

  resume(): void {
    this.model.resume()
  }

  /** The upper edge of all that is shown of the hero: words about it begin to rise there. */
  get wordY(): number {
    return this.y + this.infoCtn.y + BAR.y - 15
  }

  getBuffDic(): Record<number, BattleBuff[]> {
    return this.buffDic
  }

  /** The hero drops onto the field. */
  showAppear(): void {
    Object.assign(this.model, { y: -30, alpha: 0 })
    BattleTween.to(this.model, { y: 0, alpha: 1 }, 300)
    this.addChild(new EffectAnim('UI/lvguang'))
    this.infoCtn.alpha = 0
    BattleTween.to(this.infoCtn, { complete: () => BattleTween.to(this.infoCtn, { alpha: 1 }, 300) }, 200)
  }

  attack(skill: Row<'SKILL'>): void {
    const { skin } = this.data,
      { startSound, startSoundDelay } = skinnedSkill(skill, skin, 'startSound')
    this.model.play(skill.motion)
    for (const name of effectsOf(skill, skin, 'startEffect')) this.showStartEffect(name)
    playLater(startSound, startSoundDelay)
  }

  /** @param skin of who strikes, 0 for none */
  showBeaten(skill: Row<'SKILL'>, skin: number): void {
    const height = skill.beatenY || this.data.tpl.beatenY || 0
    for (const name of effectsOf(skill, skin, 'beatenEffect')) this.showBeatenEffect(name, height)
    if (skill.beatenMotion) this.reel()
  }

  /** Changes the record, then what is seen of it. */
  resultUpdate(result: BattleResult): void {
    const { data } = this
    if (isOf(result, BattleResultType.ATTR_CHANGE)) this.changeAttr(result)
    if (isOf(result, BattleResultType.BUFF_UPDATE)) this.updateBuff(result)
    if (isOf(result, BattleResultType.BUFF_REMOVE)) this.showBuffChange(data.buffRemove(result))
    if (isOf(result, BattleResultType.BUFF_ADD)) {
      data.buffAdd(result)
      this.showBuffChange(result.buff)
    }
    if (isOf(result, BattleResultType.RESURRECT)) {
      data.resurrect(result)
      this.showResurrection()
    }
    if (isOf(result, BattleResultType.DEAD)) {
      data.dead(result)
      this.showDeath()
    }
  }

  /** A round begins. */
  updateBuffRound(roundNum: number): void {
    this.roundNum = roundNum
    this.updateBuffs()
  }

  chat(text: string, ms = 3000): void {
    this.removeBubble()
    const mirrored = this.data.team !== 1,
      bubble = new ChatBubble(text, mirrored)
    this.chatBox = this.parent!.addChild(bubble)
    bubble.pos(mirrored ? this.x + 20 - bubble.width : this.x - 20, this.y - bubble.height - 150)
    BattleTween.to(bubble, { complete: () => this.removeBubble() }, ms)
  }

  removeBubble(): void {
    if (!this.chatBox) return
    BattleTween.clearTarget(this.chatBox)
    this.chatBox.dispose()
    this.chatBox = undefined
  }

  override dispose(): void {
    this.removeBubble()
    for (const target of [this, this.model, this.modelCtn, this.infoCtn, this.hpBar, this.alphaProxy]) BattleTween.clearTarget(target)
    super.dispose()
  }

  /** As the hero looks, before or behind it. */
  private showStartEffect(name: string) {
    const effect = new EffectAnim(name),
      parent = this.parent!
    effect.pos(this.x, this.y).scaleX = this.modelCtn.scaleX
    parent.addChildAt(effect, parent.getChildIndex(this) + (isAbove(name) ? 1 : 0))
  }

  private showBeatenEffect(name: string, height: number) {
    const effect = new EffectAnim(name),
      index = this.modelCtn.getChildIndex(this.model)
    effect.pos(0, -height).scaleX = -1
    this.modelCtn.addChildAt(effect, isAbove(name) ? index + 1 : index - 1)
  }

  private reel() {
    const { modelCtn } = this
    this.model.play(RoleMotion.BEATEN)
    BattleTween.clearTarget(modelCtn)
    const back = () => BattleTween.to(modelCtn, { x: 0 }, REEL.ms)
    BattleTween.to(modelCtn, { x: this.data.team === 1 ? -REEL.x : REEL.x, complete: back }, REEL.ms)
  }

  private changeAttr(result: ResultOf<typeof BattleResultType.ATTR_CHANGE>) {
    this.data.attrChange(result)
    if (result.attrType === AttrType.HP || result.attrType === AttrType.HP_CUR) this.changeHP()
    if (result.reason !== AttrChangeReason.SKILL_RESURRECT) return
    this.data.alive = true
    this.showResurrection()
  }

  private changeHP() {
    this.hpBar.changeHP(this.data.hpCur, this.data.hpMax)
  }

  private showDeath() {
    this.deading = true
    this.changeHP()
    this.holdResults()
    BattleTween.clearTarget(this.alphaProxy)
    BattleTween.to(this.alphaProxy, { complete: () => this.blink() }, BLINK_DELAY)
  }

  private blink(step = 0) {
    if (step === BLINK.length) return
    const [alpha, ms] = BLINK[step]
    BattleTween.to(this.alphaProxy, { alpha, complete: () => this.blink(step + 1) }, ms)
  }

  private showResurrection() {
    this.resurrecting = true
    this.changeHP()
    this.holdResults()
    BattleTween.clearTarget(this.alphaProxy)
    this.alphaProxy.alpha = 1
    this.parent!.addChild(new EffectAnim('301400/301400_s2_tx_1')).pos(this.x, this.y)
  }

  private holdResults() {
    const end = () => {
      this.deading = this.resurrecting = false
      Managers.battleMan.checkLifeChangeEnd(this.data.pid)
    }
    BattleTween.to(this, { complete: end }, LIFE_CHANGE)
  }

  /** After a buff has come or gone. */
  private showBuffChange(buff: BattleBuff | undefined) {
    if (!buff?.tpl?.show) return
    if (buff.tpl.teamEffect) Managers.battleMan.updateTeamBuff(this)
    this.updateBuffs()
  }

  private updateBuff(result: ResultOf<typeof BattleResultType.BUFF_UPDATE>) {
    const { buff } = result
    if (!buff?.tpl?.show) return
    const before = this.data.buffs.find(({ pid }) => pid === buff.pid)?.hp ?? 0
    this.data.buffUpdate(result)
    this.showAbsorbed(buff.tpl.type, before - Math.max(0, buff.hp))
    this.updateBuffs()
  }

  /** What a shield has taken. */
  private showAbsorbed(type: number, loss: number) {
    if (!(loss > 0)) return
    const y = this.y - 210
    const push = (word: Sprite) => FlyWordQueue.push(word, this.parent!, this.data.pid, 1)
    if (type === SHIELD_MARK) push(new FlyWordMark(this.x, y))
    if (type === SHIELD_NUMBER) push(new FlyWordNumber(this.x, y, `X+${Math.floor(loss)}`, 'absorb_num'))
  }

  private updateBuffs() {
    this.buffDic = {}
    for (const buff of this.data.buffs) (this.buffDic[buff.tid] ??= []).push(buff)
    this.updateBuffGrids()
    this.updateBuffEffect()
  }

  /** The signs of the buffs with the lowest templates. */
  private updateBuffGrids() {
    let x = BAR.x,
      count = 0
    const icons = this.buffGridDic
    this.buffGridDic = {}
    // numbers are keys in ascending order
    for (const [tid, buffs] of Object.entries(this.buffDic)) {
      const { tpl } = buffs[0]
      if (!tpl?.show) continue
      const icon = icons[+tid] ?? this.infoCtn.addChild(new BattleBuffIcon(tpl.icon))
      icon.refresh(Math.max(...buffs.map(({ roundRemove }) => roundRemove)), this.roundNum, buffs.length)
      icon.pos(x, BAR.y + 10).visible = count++ < MOST_ICONS
      x += icon.width + 2
      this.buffGridDic[+tid] = icon
      delete icons[+tid]
    }
    for (const icon of Object.values(icons)) icon.dispose()
  }

  private updateBuffEffect() {
    const effects = this.buffEffectDic
    this.buffEffectDic = {}
    for (const { tpl } of this.data.buffs) {
      if (!tpl?.effect || this.buffEffectDic[tpl.effect]) continue
      this.buffEffectDic[tpl.effect] = effects[tpl.effect] ?? this.addState(tpl)
      delete effects[tpl.effect]
    }
    for (const effect of Object.values(effects)) effect.dispose()
  }

  private addState({ effect, effectPos, effectOffset }: Row<'BUFF'>): EffectAnim {
    const [name, layer] = effect.split('#'),
      state = new EffectAnim(`state/state_${name}`, true)
    const mount = readPoint(this.data.tpl.buffEffPos.split('|')[effectPos]),
      offset = readPoint(effectOffset)
    this.modelCtn.addChildAt(state, layer === '2' ? 0 : this.modelCtn.children.length)
    state.pos(mount.x + offset.x, mount.y + offset.y)
    return state
  }
}

const isOf = <T extends BattleResult['type']>(result: BattleResult, type: T): result is ResultOf<T> => result.type === type
/** A skin may show other effects than the skill has, but none where that has none. */
const effectsOf = (skill: Row<'SKILL'>, skin: number, kind: 'startEffect' | 'beatenEffect') =>
  skill[kind].length ? skinnedSkill(skill, skin, kind)[kind] : []
/** Effects whose names end so lie before what they belong to, all others behind it. */
const isAbove = (name: string) => name.endsWith('1')

const baseImage = (name: string, x: number, y: number) => new Image(ResMan.getUrl(ResType.IMAGE_BASEUI, name)).pos(x, y)

/** One opacity for several parts; what can't be seen does not move either. */
const fadeOf = (...parts: Sprite[]) => ({
  get alpha(): number {
    return parts[0].alpha
  },
  set alpha(alpha: number) {
    for (const part of parts) Object.assign(part, { alpha, visible: alpha > 0 })
  },
})
