/** The classes that layouts name by their paths. */
export { ChoiceCell as 'play/personal/CityCell' } from '../common/ChoiceCell'
export { ChoiceCell as 'play/personal/ProvinceCell' } from '../common/ChoiceCell'
