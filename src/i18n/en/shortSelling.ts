import { settings } from '../../settings';

export default {
  title: 'Short selling',
  confirm_title: 'Short selling confirm',
  collateral_amount: 'USD collateral required (%{ltv}% LTV)',
  borrow_amount: 'How much do you want to short',
  collateral_amount_desc:
    'The Loan to Value ratio (LTV) measures the maximum you can borrow against your USD collateral. For the purpose of shorting, you can borrow up to %{percent}% of the value of your USD collateral. For example, if you have $%{ex_amount} in your short-selling balance, you can short up to $%{ex_short_amount} worth of the crypto in that pair.',
  interest_rate: 'Interest rate',
  reload: 'Reload',
  take_profit: 'Take profit',
  take_profit_desc:
    'When the price falls to your take-profit price, we automatically close your position so you keep your profit.',
  stop_loss: 'Stop loss',
  stop_loss_desc:
    'When the price rises to your stop-loss price, we automatically close your position to limit your loss.',
  too_cheap:
    'Stop-loss prices have whole cents, and this coin costs too little for one. No position can be opened in it at the moment, and an open one can only be repaid as a whole.',
  unset: 'Unset',
  confirm: 'Short crypto now',
  available_balance: 'Available balance: ',
  available_balance_demo: 'Available demo balance: ',
  short_selling_balance: 'Available short-selling balance: ',
  short_selling_demo_balance: 'Available short-selling demo balance: ',
  not_enough_balance_live:
    'You must have at least %{min} USD in your %{pair} short-selling balance to open short position. Please transfer funds to your short-selling balance and then try again',
  not_enough_balance_demo:
    'You must have at least %{min} USD in your %{pair} short-selling demo balance to open short position. Please transfer funds to your short-selling demo balance and then try again',
  expected_loss: 'Expected loss: ',
  max_borrow_validate: 'Maximum amount you can short is %{max}',
  min_borrow_validate: 'Minimum amount you can short is %{min}',
  reach_cap_amount: 'Max borrow you can short is %{available_balance}',
  max_trade: 'The maximum you can borrow is %{limit} USD. Please enter a smaller amount.',
  borrow_success: 'Done! You successfully opened a %{crypto} short position',
  out_of_price:
    "Sorry, we can't open your short position as the %{crypto} price has changed. Please tap reload to get the latest price and then place your order",
  no_answer: 'Your order may have gone through all the same. Please look at your history before you try again.',
  see_history: 'See history',
  out_of_date:
    'Sorry, the interest due on your repayment has changed (we recalculate the interest due every few seconds). Please tap reload to get the latest rate and then repay.',
  no_borrowed: "You don't have any outstanding crypto loan to repay.",
  pair: 'Pair',
  fee: 'Fee: ',
  collateral: 'Collateral',
  expected_profit: 'Expected profit: ',
  use_market_price: 'Use market price',
  use_market_price_desc:
    'Turn this on to short at the current market price. Turn it off to set your own price: your order opens when the market reaches it.',
  expected_price: 'Expected price',
  open_short_success:
    'Done! You’ve created an order to short %{amount} %{crypto} once its price reaches %{expected_price} USD. To amend or cancel this short-selling order, please visit your short selling history.',
  cancel_open_short_success:
    'Done! Your order to short %{amount} %{crypto} once its price reaches %{expected_price} USD has been canceled.',
  max_limit_price: 'The maximum you can set is %{max_limit} USD',
  min_limit_price: 'The minimum you can set is %{min_limit} USD',
  prevent_us_ip:
    'Thanks for your interest in Short Selling. Unfortunately, it’s only available to customers outside the US.',
  transfer_or_deposit: 'Transfer or deposit',
  advance: 'Short selling (Advance)',
  advance_desc: 'Short major cryptos inc. BTC, ETH, BNB & more. High risk. High reward.',
  basic: 'Short selling (Simple)',
  basic_desc: 'Crypto short-selling made easy. High risk, high reward.',
  deposit: 'Deposit',
  crypto_amount: 'Crypto amount',
  setting_desc: 'You must set new TP and SL prices when you borrow. Please select them below.',
  transfer: 'Transfer',
  simple: ' Simple',
  advance_1: ' Advance',
  invalid_argument: `Sorry, we can't repay your order at the moment. Please try again in a few minutes. If you keep seeing this message, please email us at ${settings.EMAIL_SUPPORT}.`,
};
