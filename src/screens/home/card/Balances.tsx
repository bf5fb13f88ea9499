import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { Images } from '../../../assets/images';
import { LoadingNumber, Text } from '../../../components';
import { type ProfileInterest, useCached } from '../../../store';
import { useNarrow } from '../../../theme';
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

// Each figure looks at the clock by itself: what stands around it is not drawn again with every look.
function Current({ record, isFlexible, isWatched }: BalancesProps) {
  return <LiveBalance dollars={balanceAt(record, isFlexible, useNow(isWatched, record))} />;
}

function Total({ record, isFlexible, isWatched, ...invested }: BalancesProps) {
  const wealth = wealthOf(record, isFlexible, invested, useNow(isWatched, record));
  const total = calculateTotalBalance(wealth);
  const membership = useCached('membership');
  useEffect(() => shareSnapshot(record, total, membership), [record, total, membership]);
  return <Text originalValue={Utils.formatDollars(totalOf(wealth), { isFull: true })} style={styles.amount} />;
}

/** The two balances, each with what it is made of. */
export function Balances(props: BalancesProps) {
  const { record, isFlexible, isWatched, ...invested } = props;
  const isNarrow = useNarrow();
  const wealthNow = () => wealthOf(record, isFlexible, invested, Date.now());
  return (
    <>
      <Pressable
        role="button"
        onPress={() => onShowAvailableBalanceDetail(partsOfBalance(record, isFlexible, Date.now()))}
        style={({ pressed }) => [styles.top, pressed && styles.pressed]}
      >
        <View style={[styles.labelRow, isNarrow && styles.besideTicket]}>
          <Text value="home.current_balance" style={styles.label} />
          <Images.icQuestion width={14} height={14} fill="#FFFFFFB3" />
          {isFlexible && <Text value="home.apy" style={styles.rate} />}
        </View>
        <Current {...props} />
      </Pressable>
      <Pressable
        role="button"
        disabled={invested.isComing}
        aria-busy={invested.isComing}
        onPress={() => onShowDetailTotalBalance(wealthNow())}
        style={({ pressed }) => [styles.total, pressed && styles.pressed]}
      >
        <View style={styles.labelRow}>
          <Text value="home.total_balance" style={styles.label} />
          {invested.isComing || isComplete(wealthNow()) ? (
            <Images.icQuestion width={14} height={14} fill="#FFFFFFB3" />
          ) : (
            <Images.icAlert width={15} height={15} fill="#FFD27A" />
          )}
        </View>
        {invested.isComing ? <LoadingNumber /> : <Total {...props} />}
      </Pressable>
    </>
  );
}
