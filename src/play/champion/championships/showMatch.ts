import type { Image, Label, Sprite } from '../../../engine'
import type { Match } from '../../../protocol'

/** The matches on the page of a group, and on that of the final. */
export const groupMatches = ['R7G1', 'R7G2', 'R7G3', 'R7G4', 'R8G1', 'R8G2', 'R9G1'] as const,
  finalMatches = ['R10G1', 'R10G2', 'R11G1'] as const
export type MatchName = (typeof groupMatches | typeof finalMatches)[number]

export const nameOf = ({ round, no }: Match) => `R${round}G${no}` as MatchName

/** Shows a match in its place of the bracket: the winner's way to the next round is lit. @param free stands for who is still to come */
export function showMatch(view: object, name: MatchName, match?: Match, free = '待定'): void {
  const parts = view as Record<string, Sprite | undefined>,
    { a, b, winner, replayIdHex } = match ?? {}
  for (const [i, who] of [a, b].entries()) {
    const side = 'AB'[i]
    ;(parts[`box2Name${name}${side}`] as Label).text = who?.profile.name ?? free
    for (const part of [0, 1]) light(parts[`box2Line${name}${side}_${part}`], winner === i)
  }
  light(parts[`box2Line${name}`], winner !== undefined)
  parts[`btnBox2${name}`]!.visible = !!replayIdHex
}

/** The last match of a page has fewer lines. */
const light = (line: Sprite | undefined, isOn: boolean) => line && ((line as Image).skin = `img/champion/line${isOn ? 2 : 1}.png`)
