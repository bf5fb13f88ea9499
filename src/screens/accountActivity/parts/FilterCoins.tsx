import { StyleSheet } from 'react-native';
import type { CoinInfo } from '../../../api';
import { ItemCrypto, Picker } from '../../../components';
import { CryptoSwapItemLabel } from '../../../components/pickers/cryptoSwapItemLabel';
import { Colors } from '../../../theme';
import { FilterSection } from './FilterSection';

interface FilterCoinsProps {
  coins: readonly CoinInfo[];
  activeCoin?: CoinInfo;
  onSelect: (coin: CoinInfo) => void;
}

const Row = ({ item }: { item: CoinInfo }) => <ItemCrypto crypto={item} noPadding />;
const Chosen = ({ item }: { item?: CoinInfo }) => (
  <CryptoSwapItemLabel item={item} label="account_activity_overview.select_coin" labelStyle={styles.label} />
);

/** One of many coins. */
export const FilterCoins = ({ coins, activeCoin, onSelect }: FilterCoinsProps) => (
  <FilterSection label="account_activity_overview.coins">
    <Picker
      isSearch
      placeholder="account_activity_overview.select_coin"
      options={coins}
      value={activeCoin}
      getLabelOption={(coin: CoinInfo) => coin.Name ?? coin.Symbol}
      getValueOption={(coin: CoinInfo) => coin.Symbol}
      selectItemComponent={Row}
      labelComponent={Chosen}
      onChange={onSelect}
    />
  </FilterSection>
);

const styles = StyleSheet.create({
  label: { color: Colors.black },
});
