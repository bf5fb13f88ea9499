export default {
  title: 'Withdraw cryptos and stablecoins to your wallet',
  detail:
    'Send cryptocurrencies and stablecoins to any compatible wallet. Simply select the amount, network, and enter the wallet address. Click Send and your funds will be on their way to you.',
  desc: 'Which cryptocurrency would you like to withdraw?',
  us_dollar: 'US Dollar',
  amount: 'Amount ',
  address: 'Address',
  currency_address: 'Address',
  address_placeholder: 'Please enter your wallet address',
  confirm_header: 'Confirm your crypto withdrawal',
  service_time: 'Service time guarantee',
  confirm_success:
    'Most stablecoin withdrawals take under an hour. Occasionally, we have to source extra liquidity but try to process your order as soon as possible (please refer to our service times). If there is any delay, we’ll pay you 12% APY on your withdrawal amount for every second we’re late.',
  check_email: "We've already sent you a verification email, please confirm before we proceed your request.",
  fee: 'Fee',
  withdrawal_addresses: 'Withdrawal addresses',
  store_address: 'Save wallet address for future transactions',
  network: 'Network',
  network_desc: 'Please select a network',
  network_fee: 'Withdrawal fee: %{fee}',
  memo: 'Memo',
  trc20_desc: 'Transfer %{crypto} over the %{networks} to reduce fees and transfer times.',
  complete_title: 'Transfer confirmation',
  important_note:
    'Important note:\n\nAs an investment platform, we occasionally undertake additional security measures to protect you and other customers. This might result in a manual review which could delay cryptocurrency transactions by 1-2 business days.\n\nPlease factor this into your decisions when using cryptocurrency on Tarvelle as we can’t commit to speeds you’d typically find elsewhere (on exchanges, for example).',
  minimum: 'Minimal: %{min}',
  network_suspended:
    'This network is either currently suspended for withdrawals or under maintenance. Please choose a different network to continue or try again later.',
  to_address: 'To address',
  you_receive: "You'll receive",
  note: 'Note: the loss of any tokens due to incorrect amounts, addresses, network, or memo entered is your responsibility and you might not get them back.',
  quiz_title: 'SAFETY REMINDER',
  quiz_desc:
    'To ensure that your withdrawal request is accepted, please complete these three questions prior to selecting %{network}.',
  receive_stablecoin: 'Receive stable coins',
  save_address: 'Save wallet address',
  no_answer: 'Your withdrawal may have gone through all the same. Please look for it here before you try again.',
};
