export { SkinCardCell as 'play/skinWear/SkinCardCell' } from './SkinCardCell'
