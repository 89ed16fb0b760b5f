/** The motions that every figure has. */
export const RoleMotion = { IDLE: 'idle', ATK: 'atk', BEATEN: 'hit', SKILL: 'skill' } as const
