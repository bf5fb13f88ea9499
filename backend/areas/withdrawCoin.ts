/*
 * Tells the application what coin withdrawals cost and over which networks they go, and takes the
 * orders for them. Collateral coins are ordered through a route here, while dollars paid out as a
 * stablecoin enter through the exported withdrawStablecoin. Both find the coin and the network
 * first, then check the amount and the address, then the customer's permission, and only then call
 * withdraw, which makes the order. Amounts change their unit on the way: requests bring whole
 * units or cents, while the checks and the order reckon in coins or dollars.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse } from '../api.ts';
import { day, iso } from '../time.ts';
import type { World } from '../world.ts';
import {
  type Coin,
  coinByID,
  coinBySymbol,
  coinRecord,
  coins,
  fromUnits,
  type Network,
  rulesOf,
  toUnits,
  unit,
} from './coins.ts';
import { needSecondFactor } from './secondFactor.ts';
import { withdraw } from './withdrawals/book.ts';
import { collateralRecord, reserveRecord } from './withdrawals/records.ts';
import { suspensionOf, takesBonus } from './withdrawFiat.ts';

/** A coin that leaves in whole steps only, in coins. */
const steps: Partial<Record<string, number>> = { LINK: 0.001, DOGE: 1 };
/**
 * Coins without an entry may leave in steps of a single unit. The same step is sent to the
 * application and checked again when an order arrives.
 */
const stepOf = ({ Symbol: symbol }: Coin) => steps[symbol] ?? 1 / unit;

/**
 * Networks without an entry get undefined as their tip.
 */
const tips: Partial<Record<Network['code'], string>> = {
  BSC: 'Please make sure that your wallet supports the BNB Smart Chain. Exchanges often credit these transfers later.',
};

/**
 * Takes unknown because the code comes straight from a request; a missing or foreign one simply
 * matches no network.
 */
const isCode = (value: unknown) => (one: Network) => one.code === value;

/** What a network asks of a withdrawal; amounts in whole units. */
function networkRecord(coin: Coin, one: Network) {
  // Patterns as strings. They go to the application here, and needGoodAddress tests with the same
  // ones, so both sides judge an address alike.
  const { name, address, memo } = rulesOf(one);
  // The ID joins the coin with the place of the network: coin 7 over its second network is 107.
  // Changing the order of a coin's networks therefore changes their IDs. The network has to be the
  // very object from coin.networks, because indexOf gives -1 for a copy.
  return {
    // Names the coin as well.
    ID: coin.ID + 100 * coin.networks.indexOf(one),
    Network: one.code,
    Name: name,
    WithdrawFee: toUnits(one.withdrawFee),
    WithdrawMin: toUnits(one.minWithdrawal),
    MinWithdrawAmount: toUnits(one.minWithdrawal),
    WithdrawIntegerMultiple: toUnits(stepOf(coin)),
    WithdrawEnable: !one.isClosed,
    AddressRegex: address,
    MemoRegex: memo,
    IsCheapTransferFee: Boolean(one.isCheap),
    SpecialTips: tips[one.code],
  };
}

/** The stablecoins in which dollars are paid out; amounts in cents. */
const stablecoins = (world: World, headers: Call['headers']) =>
  coins
    .filter(({ isStable }) => isStable)
    .map((coin) => {
      const { Symbol: symbol, Name, IconURL } = coinRecord(world, coin, headers);
      // Closed networks are dropped here, while the collateral routes keep them and mark them with
      // WithdrawEnable. A coin whose networks are all closed stays in the list with none. The IDs
      // don't shift, since networkRecord counts in the full list.
      const Networks = coin.networks
        .filter(({ isClosed }) => !isClosed)
        .map((one) => {
          // The amounts in this record are in units, so they aren't taken over. Fee and minimum
          // are reckoned again in cents, and rounding removes what floating point adds: 1.1 * 100
          // is slightly more than 110.
          const { ID, Network, Name: NetworkName, ...rest } = networkRecord(coin, one);
          return {
            ID,
            Network,
            NetworkName,
            WithdrawFeeAmount: Math.round(one.withdrawFee * 100),
            WithdrawMinAmount: Math.round(one.minWithdrawal * 100),
            AddressRegex: rest.AddressRegex,
            MemoRegex: rest.MemoRegex,
            IsCheapTransferFee: rest.IsCheapTransferFee,
            SpecialTips: rest.SpecialTips,
          };
        });
      return { Symbol: symbol, Name, IconURL, Networks };
    });

/** What the fees' page tells of a coin; amounts in coins. */
function feeRecord(world: World, coin: Coin, headers: Call['headers']) {
  const now = world.clock.now();
  // Today's price and those of the 30 days before, today's first. A day without a price counts as
  // 0, which then also becomes the minimum.
  const prices = Array.from({ length: 31 }, (_, days) => world.prices.of(coin.Symbol, now - days * day) ?? 0);
  const fees = (one: Network) => ({
    Network: one.code,
    WithdrawFee: one.withdrawFee,
    MinWithdrawAmount: one.minWithdrawal,
  });
  // The first network gives the fees of the record itself, the rest go to ExtraNetworks. That list
  // is empty for a coin with one network.
  const [usual, ...others] = coin.networks;
  // LtvDate is rounded down to a whole number of weeks since the epoch, so it stays the same for
  // seven days: on day 10 it is day 7.
  return {
    Asset: coin.Symbol,
    IconURL: coinRecord(world, coin, headers).IconURL,
    ...fees(usual),
    Value: prices[0],
    Min30Value: Math.min(...prices),
    RecallExcess: coin.LvtPer + 50,
    LvtPer: coin.LvtPer,
    LtvDate: iso(now - (now % (7 * day))),
    ExtraNetworks: others.map(fees),
  };
}

/**
 * Result is the index of the right answer, from 0, so moving the answers means changing it too.
 * The names in braces aren't filled in here; the route sends them as they stand.
 */
const quiz = [
  {
    Question: 'You are about to withdraw over {network}. What must the receiving wallet support?',
    Answers: ['Nothing in particular', 'The network {name}', 'Every network there is'],
    Result: 1,
    Hint: 'Ask the receiver first when you are not sure.',
  },
  {
    Question: 'What happens when you send over {standard} to a wallet that takes {otherStandard} only?',
    Answers: ['The coins can be lost', 'The coins come back the same day', 'The wallet changes the network by itself'],
    Result: 0,
    Hint: 'Nobody can bring them back.',
  },
  {
    Question: 'Who can take a withdrawal back once it has been sent?',
    Answers: ['The support', 'The receiving exchange', 'Nobody'],
    Result: 2,
    Hint: 'Please check the address before you confirm.',
  },
];

/**
 * One refusal for requests that the application wouldn't send by itself. It's made once and thrown
 * from several checks, so it doesn't tell which of them failed.
 */
const invalid = refuse(-9000, 'invalid argument');

/** Refuses whom the application doesn't let through either. */
export function needPermission(world: World, { customer, headers }: Call) {
  // Number lets a level kept as text pass too, and a missing one becomes NaN, which isn't in the
  // list.
  if (![6, 7].includes(Number(customer.profile.VerifiedLevel))) {
    throw refuse(-1086, 'Please verify your identity before you withdraw.');
  }
  const suspension = suspensionOf(world, customer);
  if (suspension) throw refuse(-9000, suspension);
  // Comes last, so that a code is looked at only when nothing else stands in the way.
  needSecondFactor(world, customer, headers);
}

/** Refuses what would be lost on the way. */
function needGoodAddress(network: Network, address: string, memo: string | undefined) {
  const rules = rulesOf(network);
  if (network.isClosed) throw refuse(-9000, 'This network is closed for withdrawals at the moment.');
  // Nothing is added to the pattern, so it has to bring its own anchors if the whole address is to
  // match.
  if (!new RegExp(rules.address).test(address)) throw refuse(-9000, 'This is no address of the network you chose.');
  // A missing memo is tested as an empty text, so it is refused wherever the pattern asks for
  // characters.
  if (rules.memo && !new RegExp(rules.memo).test(memo ?? '')) throw refuse(-9000, 'This network needs a memo.');
}

/**
 * Returns the refusal; the caller throws it. The least amount is in coins, or in dollars for a
 * stablecoin.
 */
const tooLittle = (least: number, symbol: string) =>
  refuse(-9000, `The least you can withdraw over this network is ${least} ${symbol}.`);

/** Dollars that are paid out in a stablecoin: what "api/reserve/transfer" does with type 7. */
export function withdrawStablecoin(world: World, call: Call) {
  const { customer, body } = call;
  // The ID names coin and network together, as networkRecord builds it. An unknown one leaves both
  // undefined, which the next check refuses.
  const { coin, network } = coinByID(body.SysCoinID) ?? {};
  // Amount has to be a real number of whole cents: isInteger converts nothing, so the text "2500"
  // is refused.
  if (!coin?.isStable || !network || typeof body.To !== 'string' || !Number.isInteger(body.Amount)) throw invalid;
  // From cents to dollars: 2550 becomes 25.5.
  const amount = new BigNumber(body.Amount).div(100);
  if (!amount.gte(network.minWithdrawal)) throw tooLittle(network.minWithdrawal, 'USD');
  // False also for an amount above what can be withdrawn, so a lack of balance isn't reported as a
  // matter of the bonus.
  if (takesBonus(world, customer, amount)) throw refuse(-2015, 'Your bonus can’t be withdrawn yet.');
  needGoodAddress(network, body.To, body.Memo);
  needPermission(world, call);
  const order = withdraw(world, customer, {
    kind: 'stablecoin',
    amount,
    fee: network.withdrawFee,
    address: { address: body.To, network: network.code, memo: body.Memo, symbol: coin.Symbol },
  });
  // The ID goes back as it came, with the network in it.
  return { ...reserveRecord(world, order), SysCoin: { ID: Number(body.SysCoinID), Symbol: coin.Symbol } };
}

/** Coins on their way out: over which networks, what that costs, and the order itself. */
export const withdrawCoin: Area = (api, world) => {
  const wanted = (coin: Coin | undefined): Coin => {
    if (!coin) throw invalid;
    return coin;
  };

  // Answers for the coin's first network, whichever one the ID names.
  api.get('api/collateral-loan/collateral-withdraw-fee', ({ query }) => {
    const coin = wanted(coinByID(query.collateralId)?.coin);
    return networkRecord(coin, coin.networks[0]);
  });
  // Looks the coin up by its symbol and lists all its networks, closed ones included.
  api.get('api/collateral-loan/bne-collateral-withdraw-fee', ({ query }) => {
    const coin = wanted(coinBySymbol(query.asset));
    return { NetworkList: coin.networks.map((one) => networkRecord(coin, one)) };
  });
  api.get('api/system/reserve-withdraw-coin-networks', ({ headers }) => stablecoins(world, headers));
  api.get('api/withdraw-fees', ({ headers }) =>
    coins.filter(({ isStable }) => !isStable).map((coin) => feeRecord(world, coin, headers)),
  );
  api.get('api/collateral-loan/withdraw/quiz', () => quiz);

  api.post('api/collateral-loan/collateral-withdraw', (call) => {
    const { customer, query, headers } = call;
    const { coin } = coinByID(query.collateralId) ?? {};
    // With several networks the request has to name one of them. A coin with a single network uses
    // it, whatever the request says.
    const network =
      coin && (coin.networks.length > 1 ? coin.networks.find(isCode(query.bneNetwork)) : coin.networks[0]);
    // The symbol has to agree with the ID, so that a mix-up of the two can't send another coin.
    // The amount is digits only: "1.5", "-1" and an empty text are refused.
    if (!coin || !network || coin.Symbol !== query.symbol || !/^\d+$/.test(query.amount ?? '')) throw invalid;
    const amount = fromUnits(query.amount ?? 0);
    if (amount.lt(network.minWithdrawal)) throw tooLittle(network.minWithdrawal, coin.Symbol);
    // Has to be asked in coins, after the conversion: 2.5 DOGE leave 0.5 over a step of 1 and are
    // refused, 3 DOGE pass.
    if (!amount.mod(stepOf(coin)).isZero()) throw invalid;
    needGoodAddress(network, query.receiver ?? '', query.bep2Memo);
    // Follows the checks of the request itself and stands directly before the order, which must
    // not be made without it.
    needPermission(world, call);
    const order = withdraw(world, customer, {
      kind: 'coin',
      asset: coin.Symbol,
      amount,
      fee: network.withdrawFee,
      address: { address: query.receiver ?? '', network: network.code, memo: query.bep2Memo, symbol: coin.Symbol },
    });
    return collateralRecord(order, coinRecord(world, coin, headers));
  });
};
