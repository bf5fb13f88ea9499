import type { TabRoute } from '../../components/pages/tabView';
import type { TextKey } from '../../i18n';
import { CRYPTO_TAB_KEYS as Tab } from '../../tables';

/** From left to right. */
export const cryptoTabs = [
  { key: Tab.COIN_BALANCE, title: 'crypto.coin_balance' },
  { key: Tab.CRYPTO_BACKED_LOANS, title: 'crypto.crypto_backed_loans' },
  { key: Tab.FUTURE, title: 'crypto.future' },
  { key: Tab.PAIRS_BASIC, title: 'short_selling.basic' },
  { key: Tab.PAIRS, title: 'short_selling.advance' },
] satisfies (TabRoute & { title: TextKey })[];
