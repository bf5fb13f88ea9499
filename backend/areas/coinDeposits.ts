import { createHash } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Area, type Call, Content, Refusal, refuse } from '../api.ts';
import { hour } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { needCaptcha } from './captcha.ts';
import { choosePayCoin } from './coinInterest.ts';
import {
  addressOf,
  type Coin,
  coinByID,
  coinBySymbol,
  coinRecord,
  coins,
  fromUnits,
  type Network,
  ownerOf,
  remainingCapOf,
  rulesOf,
  toUnits,
} from './coins.ts';

const sixHours = 6 * hour;

/**
 * Coins on their way in.
 * - waiting: announced, and not there yet;
 * - late: announced, and not there in time;
 * - review: there, but just this amount was never announced;
 * - done: on the account.
 */
export interface CoinDeposit {
  ID: number;
  coin: Coin;
  network: Network;
  amount: BigNumber;
  address: string;
  status: 'waiting' | 'late' | 'review' | 'done';
  at: number;
  txHash?: string;
}

function known(world: World, { ID }: Customer): CoinDeposit[] {
  const deposits = world.keep<CoinDeposit[]>(`coinDeposits.${ID}`, () => []);
  for (const deposit of deposits) {
    if (deposit.status === 'waiting' && world.clock.now() - deposit.at > sixHours) deposit.status = 'late';
  }
  return deposits;
}

/** Everything that has come in, is expected or is being looked at, the latest first. */
export function coinDepositsOf(world: World, customer: Customer): CoinDeposit[] {
  // Those of the years before have an entry in the ledger, and nothing else.
  const older = world.ledger.of(customer.ID, { account: 'available', kind: 'deposit' }).flatMap((entry) => {
    const coin = entry.reference ? undefined : coinBySymbol(entry.asset);
    if (!coin) return [];
    const deposit: CoinDeposit = {
      ID: entry.id,
      coin,
      network: coin.networks[0],
      amount: new BigNumber(entry.amount),
      address: addressOf(world, customer, coin),
      status: 'done',
      at: entry.at,
      txHash: createHash('sha256').update(`deposit ${entry.id}`).digest('hex'),
    };
    return [deposit];
  });
  return [...older, ...known(world, customer)].sort((one, other) => other.at - one.at);
}

/** A deposit that its customer will send. */
export function announce(
  world: World,
  customer: Customer,
  coin: Coin,
  network: Network,
  amount: BigNumber,
): CoinDeposit {
  const IDs = world.keep('coinDepositIDs', () => ({ last: 700_000 }));
  IDs.last += 1;
  const address = addressOf(world, customer, coin, network);
  const deposit: CoinDeposit = {
    ID: IDs.last,
    coin,
    network,
    amount,
    address,
    status: 'waiting',
    at: world.clock.now(),
  };
  known(world, customer).push(deposit);
  return deposit;
}

function credit(world: World, customer: Customer, deposit: CoinDeposit) {
  deposit.status = 'done';
  world.ledger.post({
    customerID: customer.ID,
    asset: deposit.coin.Symbol,
    account: 'available',
    amount: deposit.amount,
    kind: 'deposit',
    note: rulesOf(deposit.network).name,
    reference: `coinDeposit-${deposit.ID}`,
  });
}

/** A transfer arrives at an address that the application has shown to somebody. */
export function receiveCoins(world: World, address: string, amount: BigNumber.Value, txHash?: string): CoinDeposit {
  const owner = ownerOf(world, address);
  const customer = owner && world.customer(owner.customerID);
  const arrived = new BigNumber(amount);
  if (!customer || !arrived.gt(0)) throw new Error(`Nobody receives ${amount} at ${address}.`);

  const { coin, network } = owner;
  const announced = known(world, customer).find(
    (one) => one.coin === coin && one.status === 'waiting' && one.amount.eq(arrived),
  );
  const deposit = announced ?? announce(world, customer, coin, network, arrived);
  deposit.txHash = txHash ?? deposit.txHash ?? createHash('sha256').update(`deposit ${deposit.ID}`).digest('hex');
  if (coin.isFixed && !announced) deposit.status = 'review';
  else credit(world, customer, deposit);
  return deposit;
}

/** The transfer that somebody has made for an announced deposit: what has arrived with it is found at once. */
function name(world: World, customer: Customer, deposit: CoinDeposit, txHash: string) {
  deposit.txHash = txHash;
  const all = known(world, customer);
  const arrived = all.find((one) => one.status === 'review' && one.coin === deposit.coin && one.txHash === txHash);
  if (!arrived) return;
  all.splice(all.indexOf(arrived), 1);
  credit(world, customer, Object.assign(deposit, { amount: arrived.amount }));
}

/** The coins of the deposit list, in the exchange's words. */
function currencies(world: World, headers: Call['headers']) {
  const common = (coin: Coin) => {
    const { ID, Symbol: value, Name: label, IconURL, DepositMinAmount, IsBorrow } = coinRecord(world, coin, headers);
    return { ID, value, label, Name: label, IconURL, DepositMinAmount, IsBorrow };
  };
  const listed = coins.flatMap((coin): object[] => {
    if (!coin.exchangeChains) {
      const { Chains, Display, Symbol: symbol } = coinRecord(world, coin, headers);
      return [{ ...common(coin), Symbol: symbol, Display, Chains, collateral: true }];
    }
    return Object.values(coin.exchangeChains).map((chain) => ({ ...common(coin), chain, collateral: false }));
  });
  return [{ ID: 900, value: 'USD', label: 'US Dollar', Name: 'US Dollar', fiat: true }, ...listed];
}

/** Coins on their way in: where they are sent, what is announced, what arrives. */
export const coinDeposits: Area = (api, world) => {
  const unknown = refuse(-9000, 'This coin can’t be deposited now.');
  const wanted = (ID: unknown) => {
    const found = coinByID(ID);
    if (!found || found.network.isClosed) throw unknown;
    return found;
  };
  /** The developer reads how to send something there. */
  const shown = (customer: Customer, coin: Coin, network: Network) => {
    const address = addressOf(world, customer, coin, network);
    world.log(`${customer.Email} receives ${coin.Symbol} by /outside/blockchain/${address}?amount=${coin.minDeposit}`);
    return address;
  };

  // With a pay coin it stores a choice, without one it only answers.
  api.post('api/collateral-loan/collateral-address', ({ customer, query, headers }) => {
    const { coin, network } = wanted(query.collateralId ?? query.type);
    const pay = query.payCollateralID;
    if (pay && !choosePayCoin(world, customer, coin, coinByID(pay)?.coin)) {
      throw refuse(-9000, `Interest on ${coin.Symbol} can’t be paid in this coin.`);
    }
    return {
      Address: shown(customer, coin, network),
      Symbol: coin.Symbol,
      // 4 takes deposits of an announced amount.
      Type: coin.isFixed ? 4 : 1,
      Collateral: coinRecord(world, coin, headers),
    };
  });
  api.get('api/collateral-loan/collateral-remain-holding', ({ query }) => {
    return toUnits(remainingCapOf(world, wanted(query.collateralId).coin));
  });

  api.get('exchange-api/exchange/currencies/', ({ headers }) => currencies(world, headers));
  api.get('exchange-api/exchange/crypto-address/', ({ customer, query, headers }) => {
    const coin = coinBySymbol(query.currency);
    const network = coin?.networks.find(({ code }) => query.chain && coin.exchangeChains?.[code] === query.chain);
    if (!coin || !network) throw new Refusal(400, { code: 'invalid_chain', message: 'Please choose another network.' });
    return { crypto_address: shown(customer, coin, network), icon_url: coinRecord(world, coin, headers).IconURL };
  });

  api.post('api/collateral-loan/collateral-deposit-fixed', ({ customer, body }) => {
    const { coin, network } = wanted(body.CollateralID);
    const amount = fromUnits(body.CollateralAmount);
    if (!coin.isFixed) throw unknown;
    if (!amount.gt(0) || !Number.isInteger(body.CollateralAmount)) throw refuse(-9000, 'invalid argument');
    return { ID: announce(world, customer, coin, network, amount).ID };
  });
  api.post('api/collateral-loan/collateral-deposit-fixed-txhash/:id', ({ customer, params, body, headers }) => {
    needCaptcha(world, headers);
    const deposit = known(world, customer).find(({ ID }) => String(ID) === params.id);
    if (!deposit || deposit.status === 'done') throw refuse(-9000, 'This deposit is not waiting for a transaction.');
    if (!/^(0x)?[0-9a-f]{64}$/i.test(body.TxHash)) throw refuse(-9000, 'This is not a transaction hash.');
    name(world, customer, deposit, body.TxHash);
    return true;
  });

  // What somebody sends from a wallet of their own.
  api.open.get('outside/blockchain/:address', ({ params, query }) => {
    const { coin, amount, status } = receiveCoins(world, params.address ?? '', query.amount ?? 0, query.hash);
    return new Content(`${amount.toFixed()} ${coin.Symbol}: ${status}`, 'text/plain');
  });
};
