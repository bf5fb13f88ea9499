import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../display/text';
import { InvestCardStyle } from './InvestCardStyle';

interface CardProps {
  /** The chosen one: its parts must be told as well. */
  isActive?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface PartProps {
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One of several choices side by side. */
export const Card = ({ isActive = false, onPress, containerStyle, children }: CardProps) => (
  <Pressable
    role="radio"
    aria-checked={isActive}
    onPress={() => onPress?.()}
    style={[InvestCardStyle.container, isActive && InvestCardStyle.active, containerStyle]}
  >
    {children}
  </Pressable>
);

export const CardHeader = ({ isActive, style, children }: PartProps) => (
  <View style={[InvestCardStyle.header, isActive && InvestCardStyle.headerActive, style]}>{children}</View>
);

export const CardFooter = ({ isActive, style, children }: PartProps) => (
  <View style={[InvestCardStyle.footer, isActive && InvestCardStyle.footerActive, style]}>{children}</View>
);

interface CardTextProps {
  isActive?: boolean;
  style?: StyleProp<TextStyle>;
  /** Shown as it is. */
  value?: string | number | null;
}

export const CardText = ({ isActive, style, value }: CardTextProps) => (
  <Text originalValue={value} style={[InvestCardStyle.text, isActive && InvestCardStyle.textActive, style]} />
);

Card.Header = CardHeader;
Card.Footer = CardFooter;
Card.Text = CardText;
