import { settings } from '../../settings';

/** Left out while nobody knows how much of the loan is secured. */
const secured = ' with %{collateral_value}% collateralization';

export default {
  secured,
  days: '%{days} days',
  collateral_balance: 'Collateral balance: %{value}',
  isolate: 'Isolate',
  isolate_desc:
    'An isolated loan is backed by this coin alone. Your other collateral isn’t at risk, and your available credit isn’t used.',
  title: 'Crypto Credit',
  detail: 'Trade the margin. Skip the exchange. Borrow against 60+ cryptos.',
  form_title: 'Set your own borrowing terms',
  form_section_1_title: 'What do you want to buy',
  form_section_2_title: 'Collateral required (%{value}% LTV)',
  form_section_3_title: 'The amount you will borrow in USD',
  form_section_4_title: 'Length of term',
  form_section_1_des: 'The amount and the coin you’d like to buy with your loan.',
  form_section_2_desc: 'The collateral that secures your loan. The current price is %{exchangeRate} %{exchangeUnit}',
  form_section_3_desc: 'We use this amount to buy your chosen coin.',
  form_section_4_desc: 'How long you’d like to borrow for. The rate depends on the term.',
  btn_buy_crypto: 'Buy crypto',
  collateral_address_fail: "Can't generate collateral address. Please try again!",
  invalid_wallet_address: 'Your wallet address invalid',
  max_of_collateral:
    "Please try a different coin. To manage risk, the platform can hold only 10% of any coin's 24h trading volume.",
  reserve_not_enough: `Sorry, we can’t create your order at the moment. Please email us at ${settings.EMAIL_SUPPORT}.`,
  confirm_isolate_text:
    "You’re about to borrow %{buy_amount} for %{term} at %{rate} beginning %{start_date} and ending %{end_date}. We'll use these funds to buy a maximum of %{borrow_amount} to be deposited into your coin balance.\n\nClick confirm to start your term and receive your loan. Once your term begins you won’t be able to cancel your loan, but you can repay early from your History page.",
  confirm_credit_text: `You’re about to borrow %{buy_amount} for %{term} at %{rate} beginning %{start_date} and ending %{end_date}${secured}.\n\nClick confirm to start your term and receive your loan. Once your term begins you won’t be able to cancel your loan, but you can repay early from your History page.`,
  exchange_max_amount: 'Exchange max amount',
};
