/*
 * Shows the customer's tickets for the week, in tabs by type and in sections by first day. tabsOf
 * groups the loaded tickets twice, the chosen index picks a tab, and Sections draws its rows as
 * far as useGrowing lets it. The tabs are worked out anew at each render, so the state holds an
 * index and no tickets.
 */
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addEventToGA, type LotteryTicket, useLotteryWeekTickets } from '../../../api';
import { ActivityIndicator, LoadFailed, SwitchMenu, Text } from '../../../components';
import { formatDrawDay } from '../../../features';
import { Colors, fontFamily, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { Card } from '../parts/Card';
import { GetTickets } from '../parts/GetTickets';
import { LotteryWrapInfo } from '../parts/LotteryWrapInfo';
import { TicketNumberGradientGroup } from '../parts/TicketNumberGradientGroup';

/**
 * The start of the text keys used here. The type of a ticket is added to it, so a new type needs a
 * text of its own.
 */
const group = 'lottery.in_week.aval_ticket';

/** One tab a kind of ticket, in the order in which they come; in each, the tickets by their first day. */
function tabsOf(tickets: LotteryTicket[]) {
  // The day is formatted before the grouping, so tickets whose dates read the same share a
  // section, with that text as its title.
  return Utils.groupByList(tickets, 'type').map(({ title: type, data }) => ({
    key: type,
    title: `${group}.${type}`,
    sections: Utils.groupByList(
      data.map((ticket) => ({ ...ticket, day: formatDrawDay(ticket.from_date) })),
      'day',
    ),
  }));
}

/** Hundreds of rows would hold the page up: they come a few at a time. */
const step = 20;
/**
 * For 45 rows the count goes 20, 40, 60 and stops there. It may pass the total, since slice ends
 * with the list.
 */
function useGrowing(total: number): number {
  const [count, setCount] = useState(step);
  useEffect(() => {
    if (count >= total) return undefined;
    // As a transition the growth is not urgent, so React can let a touch go first.
    const frame = requestAnimationFrame(() => startTransition(() => setCount(count + step)));
    // Drops the waiting frame when the total changes or the list is unmounted.
    return () => cancelAnimationFrame(frame);
  }, [count, total]);
  return count;
}

function Sections({ sections }: Pick<ReturnType<typeof tabsOf>[number], 'sections'>) {
  // One allowance of rows for all sections, spent from the top: with 20 left and sections of 15
  // and 10, the first shows 15 and the second 5.
  let left = useGrowing(sections.reduce((sum, { data }) => sum + data.length, 0));
  return sections.map(({ title, data }) => {
    // The floor of 0 matters once the allowance is overspent: at -5, slice(0, -5) would count from
    // the end and show rows of a later section too early.
    const shown = data.slice(0, Math.max(left, 0));
    left -= data.length;
    // A day's heading waits for its first row, and a single section goes without one.
    return (
      <View key={title}>
        {sections.length > 1 && shown.length > 0 && (
          <Text value={`${group}.valid_date`} i18nParams={{ date: title }} style={styles.day} />
        )}
        {shown.map((ticket, index) => (
          <View key={ticket.id || String(index)} style={styles.row}>
            <TicketNumberGradientGroup {...ticket} isShowReward />
          </View>
        ))}
      </View>
    );
  });
}

/** The customer's tickets in this week's draw. */
export function LotteryInWeekTicket() {
  const { data, loading, reload } = useLotteryWeekTickets();
  const [chosen, setChosen] = useState(0);
  const width = useDimensions().width - 40;
  const tabs = tabsOf(data ?? []);
  // After a reload there may be fewer tabs than the chosen index needs; then the first is shown.
  // Without tickets there is none.
  const tab = tabs[chosen] ?? tabs[0];

  const body = () => {
    // An empty list counts as data: it passes this test and leads to GetTickets.
    if (!data)
      return <View style={styles.waiting}>{loading ? <ActivityIndicator /> : <LoadFailed onRetry={reload} />}</View>;
    if (!tab) return <GetTickets />;
    // Sections has the type as its key, so another tab mounts it anew and its count begins at 20
    // again.
    return (
      <>
        {tabs.length > 1 ? (
          <SwitchMenu
            theme="light"
            menus={tabs}
            activeMenu={chosen}
            MenuWidth={width}
            MenuHeight={46}
            onSelectType={(position) => {
              setChosen(position);
              void addEventToGA(`ll_tab${tabs[position]?.key}ticket`);
            }}
          />
        ) : (
          <View style={styles.single}>
            <Text role="heading" level={3} value={tab.title} style={styles.singleText} />
          </View>
        )}
        <View style={styles.list}>
          <Sections key={tab.key} sections={tab.sections} />
        </View>
      </>
    );
  };
  return (
    <Card>
      <LotteryWrapInfo title={`${group}.title`} desc={`${group}.desc`} note={`${group}.note`} />
      {body()}
    </Card>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  single: { alignSelf: 'center', paddingBottom: 6, borderBottomWidth: 2, borderBottomColor: Colors.mariner },
  singleText: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20, color: Colors.primary },
  list: { paddingVertical: 10 },
  day: {
    marginTop: 10,
    paddingHorizontal: 10,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 11,
    lineHeight: 16,
    textTransform: 'uppercase',
    color: Colors.doveGray2,
  },
  row: { paddingVertical: 7, paddingHorizontal: 10 },
});
