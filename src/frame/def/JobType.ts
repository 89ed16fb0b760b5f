/*
 * Numbers the professions from 1 and maps each number to its label and its picture's address.
 */
import { ResMan } from '../ResMan'
import { ResType } from '../ResType'

/** The heroes' professions. */
export const JobType = {
  J1: 1,
  J2: 2,
  J3: 3,
  J4: 4,

  toName: (job: number): string => ['', '战士', '法师', '坦克', '辅助'][job] ?? '',
  toSkin: (job: number): string => ResMan.getUrl(ResType.IMAGE_BASEUI, `job${job}.png`),
} as const
