/*
 * Draws three advertisements for the free membership upgrade, each for another place in the app.
 * Two of them carry a Pill, which leads to the referral screen, while the card for that screen's
 * head links to the terms instead. Only SecondMarketCard keeps state: a timer renews its clock
 * every second, the time left is worked out from that clock while drawing, and the parent is told
 * once when the end is near.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Link } from '../../../components/buttons/link';
import { Units } from '../../../components/cards/promotionCountDown';
import { ParsedText } from '../../../components/display/parsedText';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';

/**
 * The wrapper takes no arguments, so the press event is not handed on to navigate.
 */
const openReferral = () => navigate(Route.REFERRAL);

/** A narrow button, tall enough to be hit. */
const Pill = ({ title, colors, small }: { title: string; colors: readonly [string, string]; small?: boolean }) => (
  <Pressable
    role="button"
    onPress={openReferral}
    style={({ pressed }) => [styles.target, small ? styles.small : styles.wide, pressed && styles.pressed]}
  >
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.pill, { minHeight: small ? 30 : 36 }]}
    >
      <Text value={title} maxFontSizeMultiplier={1.15} style={small ? styles.smallTitle : styles.pillTitle} />
    </LinearGradient>
  </Pressable>
);

/** For the account tab. */
export const MembershipButton = () => (
  <Pill title="referral_promotion.account_membership_title" colors={['#3A4FB8', '#1C1470']} />
);

/** For the head of the referral screen. */
export function MembershipCard() {
  // The picture takes half the window's width and keeps a ratio of 10 to 6: a window 400 wide
  // gives 200 by 120. The hook follows a rotation.
  const width = useWindowDimensions().width / 2;
  return (
    <View style={styles.column}>
      <Images.imgMemberDiamond width={width} height={width * 0.6} />
      <Text value="referral_promotion.diamond_membership_upgrade" style={[styles.large, styles.teal]} />
      <Link text="referral_promotion.see_how" style={styles.link} onPress={() => navigate(Route.REFERRAL_TERM)} />
      <Text value="referral_promotion.and" style={styles.large} />
    </View>
  );
}

interface SecondMarketCardProps {
  /**
   * In milliseconds since 1970, since it is compared with Date.now().
   */
  end: number;
  /** Once, when no more than a second is left. */
  onLastSecond: () => void;
}

/** For the secondary market: counts down to the end. */
export function SecondMarketCard({ end, onLastSecond }: SecondMarketCardProps) {
  // The clock is state so that each tick redraws the card. The time left is never counted down
  // itself, so a late or skipped tick causes no drift.
  const [now, setNow] = useState(() => Date.now());
  // The effect event calls the newest onLastSecond without being a dependency of the effect. As a
  // dependency, a callback created inline would restart the timer on every draw and reset isTold
  // with it.
  const ending = useEffectEvent(onLastSecond);
  // The value serves twice: as a style of the card, and as the switch for "below", whose full
  // basis gives the right-hand column a row of its own.
  const wrapping = useWrapping();
  useEffect(() => {
    // Belongs to one run of the effect, so a new end starts with a fresh timer and can be told
    // again.
    let isTold = false;
    const timer = setInterval(() => {
      setNow(Date.now());
      // With 10.5 seconds to go at the start, the ninth tick still sees about 1500 ms and returns,
      // and the tenth sees about 500 ms and tells. Later ticks only move the clock, and the time
      // shown is held at 0 once the end has passed.
      if (isTold || end - Date.now() > 1000) return;
      isTold = true;
      ending();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  return (
    <LinearGradient colors={['rgba(74,97,208,0.50)', '#13006C']} style={[styles.card, wrapping]}>
      <Images.imgMemberDiamond width={80} height={48} />
      <View style={[styles.right, wrapping && styles.below]}>
        <LinearGradient colors={['#491688', '#3C1178']} style={styles.countdown}>
          <Text value="referral_promotion.promotion_countdown" style={styles.caption} />
          <Units left={Math.max(end - now, 0)} spacing={3} />
        </LinearGradient>
        <ParsedText style={styles.title} parse={[{ pattern: 'free Diamond upgrade', style: { color: '#F5A623' } }]}>
          {t('referral_promotion.2nd_market_title')}
        </ParsedText>
        <Pill title="referral_promotion.2nd_market_btn" colors={['#68B647', '#0E8BB3']} small />
      </View>
    </LinearGradient>
  );
}

const { bold, semiBold } = fontFamily.primary;

/**
 * The target is 44 points high while the pill in it may be only 30, which leaves 7 points above
 * and below that still take a press.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center' },
  wide: { alignSelf: 'flex-start', minWidth: '60%', marginHorizontal: MainHorizontal },
  small: { alignSelf: 'flex-start', minWidth: '65%' },
  pressed: { opacity: 0.7 },
  pill: {
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 16,
  },
  pillTitle: { fontFamily: semiBold, fontSize: 13, color: '#FFC35C' },
  smallTitle: { fontFamily: semiBold, fontSize: 12, color: Colors.white },
  column: { alignItems: 'center', gap: 6 },
  large: { fontFamily: bold, fontSize: 20, lineHeight: 26, textAlign: 'center', color: Colors.white },
  teal: { color: '#44D7B6', marginTop: 8 },
  link: { color: '#f8f8f8' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 10 },
  right: { flex: 1, gap: 8 },
  /** For large letters. */
  below: { flexBasis: '100%' },
  countdown: { minHeight: 65, paddingVertical: 6, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  caption: { fontSize: 8, lineHeight: 12, textTransform: 'uppercase', color: Colors.white },
  title: { lineHeight: 19, color: '#D5D5D5' },
});
