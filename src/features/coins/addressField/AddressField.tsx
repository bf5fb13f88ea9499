import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CryptoExternalAddress } from '../../../api';
import { type Drawing, Images } from '../../../assets/images';
import { OutlinedTextField, Text } from '../../../components';
import type { OutlinedTextFieldProps } from '../../../components/fields/outlinedTextField';
import { Select, type SelectHandle } from '../../../components/pickers/select';
import { type TextKey, t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';

interface AddressFieldProps extends OutlinedTextFieldProps {
  /** The saved addresses to choose from. */
  options?: readonly CryptoExternalAddress[];
  /** A saved address with its memo and network, or one that was scanned. */
  onSelect?: (address: string, memo?: string, network?: string) => void;
  hideQRCode?: boolean;
  /** Called before the scanner opens. */
  onOpenScan?: () => void;
}

/** What a screen reader says of a row. */
const spoken = (one: unknown) => {
  const { Name, Crypto, Address } = one as CryptoExternalAddress;
  return [Name, Crypto, Address].filter(Boolean).join(', ');
};

const SavedAddress = ({ item }: { item: CryptoExternalAddress }) => (
  <View style={styles.row}>
    <Text originalValue={item.Name} style={styles.name} />
    <Text originalValue={item.Address} style={styles.address} />
  </View>
);

const IconButton = ({ label, icon: Icon, onPress }: { label: TextKey; icon: Drawing; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={t(label)}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon width={22} height={22} fill={Colors.mariner} />
  </Pressable>
);

/** The wallet to which coins go: typed, chosen from the saved ones, or scanned. */
export function AddressField(props: AddressFieldProps) {
  const { options = [], onSelect, hideQRCode = false, onOpenScan, ...field } = props;
  const saved = useRef<SelectHandle>(null);
  const scan = () => {
    onOpenScan?.();
    // A scanner that is closed has read nothing.
    navigate(Route.SCAN_QR_CODE, { onSubmit: (text?: string) => void (text && onSelect?.(text)) });
  };
  return (
    <>
      <OutlinedTextField
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        // What is copied brings spaces and line ends along.
        formatText={(text) => text.trim()}
        {...field}
        noUpdateOnBlur
        renderRightAccessory={() => (
          <View style={styles.buttons}>
            <IconButton
              label="withdraw_crypto.withdrawal_addresses"
              icon={Images.icContact}
              onPress={() => saved.current?.open()}
            />
            {!hideQRCode && <IconButton label="scan_qr_code.title" icon={Images.icScan} onPress={scan} />}
          </View>
        )}
      />
      <Select
        ref={saved}
        title="withdraw_crypto.withdrawal_addresses"
        items={options}
        getValueOption={(one) => (one as CryptoExternalAddress).Address}
        getLabelOption={spoken}
        itemComponent={SavedAddress}
        onSelect={(one) => {
          const { Address, Memo, Network } = one as CryptoExternalAddress;
          onSelect?.(Address, Memo, Network);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginRight: -10 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  row: { rowGap: 4 },
  name: { fontFamily: fontFamily.primary.semiBold },
  address: { fontSize: 13, lineHeight: 18 },
});
