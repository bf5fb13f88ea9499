export default {
  title: 'Transfer',
  flex_wallet: 'Available Wallet',
  collateral_wallet: 'Collateral Wallet',
  recommend_amount:
    'To restore your collateral value to the recommended %{rate}%, please top up %{amount} %{currency}.',
};
