/*
 * Lays out a titled popup with one row of hero cells.
 */
import { box, list } from '../../engine'
import { closeButton, popup } from '../pieces'

/**
 * Contents are 118 wide in cells of 126, so neighbours stay 8 apart.
 */
export const SanctuaryPreviewUI = popup('阵容预览', { width: 680, height: 240 }, [
  list(
    { var: 'listHero', x: 20, y: 84, width: 640, height: 120, repeatY: 1, runtime: 'uiScript/CenterList' },
    box({ width: 126, height: 120, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', x: 4, width: 118, height: 118 })]),
  ),
  closeButton(),
])
