import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LotteryServices, useLotteryHoliday } from '../../../api';
import { Images } from '../../../assets/images';
import { HeaderLink, HorizontalHeader, Image, Text, Wrapper } from '../../../components';
import { useRest, useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, MainHorizontal, useDimensions } from '../../../theme';
import { LotteryResultBefore } from '../draw/LotteryResultBefore';
import { LotteryOverview } from '../parts/LotteryOverview';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { styles as shared } from '../parts/styles';
import { LotteryBannerTicketReferee } from './LotteryBannerTicketReferee';
import { LotteryLendingForm } from './LotteryLendingForm';
import { LotteryPromotionCountdown } from './LotteryPromotionCountdown';

/** The platform is told once a visit that somebody has seen this, as soon as they rest or go on. */
function useSeenMark(navigation: ScreenProps['navigation']) {
  const isSent = useRef(false);
  const tell = () => {
    if (isSent.current) return;
    isSent.current = true;
    LotteryServices.tellSeen();
  };
  const leave = useEffectEvent(tell);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
  return tell;
}

/** Lending for tickets: where the lottery begins. */
export function Lottery({ navigation }: ScreenProps) {
  const tellSeen = useSeenMark(navigation);
  const { data: isHoliday, reload } = useLotteryHoliday();
  useReturn(() => void reload());
  const hasRest = useRest();
  const width = useDimensions().width - 2 * MainHorizontal;
  const { imgMillion, imgPrize } = Images.lottery;

  return (
    <LotteryWrapper>
      <Wrapper
        theme="dark"
        bgImage={false}
        isClear
        isDetectUser
        onAction={(isActive) => !isActive && tellSeen()}
        containerStyle={shared.container}
      >
        <HorizontalHeader
          title="lottery.title"
          titleStyle={shared.textHeader}
          right={
            <HeaderLink text="lottery.history.btn_title" onPress={() => navigation.navigate(Route.LOTTERY_HISTORY)} />
          }
        />
        <Image
          aria-hidden
          source={isHoliday ? imgMillion : imgPrize}
          style={[styles.prize, { width, height: width * (isHoliday ? 92 / 347 : 7 / 24) }]}
        />
        <Text value="lottery.lending_3" style={styles.offer} />
        <LotteryPromotionCountdown />
        <LotteryBannerTicketReferee />
        <LotteryLendingForm />
        {hasRest && (
          <>
            <LotteryOverview />
            <LotteryResultBefore />
          </>
        )}
      </Wrapper>
    </LotteryWrapper>
  );
}

const styles = StyleSheet.create({
  prize: { alignSelf: 'center', marginTop: 20 },
  offer: {
    marginTop: -6,
    marginHorizontal: MainHorizontal,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.white,
  },
});
