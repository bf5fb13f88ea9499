export default {
  title: 'Withdrawal fees and minimums',
  minimum_withdrawal_amount: 'Minimum withdrawal',
  withdrawal_fee: 'Withdrawal fee',
  current_price: 'Current price',
  min_price_30_days: '30-day low',
  min_price_30_days_desc: "This is the cryptocurrency's lowest price over a rolling 30-day period.",
  recall_excess_threshold: 'Recall excess threshold',
  recall_excess_threshold_desc:
    'You can only recall excess collateral once the CTV (Collateral to Value ratio) rises above this threshold.',
  ctv: 'CTV',
  updated: 'Updated',
  stable_coin: 'Stable coin',
  collateral: 'Collateral',
  empty: 'You have no record',
};
