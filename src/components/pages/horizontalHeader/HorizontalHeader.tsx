import type { ReactNode } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { GlobalStyle, useNarrow } from '../../../theme';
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

/** The one-row bar at the top of most screens. */
export function HorizontalHeader(props: HorizontalHeaderProps) {
  const {
    title,
    originalTitle,
    heading,
    subTitle,
    titleStyle,
    subTitleStyle,
    visibleButtonBack = true,
    left,
    right,
    onBack,
  } = props;
  const { mode = 'normal', buttonProps, containerStyle } = props;
  const isOnDark = useOnDark();
  const isText = Boolean(originalTitle) || typeof title === 'string' || typeof title === 'number';
  const isLong = isText && String(originalTitle || title).length > long;
  const isBelow = useNarrow() && !isText && Boolean(title);
  const hasTitle = !isBelow && Boolean(title || originalTitle || subTitle);
  const bar = (
    <Animated.View
      style={[
        HorizontalHeaderStyle.container,
        mode === 'modal' && GlobalStyle.common.headerBorderBottom,
        containerStyle as StyleProp<ViewStyle>,
      ]}
    >
      {heading && <Text role="heading" level={1} value={heading} style={HorizontalHeaderStyle.heard} />}
      <View style={[HorizontalHeaderStyle.boxLeft, isText && HorizontalHeaderStyle.beside]}>
        {visibleButtonBack ? <ButtonBack mode={mode} onBack={onBack} {...buttonProps} /> : left}
      </View>
      {hasTitle && (
        <View style={[HorizontalHeaderStyle.boxCenter, isText && HorizontalHeaderStyle.boxText]}>
          {isText ? (
            <Text
              role="heading"
              level={1}
              value={title as string}
              originalValue={originalTitle}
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
      )}
      <View
        style={[
          HorizontalHeaderStyle.boxRight,
          isText && HorizontalHeaderStyle.beside,
          !hasTitle && HorizontalHeaderStyle.wide,
        ]}
      >
        {right}
      </View>
    </Animated.View>
  );
  if (!isBelow) return bar;
  return (
    <>
      {bar}
      <View style={HorizontalHeaderStyle.below}>{title}</View>
    </>
  );
}
