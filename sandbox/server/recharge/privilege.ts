import { rowOf } from '../../templates/rows'
import { now } from '../clock'
import { keep, type Role } from '../Store'

/** When a role has bought each of its advantages. */
export const privilegesOf = keep('privileges', () => ({}) as Record<number, number>)

/** Whether a role has an advantage now, by its `PrivilegeType`. */
export function hasPrivilege(role: Role, kind: number): boolean {
  const { limitTime } = rowOf('PRIVILEGE_SHOP', kind)!,
    bought = privilegesOf(role)[kind]
  return !!bought && (limitTime < 0 || now() < bought + limitTime * 1000)
}
