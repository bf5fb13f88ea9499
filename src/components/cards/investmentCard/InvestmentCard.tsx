/*
 * Draws a white card with two darker strips showing above it, and the cells that go inside. The
 * strips come before the card, the farthest one first, because later siblings are painted over
 * earlier ones. `ItemAmount` and `ItemNormal` are meant as children in a row, and on a narrow
 * layout each cell takes a full line.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { TextValues } from '../../../i18n';
import { useNarrow } from '../../../theme';
import { Text } from '../../display/text';
import { InvestmentCardStyle as styles } from './InvestmentCardStyle';

/** What is about to be lent, on a card. */
export const InvestmentCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.cardContent}>
    <View style={styles.boxShadow2} />
    <View style={styles.boxShadow1} />
    <View style={styles.card}>
      <Text role="heading" level={1} value={title} style={styles.title} />
      {children}
    </View>
  </View>
);

interface ItemProps {
  /** A text key, or the text itself. */
  label: string;
  /**
   * Shown as given, without a lookup, so the caller formats the number and its currency.
   */
  value: string;
  style?: StyleProp<ViewStyle>;
}

/** Large amounts become smaller before they break. */
const Value = ({ text }: { text: string }) => (
  <Text originalValue={text} numberOfLines={1} adjustsFontSizeToFit style={styles.lbAmountValue} />
);

interface ItemAmountProps extends ItemProps {
  /**
   * Shown as given, unlike `desc`, which goes through the texts with `descValues`. Without it no
   * line is drawn.
   */
  rate?: string;
  desc?: string;
  descValues?: TextValues;
}

/** An amount, with the rate that it earns. */
export const ItemAmount = ({ label, value, rate, desc, descValues, style }: ItemAmountProps) => (
  <View style={[styles.clAmount, style, useNarrow() && styles.whole]}>
    <Text value={label} style={styles.lbAmount} />
    <Value text={value} />
    {rate && <Text originalValue={rate} style={styles.lbAmountRate} />}
    {desc && <Text value={desc} i18nParams={descValues} style={styles.firstInvestNoteStyle} />}
  </View>
);

/**
 * `whole` comes last in the list, so its full width wins over a `flexBasis` in the caller's
 * `style`.
 */
export const ItemNormal = ({ label, value, style }: ItemProps) => (
  <View style={[styles.clAmount, style, useNarrow() && styles.whole]}>
    <Text value={label} style={styles.lbRateTerm} />
    <Value text={value} />
  </View>
);
