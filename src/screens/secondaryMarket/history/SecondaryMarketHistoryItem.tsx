import { shownStatus } from '../../../api';
import { InvestmentHistoryItem } from '../../../features';
import type { TermRowProps } from '../../../features/history/termHistory';
import { tText } from '../../../i18n';
import { Utils } from '../../../utils';

/** A term that was bought: how it stands, how much, until when, and at which rate. */
export function SecondaryMarketHistoryItem({ item, onPress }: TermRowProps) {
  const status = shownStatus(item);
  return (
    <InvestmentHistoryItem
      item={item}
      title={tText(`account_history_detail.invest.status.${status}`, { defaultValue: status })}
      apr={Utils.calculateRate(item.rate, item.extra_rate).trim()}
      onPress={onPress}
    />
  );
}
