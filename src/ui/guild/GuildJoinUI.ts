/*
 * Lays out the screen for a player who looks for a guild: a list to browse, a form to found one,
 * and a search with its results. `guilds` builds both lists from the same `guild` cell, so
 * browsing and searching show identical rows. The form is put together from the shared `field`,
 * `manifesto`, `setting` and `money` pieces, each of which gets the name that code uses for it.
 */
import { box, checkBox, image, list, tab } from '../../engine'
import { blueButton, emptyNote, field, goldButton, hanging, ink, page, row, sheet, words } from '../pieces'
import { manifesto, money, setting } from './pieces'

/**
 * The parts carry `name` and not `var` because the row is repeated for many guilds, while a `var`
 * stands for a single part of the screen. `joinTip` shares the line of the member count and starts
 * at 250, so a long count would run into it.
 */
const guild = row({ width: 596, height: 132, runtime: 'play/guild/GuildJoinCell' }, [
  words('', { name: 'guildNameLevel', x: 24, y: 16, fontSize: 26, color: ink.dark }),
  words('掌门:', { x: 24, y: 54, fontSize: 22 }),
  words('', { name: 'guildMasterName', x: 82, y: 54, fontSize: 22 }),
  words('人数:', { x: 24, y: 88, fontSize: 22 }),
  words('', { name: 'guildMemberNum', x: 82, y: 88, fontSize: 22 }),
  words('', { name: 'joinTip', x: 250, y: 88, fontSize: 22, color: ink.accent }),
  blueButton('申请加入', { name: 'btnJoin', x: 500, y: 68, width: 168, labelSize: 28 }),
])
/** Guilds below each other, above a foot for what can be done with them. */
const guilds = <const V extends string>(name: V) =>
  [
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 14, bottom: 88 }),
    list({ var: name, x: 16, width: 596, top: 24, bottom: 98, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' }, guild),
  ] as const

/**
 * What the two filter boxes have in common; each adds its own name, label and x. `as const` keeps
 * the values as literal types when they are spread.
 */
const check = { skin: 'img/baseUI/radio1.png', stateNum: 2, labelSize: 22, labelColors: ink.body, labelPadding: '6' } as const
const caption = { x: 30, fontSize: 26 }
/**
 * Makes a view fill the whole content box, so the four views lie on top of each other.
 */
const whole = { width: 628, top: 0, bottom: 0 }

/**
 * There are three tabs but four views: `searchResultBox` has no tab of its own and offers a button
 * back to the search. None of the views is hidden here, so code has to show one at a time. In the
 * form, mouse input is on for `btnInfo` and off for the manifesto inside it, so a tap there goes
 * to the box. The 6 given to the name field matches the upper limit in the hint below it; change
 * both together.
 */
export const GuildJoinUI = page([
  tab({ var: 'tabType', x: 666, y: 200, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/Guild/tab0.png'),
    hanging(1, 'img/Guild/tab1.png'),
    hanging(2, 'img/Guild/tab2.png'),
  ]),
  sheet,
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    box({ ...whole, var: 'guildListBox' }, [
      ...guilds('guildList'),
      box({ var: 'checkBoxs', x: 28, width: 580, height: 54, bottom: 22, runtime: 'play/common/CheckBoxs' }, [
        checkBox({ ...check, name: 'item0', label: '只查看符合要求的仙盟' }),
        checkBox({ ...check, name: 'item1', label: '只查看未满人仙盟', x: 312 }),
      ]),
    ]),
    box({ ...whole, var: 'createGuildBox' }, [
      box({ width: 628, height: 880, centerY: 0 }, [
        words('仙盟大名:', { ...caption, y: 44 }),
        ...field('createNameInput', '请输入仙盟名字', 6, { x: 160, y: 26, width: 420, height: 68 }),
        words('长度限制2-6个字', { x: 178, y: 102, fontSize: 22, color: ink.accent }),
        words('仙盟宣言:', { ...caption, y: 156 }),
        box(
          { var: 'btnInfo', x: 30, y: 196, width: 568, height: 174, mouseEnabled: true },
          manifesto('createInfoInput', { x: 0, y: 0, width: 568, height: 174, mouseEnabled: false }),
        ),
        words('验证设置:', { ...caption, y: 414 }),
        setting('createSetting', { x: 190, y: 404 }),
        words('入盟要求:', { ...caption, y: 494 }),
        setting('createLevel', { x: 190, y: 484 }),
        words('以上信息在创建后仍可修改', { y: 572, width: 628, align: 'center', fontSize: 22 }),
        money({ var: 'createMoneyBox', x: 184, y: 644 }),
        goldButton('创建仙盟', { var: 'btnCreate', x: 314, y: 746, width: 230 }),
        words('', { var: 'createVipTip', y: 806, width: 628, align: 'center', color: '#db1b0d' }),
      ]),
    ]),
    box({ ...whole, var: 'searchBox' }, [
      box({ width: 628, height: 360, centerY: -80 }, [
        words('请输入完整仙盟名或关键词', { y: 30, width: 628, align: 'center', fontSize: 28, color: ink.dark }),
        ...field('searchInput', '请输入需要查找的内容', 10, { x: 84, y: 104, width: 460, height: 72 }),
        goldButton('查找', { var: 'btnSearch', x: 314, y: 252 }),
      ]),
    ]),
    box({ ...whole, var: 'searchResultBox' }, [
      ...guilds('searchGuildList'),
      blueButton('返回搜索', { var: 'btnBackSearch', x: 314, bottom: 16 }),
    ]),
    emptyNote('没有这样的仙盟'),
  ]),
])
