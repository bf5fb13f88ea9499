import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TextValues } from '../../../i18n';
import { Colors, fontFamily, GlobalStyle, getHeaderSpacing, heightHeaderButton, useNarrow } from '../../../theme';
import { ButtonBack, type ButtonBackProps } from '../../buttons/buttonBack';
import { Text } from '../../display/text';

export interface VerticalHeaderProps {
  title?: string;
  subtitle?: string;
  descValues?: TextValues;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  renderTitle?: (look: { titleText: TextStyle }) => ReactNode;
  renderDesc?: (look: { subtitleText: TextStyle }) => ReactNode;
  hiddenBack?: boolean;
  buttonProps?: ButtonBackProps;
  /** Stands after the back button; below it where there is too little room. */
  titleMenu?: ReactNode;
  right?: ReactNode;
  /** Stands between the top row and the title. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header of a screen that introduces itself: a row of controls over a large title and its line. */
export function VerticalHeader(props: VerticalHeaderProps) {
  const { title, subtitle, descValues, titleStyle, subTitleStyle, renderTitle, renderDesc, children } = props;
  const { hiddenBack, buttonProps, titleMenu, right, containerStyle } = props;
  const isNarrow = useNarrow();
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={styles.boxTop}>
        {!hiddenBack && <ButtonBack {...buttonProps} />}
        {!isNarrow && titleMenu}
        {right}
      </View>
      {isNarrow && Boolean(titleMenu) && <View style={styles.below}>{titleMenu}</View>}
      {children}
      <View style={styles.boxBottom}>
        {renderTitle
          ? renderTitle({ titleText: styles.titleText })
          : Boolean(title) && <Text role="heading" level={1} value={title} style={[styles.titleText, titleStyle]} />}
        {renderDesc
          ? renderDesc({ subtitleText: styles.subtitleText })
          : Boolean(subtitle) && (
              <Text value={subtitle} i18nParams={descValues} style={[styles.subtitleText, subTitleStyle]} />
            )}
      </View>
    </View>
  );
}

export const styles = StyleSheet.create({
  container: { ...GlobalStyle.common.header, paddingTop: getHeaderSpacing() },
  titleText: { fontFamily: fontFamily.primary.bold, fontSize: 22, color: Colors.white },
  subtitleText: { fontFamily: fontFamily.primary.regular, fontSize: 14, color: Colors.cadetBlue, marginTop: 5 },
  /** What is higher than the way back reaches beyond it on both sides: the title stands where it does everywhere. */
  boxTop: {
    height: heightHeaderButton,
    columnGap: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  below: { flexDirection: 'row', marginTop: 14 },
  boxBottom: { marginTop: 20 },
});
