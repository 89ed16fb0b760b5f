import { escapeHtml, piecesHtml } from '../../engine'

/** Makes markup of a login notice. Nothing in it but coloured pieces and line breaks has a meaning; "《" and "》" stand for "<" and ">". */
export const noticeHtml = (content: string): string =>
  piecesHtml(content, text =>
    escapeHtml(text.replaceAll('《', '<').replaceAll('》', '>')).replaceAll(' ', '&nbsp;').replaceAll('\n', '<br>'),
  )
