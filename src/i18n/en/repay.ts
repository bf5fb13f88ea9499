/**
 * Supplies the texts for repaying a loan with USD, stablecoins or collateral, or by refinancing
 * it. cannot_re_borrowing explains a refusal when the collateral value rate is below 125%: a rate
 * of 120% fits the message, while exactly 125% does not. That figure is fixed wording, so it must
 * stay in step with the check that selects the message. reach_limit_market covers a separate
 * refusal, where the collateral cannot be used to repay, and points the user to USD instead. Some
 * labels carry their own colon and others do not, so a layout that adds one would double it on the
 * interest and early repayment lines.
 */
export default {
  term: 'Term',
  rate: 'Rate',
  title: 'Repay',
  interest: 'Interest',
  interest_due_date: 'Interest due to date:',
  interest_due: 'Interest due:',
  early_repayment_fee: 'Early repayment fee:',
  total_repayment: 'Total repayment',
  collateral_repaid: 'Collateral to be repaid',
  usd: 'USD',
  collateral: 'Collateral',
  stable_coin: 'Stable coin',
  matching_fee: 'Matching fee',
  re_borrowing: 'Refinancing',
  re_borrowing_desc:
    'Refinancing allows you to repay your loan and any applicable fees by taking out another loan against your collateral. However, please note refinancing results in you paying more interest over time, reduces your collateral value rate (which may result in greater risk of liquidation), and lowers your capacity to borrow unless you deposit more collateral.',
  cannot_re_borrowing:
    'Sorry, you’re unable to repay using refinancing as your collateral value rate is less than 125%. To enable refinancing, please deposit more collateral.',
  re_borrowing_info: 'We will create new loan for you with these information:',
  repay_collateral_fee: 'Repay with collateral fee',
  repay_collateral_fee_desc: 'This fee is to cover the difference in price during liquidation process.',
  reach_limit_market:
    'Sorry, you’re unable to repay this loan with collateral. We may restrict repayment using collateral due to the loan amount, collateral type, or market conditions. This is to protect our ability to sell cryptocurrency at a price that covers investor commitment. Please repay using USD.',
  usd_balance: 'USD balance',
  stable_coin_repaid: 'Stable coin to be repaid',
  deposit_more_stablecoin: "You dont' have enough stablecoins to repay this loan. Deposit more",
};
