import type { CollateralPair } from '../../../api';
import { Tooltips } from '../../../components';
import { ShortFormStyles } from '../../../features';
import { ShortSellingCalc, Utils } from '../../../utils';

const example = 100;

/** Names the collateral, and explains how much can be sold short with it. */
export function CollateralLabel({ pair }: { pair: CollateralPair }) {
  const exposure = Utils.formatMoneyByLocale(ShortSellingCalc.calculateShortLTV(pair) * example);
  return (
    <Tooltips
      label="short_selling.collateral_amount"
      labelValues={{ ltv: Number(pair.LtvRate) - 100 }}
      labelStyle={ShortFormStyles.label}
      des="short_selling.collateral_amount_desc"
      desValues={{ percent: exposure, ex_amount: example, ex_short_amount: exposure }}
    />
  );
}
