export { AvailableCredit } from './AvailableCredit';
export { creditFor, loanNumber, loanText, ltvOf } from './amounts';
export { CoinAmount } from './CoinAmount';
export { CoinPicker } from './CoinPicker';
export { CryptoCreditStyle } from './CryptoCreditStyle';
export { IsolateRow } from './IsolateRow';
export { MissingList } from './MissingList';
