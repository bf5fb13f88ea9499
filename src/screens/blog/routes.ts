import { late } from '../../components/pages/screen';

export const routes = {
  BLOG: late(() => import('./Blog'), 'Blog'),
  BLOG_DETAIL: late(() => import('./BlogDetail'), 'BlogDetail', 'webViewModal'),
};
