import { type Amount, Utils } from '../../utils';
import { knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import type { CoinID, DepositAddress, DepositNetworkOption, ExchangeCurrency } from './types';

const addressUrl = 'api/collateral-loan/collateral-address';
const currenciesUrl = 'exchange-api/exchange/currencies/';

/** Of every network only one address is right: an answer without any is a failure. */
function found(url: string, address: DepositAddress): DepositAddress {
  if (typeof address.Address !== 'string' || !address.Address) throw { url, data: address };
  return address;
}

interface CollateralAddress {
  Address?: string;
  Symbol?: string;
  Collateral?: { IconURL?: string } | null;
}

/** Where the coin of this number arrives, in the wallet that secures loans and earns interest. */
async function getCollateralAddress(collateralId: CoinID): Promise<DepositAddress> {
  const answer = await fetchTool.post<CollateralAddress | null>(addressUrl, {}, { params: { collateralId } });
  return found(addressUrl, {
    Address: answer?.Address ?? '',
    Symbol: answer?.Symbol,
    IconURL: answer?.Collateral?.IconURL,
  });
}

/** The same in the exchange's wallet. */
async function getExchangeAddress(currency?: string, chain?: string): Promise<DepositAddress> {
  const url = 'exchange-api/exchange/crypto-address/';
  const answer = await fetchTool.get<{ crypto_address?: string; icon_url?: string } | null>(url, {
    params: { currency, chain },
  });
  return found(url, { Address: answer?.crypto_address ?? '', Symbol: currency, IconURL: answer?.icon_url });
}

/** Where coins arrive that are sent over this network. */
const getNetworkAddress = ({ Collateral, ID, Symbol: symbol, Chain }: DepositNetworkOption) =>
  Collateral ? getCollateralAddress(ID) : getExchangeAddress(symbol, Chain);

/** How much of the coin can still be borrowed against, in units of 10^-8; nothing when that can't be told. */
async function getRemainingCap(collateralId: CoinID): Promise<number | undefined> {
  const url = 'collateral-loan/collateral-remain-holding';
  const cap = await fetchTool.get(url, { params: { collateralId } }).catch(() => undefined);
  return typeof cap === 'number' ? cap : undefined;
}

/** Every coin and currency of the exchange, one for each network of some; rejects when they can't be had. */
async function getCurrencies(): Promise<ExchangeCurrency[]> {
  const answer = await fetchTool.get(currenciesUrl, { params: { collateral: 1 } });
  return knownRecords<ExchangeCurrency>(answer, currenciesUrl);
}
export const useExchangeCurrencies = () => useShared(`${currenciesUrl}?collateral=1`, getCurrencies);

/** Announces the exact amount that somebody is going to send. */
const fixedDepositOf = (CollateralID: CoinID | undefined, amount: Amount): Order => ({
  url: 'api/collateral-loan/collateral-deposit-fixed',
  data: { CollateralID, CollateralAmount: Utils.formatCollateralToServer(amount) },
});

/** Names the transfer that was made for an announced deposit. */
const txHashOf = (depositId: CoinID, TxHash: string, captcha: CaptchaHandle | null): Order => ({
  url: `api/collateral-loan/collateral-deposit-fixed-txhash/${depositId}`,
  data: { TxHash },
  captcha,
});

/** Coins on their way in. */
export const CoinDepositServices = {
  getCollateralAddress,
  getExchangeAddress,
  getNetworkAddress,
  getRemainingCap,
  fixedDepositOf,
  txHashOf,
};
