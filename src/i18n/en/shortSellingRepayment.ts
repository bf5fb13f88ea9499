export default {
  title: 'Repay',
  repay: 'Repay',
  payment_detail_title: 'Your Payment Detail',
  interest: 'Interest',
  fee: 'Fee',
  principle: 'Principal',
  total: 'Total',
  repay_by_pair_balance: 'Repay using available short-selling balance',
  repay_by_collateral_balance: 'Repay using coin balance',
  collateral_balance: 'Collateral ',
  limit_selling:
    'To avoid destabilizing the market, the maximum you can repay is %{limit} USD. Please enter a smaller amount.',
  crypto_borrowed: 'Crypto borrowed: ',
  repay_success: 'Done! You successfully closed your %{crypto} short position',
  partial_repay_success: 'Done! You successfully repaid %{amount} of your short position.',
  max_borrowed: 'Must less than %{max_borrowed}',
  setting_desc: 'You must set new TP and SL prices when you partially repay. Please select them below.',
  out_of_price:
    "Sorry, we can't repay your short position as the %{crypto} price has changed. Please tap reload to get the latest price and then repay.",
};
