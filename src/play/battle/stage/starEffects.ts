import type { Row } from '../../../protocol/tables'

/** The light that rises about a hero of high rank, and the sign that lies under the feet one star later. */
export const starEffects = ({ star, camp }: Row<'HERO'>): { light?: string; ground?: string } => ({
  light: star >= 10 ? `Herorace/heroracebattle_${camp}` : undefined,
  ground: star >= 11 ? `Herorace/heroracebattlebottom_${camp}` : undefined,
})
