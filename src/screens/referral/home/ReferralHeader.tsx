import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Link, ScrollRow, Text } from '../../../components';
import { Units } from '../../../components/cards/promotionCountDown';
import { ReferralCode, ReferralPromotion } from '../../../features';
import { t } from '../../../i18n';
import type { ReferralPromotion as Promotion } from '../../../store';
import type { ShareType } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useNarrow } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';
import { type RewardTile, RewardTiles } from './RewardTiles';
import type { FriendRewards } from './rewards';
import { usePromotionCount } from './usePromotionCount';

/** The code on its card, half on the dark header and half on the light page below it. */
export const HangingCode = ({ type }: { type: ShareType }) => (
  <View style={styles.hanging}>
    <View style={styles.ground} />
    <ReferralCode type={type} />
  </View>
);

interface HeaderFrameProps {
  title: string;
  children: ReactNode;
  /** Leads to the terms, at the end of the page. */
  onTerms?: () => void;
}

export const HeaderFrame = ({ title, children, onTerms }: HeaderFrameProps) => (
  <View style={styles.header}>
    <Text role="heading" level={1} value={title} style={styles.title} />
    {children}
    {onTerms && (
      <Link
        text="referral.terms.title"
        onPress={onTerms}
        style={ReferralStyle.linkTermText}
        containerStyle={ReferralStyle.linkTermWrap}
      />
    )}
  </View>
);

interface HeaderProps {
  rewards: FriendRewards;
  onTerms: () => void;
}

export function HeaderUS({ rewards: { deposit, borrow, share }, onTerms }: HeaderProps) {
  const texts = 'referral.us.promotions';
  const tiles = [
    {
      title: t(`${texts}.title_1`, { referralReward: borrow }),
      desc: t(`${texts}.desc_1`, { borrowRewardAmount: borrow, referralReward: deposit }),
    },
    { title: t(`${texts}.title_2`, { referralFlexReward: share }), desc: t(`${texts}.desc_2`) },
  ];
  return (
    <HeaderFrame title="referral.us.title" onTerms={onTerms}>
      <RewardTiles tiles={tiles} />
    </HeaderFrame>
  );
}

export function HeaderNonUs({ rewards: { borrow, share }, onTerms }: HeaderProps) {
  const texts = 'referral.non_us.promotions';
  const tiles = [
    { title: t(`${texts}.title_1`, { referralReward: borrow }), desc: t(`${texts}.desc_1`) },
    { title: t(`${texts}.title_2`, { referralFlexReward: share }), desc: t(`${texts}.desc_2`) },
  ];
  return (
    <HeaderFrame title="referral.us.title" onTerms={onTerms}>
      <RewardTiles tiles={tiles} />
    </HeaderFrame>
  );
}

interface HeaderPromotionUSProps {
  rewards: FriendRewards;
  promotion: Promotion;
  onEnd: () => void;
}

/** The time until an offer begins, and then until it ends. */
function CountDownTimer({ promotion, onEnd }: Pick<HeaderPromotionUSProps, 'promotion' | 'onEnd'>) {
  const { isComing, left } = usePromotionCount(promotion, onEnd);
  const isNarrow = useNarrow();
  return (
    <>
      <Text value={`referral.promotion_us.${isComing ? 'date_start' : 'date_end'}`} style={styles.caption} />
      <Units
        left={left}
        labelSize={isNarrow ? 7 : 10}
        labelColor="#C5CBDB"
        spacing={isNarrow ? 0 : 6}
        style={styles.units}
      />
    </>
  );
}

/** In a narrower window three tiles can't share a row. */
const roomForThree = 350;
/** Beside two tiles: the margin, what stands between them, and the edge of the third one. */
const besideTwo = MainHorizontal + 2 * 30 + 24;

/** An offer for some weeks. */
export function HeaderPromotionUS({ rewards, promotion, onEnd }: HeaderPromotionUSProps) {
  const { width, fontScale } = useWindowDimensions();
  const isNarrow = useNarrow();
  const texts = 'referral.promotion_us.promotions';
  const { rate: extra } = promotion;
  const values = { extra, referralReward: rewards.deposit, referralFlexReward: rewards.share };
  const tiles: RewardTile[] = [
    { title: t(`${texts}.title_1`, values), desc: t(`${texts}.desc_1`) },
    { title: t(`${texts}.title_2`, values), desc: t(`${texts}.desc_2`) },
  ];
  if (extra) {
    const ribbon = 'referral.promotion_us.limited';
    tiles.push({ title: t(`${texts}.title_3`, values), desc: t(`${texts}.desc_3`), ribbon });
  }
  const isScrolled = tiles.length > 2 && !isNarrow && width / fontScale < roomForThree;
  return (
    <View style={styles.promotion}>
      <CountDownTimer promotion={promotion} onEnd={onEnd} />
      <Text role="heading" level={1} value="referral.promotion_us.title" style={styles.title} />
      <ReferralPromotion type="referral_membership" />
      {isScrolled ? (
        <ScrollRow style={styles.tiles} contentContainerStyle={styles.tileRow}>
          {/* The third one peeks in: there is more. */}
          <RewardTiles width={(width - besideTwo) / 2} tiles={tiles} />
        </ScrollRow>
      ) : (
        <View style={[styles.tiles, styles.tileRow]}>
          <RewardTiles tiles={tiles} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: MainHorizontal, paddingBottom: 24 },
  title: {
    marginVertical: 18,
    paddingHorizontal: MainHorizontal,
    fontFamily: fontFamily.primary.bold,
    fontSize: 24,
    lineHeight: 31,
    textAlign: 'center',
    color: Colors.white,
  },
  promotion: { paddingBottom: 24 },
  caption: { marginBottom: 6, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#E3E7F1' },
  units: { alignSelf: 'center' },
  tiles: { marginTop: 16 },
  tileRow: { paddingTop: 10, paddingHorizontal: MainHorizontal },
  hanging: { paddingBottom: 28 },
  ground: {
    position: 'absolute',
    top: '45%',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: '#f8f8f8',
  },
});
