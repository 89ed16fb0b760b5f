/** The kinds of resources that are asked for by name. */
export const ResType = {
  IMAGE: 'image',
  /** Pictures of the atlas that is always there. */
  IMAGE_BASEUI: 'imageBaseUI',
  IMAGE_ICON: 'imageIcon',
  /** The frames of an effect. */
  FRAME: 'frame',
  /** All pages of a named atlas. */
  ATLAS: 'atlas',
  /** A template file. */
  TEMP: 'temp',
} as const
export type ResType = (typeof ResType)[keyof typeof ResType]
