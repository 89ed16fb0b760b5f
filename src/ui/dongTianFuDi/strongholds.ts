/** The upper left corners of the ten strongholds on their map. */
export const strongholds: [x: number, y: number][] = [
  [109, 290],
  [375, 371],
  [209, 549],
  [518, 656],
  [227, 951],
  [518, 973],
  [3, 1125],
  [278, 1246],
  [343, 1512],
  [19, 1640],
]
