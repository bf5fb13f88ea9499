/*
 * Ties the route names of the settings to their screens. Each entry holds a function with a
 * dynamic import and the name of the export to take from that module, so building this table loads
 * none of the screens.
 */
import { late, unfilmed } from '../../components/pages/screen';

/**
 * The key is what navigation uses and need not resemble the export: SETTING leads to
 * `SettingNotification`. The export's name has to match its module exactly, and one module can
 * serve several routes, as `webPages` does.
 */
export const routes = {
  SETTING: late(() => import('./notifications/SettingNotification'), 'SettingNotification'),
  SETTING_2ND_MARKET: late(() => import('./notifications/Setting2ndMarket'), 'Setting2ndMarket'),
  ...unfilmed({
    ACCOUNT_DETAIL: late(() => import('./account/AccountDetail'), 'AccountDetail'),
    ABOUT: late(() => import('./about/About'), 'About'),
    ABOUT_YOU: late(() => import('./about/AboutYou'), 'AboutYou'),
    ABOUT_VERSION: late(() => import('./about/AboutVersion'), 'AboutVersion'),
  }),
  SECURITY: late(() => import('./security/Security'), 'Security'),
  SETTING_EMAIL_CONFIRM: late(() => import('./security/SettingEmailConfirm'), 'SettingEmailConfirm'),
  SETTING_BIOMETRY: late(() => import('./security/SettingBiometry'), 'SettingBiometry'),
  OUT_OF_DATE: late(() => import('./about/OutOfDate'), 'OutOfDate'),
  ONBOARDING_AUTH: late(() => import('./about/OnBoardingAuth'), 'OnBoardingAuth'),
  OUR_STORY: late(() => import('./story/OurStory'), 'OurStory'),
  PRICING_SERVICE: late(() => import('./about/webPages'), 'PricingServiceTime', 'webViewModal'),
  PRIVACY: late(() => import('./about/webPages'), 'Privacy', 'webViewModal'),
  HELP_SUPPORT: late(() => import('./help/HelpSupport'), 'HelpSupport'),
  FAQS: late(() => import('./help/FAQs'), 'FAQs', 'webViewModal'),
};
