/*
 * Draws the home card from the cached balance record, the profile and the figures its parent
 * passes in. A readable record goes to Balances; without one, Unknown shows loaders, or a failure
 * that can be tapped to try again. Membership sits below in either case.
 */
import { Pressable, View } from 'react-native';
import { LoadingNumber, Text } from '../../../components';
import { useCached, useProfile } from '../../../store';
import { useMoved } from '../useHomeData';
import { Balances } from './Balances';
import { CardGround } from './CardGround';
import { CardMemberStyle as styles } from './CardMemberStyle';
import { Membership } from './Membership';
import { ReviewTicket } from './ReviewTicket';
import { type Invested, isReadable } from './wealth';

/**
 * The Invested part is handed to Balances as a whole, so a field added there arrives without a
 * change here.
 */
interface CardMemberProps extends Invested {
  /** The figures are on their way: those that are known stay. */
  loading: boolean;
  /** The home tab is open. */
  isFocus: boolean;
  /**
   * Runs only from Unknown, and not while `loading`, when its button is disabled.
   */
  onRetry: () => void;
}

/** No balance has come yet. */
const Unknown = ({ loading, onRetry }: Pick<CardMemberProps, 'loading' | 'onRetry'>) => (
  <>
    <Pressable
      role="button"
      disabled={loading}
      aria-busy={loading}
      onPress={onRetry}
      style={({ pressed }) => [styles.top, pressed && styles.pressed]}
    >
      <Text value="home.current_balance" style={styles.label} />
      {loading ? (
        <LoadingNumber style={styles.loader} />
      ) : (
        <>
          <Text value="home.balance_failed" style={styles.failed} />
          <Text value="common.button.try_again" style={styles.again} />
        </>
      )}
    </Pressable>
    <View style={styles.total}>
      <Text value="home.total_balance" style={styles.label} />
      {loading ? <LoadingNumber /> : <Text originalValue="–" style={styles.amount} />}
    </View>
  </>
);

/** What the customer has, growing while they look, and their membership. */
export function CardMember({ loading, isFocus, onRetry, ...invested }: CardMemberProps) {
  const profile = useProfile();
  const record = useCached('profileInterest');
  useMoved(record);
  // The record is asked before `loading`, so a refresh doesn't replace a known balance with a
  // loader. The ticket is the card's sibling, so the card's clipping doesn't reach it.
  return (
    <View>
      <View style={styles.card}>
        <CardGround />
        {isReadable(record) ? (
          <Balances record={record} isFlexible={Boolean(profile?.FlexOrPrimetrust)} isWatched={isFocus} {...invested} />
        ) : (
          <Unknown loading={loading} onRetry={onRetry} />
        )}
        <Membership loading={loading} />
      </View>
      <ReviewTicket />
    </View>
  );
}
