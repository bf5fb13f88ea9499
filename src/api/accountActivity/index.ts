import type { ErrorRecord } from '../../utils';
import { isRecord, knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import { idOf, readCollateralRecord, readExchangeOrder, readInOutSummary, readReserveRecord } from './records';
import type { CoinInfo, RecordID, ReserveTypeGroup } from './types';

export * from './records';
export type * from './types';

const exchange = 'exchange-api/exchange';
const reserve = 'api/reserve';
const collateral = 'api/collateral-loan';

/** The screen is covered meanwhile: nobody waits long for one record. */
const patience = 15_000;

/** One record. An answer that isn't about any is a failure. */
async function record(url: string): Promise<unknown> {
  const answer = await fetchTool.get(url, { timeout: patience });
  if (idOf(answer) === '') throw { url } satisfies ErrorRecord;
  return answer;
}

const list = async <Item extends object>(url: string, isItem: (item: Item) => boolean) =>
  knownRecords<Item>(await fetchTool.get(url), url).filter(isItem);

const getOrder = async (id: RecordID) => readExchangeOrder(await record(`${exchange}/orders/${id}/bank/`));
const getReserveRecord = async (ID: RecordID) => readReserveRecord(await record(`${reserve}/detail/${ID}`));
const getCollateralRecord = async (ID: RecordID) =>
  readCollateralRecord(await record(`${collateral}/collateral-user/history/detail/${ID}`));

async function getInOutSummary() {
  const url = `${reserve}/get-latest-in-out`;
  const answer = await fetchTool.get(url);
  if (!isRecord(answer) || !('TotalIn' in answer)) throw { url } satisfies ErrorRecord;
  return readInOutSummary(answer);
}
/** What came in and went out: its list, and the same as a spreadsheet. */
export const inOutUrls = { list: `${reserve}/get-latest-in-out-list`, export: `${reserve}/export-latest-in-out` };
const getInOutRows = (params: object) => fetchTool.get(inOutUrls.list, { params });

const groupsUrl = `${reserve}/get-reserve-type-group`;
/** The kinds of movements. */
export const useReserveTypeGroups = () =>
  useShared(groupsUrl, () => list<ReserveTypeGroup>(groupsUrl, ({ Name, Value }) => Boolean(Name) && Value !== null));
const coinsUrl = 'api/system/crypto-infos?feature=collateral';
/** The coins that can be looked for among deposits and withdrawals. */
export const useCoinInfos = () => useShared(coinsUrl, () => list<CoinInfo>(coinsUrl, (coin) => Boolean(coin.Symbol)));

/** They give the money back, or stop waiting for it. */
const cancelDeposit = (id: RecordID): Order => ({ url: `${exchange}/buy-orders/${id}/cancel/` });
const cancelExchangeWithdrawal = (id: RecordID): Order => ({ url: `${exchange}/sell-orders/${id}/cancel/` });
const cancelReserve = (ID: RecordID): Order => ({ url: `${reserve}/${ID}/reject`, method: 'PUT' });
const cancelCollateral = (ID: RecordID): Order => ({
  url: `${collateral}/collateral-withdraw/${ID}/reject`,
  method: 'PUT',
});

/** A question to support about a deposit. */
function askAboutDeposit(id: RecordID, content: string, captcha: CaptchaHandle | null): Order {
  const data = new FormData();
  data.append('content', content);
  return { url: `${reserve}/receipt/upload/${id}`, data, captcha, changes: [] };
}
const askAboutWithdrawal = (id: RecordID, content: string): Order => ({
  url: `${exchange}/sell-orders/${id}/send-zendesk-request/`,
  data: { content },
  changes: [],
});

/** The transaction history. Every load rejects when it fails; what changes something is an order for `useOrder`. */
export const ActivityServices = {
  getOrder,
  getReserveRecord,
  getCollateralRecord,
  getInOutSummary,
  getInOutRows,
  cancelDeposit,
  cancelExchangeWithdrawal,
  cancelReserve,
  cancelCollateral,
  askAboutDeposit,
  askAboutWithdrawal,
};
