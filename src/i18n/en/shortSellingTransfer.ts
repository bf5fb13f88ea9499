export default {
  title: 'Transfer',
  desc: 'Your USD will be transferred from your USD balance to your %{pair} balance. You are then free to short %{crypto} up to the LTV of your short-selling balance.',
  demo_desc:
    'Your USD will be transferred from your USD demo balance to your %{pair} demo balance. You are then free to short %{crypto} up to the LTV of your short-selling demo balance.',
  desc_1: 'Move USD into and out of your short-selling balance',
  demo_desc_1: 'Move USD into and out of your short-selling demo balance',
  available_balance: 'Available balance',
  available_demo_balance: 'Available demo balance',
  available_short_selling_balance: 'Available short-selling balance',
  available_short_selling_demo_balance: 'Available short-selling demo balance',
  short_selling_balance: 'Short-selling balance',
  short_selling_demo_balance: 'Short-selling demo balance',
  usd_balance: 'USD balance',
  usd_demo_balance: 'USD demo balance',
  pairs: 'Pairs',
  transfer_success: 'Done! You successfully transferred %{amount} to your %{pair} short-selling balance',
  recall_success:
    'Done! You successfully transferred %{amount} from your %{pair} short-selling balance to your instant-access USD balance',
  switch_to_live: 'Live',
  switch_to_demo: 'Demo',
  from: 'From',
  to: 'To',
  setting_desc:
    'You must set new TP and SL prices when you transfer funds into our out of your pair. Please select them below.',
};
