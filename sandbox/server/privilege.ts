import type { PrivilegeType } from '../../src/protocol/PrivilegeType'
import { keep, type Role } from './Store'

const keptOf = keep('privilege', () => ({ kinds: [] as PrivilegeType[] }))

/** Whether a role has bought an advantage. Nobody sells any yet. */
export const hasPrivilege = (role: Role, kind: PrivilegeType) => keptOf(role).kinds.includes(kind)
