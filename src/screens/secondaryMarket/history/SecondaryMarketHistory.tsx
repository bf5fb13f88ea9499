import type { ComponentProps } from 'react';
import type { ScreenProps } from '../../../components/pages/screen';
import { TermHistory } from '../../../features';
import { MARKET_GROUP_STATUS } from '../../../tables';
import { SecondaryMarketHistoryItem } from './SecondaryMarketHistoryItem';

const ended = MARKET_GROUP_STATUS.DONE.join('&status=');

const tabs: ComponentProps<typeof TermHistory>['tabs'] = [
  {
    key: 'SELLING',
    title: 'account_history.active_terms',
    url: 'saving-api/saving/paged-all-term-deposits/?ordering=-created_at&type=void&status=active',
  },
  {
    key: 'invest_done',
    title: 'account_history.previous_terms',
    url: `saving-api/saving/paged-term-deposits/?ordering=-created_at&parent=true&type=void&status=${ended}`,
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
