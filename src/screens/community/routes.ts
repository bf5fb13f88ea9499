/*
 * Ties route names to community screens, handing `late` an import function for each; the thread
 * form also passes `modal`.
 */
import { late } from '../../components/pages/screen';

export const routes = {
  COMMUNITY: late(() => import('./home/Community'), 'Community'),
  COMMUNITY_THREAD_LIST: late(() => import('./list/ForumThreadList'), 'ForumThreadList'),
  COMMUNITY_THREAD_DETAIL: late(() => import('./detail/ForumTopicDetail'), 'ForumTopicDetail'),
  COMMUNITY_CREATE_THREAD: late(() => import('./write/ForumTopicForm'), 'ForumTopicForm', 'modal'),
};
