/** What players are called, from the lowest title to the highest: the names stand on the plates that they wear. */
export const titleNames =
  '初出茅庐 小有名气 行侠仗义 登高望远 百折不挠 桃李天下 富甲一方 名震三界 独步天下 万夫莫敌 一代宗师 三界至尊'.split(' ')
