import { buildResources } from '../sandbox/resources'

/** Tests read what the resource server hands out: it is made before the first of them. */
export const setup = () => buildResources()
