import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { useStatementPeriod } from '../../../api';
import { Images } from '../../../assets/images';
import {
  HorizontalHeader,
  ItemSeparatorComponent,
  ListEmpty,
  LoadFailed,
  LoadingPage,
  Text,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { pictures } from '../img';
import { debitStyles } from '../styles';
import { getDaysBetweenDates } from './months';

/** The months of which there are statements. */
export function DebitCardStatement({ navigation }: ScreenProps) {
  const { data, loading, failed, reload } = useStatementPeriod();
  const months = data ? getDaysBetweenDates(data) : [];
  return (
    <Wrapper theme="dark" bgImage={pictures.bg} bgImageStyle={debitStyles.bg}>
      <HorizontalHeader title="apto.card_statement_title" titleStyle={styles.title} />
      {loading && !data && <LoadingPage theme="dark" />}
      {failed && !data && !loading && <LoadFailed theme="dark" onRetry={() => void reload()} />}
      {data && months.length === 0 && <ListEmpty description="account_activity.empty" theme="dark" />}
      <View style={styles.list}>
        {months.map((entry, index) => (
          <View key={entry.date}>
            {index > 0 && <ItemSeparatorComponent style={styles.line} />}
            <Pressable
              role="button"
              onPress={() => navigation.navigate('APTO_STATEMENT_DETAIL', entry)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <LinearGradient colors={['#0F0F0F', '#141414']} style={styles.entry}>
                <View style={styles.texts}>
                  <Text originalValue={entry.month} style={styles.month} />
                  <Text originalValue={entry.date} style={styles.date} />
                </View>
                <Images.icArrowNext3 width={18} height={18} fill={Colors.cadetBlue} />
              </LinearGradient>
            </Pressable>
          </View>
        ))}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.white, textTransform: 'capitalize' },
  list: { paddingHorizontal: MainHorizontal, paddingTop: 20, paddingBottom: getHeightBottomSpace() },
  line: { marginVertical: 6, backgroundColor: Colors.mineShaft22 },
  pressed: { opacity: 0.7 },
  entry: { flexDirection: 'row', alignItems: 'center', padding: 18, borderRadius: 16 },
  texts: { flex: 1 },
  month: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 20, color: Colors.white },
  date: { marginTop: 5, fontSize: 13, color: Colors.cadetBlue },
});
