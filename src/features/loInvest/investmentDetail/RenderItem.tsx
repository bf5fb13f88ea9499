import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ConfirmOrderItem } from '../../../components/cards/confirmOrderItem';
import { InvestmentDetailStyle as styles } from './InvestmentDetailStyle';

interface RenderItemProps {
  /** A text key, or the text itself. */
  label: string;
  /** Explains the row in a sheet. */
  help?: string;
  /** Anything but a text is drawn as it is. */
  value?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A fact about an investment: its label on the left, what it is on the right. */
export const RenderItem = ({ label, help, value, containerStyle, labelStyle }: RenderItemProps) => (
  <ConfirmOrderItem
    item={{ label, des: help, value, labelStyle: [styles.label, labelStyle], valueStyle: styles.value }}
    containerStyle={[styles.row, containerStyle]}
  />
);
