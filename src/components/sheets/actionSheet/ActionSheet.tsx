import { type Ref, useImperativeHandle, useState } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { t, tText } from '../../../i18n';
import { onLocked } from '../../../navigation/navigationRef';
import { systemSheet } from '../../../platform/systemSheet';
import { Colors, fontFamily, fontSize, getHeightBottomSpace, getHeightStatusBar, readable } from '../../../theme';
import { Text } from '../../display/text';
import { useTimer } from '../../pages/hooks/useTimer';
import { ModalLayer } from '../modalLayer';

export interface ActionSheetButton {
  /** A text key, or the text itself. */
  title: string;
  count?: number;
  /** Handed back to `onPress`. */
  // biome-ignore lint/suspicious/noExplicitAny: each menu knows its own keys
  key?: any;
  // biome-ignore lint/suspicious/noExplicitAny: each menu knows its own keys
  onPress?: (key?: any) => void;
}

export interface ActionSheetHandle {
  show(): void;
}

interface ActionSheetProps {
  buttons?: readonly ActionSheetButton[];
  title?: string;
  /** Counted with the way out as 0: 1 marks the first button. */
  destructiveButtonIndex?: number;
  /** Of the screen below. */
  theme?: 'light' | 'dark';
  ref?: Ref<ActionSheetHandle>;
}

const nameOf = ({ title, count }: ActionSheetButton) => tText(title, { count: count ?? 0, defaultValue: title });

/** The sheet has gone by then. */
const afterSheet = 300;

/** A short menu from the bottom of the screen: `menu.current?.show()`. */
export function ActionSheet({ buttons = [], title = '', destructiveButtonIndex = -1, theme, ref }: ActionSheetProps) {
  const [isOpen, setOpen] = useState(false);
  const timer = useTimer();

  const showSystemSheet = () => {
    let isAsking = true;
    // The phone shows it above the lock as well, where anybody could press.
    const forget = onLocked(() => {
      isAsking = false;
      systemSheet.dismissActionSheet();
    });
    systemSheet.showActionSheetWithOptions(
      {
        options: [t('common.button.cancel'), ...buttons.map(nameOf)],
        cancelButtonIndex: 0,
        destructiveButtonIndex: destructiveButtonIndex < 0 ? undefined : destructiveButtonIndex,
        title: tText(title) || undefined,
        userInterfaceStyle: theme,
      },
      (at) => {
        forget();
        const button = buttons[at - 1];
        if (isAsking) button?.onPress?.(button.key);
      },
    );
  };
  useImperativeHandle(ref, () => ({ show: () => (Platform.OS === 'ios' ? showSystemSheet() : setOpen(true)) }));

  const isDark = theme === 'dark';
  const close = () => setOpen(false);
  const press = (button: ActionSheetButton) => {
    if (!isOpen) return;
    close();
    timer.start(() => button.onPress?.(button.key), afterSheet);
  };
  return (
    <ModalLayer
      visible={isOpen}
      label={tText(title)}
      backdropColor={Colors.black}
      backdropOpacity={0.4}
      onBackdropPress={close}
    >
      <View pointerEvents="box-none" style={styles.frame}>
        {buttons.length > 0 && (
          <ScrollView bounces={false} style={[styles.group, isDark && styles.dark]}>
            {title !== '' && (
              <View style={[styles.heading, styles.line]}>
                <Text value={title} style={styles.headingText} />
              </View>
            )}
            {buttons.map((button, at) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: two entries may say the same
                key={at}
                role="button"
                onPress={() => press(button)}
                style={({ pressed }) => [
                  styles.row,
                  isDark && styles.dark,
                  at < buttons.length - 1 && styles.line,
                  isDark && styles.darkLine,
                  pressed && (isDark ? styles.darkPressed : styles.pressed),
                ]}
              >
                <Text
                  originalValue={nameOf(button)}
                  style={[
                    styles.text,
                    isDark && styles.darkText,
                    at === destructiveButtonIndex - 1 && styles.destructive,
                  ]}
                />
              </Pressable>
            ))}
          </ScrollView>
        )}
        <Pressable
          role="button"
          onPress={close}
          style={({ pressed }) => [
            styles.cancel,
            styles.row,
            isDark && styles.dark,
            pressed && (isDark ? styles.darkPressed : styles.pressed),
          ]}
        >
          <Text value="common.button.cancel" style={[styles.text, styles.bold, isDark && styles.darkText]} />
        </Pressable>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'flex-end',
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingTop: getHeightStatusBar() + 20,
    paddingBottom: getHeightBottomSpace(),
  },
  group: { flexGrow: 0, flexShrink: 1, borderRadius: 12, backgroundColor: Colors.white },
  heading: { minHeight: 46, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  headingText: { fontSize: fontSize.smaller, color: Colors.primary, textAlign: 'center' },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.alto },
  row: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.wildSand },
  dark: { backgroundColor: Colors.modalDark },
  darkLine: { borderBottomColor: Colors.modalBorderDark },
  darkPressed: { opacity: 0.9 },
  text: {
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.large,
    color: readable(Colors.blueRibbon),
    textAlign: 'center',
  },
  darkText: { color: Colors.white },
  destructive: { color: Colors.persianRed },
  cancel: { marginTop: 10, borderRadius: 12 },
  bold: { fontFamily: fontFamily.primary.bold },
});
