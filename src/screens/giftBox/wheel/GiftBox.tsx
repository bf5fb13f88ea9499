/*
 * Runs the prize wheel from the count of spins to the prize dialog, with the feed of wishes below.
 * A press goes to onSpin, which checks the count, locks the wheel, sends the order and keeps the
 * prize in a ref before the wheel turns to it. The end of the turn calls getWinner, which opens
 * the dialog, and the choice made there goes to close, which reloads everything and puts a new
 * wheel in place. The spinning flag spans all of this, so it also keeps the screen open when the
 * event ends meanwhile.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GiftBoxServices, type GiftHistoryItem, type GiftReward, giftHistoryItemOf, useOrder } from '../../../api';
import { recordOf } from '../../../api/answers';
import { Images } from '../../../assets/images';
import { ActivityIndicator, HorizontalHeader, Image, LoadFailed, Wrapper } from '../../../components';
import { useIsScreenOpen, useReturn, useWhenOpened } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { passes, tellLostAnswer } from '../../../features';
import { type PlayingSound, play } from '../../../platform/sound';
import { deleteAlert, setAlert, store, tellPlainly } from '../../../store';
import { PRIZE_WHEEL_ENDS, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, MainHorizontal, useDimensions } from '../../../theme';
import { HistoryButton } from '../parts/HistoryButton';
import { useShare } from '../parts/useShare';
import { type FeedHandle, GiftBoxWish } from '../wishes/GiftBoxWish';
import { Entry } from './Entry';
import { GiftBoxGuide } from './GiftBoxGuide';
import { GiftBoxTurn } from './GiftBoxTurn';
import { GiftBoxWheel, type WheelHandle } from './GiftBoxWheel';
import { shuffle } from './geometry';
import { PromotionCountDown2 } from './PromotionCountDown2';
import { type Next, Winner } from './Winner';

const { getRewards, getTicket } = GiftBoxServices;

/** Spins and prizes. What can't be had stays as it was. */
function useWheelData() {
  // Undefined until a first answer has come. A later load that fails leaves the earlier list
  // alone.
  const [rewards, setRewards] = useState<GiftReward[]>();
  const [ticket, setTicket] = useState<number>();
  const [isLoaded, setLoaded] = useState(false);
  const load = async () => {
    // allSettled doesn't reject when a request fails, so isLoaded turns true even if both do. The
    // page then opens with an unknown count and the retry panel in the wheel's place. Each setter
    // runs as soon as its own answer is there, so one failure doesn't hold back the other value.
    await Promise.allSettled([getTicket().then(setTicket), getRewards().then((answer) => setRewards(shuffle(answer)))]);
    setLoaded(true);
  };
  /** How many are left: some may have been earned since the wheel has asked. */
  const countAnew = async () => {
    // Only a known 0 is asked again. A count of 3 is returned at once, and so is undefined: an
    // unknown count doesn't keep anybody from spinning.
    if (ticket !== 0) return ticket;
    // If this request fails the count stays 0, and onSpin shows the way to earn a spin.
    const left = await getTicket().catch(() => ticket);
    setTicket(left);
    return left;
  };
  return { rewards, ticket, isLoaded, load, countAnew };
}

/** The prize wheel: each spin wins something. */
export function GiftBox({ navigation }: ScreenProps) {
  const { rewards, ticket, isLoaded, load, countAnew } = useWheelData();
  const { send } = useOrder();
  const { busy, isOpen: isSharing, share } = useShare();
  /** From the press of the button until the dialog has been closed. */
  const [spinning, setSpinning] = useState(false);
  // Takes the wheel out of the tree while close reloads. A wheel reads its rewards once and keeps
  // its last angle, so only a newly mounted one shows the new order and starts at 0.
  const [isRebuilding, setRebuilding] = useState(false);
  // True from the first closed dialog on: it tells a later wheel to take the focus for its button.
  const [hasTurned, setTurned] = useState(false);
  const [isOver, setOver] = useState(false);
  // The prize between the answer and the end of the turn. It is a ref because the wheel's callback
  // reads it long after the render that started the turn. onSpin clears it before each order, so
  // an earlier prize can't be shown again.
  const won = useRef<GiftHistoryItem>(undefined);
  const wheel = useRef<WheelHandle>(null);
  const feed = useRef<FeedHandle>(null);
  const clap = useRef<PlayingSound>(undefined);
  const isScreenOpen = useIsScreenOpen();
  const { width } = useDimensions();
  const isGone = useRef(false);
  useEffect(() => {
    // Set again on each mount: in development, strict mode runs an effect, its cleanup and the
    // effect once more, and the flag would otherwise stay true.
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  // The promise covers the count and the rewards only. The feed is started without waiting and
  // shows its own progress.
  const refresh = async () => {
    feed.current?.refresh();
    await load();
  };
  // No refresh of the feed is needed here, since it reads its first page by itself when it mounts.
  useWhenOpened(() => void load());
  useReturn(() => void refresh());

  // The event ends: nobody is sent away from a spin, a prize or another screen.
  const mayLeave = isOver && isScreenOpen && !spinning && !isSharing && !busy;
  // An effect event, so that the effect below depends on mayLeave alone and doesn't run again for
  // a new navigation object.
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (mayLeave) leave();
  }, [mayLeave]);

  // Ends a spin after the dialog. The dialog and its sound go first, so that neither stays over
  // the lottery screen. The wheel is then away until the reload is done, and the lock is lifted
  // last.
  const close = async (next: Next) => {
    store.dispatch(deleteAlert());
    clap.current?.release();
    if (next === 'lottery') navigation.navigate(Route.LOTTERY);
    setRebuilding(true);
    setTurned(true);
    await refresh();
    setRebuilding(false);
    // It earns a spin, which can be used at once.
    if (next === 'share') void share().then(load);
    setSpinning(false);
  };
  // Reached in two ways: from the wheel when its turn has finished, or straight from onSpin when
  // the prize has no slice.
  const getWinner = () => {
    const item = won.current;
    if (!item) return;
    clap.current = play(require('../../../assets/sounds/clap.mp3'), 0.4);
    setAlert('', <Winner item={item} onChoose={(next) => void close(next)} />, [], false, 'success', true);
  };

  const onSpin = async () => {
    if (spinning) return;
    // The count may take a request, and the screen may have lost the focus by then: the dialog
    // must not open over another one.
    if ((await countAnew()) === 0) {
      if (!navigation.isFocused()) return;
      const earn = { text: 'gift_box.ticket_enough_btn', onPress: () => navigation.navigate(Route.GIFT_BOX_MISSION) };
      return setAlert('', 'gift_box.ticket_enough', [earn], true);
    }
    // Asked before the lock is set, so a refusal here leaves nothing to undo.
    if (!passes(['reward'])) return;
    setSpinning(true);
    won.current = undefined;
    const outcome = await send(GiftBoxServices.spin());
    // A second tap: the first one's spin goes on.
    if (!outcome) return;
    // Only a done order with a Type in its answer counts as a prize. A refusal, or a done answer
    // without a Type, goes on to the lines after this block.
    const item = outcome.result === 'done' ? giftHistoryItemOf(recordOf(outcome.answer)) : undefined;
    if (item?.Type !== undefined) {
      won.current = item;
      // Who has left for good finds it in the history.
      if (isGone.current) return;
      // A prize that doesn't stand on this wheel is won all the same.
      if (!wheel.current?.turnTo(item.RuleID)) getWinner();
      return;
    }
    // No turn will follow, so the lock is lifted here and not in close. The reload shows whether
    // the spin was used up.
    setSpinning(false);
    void refresh();
    if (outcome.result === 'refused') return tellPlainly(outcome.message);
    tellLostAnswer({
      des: 'gift_box.no_answer',
      see: 'gift_box.see_history',
      open: () => navigation.navigate(Route.GIFT_BOX_HISTORY),
    });
  };

  // A wheel that turns stays until its prize has been seen.
  const hasWheel = !isRebuilding && (spinning || Boolean(rewards?.length));
  // Only before the first load has ended: isLoaded never goes back to false, so later reloads
  // leave the page standing.
  if (!isLoaded) {
    // Two thirds of the window, with the picture's proportions of 317 to 342: a width of 390 gives
    // 260 by about 280.5.
    const side = (width * 2) / 3;
    return (
      <Wrapper theme="dark" bgImage={Images.bgGiftBox} bgFull scrollEnabled={false}>
        <HorizontalHeader heading="gift_box.title" />
        <View style={styles.loading}>
          <Image aria-hidden source={Images.img2Year} style={{ width: side, height: (side * 342) / 317 }} />
          <ActivityIndicator color={Colors.white} />
        </View>
      </Wrapper>
    );
  }

  return (
    <Wrapper
      theme="dark"
      bgImage={false}
      enabledAvoidKeyboard={false}
      themeRefresh="light"
      loading={busy}
      onRefresh={refresh}
      onScrollEnd={() => feed.current?.more()}
      style={styles.page}
    >
      <View style={styles.event}>
        <Image aria-hidden source={Images.bgGiftBox} resizeMode="cover" style={styles.ground} />
        <HorizontalHeader title="gift_box.title" right={<HistoryButton />} />
        {hasWheel ? (
          <GiftBoxWheel
            ref={wheel}
            rewards={rewards ?? []}
            spinning={spinning}
            onSpin={() => void onSpin()}
            getWinner={getWinner}
            isNext={hasTurned && isScreenOpen}
          />
        ) : (
          <View style={[styles.empty, { height: Math.min(width, 460) - 50 }]}>
            {!isRebuilding && <LoadFailed theme="dark" onRetry={() => void load()} containerStyle={styles.failed} />}
          </View>
        )}
        <View style={styles.menu}>
          <GiftBoxTurn ticket={ticket} />
          <View style={styles.entries}>
            <GiftBoxGuide spinning={spinning} />
            <Entry
              label="gift_box.term_faq"
              icon={Images.icGiftHelp}
              onPress={() => navigation.navigate(Route.GIFT_BOX_TERM_FAQ)}
            />
          </View>
        </View>
        <PromotionCountDown2
          endDate={PRIZE_WHEEL_ENDS}
          onComplete={() => setOver(true)}
          containerStyle={styles.countdown}
        />
      </View>
      <GiftBoxWish ref={feed} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 30 },
  event: { paddingBottom: 14 },
  ground: { position: 'absolute', top: -60, left: 0, right: 0, bottom: 45, width: 'auto', height: 'auto' },
  empty: { justifyContent: 'center' },
  failed: { flexGrow: 0, marginHorizontal: 2 * MainHorizontal, borderRadius: 16, backgroundColor: '#0B1330D9' },
  menu: {
    flexWrap: 'wrap',
    gap: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
    marginBottom: 24,
    paddingHorizontal: MainHorizontal,
  },
  entries: { flexGrow: 1, flexShrink: 1, flexBasis: 120, rowGap: 6 },
  countdown: { marginHorizontal: MainHorizontal },
});
