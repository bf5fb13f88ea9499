export default {
  deposit: 'Deposit',
  memo: 'Memo',
  fee: 'Fee',
  withdraw_title: 'Withdraw %{crypto}',
  enter_txn_hash: 'When you have made your transfer, please submit your transaction here to help processing faster',
  txn_hash: 'Transaction hash',
  txn_hash_placeholder: 'Please enter your transaction hash',
  txn_hash_done: 'Successful',
  txn_hash_desc:
    "A transaction hash is a unique number that allows us to identify your collateral deposit. It's usually found in the transaction history in your crypto wallet",
};
