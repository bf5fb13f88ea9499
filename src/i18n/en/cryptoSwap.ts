export default {
  title: 'Crypto Swap',
  desc: 'Swap your crypto.',
  pay_with: 'Pay With',
  receive: 'Receive',
  btn_preview: 'Preview Exchange',
  exchange_rate: 'Exchange rate',
  fee: 'Fee',
  operation_time: 'Operation time',
  operation_time_instantly: 'instantly',
  next_update: 'Next update in %{se} second%{s}',
  exchange: 'Exchange  →',
  history: {
    amount: 'Amount',
    price: 'Receive',
    fee: 'Fee',
  },
};
