/*
 * Draws an icon button that opens the chart route with the given symbol as its parameter. It goes
 * through the shared `navigate`, so a parent needn't hand it a navigation object.
 */
import ChartCandlestick from 'lucide-react-native/icons/chart-candlestick';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';

/** Leads to the chart of a pair, such as "BTCUSDT". */
export const ButtonOpenChart = ({ symbol }: { symbol: string }) => (
  <Pressable
    role="button"
    aria-label={t('crypto_futures.open_chart')}
    onPress={() => navigate(Route.CRYPTO_TRADING_VIEW, { symbol })}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <ChartCandlestick size={18} color={Colors.white} />
  </Pressable>
);

/**
 * The icon measures 18, but the area that takes the press is 44 square.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
