/*
 * Draws a label with its value in three arrangements: a cell of half a row, a cell that shares the
 * width of a card, and one line with both side by side. All of them leave the label to Label and
 * ask isText whether the value needs a Text around it or is a ready element.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, Tooltips } from '../../../../components';
import type { TextKey } from '../../../../i18n';
import { useNarrow, useWrapping } from '../../../../theme';
import { FiguresStyle as styles } from './FiguresStyle';

interface FigureProps {
  label: TextKey;
  /** A text, or a ready element. */
  value?: ReactNode;
  /** Explains the label. */
  help?: TextKey;
  /**
   * Laid over the cell's own style, but under the one for narrow screens, which therefore has the
   * last word on the width.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * With a help text the label becomes a button with a tooltip; without one it is plain text in the
 * same style.
 */
const Label = ({ label, help }: Pick<FigureProps, 'label' | 'help'>) =>
  help ? (
    <Tooltips label={label} des={help} labelStyle={styles.label} btnStyle={styles.help} />
  ) : (
    <Text value={label} style={styles.label} />
  );

const isText = (value: ReactNode) => typeof value === 'string' || typeof value === 'number';

/** A figure under its label: half a row, where nothing else is said. */
export const RenderItem = ({
  label,
  value,
  help,
  containerStyle,
  valueStyle,
}: FigureProps & { valueStyle?: StyleProp<TextStyle> }) => (
  <View style={[styles.cell, containerStyle, useNarrow() && styles.whole]}>
    <Label label={label} help={help} />
    <View style={styles.content}>
      {isText(value) ? <Text originalValue={value as string} style={[styles.value, valueStyle]} /> : value}
    </View>
  </View>
);

/** The same for cards whose cells share their width. */
export const RenderItem2 = ({ label, value, help, containerStyle }: FigureProps) => (
  <View style={[styles.equalCell, containerStyle, useNarrow() && styles.equalWhole]}>
    <Label label={label} help={help} />
    {isText(value) ? <Text originalValue={value || ' '} style={styles.equalValue} /> : value}
  </View>
);

/** A label and its value side by side. */
export const LOManualInvestDetailItem = ({ label, value, help, onPress }: FigureProps & { onPress?: () => void }) => (
  <View style={[styles.row, useWrapping()]}>
    <View style={styles.rowLabel}>
      <Label label={label} help={help} />
    </View>
    {isText(value) ? (
      <Text originalValue={value || '-'} onPress={onPress} style={[styles.rowValue, onPress && styles.link]} />
    ) : (
      value
    )}
  </View>
);
