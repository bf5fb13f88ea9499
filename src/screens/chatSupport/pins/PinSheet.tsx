/*
 * Lists the pinned messages in a bottom sheet, each with its sender, day and up to five lines of
 * text. The parent opens the sheet through the ref and decides what a choice does; the sheet
 * itself closes only by its own button or means. The list does the scrolling, so the sheet's
 * scrolling is turned off: a list inside a scroll view of the same direction would lose its
 * virtualisation.
 */
import type { Ref } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import type { ChatPin } from '../../../api';
import { Avatar, BottomSheetModal, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { useDimensions, useNarrow, useWrapping } from '../../../theme';
import { dayOf } from '../shared/age';
import { faceOf } from '../shared/faces';
import { ChatStyle } from '../shared/styles';
import { PinContent } from './PinContent';

interface PinSheetProps {
  /**
   * The current pin comes first. The inverted list starts from below, so [A, B, C] is read as C,
   * B, A from top to bottom.
   */
  pins: ChatPin[];
  /**
   * Only reports the pin; closing the sheet is left to the parent.
   */
  onChoose: (pin: ChatPin) => void;
  /**
   * An object ref is required, because the close button reads `ref.current` too, which a callback
   * ref doesn't offer.
   */
  ref: React.RefObject<BottomSheetModalHandle | null>;
}

/** All pinned messages, the current one at the bottom. */
export function PinSheet({ pins, onChoose, ref }: PinSheetProps) {
  // At most half the window, 400 of 800 for instance; a longer list scrolls within that, and a
  // shorter one takes only what it needs.
  const maxHeight = useDimensions().height / 2;
  // On a narrow screen the title moves to the left and leaves 90 free on its right, where the
  // close button lies.
  const isNarrow = useNarrow();
  // Comes after `styles.head` in the row of name and day, so its values win over the fixed ones.
  const wrapping = useWrapping();
  return (
    <BottomSheetModal
      ref={ref as Ref<BottomSheetModalHandle>}
      isHeader
      theme="dark"
      titleHeader={t('chat_support.pin_message.count', { num: pins.length })}
      isHeaderRight={
        <Text role="button" value="common.button.close" onPress={() => ref.current?.close()} style={styles.close} />
      }
      headerStyle={styles.header}
      titleStyle={isNarrow && styles.besideClose}
      scrollable={false}
      contentStyle={ChatStyle.sheet}
    >
      <FlatList
        inverted
        data={pins}
        style={{ maxHeight }}
        keyExtractor={({ pin_id }) => `pin-item-${pin_id}`}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            onPress={() => onChoose(item)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Avatar
              size={36}
              name={item.pin_sender_name}
              img={item.pin_sender_url}
              userID={faceOf(item.pin_sender_name)}
            />
            <View style={styles.words}>
              <View style={[styles.head, wrapping]}>
                <Text originalValue={item.pin_sender_name} numberOfLines={1} style={ChatStyle.chatUserName} />
                <Text originalValue={dayOf(item.pin_created_at)} style={ChatStyle.numChatRep} />
              </View>
              <PinContent content={item.pin_content} numberOfLines={5} />
            </View>
          </Pressable>
        )}
      />
    </BottomSheetModal>
  );
}

/**
 * `close` is positioned absolutely and takes no room in the header, which is why `besideClose` has
 * to keep the space free.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 0 },
  besideClose: { marginRight: 90, textAlign: 'left' },
  close: { position: 'absolute', right: 0, paddingVertical: 12, color: '#6FA8FF' },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10, marginBottom: 3 },
});
