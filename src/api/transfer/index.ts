import { knownAmount, recordOf } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import type { RecentRecipient, ReserveTransferRequest } from './types';

export type * from './types';

export const RESERVE_TRANSFER_TYPE = { TRANSFER: 0, STABLECOIN: 7 } as const;

/** Cents that have left this way today. */
async function getTotalToday(reserveTypeTransfer: ReserveTransferRequest['Type']): Promise<number> {
  const url = 'api/reserve/total-transfer-today';
  return knownAmount(recordOf(await fetchTool.get(url, { params: { reserveTypeTransfer } })).Amount, url);
}

/** The people whom the customer sent money last. */
async function getRecentRecipients(limit: number): Promise<RecentRecipient[]> {
  const answer = await fetchTool.get('api/reserve/get-recent-transfer-reserve-user', { params: { limit } });
  return Array.isArray(answer) ? answer.filter((one) => one?.ToUser?.Email) : [];
}

const orderOf = (data: ReserveTransferRequest): Order => ({ url: 'api/reserve/transfer', data });

/** Dollars for another customer, or paid out as a stablecoin. */
export const TransferServices = { getTotalToday, getRecentRecipients, orderOf };
