/*
 * Lists the offers of the secondary market and takes a chosen one through to its purchase. A tap
 * runs `select`, which checks the customer and the balance before the sheet opens; the form in the
 * sheet opens the confirm dialog, and only `confirm` calls `buy`. `chosen` is the state that
 * sheet, dialog and order share. The icon of an offer leads to its pool instead, with the offer
 * passed along. Offers and balance are loaded anew on a return, on a pull and on a retry.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import {
  AuthServices,
  reloadSecondaryMarket,
  termPoolUrl,
  useReferralPromotion,
  useSecondaryMarketOffers,
  useSecondaryMarketStats,
  type VoidOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import {
  ActivityIndicator,
  BottomSheetModal,
  HorizontalHeader,
  ListEmpty,
  LoadFailed,
  Text,
  Wrapper,
} from '../../../components';
import { useArrangement, useReturn, useWhenOpened } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Notification, passes, ReferralPromotion } from '../../../features';
import { setAlert } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { ConfirmModal } from '../purchase/ConfirmModal';
import { checkBalance, openHistory, useDollars, usePurchase } from '../purchase/usePurchase';
import { MatchStatList } from './MatchStatList';
import { Pro2ndMarketForm } from './Pro2ndMarketForm';
import { ProStyle as styles } from './ProStyle';
import { RenderSecondaryMarketItem } from './RenderSecondaryMarketItem';
import { type ProParams, usePreselected } from './usePreselected';

/** It lands in the store: offers are compared with it. */
const loadBalance = () => AuthServices.getProfileInterest().catch(() => undefined);
/**
 * Both run side by side. A failed balance is swallowed by `loadBalance`, so it can't spoil the
 * reload of the offers.
 */
const loadAnew = () => Promise.all([reloadSecondaryMarket(), loadBalance()]);

const tellJoined = () =>
  setAlert(
    'common.message.success',
    'pro.secondary_market.bought_2nd_market',
    [{ text: 'common.button.close' }, { text: 'common.button.history', onPress: openHistory }],
    true,
    'success',
  );

/** The market on which investors sell term deposits to each other. */
export function Pro(props: ScreenProps<ProParams>) {
  const { navigation } = props;
  // Stays false until `useWhenOpened` calls back; the hooks for offers and figures are given it to
  // know when the screen is open.
  const [isOpened, setOpened] = useState(false);
  useWhenOpened(() => {
    setOpened(true);
    void loadBalance();
  });
  useReturn(() => void loadAnew());
  const offers = useSecondaryMarketOffers(isOpened);
  const stats = useSecondaryMarketStats(isOpened);
  // What is advertised above the offers, if it comes in time.
  const promotion = useReferralPromotion();
  // Three answers: true puts the promotion above the offers, false puts it below, and undefined
  // means that the place isn't settled. The second argument says when it can be settled: there is
  // a promotion, or loading is over without one.
  const isAdvertised = useArrangement(promotion.data !== undefined, promotion.data !== undefined || !promotion.loading);
  // Offers are held back until the place of the promotion is settled; otherwise it could push them
  // down under the finger. Meanwhile the spinner shows, or the retry if the offers have failed.
  const listed = isAdvertised === undefined ? undefined : offers.data;
  const balance = useDollars();
  // It isn't cleared when the sheet closes, so the form and the dialog keep their content while
  // they disappear.
  const [chosen, setChosen] = useState<VoidOrder>();
  const [isConfirming, setConfirming] = useState(false);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { busy, buy } = usePurchase();
  // Gives the background picture its height: a window 500 wide makes it 0.456 * 500 = 228 high.
  const { width } = useWindowDimensions();

  const select = async (offer: VoidOrder) => {
    // Identity goes first: if it doesn't pass, the balance isn't checked at all. `nextScreen`
    // names this screen as the place to go on from.
    if (!passes(['identity'], { nextScreen: Route.PRO }) || !(await checkBalance(offer))) return;
    // Set before the sheet opens, because the sheet has no content without a chosen offer.
    setChosen(offer);
    sheet.current?.open();
  };
  // It is given the same `select` as the list, so an offer picked in advance meets the same
  // checks.
  usePreselected(props, select);
  // The pool is found by `borrow_id`, while the list is keyed by `id`. The offer goes along as
  // `data`, which lets the pool screen show it and sell it.
  const openPool = (offer: VoidOrder) =>
    navigation.navigate(Route.SECONDARY_MARKET_PENDING, { url: termPoolUrl(offer.borrow_id), data: offer });
  // Dialog and sheet close before the order is sent, so what follows is seen on the screen itself,
  // under the loading state of `busy`.
  const confirm = () => {
    setConfirming(false);
    sheet.current?.close();
    if (!chosen) return;
    // Only success is told from here; other results pass without a word from this screen.
    void buy(chosen, ({ result }) => {
      if (result === 'done') tellJoined();
    });
  };

  return (
    <Wrapper
      theme="dark"
      themeRefresh="light"
      bgImage={Images.bgBrown}
      bgImageStyle={{ height: 0.456 * width }}
      enabledAvoidKeyboard={false}
      loading={busy}
      onRefresh={loadAnew}
    >
      <HorizontalHeader right={<Notification />} />
      <MatchStatList stats={stats.data} />
      <View style={styles.content}>
        <Text role="heading" level={1} value="pro.invest.secondary_market" style={styles.title} />
        <Text value="pro.invest.secondary_market_des" style={styles.desc} />
        {isAdvertised && <ReferralPromotion type="2nd_market" />}
        <View style={styles.offers}>
          {listed?.map((offer) => (
            <RenderSecondaryMarketItem
              key={offer.id}
              item={offer}
              onPool={() => openPool(offer)}
              onSelect={() => void select(offer)}
            />
          ))}
          {listed?.length === 0 && <ListEmpty theme="dark" description="pro.secondary_market.no_offers" />}
          {!listed && offers.failed && <LoadFailed theme="dark" onRetry={() => void loadAnew()} />}
          {!listed && !offers.failed && <ActivityIndicator />}
        </View>
        {isAdvertised === false && <ReferralPromotion type="2nd_market" />}
      </View>
      <BottomSheetModal ref={sheet} theme="dark" label="pro.secondary_market.title">
        {chosen && (
          <Pro2ndMarketForm
            offer={chosen}
            onInvest={() => setConfirming(true)}
            onClose={() => sheet.current?.close()}
          />
        )}
      </BottomSheetModal>
      <ConfirmModal
        isVisible={isConfirming}
        item={chosen}
        balance={balance}
        desc="pro.invest.confirm_desc"
        onClose={() => setConfirming(false)}
        onSubmit={confirm}
      />
    </Wrapper>
  );
}
