/*
 * Draws the card of one pair, with balances, debt, leverage and a result that follows the market
 * price. WithMarketPrice surrounds the card and supplies the price to LivePNLText inside it. The
 * free balance is worked out by a function of its own, which the detail sheet uses too, so both
 * show the same figure.
 */
import type { CollateralPair } from '../../../api';
import { CryptoItemStyles } from '../../../components';
import { LivePNLText, WithMarketPrice } from '../../../features';
import { ShortSellingCalc, Utils } from '../../../utils';
import { leverageText } from './leverageText';
import { ShortCard } from './ShortCard';

/** What can still be shorted with a pair's collateral. */
export const freeBalance = (pair: CollateralPair) => {
  // Passes on the current values of both coins, as collateral and debt are in different coins and
  // must be made comparable.
  const free = Utils.calculateFreeCollateral(pair, pair.Collateral.Value, pair.BorrowCollateral.Value);
  return `${Utils.formatMoneyByLocale(free)} ${pair.Collateral.Symbol}`;
};

interface PairAdvanceItemProps {
  pair: CollateralPair;
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /**
   * Receives the pair, so one handler could serve several cards.
   */
  onPress: (pair: CollateralPair) => void;
}

/** A pair, and what the customer holds and owes in it. */
export function PairAdvanceItem({ pair, isFocus, onPress }: PairAdvanceItemProps) {
  const { Collateral, BorrowCollateral, CollateralBalance, BorrowBalance, InterestBalance } = pair;
  // A missing amount is shown as 0, so a pair without any debt reads 0 BTC and not undefined.
  const coins = (units: number | undefined, symbol: string | undefined) =>
    `${Utils.formatCollateralAmountDisplay(units ?? 0)} ${symbol}`;
  // Prices are followed while isFocus is true, which spares cards behind another tab the updates.
  // The result is given as a function of the price, so it can be worked out anew for each price
  // that comes in.
  return (
    <WithMarketPrice symbol={ShortSellingCalc.getPairStream(pair)} enabled={isFocus}>
      <ShortCard
        name={ShortSellingCalc.getPairName(pair)}
        icon={ShortSellingCalc.getPairIcon(pair)}
        leverage={leverageText(ShortSellingCalc.calculateShortLTV(pair))}
        pnl={
          <LivePNLText
            theme="dark"
            pnlAt={(price) => ShortSellingCalc.getPnL(pair, price)}
            style={CryptoItemStyles.pnlValue}
          />
        }
        figures={[
          ['crypto.short_selling_balance', freeBalance(pair)],
          ['crypto.collateral_balance', coins(CollateralBalance, Collateral.Symbol)],
          ['crypto.crypto_borrowed', coins(BorrowBalance, BorrowCollateral.Symbol)],
          ['crypto.interest_due', coins(InterestBalance, BorrowCollateral.Symbol)],
        ]}
        onPress={() => onPress(pair)}
      />
    </WithMarketPrice>
  );
}
