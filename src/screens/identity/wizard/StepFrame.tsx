import { type ReactNode, type RefObject, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilledButton, PageScroll } from '../../../components';
import type { TextKey } from '../../../i18n';
import { getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../theme';

interface StepFrameProps {
  children: ReactNode;
  /** What goes on: sends the form, or simply leads further. */
  submits?: string;
  onNext?: () => void;
  nextTitle?: TextKey;
  disabled?: boolean;
  busy?: boolean;
  /** Absent where there is nothing before. */
  onBack?: () => void;
  ref?: RefObject<ScrollView | null>;
}

/** A part of the application: it scrolls by itself, with the way on and the way back at its end. */
export function StepFrame(props: StepFrameProps) {
  const { children, submits, onNext, nextTitle = 'common.button.next', disabled, busy = false, onBack } = props;
  const own = useRef<ScrollView>(null);
  const page = props.ref ?? own;
  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <PageScroll value={page}>{children}</PageScroll>
      <View style={styles.buttons}>
        <FilledButton title={nextTitle} submits={submits} onPress={onNext} loading={busy} disabled={disabled} />
        {onBack && <FilledButton title="common.button.back" btnType="secondary" disabled={busy} onPress={onBack} />}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingHorizontal: MainHorizontal,
    paddingTop: MainVertical,
    paddingBottom: getHeightBottomSpace(),
  },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: 10, marginTop: 25 },
});
