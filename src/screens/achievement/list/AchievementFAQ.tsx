/*
 * Draws a heading, an introduction and a list of questions that fold open, with the words taken
 * from the translations. Where the introduction holds the support address, that part becomes a
 * link that calls writeToSupport. The cast on tList checks nothing at run time, so the translated
 * list has to keep the shape of AccordionEntry.
 */
import { StyleSheet, View } from 'react-native';
import { Accordion, ParsedText, Text } from '../../../components';
import type { AccordionEntry } from '../../../components/lists/accordion';
import { t, tList } from '../../../i18n';
import { writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

/** What customers ask about badges. */
export const AchievementFAQ = () => (
  <View style={styles.block}>
    <Text role="heading" value="achievement.faq.title" style={styles.title} />
    <ParsedText
      parse={[{ pattern: EMAIL_SUPPORT, style: styles.link, onPress: () => void writeToSupport() }]}
      style={styles.text}
    >
      {t('achievement.faq.des')}
    </ParsedText>
    <Accordion data={tList('achievement.faq.faqs') as readonly AccordionEntry[]} />
  </View>
);

/**
 * The colours are light and no background is set here, so the block relies on a dark one behind
 * it.
 */
const styles = StyleSheet.create({
  block: { marginTop: 30, paddingHorizontal: MainHorizontal },
  title: { marginBottom: 8, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  text: { marginBottom: 6, lineHeight: 20, color: '#C9D1E4' },
  link: { color: '#9CC4FF', textDecorationLine: 'underline' },
});
