/*
 * Shows the bought terms in two tabs, one fed by the address of active terms and one by that of
 * ended terms, by handing the tabs and a row component to the shared `TermHistory`.
 */
import type { ComponentProps } from 'react';
import { boughtTermsUrls } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { TermHistory } from '../../../features';
import { SecondaryMarketHistoryItem } from './SecondaryMarketHistoryItem';

/**
 * Built once, outside the component, so `TermHistory` gets the same array at every render.
 */
const tabs: ComponentProps<typeof TermHistory>['tabs'] = [
  {
    key: 'SELLING',
    title: 'account_history.active_terms',
    url: boughtTermsUrls.active,
  },
  {
    key: 'invest_done',
    title: 'account_history.previous_terms',
    url: boughtTermsUrls.ended,
  },
];

/** The term deposits that were bought from other investors. */
export const SecondaryMarketHistory = ({ navigation }: ScreenProps) => (
  <TermHistory
    title="secondary_market_history.title"
    overview="2ND"
    tabs={tabs}
    ItemComponent={SecondaryMarketHistoryItem}
    navigation={navigation}
  />
);
