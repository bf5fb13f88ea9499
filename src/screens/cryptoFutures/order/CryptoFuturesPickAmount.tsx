import { StyleSheet, View } from 'react-native';
import type { CryptoFutureSetting } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { GlobalStyle } from '../../../theme';
import { Utils } from '../../../utils';
import { SlidingChoice } from '../parts/SlidingChoice';
import { fieldStyles } from './fieldStyles';

interface StakeProps {
  coin: CryptoFutureSetting;
  /** Dollars. */
  stake: number;
  onSelectValue: (stake: number) => void;
  /** The balance doesn't cover the stake with its fee. */
  btnDisabled: boolean;
}

/** How many dollars are staked. */
export function CryptoFuturesPickAmount({ coin, stake, onSelectValue, btnDisabled }: StakeProps) {
  const title = 'crypto_futures.form_amount';
  const fee = Utils.formatAmountCoin(Utils.getFee(stake, coin));
  return (
    <View>
      <Tooltips label={title} labelStyle={fieldStyles.label} des="crypto_futures.form_amount_des" />
      <View style={fieldStyles.row}>
        <SlidingChoice
          label={t(title)}
          items={coin.price_values.map((value) => ({ value, label: Utils.formatDollars(value) }))}
          value={stake}
          onSelect={onSelectValue}
          colors={['#1358FF', '#1B2CCA']}
        />
      </View>
      {btnDisabled && (
        <Text
          role="alert"
          value="crypto_futures.enough_balance"
          i18nParams={{ amount: Utils.formatMoneyByLocale(stake), fee }}
          style={styles.error}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ error: { ...GlobalStyle.common.textError, textAlign: 'left' } });
