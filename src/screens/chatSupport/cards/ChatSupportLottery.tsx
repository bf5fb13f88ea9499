/*
 * Announces a lottery prize in the chat as a card that opens the lottery when pressed. The
 * winner's name and the prize come out of the message's extra_data and go into the title, while
 * the description is a translated text in which marks picks the phrases to stand out. A message
 * without extra_data draws nothing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { type ChatListMessage, extraIn } from '../../../api';
import { ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { cardSigns } from '../img/signs';
import { SPACING_MESSAGES, useFileWrapSize } from '../shared/sizes';
import { CardTitle } from './CardTitle';

const bold = { fontFamily: fontFamily.primary.bold };
const yellow = { ...bold, color: '#FFCB00' };
/**
 * A phrase is styled only where the translated description contains it, so a new wording there has
 * to be followed here. The const on underline keeps its literal type, which a text style asks for.
 */
const marks = [
  ...['The grand prize of $10M', 'ONLY way to win BIG', 'invest in Lending Lottery'].map((pattern) => ({
    pattern,
    style: bold,
  })),
  ...['9pm PST', '1 ticket per $100 invested'].map((pattern) => ({ pattern, style: yellow })),
  { pattern: 'Play now', style: { ...bold, color: Colors.white, textDecorationLine: 'underline' as const } },
];

/** Somebody has won in the lottery. */
export function ChatSupportLottery({ currentMessage }: { currentMessage: ChatListMessage }) {
  // A hook, so it has to run before the early return below.
  const width = useFileWrapSize();
  if (!currentMessage.extra_data) return null;
  // Both fields are untyped data: a missing name becomes an empty text in the title instead of the
  // word "undefined".
  const { user_full_name, prize_amount } = extraIn(currentMessage.extra_data);
  const amount = Utils.formatMoneyByLocale(prize_amount as number);
  // The height follows the width at 95 to 182, so a card 364 wide is at least 190 high and longer
  // text can still stretch it. The gradient comes first among the children to lie behind the text,
  // and the card's hidden overflow cuts it to the round corners.
  return (
    <Pressable
      role="link"
      onPress={() => navigate(Route.LOTTERY)}
      style={({ pressed }) => [styles.card, { width, minHeight: (width * 95) / 182 }, pressed && styles.pressed]}
    >
      <LinearGradient
        colors={['#3B1A8F', '#7A1FA8', '#B3267B']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <CardTitle Sign={cardSigns.lottery}>
        <Text
          originalValue={t('chat_support.lottery.title', { name: String(user_full_name ?? ''), amount })}
          style={styles.title}
        />
      </CardTitle>
      <ParsedText parse={marks} style={styles.text}>
        {t('chat_support.lottery.desc')}
      </ParsedText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: SPACING_MESSAGES,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'space-between',
    gap: 10,
  },
  pressed: { opacity: 0.8 },
  title: { ...bold, fontSize: 13, lineHeight: 18, color: Colors.white },
  text: { fontSize: 11, lineHeight: 15, color: Colors.white },
});
