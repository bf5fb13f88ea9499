import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  BLOG: late(() => import('./Blog'), 'Blog'),
  BLOG_DETAIL: late(() => import('./BlogDetail'), 'BlogDetail', 'webViewModal'),
});
