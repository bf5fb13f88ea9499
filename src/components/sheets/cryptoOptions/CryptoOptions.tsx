import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Text } from '../../display/text';
import { BottomSheetModal, type BottomSheetModalHandle } from '../bottomSheetModal';

export interface CryptoOption {
  /** A white drawing, 30 by 30. */
  icon: ReactNode;
  label: TextKey;
  desc?: TextKey;
  /** The sheet is still closing then: what opens something waits for `onClose`. */
  onPress: () => void;
}

interface CryptoOptionsProps {
  optionRef: Ref<BottomSheetModalHandle>;
  options: CryptoOption[];
  /** When the sheet has gone, whatever closed it. */
  onClose?: () => void;
}

/** What can be done with a coin: one choice, and the sheet closes. */
export function CryptoOptions({ optionRef, options, onClose }: CryptoOptionsProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const isChosen = useRef(false);
  const open = () => {
    isChosen.current = false;
    sheet.current?.open();
  };
  useImperativeHandle(optionRef, () => ({ open, close: () => sheet.current?.close() }));

  const choose = (option: CryptoOption) => {
    if (isChosen.current) return;
    isChosen.current = true;
    option.onPress();
    sheet.current?.close();
  };
  return (
    <BottomSheetModal ref={sheet} label="common.quick_actions" theme="dark" onCLose={onClose}>
      {options.map((option, index) => (
        <Pressable
          key={option.label}
          role="button"
          onPress={() => choose(option)}
          style={({ pressed }) => [styles.option, index > 0 && styles.divided, pressed && styles.pressed]}
        >
          <View style={styles.title}>
            <View style={styles.icon}>{option.icon}</View>
            <Text value={option.label} style={styles.label} />
          </View>
          {option.desc && <Text value={option.desc} style={styles.desc} />}
        </Pressable>
      ))}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  option: { marginHorizontal: MainHorizontal, paddingVertical: 18 },
  divided: { borderTopWidth: 1, borderTopColor: '#2E2E2E' },
  pressed: { opacity: 0.6 },
  title: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 30, height: 30, marginRight: 12, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 17, color: Colors.white },
  desc: { marginTop: 8, lineHeight: 20, color: Colors.cadetBlue },
});
