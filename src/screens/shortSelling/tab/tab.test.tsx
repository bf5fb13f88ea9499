import { render, screen } from '@testing-library/react-native';
import type { CollateralPairOrder } from '../../../tables';
import { ShortSellingCalc } from '../../../utils';
import { leverageText } from './leverageText';
import { PairBasicRunningItem } from './PairBasicItem';

const order = {
  ID: 7,
  CollateralPair: { LtvRate: 140 },
  Collateral: { Symbol: 'USDT', Value: 1 },
  BorrowCollateral: { Symbol: 'NONE', Value: 50_000 },
  BorrowAmount: 1_000_000,
  BorrowBalance: 1_000_000,
  InterestBalance: 0,
  SoldCollateralAmount: 400_0000_0000,
} as CollateralPairOrder;

test('while nobody knows the price, a running loss is not told as a gain', () => {
  render(<PairBasicRunningItem item={order} isFocus={false} onPress={() => undefined} />);
  screen.getByText('---');
  expect(screen.queryByText(/400/)).toBeNull();
});

test('the leverage is told with two decimals at most, and only when it is known', () => {
  const text = (LtvRate?: number) => leverageText(ShortSellingCalc.calculateShortLTV({ LtvRate }));
  expect([150, 140, 180, 100, undefined].map(text)).toEqual(['3x', '3.5x', '2.25x', '', '']);
});
