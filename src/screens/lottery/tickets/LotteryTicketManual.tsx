import { useCallback, useEffect, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { addEventToGA, LotteryServices, type LotteryTicket, useLoad, useLotteryPickingPeriod } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, HorizontalHeader, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LotteryTracking } from '../../../features';
import { t } from '../../../i18n';
import { hasMouse } from '../../../platform/pointer';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, MainHorizontal, useDimensions } from '../../../theme';
import { DrawDate } from '../parts/DrawDate';
import { PageHead } from '../parts/PageHead';
import { styles as shared } from '../parts/styles';
import { HeaderPill } from './HeaderPill';
import { LotteryPadNumber } from './LotteryPadNumber';
import { cardGap, LotteryTicketItem, ticketWidth } from './LotteryTicketItem';
import { isComplete, type Picking, press } from './pad';
import { usePicking } from './usePicking';

const doubleTap = 400;

interface EntryProps {
  tickets: LotteryTicket[];
  onConfirm: (numbers: Picking['tickets']) => void;
}

/** A mouse can't push the cards. */
function Arrows({ picking, onChoose }: { picking: Picking; onChoose: (index: number) => void }) {
  const { tickets, active } = picking;
  const arrow = (step: 1 | -1) => {
    const isOver = tickets[active + step] === undefined;
    const Arrow = step > 0 ? Images.icArrowNext3 : Images.icArrowBack2;
    return (
      <Pressable
        role="button"
        aria-label={t(step > 0 ? 'common.next' : 'common.previous')}
        disabled={isOver}
        onPress={() => onChoose(active + step)}
        style={({ pressed }) => [styles.arrow, (pressed || isOver) && styles.pale]}
      >
        <Arrow width={20} height={20} fill={Colors.white} />
      </Pressable>
    );
  };
  return (
    <View style={styles.arrows}>
      {arrow(-1)}
      {arrow(1)}
    </View>
  );
}

/** The tickets of the group beside each other, and the pad below them. */
function Entry({ tickets, onConfirm }: EntryProps) {
  const [picking, setPicking] = useState<Picking>(() => ({ tickets: tickets.map(() => []), active: 0 }));
  const [hasPressed, setPressed] = useState(false);
  const list = useRef<FlatList<LotteryTicket>>(null);
  const length = ticketWidth(useDimensions().width) + cardGap;
  const total = tickets.length;
  const [isMouse] = useState(hasMouse);

  // Two presses can come before the first one is drawn: each works on what the one before has made.
  const latest = useRef(picking);
  const change = useCallback((next: Picking) => {
    latest.current = next;
    setPicking(next);
  }, []);
  /** Somebody may have looked at another ticket than the one that gets the next number. */
  const reveal = useCallback((animated = true) => {
    const { active: index, tickets: all } = latest.current;
    if (all.length > 0) list.current?.scrollToIndex({ index, viewOffset: MainHorizontal, animated });
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another width has other places
  useEffect(() => reveal(false), [length, reveal]);
  const last = useRef({ number: '', at: 0 });
  const pick = useCallback(
    (number: string) => {
      setPressed(true);
      const before = last.current;
      last.current = { number, at: performance.now() };
      // The second tap of a double tap would choose the bonus ball, or begin the next ticket.
      if (number === before.number && last.current.at - before.at < doubleTap) return;
      change(press(latest.current, number));
      reveal();
    },
    [change, reveal],
  );
  const choose = useCallback(
    (active: number) => {
      change({ ...latest.current, active });
      reveal();
    },
    [change, reveal],
  );
  const empty = useCallback(
    (emptied: number) => {
      void addEventToGA(LotteryTracking.ll_pickyournumber_refresh);
      const before = latest.current;
      change({ ...before, tickets: before.tickets.map((numbers, index) => (index === emptied ? [] : numbers)) });
    },
    [change],
  );

  return (
    <>
      <FlatList
        ref={list}
        horizontal
        data={tickets}
        extraData={picking}
        keyExtractor={({ id }) => id}
        getItemLayout={(_, index) => ({ length, offset: MainHorizontal + length * index, index })}
        initialNumToRender={3}
        windowSize={5}
        snapToInterval={length}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        renderItem={({ index }) => (
          <LotteryTicketItem
            horizontal
            index={index}
            total={total}
            numbers={picking.tickets[index]}
            active={index === picking.active}
            setActiveTicket={choose}
            onResetNumber={empty}
          />
        )}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
      {isMouse && total > 1 && <Arrows picking={picking} onChoose={choose} />}
      <View style={styles.confirm}>
        <FilledButton
          title="lottery.ticket.btn_confirm"
          btnType="success"
          disabled={!isComplete(picking) || (total === 0 && !hasPressed)}
          onPress={() => onConfirm(latest.current.tickets)}
        />
      </View>
      <LotteryPadNumber numbers={picking.tickets[picking.active]} onPickNumber={pick} />
    </>
  );
}

/** Seven numbers for each ticket, chosen by hand. */
export function LotteryTicketManual({ navigation, route }: ScreenProps<{ ticketRef?: string } | undefined>) {
  const ticketRef = String(route.params?.ticketRef ?? '');
  const { data: tickets, loading, reload } = useLoad(ticketRef, () => LotteryServices.getPendingTickets(ticketRef));
  const { data: period } = useLotteryPickingPeriod();
  const { busy, confirm } = usePicking(ticketRef, tickets, false);
  const quick = () => {
    void addEventToGA(LotteryTracking.ll_quickpick);
    navigation.replace(Route.LOTTERY_TICKET_QUICK, { ticketRef });
  };
  return (
    <Wrapper
      theme="dark"
      bgImage={Images.lottery.bgTicketPick}
      bgSmall
      bgImageStyle={styles.picture}
      loading={busy || (loading && !tickets)}
      containerStyle={shared.container}
    >
      <HorizontalHeader right={<HeaderPill title="lottery.ticket.pick.quick_title" onPress={quick} />} />
      <PageHead title="lottery.ticket.manual.title" descs={['lottery.ticket.manual.desc']}>
        <DrawDate date={period?.period_date} />
      </PageHead>
      {!tickets && !loading && <LoadFailed theme="dark" onRetry={reload} />}
      {tickets && <Entry tickets={tickets} onConfirm={confirm} />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  /** Texts stand on it. */
  picture: { opacity: 0.3 },
  list: { flexGrow: 0 },
  cards: { paddingLeft: MainHorizontal, paddingRight: MainHorizontal - cardGap },
  arrows: { flexDirection: 'row', justifyContent: 'center', columnGap: 24 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.35 },
  confirm: { marginTop: 16, paddingHorizontal: MainHorizontal },
});
