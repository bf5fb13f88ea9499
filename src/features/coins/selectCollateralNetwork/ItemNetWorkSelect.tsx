/*
 * Shows the chosen network as a field to press and offers all of them in a bottom sheet. It holds
 * no choice of its own: `value` comes from the parent, and a press on a row closes the sheet and
 * reports the network through `onSelectNetwork`. With exactly one network the field does not open
 * the sheet but reports that network again, which serves as a retry after a failure. Below the
 * field a hint names the networks with a cheap fee as long as none of them is chosen.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { DepositNetworkOption } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, HeaderModalTitle, ParsedText, Text } from '../../../components';
import { closesByChoice } from '../../../components/pickers/select/options';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors, fontFamily, fontSize, MainHorizontal } from '../../../theme';
import { nameOf } from './networks';

interface ItemNetWorkSelectProps {
  /**
   * Has to be one of the objects in `networks`, since it is compared by reference: an equal copy
   * would leave no row marked as chosen.
   */
  value?: DepositNetworkOption;
  networks: DepositNetworkOption[];
  onSelectNetwork: (network: DepositNetworkOption) => void;
  /** Its address could not be had: a press asks for it again, also where there is nothing else to choose. */
  failed?: boolean;
  theme?: 'light' | 'dark';
  crypto?: { Symbol?: string };
  /** Opens the sheet from outside. */
  ref?: Ref<{ open(): void }>;
}

/** The network that was chosen, and the sheet in which another one is. */
export function ItemNetWorkSelect(props: ItemNetWorkSelectProps) {
  const { value, networks, onSelectNetwork, failed = false, theme = 'dark', crypto, ref } = props;
  const sheet = useRef<BottomSheetModalHandle>(null);
  // Without a dependency list the handle is rebuilt on each render. The sheet is looked up only
  // when `open` is called, and a sheet that is not mounted is passed over.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));
  const isDark = theme === 'dark';
  // Set for a list of exactly one; for none or for several it is undefined. With `only` and no
  // failure the field is disabled, with `only` and a failure it asks again and shows the reload
  // icon, and otherwise it opens the sheet.
  const [only] = networks.length === 1 ? networks : [];

  // Say Tron is the one cheap network: with Ethereum chosen the hint shows, and once Tron is
  // chosen it goes. Where no network is cheap there is no hint at all.
  const cheap = networks.filter(({ IsCheapTransferFee }) => IsCheapTransferFee);
  // The same string goes into the hint's text and into the pattern that makes it bold, so two
  // names are matched as one run, "A, B", comma included.
  const symbols = cheap.map(({ DepositNetworkName }) => DepositNetworkName).join(', ');
  const symbol = crypto?.Symbol ?? '';
  const name = value ? nameOf(value) : t('change_network.choose_first');
  const strong = { style: styles.strong };
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${t('change_network.network_title')}: ${name}`}
        disabled={Boolean(only) && !failed}
        onPress={() => (only ? onSelectNetwork(only) : sheet.current?.open())}
        style={({ pressed }) => [styles.field, isDark && styles.fieldOnDark, pressed && styles.pressed]}
      >
        <Text originalValue={name} style={[styles.name, isDark && styles.onDark, !value && styles.faint]} />
        {only && failed && <Images.icReload width={16} height={16} fill={isDark ? Colors.white : Colors.masala} />}
        {networks.length > 1 && (
          <Images.icChevronDown width={16} height={16} fill={isDark ? Colors.white : Colors.masala} />
        )}
      </Pressable>
      {cheap.length > 0 && !cheap.some((network) => network === value) && (
        <ParsedText
          parse={[
            { pattern: symbols, ...strong },
            { pattern: symbol, ...strong },
          ]}
          style={[styles.note, isDark && styles.noteOnDark]}
        >
          {t('change_network.cheap_fee', { symbol, symbols })}
        </ParsedText>
      )}
      <BottomSheetModal ref={sheet} theme={theme}>
        <HeaderModalTitle title="change_network.choose" desc="change_network.network_desc" theme={theme} />
        <View role="radiogroup" aria-label={t('change_network.choose')} {...closesByChoice} style={styles.list}>
          {networks.map((network) => {
            // While `value` is undefined no row matches, so none is checked before the first
            // choice.
            const isChosen = network === value;
            return (
              <Pressable
                key={`${network.ID} ${network.Chain}`}
                role="radio"
                aria-checked={isChosen}
                onPress={() => {
                  // The sheet goes without waiting for what the choice sets off, such as a request
                  // for an address.
                  sheet.current?.close();
                  // The row that is already chosen reports itself as well, so pressing it can ask
                  // for its address again after a failure.
                  onSelectNetwork(network);
                }}
                style={({ pressed }) => [
                  styles.row,
                  isDark && styles.rowOnDark,
                  isChosen && styles.chosen,
                  pressed && styles.pressed,
                ]}
              >
                <View style={styles.texts}>
                  <Text originalValue={nameOf(network)} style={[styles.rowName, isDark && styles.onDark]} />
                  {network.IsCheapTransferFee && (
                    <Text value="change_network.cheap" style={[styles.subtitle, isDark && styles.noteOnDark]} />
                  )}
                </View>
                {network.IsCheapTransferFee && <Images.icStar width={18} height={18} fill={Colors.buttercup} />}
              </Pressable>
            );
          })}
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: Colors.whiteLilac,
  },
  fieldOnDark: { backgroundColor: Colors.modalBorderDark },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.small },
  onDark: { color: Colors.white },
  faint: { opacity: 0.5 },
  note: { marginTop: 8, fontSize: fontSize.smaller, lineHeight: 18, color: Colors.doveGray2 },
  noteOnDark: { color: Colors.cadetBlue },
  strong: { fontFamily: fontFamily.primary.bold },
  list: { marginTop: 20, paddingHorizontal: MainHorizontal },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    marginBottom: 8,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: Colors.whiteLilac,
  },
  rowOnDark: { backgroundColor: Colors.modalBorderDark },
  chosen: { borderColor: Colors.havelockBlue1 },
  texts: { flex: 1, marginRight: 10 },
  rowName: { fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.small, lineHeight: 20 },
  subtitle: { fontSize: fontSize.smaller, lineHeight: 18, color: Colors.doveGray2 },
});
