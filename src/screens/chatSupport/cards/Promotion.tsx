import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { addEventToGA } from '../../../api';
import { Images } from '../../../assets/images';
import { Image, ParsedText } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { cardSigns } from '../img/signs';
import { SPACING_MESSAGES, useChatWidth } from '../shared/sizes';
import { CardTitle } from './CardTitle';

const bold = { fontFamily: fontFamily.primary.bold };
const gold = { ...bold, color: '#FFC334' };
const strong = (...patterns: string[]) => patterns.map((pattern) => ({ pattern, style: bold }));

interface PromotionProps {
  colors: readonly [string, string, string];
  /** Height to width. */
  shape: number;
  onPress: () => void;
  children: ReactNode;
}

/** A card across the conversation, which leads elsewhere. */
function Promotion({ colors, shape, onPress, children }: PromotionProps) {
  const width = useChatWidth() - 20;
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width, minHeight: width * shape }, pressed && styles.pressed]}
    >
      <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
      {children}
    </Pressable>
  );
}

/** Friends bring the highest tier. */
export function ChatSupportLotteryPromotionMessage() {
  const open = () => {
    void addEventToGA('Lending Lottery', { action: 'll_promobanner_livechat' });
    navigate(Route.REFERRAL);
  };
  return (
    <Promotion colors={['#0E1A3D', '#1B3D9E', '#3A57D6']} shape={2 / 7} onPress={open}>
      <CardTitle Sign={cardSigns.promotion} gap={20}>
        <ParsedText parse={[{ pattern: 'Diamond Upgrade', style: gold }]} style={styles.title}>
          {t('chat_support.promotion_referral.title')}
        </ParsedText>
      </CardTitle>
      <ParsedText
        parse={strong('when you refer a friend who deposits a minimum of $50', 'free 30-day Diamond Membership')}
        style={styles.text}
      >
        {t('chat_support.promotion_referral.desc')}
      </ParsedText>
    </Promotion>
  );
}

const wheelMarks = [
  { pattern: 'Prize Wheel on the Tarvelle app.', style: gold },
  ...strong('cash prizes', 'membership points', 'other bonuses', 'Join now!'),
];
const Wheel = () => <Image source={Images.img2Year} resizeMode="contain" style={styles.wheel} />;

/** The prize wheel turns again. */
export const ChatSupportSpinWheelMessage = () => (
  <Promotion colors={['#4A1460', '#8A1F6A', '#C4473F']} shape={89 / 627} onPress={() => navigate(Route.GIFT_BOX)}>
    <CardTitle Sign={Wheel} gap={20}>
      <ParsedText style={styles.title}>{t('chat_support.spin_wheel.title')}</ParsedText>
      <ParsedText parse={wheelMarks} style={styles.text}>
        {t('chat_support.spin_wheel.desc')}
      </ParsedText>
    </CardTitle>
  </Promotion>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    marginBottom: SPACING_MESSAGES,
    padding: 10,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'space-between',
    gap: 6,
  },
  pressed: { opacity: 0.8 },
  title: { ...bold, fontSize: 13, lineHeight: 18, color: Colors.white },
  text: { fontSize: 11, lineHeight: 16, color: '#F6F6F6' },
  wheel: { width: 50, height: 50 },
});
