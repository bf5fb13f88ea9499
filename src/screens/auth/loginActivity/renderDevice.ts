import { t } from '../../../i18n';

/** By these names, too, the application tells where it runs: see `src/platform/device`. */
const browsers = /Chrome|Edg|WebKit|Mozilla|Firefox|Safari|Browser|OPR/;

/** What somebody signed in with, from the text that it calls itself. A browser on a phone is a browser. */
export function renderDevice(source: string): string {
  if (browsers.test(source)) return t('login_activity.device.browser');
  if (/iPhone|iPad|iPod/.test(source)) return t('login_activity.device.ios', { source });
  if (/Android|sdk/i.test(source)) return t('login_activity.device.android', { source });
  return t('login_activity.device.unknown', { source });
}
