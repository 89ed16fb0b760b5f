/** The classes that layouts name by their paths. */
export { ChatFaceCell as 'play/chat/ChatFaceCell' } from './ChatFaceCell'
export { ChatGridCell as 'play/chat/ChatGridCell' } from './ChatGridCell'
export { ChatPrivateHead as 'play/chat/ChatPrivateHead' } from './ChatPrivateHead'
