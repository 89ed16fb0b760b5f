/*
 * Shows one face in a cell, turning its name into a skin.
 */
import { faceSkin } from '../../frame/def/faces'
import { BaseCell } from '../common/BaseCell'

export class ChatFaceCell extends BaseCell<string> {
  protected override fill(name: string): void {
    this.set('imgFace', { skin: faceSkin(name) })
  }
}
