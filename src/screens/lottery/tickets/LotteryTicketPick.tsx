import { Pressable, StyleSheet } from 'react-native';
import { addEventToGA, LotteryServices, useLoad, useLotteryPickingPeriod } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LotteryTracking, OnPicture } from '../../../features';
import { tText } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { DrawDate } from '../parts/DrawDate';
import { Failed } from '../parts/Failed';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { PageHead } from '../parts/PageHead';
import { styles as shared } from '../parts/styles';
import { groupOf } from './groupOf';

interface WayProps {
  way: 'manual' | 'quick';
  onPress: () => void;
}

/** One of the two ways to numbers. */
function Way({ way, onPress }: WayProps) {
  const width = Math.min(useDimensions().width, 560) - 2 * MainHorizontal;
  const isNarrow = useNarrow();
  const { bgTicketPickManual, bgTicketPickQuick, bgTicketItem } = Images.lottery;
  const picture = way === 'manual' ? bgTicketPickManual : bgTicketPickQuick;
  const [title, desc] = [`lottery.ticket.pick.${way}_title`, `lottery.ticket.pick.${way}_desc`];
  return (
    <Pressable
      role="button"
      aria-label={`${tText(title)}. ${tText(desc)}`}
      onPress={onPress}
      style={({ pressed }) => [styles.way, pressed && styles.pressed]}
    >
      <OnPicture
        source={isNarrow ? bgTicketItem : picture}
        style={[styles.face, { width, minHeight: (width * 160) / 350 }, !isNarrow && styles.besidePicture]}
      >
        <Text value={title} style={styles.wayTitle} />
        <Text value={desc} style={styles.wayDesc} />
      </OnPicture>
    </Pressable>
  );
}

/** New tickets: how shall they get their numbers? */
export function LotteryTicketPick({ navigation, route }: ScreenProps<{ ticket?: object } | undefined>) {
  const ticketRef = groupOf(route.params?.ticket) ?? '';
  const { data: tickets, loading, reload } = useLoad(ticketRef, () => LotteryServices.getPendingTickets(ticketRef));
  const { data: period } = useLotteryPickingPeriod();

  const manual = () => {
    void addEventToGA(LotteryTracking.ll_pickyournumber);
    navigation.navigate(Route.LOTTERY_TICKET_MANUAL, { ticketRef });
  };
  const quick = () => {
    void addEventToGA(LotteryTracking.ll_quickpick);
    navigation.navigate(Route.LOTTERY_TICKET_QUICK, { ticketRef });
  };

  return (
    <LotteryWrapper>
      <Wrapper theme="dark" bgImage={false} isClear loading={loading && !tickets} containerStyle={shared.container}>
        <HorizontalHeader />
        {!tickets && !loading && <Failed onRetry={reload} />}
        {tickets && (
          <>
            <PageHead
              title="lottery.ticket.pick.title"
              titleValues={{ num_ticket: Utils.formatMoneyByLocale(tickets.length), s: tickets.length > 1 ? 's' : '' }}
            >
              <DrawDate date={period?.period_date} />
              <Text value="lottery.ticket.pick.desc" style={styles.desc} />
            </PageHead>
            <Way way="manual" onPress={manual} />
            <Way way="quick" onPress={quick} />
          </>
        )}
      </Wrapper>
    </LotteryWrapper>
  );
}

const styles = StyleSheet.create({
  desc: { marginTop: 14, fontSize: 13, lineHeight: 19, textAlign: 'center', color: '#DCE6FF' },
  way: { alignSelf: 'center', marginBottom: 14 },
  pressed: { opacity: 0.8 },
  face: { justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 16 },
  besidePicture: { paddingRight: '36%' },
  wayTitle: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  wayDesc: { marginTop: 4, fontSize: 13, lineHeight: 18, color: Colors.white },
});
