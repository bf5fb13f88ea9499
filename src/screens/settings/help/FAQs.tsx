import { WebScreen } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';

/** `title` is a text key, `url` the page under it: it learns nothing of who reads. */
export const FAQs = ({ route: { params } }: ScreenProps<{ title: string; url: string }>) => (
  <WebScreen title={params.title} fullUri={params.url} isAnonymous />
);
