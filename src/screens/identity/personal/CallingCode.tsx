import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Flag, PhoneCodePicker, Text } from '../../../components';
import { COUNTRY_CODE, type PhoneCountry } from '../../../tables';
import { Colors } from '../../../theme';

const Chosen = ({ item }: { item?: PhoneCountry }) => (
  <View style={styles.chosen}>
    <Flag id={item?.country_code} width={22} height={16} />
    <Text originalValue={`+(${item?.phone_code ?? ''})`} style={styles.code} />
    <Images.icArrowDown2 width={10} height={10} fill={Colors.doveGray} />
  </View>
);

/** The flag before a phone number. It follows the country of the ID until somebody picks another one. */
export function CallingCode({ country }: { country?: string }) {
  const [picked, setPicked] = useState<{ after?: string; country: PhoneCountry }>();
  const followed = COUNTRY_CODE.find(({ country_code }) => country_code === country);
  return (
    <PhoneCodePicker
      phoneCode={picked && picked.after === country ? picked.country : followed}
      onChangePhoneCode={(chosen) => setPicked({ after: country, country: chosen })}
      LabelComponent={Chosen}
    />
  );
}

const styles = StyleSheet.create({
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 30, marginVertical: -2, marginRight: 10 },
  code: { color: Colors.doveGray2 },
});
