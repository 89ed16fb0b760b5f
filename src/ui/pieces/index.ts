/** The pieces that screens share, as the game's look wants them. The sheets in `workbench/pieces` show them all. */
export * from './buttons'
export * from './lineUp'
export * from './picker'
export * from './ranks'
export * from './rows'
export * from './screens'
export * from './text'
export * from './tips'
