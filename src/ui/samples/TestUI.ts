/*
 * An empty view of 640 by 1136, without any children.
 */
import { view } from '../../engine'

export const TestUI = view({ width: 640, height: 1136 }, [])
