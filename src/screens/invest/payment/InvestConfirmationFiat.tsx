import { View } from 'react-native';
import { ConfirmOrderItem } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { ConfirmationFooter } from '../../../features';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { Note, type PaidOrder, PaymentFrame, type PaymentParams, TimeLimit } from './PaymentFrame';

const rowsOf = ({ bank, fiat_amount, fiat_currency, ref_number }: PaidOrder) =>
  [
    ['bank_name', bank?.bank_name],
    ['account_name', bank?.bank_account_name],
    ['account_number', bank?.bank_account_number],
    ['amount', Utils.formatCoins(fiat_amount, fiat_currency, 2)],
    ['reference', ref_number],
  ] as const;

/** An order that is paid by a bank transfer: where it goes, and what to write on it. */
export function InvestConfirmationFiat({ navigation, route }: ScreenProps<PaymentParams>) {
  return (
    <PaymentFrame
      params={route.params}
      detailOf={({ fiat_amount, fiat_currency: currency }) =>
        t('invest.confirm_fiat.detail', { amount: Utils.formatMoneyByLocale(fiat_amount), currency, type: 'deposit' })
      }
    >
      {(order) => (
        <>
          <View>
            {rowsOf(order).map(
              ([name, value]) =>
                value && <ConfirmOrderItem key={name} item={{ label: `invest.bank_info.${name}`, value }} />,
            )}
          </View>
          <Note
            title="invest.confirm_fiat.note_title"
            detail="invest.confirm_fiat.note_detail"
            values={{ ref_number: order.ref_number, reference: order.ref_number }}
          />
          <TimeLimit />
          {!route.params.isViewDetail && (
            <ConfirmationFooter
              navigation={navigation}
              orderRoute={Route.INVEST}
              orderParams={{ orderType: 'deposit' }}
            />
          )}
        </>
      )}
    </PaymentFrame>
  );
}
