/*
 * Lays out the popup that creates a role: two boxes to choose the gender, a field for the name
 * with dice beside it, and the button that submits both.
 */
import { box, image, script, textInput } from '../../engine'
import { goldButton, ink, pictureButton, popup, title } from '../pieces'

/** One of the two that can be chosen; the mark moves between them. */
const gender = <const V extends string>(name: V, x: number, caption: string, picture: string, mark: ReturnType<typeof chosen>[] = []) =>
  box({ var: name, x, y: 72, width: 250, height: 236, anchorX: 0.5 }, [
    image({ skin: 'img/baseUI/bg3.png', width: 250, height: 236 }),
    image({ skin: picture, x: 125, y: 229, width: 187, height: 224, anchorX: 0.5, anchorY: 1 }),
    title(caption, { x: 10, y: 184, width: 44, height: 44, fontSize: 36 }),
    ...mark,
    script('uiScript/ScaleClick'),
  ])
/**
 * It has a `var`, so there may be only one on the screen, and only the male box is given it at the
 * start. Its place counts from the corner of its box, and both boxes are the same size, so it fits
 * the other one unchanged.
 */
const chosen = () => image({ var: 'imgSelect', skin: 'img/baseUI/gou.png', x: 182, y: 8 })

/**
 * The boxes are placed by their middle: 217 covers 92 to 342 and 517 covers 392 to 642, which
 * leaves 50 between them, centred on 367.
 */
export const CreateRoleUI = popup('创建角色', { width: 734, height: 530 }, [
  gender('boxMale', 217, '男', 'common/role0.png', [chosen()]),
  gender('boxFemale', 517, '女', 'common/role1.png'),
  image({ skin: 'img/baseUI/bg3.png', x: 157, y: 324, width: 360, height: 68 }),
  textInput({
    var: 'inputName',
    x: 177,
    y: 324,
    width: 320,
    height: 66,
    prompt: '请输入姓名',
    maxChars: 6,
    align: 'center',
    fontSize: 32,
    color: ink.dark,
  }),
  pictureButton('img/champion/dice_blue5.png', { var: 'btnDice', x: 568, y: 358, width: 66, height: 72 }),
  goldButton('确定', { var: 'btnSubmit', x: 367, y: 440 }),
])
