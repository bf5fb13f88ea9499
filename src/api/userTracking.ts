import { analytics } from '../platform/analytics';
import type { UserProfile } from '../store';
import { VERSION_APP, VERSION_APP_BUILD } from '../tables';

/** Whose crash reports and usage events these are. Callers never wait for it, nor stop when it fails. */
export const userTracking = {
  async logUserCrashlytics({ ID, Email = '', FullName = '' }: UserProfile, message?: string): Promise<void> {
    if (message) analytics.crashes.log(message);
    await Promise.all([
      analytics.crashes.setUserID(String(ID)),
      analytics.crashes.setAttributes({
        email: Email,
        username: FullName,
        version_app: VERSION_APP,
        version_build: VERSION_APP_BUILD,
      }),
    ]);
  },
  async clearUserCrashlytics(): Promise<void> {
    analytics.crashes.log('User logged out.');
    await analytics.crashes.setUserID('');
  },
  clearUserAnalytic: (): Promise<void> => analytics.setUserID(''),
};
