import type { Loaded } from '../../../api';
import { AvailableBalance } from '../../../components/display/availableBalance';
import { MissingList } from './MissingList';

/** What the credit line still has, given its cents. */
export const AvailableCredit = ({ credit }: { credit: Loaded<number> }) =>
  credit.failed && credit.data === undefined ? (
    <MissingList list={credit} />
  ) : (
    <AvailableBalance label="common.available_credit" balance={credit.data} loading={credit.data === undefined} />
  );
