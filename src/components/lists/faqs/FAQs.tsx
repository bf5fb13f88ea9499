/*
 * Draws a heading, an optional piece of content and a card for each question. A card keeps to
 * itself whether it is open, so several answers can be open at once, and an answer is mounted just
 * while it shows. Fragments to press reach a card through its question's key, and the colours
 * follow the ground that `useOnDark` reports.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { tText } from '../../../i18n';
import { Colors, fontFamily, readable } from '../../../theme';
import { moveNextLayout } from '../../display/layoutMotion';
import { ParsedText, type ParseRule } from '../../display/parsedText';
import { Text } from '../../display/text';
import { useOnDark } from '../../pages/wrapper/onDark';
import { TurningPlus } from './TurningPlus';

/**
 * A question without a key is drawn like the others, but gets no rules unless `customs` has an
 * entry under the empty key.
 */
export interface Faq {
  /** Names the question to whoever has more to do with its answer. */
  key?: string;
  /** Text keys, or texts. */
  title: string;
  /**
   * Looked up when the answer is drawn; the rules in `customs` run on the resulting text, not on
   * the key.
   */
  desc: string;
}

interface FAQsProps {
  title?: string;
  /** Stands between the title and the questions. */
  intro?: ReactNode;
  /**
   * When there are none, the heading and the intro still stand.
   */
  faqs?: readonly Faq[];
  /** Fragments of an answer that can be pressed, by the question's key. */
  customs?: Partial<Record<string, ParseRule[]>>;
}

/** Questions on cards; each opens its answer by itself. */
export const FAQs = ({ title = 'common.faq_title', intro, faqs = [], customs = {} }: FAQsProps) => (
  <View>
    <Text role="heading" value={title} style={[styles.heading, !useOnDark() && styles.headingOnLight]} />
    {intro}
    {faqs.map((faq, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the order of the questions is fixed
      <Question key={index} faq={faq} parse={customs[faq.key ?? '']} />
    ))}
  </View>
);

/**
 * Its state hangs on the position in the list: if the questions changed places, the open card
 * would stay where it was and show another answer.
 */
function Question({ faq, parse }: { faq: Faq; parse?: ParseRule[] }) {
  const isOnDark = useOnDark();
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    // Comes before the state change, since it concerns the layout that follows: the card growing
    // or shrinking by its answer.
    moveNextLayout();
    setOpen(!isOpen);
  };
  return (
    <View style={[styles.card, isOnDark && styles.cardOnDark]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text value={faq.title} style={[styles.question, isOnDark && styles.questionOnDark]} />
        <TurningPlus isOpen={isOpen} />
      </Pressable>
      {isOpen && (
        <ParsedText parse={parse} style={[styles.answer, isOnDark && styles.answerOnDark]}>
          {tText(faq.desc)}
        </ParsedText>
      )}
    </View>
  );
}

/**
 * The card's base colours are for a light ground and the "OnDark" ones override them. The heading
 * works the other way round: its base is for dark, and `headingOnLight` overrides it.
 */
const styles = StyleSheet.create({
  heading: { fontSize: 12, letterSpacing: 1, textTransform: 'uppercase', color: '#8F92A1', marginBottom: 10 },
  headingOnLight: { color: readable('#8F92A1') },
  card: {
    marginBottom: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.concrete,
  },
  cardOnDark: { backgroundColor: Colors.codGray3, borderColor: '#2C2C2C' },
  questionOnDark: { color: Colors.white },
  answerOnDark: { color: Colors.cadetBlue },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  question: { flex: 1, marginRight: 12, fontFamily: fontFamily.primary.semiBold, lineHeight: 20 },
  answer: { paddingBottom: 16, lineHeight: 21, color: Colors.doveGray2 },
});
