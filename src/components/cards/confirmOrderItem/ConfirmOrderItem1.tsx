import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, GlobalStyle } from '../../../theme';
import { copyAndTell } from '../../buttons/copying';
import { keepsWhole, Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';

const { confirmItem, confirmLabel, confirmValue } = GlobalStyle.common;

interface ConfirmOrderItem1Props {
  /** A text key, a text, or an element. */
  label?: ReactNode;
  value?: ReactNode;
  /** Explains the row in a sheet. */
  desc?: string;
  /** A button copies the value. */
  isCopy?: boolean;
  rightButton?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  contentWrapStyle?: StyleProp<ViewStyle>;
}

const isText = (value: ReactNode): value is string | number => typeof value === 'string' || typeof value === 'number';

/** A tighter row of a confirmation or a detail view, with room for a button. */
export function ConfirmOrderItem1(props: ConfirmOrderItem1Props) {
  const { label, value, desc, isCopy = false, rightButton, labelStyle, valueStyle } = props;
  const hasButton = isCopy || Boolean(rightButton);
  const caption = desc ? (
    <Tooltips label={label as string} des={desc} labelStyle={[confirmLabel, labelStyle]} />
  ) : (
    <Text value={label as string} style={[confirmLabel, labelStyle]} />
  );
  return (
    <View style={[confirmItem, styles.row, hasButton && styles.withButton, props.containerStyle]}>
      <View style={[styles.content, isText(value) && styles.withValue, props.contentWrapStyle]}>
        {isText(label) ? caption : label}
        {isText(value) ? (
          <Text
            value={value}
            {...keepsWhole(value)}
            style={[confirmValue, styles.value, hasButton && styles.beside, valueStyle]}
          />
        ) : (
          value
        )}
      </View>
      {isCopy && (
        <Pressable
          role="button"
          aria-label={t('common.button.copy')}
          disabled={!isText(value)}
          onPress={() => copyAndTell(String(value))}
          style={({ pressed }) => [styles.copy, pressed && styles.pressed]}
        >
          <Images.icCopy2 width={16} height={16} fill={Colors.gray90} />
        </Pressable>
      )}
      {rightButton}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 5 },
  withButton: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  content: { flexShrink: 1 },
  /** A row without its value is as high as the others. */
  withValue: { minHeight: 47 },
  value: { marginTop: 5 },
  beside: { marginRight: 10 },
  // The drawing stands at the edge, the place to touch reaches beyond it.
  copy: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -14, marginBottom: -10 },
  pressed: { opacity: 0.5 },
});
