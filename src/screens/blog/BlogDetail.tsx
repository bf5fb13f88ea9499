import { WebScreen } from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import { inApp } from './texts';

/** One post, or an article that helps somebody elsewhere in the application. */
export const BlogDetail = ({ route: { params } }: ScreenProps<{ link: string }>) => (
  <WebScreen title="account.blog.title" fullUri={inApp(params.link)} isAnonymous />
);
