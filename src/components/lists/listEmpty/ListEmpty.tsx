import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import { Colors, fontFamily, fontSize } from '../../../theme';
import { ParsedText, type ParseRule } from '../../display/parsedText';

interface ListEmptyProps {
  /** Drawn above the text, in place of the usual picture; null leaves the text alone. */
  image?: ReactNode;
  /** A text key, or the text itself. */
  description?: string;
  descParse?: ParseRule[];
  theme?: 'light' | 'dark';
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a list shows when it has nothing to show. */
export function ListEmpty({ image, description, descParse, theme, containerStyle }: ListEmptyProps) {
  const Usual = theme === 'dark' ? Images.imgListEmptyDark : Images.imgListEmpty;
  return (
    <View style={[styles.container, containerStyle]}>
      {image === undefined ? <Usual /> : image}
      <ParsedText parse={descParse} style={[styles.text, theme === 'dark' && styles.onDark]}>
        {tText(description)}
      </ParsedText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  text: {
    marginTop: 15,
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: fontSize.small,
    letterSpacing: 0.34,
    color: Colors.doveGray,
  },
  onDark: { color: Colors.cadetBlue },
});
