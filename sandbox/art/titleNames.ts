/** What players are called: the names stand on the plates that they wear, the later ones on the finer. */
export const titleNames =
  '初出茅庐 小有名气 行侠仗义 登高望远 百折不挠 桃李天下 富甲一方 名震三界 独步天下 万夫莫敌 一代宗师 三界至尊 三界翘楚'.split(' ')
