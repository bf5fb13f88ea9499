/*
 * Gives each sharing programme a map from the key of an action to the name its event is counted
 * under. The lists of keys are joined, prefixed by `named` and merged into one table when the
 * module loads. `shareEvent` picks the map by programme and reads it through `rowOf`, so an
 * inherited key such as 'toString' yields undefined and not a function.
 */
import { rowOf } from './rowOf';

/** The programmes that links are shared for. */
export const REFERRAL_TYPE = 'referral';
export const AFFILIATE_TYPE = 'affiliate';
export const LOTTERY_INVITE = 'lotteryInvite';
/**
 * The table below is a Record over this union, so a programme added here doesn't compile until it
 * has its own map.
 */
export type ShareType = typeof REFERRAL_TYPE | typeof AFFILIATE_TYPE | typeof LOTTERY_INVITE;

const shares = [
  'sharebutton',
  'typeemail_intemplate',
  'edit_subjectemail',
  'edit_mailcontent',
  'editcode',
  'copycode',
  'emailtemplate_share',
  'qrcode_share',
  'facebook_share',
  'email_share',
  'messenger_share',
  'twitter_share',
  'whatsapp_share',
  'telegram_share',
  'sms_share',
  'choosetemplate1',
  'choosetemplate2',
  'choosetemplate3',
  'choosetemplate4',
];
/**
 * Of these, 'remindall_depositstatus' ends up with the prefix 'ref_' in both programmes that use
 * the list.
 */
const reminders = [
  'remind_button',
  'remindall_button',
  'remindall_signupstatus',
  'remindall_emailstatus',
  'remindall_kycstatus',
  'remindall_depositstatus',
  'remindsignup_button',
  'remindemail_button',
  'remindkyc_button',
  'reminddeposit_button',
];
const page = [
  'bottomCTA',
  'T&C',
  'CTA_accountpage',
  'menubar',
  'material_logo',
  'material_banner',
  'material_guideline',
  'readfullarticles',
];
/**
 * The referral map lacks these: `shareEvent('referral', 'FAQ')` is undefined, while the affiliate
 * one gives 'aff_FAQ'.
 */
const affiliatesOnly = [
  'submit_email',
  'applyform_button',
  'brandasset_hyperlink',
  'blogtemplate_hyperlink',
  'howitworks_step1',
  'howitworks_step2',
  'howitworks_step3',
  'FAQ',
  'usermilestone',
  'volumemilestone',
];

/**
 * `named('ref_', ['editcode'])` gives `{ editcode: 'ref_editcode' }`. Where two results are spread
 * together the later one wins, so in the affiliate map the 'ref_' spread has to follow the 'aff_'
 * one.
 */
const named = (prefix: string, keys: string[]): Record<string, string> =>
  Object.fromEntries(keys.map((key) => [key, prefix + key]));

/** What is counted under which name, by programme. */
export const AffRefTracking: Record<ShareType, Record<string, string>> = {
  referral: named('ref_', [...shares, ...reminders, ...page, 'topCTA', 'promoterbadge']),
  affiliate: {
    ...named('aff_', [...shares, ...reminders, ...page, ...affiliatesOnly]),
    // These three are counted together with those of the referral programme.
    ...named('ref_', ['sharebutton', 'typeemail_intemplate', 'remindall_depositstatus']),
  },
  lotteryInvite: {
    editcode: 'lottery_editcode',
    copycode: 'll_mission_copyrefcode',
    ...named('ll_', [
      'mission_invitefriend',
      'mission_send5invites',
      'mission_typecontact',
      'mission_recordvideo',
      'mission_entervideolink',
      'mission_uploadvideo',
    ]),
  },
};

/** The name of an event; nothing where the programme doesn't count it. Statuses from servers are keys too. */
export const shareEvent = (type: ShareType, key: string): string | undefined => rowOf(AffRefTracking[type], key);
