import { box, list, type Props } from '../../engine'

/** What comes back, four in a row. */
export const returnsList = <const V extends string>(name: V, place: Props) =>
  list(
    { repeatX: 4, spaceY: 12, vScrollBarSkin: ' ', elasticEnabled: true, ...place, var: name, runtime: 'uiScript/FieldList' },
    box({ width: 150, height: 120, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', x: 15, width: 120, height: 120 })]),
  )
