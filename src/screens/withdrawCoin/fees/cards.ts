import type { CoinWithdrawFee, NetworkFees, StablecoinCurrency } from '../../../api';
import type { TextKey } from '../../../i18n';
import { type Amount, Utils } from '../../../utils';

/** What a coin costs on each of its networks. */
export interface FeeCard {
  Asset: string;
  IconURL?: string;
  IsStableCoin: boolean;
  networks: NetworkFees[];
}

export const stablecoinCard = ({ Symbol: Asset, IconURL, Networks }: StablecoinCurrency): FeeCard => ({
  Asset,
  IconURL,
  IsStableCoin: true,
  networks: Networks.map(({ Network, WithdrawFee, MinWithdrawAmount }) => ({
    Network,
    WithdrawFee: Utils.collateralAmount(WithdrawFee),
    MinWithdrawAmount: Utils.collateralAmount(MinWithdrawAmount),
  })),
});

/** The coin's own fields tell of its first network. */
export const collateralCard = ({ Asset, IconURL, ExtraNetworks, ...first }: CoinWithdrawFee): FeeCard => ({
  Asset,
  IconURL,
  IsStableCoin: false,
  networks: [{ ...first, Network: first.Network || Asset }, ...(ExtraNetworks ?? [])],
});

/** Capitals go before small letters. */
export const byAsset = (cards: readonly FeeCard[]): FeeCard[] =>
  [...cards].sort((one, other) => (one.Asset < other.Asset ? -1 : Number(one.Asset > other.Asset)));

export interface FeeRow {
  label: TextKey;
  value: string;
  /** Explains the label. */
  des?: TextKey;
}

export function feeRows(network: NetworkFees, asset: string): FeeRow[] {
  const { WithdrawFee, MinWithdrawAmount, Value, Min30Value, RecallExcess, LvtPer, LtvDate } = network;
  const dollars = (value: Amount) => Utils.formatCoins(value, 'USD', 4);
  const percent = (value: unknown) => `${Utils.formatMoneyByLocale(Number(value), undefined, 4)} %`;
  const rows: [isThere: unknown, row: FeeRow][] = [
    [true, { label: 'withdraw_fee.withdrawal_fee', value: Utils.formatCoins(WithdrawFee, asset, 8) }],
    [
      Number(MinWithdrawAmount),
      { label: 'withdraw_fee.minimum_withdrawal_amount', value: Utils.formatCoins(MinWithdrawAmount, asset, 8) },
    ],
    [Number(Value), { label: 'withdraw_fee.current_price', value: dollars(Value) }],
    [
      Number(Value),
      {
        label: 'withdraw_fee.min_price_30_days',
        value: dollars(Min30Value),
        des: 'withdraw_fee.min_price_30_days_desc',
      },
    ],
    [
      Number(RecallExcess),
      {
        label: 'withdraw_fee.recall_excess_threshold',
        value: percent(RecallExcess),
        des: 'withdraw_fee.recall_excess_threshold_desc',
      },
    ],
    [Number(LvtPer), { label: 'withdraw_fee.ctv', value: percent(LvtPer) }],
    [LtvDate, { label: 'withdraw_fee.updated', value: Utils.formatDate(LtvDate, 'MMM D, YYYY') }],
  ];
  return rows.filter(([isThere]) => isThere).map(([, row]) => row);
}
