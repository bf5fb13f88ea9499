import { Pressable, StyleSheet, View } from 'react-native';
import type { Budget } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle as common } from '../BudgetingStyle';
import { progressOf, totalOf } from '../money';
import { daysUntil } from '../periods';
import { type BudgetSection, spanText } from '../records';
import { useToday } from './useToday';
import { WalletLine } from './WalletLine';

interface BudgetItemProps {
  item: Budget;
  onPress?: (item: Budget) => void;
}

/** A little beyond the end of the bar, and no farther: the page would get wider for it. */
const beyond = 1.04;

/** How much of a budget is spent. The mark of one that is overspent stands beyond its bar. */
export function Progress({ of: budget }: { of: Budget }) {
  const { rest, progress } = progressOf(budget);
  const part = Math.min(Math.max(progress, 0), 1);
  return (
    <>
      <View style={common.itemDetailRowSpace}>
        <Text
          value="budget.budget.spent"
          i18nParams={{ amount: Utils.formatDollars(budget.current_amount) }}
          style={common.itemDetailStrongLabel}
        />
        <Text
          value="budget.budget.remaining"
          i18nParams={{ amount: Utils.formatDollars(rest) }}
          style={[common.itemDetailSubLabel, rest < 0 && styles.over]}
        />
      </View>
      <View aria-hidden style={styles.bar}>
        <View style={[styles.filled, progress > 1 && styles.overFilled, { width: `${part * 100}%` }]} />
        <View style={[styles.dot, { left: `${Math.min(Math.max(progress, 0), beyond) * 100}%` }]}>
          <Images.icDot width={18} height={18} fill={progress > 1 ? Colors.persianRed : '#0052CC'} />
        </View>
      </View>
    </>
  );
}

/** A budget as a card. */
export function BudgetItem({ item, onPress }: BudgetItemProps) {
  const Icon = Utils.getCategoryIcon(item.category_code, item.category_direction);
  return (
    <Pressable
      role="button"
      onPress={() => onPress?.(item)}
      style={({ pressed }) => [common.itemContainer, pressed && common.pressed]}
    >
      <View style={[common.itemDetailRow, styles.wraps, styles.top]}>
        <View style={common.itemDetailIcon}>{Icon && <Icon width={25} height={25} fill={Colors.mariner} />}</View>
        <View style={styles.name}>
          <Text originalValue={item.category_name} style={common.itemDetailLabel} />
          <View style={[common.badge, { backgroundColor: item.is_end ? Colors.fuscousGray : Colors.mariner }]}>
            <Text value={item.is_end ? 'budget.budget.finished' : 'budget.budget.current'} style={common.badgeText} />
          </View>
        </View>
        <Text originalValue={Utils.formatDollars(item.amount)} numberOfLines={1} style={common.itemDetailValue} />
      </View>
      <Progress of={item} />
      <WalletLine type={item.wallet_type} name={item.wallet_name} sub_name={item.wallet_sub_name} />
    </Pressable>
  );
}

/** How long a budget still runs; nothing once it is over. */
export function DaysLeft({ to }: { to: string }) {
  const left = daysUntil(to, useToday());
  if (!(left >= 0)) return null;
  const text = left === 0 ? 'last_day' : left === 1 ? 'day_left' : 'days_left';
  return <Text value={`budget.budget.${text}`} i18nParams={{ count: left }} style={common.itemDetailSubLabel} />;
}

/** The days for which the budgets below it are made, and what they come to. */
export function BudgetHeaderItem({ section: { title, data } }: { section: BudgetSection }) {
  const [from, to] = [title.slice(0, 10), title.slice(-10)];
  return (
    <View style={styles.header}>
      <View style={styles.span}>
        <Text role="heading" level={3} originalValue={spanText(from, to)} style={styles.days} />
        <DaysLeft to={to} />
      </View>
      <View style={styles.pill}>
        <Images.icClock width={13} height={13} fill={Colors.white} />
        <Text originalValue={Utils.formatDollars(totalOf(data))} numberOfLines={1} style={styles.total} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: 10 },
  wraps: { flexWrap: 'wrap' },
  name: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 100,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    marginRight: 8,
  },
  over: { color: Colors.persianRed, fontFamily: fontFamily.primary.semiBold },
  bar: { height: 10, borderRadius: 5, backgroundColor: '#EBEBEB', marginTop: 10, marginBottom: 14, marginRight: 9 },
  filled: { height: 10, borderRadius: 5, backgroundColor: '#0052CC' },
  overFilled: { backgroundColor: Colors.persianRed },
  dot: { position: 'absolute', top: -4, marginLeft: -9 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    alignItems: 'center',
    columnGap: 10,
    marginTop: 10,
    marginBottom: 12,
  },
  span: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
  days: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20, color: '#53617A' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 14,
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: '#A35800',
  },
  total: { marginLeft: 6, fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.white },
});
