/**
 * Routes of screens that are still to be written: each shows a page that says so, and takes any params. The line in an
 * area's `routes.ts` takes the place of the one here, which can then go.
 */
export const comingRoutes = [
  'LOTTERY',
  'NFT_REWARD_GROUP',
  'BUDGETING_BOTTOM_TAB',
  'SETTING_EMAIL_CONFIRM',
  'REFERRAL',
  'MEMBERSHIP',
  'MEMBERSHIP_HISTORY',
  'MEMBERSHIP_HISTORY_DETAIL',
  'MEMBERSHIP_HISTORY_UNLOCK_REWARD',
  'MEMBERSHIP_HIW',
  'ONBOARDING_AUTH',
  'ABOUT',
  'OUR_STORY',
  'BLOG',
  'BLOG_DETAIL', // comes in as 'webViewModal'
  'PRICING_SERVICE', // comes in as 'webViewModal'
  'PRIVACY', // comes in as 'webViewModal'
  'SECURITY',
  'SETTING_BIOMETRY',
  'ABOUT_VERSION',
  'NOTIFICATIONS',
  'NOTIFICATION_DETAIL',
  'OUT_OF_DATE',
  'ACHIEVEMENT_DETAIL',
  'ABOUT_YOU',
  'ACCOUNT_DETAIL',
  'ACHIEVEMENT_HISTORY',
  'AFFILIATE',
  'HELP_SUPPORT',
  'FAQS', // comes in as 'webViewModal'
  'QUIZ_GAME',
  'MEMBERSHIP_POINT_RECORD',
  'ACHIEVEMENT',
  'REFERRAL_TERM',
  'REFERRAL_INVITE_EMAIL',
  'REFERRAL_SMS',
  'GIFT_BOX',
  'GIFT_BOX_HISTORY',
  'GIFT_BOX_MISSION',
  'GIFT_BOX_END',
  'GIFT_BOX_TERM_FAQ',
  'GIFT_BOX_LENDING',
  'CHAT_SUPPORT',
  'CHAT_SUPPORT_GROUP',
  'CHAT_SUPPORT_REPLY',
  'CHAT_SUPPORT_THREAD',
  'COMMUNITY',
  'COMMUNITY_THREAD_LIST',
  'COMMUNITY_THREAD_DETAIL',
  'COMMUNITY_CREATE_THREAD', // comes in as 'modal'
] as const;
