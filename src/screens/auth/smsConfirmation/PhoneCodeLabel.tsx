import { View } from 'react-native';
import { Images } from '../../../assets/images';
import { Flag, Text } from '../../../components';
import type { PhoneCountry } from '../../../tables';
import { Colors } from '../../../theme';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';

/** A country by its flag and calling code. */
export const PhoneCodeLabel = ({ item }: { item?: PhoneCountry }) => (
  <View style={styles.country}>
    <Flag id={item?.country_code} width={24} height={18} />
    <Text originalValue={`+${item?.phone_code ?? ''}`} style={styles.code} />
    <Images.icArrowDown2 width={12} height={12} fill={Colors.doveGray} />
  </View>
);
