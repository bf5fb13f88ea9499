import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { COUNTRY_CODE, type PhoneCountry } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Flag } from '../../display/flag';
import { Text } from '../../display/text';
import { Picker, type PickerProps } from '../../pickers/picker';

const nameOf = ({ name, phone_code }: PhoneCountry) => `${name} (+${phone_code})`;

/** A country by its flag and calling code. */
const PhoneCodeLabel = ({ item, canChange = true }: { item?: PhoneCountry; canChange?: boolean }) => (
  <View style={styles.country}>
    <Flag id={item?.country_code} width={24} height={18} />
    <Text originalValue={`+${item?.phone_code ?? ''}`} style={styles.code} />
    {canChange && <Images.icArrowDown2 width={12} height={12} fill={Colors.doveGray} />}
  </View>
);

const FixedCode = ({ item }: { item?: PhoneCountry }) => <PhoneCodeLabel item={item} canChange={false} />;

/** A country in the list. */
const PhoneCodeSelectItem = ({ item }: { item: PhoneCountry }) => (
  <View style={styles.option}>
    <Flag id={item.country_code} width={24} height={18} />
    <Text originalValue={nameOf(item)} style={styles.name} />
  </View>
);

interface PhoneCodePickerProps {
  phoneCode?: PhoneCountry;
  /** Without it the country stands fast. */
  onChangePhoneCode?: (country: PhoneCountry) => void;
  LabelComponent?: PickerProps['labelComponent'];
}

/** The country of a phone number, chosen from all there are. */
export function PhoneCodePicker({ phoneCode, onChangePhoneCode, LabelComponent }: PhoneCodePickerProps) {
  return (
    <Picker
      options={COUNTRY_CODE}
      value={phoneCode}
      onChange={(country) => onChangePhoneCode?.(country as PhoneCountry)}
      getLabelOption={(country) => nameOf(country as PhoneCountry)}
      getValueOption={(country) => (country as PhoneCountry).country_code}
      labelComponent={LabelComponent ?? (onChangePhoneCode ? PhoneCodeLabel : FixedCode)}
      selectItemComponent={PhoneCodeSelectItem}
      disabled={!onChangePhoneCode}
      placeholder="sms_confirmation.country"
    />
  );
}

const styles = StyleSheet.create({
  country: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 58, paddingLeft: 15, paddingRight: 10 },
  code: { fontFamily: fontFamily.primary.semiBold, fontSize: 16 },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 20 },
});
