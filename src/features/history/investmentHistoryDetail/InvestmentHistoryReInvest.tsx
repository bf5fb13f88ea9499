/*
 * A sheet that confirms switching automatic reinvestment on or off. The parent opens it through
 * the ref, and each opening is meant to end in one of two calls: onConfirm with the choice, or
 * onCancel when the sheet closes without one. Both ways close the same sheet, so the isConfirmed
 * ref tells them apart in the close handler. Which question is asked depends on auto_renew as the
 * deposit has it, not on the toggle that led here.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { TermDeposit } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { RadioButton } from '../../../components/fields/radioButton';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { InvestHistoryStyle as styles } from './InvestHistoryStyle';

/** What is lent again at the end of a term. */
export const ReInvestOptions = {
  PRINCIPAL: { key: 'principal', title: 'account_history_detail.invest.principal' },
  PRINCIPAL_INTEREST: { key: 'principal_interest', title: 'account_history_detail.invest.principal_interest' },
} as const;
/**
 * One of the two entries themselves, so key and title travel together.
 */
export type ReinvestOption = (typeof ReInvestOptions)[keyof typeof ReInvestOptions];

interface InvestmentHistoryReInvestProps {
  itemDetail: Pick<TermDeposit, 'auto_renew'>;
  /** The choice; null switches it off. */
  onConfirm: (option: ReinvestOption | null) => void;
  /** It was left without a choice. */
  onCancel: () => void;
  ref?: Ref<Pick<BottomSheetModalHandle, 'open'>>;
}

/** Asks whether a deposit shall be lent again when it ends, and what of it. */
export function InvestmentHistoryReInvest({ itemDetail, onConfirm, onCancel, ref }: InvestmentHistoryReInvestProps) {
  // The principal alone is chosen until another radio button is pressed.
  const [option, setOption] = useState<ReinvestOption>(ReInvestOptions.PRINCIPAL);
  const sheet = useRef<BottomSheetModalHandle>(null);
  // A ref, since the close handler must see the new value at once, without waiting for a render.
  const isConfirmed = useRef(false);
  const { auto_renew } = itemDetail;
  useImperativeHandle(ref, () => ({
    open: () => {
      // Has to be cleared at each opening. Left at true from the last time, it would make confirm
      // return at once and keep onCancel from being called.
      isConfirmed.current = false;
      sheet.current?.open();
    },
  }));

  const confirm = () => {
    // A second press while the sheet is closing must not confirm twice.
    if (isConfirmed.current) return;
    // Set before close(), because the close handler reads it: the other way round, a confirmed
    // choice could also be reported as cancelled.
    isConfirmed.current = true;
    sheet.current?.close();
    // Where reinvestment is on, the sheet has only asked whether to switch it off, so the answer
    // is null and the option is left out.
    onConfirm(auto_renew ? null : option);
  };

  return (
    <BottomSheetModal
      ref={sheet}
      isHeader
      titleHeader="account_history_detail.invest.auto_reinvest"
      onCLose={() => isConfirmed.current || onCancel()}
    >
      <View style={styles.sheet}>
        <Text
          value={`account_history_detail.invest.${auto_renew ? 'disable' : 'enable'}_auto_reinvest_question`}
          style={styles.autoReinvestText}
        />
        {auto_renew === false && (
          <View role="radiogroup" aria-label={t('account_history_detail.invest.auto_reinvest')} style={styles.radioRow}>
            {Object.values(ReInvestOptions).map((one) => (
              <RadioButton
                key={one.key}
                id={one.key}
                value={option.key}
                label={one.title}
                onPress={() => setOption(one)}
              />
            ))}
          </View>
        )}
        <View style={styles.buttonRow}>
          <FilledButton
            title="common.button.cancel"
            btnType="secondary"
            style={styles.buttonCell}
            onPress={() => sheet.current?.close()}
          />
          <FilledButton title="common.button.confirm" style={styles.buttonCell} onPress={confirm} />
        </View>
      </View>
    </BottomSheetModal>
  );
}
