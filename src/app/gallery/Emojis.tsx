/*
 * Shows emojis looked up by short name, and the selector both on the page and inside a dark sheet.
 * Both selectors write to the same state, so the line above them shows the latest choice from
 * either.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { BottomSheetModal, FilledButton, Text } from '../../components';
import type { BottomSheetModalHandle } from '../../components/sheets/bottomSheetModal';
import { EmojiSelector } from '../../features';
import { type Emoji, useEmojis } from '../../features/emoji/emojiSelector';

/**
 * The last code is no emoji but a name that plain objects inherit. A code that isn't found, or is
 * asked for before the table is there, is shown as its own text.
 */
const codes = [':+1:', ':smile:', ':heart:', ':disappointed:', ':heavy_check_mark:', ':constructor:'];

/** The emoji selector on a light and on a dark ground, and emojis by their short names. */
export default function Emojis() {
  const { table } = useEmojis();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [chosen, setChosen] = useState<Emoji>();
  return (
    <View style={{ gap: 20 }}>
      <Text originalValue={codes.map((code) => table?.find(code)?.char ?? code).join('  ')} />
      <Text originalValue={chosen ? `${chosen.char} :${chosen.short_name}:` : 'Nothing chosen'} />
      <EmojiSelector showHistory onEmojiSelected={setChosen} />
      <FilledButton title="In a sheet" onPress={() => sheet.current?.open()} />
      <BottomSheetModal ref={sheet} scrollable={false} contentStyle={{ backgroundColor: '#191c21' }}>
        <EmojiSelector
          showHistory
          theme="#191c21"
          onEmojiSelected={(emoji) => {
            // The selector doesn't close the sheet it lies in; its user has to.
            sheet.current?.close();
            setChosen(emoji);
          }}
        />
      </BottomSheetModal>
    </View>
  );
}
