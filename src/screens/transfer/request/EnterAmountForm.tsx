import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetModal, FilledButton, NumberField } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Field, Form, type FormName } from '../../../store';
import { MainHorizontal } from '../../../theme';
import { Validators } from '../../../utils';
import { MIN_TRANSFER_AMOUNT } from '../form/values';

interface EnterAmountFormProps {
  sheet: RefObject<BottomSheetModalHandle | null>;
  onSubmit: (amount: string) => void;
}

const form: FormName<{ amount?: string }> = 'REQUEST_TRANSFER_FORM';

/** Asks how much a code shall ask for. What was typed last is there again. */
export const EnterAmountForm = ({ sheet, onSubmit }: EnterAmountFormProps) => (
  <Form
    name={form}
    onSubmit={({ amount = '' }) => {
      sheet.current?.close();
      onSubmit(amount);
    }}
  >
    <BottomSheetModal ref={sheet} isHeader titleHeader="common.amount">
      <View style={styles.content}>
        <Field
          form={form}
          name="amount"
          component={NumberField}
          label="common.amount"
          placeholder="0.0"
          validate={Validators.minValue(MIN_TRANSFER_AMOUNT)}
          errorValues={{ min: MIN_TRANSFER_AMOUNT }}
        />
        <FilledButton title="common.button.submit" submits={form} />
      </View>
    </BottomSheetModal>
  </Form>
);

const styles = StyleSheet.create({ content: { rowGap: 15, paddingTop: 15, paddingHorizontal: MainHorizontal } });
