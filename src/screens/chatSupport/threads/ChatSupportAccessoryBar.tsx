/*
 * Puts two picture buttons and the send button in a row. Each picture button runs its own function
 * from the attachments, which is given `onSetFiles` to hand over what was picked; the other props
 * go to `RenderSend` untouched.
 */
import Camera from 'lucide-react-native/icons/camera';
import Photo from 'lucide-react-native/icons/image';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { type Attachment, choosePhoto, takePhoto } from '../composer/attachments';
import { RenderSend } from '../composer/RenderSend';

interface ChatSupportAccessoryBarProps {
  /**
   * Takes one attachment for each call, so whoever keeps the list has to add to it.
   */
  onSetFiles: (file: Attachment) => void;
  disabled: boolean;
  onCreateMessage: () => void;
  field: RefObject<TextInput | null>;
}

/** Pictures for a reply, and the way to send it. */
export const ChatSupportAccessoryBar = ({ onSetFiles, ...send }: ChatSupportAccessoryBarProps) => (
  <View style={styles.bar}>
    {(
      [
        ['upload_files.choose_image', Photo, choosePhoto],
        ['upload_files.take_photo', Camera, takePhoto],
      ] as const
    ).map(([label, Sign, take]) => (
      <Pressable
        key={label}
        role="button"
        aria-label={t(label)}
        hitSlop={4}
        onPress={() => void take(onSetFiles)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Sign size={20} color={Colors.manatee1} />
      </Pressable>
    ))}
    <RenderSend {...send} />
  </View>
);

/**
 * Buttons of 36 with a `hitSlop` of 4 on each side give 44 to touch.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
