/*
 * Lays out a page of fixed content from two lists of key suffixes: the numbered terms come first,
 * then the questions as accordion items. It keeps no state and asks for nothing. Each suffix is
 * built into a text key, so a list and the texts it points to have to grow or shrink together.
 */
import { StyleSheet, View } from 'react-native';
import { AccordionItem, HorizontalHeader, Text, Wrapper } from '../../../components';
import { fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * Each entry is used twice: '3' gives the visible prefix "3. " and the key gift_box.terms.3.
 */
const terms = ['1', '2', '3', '4', '5', '6', '7'] as const;
/**
 * Each entry stands for a pair of texts: '2' gives gift_box.faqs.2_q as the title and
 * gift_box.faqs.2_a as the answer, so a new one needs both.
 */
const questions = ['1', '2', '3', '4', '5', '6'] as const;

/** What holds for the prize wheel, and what customers ask about it. */
export const GiftBoxTermFAQ = () => (
  <Wrapper bgImage={false} enabledAvoidKeyboard={false}>
    <HorizontalHeader title="gift_box.term_faq" containerStyle={GlobalStyle.common.headerBorderBottom} />
    <View style={styles.page}>
      <Text role="heading" value="gift_box.terms.title" style={styles.title} />
      {terms.map((number) => (
        <View key={number} style={styles.row}>
          <Text originalValue={`${number}. `} style={styles.text} />
          <Text value={`gift_box.terms.${number}`} style={[styles.text, styles.fill]} />
        </View>
      ))}
      <Text role="heading" value="gift_box.faqs.title" style={[styles.title, styles.next]} />
      {questions.map((number) => (
        <AccordionItem key={number} item={{ title: `gift_box.faqs.${number}_q`, des: `gift_box.faqs.${number}_a` }} />
      ))}
    </View>
  </Wrapper>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: MainHorizontal, paddingTop: 20, paddingBottom: getHeightBottomSpace() + 20 },
  title: { marginBottom: 8, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24 },
  next: { marginTop: 24, marginBottom: 0 },
  row: { flexDirection: 'row', marginBottom: 8 },
  text: { lineHeight: 21 },
  fill: { flex: 1 },
});
