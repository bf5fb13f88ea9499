import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { OutlinedTextField } from '../../../components/fields/outlinedTextField';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { MainHorizontal } from '../../../theme';

interface PhoneSheetProps {
  sheet: RefObject<BottomSheetModalHandle | null>;
  title?: string;
  onSubmit: (phone: string) => void;
}

/** Asks for the number of the buyer's account at the shop. What was typed stays for the next card. */
export function PhoneSheet({ sheet, title, onSubmit }: PhoneSheetProps) {
  const [phone, setPhone] = useState('');
  const [isMissing, setMissing] = useState(false);
  const submit = () => {
    setMissing(phone === '');
    if (phone === '') return;
    sheet.current?.close();
    onSubmit(phone);
  };
  return (
    <BottomSheetModal ref={sheet} isHeader titleHeader={title}>
      <View style={styles.content}>
        <Text value="voucher.modal_des" style={styles.text} />
        <OutlinedTextField
          value={phone}
          onChange={setPhone}
          label="voucher.modal_phone_number"
          keyboardType="number-pad"
          inputMode="tel"
          isError={isMissing && phone === ''}
          errorMessage={t('validator.required')}
        />
        <FilledButton title="common.button.submit" onPress={submit} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 15, paddingTop: 15, paddingHorizontal: MainHorizontal },
  text: { lineHeight: 21 },
});
