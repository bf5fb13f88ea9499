/*
 * Loads last week's best helper and draws a panel with the offer, the congratulations and a
 * footnote. Until there is a helper to show, the whole panel stays away, the general offer
 * included. The texts are translated first and then searched for the pieces to highlight, so the
 * patterns have to match the wording of the finished sentence.
 */
import { StyleSheet, View } from 'react-native';
import { ChatServices, useLoad } from '../../../api';
import { megaphone } from '../../../assets/images/art/signs';
import { thing } from '../../../assets/images/ink';
import { ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

/**
 * Made once, outside rendering: a component created on each render would be a new type each time
 * and be mounted anew.
 */
const Badge = thing(megaphone, 56);
const bold = { fontFamily: fontFamily.primary.bold, color: Colors.white };
/**
 * Keeps the font of `bold` and replaces only its colour, as the later key wins.
 */
const blue = { ...bold, color: '#6F9BFF' };

/** Who has helped most last week; nothing while nobody has. */
export function ChatSupportAmbassador() {
  // An undefined answer is turned into null, and the check below draws nothing for either.
  const { data: best } = useLoad('ambassador', async () => (await ChatServices.getAmbassador()) ?? null);
  if (!best) return null;
  // A missing count is taken as one badge.
  const { user_name: name, badges = 1 } = best;
  const isMany = badges > 1;
  // With 3 badges the sentence gets "3" and the plural "s", and "3 badges" is marked blue. With
  // one it gets "a" and no "s", and the pattern for the count is left out.
  const marks = [
    { pattern: name, style: { ...bold, color: '#5BD08A' } },
    { pattern: 'messages', style: blue },
    ...(isMany ? [{ pattern: `${badges} badges`, style: blue }] : []),
  ];
  return (
    <View style={styles.panel}>
      <Text role="heading" value="chat_support.ambassador.title" style={styles.title} />
      <ParsedText
        parse={['you’ll get $50*', 'Ambassador Badge'].map((pattern) => ({ pattern, style: bold }))}
        style={styles.text}
      >
        {t('chat_support.ambassador.desc')}
      </ParsedText>
      <Text value="chat_support.ambassador.desc_note" style={[styles.text, styles.note]} />
      <View style={styles.box}>
        <Badge width={56} height={56} />
        <ParsedText parse={marks} style={[styles.text, styles.congrats]}>
          {t('chat_support.ambassador.congrats', {
            name,
            num_message: isMany ? badges : 'a',
            num_messages: isMany ? 's' : '',
          })}
        </ParsedText>
      </View>
      <Text value="chat_support.ambassador.desc_foot" style={styles.text} />
    </View>
  );
}

/**
 * `congrats` takes the width left beside the badge, so its text wraps inside the box.
 */
const styles = StyleSheet.create({
  panel: { marginBottom: 20, padding: 16, borderRadius: 12, backgroundColor: '#1C1D21' },
  title: { ...bold, fontSize: 17, marginBottom: 8 },
  text: { fontSize: 13, lineHeight: 19, color: '#B9BDC9' },
  note: { marginTop: 8, fontFamily: fontFamily.primary.italic, fontSize: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 14,
    padding: 12,
    borderRadius: 10,
    backgroundColor: '#26282F',
  },
  congrats: { flex: 1 },
});
