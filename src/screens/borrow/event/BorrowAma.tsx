import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Footer, HorizontalHeader, ParsedText, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { EventBanner } from './EventBanner';

const steps = [
  'borrow.ama.step_1',
  'borrow.ama.step_2',
  'borrow.ama.step_3',
  'borrow.ama.step_4',
  'borrow.ama.step_5',
  'borrow.ama.step_6',
  'borrow.ama.step_7',
  'borrow.ama.step_8',
] as const;

/** Links open it: the coin of the event, and its first and last day. */
interface EventParams {
  symbol?: string;
  from_date?: string;
  to_date?: string;
}

/** Loans without interest against one coin, for a while. */
export function BorrowAma({ navigation, route }: ScreenProps<EventParams | undefined>) {
  const { symbol = 'FTM', from_date = '2021-09-30', to_date = '2021-10-14' } = route.params ?? {};
  const day = (date: string) => Utils.formatDate(date, 'MMM DD, YYYY');
  return (
    <Wrapper bgImage={null} scrollEnabled={false}>
      <HorizontalHeader title="borrow.ama.header" />
      <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
        <View style={styles.banner}>
          <EventBanner symbol={symbol} />
        </View>
        <View style={styles.texts}>
          <ParsedText parse={[{ pattern: /0% APR|30 Sep - 14 Oct/, style: styles.strong }]} style={styles.title}>
            {t('borrow.ama.title', { symbol, from_date: day(from_date), to_date: day(to_date) })}
          </ParsedText>
          {steps.map((step) => (
            <View key={step} style={styles.step}>
              <Images.icBudgetAdvance3 width={20} height={20} />
              <Text value={step} i18nParams={{ symbol }} style={styles.text} />
            </View>
          ))}
        </View>
      </ScrollView>
      <Footer containerStyle={styles.footer}>
        <FilledButton title="borrow.ama.join_now" onPress={() => navigation.navigate(Route.BORROW)} />
        <Pressable
          role="button"
          onPress={() => navigation.navigate(Route.HOME)}
          style={({ pressed }) => [styles.skip, pressed && styles.pressed]}
        >
          <Text value="budget.get_started.skip" style={styles.skipText} />
        </Pressable>
      </Footer>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  banner: { width: '100%', aspectRatio: 1 },
  texts: { padding: MainHorizontal, gap: 14 },
  title: { fontSize: 15, lineHeight: 22, color: Colors.primary },
  strong: { fontFamily: fontFamily.primary.bold },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.primary },
  footer: { backgroundColor: Colors.whiteLilac },
  skip: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  skipText: { fontFamily: fontFamily.primary.semiBold, color: Colors.mariner },
  pressed: { opacity: 0.6 },
});
