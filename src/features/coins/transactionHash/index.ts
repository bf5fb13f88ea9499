export { TransactionHashModal as TransactionHash } from './TransactionHashModal';
export { TxHashField } from './TxHashField';
export { TRANSACTION_HASH_FORM, useTxHash } from './useTxHash';
