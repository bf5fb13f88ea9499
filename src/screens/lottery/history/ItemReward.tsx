import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LotteryReward } from '../../../api';
import { Text, Tooltips } from '../../../components';
import {
  BallRow,
  convertStringToArray,
  ItemNumber,
  patternMatched,
  ticketPlaces,
  useBallSize,
} from '../../../features';
import { tText } from '../../../i18n';
import { DATE_FORMAT } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

const matched = ['#004FE8', '#0021A7'] as const;
const missed = ['#E5E5E5', '#CACACA'] as const;

/** Darker than the light greys of the card need them to be read. */
const statusColors: Partial<Record<string, string>> = { created: '#9A4B00', transferred: '#0047B3' };

/** A ticket beside the numbers that were drawn, and what it has won. */
export const ItemReward = memo(function ItemReward({ item }: { item: LotteryReward; index?: number }) {
  const { created_at, reward_amount, status, pattern_matched, ticket } = item;
  const size = useBallSize(70, 6);
  const numbers = convertStringToArray(ticket?.number);
  const hits = patternMatched(pattern_matched);
  const text = (name: 'label' | 'desc') =>
    tText(`lottery.history.reward.status.${status}.${name}`, { defaultValue: '' });
  const color = statusColors[status ?? ''] ?? Colors.doveGray2;
  return (
    <LinearGradient colors={['#F4F4F4', '#DBDBDB']} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.left}>
          {created_at && (
            <Text originalValue={Utils.formatDate(created_at, `${DATE_FORMAT} HH:mm`)} style={styles.date} />
          )}
          {Boolean(reward_amount) && (
            <Text style={styles.win}>
              <Text value="lottery.history.reward.amount" style={styles.win} />
              {Utils.formatDollars(reward_amount)}
            </Text>
          )}
        </View>
        <Tooltips label={text('label')} labelStyle={{ ...styles.status, color }} iconColor={color} des={text('desc')} />
      </View>
      <BallRow numbers={numbers} hits={hits}>
        {ticketPlaces.map((place) => (
          <ItemNumber
            key={place}
            index={place}
            num={numbers[place]}
            colors={hits[place] ? matched : missed}
            numStyle={!hits[place] && styles.missed}
            size={size}
          />
        ))}
      </BallRow>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: MainHorizontal, marginBottom: 12, padding: 15, borderRadius: 10 },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 12,
  },
  left: { flexShrink: 1 },
  date: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  win: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 14,
    lineHeight: 20,
    textTransform: 'uppercase',
    color: '#7A5800',
  },
  status: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 17 },
  missed: { color: '#5E5E5E' },
});
