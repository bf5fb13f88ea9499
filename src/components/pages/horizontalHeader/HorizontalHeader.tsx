import type { ReactNode } from 'react';
import {
  Animated,
  type ScaledSize,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { tText } from '../../../i18n';
import { GlobalStyle, Spacing, useNarrow } from '../../../theme';
import { ButtonBack, type ButtonBackProps } from '../../buttons/buttonBack';
import { Text } from '../../display/text';
import { useOnDark } from '../wrapper';
import { HorizontalHeaderStyle } from './HorizontalHeaderStyle';

export interface HorizontalHeaderProps {
  /** A text key, a text, or an element that takes the title's place. */
  title?: ReactNode;
  /** A ready text in place of `title`, shown as it is. */
  originalTitle?: string;
  /** A text key. Names a page that shows no title to those who hear it. */
  heading?: string;
  subTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** Stands on the left when there is no back button. */
  left?: ReactNode;
  visibleButtonBack?: boolean;
  onBack?: () => void;
  buttonProps?: ButtonBackProps;
  right?: ReactNode;
  /** "modal" draws a line below and a cross instead of the arrow. */
  mode?: 'normal' | 'modal' | (string & {});
  containerStyle?: StyleProp<ViewStyle> | Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** What stands in the bar is large already; the page needs the room. */
const largest = 1.5;
/** A name of more letters, as of a document, is written smaller before it is cut. */
const long = 40;

/** Whether every word has room between the way back and the other edge, as wide as its letters may be. */
function fitsBeside(text: string, { width, fontScale }: ScaledSize) {
  const letter = 0.62 * HorizontalHeaderStyle.titleText.fontSize * Math.min(fontScale, largest);
  const room = width - 2 * (Spacing.MainHorizontal + HorizontalHeaderStyle.beside.minWidth);
  return text.split(/\s+/).every(({ length }) => length * letter <= room);
}

/** The one-row bar at the top of most screens. */
export function HorizontalHeader(props: HorizontalHeaderProps) {
  const { title, originalTitle, heading, subTitle, titleStyle, subTitleStyle, left, right, onBack } = props;
  const { visibleButtonBack = true, mode = 'normal', buttonProps, containerStyle } = props;
  const isOnDark = useOnDark();
  const isNarrow = useNarrow();
  const window = useWindowDimensions();
  const isText = Boolean(originalTitle) || typeof title === 'string' || typeof title === 'number';
  const text = isText ? originalTitle || tText(title) : '';
  const isLong = text.length > long;
  const hasTitle = Boolean(title || originalTitle || subTitle);
  /** Where letters are large, it would lie on the way back, or break inside of its words. */
  const isBelow = isNarrow && hasTitle && (!isText || Boolean(right) || !fitsBeside(text, window));
  const side = (isText || isBelow) && HorizontalHeaderStyle.beside;

  const titleBox = hasTitle && (
    <View
      style={[
        HorizontalHeaderStyle.boxCenter,
        isText && HorizontalHeaderStyle.boxText,
        isBelow && HorizontalHeaderStyle.below,
      ]}
    >
      {isText ? (
        <Text
          role="heading"
          level={1}
          originalValue={text}
          numberOfLines={isLong ? 4 : 3}
          maxFontSizeMultiplier={largest}
          style={[
            HorizontalHeaderStyle.titleText,
            isLong && HorizontalHeaderStyle.longText,
            isOnDark && HorizontalHeaderStyle.onDark,
            titleStyle,
          ]}
        />
      ) : (
        title
      )}
      {Boolean(subTitle) && (
        <Text
          value={subTitle}
          numberOfLines={2}
          maxFontSizeMultiplier={largest}
          style={[HorizontalHeaderStyle.subTitleText, isOnDark && HorizontalHeaderStyle.subOnDark, subTitleStyle]}
        />
      )}
    </View>
  );
  return (
    <Animated.View
      style={[
        HorizontalHeaderStyle.container,
        isBelow && HorizontalHeaderStyle.twoRows,
        mode === 'modal' && GlobalStyle.common.headerBorderBottom,
        containerStyle as StyleProp<ViewStyle>,
      ]}
    >
      {heading && <Text role="heading" level={1} value={heading} style={HorizontalHeaderStyle.heard} />}
      <View style={[HorizontalHeaderStyle.boxLeft, side]}>
        {visibleButtonBack ? <ButtonBack mode={mode} onBack={onBack} {...buttonProps} /> : left}
      </View>
      {!isBelow && titleBox}
      <View style={[HorizontalHeaderStyle.boxRight, side, (isBelow || !hasTitle) && HorizontalHeaderStyle.wide]}>
        {right}
      </View>
      {isBelow && titleBox}
    </Animated.View>
  );
}
