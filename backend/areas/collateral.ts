import BigNumber from 'bignumber.js';
import { type Area, type Call, Content } from '../api.ts';
import type { Customer, World } from '../world.ts';

const unit = 1e8;

interface Coin {
  ID: number;
  Symbol: string;
  Name: string;
  LvtPer: number;
  /** Percent a year; none earns nothing. */
  flexRate?: number;
  /** Coins. */
  minDeposit: number;
  stable?: boolean;
  staking?: boolean;
  network: string;
}

const coins: Coin[] = [
  {
    ID: 1,
    Symbol: 'BTC',
    Name: 'Bitcoin',
    LvtPer: 150,
    flexRate: 3,
    minDeposit: 0.0005,
    network: 'Bitcoin',
  },
  {
    ID: 2,
    Symbol: 'ETH',
    Name: 'Ethereum',
    LvtPer: 150,
    flexRate: 3.5,
    minDeposit: 0.01,
    staking: true,
    network: 'ERC20',
  },
  {
    ID: 3,
    Symbol: 'USDT',
    Name: 'Tether',
    LvtPer: 110,
    flexRate: 5,
    minDeposit: 10,
    stable: true,
    network: 'ERC20',
  },
  {
    ID: 4,
    Symbol: 'USDC',
    Name: 'USD Coin',
    LvtPer: 110,
    flexRate: 5,
    minDeposit: 10,
    stable: true,
    network: 'ERC20',
  },
  {
    ID: 5,
    Symbol: 'ADA',
    Name: 'Cardano',
    LvtPer: 170,
    flexRate: 2,
    minDeposit: 5,
    staking: true,
    network: 'Cardano',
  },
  {
    ID: 6,
    Symbol: 'SOL',
    Name: 'Solana',
    LvtPer: 170,
    minDeposit: 0.1,
    staking: true,
    network: 'Solana',
  },
  { ID: 7, Symbol: 'XRP', Name: 'XRP', LvtPer: 170, minDeposit: 20, network: 'XRP Ledger' },
  {
    ID: 8,
    Symbol: 'DOT',
    Name: 'Polkadot',
    LvtPer: 170,
    flexRate: 2,
    minDeposit: 1,
    staking: true,
    network: 'Polkadot',
  },
  { ID: 9, Symbol: 'LINK', Name: 'Chainlink', LvtPer: 170, minDeposit: 1, network: 'ERC20' },
  { ID: 10, Symbol: 'LTC', Name: 'Litecoin', LvtPer: 160, minDeposit: 0.1, network: 'Litecoin' },
  { ID: 11, Symbol: 'BCH', Name: 'Bitcoin Cash', LvtPer: 160, minDeposit: 0.01, network: 'Bitcoin Cash' },
  { ID: 12, Symbol: 'AAVE', Name: 'Aave', LvtPer: 180, minDeposit: 0.1, network: 'ERC20' },
  { ID: 13, Symbol: 'DOGE', Name: 'Dogecoin', LvtPer: 180, minDeposit: 50, network: 'Dogecoin' },
  { ID: 14, Symbol: 'QOX', Name: 'Qox', LvtPer: 200, flexRate: 4, minDeposit: 100, network: 'ERC20' },
];

/** The coin in which the customer wants the interest of another one paid, by coin. */
const payCoinsOf = (world: World, { ID }: Customer) => world.keep(`payCoins.${ID}`, () => new Map<number, number>());

const iconOf = (symbol: string, { host }: Call['headers']) => `http://${host}/outside/coins/${symbol}.svg`;

/** The coin as every list and loan shows it. */
function coinRecord(world: World, coin: Coin, headers: Call['headers']) {
  const record = {
    ID: coin.ID,
    Symbol: coin.Symbol,
    Name: coin.Name,
    Display: coin.Symbol,
    IconURL: iconOf(coin.Symbol, headers),
    Value: world.prices.of(coin.Symbol),
    LvtPer: coin.LvtPer,
    FlexEnabled: Boolean(coin.flexRate),
    FlexMaxAmount: 1_000_000 * unit,
    DepositMinAmount: coin.minDeposit,
    IsStaking: Boolean(coin.staking),
    StakingDiscountRate: coin.staking ? 100 : 0,
    IsStablecoin: Boolean(coin.stable),
  };
  const network = { ...record, DepositNetwork: coin.network, DepositNetworkName: coin.network, DepositEnabled: true };
  return { ...record, Chains: [network] };
}

/** In which coins the interest of this one can be paid. */
function flexOptions(world: World, coin: Coin, headers: Call['headers']) {
  if (!coin.flexRate) return [];
  const others = coins.filter((one) => one === coin || one.Symbol === 'USDT');
  return others.map((pay) => ({
    CollateralID: coin.ID,
    PayCollateralID: pay.ID,
    PayCollateral: coinRecord(world, pay, headers),
    Rate: coin.flexRate,
    ApyRate: new BigNumber(Math.expm1((coin.flexRate ?? 0) / 100)).times(100).decimalPlaces(2).toNumber(),
  }));
}

const units = (amount: BigNumber) => amount.times(unit).integerValue(BigNumber.ROUND_DOWN).toNumber();

function balances(world: World, customer: Customer, headers: Call['headers']) {
  const payCoins = payCoinsOf(world, customer);
  return coins.flatMap((coin) => {
    const available = world.ledger.balance(customer.ID, 'available', coin.Symbol);
    const holding = world.ledger.balance(customer.ID, 'collateral', coin.Symbol);
    if (available.isZero() && holding.isZero()) return [];
    const payCoin = coins.find((one) => one.ID === payCoins.get(coin.ID));
    return {
      ID: coin.ID,
      Symbol: coin.Symbol,
      Balance: units(available),
      HoldingBalance: units(holding),
      SmallBalance: available.times(unit).mod(1).times(unit).integerValue(BigNumber.ROUND_DOWN).toNumber(),
      ExchangeRate: world.prices.of(coin.Symbol),
      Collateral: coinRecord(world, coin, headers),
      PayCollateral: payCoin ? coinRecord(world, payCoin, headers) : null,
      CanTopUp: true,
      CanWithdraw: true,
    };
  });
}

/** Cents that the coins at hand are good for. */
export function creditOf(world: World, { ID }: Customer): number {
  const worth = coins.map((coin) =>
    world.ledger
      .balance(ID, 'available', coin.Symbol)
      .times(world.prices.of(coin.Symbol) ?? 0)
      .times(100)
      .div(coin.LvtPer),
  );
  return BigNumber.sum(0, ...worth)
    .times(100)
    .integerValue(BigNumber.ROUND_DOWN)
    .toNumber();
}

const pairCoins = [
  [1, 'USDT', 'BTC', 150, 8],
  [2, 'USDT', 'ETH', 150, 9],
  [3, 'USDT', 'ADA', 200, 12],
  [4, 'USDC', 'BTC', 150, 8],
] as const;

/** Coins: what there is, what it is worth, what the customer holds. */
export const collateral: Area = (api, world) => {
  const bySymbol = (symbol: string) => coins.find((coin) => coin.Symbol === symbol) as Coin;
  const listed = ({ query, headers }: Call) =>
    coins
      .filter((coin) => coin.Symbol !== query.excludes && (query.flexEnabled !== 'true' || coin.flexRate))
      .map((coin) => ({ ...coinRecord(world, coin, headers), CollateralFlexs: flexOptions(world, coin, headers) }));

  api.get('api/collateral-loan/all-collaterals', listed);
  api.get('api/collateral-loan/collaterals', listed);
  api.get('api/collateral-loan/collateral-balance', ({ customer, headers }) => balances(world, customer, headers));
  api.get('api/collateral-loan/collateral-credit/available', ({ customer }) => creditOf(world, customer));
  api.get('api/collateral-loan/collateral-price', ({ query }) => {
    const asked = (query.symbol ?? '').split(',');
    return Object.fromEntries(asked.map((symbol) => [symbol, world.prices.of(symbol)]));
  });

  api.get('api/collateral-pairs/pairs', ({ headers }) =>
    pairCoins.map(([ID, margin, borrowed, LtvRate, InterestRate]) => ({
      ID,
      Symbol: `${borrowed}/${margin}`,
      Collateral: coinRecord(world, bySymbol(margin), headers),
      BorrowCollateral: coinRecord(world, bySymbol(borrowed), headers),
      LtvRate,
      InterestRate,
      BorrowFeeRate: 0.2,
      RepayFeeRate: 0.2,
      SafePriceRate: 5,
      LiqRate: 110,
      LimitPickPriceRate: 10,
      MinTradeValue: 10,
      MaxTradeValue: 50_000,
      AvailableBalance: Math.floor((1_000_000 / (world.prices.of(borrowed) ?? 1)) * unit),
      Balance: 100 - ID,
    })),
  );
  /** Positions, by customer and mode; short selling opens them. */
  api.get('api/collateral-pairs/users', ({ customer, query }) =>
    world.keep<unknown[]>(`shortPositions.${customer.ID}.${query.trial === 'true' ? 'demo' : 'live'}`, () => []),
  );

  api.open.get('outside/coins/:file', async ({ params }) => {
    const symbol = coins.find((coin) => params.file === `${coin.Symbol}.svg`)?.Symbol;
    const drawing =
      symbol && (await import(`@web3icons/core/svgs/tokens/background/${symbol}.svg.js`).catch(() => null));
    const own = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="12" fill="#0466D7"/>
<text x="12" y="16.5" font-family="sans-serif" font-size="13" fill="#fff" text-anchor="middle">${symbol?.[0] ?? '?'}</text></svg>`;
    return new Content(drawing?.default?.default ?? drawing?.default ?? own, 'image/svg+xml');
  });
};
