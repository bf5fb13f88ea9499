export default {
  title: 'Lend Crypto',
  title_des: 'Secured crypto lending',
  enjoy: 'Earn %{crypto_lend_rate}% APY on any of the coins listed below. Compounded and paid every second.',
  earn: 'Invest your idle cryptocurrencies for a return of %{crypto_lend_rate}% APY. Withdraw anytime. No lock-ups. Compounded every second.',
  apy_des: 'Which cryptocurrency would you like to invest?',
  min_amount: 'Minimum investment amount: ',
  your_balance: 'Your %{symbol} Balance: ',
  detail_des:
    'Please transfer a minimum of %{amount} %{crypto} to the following wallet address to start earning interest.',
  detail_des_any: 'Please transfer %{crypto} to the following wallet address to start earning interest',
  earn_automatic: 'Earn an automatic',
  note_title: 'Send your cryptocurrency now to start earning interest',
  pay_collateral: 'Pay interest in: ',
  remain_cap_than_0:
    "Our remaining collateral cap for %{crypto} is %{amount} %{crypto}. Please note if you deposit over this amount, you'll only be able to borrow against a maximum of %{amount} %{crypto}. This cap is subject to change.",
  remain_cap_0:
    "We've reached the collateral cap for %{crypto}. You can still deposit, but you won't be able to borrow against %{crypto} for the time being. This cap is subject to change.",
  pay_interest_title: 'Which cryptocurrency would you like to update?',
};
