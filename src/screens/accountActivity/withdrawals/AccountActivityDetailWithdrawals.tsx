import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton, QRCode } from '../../../components';
import { BankStatementModal, HistoryItemHeader } from '../../../features';
import { type TextKey, tText } from '../../../i18n';
import { PAYMENT_METHOD, NavigationEnumTypes as Route } from '../../../tables';
import { MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { DetailFrame } from '../parts/DetailFrame';
import { DetailRow } from '../parts/DetailRow';
import type { DetailHost } from '../parts/types';
import { useCancel } from '../parts/useCancel';
import { cancelOf, statusOf, type WithdrawalDetail } from './detail';

const group = 'account_activity_detail.withdraw';

const methodOf = ({ payment_method = '' }: WithdrawalDetail) =>
  tText(`withdraw_fiat.payment_type.${payment_method}`, { defaultValue: '' }) || PAYMENT_METHOD[payment_method];

/** Dollars that go to a bank. */
function WithdrawalFiat({ item }: { item: WithdrawalDetail }) {
  const { usd_amount, date, currency_amount, currency = '' } = item;
  const rows: [TextKey, string | undefined][] = [
    ['account_activity_detail.date', Utils.formatLocaleDate(date)],
    [
      `${group}.currency_amount`,
      currency_amount === undefined ? undefined : Utils.formatCoins(currency_amount, currency, 2),
    ],
    [`${group}.payment_method`, methodOf(item)],
    [`${group}.${item.is_distribute_to ? 'disbursement_to' : 'benecifiary_name'}`, item.bank_account_name],
    [`${group}.account_number`, item.bank_account_number],
    [`${group}.routing_number`, item.routing_number],
  ];
  return (
    <>
      <HistoryItemHeader
        label="common.amount"
        value={Utils.formatCoins(usd_amount, 'USD')}
        statusItem={statusOf(item)}
      />
      {rows.map(([label, value]) => value && <DetailRow key={label} label={label} value={value} />)}
    </>
  );
}

/** Coins, or dollars as coins, that go to a wallet. */
function WithdrawalCrypto({ item }: { item: WithdrawalDetail }) {
  const { type, currency_amount, usd_amount, currency = '', fee, pending_amount, address = '', date } = item;
  const amount = String((type === 'collateral' ? currency_amount : usd_amount) ?? 0);
  const coins = (text = '0') => Utils.formatCoins(Utils.convertStringNumber(text), currency, 8);
  return (
    <>
      <HistoryItemHeader label="common.amount" value={coins(amount)} statusItem={statusOf(item)} />
      <DetailRow label="account_activity_detail.date" value={Utils.formatLocaleDate(date)} />
      <DetailRow label={`${group}.fee`} value={coins(fee)} />
      <DetailRow isHalf label={`${group}.to_address`} value={address} />
      {type === 'collateral' && (
        <DetailRow label={`${group}.complete`} value={`${pending_amount} / ${amount} ${currency}`} />
      )}
    </>
  );
}

interface AccountActivityDetailWithdrawalsProps extends DetailHost {
  /** Taken when the view is made. */
  item?: WithdrawalDetail;
  /** The filter under which it was listed. */
  order?: string;
}

/** Everything about one withdrawal, and what can still be done about it. */
export function AccountActivityDetailWithdrawals(props: AccountActivityDetailWithdrawalsProps) {
  const { order, navigation, onDismiss } = props;
  const [item] = useState(props.item);
  const { isCancelling, cancel } = useCancel(props);
  if (!item) return null;

  const { id = '', type } = item;
  const request = cancelOf(item);
  const hasHelp = order === 'open' && type !== 'collateral';
  const askForHelp = () => {
    onDismiss();
    navigation.navigate(Route.ZEN_DESK, { id });
  };
  return (
    <DetailFrame
      buttons={
        (request || hasHelp) && (
          <>
            {request && (
              <FilledButton
                title="common.button.cancel"
                btnType="cancel"
                loading={isCancelling}
                onPress={() => void cancel(request)}
                style={styles.button}
              />
            )}
            {hasHelp && <FilledButton title="common.button.help" onPress={askForHelp} style={styles.button} />}
          </>
        )
      }
      below={type !== 'fiat' && item.address && <QRCode value={item.address} />}
    >
      {type === 'fiat' ? <WithdrawalFiat item={item} /> : <WithdrawalCrypto item={item} />}
      {item.is_duplicated_bank && (
        <View style={styles.statement}>
          <BankStatementModal reserverId={id} />
        </View>
      )}
    </DetailFrame>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  statement: { paddingHorizontal: MainHorizontal, paddingTop: 20 },
});
