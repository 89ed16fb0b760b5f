/** What of its wearer a piece of equipment covers; also its slot. */
export const EquipPart = {
  WEAPON: 1,
  CLOTH: 2,
  HELMET: 3,
  SHOE: 4,

  getName: (part: number): string => ['', '武器', '衣服', '头盔', '鞋子'][part] ?? '',
} as const
