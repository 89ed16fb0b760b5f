import type { PlayerSummary } from '../../protocol'

/** Another player, as the client shows him. It can be filled anew. */
class PlayerView {
  idHex!: string
  name!: string
  vip!: number
  /** 0 male, 1 female. */
  gender!: number
  power!: number
  zoneCode!: string

  constructor(raw: PlayerSummary) {
    this.setData(raw)
  }

  setData({ _idHex: idHex, profile, vip, power, srv }: PlayerSummary): void {
    Object.assign(this, { idHex, name: profile.name, vip, gender: profile.gender, power, zoneCode: srv.code })
  }
}

/** How screens name other players. */
export const PlayerData = {
  getPlayerData: (raw: PlayerSummary): PlayerView => new PlayerView(raw),

  /** Where players of several servers meet, their server stands before their names. */
  getZoneIndexName: (srvIndex?: number): string => (srvIndex ? `[${srvIndex}服]` : ''),

  getTmpPlayerData: ({ profile, power = 0, online, srv }: Pick<PlayerSummary, 'profile'> & Partial<PlayerSummary>) => ({
    name: profile.name,
    power,
    onlineTip: online ? '(在线)' : '(离线)',
    zoneIndexName: PlayerData.getZoneIndexName(srv?.index),
  }),
}
