/** The numbers that designers set and rules refer to: `TplMan.getGlobalValue` tells them by these ids. */
export const GlobalId = {
  /** More room for heroes: the first price, what each step adds to it, how many purchases make a step, how many slots one brings. */
  HERO_SLOT_PRICE: 310,
  HERO_SLOT_PRICE_STEP: 311,
  HERO_SLOT_TIMES: 390,
  HERO_SLOT_NUM: 391,
  /** Friends: how many a player may have, how many one press gives points to, and how many applications and blocked players there may be. */
  FRIENDS: 400,
  FRIEND_GIFTS: 401,
  FRIEND_APPLICATIONS: 403,
  FRIEND_BLACKLIST: 404,
  /** When the money tree can be shaken anew; while its contest runs, the extra uses, and the boxes that get them. */
  GOLD_REFRESH: 601,
  GOLD_MORE_USES: 602,
  GOLD_MORE_BOXES: 603,
  /** How many runes a synthesis takes at most. */
  FORGE_RUNES: 704,
  /** What it costs to break a rune through. */
  RUNE_TUPO_COST: 706,
  /** Ingots for one attribute of a soul that stays while the others are rolled anew, and for two. */
  SOUL_LOCK_COST: 901,
  /** Who may change his name: from this level, or this VIP level on. */
  RENAME_LEVEL: 1301,
  RENAME_VIP: 1302,
  /** The props that raise an artifact's level, its skill and its refinement, and the one that seals it; what one seal adds. */
  ARTIFACT_LEVEL_PROP: 3001,
  ARTIFACT_SKILL_PROP: 3002,
  ARTIFACT_REFINE_PROP: 3003,
  ARTIFACT_SEAL_PROP: 3004,
  ARTIFACT_SEAL_ATTR: 3400,
  /** The stars that open a hero's slots for talents, by slot. */
  TALENT_STARS: [4001, 4002],
  /** What opens its slots for runes: a level the first, stars the second. */
  RUNE_LEVEL: 4003,
  RUNE_STAR: 4004,
  /** The prop that pays for a challenge in the arena, and its price. */
  ARENA_TICKET: 5004,
  ARENA_TICKET_PRICE: 5014,
  /** Free plays of each daily dungeon a day, and what a paid sweep costs in ingots. */
  DAILY_FB_TIMES: 8001,
  DAILY_FB_PRICE: 8002,
  /** So many floors of the camps' towers can be cleared a day. */
  RACE_FLOORS: 8705,
  /** The part of the price that reforging takes while it is reduced. */
  REFORGE_DISCOUNT: 4005,
  /** The minutes of idle time from which the chest is larger, and largest: second and third of three. */
  HANG_CHESTS: 8812,
  /** So many bounty tokens can be held. */
  MOST_TOKENS: 11004,
  /** What it costs to found a guild, from which VIP level on players may; what a new name costs. */
  GUILD_PRICE: 9001,
  GUILD_VIP: 9002,
  GUILD_NAME_PRICE: 9003,
  /** What a recruiting notice costs after the first of a day, and how many there may be. */
  GUILD_NOTICE_PRICE: 9004,
  GUILD_NOTICES: 9005,
  /** How many envelopes a guild can send a day, and the hours that each stays open. */
  GUILD_ENVELOPES: 9006,
  GUILD_ENVELOPE_HOURS: 9017,
  /** The price of the first reset of a guild skill, and the parts of copper and guild points that come back. */
  GUILD_RESET_PRICE: 9020,
  GUILD_RESET_M0: 9021,
  GUILD_RESET_P2: 9022,
  /** So many heroes of friends can be hired a day for the expedition. */
  EXPEDITION_HIRES: 11201,
  /** The player's level from which fights may run faster. */
  BATTLE_RATE_LEVEL: 18000,
  /** Out of ten thousand times, how often heroes speak before they move. */
  VOICE_CHANCE: 20002,
  REBORN_LEVEL: 30001,
  /** From so many stars on a fairy is not decomposed in haste. */
  FAIRY_PRECIOUS: 37001,
  /** Above 0, a fight of the adventure announces allies. */
  ALLIES: 50002,
  /** The player's levels for raising a hero of eleven stars, and of more. */
  UP_STAR_11_LEVEL: 51001,
  UP_STAR_12_LEVEL: 51002,
} as const
