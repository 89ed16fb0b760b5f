import type * as screens from './screens'

/** The screens' layouts by their names: at first the login's, then all. */
export const ui = {} as typeof screens
