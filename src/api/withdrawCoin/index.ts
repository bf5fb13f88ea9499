import BigNumber from 'bignumber.js';
import {
  amountOf,
  type Fields,
  knownAmount,
  knownRecord,
  knownRecords,
  numberOf,
  recordOf,
  recordsOf,
  withAmounts,
} from '../answers';
import { AccountServices, ownUrls } from '../auth';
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

const list = async (url: string) => knownRecords(await fetchTool.get(url), url);

/** Nothing goes over a network whose fee nobody knows. */
const readNetwork = (record: Fields) =>
  ({
    ...withAmounts(record, ['WithdrawFee'], ['MinWithdrawAmount']),
    ...(numberOf(record.WithdrawFee) === undefined && { WithdrawEnable: false }),
  }) as unknown as WithdrawNetwork;

/** Cents, in the units of a withdrawal. */
export const centsToUnits = (cents: unknown): number => new BigNumber(amountOf(cents)).times(1e6).toNumber();

const stablecoinsUrl = 'api/system/reserve-withdraw-coin-networks';
/** All that tells whether and how dollars can leave as stablecoins. */
export const stablecoinSubject = [ownUrls.attributes, ownUrls.availableWithdraw, stablecoinsUrl].join(' ');
/** The stablecoins in which dollars can leave, still without a balance. */
async function getStablecoins(): Promise<StablecoinCurrency[]> {
  const coins = await list(stablecoinsUrl);
  return coins.map((coin) => ({
    ...(coin as { Symbol: string }),
    Networks: recordsOf(coin.Networks).map((network) => ({
      ...readNetwork({
        ...network,
        WithdrawEnable: true,
        WithdrawFee: centsToUnits(network.WithdrawFeeAmount),
        MinWithdrawAmount: centsToUnits(network.WithdrawMinAmount ?? 0),
      }),
      Name: String(network.NetworkName || network.Network),
      WithdrawIntegerMultiple: 1,
    })),
    BinanceEnabled: true,
    Type: CRYPTO_TYPE.STABLECOIN,
  }));
}

/** The networks among which the customer of a coin chooses. */
async function getNetworks(asset: string): Promise<WithdrawNetwork[]> {
  const url = `${group}bne-collateral-withdraw-fee`;
  const answer = knownRecord(await fetchTool.get(url, { params: { asset } }), url);
  return recordsOf(answer.NetworkList).map((network) =>
    readNetwork({ ...network, MinWithdrawAmount: network.WithdrawMin }),
  );
}

/** What the one way out costs that a coin has. */
async function getOnlyNetwork(collateralId: number | string): Promise<WithdrawNetwork> {
  const url = `${group}collateral-withdraw-fee`;
  const answer = recordOf(await fetchTool.get(url, { params: { collateralId } }));
  knownAmount(answer.WithdrawFee, url);
  return readNetwork(answer);
}

/** Whether dollars of this customer may leave as stablecoins. */
async function mayUseStablecoins(): Promise<boolean> {
  const { IsBorrower, IsInternalUser } = await AccountServices.getAttributes();
  return IsBorrower === true || IsInternalUser === true;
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
