/** The classes that layouts name by their paths. */
export { ExpandList as 'play/common/ExpandList' } from '../common/ExpandList'
export { LoginFolderCell as 'play/login/LoginFolderCell' } from './LoginFolderCell'
export { LoginRoleCell as 'play/login/LoginRoleCell' } from './LoginRoleCell'
export { LoginServerCell as 'play/login/LoginServerCell' } from './LoginServerCell'
