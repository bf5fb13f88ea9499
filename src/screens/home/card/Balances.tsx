import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { type ProfileInterest, useCached } from '../../../store';
import { Utils } from '../../../utils';
import { CardMemberStyle as styles } from './CardMemberStyle';
import { onShowAvailableBalanceDetail, onShowDetailTotalBalance } from './details';
import { LiveBalance } from './LiveBalance';
import { shareSnapshot } from './snapshot';
import { useNow } from './useNow';
import {
  balanceAt,
  calculateTotalBalance,
  type Invested,
  isComplete,
  partsOfBalance,
  totalOf,
  wealthOf,
} from './wealth';

interface BalancesProps extends Invested {
  record: ProfileInterest;
  /** The whole balance earns interest. */
  isFlexible: boolean;
  isWatched: boolean;
}

/** The two balances, each with what it is made of. */
export function Balances({ record, isFlexible, isWatched, ...invested }: BalancesProps) {
  const now = useNow(isWatched, record);
  const wealth = wealthOf(record, isFlexible, invested, now);
  const total = calculateTotalBalance(wealth);
  const membership = useCached('membership');
  useEffect(() => shareSnapshot(record, total, membership), [record, total, membership]);

  return (
    <>
      <Pressable
        role="button"
        onPress={() => onShowAvailableBalanceDetail(partsOfBalance(record, isFlexible, now))}
        style={({ pressed }) => [styles.top, pressed && styles.pressed]}
      >
        <View style={styles.labelRow}>
          <Text value="home.current_balance" style={styles.label} />
          <Images.icQuestion width={14} height={14} fill="#FFFFFFB3" />
          <Text value="home.apy" style={styles.rate} />
        </View>
        <LiveBalance dollars={balanceAt(record, isFlexible, now)} />
      </Pressable>
      <Pressable
        role="button"
        onPress={() => onShowDetailTotalBalance(wealth)}
        style={({ pressed }) => [styles.total, pressed && styles.pressed]}
      >
        <View style={styles.labelRow}>
          <Text value="home.total_balance" style={styles.label} />
          {isComplete(wealth) ? (
            <Images.icQuestion width={14} height={14} fill="#FFFFFFB3" />
          ) : (
            <Images.icAlert width={15} height={15} fill="#FFD27A" />
          )}
        </View>
        <Text originalValue={Utils.formatDollars(totalOf(wealth), { isFull: true })} style={styles.amount} />
      </Pressable>
    </>
  );
}
