import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import {
  GiftBoxServices,
  type GiftEarnRule,
  GiftRuleType,
  mostSpins,
  type OrderOutcome,
  reloadGiftBox,
  useGiftRules,
  useOrder,
  useSpinExchange,
} from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, Footer, HorizontalHeader, ListEmpty, LoadFailed, Wrapper } from '../../../components';
import { useNowUntil } from '../../../components/cards/promotionCountDown';
import type { PickedFile } from '../../../components/fields/filePickers';
import { useReturn } from '../../../components/pages/hooks';
import type { ScreenNavigation, ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { passes, tellFailedOrder, tellLostAnswer } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { tellDone, useAccount } from '../../../store';
import { PRIZE_WHEEL_ENDS, NavigationEnumTypes as Route } from '../../../tables';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { useShare } from '../parts/useShare';
import { InputWish } from '../wishes/InputWish';
import { ExchangeSheet } from './ExchangeSheet';
import { MissionItem } from './MissionItem';
import { ReviewSheet } from './ReviewSheet';
import { isDisabled, nameOf } from './rules';

const none = { points: 0, perSpin: 0 };

function tell(outcome: OrderOutcome<unknown>) {
  if (outcome.result === 'done') tellDone();
  else tellFailedOrder(outcome);
}

/** Where a task is done that has a screen of its own. */
const places = (isAffiliate: boolean): Partial<Record<string, (navigation: ScreenNavigation) => void>> => ({
  [GiftRuleType.DEPOSIT_FIAT]: (navigation) => navigation.navigate(Route.DEPOSIT_FIAT),
  [GiftRuleType.REFER_1_FRIEND]: (navigation) => navigation.navigate(isAffiliate ? Route.AFFILIATE : Route.REFERRAL),
  [GiftRuleType.LENDING_LOTTERY]: (navigation) => navigation.navigate(Route.LOTTERY),
});

function Missions({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const profile = useAccount('userProfile') || undefined;
  const { data: rules, failed, reload: again } = useGiftRules();
  const { data: exchange = none } = useSpinExchange();
  const { busy, send } = useOrder();
  const { busy: isReporting, share } = useShare();
  const exchangeSheet = useRef<BottomSheetModalHandle>(null);
  const reviewSheet = useRef<BottomSheetModalHandle>(null);
  const [image, setImage] = useState<PickedFile>();
  useReturn(() => void reloadGiftBox());

  const buy = (count: number) => {
    exchangeSheet.current?.close();
    void send(GiftBoxServices.exchange(count), (outcome) => {
      if (outcome.result !== 'unknown') return tell(outcome);
      tellLostAnswer({
        des: 'gift_box.mission.no_answer',
        see: 'gift_box.mission.see_points',
        open: () => navigation.navigate(Route.MEMBERSHIP_POINT_RECORD),
      });
    });
  };
  const submit = (file: PickedFile) => {
    reviewSheet.current?.close();
    void send(GiftBoxServices.review(file), (outcome) => {
      tell(outcome);
      if (outcome.result === 'done') setImage(undefined);
    });
  };
  const actions: Partial<Record<string, () => void>> = {
    [GiftRuleType.SHARE]: () => void share(),
    [GiftRuleType.REVIEW_APP]: () => reviewSheet.current?.open(),
  };
  const press = ({ Type }: GiftEarnRule) => {
    if (Type === GiftRuleType.EXCHANGE_MEMBER_SHIP) return exchangeSheet.current?.open();
    if (!passes(['reward'])) return;
    (actions[Type] ?? (() => places(Boolean(profile?.AffiliateUser))[Type]?.(navigation)))();
  };

  return (
    <Wrapper
      bgImage={Images.bgLightSky}
      bgFull
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      initLoading={!rules && !failed}
      loading={busy || isReporting}
    >
      <HorizontalHeader title="gift_box.mission.title" />
      {!rules && <LoadFailed onRetry={() => void again()} />}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {rules?.length === 0 && <ListEmpty />}
        {rules?.map((rule) => {
          const { Type } = rule;
          const isExchange = Type === GiftRuleType.EXCHANGE_MEMBER_SHIP;
          const spins = isExchange ? mostSpins(exchange) : rule.NumTicket;
          const row = <MissionItem rule={rule} spins={spins} />;
          const label = nameOf(rule, spins);
          if (Type === GiftRuleType.SEND_BIRTH_DAY) {
            return <InputWish key={Type} label={label} missionComponent={row} disabled={isDisabled(rule)} />;
          }
          const disabled = isDisabled(rule) || (isExchange && mostSpins(exchange) < 1);
          return (
            <Pressable
              key={Type}
              role="button"
              aria-label={label}
              disabled={disabled}
              onPress={() => press(rule)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              {row}
            </Pressable>
          );
        })}
      </ScrollView>
      <ExchangeSheet ref={exchangeSheet} exchange={exchange} onBuy={buy} />
      <ReviewSheet ref={reviewSheet} file={image} onChange={setImage} onSubmit={submit} />
    </Wrapper>
  );
}

/** Old reminders still lead here: a spin that nobody can use any more isn't earned, and least of all sold. */
const Over = () => (
  <Wrapper
    bgImage={Images.bgLightSky}
    bgFull
    footer={
      <Footer>
        <FilledButton title="gift_box.see_history" onPress={() => navigate(Route.GIFT_BOX_HISTORY)} />
      </Footer>
    }
  >
    <HorizontalHeader title="gift_box.mission.title" />
    <ListEmpty description="gift_box.mission.over" containerStyle={styles.over} />
  </Wrapper>
);

/** What earns spins, as long as the wheel turns. */
export function GiftBoxMission({ navigation }: ScreenProps) {
  const isOver = useNowUntil(PRIZE_WHEEL_ENDS) >= PRIZE_WHEEL_ENDS;
  return isOver ? <Over /> : <Missions navigation={navigation} />;
}

const styles = StyleSheet.create({
  over: { flexShrink: 0, flexBasis: 'auto', marginHorizontal: MainHorizontal },
  list: {
    flexGrow: 1,
    rowGap: 14,
    paddingHorizontal: MainHorizontal,
    paddingTop: 14,
    paddingBottom: getHeightBottomSpace() + 20,
  },
  pressed: { opacity: 0.7 },
});
