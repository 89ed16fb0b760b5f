/*
 * Checks breakLines with a made-up measure, so that no font is involved.
 */
import { expect, test } from 'vitest'
import { breakLines } from './lines'

// In the first case the room is less than one character, yet each gets a line and no empty line
// comes first. In "花费|100|，走" the comma stays with the number although they are separate runs.
test('where lines break', () => {
  // runs and, where they break, the room; every character is 10 wide
  const cases: [string, string, number?][] = [
    ['孙悟空', '孙/悟/空', 5],
    ['S12区', 'S/1/2/区', 10],
    ['领取奖励，再见', '领取奖/励，再见', 40],
    ['共计100,000铜币', '共计/100,000/铜币', 70],
    ['去找她（今日）', '去找她/（今日）', 40],
    ['ab cd', 'ab /cd', 20],
    ['花费|100|，走', '花费/100|，走', 50],
    ['一|二三|四', '一|二/三|四', 20],
    ['a\n|\nb|\n', 'a//b'],
    ['', ''],
  ]
  for (const [runs, expected, room = Infinity] of cases) {
    const lines = breakLines(
      runs.split('|').map(text => ({ text })),
      room,
      text => [...text].length * 10,
    )
    expect(lines.map(line => line.parts.map(part => part.text).join('|')).join('/')).toBe(expected)
    // A blank hanging over still counts: "ab " is 30 wide in a room of 20.
    for (const line of lines) expect(line.width).toBe(line.parts.reduce((sum, part) => sum + part.text.length * 10, 0))
  }
})
