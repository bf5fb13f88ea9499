export { creditFor, loanNumber, loanText, ltvOf } from './amounts';
export { CoinPicker } from './CoinPicker';
export { CryptoCreditStyle } from './CryptoCreditStyle';
export { CurrencyListItem } from './CurrencyListItem';
export { MissingList } from './MissingList';
