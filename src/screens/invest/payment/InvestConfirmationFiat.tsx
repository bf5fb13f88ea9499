import { View } from 'react-native';
import type { BuyOrder } from '../../../api';
import { ConfirmationFooter, ConfirmOrderItem, Text } from '../../../components';
import { InvestConfirmationCryptoStyle as look } from '../../../components/investStyle';
import type { ScreenProps } from '../../../components/screen';
import { t } from '../../../i18n';
import { NavigationEnumTypes } from '../../../tables';
import { Utils } from '../../../utils';
import { PaymentFrame, type PaymentParams, TimeLimit } from './PaymentFrame';

const rowsOf = ({ bank, fiat_amount, fiat_currency, ref_number }: BuyOrder) =>
  [
    ['bank_name', bank?.bank_name],
    ['account_name', bank?.bank_account_name],
    ['account_number', bank?.bank_account_number],
    ['amount', `${Utils.formatMoneyByLocale(fiat_amount)} ${fiat_currency}`],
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
          <View style={{ gap: 5 }}>
            <Text
              value="invest.confirm_fiat.note_title"
              i18nParams={{ ref_number: order.ref_number }}
              style={look.noteTitle}
            />
            <Text
              value="invest.confirm_fiat.note_detail"
              i18nParams={{ reference: order.ref_number }}
              style={look.noteDetail}
            />
          </View>
          <TimeLimit />
          {!route.params.isViewDetail && (
            <ConfirmationFooter
              navigation={navigation}
              orderRoute={NavigationEnumTypes.INVEST}
              orderParams={{ orderType: 'deposit' }}
            />
          )}
        </>
      )}
    </PaymentFrame>
  );
}
