import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, type TextInput } from 'react-native';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';

interface RenderSendProps {
  disabled: boolean;
  onCreateMessage: () => void;
  /** Where the next message is written. */
  field: RefObject<TextInput | null>;
}

/** Sends what has been written. With nothing left to send it can't have the focus any more: the field does. */
export const RenderSend = ({ disabled, onCreateMessage, field }: RenderSendProps) => (
  <Pressable
    role="button"
    aria-label={t('chat_support.actions.send')}
    aria-disabled={disabled}
    disabled={disabled}
    hitSlop={7}
    onPress={() => {
      onCreateMessage();
      field.current?.focus();
    }}
    style={({ pressed }) => [styles.button, !disabled && styles.ready, pressed && styles.pressed]}
  >
    <SendHorizontal size={17} color={disabled ? '#7E8494' : Colors.white} />
  </Pressable>
);

/** The bar in which it stands under a thread. */
export const sendMessageWrap = StyleSheet.create({
  bar: { padding: 15, borderTopWidth: 1, borderTopColor: '#222428', backgroundColor: '#1A1B1E' },
}).bar;

const styles = StyleSheet.create({
  button: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#26282E',
  },
  ready: { backgroundColor: Colors.blueRibbon },
  pressed: { opacity: 0.7 },
});
