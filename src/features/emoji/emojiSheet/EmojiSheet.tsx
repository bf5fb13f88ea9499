import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { chatSheet } from '../../../components/sheets/chatItemMenu';
import { getHeightBottomSpace } from '../../../theme';
import { EmojiSelector } from '../emojiSelector';

interface EmojiSheetProps {
  sheet: RefObject<BottomSheetModalHandle | null>;
  /** A text key. */
  label: string;
  /** Is given the emoji's name between colons. The sheet closes by itself. */
  onPick: (code: string) => void;
}

/** All emojis, to react with one. */
export const EmojiSheet = ({ sheet, label, onPick }: EmojiSheetProps) => (
  <BottomSheetModal ref={sheet} theme="dark" label={label} scrollable={false} contentStyle={styles.sheet}>
    <EmojiSelector
      showHistory
      theme={chatSheet.backgroundColor}
      onEmojiSelected={({ short_name }) => {
        sheet.current?.close();
        onPick(`:${short_name}:`);
      }}
    />
  </BottomSheetModal>
);

const styles = StyleSheet.create({ sheet: { ...chatSheet, paddingBottom: getHeightBottomSpace() } });
