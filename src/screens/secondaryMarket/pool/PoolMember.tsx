/*
 * Draws the card of one entry in a pool: a title that says "you" or a numbered customer, the
 * membership level with its coloured icon, a note on the round, and how long ago the entry was
 * made. What the entry leaves out is filled with defaults before drawing.
 */
import { View } from 'react-native';
import type { OrderPool, PoolEntry } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { MembershipLevel, MembershipTypes } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { OrderPoolStyle as styles } from './OrderPoolStyle';
import { getRound } from './rounds';

/**
 * Levels without a colour here are drawn in `Colors.mariner`.
 */
const colors: Partial<Record<number, string>> = {
  [MembershipLevel.GOLD]: Colors.buttercup,
  [MembershipLevel.PLATINUM]: '#D0D0D0',
  [MembershipLevel.DIAMOND]: Colors.black,
};

interface PoolMemberProps {
  pool: OrderPool;
  entry: PoolEntry;
  /** From 1. */
  index: number;
}

/** Somebody in the pool: nobody but the customer is named. */
export function PoolMember({ pool, entry, index }: PoolMemberProps) {
  // A winner gets the star in any case, but the title changes colour only for others: the
  // customer's own card keeps the plain title.
  const { self, winner, created_at } = entry;
  // No membership counts as 0, and a number that the table doesn't know falls back to the plain
  // member, so `level` can be read below without a check.
  const level = MembershipTypes[(entry.membership ?? 0) as MembershipLevel] ?? MembershipTypes[MembershipLevel.MEMBER];
  // Undefined unless round 1 or 2 is running, and then the note is left out.
  const round = getRound(pool, entry);
  return (
    <View style={styles.member}>
      <View style={styles.memberTop}>
        {winner && <Images.icStar width={16} height={16} fill={Colors.buttercup} />}
        <Text
          originalValue={t(self ? 'pro.secondary_market.you' : 'pro.secondary_market.customer', { index })}
          style={[styles.memberTitle, winner && !self && styles.winner]}
        />
      </View>
      <View style={styles.memberBody}>
        <Images.icMembership width={28} height={28} fill={colors[level.type] ?? Colors.mariner} />
        <View style={styles.memberLevel}>
          <Text originalValue={level.title} style={styles.memberText} />
          {round && <Text value={round} style={styles.memberNote} />}
        </View>
        <Text originalValue={Utils.timeAgo(created_at)} style={styles.memberNote} />
      </View>
    </View>
  );
}
