/*
 * Loads one loan investment and draws it as a detail. The loader refuses an answer without an id,
 * but the other fields may still be absent, so the view falls back to zero for the amounts and the
 * rate.
 */
import { fetchTool, type RecordID } from '../../../api';
import { HistoryItemHeader } from '../../../features';
import type { TextKey } from '../../../i18n';
import { type Amount, type ErrorRecord, Utils } from '../../../utils';
import { DetailFrame } from '../parts/DetailFrame';
import { DetailRow } from '../parts/DetailRow';

/** An investment in a loan of one of our partners. */
interface Investment {
  id?: RecordID;
  /** Dollars. */
  amount?: Amount;
  /**
   * Dollars as well, shown as the total payment received.
   */
  received_total_amount?: Amount;
  /** Percent a year. */
  rate?: Amount;
  /**
   * Ends up as the last part of a text key, so a new value needs its own text: `pending` is looked
   * up as `account_history_detail.buy_back_guaranteed.status.pending`.
   */
  status?: string;
  created_at?: string;
}

const group = 'account_history_detail.buy_back_guaranteed';

/**
 * An empty answer is thrown as an error record with its URL, so the caller sees a failed load and
 * not an investment of zero dollars.
 */
export async function loadLoInvestment(id: RecordID): Promise<Investment> {
  const url = `lo-api/lo-investment/investments/${id}/?status=pending&type=void`;
  const answer = await fetchTool.get<Investment | null>(url);
  if (!answer?.id) throw { url } satisfies ErrorRecord;
  return answer;
}

/** How much was invested, when, and what has come back. */
export function LoInvestment({ item }: { item: Investment }) {
  const { amount, received_total_amount: received, rate, status = '', created_at } = item;
  return (
    <DetailFrame>
      <HistoryItemHeader
        label={`${group}.total_investment_amount`}
        value={Utils.formatCoins(amount ?? 0, 'USD')}
        statusItem={{ label: `${group}.status.${status}` as TextKey, color: Utils.getColorStatus(status) }}
      />
      <DetailRow label={`${group}.date_invested`} value={Utils.formatDate(created_at)} />
      <DetailRow label={`${group}.interest_rate`} value={`${rate ?? 0}%`} />
      <DetailRow label={`${group}.total_payment_received`} value={Utils.formatCoins(received ?? 0, 'USD')} />
    </DetailFrame>
  );
}
