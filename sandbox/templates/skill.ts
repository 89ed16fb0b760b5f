import type { Sample, Samples } from '../../src/protocol/tables'
import type { Family } from '../art/models'
import { artifactStaging, skillStaging } from './staging'

/**
 * The skills of a family of heroes: plain attack, then name and picture of the active skill and of three passive ones,
 * with the buff that the active skill leaves.
 */
const families: Record<Family, [attack: string, active: string, buff: number, passive: [name: string, icon: number][], icon: number]> = {
  sword: [
    '挥剑',
    '万剑归宗',
    19,
    [
      ['剑心通明', 11],
      ['疾风步', 4],
      ['破甲', 1],
    ],
    5,
  ],
  heavy: [
    '重击',
    '撼地一击',
    18,
    [
      ['铜皮铁骨', 18],
      ['力拔山兮', 11],
      ['不动如山', 13],
    ],
    20,
  ],
  arrow: [
    '射箭',
    '流星箭雨',
    13,
    [
      ['鹰眼', 16],
      ['穿云', 4],
      ['后羿遗风', 24],
    ],
    19,
  ],
  fire: [
    '火球',
    '烈焰焚天',
    16,
    [
      ['炎心', 13],
      ['余烬', 9],
      ['浴火', 16],
    ],
    2,
  ],
  ice: [
    '冰锥',
    '冰封千里',
    15,
    [
      ['寒心', 10],
      ['霜甲', 18],
      ['凝露', 1],
    ],
    12,
  ],
  thunder: [
    '掌心雷',
    '五雷正法',
    20,
    [
      ['雷心', 22],
      ['金身', 18],
      ['佛光', 16],
    ],
    6,
  ],
  wind: [
    '风刃',
    '狂风怒号',
    7,
    [
      ['风心', 4],
      ['御风', 11],
      ['回旋', 24],
    ],
    14,
  ],
  water: [
    '水弹',
    '沧海横流',
    14,
    [
      ['水心', 10],
      ['涟漪', 23],
      ['润物', 7],
    ],
    1,
  ],
  heal: [
    '拂尘',
    '枯木逢春',
    4,
    [
      ['仁心', 24],
      ['春风化雨', 8],
      ['生生不息', 3],
    ],
    7,
  ],
  shield: [
    '掷书',
    '金光护体',
    8,
    [
      ['先知', 16],
      ['铁壁', 21],
      ['反震', 20],
    ],
    18,
  ],
  curse: [
    '毒杖',
    '瘴气弥漫',
    17,
    [
      ['毒心', 9],
      ['噬魂', 21],
      ['诅咒', 10],
    ],
    15,
  ],
  bell: [
    '摇铃',
    '清心咒',
    1,
    [
      ['静心', 10],
      ['镇魂', 21],
      ['梵音', 3],
    ],
    23,
  ],
}
/** What each passive skill adds at its first level, by its place. Speed is a number, all else are shares. */
export const SPEED = 2
const gifts: [attribute: number, what: string, value: number][][] = [
  [
    [1003, '攻击', 1000],
    [1001, '生命', 1200],
  ],
  [
    [SPEED, '速度', 15],
    [7, '暴击率', 500],
  ],
  [
    [14, '伤害', 600],
    [15, '伤害减免', 600],
  ],
]
const red = (text: string | number) => `<c0392b#${text}>`

/** So many buffs help, the first ones; all others harm. */
export const HELPING = 12
/** Buffs by their pictures: name, effect about the figure ("#2" shows it behind), what it does. */
const buffs: [name: string, effect: string, desc: string][] = [
  ['攻击提升', 'up', '攻击力提高'],
  ['防御提升', 'guard', '防御力提高'],
  ['闪避提升', 'up', '更容易闪避攻击'],
  ['持续恢复', 'heal', '每回合恢复生命'],
  ['暴击提升', 'up', '暴击率提高'],
  ['命中提升', 'up', '命中率提高'],
  ['速度提升', 'up', '速度提高'],
  ['护盾', 'shield', '吸收受到的伤害'],
  ['反伤', 'guard', '反弹部分伤害'],
  ['受疗提升', 'heal', '受到的治疗提高'],
  ['斗志', 'up', '伤害提高'],
  ['洞察', 'up', '免疫控制'],
  ['防御降低', 'down', '防御力降低'],
  ['攻击降低', 'down', '攻击力降低'],
  ['冰冻', 'freeze', '无法行动'],
  ['灼烧', 'burn#2', '每回合受到火焰伤害'],
  ['中毒', 'poison', '每回合受到毒素伤害'],
  ['沉默', 'silence', '无法释放技能'],
  ['流血', 'bleed', '每回合损失生命'],
  ['眩晕', 'stun', '无法行动'],
  ['石化', 'stun', '无法行动'],
  ['束缚', 'down', '速度降低'],
  ['受疗降低', 'down', '受到的治疗降低'],
  ['麻痹', 'stun', '有机会无法行动'],
  ['缠绕', 'down', '闪避降低'],
  ['嘲讽', 'taunt', '只能攻击施放者'],
]

/** What a skill adds by itself. */
const giftsAt = (place: number, level: number) =>
  (gifts[place - 2] ?? []).map(([type, what, value]) => [type, what, (value * (level + 1)) / 2] as const)

/** What a skill does, in battles or always. */
function describe(family: Family, place: number, level: number): string {
  const { attackType, beatenMotion } = skillStaging(family, 1),
    buff = families[family][2],
    [name] = buffs[buff - 1],
    added = giftsAt(place, level).map(([type, what, value]) => `${what}提高${red(type === SPEED ? Math.floor(value) : `${value / 100}%`)}`)
  if (added.length) return added.join('，')
  if (!place) return '对敌方单体造成100%伤害'
  if (!beatenMotion) return `治疗我方生命最低的三名英雄，使其获得${name}，还能复活一名阵亡的英雄`
  return `对敌方${attackType ? '三名英雄' : '单体'}造成${red(`${150 + level * 40}%`)}伤害，${buff > HELPING ? '并附加' : '自身获得'}${name}`
}

export const skillId = (family: Family, place: number, level: number) =>
  (Object.keys(families).indexOf(family) + 1) * 100 + place * 10 + level

/** The skills of a hero with so many stars, in the order in which grades open them: with six stars all rise, then one a star. */
export const skillsAt = (family: Family, star: number): number[] =>
  [0, 1, 2, 3, 4].map(place => skillId(family, place, place === 0 || star < 6 ? 1 : star < 6 + place ? 2 : 3))

function skillRow(family: Family, place: number, level: number): Sample<'SKILL'> {
  const [attack, active, buff, passives, icon] = families[family],
    [name, picture] = [[attack, icon] as const, [active, icon] as const, ...passives][place],
    attr = giftsAt(place, level)
      .map(([type, , value]) => `${type}:${value}`)
      .join('#')
  return {
    id: skillId(family, place, level),
    protoId: skillId(family, place, 0),
    name,
    icon: `skill${picture}`,
    level,
    type: Math.min(place, 2),
    desc: describe(family, place, level),
    heroSkill: 1,
    unlockRound: place === 1 ? 2 : 0,
    cdRound: place === 1 ? 3 : 0,
    showBuff: place === 1 ? `${buff}` : '',
    attr,
    cp: place ? level * 200 : 0,
    cpRate: place ? level * 100 : 0,
    ...skillStaging(family, place),
  }
}

/** Passive skills that talents and runes share, one after another from this id on: name, picture, attribute, its value by tier, its share. */
const SHARED_SKILLS = 6000
const tiers = ['初级', '中级', '高级', '超级']
const sharedSkills: [name: string, icon: number, attribute: number, what: string, values: number[]][] = [
  ['敏捷', 4, 2, '速度提高', [5, 10, 18, 30]],
  ['强身', 3, 1001, '生命提高', [300, 600, 1000, 1500]],
  ['蛮力', 11, 1003, '攻击提高', [300, 600, 1000, 1500]],
  ['铁甲', 18, 1004, '防御提高', [400, 800, 1400, 2200]],
  ['闪避', 14, 6, '闪避率提高', [200, 400, 700, 1100]],
  ['精准', 16, 5, '命中率提高', [300, 600, 1000, 1500]],
  ['暴击', 22, 7, '暴击率提高', [200, 400, 700, 1100]],
  ['坚韧', 21, 8, '抗暴率提高', [300, 600, 1000, 1500]],
]
/** Of one of them, by its place and its tier from 1 on. */
export const sharedSkillId = (place: number, tier: number) => SHARED_SKILLS + place * 10 + tier
export const sharedSkillIds = sharedSkills.flatMap((_, place) => tiers.map((_, i) => sharedSkillId(place, i + 1)))

/** A skill that a hero doesn't have of itself, and that only adds something. */
const gift = (own: Pick<Sample<'SKILL'>, 'id' | 'protoId' | 'name' | 'icon' | 'level' | 'desc' | 'attr' | 'cp'>): Sample<'SKILL'> => ({
  ...skillRow('sword', 2, 1),
  heroSkill: 0,
  cpRate: 0,
  ...own,
})

const sharedSkillRows = sharedSkills.flatMap(([name, icon, attribute, what, values], place) =>
  values.map((value, i) =>
    gift({
      id: sharedSkillId(place, i + 1),
      protoId: sharedSkillId(place, 0),
      name: `${tiers[i]}${name}`,
      icon: `skill${icon}`,
      level: i + 1,
      desc: `${what}${attribute === 2 ? value : `${value / 100}%`}`,
      attr: `${attribute}:${value}`,
      cp: (i + 1) * 150,
    }),
  ),
)

/** What fairies and destiny souls share with who wears them: name, picture, what it raises, its attribute and the value of each level. */
type Gift = [name: string, icon: number, what: string, attribute: number, value: number]
const giftRows = (gifts: Gift[], levels: number, cp: number, idOf: (place: number, level: number) => number) =>
  gifts.flatMap(([name, icon, what, attribute, value], place) =>
    Array.from({ length: levels }, (_, i) =>
      gift({
        id: idOf(place, i + 1),
        protoId: idOf(place, 0),
        name,
        icon: `skill${icon}`,
        level: i + 1,
        desc: `${what}提高<c0392b#${(value * (i + 1)) / 100}%>`,
        attr: `${attribute}:${value * (i + 1)}`,
        cp: cp * (i + 1),
      }),
    ),
  )

const fairySkills: Gift[] = [
  ['醉里乾坤', 3, '伤害减免', 15, 400],
  ['钟鸣摄魂', 23, '控制率', 10, 600],
  ['伞影无双', 14, '闪避率', 6, 500],
  ['万剑朝宗', 5, '伤害', 14, 400],
]
/** Of the fairies that belong to heroes, in their order. */
export const fairySkillId = (place: number, level: number) => 7000 + place * 10 + level
export const FAIRY_SKILL_LEVELS = 2

const soulSkills: Gift[] = [
  ['玄武之盾', 18, '伤害减免', 15, 150],
  ['白虎之威', 11, '暴击率', 7, 200],
  ['夔牛之怒', 22, '暴击伤害', 9, 300],
  ['金鼠之敏', 4, '闪避率', 6, 150],
]
/** Of the souls that give skills, in their order. */
export const soulSkillId = (place: number, level: number) => 8000 + place * 10 + level

/** What artifacts do in battles, in their order; they count from this id on. */
const ARTIFACT_SKILLS = 9000
const artifactSkills: [name: string, icon: number, family: Family][] = [
  ['鼎火燎原', 2, 'fire'],
  ['宝塔镇妖', 18, 'heavy'],
  ['钟震八方', 23, 'thunder'],
  ['开山一斩', 5, 'sword'],
  ['长明普照', 16, 'bell'],
]
export const artifactSkillId = (artifact: number) => ARTIFACT_SKILLS + artifact

const artifactSkillRow = ([name, icon, family]: (typeof artifactSkills)[number], i: number): Sample<'SKILL'> => ({
  ...skillRow(family, 1, 1),
  id: artifactSkillId(i + 1),
  protoId: artifactSkillId(i + 1),
  name,
  icon: `skill${icon}`,
  desc: '每三回合对敌方全体造成伤害',
  heroSkill: 0,
  showBuff: '',
  ...artifactStaging(family),
})

/** Buffs that are more than a sign over the hero. */
const special: Record<string, Partial<Sample<'BUFF'>>> = {
  // shields: one tells what it has absorbed, the other one only that it held
  护盾: { type: 33 },
  反伤: { type: 32 },
  // over and under the whole side
  斗志: { teamEffect: 'light_1#array', teamEffectOff: '-190#0' },
  // known only by its effect
  洞察: { show: 0 },
}

export const skill = {
  SKILL: [
    ...(Object.keys(families) as Family[]).flatMap(family =>
      [0, 1, 2, 3, 4].flatMap(place => (place ? [1, 2, 3] : [1]).map(level => skillRow(family, place, level))),
    ),
    ...sharedSkillRows,
    ...giftRows(fairySkills, FAIRY_SKILL_LEVELS, 500, fairySkillId),
    ...giftRows(soulSkills, 5, 0, soulSkillId),
    ...artifactSkills.map(artifactSkillRow),
  ],
  SKILL_PREVIEW: sharedSkillRows.map(({ id, level }) => ({ id, type: level - 1, skillId: id })),
  BUFF: buffs.map(([name, effect, desc], i) => ({
    id: i + 1,
    name,
    icon: `${i + 1}`,
    effect,
    teamEffect: '',
    teamEffectOff: '',
    addFlyWord: name,
    triggerFlyWord: name,
    flyWordColor: i < HELPING ? 2 : 3,
    desc,
    type: i < HELPING ? 1 : 2,
    show: 1,
    // signs that turn about the head
    effectPos: effect === 'stun' ? 2 : 0,
    effectOffset: '',
    ...special[name],
  })),
} satisfies Samples
