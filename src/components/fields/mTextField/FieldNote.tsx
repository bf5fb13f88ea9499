import type { ReactElement } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { Colors, GlobalStyle } from '../../../theme';
import { Text, useSpoken } from '../../display/text';

interface FieldNoteProps {
  id: string;
  error?: string | ReactElement;
  /** Shown while there is no error. */
  title?: string;
  errorColor?: ColorValue;
  baseColor?: ColorValue;
}

/** The line under a field, which keeps its room while there is nothing to say. */
export const FieldNote = (props: FieldNoteProps) => {
  const { id, error, title, errorColor = Colors.persianRed, baseColor = Colors.fuscousGray } = props;
  useSpoken(typeof error === 'string' ? error : undefined);
  return (
    <View id={id} style={styles.note} accessibilityLiveRegion="polite">
      {error && typeof error !== 'string' ? (
        error
      ) : (
        <Text
          originalValue={error || title}
          style={[GlobalStyle.common.textError, { color: error ? errorColor : baseColor }]}
        />
      )}
    </View>
  );
};

/** For the control itself: screen readers tell its note with it. */
export const notedBy = (id: string, error: string | ReactElement | undefined, isError = Boolean(error)) =>
  ({
    'aria-invalid': isError || undefined,
    'aria-describedby': id,
    accessibilityHint: typeof error === 'string' ? error : undefined,
  }) as object;

const styles = StyleSheet.create({ note: { minHeight: 20 } });
