/*
 * Shows beside the form what the typed dollars come to in dong. Each change of amount or payment
 * type starts a timer, and the quote is asked when it runs out.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WithdrawServices } from '../../../api';
import { ActivityIndicator, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

/** Typing has paused. */
const pause = 500;

/** What an amount, or one dollar, comes to in dong. */
export function WithdrawFiatExchange({ amount, paymentType }: { amount: string; paymentType: string }) {
  // Blank text, "0" and "." all come to 1, so the line then reads as the rate for one dollar.
  const dollars = Number(amount) || 1;
  const [dong, setDong] = useState<number>();
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    // Clearing the timer can't recall a question already sent. This flag drops its late answer,
    // which could otherwise replace a newer one.
    let isCurrent = true;
    setLoading(true);
    const timer = setTimeout(async () => {
      const question = { fiat_currency: 'VND', amount: dollars, country: 'VN', payment_type: paymentType };
      const quote = await WithdrawServices.getQuote(question).catch(() => undefined);
      if (!isCurrent) return;
      if (quote) setDong(quote.fiat_amount);
      setLoading(false);
    }, pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dollars, paymentType]);

  // Without a single answer so far there is no figure to show, so the whole line goes.
  if (!loading && dong === undefined) return null;
  return (
    <View style={styles.row}>
      <Text originalValue={`${Utils.formatCoins(dollars, 'USD')} = `} style={styles.text} />
      {loading ? (
        <ActivityIndicator />
      ) : (
        <Text originalValue={Utils.formatCoins(dong, 'VND')} style={[styles.text, styles.dong]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24, marginTop: 5 },
  text: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  dong: { fontFamily: fontFamily.primary.semiBold },
});
