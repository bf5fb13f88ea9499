import type { CoinWithdrawFee, StablecoinCurrency } from '../../../api';
import { byAsset, collateralCard, type FeeCard, feeRows, stablecoinCard } from './cards';

test('a coin has a part for each network, its own first', () => {
  const coin: CoinWithdrawFee = { Asset: 'ADA', WithdrawFee: 1, ExtraNetworks: [{ Network: 'BSC' }, { Network: 'X' }] };
  expect(collateralCard(coin).networks.map(({ Network }) => Network)).toEqual(['ADA', 'BSC', 'X']);
  const cards = ['usdx', 'XRP', 'ADA'].map((Asset) => ({ Asset }) as FeeCard);
  expect(byAsset(cards).map(({ Asset }) => Asset)).toEqual(['ADA', 'XRP', 'usdx']);
});

test('fees read whole, and what is missing has no row', () => {
  const network = { Network: 'ETH', WithdrawFee: 150_000_000, MinWithdrawAmount: 0 };
  const [first] = stablecoinCard({ Symbol: 'USDT', Networks: [network] } as unknown as StablecoinCurrency).networks;
  expect(feeRows(first!, 'USDT').map(({ value }) => value)).toEqual(['1.5 USDT']);
  const full = {
    WithdrawFee: '0.00001',
    MinWithdrawAmount: 0.002,
    Value: 64_250.123456,
    LvtPer: 150,
    RecallExcess: 200,
  };
  expect(feeRows({ ...full, LtvDate: '2026-12-28T12:00:00Z' }, 'BTC').map(({ value }) => value)).toEqual([
    '0.00001 BTC',
    '0.002 BTC',
    '64,250.1234 USD',
    '-- USD',
    '200 %',
    '150 %',
    'Dec 28, 2026',
  ]);
});
