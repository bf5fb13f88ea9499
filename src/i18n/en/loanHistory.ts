/**
 * Words the loan history, its balances and its rate notice. The no_answer text leaves the outcome
 * open, because a request without a reply may still have gone through and a blind retry could
 * repeat it.
 */
export default {
  rate_des: 'Your total rate will be %{rate}% effect from %{date}',
  credit_line: 'Integrated',
  isolated: 'Isolated',
  isolated_loan: '(Isolated Loan)',
  ends: '%{term} · Ends %{date}',
  collateral_balance: 'Collateral Balance',
  total_debt: 'Total Debt',
  no_coins: 'No coin can secure a loan at the moment.',
  no_answer: 'We didn’t get an answer. It may have gone through: please check before you try again.',
};
