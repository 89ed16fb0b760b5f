/** All screens by the names of their layouts. */
import { BattleTestUI } from './battle/BattleTestUI'
import { BattleUI } from './battle/BattleUI'
import { ComRwdUI } from './common/ComRwdUI'
import { ExplainTipsUI } from './common/ExplainTipsUI'
import { MsgBoxUI } from './common/MsgBoxUI'
import { PreviewAwdWinUI } from './common/PreviewAwdWinUI'
import { PreviewRwdTipUI } from './common/PreviewRwdTipUI'
import { UpgradUI } from './common/UpgradUI'
import { GMUI } from './gm/GMUI'
import { GuideUI } from './guide/GuideUI'
import { PlotUI } from './guide/PlotUI'
import { HeroAttrUI } from './hero/HeroAttrUI'
import { HeroDetailUI } from './hero/HeroDetailUI'
import { HeroNewSkillUI } from './hero/HeroNewSkillUI'
import { HeroTJDetailUI } from './hero/HeroTJDetailUI'
import { HeroUI } from './hero/HeroUI'
import { HeroUpGradeSuccUI } from './hero/HeroUpGradeSuccUI'
import { HeroUpGradeUI } from './hero/HeroUpGradeUI'
import { LoadingUI } from './login/LoadingUI'
import { LoginUI } from './login/LoginUI'
import { BottomBarUI } from './mainCity/BottomBarUI'
import { LimitActEnterUI } from './mainCity/LimitActEnterUI'
import { MainCityUI } from './mainCity/MainCityUI'
import { MainTaskUI } from './mainCity/MainTaskUI'
import { TopBarUI } from './mainCity/TopBarUI'
import { AddCPUI } from './master/AddCPUI'
import { LevelUpUI } from './master/LevelUpUI'
import { gonggaoUI } from './notice/gonggaoUI'
import { NoticeUI } from './notice/NoticeUI'
import { WeChat1UI } from './notice/WeChat1UI'
import { WeChatUI } from './notice/WeChatUI'
import { CreateRoleUI } from './preface/CreateRoleUI'
import { PrefaceUI } from './preface/PrefaceUI'
import { PropGetInfoUI } from './prop/PropGetInfoUI'
import { yanse1UI } from './samples/yanse1UI'
import { yanse2UI } from './samples/yanse2UI'
import { yanse3UI } from './samples/yanse3UI'
import { yanse4UI } from './samples/yanse4UI'
import { yanseUI } from './samples/yanseUI'
import { ShopBuyUI } from './shop/ShopBuyUI'

export const ui = {
  AddCPUI,
  BattleTestUI,
  BattleUI,
  BottomBarUI,
  ComRwdUI,
  CreateRoleUI,
  ExplainTipsUI,
  GMUI,
  gonggaoUI,
  GuideUI,
  HeroAttrUI,
  HeroDetailUI,
  HeroNewSkillUI,
  HeroTJDetailUI,
  HeroUI,
  HeroUpGradeSuccUI,
  HeroUpGradeUI,
  LevelUpUI,
  LimitActEnterUI,
  LoadingUI,
  LoginUI,
  MainCityUI,
  MainTaskUI,
  MsgBoxUI,
  NoticeUI,
  PlotUI,
  PrefaceUI,
  PreviewAwdWinUI,
  PreviewRwdTipUI,
  PropGetInfoUI,
  ShopBuyUI,
  TopBarUI,
  UpgradUI,
  WeChat1UI,
  WeChatUI,
  yanse1UI,
  yanse2UI,
  yanse3UI,
  yanse4UI,
  yanseUI,
}
