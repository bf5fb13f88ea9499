export default {
  collateral_balance: 'Collateral balance: %{value}',
  isolate: 'Isolate',
  title: 'Crypto Credit',
  detail: 'Trade the margin. Skip the exchange. Borrow against 60+ cryptos.',
  form_title: 'Set your own borrowing terms',
  form_section_1_title: 'What do you want to buy',
  form_section_2_title: 'Collateral required (%{value}% LTV)',
  form_section_3_title: 'The amount you will borrow in USD',
  form_section_4_title: 'Length of term',
  btn_buy_crypto: 'Buy crypto',
  collateral_address_fail: "Can't generate collateral address. Please try again!",
  invalid_wallet_address: 'Your wallet address invalid',
  max_of_collateral:
    "Please try a different coin. To manage risk, the platform can hold only 10% of any coin's 24h trading volume.",
  confirm_isolate_text:
    "You’re about to borrow %{buy_amount} for %{term} at %{rate} beginning %{start_date} and ending %{end_date}. We'll use these funds to buy a maximum of %{borrow_amount} to be deposited into your coin balance.\n\nClick confirm to start your term and receive your loan. Once your term begins you won’t be able to cancel your loan, but you can repay early from your History page.",
  confirm_credit_text:
    'You’re about to borrow %{buy_amount} for %{term} at %{rate} beginning %{start_date} and ending %{end_date} with %{collateral_value}% collateralization.\n\nClick confirm to start your term and receive your loan. Once your term begins you won’t be able to cancel your loan, but you can repay early from your History page.',
  exchange_max_amount: 'Exchange max amount',
};
