import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  BalanceTitle,
  CryptoSwapItemLabel,
  ItemCrypto,
  LoadingNumber,
  lightRed,
  NumberField,
  ParsedText,
  Picker,
  Text,
} from '../../components';
import { t, tText } from '../../i18n';
import type { FieldInput, FieldMeta, SystemConfig } from '../../store';
import { Colors, fontFamily, useWrapping } from '../../theme';
import { Utils } from '../../utils';
import { CryptoSwapExchange } from './CryptoSwapExchange';
import type { SwapCoin, SwapPair } from './coins';
import { calcExchangeCollateral, type SwapQuote } from './quote';

const CoinRow = ({ item }: { item: SwapCoin }) => <ItemCrypto crypto={item} theme="dark" noPadding />;
const ChosenCoin = ({ item }: { item?: SwapCoin }) => (
  <CryptoSwapItemLabel item={item} label="crypto_swap.history.select_coin" />
);
const symbolOf = (coin: unknown) => (coin as SwapCoin | undefined)?.Symbol;

interface CoinPickerProps {
  label: string;
  coins: readonly SwapCoin[];
  coin?: SwapCoin;
  onPick: (coin: SwapCoin) => void;
}

const CoinPicker = ({ label, coins, coin, onPick }: CoinPickerProps) => (
  <Picker
    theme="dark"
    isSearch
    label={label}
    options={coins}
    value={coin}
    getLabelOption={symbolOf}
    getValueOption={symbolOf}
    labelComponent={ChosenCoin}
    selectItemComponent={CoinRow}
    onChange={(picked) => onPick(picked as SwapCoin)}
  />
);

const balanceOf = ({ Balance }: SwapCoin) => Utils.collateralAmount(Balance);

const Balance = ({ coin }: { coin?: SwapCoin }) => (
  <BalanceTitle
    label="common.available_balance"
    value={coin && Utils.formatCoins(balanceOf(coin), coin.Symbol)}
    itemStyle={styles.beside}
    valueStyle={styles.balance}
  />
);

function ErrorLine({ error }: { error: FieldMeta['error'] }) {
  if (!error) return null;
  return (
    <View role="alert" style={styles.error}>
      {typeof error === 'string' ? (
        <Text originalValue={tText(error)} style={styles.errorText} />
      ) : (
        <ParsedText parse={error.parse as never} style={styles.errorText}>
          {error.text}
        </ParsedText>
      )}
    </View>
  );
}

interface PayCardProps extends SwapPair {
  input: FieldInput<string>;
  meta: FieldMeta;
  coins: readonly SwapCoin[];
  quote?: SwapQuote;
  config?: SystemConfig;
  loading: boolean;
  until?: number;
  onRefreshCountDown: () => void;
  onPick: (coin: SwapCoin) => void;
}

/** What is paid, with the price: the component of the amount's field. */
export function PayCard(props: PayCardProps) {
  const { input, meta, coins, pay, receive, quote, config, loading, until, onRefreshCountDown, onPick } = props;
  const wrapping = useWrapping();
  return (
    <>
      <ErrorLine error={meta.touched ? meta.error : undefined} />
      <Card
        title="common.amount"
        right={
          pay &&
          receive && (
            <CryptoSwapExchange
              pay={pay}
              receive={receive}
              exchangePrice={calcExchangeCollateral(1, quote, config)}
              loading={loading}
              until={until}
              onRefreshCountDown={onRefreshCountDown}
            />
          )
        }
      >
        <View style={[styles.line, wrapping]}>
          <View style={[styles.amount, wrapping && styles.whole]}>
            <NumberField
              input={input}
              meta={meta}
              theme="dark"
              isHideError
              decimal={8}
              placeholder="0.0"
              aria-label={t('common.amount')}
              valueStyle={styles.number}
              inputContainerStyle={styles.field}
            />
          </View>
          <CoinPicker label="crypto_swap.pay_with" coins={coins} coin={pay} onPick={onPick} />
        </View>
        <Pressable
          role="button"
          disabled={!pay?.Balance}
          hitSlop={8}
          onPress={() => pay && input.onChange(Utils.formatCurrency(balanceOf(pay), 8, false))}
          style={({ pressed }) => [styles.under, pressed && styles.pressed]}
        >
          <Balance coin={pay} />
        </Pressable>
      </Card>
    </>
  );
}

interface ReceiveCardProps extends SwapPair {
  coins: readonly SwapCoin[];
  /** The amount to receive as it reads. */
  received: string;
  loading: boolean;
  config?: SystemConfig;
  onPick: (coin: SwapCoin) => void;
}

/** What is received for it. */
export function ReceiveCard({ coins, receive, received, loading, config, onPick }: ReceiveCardProps) {
  const wrapping = useWrapping();
  return (
    <Card title="crypto_swap.receive">
      <View style={[styles.line, wrapping]}>
        <View style={[styles.amount, wrapping && styles.whole]}>
          {loading ? (
            <LoadingNumber color={Colors.manatee2} />
          ) : (
            <Text
              originalValue={received}
              numberOfLines={1}
              adjustsFontSizeToFit
              aria-live="polite"
              style={[styles.number, styles.received]}
            />
          )}
        </View>
        <CoinPicker label="crypto_swap.receive" coins={coins} coin={receive} onPick={onPick} />
      </View>
      <View style={styles.under}>
        <Balance coin={receive} />
        {config && (
          <Text
            value="crypto_swap.fee_rate"
            i18nParams={{ rate: config.API_COLLATERAL_SWAP_FEE_RATE ?? 0 }}
            style={styles.fee}
          />
        )}
      </View>
    </Card>
  );
}

function Card({ title, right, children }: { title: string; right?: ReactNode; children: ReactNode }) {
  const wrapping = useWrapping();
  return (
    <View style={[styles.card, wrapping && styles.tight]}>
      <View style={[styles.head, wrapping]}>
        <Text value={title} style={styles.title} />
        {right}
      </View>
      {children}
    </View>
  );
}

/** Between the two cards. */
export const TurnButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.turnLine}>
    <Pressable
      role="button"
      aria-label={t('crypto_swap.turn')}
      onPress={onPress}
      style={({ pressed }) => [styles.turn, pressed && styles.pressed]}
    >
      <ArrowDownUp size={18} color={Colors.white} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 12, padding: 16, backgroundColor: Colors.codGray3, borderWidth: 1, borderColor: '#2C2C2C' },
  tight: { paddingHorizontal: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 24 },
  title: { color: Colors.manatee2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  amount: { flex: 1 },
  whole: { flexBasis: '100%' },
  number: { fontSize: 22, fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  received: { lineHeight: 30 },
  field: { borderBottomWidth: 0, paddingVertical: 0 },
  under: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 24, columnGap: 8, rowGap: 4 },
  balance: { color: Colors.white },
  /** A long one takes the whole line. */
  beside: { flexGrow: 1, flexShrink: 1, flexBasis: 225 },
  fee: { fontSize: 12, color: Colors.manatee2 },
  error: { marginBottom: 12 },
  errorText: { fontSize: 13, lineHeight: 18, color: lightRed },
  turnLine: { alignItems: 'flex-end', marginVertical: -16, paddingRight: 16, zIndex: 1 },
  turn: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0466D7',
    borderWidth: 3,
    borderColor: Colors.codGray2,
  },
  pressed: { opacity: 0.6 },
});
