/*
 * Draws one loaded deposit together with the actions it still allows. The detail's `order` selects
 * one of three bodies, and `buttonsOf` decides from the same detail which buttons appear. Buttons
 * that lead elsewhere dismiss the view before they navigate, while cancelling runs through
 * `useCancel`, which is given the host's props. The deposit itself is not fetched here, so the
 * figures are those of the moment it was loaded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityServices, type ExchangeOrder } from '../../../api';
import { FilledButton, QRCode } from '../../../components';
import { HistoryItemHeader } from '../../../features';
import { type TextKey, t } from '../../../i18n';
import {
  getCollateralDepositStatus,
  getExchangeStatus,
  PaymentTypes,
  NavigationEnumTypes as Route,
} from '../../../tables';
import { Utils } from '../../../utils';
import { DetailFrame } from '../parts/DetailFrame';
import { DetailRow } from '../parts/DetailRow';
import type { DetailHost } from '../parts/types';
import { useCancel } from '../parts/useCancel';
import { buttonsOf, type CollateralDepositDetail, type DepositDetail, paidIn } from './detail';

const group = 'account_activity_detail.deposit';

/**
 * Shared by both order bodies. The amount here is in dollars; what was paid in the order's own
 * currency goes through `paidIn`, with 8 decimals for crypto and 2 otherwise.
 */
const OrderHeader = ({ item }: { item: ExchangeOrder }) => (
  <>
    <HistoryItemHeader
      label="common.amount"
      value={Utils.formatCoins(item.amount, 'USD')}
      statusItem={getExchangeStatus(item, 'deposit')}
    />
    <DetailRow label="account_activity_detail.date" value={Utils.formatLocaleDate(item.created_at)} />
  </>
);

/** An order that is paid in a currency. */
function DepositFiatDetail({ item }: { item: ExchangeOrder }) {
  // The two rows in the paying currency are left out for USD, where the header already shows
  // dollars.
  const { fiat_currency, ref_number, payment_type, note } = item;
  // The payer rows need both a note and an entry in `PaymentTypes`. If either is missing, `payer`
  // is undefined and both rows disappear together.
  const payer = note ? PaymentTypes[payment_type] : undefined;
  return (
    <>
      <OrderHeader item={item} />
      {fiat_currency !== 'USD' && (
        <>
          <DetailRow label={`${group}.currency_amount`} value={paidIn(item, item.fiat_amount)} />
          <DetailRow label={`${group}.received_amount`} value={paidIn(item, item.received_amount)} />
        </>
      )}
      {ref_number && payment_type !== 'crypto' && <DetailRow label={`${group}.ref_no`} value={ref_number} />}
      {payer && (
        <>
          <DetailRow label={payer.note} value={note} />
          <DetailRow label={`${group}.type`} value={t(payer.type)} />
        </>
      )}
    </>
  );
}

/** An order that is paid in coins. */
const DepositCryptoDetail = ({ item }: { item: ExchangeOrder }) => (
  <>
    <OrderHeader item={item} />
    <DetailRow label={`${group}.received_amount`} value={paidIn(item, item.received_amount)} />
    {item.payment_type === 'crypto' && item.crypto_address && (
      <>
        <DetailRow isHalf label={`${group}.crypto_address`} value={item.crypto_address} />
        <QRCode value={item.crypto_address} />
      </>
    )}
  </>
);

/** Coins for the customer's wallet. */
function DepositCollateralDetail({ item }: { item: CollateralDepositDetail }) {
  // `currency_amount` is already display text made by `shortCoins`, so it is joined to the symbol
  // as it is and must not be formatted as a number again.
  const { currency, currency_amount, type, status, created_at, txnHash, network, address } = item;
  // Label, value and `isHalf`, in the order of the screen. A row with an empty value is skipped
  // below, so a deposit without a hash shows no hash row. The labels double as React keys and have
  // to stay distinct.
  const rows: [TextKey, string, boolean][] = [
    ['account_activity_detail.date', Utils.formatLocaleDate(created_at), false],
    [`${group}.txn_hash`, txnHash, true],
    [`${group}.network`, network, false],
    ['account_activity_detail.withdraw.to_address', address, true],
  ];
  return (
    <>
      <HistoryItemHeader
        label="common.amount"
        value={`${currency_amount} ${currency}`}
        statusItem={getCollateralDepositStatus(type, status)}
      />
      {rows.map(
        ([label, value, isHalf]) => value && <DetailRow key={label} label={label} value={value} isHalf={isHalf} />,
      )}
      <QRCode value={address} />
    </>
  );
}

interface AccountActivityDetailDepositProps extends DetailHost {
  /** Taken when the view is made. */
  detail?: DepositDetail;
}

/** Everything about one deposit, and what can still be done about it. */
export function AccountActivityDetailDeposit(props: AccountActivityDetailDepositProps) {
  const { navigation, onDismiss } = props;
  // Later `detail` props are ignored, so a parent that wants to show another deposit has to mount
  // this view anew, for instance with a new `key`. Mounted without a detail, it stays blank until
  // then.
  const [detail] = useState(props.detail);
  const { isCancelling, cancel } = useCancel(props);
  // This return has to stay below the hooks, since React needs the same hooks to run on each
  // render.
  if (!detail) return null;

  // Taken apart in one `const`, so that testing `order` in the JSX below also narrows `item` to
  // the matching type.
  const { order, item } = detail;
  // What is done is done to the deposit that is shown.
  const { id } = item;
  // An `open` order with payment type `primetrust`, status `picked` and `can_cancel` true gets
  // help, payment and cancel. With payment type `crypto` it loses cancel. A collateral deposit can
  // get only the hash button, and only at type 25 with status 0.
  const { hasHelp, payment, needsHash, canCancel } = buttonsOf(detail);
  // Returns a press handler and runs nothing yet. `AccountActivityDetail` passes an `onDismiss`
  // that does nothing, so from there a press only navigates.
  const leaveTo = (open: () => void) => () => {
    onDismiss();
    open();
  };
  // The button exists only when `payment` is set, so the else branch is reached with `primetrust`,
  // which travels on as `paymentType`.
  const openPayment = leaveTo(() => {
    if (payment === 'crypto') navigation.navigate(Route.INVEST_CONFIRM_CRYPTO, { id });
    else navigation.navigate(Route.INVEST_CONFIRM_USD, { id, paymentType: payment });
  });
  // Conditions that fail leave false or undefined in the list. The filter at the end drops them,
  // so that the length counts real buttons.
  const buttons = [
    hasHelp && (
      <FilledButton
        key="help"
        title="common.button.help"
        onPress={leaveTo(() => navigation.navigate(Route.DEPOSIT_ZEN_DESK, { id }))}
        style={styles.button}
      />
    ),
    payment && (
      <FilledButton
        key="payment"
        title="common.button.view_detail"
        btnType="secondary"
        onPress={openPayment}
        style={styles.button}
      />
    ),
    needsHash && (
      <FilledButton
        key="hash"
        title={`${group}.update_txhash`}
        onPress={leaveTo(() => navigation.navigate(Route.DEPOSIT_TXHASH, { depositId: id }))}
        style={styles.button}
      />
    ),
    canCancel && (
      <FilledButton
        key="cancel"
        title="common.button.cancel"
        btnType="cancel"
        loading={isCancelling}
        onPress={() => void cancel(ActivityServices.cancelDeposit(id), 'account_activity_detail.deposit.cancel_title')}
        style={styles.button}
      />
    ),
  ].filter(Boolean);

  // An empty array is truthy, so the length is tested and the frame gets `false` when there is
  // nothing to do. An `open` order takes the currency body whatever its payment type, so that body
  // can also meet `crypto`.
  return (
    <DetailFrame buttons={buttons.length > 0 && buttons}>
      {order === 'collateral' && <DepositCollateralDetail item={item} />}
      {order === 'crypto' && <DepositCryptoDetail item={item} />}
      {(order === 'fiat' || order === 'open') && <DepositFiatDetail item={item} />}
    </DetailFrame>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
});
