/** The faces that players write in brackets, in the order of their pictures. */
export const faces = '微笑 大笑 害羞 得意 眨眼 爱慕 惊讶 疑问 流汗 委屈 大哭 生气 晕 困 鬼脸 无语'.split(' ')
export const faceSkin = (name: string) => `img/chat/face${faces.indexOf(name)}.png`
