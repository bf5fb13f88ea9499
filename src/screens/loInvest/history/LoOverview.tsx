import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoOverview } from '../../../api';
import { FilledButton, LoadFailed, LoadingPage, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

/** How much is lent through partners now, and the way to lend more. */
export function LoOverview() {
  const { data, failed, reload } = useLoOverview();
  if (!data) return failed ? <LoadFailed onRetry={() => void reload()} /> : <LoadingPage theme="light" />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <Text value="home.lo_investment_amount" style={styles.label} />
        <Text
          originalValue={Utils.formatDollars(data.invest_amount)}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.amount}
        />
      </View>
      <FilledButton title="invest.invest_now" onPress={() => navigate(Route.LO_MANUAL_INVEST)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: MainHorizontal, rowGap: 20 },
  card: { padding: 20, borderRadius: 12, borderWidth: 1, borderColor: Colors.gallery, backgroundColor: Colors.white },
  label: { color: Colors.doveGray2 },
  amount: { marginTop: 6, fontFamily: fontFamily.primary.bold, fontSize: 28, lineHeight: 34, color: Colors.black },
});
