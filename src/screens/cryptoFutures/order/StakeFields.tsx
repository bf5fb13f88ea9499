import { StyleSheet, View } from 'react-native';
import type { CryptoFutureSetting } from '../../../api';
import { AvailableBalance, Link, Text, Tooltips } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { CryptoFuturesPickAmount } from './CryptoFuturesPickAmount';
import { fieldStyles } from './fieldStyles';

interface StakeFieldsProps {
  coin: CryptoFutureSetting;
  stake: number;
  onStake: (stake: number) => void;
  /** Cents; absent while nobody knows. */
  balance: number | undefined;
  isShort: boolean;
  trial: boolean;
}

/** How much is staked, what it costs, and what there is to stake. */
export const StakeFields = ({ coin, stake, onStake, balance, isShort, trial }: StakeFieldsProps) => (
  <>
    <CryptoFuturesPickAmount coin={coin} stake={stake} onSelectValue={onStake} btnDisabled={isShort} />
    <View>
      <View style={styles.row}>
        <View style={styles.fee}>
          <Tooltips
            label="crypto_futures.form_amount_fee"
            labelStyle={fieldStyles.label}
            des="crypto_futures.form_amount_fee_des"
            desValues={{
              amount: Utils.formatDollars(stake),
              position: Utils.formatDollars(stake * coin.multiple_rate),
              fee: Utils.formatDollars(Utils.getFee(stake, coin)),
            }}
          />
          <Text
            originalValue={`${Utils.formatMoneyByLocale(Utils.percentOf(coin.fee_rate), undefined, 8)} %`}
            style={styles.value}
          />
        </View>
        <Link text="home.deposit" onPress={() => navigate(Route.DEPOSIT_CRYPTO)} />
      </View>
      <AvailableBalance
        balance={balance}
        loading={balance === undefined}
        {...(trial && { label: 'crypto_futures.trial_balance', labelDes: 'crypto_futures.trial_balance_des' })}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  fee: { flexDirection: 'row', alignItems: 'center', minHeight: 24, columnGap: 10 },
  value: { fontFamily: fontFamily.primary.medium, color: Colors.black },
});
