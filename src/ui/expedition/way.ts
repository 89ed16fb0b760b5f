/** Where the fifteen levels stand on the map, which is 1130 x 1625. */
export const expeditionWay: [x: number, y: number][] = [
  [180, 1400],
  [420, 1360],
  [660, 1410],
  [910, 1330],
  [860, 1130],
  [600, 1090],
  [340, 1130],
  [160, 960],
  [390, 860],
  [640, 920],
  [920, 870],
  [860, 700],
  [620, 660],
  [370, 620],
  [520, 500],
]
