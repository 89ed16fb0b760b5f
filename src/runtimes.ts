import { BitmapLabel, Image } from './engine'
import { BattleTestCell } from './play/battleTest/BattleTestCell'
import { AttrCell } from './play/common/AttrCell'
import { AttrCell2 } from './play/common/AttrCell2'
import { CampCell } from './play/common/cell/CampCell'
import { CostCell } from './play/common/cell/CostCell'
import { MoneyCell } from './play/common/cell/MoneyCell'
import { Chest } from './play/common/Chest'
import { CheckBoxs } from './play/common/CheckBoxs'
import { ExpandList } from './play/common/ExpandList'
import { GridCell } from './play/common/grid/GridCell'
import { ProgCirBox } from './play/common/item/ProgCirBox'
import { ProgBarBox } from './play/common/ProgBarBox'
import { GMCell } from './play/gm/GMCell'
import { HeroFairyGrid } from './play/hero/fairy/HeroFairyGrid'
import { HeroAttrCell } from './play/hero/HeroAttrCell'
import { HeroCell } from './play/hero/HeroCell'
import { HeroEquipGrid } from './play/hero/HeroEquipGrid'
import { HeroTJCell } from './play/hero/HeroTJCell'
import { HeroRuneGrid } from './play/hero/rune/HeroRuneGrid'
import { LoginFolderCell } from './play/login/LoginFolderCell'
import { LoginRoleCell } from './play/login/LoginRoleCell'
import { LoginServerCell } from './play/login/LoginServerCell'
import { LimitActEnterCell } from './play/mainCity/LimitActEnter/LimitActEnterCell'
import { LevelUpCell } from './play/master/LevelUpCell'
import { PropGetInfoCell } from './play/prop/PropGetInfoCell'
import { RankIndexCell } from './play/rank/RankIndexCell'
import { RankTopCell } from './play/rank/RankTopCell'
import { SubAndAdd } from './play/shop/SubAndAdd'
import { SkillCell } from './play/skill/SkillCell'
import { SkillCell2 } from './play/skill/SkillCell2'
import { SkillLabelCell } from './play/skill/SkillLabelCell'
import { BgScaleImage } from './uiScript/BgScaleImage'
import { CenterList } from './uiScript/CenterList'
import { CheckList } from './uiScript/CheckList'
import { CheckTab } from './uiScript/CheckTab'
import { ClickSound } from './uiScript/ClickSound'
import { CustomProgBar } from './uiScript/CustomProgBar'
import { EffectShowList } from './uiScript/EffectShowList'
import { ImgButton } from './uiScript/ImgButton'
import { ManTab } from './uiScript/ManTab'
import { Movement } from './uiScript/Movement'
import { ProgBar } from './uiScript/ProgBar'
import { Revolve } from './uiScript/Revolve'
import { RightList } from './uiScript/RightList'
import { ScaleClick } from './uiScript/ScaleClick'

/** Every class that layouts name by its path. */
export const runtimes = {
  // any image takes the natural size of its picture, late or not
  'uiScript/AutoImage': Image,
  'uiScript/BgScaleImage': BgScaleImage,
  'uiScript/BMLabel': BitmapLabel,
  'uiScript/CenterList': CenterList,
  'uiScript/CheckList': CheckList,
  'uiScript/CheckTab': CheckTab,
  'uiScript/ClickSound': ClickSound,
  'uiScript/CustomProgBar': CustomProgBar,
  'uiScript/EffectShowList': EffectShowList,
  'uiScript/ImgButton': ImgButton,
  'uiScript/ManTab': ManTab,
  'uiScript/Movement': Movement,
  'uiScript/ProgBar': ProgBar,
  'uiScript/Revolve': Revolve,
  'uiScript/RightList': RightList,
  'uiScript/ScaleClick': ScaleClick,

  'play/battleTest/BattleTestCell': BattleTestCell,
  'play/common/AttrCell': AttrCell,
  'play/common/AttrCell1': AttrCell,
  'play/common/AttrCell2': AttrCell2,
  'play/common/cell/CampCell': CampCell,
  'play/common/cell/CostCell': CostCell,
  'play/common/cell/MoneyCell': MoneyCell,
  'play/common/CheckBoxs': CheckBoxs,
  'play/common/Chest': Chest,
  'play/common/ExpandList': ExpandList,
  'play/common/grid/GridCell': GridCell,
  'play/common/item/ProgCirBox': ProgCirBox,
  'play/common/ProgBarBox': ProgBarBox,
  'play/forge/SubAndAddNum': SubAndAdd,
  'play/gm/GMCell': GMCell,
  'play/gm/GMCell1': GMCell,
  'play/hero/fairy/HeroFairyGrid': HeroFairyGrid,
  'play/hero/HeroCell': HeroCell,
  'play/hero/HeroEquipGrid': HeroEquipGrid,
  'play/hero/HeroTJCell': HeroTJCell,
  'play/hero/rune/HeroRuneGrid': HeroRuneGrid,
  'play/hero/HeroAttrCell': HeroAttrCell,
  'play/login/LoginFolderCell': LoginFolderCell,
  'play/login/LoginRoleCell': LoginRoleCell,
  'play/login/LoginServerCell': LoginServerCell,
  'play/mainCity/LimitActEnter/LimitActEnterCell': LimitActEnterCell,
  'play/master/LevelUpCell': LevelUpCell,
  'play/prop/PropGetInfoCell': PropGetInfoCell,
  'play/rank/RankIndexCell': RankIndexCell,
  'play/rank/RankTopCell': RankTopCell,
  'play/shop/SubAndAdd': SubAndAdd,
  'play/skill/SkillCell': SkillCell,
  'play/skill/SkillCell1': SkillCell,
  'play/skill/SkillCell2': SkillCell2,
  'play/skill/SkillCell3': SkillCell2,
  'play/skill/SkillLabelCell': SkillLabelCell,
}
