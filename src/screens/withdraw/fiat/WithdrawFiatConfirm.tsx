/*
 * Shows a withdrawal for the last time and orders it. The form, quote and custodian's fee are
 * taken once into state, and both the rows and the request are built from that state. Submitting
 * goes through the code order hook, which gets the codes, the request and what to do with each
 * outcome. When a dong order is refused, the quote is asked again, and a changed one sends the
 * customer back to confirm it.
 */
import { useState } from 'react';
import type { SellOrderResult } from '../../../api';
import { WithdrawServices } from '../../../api';
import { ParsedText } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { leaveForWithdrawals, useCodeOrder } from '../../../features';
import { ConfirmOrder } from '../../../features/orders/confirmOrder';
import { type TextKey, t } from '../../../i18n';
import { getCurrentRoute, navigationRef, resetTo } from '../../../navigation/navigationRef';
import { completeActionType, readCached, readForm, setToast, store, useProfile } from '../../../store';
import { NavigationEnumTypes as Route, WFReduxTypes } from '../../../tables';
import { Colors } from '../../../theme';
import { type ErrorRecord, Utils } from '../../../utils';
import { confirmRows, feeOf, isCustodians, requestOf } from './order';
import {
  countryOf,
  isAch,
  isPaidInDong,
  isWire,
  questionOf,
  WITHDRAW_FIAT_FORM,
  type WithdrawFiatValues,
} from './values';

interface WithdrawFiatConfirmParams {
  /** The custodian pays it out. */
  isPrimeTrust: boolean;
}

/**
 * Codes that aren't listed here get no message of their own from toastOf, which then returns
 * undefined.
 */
const refusals: Partial<Record<string, TextKey>> = {
  need_kyc: 'common.need_kyc',
  invalid_bank_account_name: 'withdraw_fiat.invalid_bank_name',
  invalid_otp: 'withdraw_fiat.invalid_otp',
  invalid_otp_sms: 'withdraw_fiat.invalid_otp_sms',
};

function toastOf(error: ErrorRecord) {
  const message = refusals[String(Utils.getErrorResponseCode(error))];
  return message && { message, duration: 3000 };
}

/** What the form and the platform's quote were when this screen opened: it shows them, and orders them. */
function takeOrder() {
  // A quote missing from the cache becomes NaN rather than zero. NaN > 0 is false, so no fee row
  // appears unless the custodian's cents are known.
  const values: WithdrawFiatValues = readForm(WITHDRAW_FIAT_FORM).values;
  const quote = readCached(WFReduxTypes.sellAmount);
  const cents = readCached(WFReduxTypes.feePT);
  return { values, quote: quote ?? { fiat_amount: Number.NaN, fee: Number.NaN, limit: null }, cents };
}

/** A dollar withdrawal, before it leaves. */
export function WithdrawFiatConfirm({ route }: ScreenProps<WithdrawFiatConfirmParams>) {
  const { isPrimeTrust } = route.params;
  // The function itself is passed, so React calls it on the first render only. Later changes to
  // the form or the cache don't alter what is on screen.
  const [{ values, quote, cents }, setOrder] = useState(takeOrder);
  const profile = useProfile();
  const order = useCodeOrder();

  const needsLink = profile?.WithdrawConfirmedEmailOn === true;
  // Worked out on every render, so after setOrder the next submission carries the new fiat_amount.
  const request = requestOf(values, quote, isPrimeTrust);
  /** What arrives may have changed since it was shown: then it is shown anew, and nothing goes before it is confirmed again. */
  const showNewRate = async () => {
    if (!isPaidInDong(values)) return false;
    // If the rate can't be had, the quote already shown stands in, the amounts compare equal, and
    // the first refusal is passed on.
    const latest = await WithdrawServices.getQuote(questionOf(values, profile)).catch(() => quote);
    // Shown 2,500,000 and now 2,490,000 goes on to the new rate; the same figure twice returns
    // false.
    if (latest.fiat_amount === quote.fiat_amount) return false;
    setOrder({ values, quote: latest, cents });
    // The code screen lies over this one, and has to close before the changed rows can be read.
    if (getCurrentRoute()?.name === Route.GOOGLE_AUTHENTICATION) navigationRef.goBack();
    setToast({ message: 'withdraw_fiat.new_rate', no_send_report: true, duration: 6000 });
    return true;
  };
  const send = (codes: (string | undefined)[]) =>
    order.submit<SellOrderResult>(codes, {
      order: WithdrawServices.orderOf(request),
      // An answer without an id doesn't count as an order.
      isTaken: (answer) => answer?.id !== undefined,
      onDone: (answer) => {
        // Either sign in the answer is enough to ask for the e-mail step.
        const needVerifyEmail = answer.Status === 15 || answer.need_verify_email === true;
        store.dispatch(completeActionType('WITHDRAW_FIAT'));
        const params = { ...answer, needVerifyEmail, isCustodians: isCustodians(request) };
        resetTo([{ name: Route.MAIN }, { name: Route.WITHDRAW_FIAT_COMPLETE, params }]);
      },
      toastOf,
      openHistory: () => leaveForWithdrawals(needsLink ? 'open' : 'fiat'),
      noAnswer: 'withdraw_fiat.no_answer',
    });
  const place = async (...codes: (string | undefined)[]) => {
    try {
      await send(codes);
    } catch (refusal) {
      // True means the new rate explains the refusal, so it is swallowed here; otherwise the
      // caller gets the original error.
      if (!(await showNewRate())) throw refusal;
    }
  };

  // A linked bank that carries an AccountID is left out, and so is a wire to Vietnam; both get the
  // general description.
  const isFromOwnAccount =
    (isWire(values) || isAch(values)) &&
    isPrimeTrust &&
    countryOf(values) !== 'VN' &&
    profile?.PrimetrustAccountStatus === 'opened' &&
    !(values.Bank && 'AccountID' in values.Bank && values.Bank.AccountID);
  const account_number = profile?.BankAccountNumber ?? '';
  return (
    <ConfirmOrder
      title="withdraw_fiat.confirm_title"
      desc={
        isFromOwnAccount && account_number ? (
          <ParsedText parse={[{ pattern: account_number, style: { color: Colors.denimBlue } }]}>
            {t('withdraw_fiat.confirm_description_pt', { account_number })}
          </ParsedText>
        ) : (
          'withdraw_fiat.confirm_description'
        )
      }
      items={confirmRows(values, quote, feeOf(quote, cents))}
      loading={order.busy}
      onSubmit={place}
    />
  );
}
