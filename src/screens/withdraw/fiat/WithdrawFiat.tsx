/*
 * Lets the customer choose how dollars leave, fill in what that method needs, and go on to the
 * confirmation. `useWithdrawFiat` loads the methods and banks, `useAmountCheck` judges the amount,
 * and the store's form holds the choices, which the blocks below read by themselves. Once loading
 * has settled, the form is reset and the first method chosen. Submitting checks the amount, then
 * the customer's eligibility, then the withdrawal as a whole; only when all pass does the
 * confirmation open. No order is placed here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LinkedBank, useBusy } from '../../../api';
import { Images } from '../../../assets/images';
import { Body, FilledButton, Footer, LoadFailed, OutlinedTextField, Text, Tooltips } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import {
  checkOutgoing,
  HoldingWithdraw,
  InternationalBank,
  isVerifying,
  NotifyKYC,
  USLinkedBank,
  useHold,
  VoucherGiftCards,
} from '../../../features';
import {
  ActionTypes,
  changeField,
  changeFields,
  completeActionType,
  Field,
  Form,
  readCached,
  readForm,
  resetForm,
  setAlert,
  setToast,
  store,
  useFormValues,
} from '../../../store';
import { NavigationEnumTypes as Route, USER_ACTIONS } from '../../../tables';
import { Colors, GlobalStyle } from '../../../theme';
import { type ErrorRecord, Utils } from '../../../utils';
import { AmountBlock } from './AmountBlock';
import { MethodCards } from './MethodCards';
import { useAmountCheck } from './useAmountCheck';
import { askFor, useWithdrawFiat } from './useWithdrawFiat';
import {
  checkPrimeTrust,
  WITHDRAW_FIAT_FORM as form,
  isAch,
  isGiftCard,
  isPrevented,
  isUnreached,
  isWire,
  isZelle,
  transferMethodOf,
  type WithdrawFiatValues,
} from './values';
import { Zelle } from './Zelle';

interface WithdrawFiatProps {
  navigation: ScreenNavigation;
  loading: boolean;
  setLoading: (loading: boolean) => void;
  /** The form is being checked: nothing can be changed meanwhile. */
  requesting: boolean;
  setRequesting: (requesting: boolean) => void;
}

const tellPrevented = () =>
  setAlert('', 'withdraw_fiat.prevent_non_us_pt', [{ text: 'common.button.close' }], false, 'fail');

/** Dollars to a bank, by Zelle, or as a gift card. */
export function WithdrawFiat({ navigation, loading, setLoading, requesting, setRequesting }: WithdrawFiatProps) {
  const start = useWithdrawFiat();
  const { profile, methods } = start;
  const amount = useAmountCheck(profile);
  const hold = useHold();
  const values = useFormValues(form);
  const { begin, setBusy } = useBusy();
  // Either reason replaces the cards with a text and disables the button.
  const isImpossible = isUnreached(profile) || methods.length === 0;
  const { BankType, Bank } = values;

  // As an effect event it sees the latest profile and methods, though the effects that call it
  // don't list them. The reset has to come before `choose`, or it would wipe out the method just
  // chosen.
  const setUp = useEffectEvent(() => {
    resetForm(form, { TransferMethod: transferMethodOf(profile) });
    amount.forget();
    if (methods[0]) start.choose(methods[0]);
  });
  // Settled alone isn't enough: loading that failed has settled as well. After a successful retry
  // this turns true and the form is set up.
  const isReady = start.isSettled && !start.failed;
  useEffect(() => {
    // The loading state belongs to the parent, and `VoucherGiftCards` sets the same one.
    setLoading(!start.isSettled);
  }, [start.isSettled, setLoading]);
  // Before anything is asked for a bank that isn't chosen yet.
  useLayoutEffect(() => {
    if (isReady) setUp();
  }, [isReady]);
  // The latest withdrawal has gone out: this one is another.
  useFocusEffect(
    useCallback(() => {
      // Coming back from anywhere else keeps what was typed.
      if (readCached('actionType') !== ActionTypes.WITHDRAW_FIAT) return;
      store.dispatch(completeActionType());
      // Read from the store, because this callback is made once and would only know the values of
      // the first render. Without a method the form hasn't been set up yet, and the layout effect
      // does that.
      if (readForm(form).values.BankType) setUp();
    }, []),
  );

  // A bank still being verified is refused with a message, and the form keeps the bank it had.
  const chooseLinked = (bank?: LinkedBank) => {
    if (bank && isVerifying(bank)) {
      setToast({ message: 'bank_info.verify_first' });
      return;
    }
    // Tapping the bank that is already chosen asks for nothing again.
    if (bank && bank.ID !== readForm(form).values.Bank?.ID) askFor(bank);
    changeField(form, 'Bank', bank);
  };

  // Works on `given`, the values at the moment of submitting, throughout. Each failed step returns
  // early and leaves the customer on the form.
  const check = async (given: WithdrawFiatValues) => {
    // Without a total the amount was turned down, and `AmountBlock` shows why.
    const total = await amount.check(given);
    if (!total) return;
    if (isPrevented(given, profile)) {
      tellPrevented();
      return;
    }
    navigation.setParams({ logUserAction: USER_ACTIONS.WITHDRAW.withdrawFiat });
    // From dollars to cents: 20.5 becomes 2050. The multiplication is done on the decimal object,
    // so no fraction of a cent creeps in as it can with plain numbers.
    const question = { Amount: total.times(100).toNumber(), IsWithdrawFiat: true, PlaidID: given.Bank?.ID };
    // The answer can take a while. If the customer has gone to another screen by then, the
    // confirmation must not open over it.
    if (!(await checkOutgoing(question)) || !navigation.isFocused()) return;
    // The keyboard still reaches the form meanwhile: what was checked goes on, and nothing else.
    changeFields(form, given);
    navigation.navigate(Route.WITHDRAW_FIAT_CONFIRM, { isPrimeTrust: checkPrimeTrust(given, profile) });
  };
  /** Covers the form until the confirmation is open: what was checked is what will be confirmed. */
  const submit = async (given: WithdrawFiatValues) => {
    // Turns a second press away while the first is under way; a disabled button alone would take
    // effect only with the next render.
    if (!begin()) return;
    setRequesting(true);
    try {
      await check(given);
    } catch (failure) {
      setToast({ message: Utils.getErrorRequestMessage(failure as ErrorRecord) });
    }
    // Reached after a failure too, since it was caught above. Otherwise the form would stay locked
    // and `begin` would refuse each later try.
    setRequesting(false);
    setBusy(false);
  };
  // Checks early, just to show an error beside the field. During a submit it is skipped, as that
  // one checks the amount itself.
  const leaveAmount = () => {
    // What can't be asked now is asked again before anything is ordered.
    if (!requesting) void amount.check(readForm(form).values).catch(() => undefined);
  };

  // The hooks above have to run on each render, so the early returns come after them.
  if (!start.isSettled) return null;
  if (start.failed) {
    return (
      <Body>
        <LoadFailed onRetry={start.reload} />
      </Body>
    );
  }
  // Gift cards bring their own choice of amount.
  const hasAmount = BankType && !isImpossible && !isGiftCard(values);
  // Zelle goes to a typed recipient, so its button doesn't wait for a bank.
  const needsBank = isWire(values) || isAch(values);
  return (
    <Form name={form} onSubmit={submit}>
      <Body>
        <Text value="transfer.question" role="heading" style={GlobalStyle.common.formQuestion} />
        {isImpossible ? (
          <Text value="withdraw_fiat.not_support" style={styles.text} />
        ) : (
          <MethodCards
            methods={methods}
            chosen={BankType}
            disabled={requesting}
            onChoose={(method) => {
              // An error left from another method may name a minimum that doesn't hold for this
              // one, so it is dropped before the switch.
              if (method.value === 'fiat' || method.value === 'plaid') amount.forget();
              start.choose(method);
            }}
          />
        )}
        {isZelle(values) && <Text value="withdraw_fiat.payment_type.email_desc_help" style={styles.help} />}
        {hasAmount && <AmountBlock error={amount.error} onTyped={amount.forget} onLeave={leaveAmount} />}
        {isZelle(values) && <Zelle />}
        {isGiftCard(values) && <VoucherGiftCards setLoading={setLoading} btnTitle="common.button.withdraw" />}
        {isWire(values) && (
          <View style={[styles.banks, styles.wire]}>
            <InternationalBank hiddenDes banks={start.wire} onChooseBank={(bank) => changeField(form, 'Bank', bank)} />
            <Tooltips
              label="withdraw_fiat.intermediary_fee"
              des="withdraw_fiat.intermediary_fee_desc"
              labelStyle={styles.fees}
              btnStyle={styles.explained}
            />
          </View>
        )}
        {isAch(values) && (
          <USLinkedBank
            hideTitle
            hiddenDes
            banks={start.linked}
            activeID={Bank?.ID as number | undefined}
            onChooseBank={chooseLinked}
            containerStyle={styles.banks}
          />
        )}
        {isAch(values) && start.linked?.length === 0 && profile?.PrimetrustAccountStatus !== 'opened' && (
          <Text value="withdraw_fiat.no_linked_bank" style={styles.text} />
        )}
        {!isImpossible && !isZelle(values) && (
          <Field form={form} name="Note" component={OutlinedTextField} label="withdraw_fiat.note" />
        )}
      </Body>
      {!isGiftCard(values) && (
        <Footer>
          <NotifyKYC>
            <HoldingWithdraw desc={hold.reason} />
            <FilledButton
              title="common.button.withdraw"
              icon={<Images.icArrowTopRight />}
              disabled={isImpossible || hold.isStopped || (needsBank && !Bank) || loading}
              loading={requesting}
              submits={form}
              testID="btnWithdraw"
            />
          </NotifyKYC>
        </Footer>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 21, marginBottom: 20 },
  help: { fontSize: 12, lineHeight: 18, color: Colors.doveGray2, marginBottom: 15 },
  fees: { fontSize: 12, color: Colors.doveGray2 },
  explained: { marginTop: 10 },
  banks: { marginBottom: 10 },
  wire: { marginTop: 10 },
});
