/*
 * Lists the coins that match the search and opens a sheet of options for the one that is pressed.
 * The pressed coin and the chosen action wait in refs until the sheet reports that it has closed;
 * only then does the action run with that coin. The search narrows the cards alone, as each card
 * still gets the whole list.
 */
import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowUpFromLine from 'lucide-react-native/icons/arrow-up-from-line';
import { useDeferredValue, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollateralBalance } from '../../../api';
import { CryptoItem, CryptoOptions, InputSearch, ListEmpty } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Colors, MainBorderRadius } from '../../../theme';
import { matching } from '../matching';
import { deposit, withdraw } from './actions';

interface CryptoListProps {
  collaterals: CollateralBalance[];
  isFocus?: boolean;
}

/** More would hold up the first sight of the tab. */
const firstCards = 10;

const icon = { size: 26, color: Colors.white, strokeWidth: 1.75 };

/** The coins, and what can be done with each. */
export function CryptoList({ collaterals, isFocus }: CryptoListProps) {
  const [arrival, setArrival] = useState({ collaterals, at: Date.now() });
  // Setting state while rendering makes React render again at once, so the cards get the new list
  // together with its time of arrival. The comparison ends this after one round; without it the
  // render would loop.
  if (arrival.collaterals !== collaterals) setArrival({ collaterals, at: Date.now() });
  const [search, setSearch] = useState('');
  const shown = matching(collaterals, search, ['Name', 'Symbol']);
  // The first render draws at most ten cards and a deferred one the rest: of 40 matches 10 come
  // first, then all 40. A search that leaves 3 shows 3 at once, as the slice is taken from the
  // matches.
  const count = useDeferredValue(shown.length, firstCards);

  const sheet = useRef<BottomSheetModalHandle>(null);
  const coin = useRef<CollateralBalance>(undefined);
  /** What was chosen opens when the sheet has gone. */
  const next = useRef<(coin: CollateralBalance) => void>(undefined);
  // Only notes the action; nothing opens before goOn runs.
  const choose = (open: typeof next.current) => () => {
    next.current = open;
  };
  // The action is cleared before it runs, so closing the sheet later without a choice opens
  // nothing.
  const goOn = () => {
    const open = next.current;
    next.current = undefined;
    if (coin.current) open?.(coin.current);
  };
  const showOptions = (item: CollateralBalance) => {
    coin.current = item;
    sheet.current?.open();
  };
  return (
    <View style={styles.panel}>
      <InputSearch theme="dark" onTextSearch={(text = '') => setSearch(text)} containerStyle={styles.search} />
      <View style={styles.list}>
        {shown.slice(0, Math.max(count, firstCards)).map((item) => (
          <CryptoItem
            key={`collateral-item-${item.ID}`}
            item={item}
            onPress={() => showOptions(item)}
            list={collaterals}
            isFocus={isFocus}
            currentTime={arrival.at}
          />
        ))}
        {shown.length === 0 && collaterals.length > 0 && (
          <ListEmpty theme="dark" description="account_activity.empty" />
        )}
      </View>
      <CryptoOptions
        optionRef={sheet}
        options={[
          {
            icon: <ArrowDownToLine {...icon} />,
            label: 'crypto.deposit',
            desc: 'crypto.deposit_desc',
            onPress: choose(deposit),
          },
          {
            icon: <ArrowUpFromLine {...icon} />,
            label: 'crypto.withdraw',
            desc: 'crypto.withdraw_desc',
            onPress: choose(withdraw),
          },
        ]}
        onClose={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    paddingTop: 15,
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    backgroundColor: '#080808',
  },
  search: { marginHorizontal: 10, marginBottom: 10 },
  list: { paddingHorizontal: 10, paddingBottom: 40 },
});
