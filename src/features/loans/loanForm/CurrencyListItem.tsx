import { ItemCrypto } from '../../../components/lists/itemCrypto';
import type { CoinRecord } from '../../../components/lists/itemCrypto/ItemCrypto';

/** A coin in the lists of the loan forms. */
export const CurrencyListItem = ({ item }: { item: CoinRecord }) => <ItemCrypto crypto={item} noPadding />;
