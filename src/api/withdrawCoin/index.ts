import BigNumber from 'bignumber.js';
import type { ErrorRecord } from '../../utils';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import {
  type CoinWithdrawFee,
  type CollateralWithdrawRequest,
  CRYPTO_TYPE,
  type StablecoinCurrency,
  type WithdrawNetwork,
  type WithdrawQuizQuestion,
} from './types';

export * from './types';

const group = 'api/collateral-loan/';

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const records = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : []);
const numberOf = (value: unknown) => Number(value) || 0;

/** A list of records, or the failure of whoever needs one. */
async function list(url: string): Promise<Record<string, unknown>[]> {
  const answer = await fetchTool.get(url);
  if (!Array.isArray(answer)) throw { url } satisfies ErrorRecord;
  return answer.filter(isRecord);
}

const readNetwork = (record: Record<string, unknown>) =>
  ({
    ...record,
    WithdrawFee: numberOf(record.WithdrawFee),
    MinWithdrawAmount: numberOf(record.MinWithdrawAmount),
  }) as WithdrawNetwork;

/** Cents, in the units of a withdrawal. */
export const centsToUnits = (cents: unknown): number => new BigNumber(numberOf(cents)).times(1e6).toNumber();

/** The stablecoins in which dollars can leave, still without a balance. */
async function getStablecoins(): Promise<StablecoinCurrency[]> {
  const coins = await list('api/system/reserve-withdraw-coin-networks');
  return coins.map((coin) => ({
    ...(coin as { Symbol: string }),
    Networks: records(coin.Networks).map((network) => ({
      ...readNetwork(network),
      Name: String(network.NetworkName || network.Network),
      WithdrawEnable: true,
      WithdrawFee: centsToUnits(network.WithdrawFeeAmount),
      MinWithdrawAmount: centsToUnits(network.WithdrawMinAmount),
      WithdrawIntegerMultiple: 1,
    })),
    BinanceEnabled: true,
    Type: CRYPTO_TYPE.STABLECOIN,
  }));
}

/** The networks among which the customer of a coin chooses. */
async function getNetworks(asset: string): Promise<WithdrawNetwork[]> {
  const url = `${group}bne-collateral-withdraw-fee`;
  const answer = await fetchTool.get(url, { params: { asset } });
  if (!isRecord(answer)) throw { url } satisfies ErrorRecord;
  return records(answer.NetworkList).map((network) =>
    readNetwork({ ...network, MinWithdrawAmount: network.WithdrawMin }),
  );
}

/** What the one way out costs that a coin has. */
async function getOnlyNetwork(collateralId: number | string): Promise<WithdrawNetwork> {
  const url = `${group}collateral-withdraw-fee`;
  const answer = await fetchTool.get(url, { params: { collateralId } });
  if (!isRecord(answer) || answer.WithdrawFee === undefined) throw { url } satisfies ErrorRecord;
  return readNetwork(answer);
}

/** Whether dollars of this customer may leave as stablecoins. */
async function mayUseStablecoins(): Promise<boolean> {
  const answer = await fetchTool.get('api/auth/attributes');
  return isRecord(answer) && (answer.IsBorrower === true || answer.IsInternalUser === true);
}

async function getQuiz(): Promise<WithdrawQuizQuestion[]> {
  const questions = await list(`${group}withdraw/quiz`);
  return questions
    .filter(({ Question, Answers }) => typeof Question === 'string' && Array.isArray(Answers))
    .map((question) => question as unknown as WithdrawQuizQuestion);
}

const getFees = async () => (await list('api/withdraw-fees')) as unknown as CoinWithdrawFee[];

/** Everything stands in the address, and nothing may answer from a cache. */
const orderOf = (request: CollateralWithdrawRequest): Order => ({
  url: `${group}collateral-withdraw`,
  params: { ...request, noneCacheUrl: Date.now() },
});

/** Coins on their way out. Every load rejects when it fails. */
export const WithdrawCoinServices = {
  getStablecoins,
  getNetworks,
  getOnlyNetwork,
  mayUseStablecoins,
  getQuiz,
  getFees,
  orderOf,
};
