import type { ReactNode } from 'react';
import { ConfirmOrderItem } from '../../../components/cards/confirmOrderItem';
import { useWrapping } from '../../../theme';
import { InvestmentDetailStyle as styles } from './InvestmentDetailStyle';

interface RenderItemProps {
  /** A text key, or the text itself. */
  label: string;
  /** Explains the row in a sheet. */
  help?: string;
  /** Anything but a text is drawn as it is. */
  value?: ReactNode;
}

/** A fact about an investment: its label on the left, what it is on the right. */
export const RenderItem = ({ label, help, value }: RenderItemProps) => (
  <ConfirmOrderItem
    item={{ label, des: help, value, labelStyle: styles.label, valueStyle: styles.value }}
    containerStyle={[styles.row, useWrapping()]}
  />
);
