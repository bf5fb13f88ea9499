import { useEffect, useState } from 'react';
import { BorrowServices, loanRefusal, readCreatedLoan } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { ltvOf, openLostLoan, useCodeOrder } from '../../../features';
import { ConfirmOrder } from '../../../features/orders/confirmOrder';
import { t } from '../../../i18n';
import { resetTo } from '../../../navigation/navigationRef';
import { readForm } from '../../../store';
import { CryptoCreditHistoryFilters, NavigationEnumTypes as Route } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';
import { type CreditValues, form } from '../form/form';
import { createCredit, refusals } from '../form/rules';

const { CRYPTO_CREDIT, CRYPTO_CREDIT_COMPLETED, CRYPTO_CREDIT_HISTORY } = Route;

/** An order that somebody has made; nothing of it may be missing. */
const isComplete = (values: Partial<CreditValues>): values is CreditValues =>
  Boolean(values.fiatCurrency && values.collateralType && values.termRate && Number(values.brenmoorAmount) > 0);

const openHistory = () =>
  resetTo([
    { name: Route.MAIN },
    { name: CRYPTO_CREDIT_HISTORY, params: { activeKey: CryptoCreditHistoryFilters.MATCHED } },
  ]);

function openLoan(answer: unknown) {
  const loan = readCreatedLoan(answer);
  // Nothing is asked for where nothing is missing.
  if (!(loan.CollateralRequired > 0)) return openHistory();
  return resetTo([{ name: Route.MAIN }, { name: CRYPTO_CREDIT }, { name: CRYPTO_CREDIT_COMPLETED, params: loan }]);
}

/** What the form below holds, once more: a link opens it. */
export function CryptoCreditConfirm({ navigation }: ScreenProps) {
  // What is shown is what is ordered, whatever the form holds later.
  const [values] = useState(() => readForm(form).values);
  const order = useCodeOrder();
  const isOrder = isComplete(values);
  useEffect(() => {
    if (!isOrder) navigation.replace(CRYPTO_CREDIT);
  }, [isOrder, navigation]);
  if (!isOrder) return null;

  const place = async (...codes: (string | undefined)[]) => {
    const address = await BorrowServices.getCollateralAddress(values.collateralType.ID);
    if (!address) throw { url: '', data: { message: 'crypto_credit.collateral_address_fail' } } satisfies ErrorRecord;
    const loan = createCredit(values);
    return order.submit<unknown>(codes, {
      order: BorrowServices.create({ ...loan, InterestRate: Math.round(loan.InterestRate) }),
      onDone: openLoan,
      toastOf: (error) =>
        Utils.isTwoFactor(error)
          ? undefined
          : { message: loanRefusal({ error, message: Utils.getErrorRequestMessage(error) }, refusals) },
      openHistory: () => openLostLoan(loan.IsIsolated),
      noAnswer: 'borrow.no_answer',
    });
  };

  const { brenmoorAmount, exchangeMaxAmount, fiatCurrency, collateralType, collateralAmount, termRate } = values;
  const items = [
    { label: 'common.amount', value: Utils.formatCoins(brenmoorAmount, 'USD'), isAmount: true },
    { label: 'common.amount', value: Utils.formatCoins(exchangeMaxAmount, fiatCurrency.Symbol, 4) },
    { label: 'borrow.interest_rate', value: `${termRate.rate}% APR` },
    {
      label: t('borrow.collateral_required', { value: ltvOf(collateralType) }),
      value: Utils.formatCoins(collateralAmount, collateralType.Symbol, 4),
    },
    { label: 'borrow.term', value: t('crypto_credit.days', { days: termRate.terms * 30 }) },
  ];
  return <ConfirmOrder title="borrow.confirm_header" items={items} loading={order.busy} onSubmit={place} />;
}
