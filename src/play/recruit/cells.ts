/** The classes that layouts name by their paths. */
export {
  RecruitGetHeroCell as 'play/recruit/RecruitGetOneHeroCell',
  RecruitGetHeroCell as 'play/recruit/RecruitGetUpHeroCell',
} from './RecruitGetHeroCell'
export { RecruitHeroCell as 'play/recruit/RecruitHeroCell' } from './RecruitHeroCell'
