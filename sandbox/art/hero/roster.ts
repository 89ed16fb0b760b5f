/*
 * Turns a text table into the heroes' records, which the models and the item pictures then share.
 * The text is cut into lines, each line at its bars into fields, and most fields at their spaces
 * into words. All of this happens once, on import, so a broken row stops whatever imports the
 * list. The order of rows carries meaning: models.ts numbers heroes from 1001 by their place and
 * fetches figures by the same place, so a row put in the middle renumbers those after it. Names
 * serve as keys too, since items.ts looks heroes up by them and takes the first match.
 */
import type { Hero } from './hero'

/** One line a hero: name, camp, build, then words for hair, eyes, head, cloth and gear, the star rank and, if not the common one, the skin. */
const rows = `
青岚|2|slim|parted long #e6e0ee|sharp #3f8fc0 calm|long pin #58a68f|robe #3f94ad #fbf3df #eebf5b|sword ribbon #7fc4d0|8
赤羽|4|slim|swept tail #c8452f|sharp #e0912f grin|none band #ac3429|armour #7c1f20 #e8b554 #ac3429|spear cape #b5362c|8
小满|1|child|soft buns #3d2f3f|round #b5542f smile|none flower #f08d8a|dress #f2a59a #fff0dc #ac3429|lantern none #d9483a|3
白团|3|child|soft bob #f4ece4|round #d05a6a smile|rabbit none #f4ece4|tunic #8fbf6a #fbf3df #c86b3a|hammer none #d99a4a|4
玄烛|5|man|wild mane #463a68|sharp #d94a6a stern|horns none #6b4b58|armour #3a2c4a #7d6a9c #a83a52|glaive cape #5a2f5e|9
狐十七|3|slim|swept long #e89a45|sharp #58a050 smile|fox pin #e89a45|dress #ac3429 #ffe7c4 #eebf5b|fan tails #e89a45|7
松翁|2|elder|high knot #f2ece2|closed #6b5a4a calm beard|long none #58a68f|robe #7aa57a #f6ead2 #7b4b30|whisk none #7b4b30|8
石岳|1|man|high knot #4a3330|sharp #8a5a2f stern moustache|none none #ac3429|armour #5c4a3c #a9b4b4 #b9772f|hammer cape #6d7f5a|5
月弦|4|slim|straight long #34406e|calm #6a8fe0 calm petal|none none #eebf5b|dress #46609c #e7eefa #eebf5b|bow halo #e9c46a|9
墨生|1|man|parted tail #2f2a33|calm #4a6a7a smile|none cap #3a3340|robe #f3e9d4 #5d7f8a #34404a|brush none #34404a|4
虎牙|3|man|fur short #eda545|sharp #c9772a grin stripes|cat none #eda545|tunic #c9532f #3c2c2c #eebf5b|sabre none #ac3429|5|#f3b45c
夜罗|5|slim|straight twin #7b2f58|sharp #b04fd0 smile flame|horns none #3c2438|dress #4b2a58 #d7527a #eebf5b|ring ribbon #b04f9a|8
鹿鸣|3|slim|soft long #a8683f|calm #5a9a6a smile|antlers flower #f0b5b0|robe #8fb88a #fff3dc #b9772f|staff none #58a68f|6
沧澜|4|man|parted mane #4fa6b8|sharp #2f8fb0 stern|fins crown #3f94ad|armour #23617f #bfe0e0 #eebf5b|spear ribbon #7fd0d8|10
笠影|1|man|swept short #3a3038|sharp #7a7f8a calm scar|none straw #dcb56d|tunic #46546a #cfd5d8 #8a3a32|sword cape #6a5a50|5
竹团|3|child|fur none #f6f0e6|round #4a3a3a smile panda|cat none #3c3038|robe #5d8a52 #fff3dc #c9923a|staff none #7fbf6a|4|#fbf6ec
灵芽|2|child|soft buns #7fb069|round #6a9a3a grin|long flower #ffd9e0|tunic #f6ead2 #9fca7f #e58a7a|staff wings #c4e6a8|3
炎魁|5|broad|wild mane #d8552c|sharp #f0c040 grin fangs|horns band #4a2a2a|armour #5a2320 #c9772f #2f2326|sabre none #e0752f|9|#e9a58a
云将军|4|man|high short #5a4438|sharp #a9772f stern moustache|none helm #d9b25a|armour #f3ead6 #d9b25a #ac3429|glaive cape #ac3429|10
幽烬|5|slim|parted long #dcd3d8|calm #c0406a calm|fins none #4a3548|robe #3a3042 #8d2f42 #a98a5a|lantern cape #2f2636|7|#eadfe6
樵青山|1|broad|crop short #4a3a30|round #6a4a2a grin full|plain scarf #3f7f8a|tunic #8a6a3f #d9c08a #b5452f|axe logs #a8744a|4|#e2ac7c
药婆婆|1|elder|high knot #d8d2cc|calm #6a5a4a smile|plain none #7a9a5a|robe #7a8a5a #f0e2c4 #9a5a3a|cane basket #9a6a3a|4|#f0cba4
弦娘|1|slim|parted cloud+long #2c2430|calm #7a4a5a calm petal|none flower #e5576a|dress #c2465a #fff0e2 #eebf5b|lute none #a8582f|6
空尘|1|man|bald none #4a3a34|calm #6a4a2a calm|plain none #c98a3c|wrap #c2702f #f0d9a4 #eebf5b|beads none #8a4a2a|6|#eec39a
棋秋|1|elder|high knot #5a5458|closed #4a4a4a smile whiskers|plain guan #4a4a52|gown #34343c #f6f1e6 #b9b2a4|book none #34343c|5
镖十郎|1|man|swept plume #3a2a26|sharp #8a5a2f grin patch|plain band #7a2f2a|coat #5a3a34 #c9b08a #c9772f|sabre none #ac3429|5|#e8b88c
阿禾|1|child|tuft short #4a3428|round #7a4a2a grin|plain straw #dcb56d|tunic #5f9a8a #fff0d2 #c9772f|hoe none #a9b4b4|3|#eec096
罗铃|1|slim|curls twin #7a4a2f|round #3f8a7a grin|none band #2f8a8a|leafy #e0913a #2f8a8a #eebf5b|bell ribbon #f0c45a|5|#e9b78c
荷衣|2|slim|soft loops+long #3f5a52|calm #3f9a7a smile petal|none flower #f29ab0|dress #f2a9b9 #e4f2dc #6fae7f|fan lotus #f0a0b4|7
鹤归云|2|man|parted long #f4f2ee|calm #b5402f calm petal|none guan #c0392b|gown #f7f4ee #2f3440 #c0392b|flute wings #f1f1ee|9
醉葫翁|2|broad|bald none #f0ebe0|closed #6a5a4a grin beard|plain none #d9893a|bare #d9a24a #b5452f #7b4b30|gourd none #d9893a|7|#f4c6a0
千锋子|2|man|swept plume #262c3c|sharp #5a8fd0 stern|none guan #5a8fd0|coat #e9eef2 #34507a #5a8fd0|sword swords #5a8fd0|9
霜见|2|slim|straight wave #bfe0ee|calm #5a9ad0 calm|none gauze #dff2fa|gown #dff0f6 #7fb4d4 #8fc4dc|mirror cape #a9d4e6|8|#fdf0ea
丹童子|2|child|bald buns #3a2c30|round #b5702f smile flame|plain none #c0392b|robe #d9603f #fff0d2 #eebf5b|gourd none #c0392b|4
观星子|2|man|high knot #2c3050|calm #8a8fe0 stern moustache|none cap #2f3a6a|robe #2f3a6a #c9d4f0 #eebf5b|book halo #b9c4f2|6
棠梨|2|slim|curls braid #b5673f|round #7a9a3a smile|long wreath #f6b8c0|leafy #f6c4c8 #fff6ea #7fae5a|staff moth #f3c9cf|6
钓云叟|2|elder|high short #e4e0da|calm #5a7a8a smile beard|plain straw #dcb56d|coat #7a9aa8 #e9e2d0 #5a6a70|cane none #9a7a4a|5
牯山|3|giant|fur none #5a3a2c|sharp #c0402f stern snout|bull none #d9c9a8|bare #4a5a3f #8a3a2a #3a2c2c|axe none #7a4a2f|8|#a8714a
乌翎|3|man|wild mane #2c2c3a|sharp #e0b02f calm beak|plumes none #2c2c3a|coat #34344a #6a6a8a #b08a3a|scythe wings #3a3a52|7|#cfc6d0
栗栗|3|child|soft short #b5653a|round #4a3020 grin muzzle|mouse none #b5653a|tunic #8fa84a #fff0d2 #7a3f2a|mace brushTail #b5653a|3|#f2cfa0
玄甲公|3|elder|high short #e9e6d8|calm #3a5a3a calm whiskers|none cap #4a5a3a|robe #8a7a4a #e9dcb4 #4a5a3a|cane shell #6a8a4f|6|#a9c48a
碧鳞|3|slim|parted wave #2f7a5a|sharp #e0c02f smile paint|fins pin #58b08a|gown #2f7a62 #d9f0c4 #c9b04a|flute none #8fd0a4|8|#eef2d8
翠屏|3|slim|high cloud+long #1f4a5a|calm #2f9a9a calm petal|none phoenix #2f9a9a|dress #1f7a86 #e9f6e4 #eebf5b|fan plumage #2f9a86|9
灰牙|3|man|wild mane #7d8590|sharp #e0a02f grin fangs|wolf none #7d8590|bare #4a525e #8a929c #6a4a3a|bow none #8a6a4a|6|#e6bd96
雷鼓公|4|broad|wild blaze #5a4ab0|sharp #f0d040 stern full|long none #e9c46a|armour #34346a #6a8fd0 #eebf5b|hammer drums #c0503a|9|#a9bfe0
霓光|4|slim|swept twin #f2d98a|sharp #a05ad0 grin|none sun #f0c04a|dress #8a6ad0 #fff3c4 #f0c04a|mirror ribbon #f4dc7a|8
厚坤|4|giant|high none #6f7a52|closed #6a5a3a calm full|antlers none #a98a5a|gown #7a6a4a #b9a87a #6f8a52|cane cape #5f7a4a|9|#d9b48a
灶宝|4|child|soft knot #3a2a2a|round #c0502f grin flame|plain scarf #c0392b|tunic #c0392b #ffe9b0 #eebf5b|ladle none #5a5a62|5|#f2c49c
金扉|4|man|crop short #2c2426|sharp #a9502f stern full|plain pheasant #c0392b|armour #a02f2a #eebf5b #2f6a5a|axe flags #c0392b|8|#e6ac80
曜华|4|slim|parted wave #f0a43a|sharp #d0702f calm third|none phoenix #e0502f|gown #f3c45a #fff3d6 #d9502f|ring flames #f08a3a|10
风十郎|4|slim|veil tail #a9d8c4|sharp #3f9a8a grin|long none #7fc4b0|tunic #7fc4b0 #f6fbf0 #3f7a8a|fan ribbon #d9f2ea|6
延年公|4|elder|bald none #f6f2ea|closed #6a5a4a smile beard|plain none #f2a0a0|gown #e9828a #fff0dc #eebf5b|cane halo #f6c98a|9|#fad0b4
绯伞|5|slim|veil long #2a1f2c|calm #d03a4a calm|none flower #d03a4a|robe #f4ecec #b52f3f #8a1f30|umbrella none #c0303f|8|#f6eef0
撼岳|5|giant|fur none #4a3f52|sharp #f06a3a grin fangs|ram none #b9a88a|armour #3f3648 #8a7f92 #a8452f|mace none #5a4a62|9|#a294ac
蚀月|5|slim|curls wave #8a5ab0|sharp #b0e04a smile|feelers none #b08ad0|leafy #5a3a7a #cdb0e6 #b0d04a|staff moth #7a4aa0|7|#efe2f2
千面|5|man|swept tail #4a2f3a|calm #c0a04a calm mask|none none #b5352c|coat #5a2434 #d9b26a #2c2028|fan none #a02f3f|7
小角|5|child|tuft none #3a2430|round #f0b02f grin fangs|horns none #5a3a3a|bare #3a2c34 #c9772f #eebf5b|trident brushTail #c0453a|4|#e0705a
夜蝠|5|man|parted short #3a3444|sharp #d03a3a calm fangs|long none #4a3a52|gown #2c2634 #a02f3f #b98a4a|sword bat #4a3456|8|#e9e2ea
白无声|5|man|veil long #2c2c34|closed #4a4a52 calm|none tall #f0eee8|robe #eceae4 #c9ccd2 #6a7080|bell none #9aa4b0|6|#e6ebee
瘴婆|5|elder|wild mane #a9a4a0|sharp #c0d03a grin|long hood #4f4a6a|gown #4f4a6a #8fae5a #8fae5a|cane none #6a5a3a|5|#b9cc94
`
/**
 * Nothing is checked here: the casts only satisfy the compiler, and a misspelt word travels on
 * into the drawing code. What a short row does depends on where it ends. Without any one of the
 * fields from hair to gear, the split of undefined throws; without the star, the rank becomes NaN;
 * without the skin, all is well, as that field is optional. The first word of gear must also stand
 * in one of the families in models.ts, or that hero gets no skills.
 */
const read = (row: string): Hero => {
  // Fields are told apart by position alone, so an unused word needs its "none" to hold the place:
  // "none cap #3a3340" gives three words with the cap second. Spaces aren't trimmed, and a doubled
  // space or one beside a bar would yield an empty word and push the others along. A plus sign
  // doesn't divide, so "cloud+long" stays one word. The type T comes from the property that each
  // result is assigned to, and says nothing about how many words were really there.
  const [name, camp, build, hair, eyes, head, cloth, gear, star, skin] = row.split('|'),
    words = <T>(text: string) => text.split(' ') as T
  // The plus signs turn text into numbers, which later code relies on: camps[hero.camp - 1] is an
  // index, and models.ts caps the star at 7 for the figure while the model keeps the full rank.
  // For the row that ends in "5|#f3b45c" this gives star 5 and that skin; for one that ends in
  // "3", star 3 and a skin of undefined, which leaves the choice of the common skin to the reader
  // of the record.
  return {
    name,
    camp: +camp as Hero['camp'],
    build: build as Hero['build'],
    hair: words(hair),
    eyes: words(eyes),
    head: words(head),
    cloth: words(cloth),
    gear: words(gear),
    star: +star,
    skin,
  }
}
/**
 * The trim matters: the template starts and ends with a line break, and without it the first and
 * last rows would be empty strings, on which read throws. A blank line between two rows would fail
 * in the same way. The template holds plain \n whatever line ends the source file has, so
 * splitting on that is enough. The first row gets index 0 and so the model id 1001, the second
 * 1002.
 */
export const roster: Hero[] = rows.trim().split('\n').map(read)
