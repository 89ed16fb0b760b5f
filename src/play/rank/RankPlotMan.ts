import { LaterMan } from '../LaterMan'

/** Who is furthest in the story. */
export class RankPlotMan extends LaterMan {}
