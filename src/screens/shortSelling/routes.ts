/*
 * Ties each short selling route name to the screen it opens, and two keys of the crypto tab to the
 * bodies shown there. Every entry hands late a function that imports one module, together with the
 * name of the component to take from it, so listing a screen here does not import its module yet.
 */
import { type BodyTable, late } from '../../components/pages/screen';
import { CRYPTO_TAB_KEYS } from '../../tables';

/**
 * The second argument must match the name under which the module exports its component, as
 * SetupTakeProfitAndStopLoss does; renaming one without the other breaks the entry.
 */
export const routes = {
  SHORT_SELLING_ADVANCE: late(() => import('./advance/open/ShortSellingAdvance'), 'ShortSellingAdvance'),
  SHORT_SELLING_ADVANCE_REPAYMENT: late(() => import('./advance/repay/RepayShort'), 'RepayShort'),
  SHORT_SELLING_ADVANCE_TRANSFER: late(() => import('./advance/transfer/TransferShort'), 'TransferShort'),
  SHORT_SELLING_MENU: late(() => import('./menu/ShortSellingMenu'), 'ShortSellingMenu'),
  SHORT_SELLING_ADVANCE_HISTORY: late(() => import('./history/CryptoShortHistory'), 'CryptoShortHistory'),
  SHORT_SELLING_BASIC: late(() => import('./basic/ShortSellingBasic'), 'ShortSellingBasic'),
  SHORT_SELLING_BASIC_TRANSFER: late(() => import('./basic/ShortSellingBasicTransfer'), 'ShortSellingBasicTransfer'),
  SHORT_SELLING_BASIC_SETTING: late(() => import('./settings/ShortSellingSettingBasic'), 'ShortSellingSettingBasic'),
  SHORT_SELLING_SETTING: late(() => import('./settings/SetupTakeProfitAndStopLoss'), 'SetupTakeProfitAndStopLoss'),
  SHORT_SELLING_HISTORY_DETAIL: late(() => import('./history/ShortSellingHistoryDetail'), 'ShortSellingHistoryDetail'),
  SHORT_SELLING_BASIC_HISTORY: late(() => import('./history/ShortSellingBasicHistory'), 'ShortSellingBasicHistory'),
};

/** What the crypto tab shows of this area. */
export const bodies: BodyTable = {
  [CRYPTO_TAB_KEYS.PAIRS_BASIC]: late(() => import('./tab/Pairs'), 'Pairs'),
  [CRYPTO_TAB_KEYS.PAIRS]: late(() => import('./tab/PairAdvance'), 'PairAdvance'),
};
