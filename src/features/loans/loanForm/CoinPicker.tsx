import { CryptoSwapItemLabel } from '../../../components/pickers/cryptoSwapItemLabel';
import { Picker } from '../../../components/pickers/picker';
import { Colors } from '../../../theme';
import { CurrencyListItem } from './CurrencyListItem';

interface Coin {
  Symbol: string;
}

interface CoinPickerProps<Item extends Coin> {
  /** A text key: what the coin is for. */
  label: string;
  coins: readonly Item[];
  coin?: Item;
  onPick: (coin: Item) => void;
  testID?: string;
}

const symbolOf = (coin: unknown) => (coin as Coin | undefined)?.Symbol;
const ChosenCoin = ({ item }: { item?: Coin }) => (
  <CryptoSwapItemLabel item={item} label="common.select" labelStyle={{ color: Colors.primary }} />
);

/** The coin beside an amount; nothing where there is none to choose. */
export const CoinPicker = <Item extends Coin>({ label, coins, coin, onPick, testID }: CoinPickerProps<Item>) =>
  coins.length > 0 && (
    <Picker
      isSearch
      label={label}
      title={label}
      options={coins}
      value={coin}
      getLabelOption={symbolOf}
      getValueOption={symbolOf}
      labelComponent={ChosenCoin}
      selectItemComponent={CurrencyListItem}
      onChange={(picked) => onPick(picked as Item)}
      testID={testID}
    />
  );
