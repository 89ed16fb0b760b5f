/** All screens by the names of their layouts; each folder names its own. */
export * as ui from './screens'
