/*
 * Shows one pool and lets the customer join it when an offer came along with the address. The
 * answer to `getPool` drives the screen: it feeds the countdown, the notice of a cancelled round,
 * the list of members and the decision whether the button is there. Joining goes from the balance
 * check through the confirm dialog to `buy`, whose result is kept in two flags until the pool
 * itself tells more. Every reload goes through the same `reload`, whether a change, a return, the
 * end of a round or the customer asks for it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import {
  type OrderPool,
  SecondaryMarketServices,
  termPoolUrl,
  useChanges,
  useLoad,
  type VoidOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import {
  ActivityIndicator,
  FilledButton,
  HorizontalHeader,
  LoadFailed,
  Text,
  Tooltips,
  Wrapper,
} from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import { Ground } from '../../../platform/pictures';
import { setAlert, tellDone } from '../../../store';
import { MainHorizontal, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { ConfirmModal } from '../purchase/ConfirmModal';
import { daysOf, fullRate, sizeOf } from '../purchase/offer';
import { checkBalance, useDollars, usePurchase } from '../purchase/usePurchase';
import { OrderPoolStyle as styles } from './OrderPoolStyle';
import { PoolMember } from './PoolMember';
import { isOpenTo, ROUND_INDEX, roundOf, sizeOfPool, standingText } from './rounds';
import { useRounds } from './useRounds';

export interface SecondaryMarketPendingParams {
  /** Where the pool is asked for. */
  url: string;
  /** What is offered there; without it the pool alone is shown. */
  data?: Partial<VoidOrder>;
}

/**
 * An empty string shows the dashes just as a missing value does. On a narrow screen the item takes
 * a line of its own.
 */
const HeaderItem = ({ label, value }: { label: TextKey; value?: string }) => (
  <View style={[styles.headerItem, useNarrow() && styles.whole]}>
    <Text value={label} numberOfLines={1} adjustsFontSizeToFit style={styles.label} />
    <Text originalValue={value || '--:--'} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
  </View>
);

/**
 * The address for an empty id, less its last character, serves as the prefix by which `isForSale`
 * knows the pools of terms.
 */
const termPools = termPoolUrl('').slice(0, -1);
/** What can be bought there: other pools are for looking at. */
const isForSale = (url: string, data?: Partial<VoidOrder>): data is VoidOrder =>
  data?.id !== undefined && url.startsWith(termPools);

/** Tells that nobody will be drawn any more, each time that the pool says so. */
function useCancelled(pool: OrderPool | undefined, navigation: ScreenProps['navigation']) {
  // An effect event sees the latest `navigation` without being a dependency, so a new `navigation`
  // object alone doesn't bring the alert up again.
  const tell = useEffectEvent(() => {
    // It is asked again when somebody comes back.
    if (!navigation.isFocused()) return;
    // Focus is looked at once more when the button is pressed: if another screen has come to the
    // front since, `goBack` would close that one instead.
    const leave = () => navigation.isFocused() && navigation.goBack();
    const button = { text: 'common.button.ok', onPress: () => void leave() };
    setAlert('', 'pro.secondary_market.round_cancelled', [button]);
  });
  // It depends on the pool object, not on the round: two answers in a row that both say round 4
  // raise the alert twice, which a dependency on the number would not do.
  useEffect(() => {
    if (roundOf(pool) === ROUND_INDEX.CANCELED) tell();
  }, [pool]);
}

/** Who wants to buy an offer, and how long the round lasts in which one of them is drawn. */
export function SecondaryMarketPendingList({ route, navigation }: ScreenProps<SecondaryMarketPendingParams>) {
  const { url, data } = route.params;
  /** An order got no answer: what the pool says next tells whether it has gone through. */
  const [isUnsure, setUnsure] = useState(false);
  // The answer passes through here so that a doubt about an order ends together with the request
  // that settles it.
  const {
    data: pool,
    failed,
    loading,
    reload,
  } = useLoad(url, async (isCurrent) => {
    // If this throws, the next line is skipped: `isUnsure` stays set and the button stays away
    // until the pool has really answered. An outdated answer doesn't clear it either.
    const answer = await SecondaryMarketServices.getPool(url);
    if (isCurrent()) setUnsure(false);
    return answer;
  });
  useChanges(url, reload);
  useReturn(() => void reload());
  // At the end of a round this hook calls `reload` by itself, which is how the screen moves on to
  // the next round.
  const left = useRounds(pool, reload);
  useCancelled(pool, navigation);
  const balance = useDollars();
  const { busy, buy } = usePurchase();
  const [isConfirming, setConfirming] = useState(false);
  const [hasJoined, setJoined] = useState(false);
  // The head grows no further on wide windows: one of 800 counts as 520 before both margins are
  // taken off. The picture and the space above the title are measured from this width too.
  const width = Math.min(useWindowDimensions().width, 520) - 2 * MainHorizontal;

  // `hasJoined` hides the button as soon as the order is done, before an answer with `self`
  // arrives. `isUnsure` hides it while an order may have gone through, so that nobody buys twice.
  // Since `isForSale` is part of it, a true `canJoin` also tells the compiler that `data` is a
  // full offer.
  const canJoin = isForSale(url, data) && isOpenTo(pool) && !hasJoined && !isUnsure;
  // The dialog opens only after the balance check has passed; nothing is bought yet.
  const invest = async () => {
    if (isForSale(url, data) && (await checkBalance(data))) setConfirming(true);
  };
  const confirm = () => {
    setConfirming(false);
    // The pool may have changed while the dialog was open. With round 1 at opening and round 3
    // now, `canJoin` is false, and the dialog closes without an order.
    if (!canJoin) return;
    // `done` and `unknown` are told apart because they last differently: the first keeps the
    // button away for as long as the screen lives, the second until the next answer. The message
    // appears here only if the customer has gone to another screen meanwhile.
    void buy(data, ({ result }) => {
      if (result === 'done') {
        setJoined(true);
        if (!navigation.isFocused()) tellDone();
      }
      if (result === 'unknown') setUnsure(true);
    });
  };

  // A standing text goes before the countdown. That matters in round 3, where `left` can still
  // hold the last time shown, such as 0m:0s, because the hook doesn't clear it.
  const standing = standingText(pool);
  const isDiamond = roundOf(pool) === ROUND_INDEX.DIAMOND;
  return (
    <Wrapper bgImage={Images.bgLightSky1} bgFull loading={busy} onRefresh={reload}>
      <HorizontalHeader title="pro.secondary_market.pending_title" />
      <View style={styles.content}>
        <View style={[styles.head, { width }]}>
          <Ground source={Images.bgOrderPool} style={[styles.picture, { width, height: (width * 404) / 343 }]} />
          <View style={{ height: width * 0.62 }} />
          <Tooltips
            label={`pro.secondary_market.${isDiamond ? 'diamond_round' : 'open_round'}`}
            labelStyle={styles.round}
            btnStyle={styles.roundButton}
            des="pro.secondary_market.round_detail"
          />
          <View style={styles.band}>
            <HeaderItem
              label="pro.secondary_market.starting_time"
              value={Utils.formatDate(pool?.created_at, 'hh:mm A')}
            />
            <HeaderItem label="pro.secondary_market.left_time" value={standing ? t(standing) : left} />
            <HeaderItem label="pro.secondary_market.member" value={sizeOfPool(pool)} />
          </View>
          {data && (
            <View style={styles.offer}>
              <View style={styles.offerRow}>
                <HeaderItem label="pro.lo.ob_amount" value={sizeOf(data)} />
                <HeaderItem label="pro.lo.ob_apr" value={fullRate(data.rate)} />
                <HeaderItem label="pro.lo.ob_day" value={daysOf(data)} />
              </View>
              {canJoin && <FilledButton title="pro.invest.title" onPress={() => void invest()} />}
            </View>
          )}
        </View>
        {!pool && loading && <ActivityIndicator />}
        {!pool && failed && <LoadFailed onRetry={reload} />}
        {pool?.detail.map((entry, index) => (
          <PoolMember key={entry.id} pool={pool} entry={entry} index={index + 1} />
        ))}
      </View>
      <ConfirmModal
        isVisible={isConfirming}
        item={data as VoidOrder | undefined}
        balance={balance}
        desc="pro.invest.confirm_desc"
        onClose={() => setConfirming(false)}
        onSubmit={confirm}
      />
    </Wrapper>
  );
}
