/*
 * Names the badge screens for the navigation, each with a function that imports its module on
 * demand and the export to take from it.
 */
import { late } from '../../components/pages/screen';

export const routes = {
  ACHIEVEMENT: late(() => import('./list/Achievement'), 'Achievement'),
  ACHIEVEMENT_DETAIL: late(() => import('./detail/AchievementDetail'), 'AchievementDetail'),
  ACHIEVEMENT_HISTORY: late(() => import('./history/AchievementHistory'), 'AchievementHistory'),
  QUIZ_GAME: late(() => import('./quiz/QuizGame'), 'QuizGame'),
};
