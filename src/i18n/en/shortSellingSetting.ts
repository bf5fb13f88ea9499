export default {
  title: 'Set Take Profit & Stop Loss',
  set_tp_tl_success:
    'Done! Your new stop-loss price is %{stop_loss} USD and your new take-profit price is %{take_profit} USD.',
  no_answer: 'Your new prices may have been set all the same. You can safely submit them again.',
};
