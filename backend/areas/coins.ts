import { createHash } from 'node:crypto';
import BigNumber from 'bignumber.js';
import type { Call } from '../api.ts';
import type { Customer, World } from '../world.ts';

/** Amounts go over the wire in whole units: this many make a coin. */
export const unit = 1e8;
export const toUnits = (amount: BigNumber.Value): number =>
  new BigNumber(amount).times(unit).integerValue(BigNumber.ROUND_DOWN).toNumber();
export const fromUnits = (amount: BigNumber.Value): BigNumber => new BigNumber(amount).div(unit);

const base58 = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
const bech32 = '023456789acdefghjklmnpqrstuvwxyz';
const hex = '0123456789abcdef';

/** A blockchain: how customers call it, and what its addresses look like. */
interface Chain {
  name: string;
  start: string;
  letters: string;
  length: number;
  /** The pattern of the memo without which a withdrawal is lost. */
  memo?: string;
}

const chains = {
  BTC: { name: 'Bitcoin', start: '1', letters: base58, length: 33 },
  ETH: { name: 'Ethereum (ERC20)', start: '0x', letters: hex, length: 40 },
  BSC: { name: 'BNB Smart Chain (BEP20)', start: '0x', letters: hex, length: 40 },
  TRX: { name: 'Tron (TRC20)', start: 'T', letters: base58, length: 33 },
  MATIC: { name: 'Polygon', start: '0x', letters: hex, length: 40 },
  ADA: { name: 'Cardano', start: 'addr1', letters: bech32, length: 53 },
  SOL: { name: 'Solana', start: '', letters: base58, length: 44 },
  XRP: { name: 'XRP Ledger', start: 'r', letters: base58, length: 33, memo: '^[0-9]{1,10}$' },
  DOT: { name: 'Polkadot', start: '1', letters: base58, length: 46 },
  LTC: { name: 'Litecoin', start: 'L', letters: base58, length: 33 },
  BCH: { name: 'Bitcoin Cash', start: 'q', letters: bech32, length: 41 },
  DOGE: { name: 'Dogecoin', start: 'D', letters: base58, length: 33 },
} satisfies Record<string, Chain>;

/** A way for a coin in and out. Amounts are coins. */
export interface Network {
  /** What withdrawals and saved addresses name. */
  code: keyof typeof chains;
  withdrawFee: number;
  minWithdrawal: number;
  /** Lower fees and faster transfers. */
  isCheap?: boolean;
  /** Nothing can be sent over it now, in neither direction. */
  isClosed?: boolean;
}

export interface Coin {
  ID: number;
  Symbol: string;
  Name: string;
  /** Security for a loan, in percent of it. */
  LvtPer: number;
  /** Its price leaps: what secures loans can't be taken back at the moment. */
  isRecallBlocked?: boolean;
  /** Percent a year; a coin without it earns nothing. */
  flexRate?: number;
  /** Only so much of it earns. */
  flexCap?: number;
  minDeposit: number;
  /** How much of it the platform takes as security from everybody together. */
  borrowCap: number;
  isStable?: boolean;
  isStaking?: boolean;
  /** The first one is the usual one. */
  networks: [Network, ...Network[]];
  /** A deposit is announced first, with its exact amount. */
  isFixed?: boolean;
  /** The deposit list sends it by the exchange's own addresses: what the exchange calls each network. */
  exchangeChains?: Partial<Record<Network['code'], string>>;
}

const network = (
  code: Network['code'],
  withdrawFee: number,
  minWithdrawal: number,
  more: Partial<Network> = {},
): Network => ({ code, withdrawFee, minWithdrawal, ...more });

/** Every coin of the platform. */
export const coins: Coin[] = [
  {
    ID: 1,
    Symbol: 'BTC',
    Name: 'Bitcoin',
    LvtPer: 150,
    flexRate: 3,
    flexCap: 10,
    minDeposit: 0.0005,
    borrowCap: 900,
    networks: [network('BTC', 0.0004, 0.001)],
  },
  {
    ID: 2,
    Symbol: 'ETH',
    Name: 'Ethereum',
    LvtPer: 150,
    flexRate: 3.5,
    flexCap: 150,
    minDeposit: 0.01,
    borrowCap: 12_000,
    isStaking: true,
    networks: [network('ETH', 0.003, 0.01), network('BSC', 0.0002, 0.002, { isCheap: true })],
  },
  {
    ID: 3,
    Symbol: 'USDT',
    Name: 'Tether',
    LvtPer: 110,
    flexRate: 5,
    flexCap: 250_000,
    minDeposit: 10,
    borrowCap: 5_000_000,
    isStable: true,
    networks: [
      network('ETH', 8, 20),
      network('TRX', 1, 10, { isCheap: true }),
      network('BSC', 0.5, 10, { isCheap: true }),
      network('MATIC', 0.8, 10, { isClosed: true }),
    ],
  },
  {
    ID: 4,
    Symbol: 'USDC',
    Name: 'USD Coin',
    LvtPer: 110,
    flexRate: 5,
    flexCap: 250_000,
    minDeposit: 10,
    borrowCap: 5_000_000,
    isStable: true,
    networks: [network('ETH', 8, 20), network('TRX', 1, 10, { isCheap: true })],
    exchangeChains: { ETH: 'deposit_erc20', TRX: 'deposit_trc20' },
  },
  {
    ID: 5,
    Symbol: 'ADA',
    Name: 'Cardano',
    LvtPer: 170,
    flexRate: 2,
    flexCap: 500_000,
    minDeposit: 5,
    borrowCap: 8_000_000,
    isStaking: true,
    networks: [network('ADA', 1, 10)],
  },
  {
    ID: 6,
    Symbol: 'SOL',
    Name: 'Solana',
    LvtPer: 170,
    minDeposit: 0.1,
    borrowCap: 40_000,
    isStaking: true,
    networks: [network('SOL', 0.01, 0.1)],
  },
  {
    ID: 7,
    Symbol: 'XRP',
    Name: 'XRP',
    LvtPer: 170,
    minDeposit: 20,
    borrowCap: 1_500_000,
    networks: [network('XRP', 0.25, 30)],
  },
  {
    ID: 8,
    Symbol: 'DOT',
    Name: 'Polkadot',
    LvtPer: 170,
    flexRate: 2,
    flexCap: 50_000,
    minDeposit: 1,
    borrowCap: 300_000,
    isStaking: true,
    networks: [network('DOT', 0.1, 1.5)],
  },
  {
    ID: 9,
    Symbol: 'LINK',
    Name: 'Chainlink',
    LvtPer: 170,
    minDeposit: 1,
    borrowCap: 100_000,
    networks: [network('ETH', 0.4, 1), network('BSC', 0.02, 0.5, { isCheap: true })],
  },
  {
    ID: 10,
    Symbol: 'LTC',
    Name: 'Litecoin',
    LvtPer: 160,
    minDeposit: 0.1,
    borrowCap: 20_000,
    networks: [network('LTC', 0.001, 0.02)],
  },
  {
    ID: 11,
    Symbol: 'BCH',
    Name: 'Bitcoin Cash',
    LvtPer: 160,
    minDeposit: 0.01,
    borrowCap: 4000,
    isFixed: true,
    networks: [network('BCH', 0.001, 0.02)],
  },
  {
    ID: 12,
    Symbol: 'AAVE',
    Name: 'Aave',
    LvtPer: 180,
    isRecallBlocked: true,
    minDeposit: 0.1,
    borrowCap: 15_000,
    networks: [network('ETH', 0.08, 0.2)],
  },
  {
    ID: 13,
    Symbol: 'DOGE',
    Name: 'Dogecoin',
    LvtPer: 180,
    minDeposit: 50,
    // None at the moment.
    borrowCap: 0,
    networks: [network('DOGE', 4, 20)],
  },
  {
    ID: 14,
    Symbol: 'QOX',
    Name: 'Qox',
    LvtPer: 200,
    flexRate: 4,
    flexCap: 5_000_000,
    minDeposit: 100,
    borrowCap: 2_000_000,
    networks: [network('ETH', 60, 150), network('BSC', 5, 50, { isCheap: true })],
  },
];

/** Deposits name a coin together with its network: the usual one by the coin's own number. */
const idOn = (coin: Coin, one: Network) => coin.ID + 100 * coin.networks.indexOf(one);

export const coinBySymbol = (symbol: unknown): Coin | undefined => coins.find((coin) => coin.Symbol === symbol);

/** Which coin a number means, and over which network. */
export function coinByID(ID: unknown): { coin: Coin; network: Network } | undefined {
  for (const coin of coins) {
    const found = coin.networks.find((one) => String(idOn(coin, one)) === String(ID));
    if (found) return { coin, network: found };
  }
  return undefined;
}

/** What the withdrawal over a network is held to: its name, and the patterns of an address and of a memo. */
export function rulesOf({ code }: Network): { name: string; address: string; memo?: string } {
  const { name, start, letters, memo }: Chain = chains[code];
  return { name, memo, address: letters === hex ? '^0x[0-9a-fA-F]{40}$' : `^${start}[${letters}]{25,100}$` };
}

/** Whose coins arrive at which address. */
const addresses = (world: World) =>
  world.keep('coinAddresses', () => new Map<string, { customerID: number; coin: Coin; network: Network }>());

export const ownerOf = (world: World, address: string) => addresses(world).get(address);

/** Where a customer's coins arrive: an address of its own for each coin and network, always the same one. */
export function addressOf(world: World, { ID }: Customer, coin: Coin, one: Network = coin.networks[0]): string {
  const { start, letters, length }: Chain = chains[one.code];
  const bytes = createHash('sha512').update(`${ID} ${coin.Symbol} ${one.code}`).digest();
  const address = start + Array.from({ length }, (_, index) => letters[(bytes[index] ?? 0) % letters.length]).join('');
  addresses(world).set(address, { customerID: ID, coin, network: one });
  return address;
}

/**
 * Coins on the customer's account: "available", "collateral" when they secure the credit line, or "pledged" when they
 * secure one loan alone.
 */
export const balanceOf = (world: World, { ID }: Customer, { Symbol: symbol }: Coin, account = 'available') =>
  world.ledger.balance(ID, account, symbol);

/** The accounts whose coins secure loans. */
const securing = ['collateral', 'pledged'];
export const securedOf = (world: World, customer: Customer, coin: Coin) =>
  BigNumber.sum(...securing.map((account) => balanceOf(world, customer, coin, account)));

/** How much more of the coin the platform takes as security, from everybody together. */
export function remainingCapOf(world: World, { Symbol: symbol, borrowCap }: Coin): BigNumber {
  const taken = world.ledger.entries.filter(({ account, asset }) => asset === symbol && securing.includes(account));
  return BigNumber.max(new BigNumber(borrowCap).minus(BigNumber.sum(0, ...taken.map(({ amount }) => amount))), 0);
}

/** The percentage of a loan at which its security is sold: well before it is worth less than the loan. */
export const liquidationOf = ({ LvtPer }: Coin) => Math.round(100 + 0.4 * (LvtPer - 100));

const iconOf = (symbol: string, { host }: Call['headers']) => `http://${host}/outside/coins/${symbol}.png`;

/** The coin as every list, loan and order shows it. */
export function coinRecord(world: World, coin: Coin, headers: Call['headers']) {
  const record = {
    ID: coin.ID,
    Symbol: coin.Symbol,
    Name: coin.Name,
    Display: coin.Symbol,
    IconURL: iconOf(coin.Symbol, headers),
    Value: world.prices.of(coin.Symbol),
    LvtPer: coin.LvtPer,
    LiqPer: liquidationOf(coin),
    Liq3Per: coin.LvtPer,
    AutoTopupPer: liquidationOf(coin),
    AutoTopupToPer: coin.LvtPer,
    FlexEnabled: Boolean(coin.flexRate),
    FlexMaxAmount: toUnits(coin.flexCap ?? 0),
    DepositMinAmount: toUnits(coin.minDeposit),
    IsBorrow: true,
    IsStaking: Boolean(coin.isStaking),
    StakingDiscountRate: coin.isStaking ? 100 : 0,
    IsStablecoin: Boolean(coin.isStable),
    BinanceEnabled: coin.networks.length > 1,
    AddressTagEnabled: Boolean(rulesOf(coin.networks[0]).memo),
    DepositNetwork: coin.isFixed ? '' : coin.networks[0].code,
    DepositNetworkName: rulesOf(coin.networks[0]).name,
  };
  const Chains = coin.networks.map((one) => ({
    ...record,
    ID: idOn(coin, one),
    // 4 takes deposits of an announced amount.
    WalletType: coin.isFixed ? 4 : 1,
    DepositNetwork: coin.isFixed ? '' : one.code,
    DepositNetworkName: rulesOf(one).name,
    DepositEnabled: !one.isClosed,
    IsCheapTransferFee: Boolean(one.isCheap),
  }));
  return { ...record, Chains };
}
