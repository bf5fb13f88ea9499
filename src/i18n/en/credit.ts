export default {
  title: 'Credit Payment',
  desc: 'Pay any charges you made on credit here',
  btn_confirm_payment: 'Credit utilization',
  balance: 'Principal',
  interest: 'Interest',
  balance_paid: 'Paid',
  total_outs_balance: 'Remaining',
  history: 'Credit History',
};
