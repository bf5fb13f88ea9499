import { useRef } from 'react';
import {
  AuthServices,
  BorrowServices,
  type CaptchaHandle,
  loanRefusal,
  type OrderOutcome,
  readCreatedLoan,
  useOrder,
} from '../../../api';
import { GoogleCaptcha } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { openLoans, tellLostLoan } from '../../../features';
import { ConfirmOrder } from '../../../features/orders/confirmOrder';
import { t } from '../../../i18n';
import { resetTo } from '../../../navigation/navigationRef';
import { setToast, tellDone } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { type BorrowConfirmParams, createLoan } from './order';

/** The coin that is to be paid out costs more by now. */
const outOfPrice = -9041;
/** With the figures of this page no other try could succeed: prices, rates or limits have changed. */
const outdated = [outOfPrice, -9000];

/** Shows the terms of a loan once more, and orders it. */
export function BorrowConfirm({ navigation, route }: ScreenProps<BorrowConfirmParams>) {
  const { values, isIsolated } = route.params;
  const { amount, receivedAmount, receivedCurrency, termRate } = values;
  const isCoin = receivedCurrency.CollateralID !== undefined;
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();
  const goOn = (outcome: OrderOutcome<unknown>) => {
    if (outcome.result === 'refused') {
      const message = loanRefusal(outcome, {
        insufficient_reserve: 'borrow.insufficient_reserve',
        [outOfPrice]: t('borrow.out_of_price', { crypto: receivedCurrency.Symbol }),
      });
      setToast({ message });
      const isOutdated = outdated.includes(Number(Utils.getErrorResponseCode(outcome.error)));
      if (isOutdated && navigation.isFocused()) navigation.goBack();
      return;
    }
    try {
      if (outcome.result === 'unknown') throw outcome.error;
      const loan = readCreatedLoan(outcome.answer);
      void AuthServices.updateBadgeAction('borrow');
      if (loan.CollateralRequired > 0) resetTo([{ name: Route.MAIN }, { name: Route.BORROW_COMPLETE, params: loan }]);
      else {
        openLoans(isIsolated);
        tellDone();
      }
    } catch {
      tellLostLoan(isIsolated);
    }
  };
  const submit = () => order.send(BorrowServices.create(createLoan(route.params), captcha.current), goOn);

  const items = [
    { label: 'common.amount', value: Utils.formatCoins(amount, 'USD'), isAmount: true },
    {
      label: 'borrow.received_amount',
      value: Utils.formatCoins(receivedAmount, receivedCurrency.Symbol, isCoin ? 4 : 2),
    },
    { label: 'borrow.rate', value: `${termRate.rate}%` },
    { label: 'borrow.term_label', value: t('borrow.days', { days: termRate.term_days }) },
    { label: 'borrow.start_date', value: Utils.calculateTermEnd(Utils.inDays(0)) },
    { label: 'borrow.end_date', value: Utils.calculateTermEnd(Utils.inDays(termRate.term_days)) },
  ];
  return (
    <>
      <ConfirmOrder title="borrow.confirm_title" items={items} loading={order.busy} isNormalButton onSubmit={submit} />
      <GoogleCaptcha ref={captcha} />
    </>
  );
}
