import { type ReactNode, useRef } from 'react';
import {
  Text as PlainText,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../assets/images';
import { type TextValues, t, tText } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { ParsedText, type ParseRule } from '../../display/parsedText';
import { Text } from '../../display/text';
import { useOnDark } from '../../pages/wrapper/onDark';
import { BottomSheetModal, type BottomSheetModalHandle } from '../bottomSheetModal';

export interface TooltipsProps {
  /** A text key, or the text itself. */
  label?: string;
  labelValues?: TextValues;
  labelStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** The explanation: a text key, a text, or a piece of screen. Without it there is only the label. */
  des?: ReactNode;
  desValues?: TextValues;
  /** A press on a matching part closes the sheet first. */
  desParse?: ParseRule[];
  iconWidth?: number;
  iconHeight?: number;
  iconColor?: string;
  /** Shown in place of label and question mark. */
  iconCustom?: ReactNode;
  btnStyle?: StyleProp<ViewStyle>;
  /** Called before the sheet opens. */
  onPress?: () => void;
  theme?: 'light' | 'dark';
}

/** Between the label and its question mark. */
const gap = 5;

/** A label that explains itself in a sheet. */
export function Tooltips(props: TooltipsProps) {
  const { label, labelValues, labelStyle, numberOfLines, des, desValues, desParse = [], theme = 'light' } = props;
  const { iconWidth = 12, iconHeight = 12, iconCustom, btnStyle, onPress } = props;
  const isOnDark = useOnDark();
  const { iconColor = isOnDark ? '#c2cbdc' : Colors.gray87 } = props;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const maxHeight = (useDimensions().height * 2) / 3;
  const isDark = theme === 'dark';
  const labelText = label ? tText(label, labelValues) : '';
  const ownColor = !Array.isArray(labelStyle) && StyleSheet.flatten(labelStyle)?.color;
  const glyph = typeof ownColor === 'string' ? ownColor : iconColor;
  const question = <Images.icQuestion width={iconWidth} height={iconHeight} fill={glyph} />;
  /** The question mark follows the last word, on whichever line that stands. */
  const lastWord = labelText.trimEnd().lastIndexOf(' ') + 1;
  const isOneText = Boolean(label && des) && !numberOfLines;
  const rules = desParse.map((rule) => ({
    ...rule,
    onPress: (text: string) => {
      sheet.current?.close();
      rule.onPress?.(text);
    },
  }));

  return (
    <>
      <Pressable
        role={des ? 'button' : undefined}
        aria-label={labelText || (des && !iconCustom ? t('common.button.help') : undefined)}
        disabled={!des}
        hitSlop={14}
        onPress={() => {
          onPress?.();
          sheet.current?.open();
        }}
        style={({ pressed }) => [styles.row, btnStyle, pressed && styles.pressed]}
      >
        {iconCustom ??
          (isOneText ? (
            <Text style={[styles.label, labelStyle]}>
              {labelText.slice(0, lastWord)}
              <PlainText style={styles.together}>
                {labelText.slice(lastWord)}
                <View style={[styles.follower, { width: iconWidth + gap, height: iconHeight }]}>{question}</View>
              </PlainText>
            </Text>
          ) : (
            <>
              {Boolean(label) && (
                <Text originalValue={labelText} numberOfLines={numberOfLines} style={[styles.label, labelStyle]} />
              )}
              {Boolean(des) && <View style={label ? styles.glyph : undefined}>{question}</View>}
            </>
          ))}
      </Pressable>
      <BottomSheetModal
        ref={sheet}
        theme={theme}
        isHeader={Boolean(label)}
        titleHeader={labelText}
        headerStyle={styles.header}
        scrollable={false}
      >
        <ScrollView style={[styles.body, { maxHeight }]} showsVerticalScrollIndicator={false}>
          {typeof des === 'string' || typeof des === 'number' ? (
            <ParsedText parse={rules} style={[styles.text, isDark && styles.light]}>
              {tText(des, desValues)}
            </ParsedText>
          ) : (
            des
          )}
        </ScrollView>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1 },
  glyph: { marginLeft: gap },
  /** On the middle of its line: a phone stands it on the letters' feet. */
  follower: {
    alignItems: 'flex-end',
    ...Platform.select<object>({
      web: { verticalAlign: 'middle', marginVertical: -3 },
      default: { transform: [{ translateY: 2 }] },
    }),
  },
  together: Platform.select<object>({ web: { whiteSpace: 'nowrap' }, default: {} }),
  header: { paddingHorizontal: 2 * MainHorizontal },
  body: { marginHorizontal: MainHorizontal },
  text: {
    fontFamily: fontFamily.primary.regular,
    color: Colors.black,
    fontSize: 15,
    lineHeight: 22,
    marginTop: 15,
    marginBottom: 30,
  },
  light: { color: Colors.white },
});
