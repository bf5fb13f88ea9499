import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import {
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setUserId as setCrashUserId,
} from '@react-native-firebase/crashlytics';
import { reportErrors } from './errors';
import type { Analytics } from './types';

export const analytics: Analytics = {
  start: async (calm) => {
    const report = reportErrors(() => getCrashlytics());
    await calm;
    report();
    await setAnalyticsCollectionEnabled(getAnalytics(), true);
  },
  event: async (name, params) => logEvent(getAnalytics(), name, params),
  signUp: async (method) => logEvent(getAnalytics(), 'sign_up', { method }),
  login: async (method) => logEvent(getAnalytics(), 'login', { method }),
  screen: async (name) => logEvent(getAnalytics(), 'screen_view', { screen_class: name, screen_name: name }),
  setUserID: async (id) => setUserId(getAnalytics(), id),
  setUserProperty: async (name, value) => setUserProperty(getAnalytics(), name, value),
  crashes: {
    log: (message) => log(getCrashlytics(), message),
    setUserID: async (id) => void (await setCrashUserId(getCrashlytics(), id)),
    setAttributes: async (attributes) => void (await setAttributes(getCrashlytics(), attributes)),
    record: (error) => recordError(getCrashlytics(), error),
  },
};
