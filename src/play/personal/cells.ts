/** The classes that layouts name by their paths. */
export { ChoiceCell as 'play/personal/CityCell' } from '../common/ChoiceCell'
export { ChoiceCell as 'play/personal/ProvinceCell' } from '../common/ChoiceCell'
export { AvatarCell as 'play/personal/AvatarCell' } from './AvatarCell'
export { FrameCell as 'play/personal/FrameCell' } from './FrameCell'
export { HeadCell as 'play/personal/HeadCell' } from './HeadCell'
export { TitleCell as 'play/personal/TitleCell' } from './TitleCell'
