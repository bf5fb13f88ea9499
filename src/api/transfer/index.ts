import { knownAmount, recordOf } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { RecentRecipient, ReserveTransferRequest } from './types';

export type * from './types';

export const RESERVE_TRANSFER_TYPE = { TRANSFER: 0, STABLECOIN: 7 } as const;

const todayUrl = (type: ReserveTransferRequest['Type']) =>
  `api/reserve/total-transfer-today?reserveTypeTransfer=${type}`;
/** Cents that have left this way today. */
async function getTotalToday(type: ReserveTransferRequest['Type']): Promise<number> {
  return knownAmount(recordOf(await fetchTool.get(todayUrl(type))).Amount, todayUrl(type));
}
export const useTotalToday = (type: ReserveTransferRequest['Type']) =>
  useShared(todayUrl(type), () => getTotalToday(type));

async function getRecentRecipients(url: string): Promise<RecentRecipient[]> {
  const answer = await fetchTool.get(url);
  return Array.isArray(answer) ? answer.filter((one) => one?.ToUser?.Email) : [];
}
/** The people whom the customer sent money last. */
export function useRecentRecipients(limit: number) {
  const url = `api/reserve/get-recent-transfer-reserve-user?limit=${limit}`;
  return useShared(url, () => getRecentRecipients(url));
}

const orderOf = (data: ReserveTransferRequest): Order => ({ url: 'api/reserve/transfer', data });

/** Dollars for another customer, or paid out as a stablecoin. */
export const TransferServices = { getTotalToday, orderOf };
