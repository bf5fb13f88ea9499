/*
 * Lists the weeks already drawn, page by page, below the time of the spin. useLotteryList brings
 * what PagedList needs and also the loaded items, of which this screen uses only the count. A week
 * in which the customer had tickets gets a button that opens them together with the result. Header
 * and weeks are separate white blocks, and their round corners make them look like one card.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type LotteryPeriod, periodOf } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenNavigation, ScreenProps } from '../../../components/pages/screen';
import { formatDrawDay } from '../../../features';
import { PagedList } from '../../../features/history/historyList';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { LotteryWrapInfo } from '../parts/LotteryWrapInfo';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { styles as shared } from '../parts/styles';
import { TicketNumberGradientGroup } from '../parts/TicketNumberGradientGroup';
import { useLotteryList } from '../parts/useLotteryList';
import { LotterySpinTime } from './LotterySpinTime';

const pageTitle = 'lottery.result_before.page_title';

interface WeekProps {
  week: LotteryPeriod;
  /**
   * The last week closes the card, with round corners and more space below.
   */
  isLast: boolean;
  navigation: ScreenNavigation;
}

function Week({ week, isLast, navigation }: WeekProps) {
  // A missing user_ticket_num counts as 0, and then there is no button.
  const { id, number, period_date, user_ticket_num = 0, reward_amount } = week;
  const date = formatDrawDay(period_date);
  // The whole week goes along as the result, so the next screen gets the drawn numbers together
  // with the id. The date is passed as the text that is shown here.
  const open = () =>
    navigation.navigate(Route.LOTTERY_TICKET_PICKING, {
      period_id: id,
      result: week,
      title: 'lottery.result_before.draw_started',
      titleValue: date,
      headerTitle: pageTitle,
    });
  // The text of the button gets its plural from s, which is empty for 1 ticket and "s" for 2.
  return (
    <View style={[styles.week, isLast && styles.last]}>
      <View style={styles.head}>
        <Text originalValue={date} style={styles.date} />
        {user_ticket_num > 0 && (
          <Pressable role="button" onPress={open} style={({ pressed }) => [styles.target, pressed && styles.pressed]}>
            <View style={styles.pill}>
              <Text
                value="lottery.result_before.you_have_ticket"
                i18nParams={{ ticket: user_ticket_num, s: user_ticket_num > 1 ? 's' : '' }}
                style={styles.pillText}
              />
            </View>
          </Pressable>
        )}
      </View>
      <TicketNumberGradientGroup number={number} reward_amount={reward_amount} />
    </View>
  );
}

/** All weeks that have been drawn, under the one that is. */
export function LotteryResultBeforeList({ navigation }: ScreenProps) {
  // Ten weeks make a page. The fallback to an empty list lets the length be read before the first
  // page is there.
  const { list, items: weeks = [] } = useLotteryList('closed-periods', periodOf, { size: 10 });
  // The Wrapper must not scroll, because PagedList does so itself. The last week is found by the
  // count of weeks loaded so far, so the round end of the card moves down with each new page. With
  // no weeks the header stands alone and is rounded below as well.
  return (
    <LotteryWrapper>
      <Wrapper theme="dark" bgImage={false} isClear scrollEnabled={false}>
        <HorizontalHeader title={pageTitle} titleStyle={shared.textHeader} />
        <PagedList
          {...list}
          renderEntry={({ item }, index) => (
            <Week week={item} isLast={index === weeks.length - 1} navigation={navigation} />
          )}
          theme="dark"
          header={
            <View>
              <LotterySpinTime />
              <View style={[styles.top, weeks.length === 0 && styles.alone]}>
                <LotteryWrapInfo title={pageTitle} desc="lottery.result_before.desc" />
              </View>
            </View>
          }
        />
      </Wrapper>
    </LotteryWrapper>
  );
}

/**
 * The pill is about 28 high, a line of 16 and twice 6 of padding, so target gives the touch area
 * its 44. The head has the same least height, so a week without a button is as high as one with
 * it, unless the line wraps.
 */
const styles = StyleSheet.create({
  top: { marginTop: 30, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: Colors.white },
  alone: { marginBottom: 12, borderRadius: 20 },
  week: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: Colors.gallery,
    backgroundColor: Colors.white,
  },
  last: { paddingBottom: 20, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 44,
  },
  date: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 18,
    textTransform: 'uppercase',
    color: Colors.primary,
  },
  target: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  pill: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14, backgroundColor: Colors.mariner },
  pillText: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16, color: Colors.white },
});
