import { View } from 'react-native';
import { QRCode, InvestConfirmationCryptoStyle as styles, Text, WalletAddressInput } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { ConfirmationFooter } from '../../../features';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { PaymentFrame, type PaymentParams, TimeLimit } from './PaymentFrame';

/** An order that is paid with coins: how many, and where to. */
export function InvestConfirmationCrypto({ navigation, route }: ScreenProps<PaymentParams>) {
  return (
    <PaymentFrame
      params={route.params}
      detailOf={({ fiat_amount, fiat_currency: currency }) =>
        t('invest.confirm_crypto.detail', { amount: Utils.formatMoneyByLocale(fiat_amount, currency, 8), currency })
      }
    >
      {({ crypto_address, fiat_currency: currency }) => (
        <>
          {Boolean(crypto_address) && (
            <View style={{ gap: 14 }}>
              <Text
                role="heading"
                level={1}
                value="invest.confirm_crypto.wallet_address_title"
                i18nParams={{ currency }}
                style={styles.addressTitle}
              />
              <WalletAddressInput address={crypto_address} />
              <QRCode value={crypto_address} size={100} hasCopy={false} />
              <Text value="invest.confirm_crypto.wallet_address_detail" style={styles.addressNote} />
            </View>
          )}
          <TimeLimit />
          <ConfirmationFooter navigation={navigation} orderRoute={Route.FLEX} />
        </>
      )}
    </PaymentFrame>
  );
}
