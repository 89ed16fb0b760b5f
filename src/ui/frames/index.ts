/** The frames and pieces that screens share, as the game's look wants them. The sample sheets in `ui/samples` show them all. */
export * from './buttons'
export * from './lineUp'
export * from './ranks'
export * from './rows'
export * from './screens'
export * from './text'
