import { changeField, changeFields, readForm } from '../../../store';
import { amountFor, amountOfReceived, collateralFor, receivedFor, type Security } from './amounts';
import { form } from './form';

/** How the loan is secured; the coin stands in the form. */
export type Line = Omit<Security, 'coin'>;

/** The collateral and what is paid out follow the dollars that are asked for. */
export function followAmount(line: Line) {
  const { amount, receivedAmount, collateralType: coin, receivedCurrency } = readForm(form).values;
  if (amount) {
    changeFields(form, {
      collateralAmount: collateralFor(amount, { ...line, coin }),
      receivedAmount: receivedFor(amount, receivedCurrency),
    });
  } else if (receivedAmount) changeField(form, 'receivedAmount', '');
}

/** The loan follows the coins that somebody would give. */
export function followCollateral(collateral: string, line: Line) {
  if (!collateral) return;
  const { collateralType: coin, receivedCurrency } = readForm(form).values;
  const amount = amountFor(collateral, { ...line, coin });
  changeFields(form, { amount, receivedAmount: receivedFor(amount, receivedCurrency) });
}

/** The loan follows what somebody wants to get out of it. */
export function followReceived(received: string, line: Line) {
  const { collateralType: coin, receivedCurrency } = readForm(form).values;
  const amount = amountOfReceived(received, receivedCurrency);
  changeField(form, 'amount', amount);
  if (amount) changeField(form, 'collateralAmount', collateralFor(amount, { ...line, coin }));
}
