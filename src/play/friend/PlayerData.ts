import type { PlayerSummary } from '../../protocol'

/** How lists name another player. */
export const PlayerData = {
  /** Where players of several servers meet, their server stands before their names. */
  getZoneIndexName: (srvIndex?: number): string => (srvIndex ? `[${srvIndex}服]` : ''),

  getTmpPlayerData: ({ profile, srv }: Pick<PlayerSummary, 'profile'> & Partial<PlayerSummary>) => ({
    name: profile.name,
    zoneIndexName: PlayerData.getZoneIndexName(srv?.index),
  }),
}
