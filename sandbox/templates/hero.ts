import type { Row, Sample, Samples } from '../../src/protocol/tables'
import { beastModels, type Family, heroModels, type Model, shapes } from '../art/models'
import { sharedSkillIds, skillsAt, skill as skills } from './skill'

const camps = ['人', '仙', '妖', '神', '魔']
const voices = ['human', 'immortal', 'spirit', 'god', 'demon']
/** Of the calls of each voice those that belong to no fight: not all heroes of a camp greet alike. */
const greetings = [1, 2, 5]

/** Health, speed, attack and defence to begin with, by profession: fighter, mage, tank, helper. */
const strengths = [
  [900, 110, 120, 60],
  [780, 105, 140, 50],
  [1300, 95, 80, 90],
  [1000, 108, 90, 65],
]
/** In which columns they stand best. */
const columns = ['2#1#3', '3#2#1', '1#2#3', '3#2#1']
/** The profession that goes with a family of skills, and what such heroes are good at. */
const callings: Record<Family, [job: number, character: string]> = {
  sword: [1, '单体输出，附带流血'],
  arrow: [1, '远程输出，削弱防御'],
  fire: [2, '群体输出，附带灼烧'],
  ice: [2, '群体控制，附带冰冻'],
  thunder: [2, '群体输出，附带眩晕'],
  wind: [2, '群体输出，提升速度'],
  water: [2, '群体输出，削弱敌方'],
  curse: [2, '持续伤害，附带中毒'],
  heavy: [3, '前排坚守，附带沉默'],
  shield: [3, '前排坚守，保护队友'],
  heal: [4, '恢复生命，复活队友'],
  bell: [4, '群体输出，提升攻击'],
}

/** What each star brings: highest grade and level, and how much attack and health grow beside those of five stars. */
const stars: Record<number, [maxGrade: number, maxLevel: number, attack: number, health: number]> = {
  1: [1, 30, 0.3, 0.3],
  2: [2, 40, 0.45, 0.45],
  3: [3, 60, 0.6, 0.6],
  4: [4, 80, 0.8, 0.8],
  5: [5, 100, 1, 1],
  6: [6, 140, 1.4, 1.5],
  7: [6, 160, 1.8, 2],
  8: [6, 180, 2.2, 2.5],
  9: [6, 200, 2.6, 3],
  10: [6, 250, 3, 3.5],
  11: [6, 270, 3.2, 3.8],
  12: [6, 290, 3.4, 4.1],
  13: [6, 310, 3.6, 4.4],
  14: [6, 330, 3.8, 4.7],
}
/** What leaving a star costs: copies of the hero with their star, any heroes of its camp with theirs, grade stones, bottles. */
const rises: Record<number, [copies: number, star: number, others: number, star: number, stones: number, bottles: number]> = {
  1: [1, 1, 0, 1, 0, 0],
  2: [1, 2, 1, 2, 0, 0],
  3: [1, 3, 2, 3, 0, 0],
  4: [1, 4, 2, 4, 0, 0],
  5: [1, 5, 4, 5, 1000, 0],
  6: [0, 5, 4, 5, 2000, 0],
  7: [1, 5, 3, 5, 3000, 0],
  8: [1, 5, 1, 6, 4000, 0],
  9: [2, 5, 1, 9, 6000, 0],
  10: [1, 5, 1, 9, 8000, 50],
  11: [1, 5, 1, 9, 10000, 100],
  12: [2, 5, 1, 10, 12000, 150],
  13: [2, 5, 1, 10, 15000, 200],
}
/** Level caps by grade; the last grade that a hero reaches has the cap of its star. */
const grades = [20, 30, 40, 60, 80, 100, 140]

/** One row a star: 100105 is hero 1001 with five stars. */
export const heroId = (protoId: number, star: number) => protoId * 100 + star
/** Any hero of a star and camp, as a cost asks for it; camp 0 for every camp. */
const anyHeroId = (star: number, camp: number) => star * 10 + camp
/** Who begins with a single star. */
const humble = ['小满', '阿禾', '灵芽', '栗栗']
/** The plainest heroes end early, the rarest begin with five stars. */
const chainOf = ({ name, star }: Model): [first: number, last: number] =>
  star < 5 ? [humble.includes(name) ? 1 : 3, 5] : star < 7 ? [4, 10] : [5, 14]

function heroRow(model: Model, star: number): Row<'HERO'> {
  const { id: protoId, name, camp, skills } = model,
    [first, last] = chainOf(model),
    [maxGrade, maxLevel, attack, health] = stars[star],
    [job, character] = callings[skills],
    [hp, speed, atk, def] = strengths[job - 1].map(value => value * (0.8 + model.star / 40)),
    attributes = (share: number) =>
      [1, 3, 4].map((type, i) => `${type}:${Math.round([hp * health, atk * attack, def][i] * share)}`).join('#'),
    [copies, copyStar, others, otherStar, stones, bottles] = star < last ? rises[star] : [0, 0, 0, 0, 0, 0]
  return {
    id: heroId(protoId, star),
    protoId,
    preStarId: star > first ? heroId(protoId, star - 1) : 0,
    nextStarId: star < last ? heroId(protoId, star + 1) : 0,
    canMerge: star > 5 && star < 10 ? 1 : 0,
    name,
    icon: `head${protoId}`,
    model: `${protoId}`,
    sound: `voice_${voices[camp - 1]}_${greetings[protoId % greetings.length]}.wav`,
    talk: `${camps[camp - 1]}族${name}，愿与你同行。`,
    camp,
    star,
    quality: Math.min(5, star - 1),
    job,
    getInfo: first < 5 ? '1#2#31' : '1#31#26',
    maxGrade,
    maxLevel,
    cost1:
      (copies ? `1:${heroId(protoId, Math.max(copyStar, first))}:${copies}#` : '') +
      (others ? `1:${anyHeroId(otherStar, camp)}:${others}` : ''),
    cost2: stones ? `3:100001:${stones}` : '0',
    cost3: bottles ? `3:100053:${bottles}` : '0',
    baseAttr: `${attributes(1)}#2:${Math.round(speed) + (star > 4 ? 10 : 0)}`,
    growAttr: attributes(0.08),
    skill: skillsAt(skills, star).join('#'),
    priority: columns[job - 1],
    tjShow: star === last ? 1 : 0,
    character,
    beatenY: 62,
    buffEffPos: '0#0|0#-50|0#-100',
    uiTempOffY: 0,
    uiTempScale: 1,
  }
}

const heroes = heroModels.flatMap(model => {
  const [first, last] = chainOf(model)
  return Array.from({ length: last - first + 1 }, (_, i) => heroRow(model, first + i))
})
/** Stands for any hero of a star and camp. It is nobody: without a `protoId`, skills or a figure. */
const anyHero = (id: number, name: string, star: number, camp: number): Row<'HERO'> => ({
  ...heroes[0],
  id,
  protoId: 0,
  preStarId: 0,
  nextStarId: 0,
  canMerge: 0,
  name,
  icon: `camp${camp}`,
  model: '',
  sound: '0',
  talk: '',
  camp,
  star,
  quality: Math.min(5, star - 1),
  job: 0,
  cost1: '',
  cost2: '0',
  cost3: '0',
  baseAttr: '',
  growAttr: '',
  skill: '',
  priority: '0',
  tjShow: 0,
  character: '',
})
const guard = heroModels.find(({ name }) => name === '云将军')!
const anyHeroes = [
  // for the costs above
  ...Object.keys(stars)
    .map(Number)
    .filter(star => star < 11)
    .flatMap(star => ['', ...camps].map((camp, i) => anyHero(anyHeroId(star, i), `${star}星${camp && `${camp}族`}英雄`, star, i))),
  // what a draw for points is sure to bring
  anyHero(999050, '五星英雄', 5, 0),
  // whom the domains of others show as their guard
  { ...anyHero(401001, '浑天大圣', 5, 4), icon: `head${guard.id}`, model: `${guard.id}` },
]

const pictured = (model: number) => ({ pic: `lihui${model}`, offset: '0#0', cardBg: 'lihuiCard', cardPortrait: `card${model}` })
const skins = shapes.map(([name, title], i): Sample<'SKIN'> & Sample<'SKIN_WEAR'> => {
  const hero = heroModels.find(model => model.name === name)!,
    beast = beastModels.find(model => model.name === title)!
  return {
    id: beast.id,
    name: `${title}真身`,
    heroProtoId: hero.id,
    desc: `拥有${name}后，使用化形符激活`,
    attr: '1001:500#1003:300',
    icon: `head${beast.id}`,
    heroSkinId: beast.id,
    skinName: `${title}真身`,
    ...pictured(beast.id),
    sort: i + 1,
  }
})
/** The look that a hero has of itself stands before the others. */
const ownLooks = shapes.map(([name]): Sample<'SKIN_WEAR'> => {
  const { id } = heroModels.find(model => model.name === name)!
  return { id, heroProtoId: id, heroSkinId: 0, skinName: '本来面目', ...pictured(id), sort: 0 }
})

export const hero = {
  HERO: [...anyHeroes, ...heroes],
  HERO_LEVEL: Array.from({ length: 330 }, (_, i) => ({
    level: i + 1,
    m0: Math.round(40 * i ** 1.6),
    heroExp: Math.round(25 * i ** 1.6),
  })),
  HERO_GRADE: heroModels.flatMap(({ id: protoId, skills }) =>
    grades.map((maxLevel, grade) => ({
      id: protoId * 10 + grade,
      protoId,
      grade,
      attr: grade ? `1:${grade * 600}#3:${grade * (callings[skills][0] === 3 ? 40 : 70)}` : '',
      skillNum: Math.min(5, 2 + (grade >> 1) + (grade > 4 ? 1 : 0)),
      maxLevel,
      costM0: grade * grade * 5000,
      costItem: grade * grade * 50,
    })),
  ),
  // a talent is found under the id of its skill, which has its picture too
  HERO_TALENT: skills.SKILL.filter(({ id }) => sharedSkillIds.includes(id)).map(({ id, name, level }) => ({
    id,
    name,
    level,
    skillId: id,
    nextId: level < 4 ? id + 1 : 0,
    isMax: level < 4 ? 0 : 1,
    learnCost: `3:${100030 + level}:${level * 10}`,
    forgetReturn: `3:${100030 + level}:${level * 5}`,
  })),
  // rare heroes take others to their side: anybody of their camp, later a hero of the next line
  HERO_FETTERS: heroModels
    .filter(({ star }) => star > 6)
    .flatMap(({ id: heroProtoId, camp }, i, rare) =>
      [1, 2].map(pos => ({
        id: heroProtoId * 10 + pos,
        heroProtoId,
        pos,
        type: pos,
        value: pos === 1 ? camp : rare[(i + 1) % rare.length].id,
        star: pos === 1 ? 10 : 12,
        minHeroStar: 5,
        maxHeroStar: 14,
        attrGroup: pos,
      })),
    ),
  HERO_FETTERS_ATTR: [1, 2].flatMap(group =>
    [5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map(star => ({
      id: group * 100 + star,
      star,
      group,
      attr: group === 1 ? `1:${star * 800}#3:${star * 90}` : `4:${star * 60}#7:${star * 40}`,
    })),
  ),
  UPSTARPROP: [1, 2, 3, 4, 5].map(camp => ({ id: 100046 + camp, star: 5, camp })),
  SKIN: skins,
  SKIN_WEAR: [...ownLooks, ...skins],
  SKIN_ACTIVE_ITEM: [
    { id: 100089, skinId: skins[0].id, limitTime: 0, returnM1: 200, tag: 1 },
    { id: 100090, skinId: skins[1].id, limitTime: 30 * 24 * 3600, returnM1: 100, tag: 2 },
  ],
  COME_STRONGER: [
    { ID: 1, title: '初入三界', ids: '白团 小满 墨生 笠影 灵芽', dest: '白团坚守前排，灵芽恢复生命，其余三人输出，很快就能凑齐。' },
    {
      ID: 2,
      title: '烈焰焚天',
      ids: '赤羽 沧澜 幽烬 醉葫翁 棠梨',
      dest:
        '<c0392b#赤羽>与<c0392b#沧澜>是阵容的核心，火焰落在多名敌人身上，灼烧让他们每回合掉血。\n幽烬和醉葫翁轮流补上灼烧，' +
        '棠梨恢复生命，保证全队的续航。\n培养时先提升赤羽的星级，再补足沧澜的速度，让灼烧赶在敌方行动之前触发。',
    },
    { ID: 3, title: '风驰电掣', ids: '炎魁 鹤归云 翠屏 狐十七 松翁', dest: '速度领先，先发制人。' },
    { ID: 4, title: '敬请期待', ids: '', dest: '新的阵容正在研究中。' },
    { ID: 5, title: '冰封千里', ids: '玄烛 云将军 霜见 霓光 松翁', dest: '层层冰冻，让敌方无法行动。' },
    {
      ID: 6,
      title: '铜墙铁壁',
      ids: '雷鼓公 撼岳 观星子 松翁 棠梨',
      dest:
        '<c0392b#雷鼓公>和<c0392b#撼岳>站在前排，让敌方沉默；<c0392b#观星子>为受伤的队友套上护盾，敌方很难突破。\n' +
        '松翁和棠梨在后排恢复生命，还能复活阵亡的队友。\n适合防守阵容和需要坚持多回合的试炼。',
    },
    { ID: 7, title: '毒雾弥天', ids: '夜罗 厚坤 延年公 曜华 松翁', dest: '中毒持续掉血，适合对付血量高的首领。' },
    { ID: 8, title: '五行归一', ids: '青岚 赤羽 狐十七 石岳 玄烛', dest: '五族齐聚，互相克制，攻守兼备。' },
  ].map(row => ({ ...row, ids: row.ids.split(' ').filter(Boolean).map(topId).join('#') })),
} satisfies Samples

/** The last star of a hero's line. */
function topId(name: string): number {
  const model = heroModels.find(hero => hero.name === name)!
  return heroId(model.id, chainOf(model)[1])
}
