export default {
  network_title: 'Network',
  network_amount: '%{symbol} Amount',
  network_deposit: 'Deposit',
  network_desc: 'Ensure the network you choose to deposit matches the withdrawal network, or assets may be lost',
  address_title: '%{symbol} Deposit Address',
  choose: 'Choose Network',
  choose_first: 'Please choose network first',
  not_supported: 'Sorry, we do not support deposits for this asset.',
  cheap: 'Reduce fees and transfer time',
  please_choose_network: 'Choose network to get deposit address',
  cheap_fee: 'Transfer %{symbol} over the %{symbols} to reduce fees and transfer time',
};
