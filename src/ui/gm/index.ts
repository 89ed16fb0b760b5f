export { GMUI } from './GMUI'
