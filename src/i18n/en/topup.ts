export default {
  title: 'Deposit more collateral',
  deposit_address: '%{name} Deposit Address',
  desc: 'Your crypto will be sent to your multi-collateral balance. To top up an isolated (single-collateral) loan, go to your active loans page and click the top-up button next to the loan you wish to top-up.',
};
