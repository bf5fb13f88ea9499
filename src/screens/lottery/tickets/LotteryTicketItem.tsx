import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { LineDash, Text } from '../../../components';
import { BallRow, ItemNumber, maxNumberTicket, OnPicture, ticketPlaces, useBallSize } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';

interface LotteryTicketItemProps {
  /** From 0. */
  index: number;
  total: number;
  /** Two digits each; fewer than seven while they are chosen. */
  numbers?: readonly string[];
  active?: boolean;
  setActiveTicket?: (index: number) => void;
  onResetNumber?: (index: number) => void;
  /** A text key. */
  desc?: string;
  /** Cards beside each other keep a distance, cards below each other too. */
  horizontal?: boolean;
}

/** Between two cards beside each other: the edge of the next one is seen. */
export const cardGap = 10;

/** As wide as the card of a ticket is, on a window of this size. */
export const ticketWidth = (window: number) => Math.min(window, 560) - 2 * MainHorizontal;

/** One ticket with its numbers. */
export const LotteryTicketItem = memo(function LotteryTicketItem(props: LotteryTicketItemProps) {
  const { index, total, numbers = [], active = false, setActiveTicket, onResetNumber } = props;
  const { desc = 'lottery.ticket.manual.item_desc', horizontal = false } = props;
  const width = ticketWidth(useDimensions().width);
  const size = useBallSize(2 * MainHorizontal + 40, 5, 60);
  const isLit = active || numbers.length === maxNumberTicket;
  const ink = isLit ? Colors.white : Colors.primary;
  const title = t('lottery.ticket.item_title', { index: index + 1, total_tickets: total });
  const numbersTold = numbers.map(Number).join(', ');

  const face = (
    <>
      <Text originalValue={title} maxFontSizeMultiplier={1.3} style={[styles.title, { color: ink }]} />
      <Text
        value={desc}
        maxFontSizeMultiplier={1.1}
        style={[styles.desc, { color: isLit ? '#DCE6FF' : Colors.doveGray2 }]}
      />
      <LineDash width={width - 40} color={isLit ? '#4D93FF' : '#ECECEC'} style={styles.line} />
      <BallRow numbers={numbers} style={styles.balls}>
        {ticketPlaces.map((place) => (
          <ItemNumber
            key={place}
            index={place}
            num={numbers[place]}
            active={isLit}
            colors={isLit ? undefined : ['#8A8A8A', '#4A4A4A']}
            size={size}
          />
        ))}
      </BallRow>
    </>
  );
  return (
    <OnPicture
      source={isLit ? Images.lottery.bgTicketItem : Images.lottery.bgTicketItemInactive}
      style={[{ width, minHeight: width * 0.513 }, horizontal ? styles.beside : styles.below]}
    >
      {setActiveTicket ? (
        <Pressable
          role="button"
          aria-label={[title, numbersTold, active && 'chosen'].filter(Boolean).join(', ')}
          disabled={active}
          onPress={() => setActiveTicket(index)}
          style={styles.face}
        >
          {face}
        </Pressable>
      ) : (
        <View style={styles.face}>{face}</View>
      )}
      {onResetNumber && (
        <Pressable
          role="button"
          aria-label={`${t('lottery.ticket.btn_refresh')}, ${title}`}
          disabled={numbers.length === 0}
          onPress={() => onResetNumber(index)}
          style={({ pressed }) => [styles.reset, (pressed || numbers.length === 0) && styles.pale]}
        >
          <View style={styles.resetBall}>
            <Images.icRefresh width={20} height={20} fill={Colors.white} />
          </View>
        </Pressable>
      )}
    </OnPicture>
  );
});

const styles = StyleSheet.create({
  beside: { marginRight: cardGap },
  below: { alignSelf: 'center', marginBottom: 12 },
  face: { flex: 1, paddingHorizontal: 20, paddingTop: 14, paddingBottom: 16 },
  title: {
    marginRight: 44,
    fontFamily: fontFamily.primary.bold,
    fontSize: 15,
    lineHeight: 20,
    textTransform: 'uppercase',
  },
  desc: { marginTop: 2, marginRight: 40, minHeight: 45, fontSize: 11, lineHeight: 15 },
  line: { marginTop: 10, marginBottom: 12 },
  balls: { justifyContent: 'flex-start', gap: 5 },
  reset: {
    position: 'absolute',
    top: 6,
    right: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  resetBall: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#0B1B4580',
  },
  pale: { opacity: 0.45 },
});
