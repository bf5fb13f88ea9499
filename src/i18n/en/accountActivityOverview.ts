export default {
  filter_btn: 'Apply',
  no_data: 'There’s no transaction history',
  date: 'Date',
  types: 'Types',
  coins: 'Coins',
  email: 'Email',
  email_placeholder: 'Please enter a email address',
  select_coin: 'Select Coin',
  recent: 'Recent transaction history',
};
