/** The pictures of the six towers, by type. */
const names = ['ta', 'ren', 'xian', 'yao', 'shen', 'mo']
/**
 * The index in names is the type, so reordering that list would swap pictures between towers.
 */
const pictures = (address: (name: string, type: number) => string) => names.map(address)

/**
 * Type 0 gets rt_1, type 1 rt_ren1.
 */
export const clearedGrounds = pictures(name => `common/tg_${name}.jpg`),
  grounds = pictures((name, type) => `common/rt_${type ? name : ''}1.jpg`),
  plates = pictures(name => `img/RaceTower/${name}di.png`),
  platforms = pictures(name => `img/RaceTower/${name}.png`)
