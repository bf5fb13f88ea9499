import { Platform } from 'react-native';
import { settings } from '../settings';

const apple = `https://apps.apple.com/app/id${settings.APP_STORE_ID}`;
const google = settings.ANDROID_APP_ID;

/** The application's pages in both stores. */
export const STORE_LINKS = {
  ios: { page: `${apple}?ls=1`, review: `${apple}?action=write-review` },
  android: {
    page: `https://play.google.com/store/apps/details?id=${google}&hl=en`,
    review: `market://details?id=${google}`,
  },
} as const;

const { ios, android } = STORE_LINKS;
/** The page in this phone's store. */
export const LINK_STORE = Platform.OS === 'ios' ? ios.page : android.page;
/** Where one writes a review. A browser can't open the store's own address. */
export const LINK_STORE_REVIEW = Platform.select({ ios: ios.review, android: android.review, default: android.page });
