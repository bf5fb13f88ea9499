/*
 * Shows a sheet at the bottom of the screen in which a subcategory is picked. The parent owns the
 * categories and the choice, while this component only keeps whether it is open, and the parent
 * changes that through the ref. A press on a row reports the choice and closes the sheet; a press
 * on the backdrop closes it without a choice.
 */
import Folder from 'lucide-react-native/icons/folder';
import Hash from 'lucide-react-native/icons/hash';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ForumCategory, ForumSubCategory } from '../../../api';
import { ActivityIndicator, LoadFailed, ModalLayer, Text } from '../../../components';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import { chatSheet } from '../../../components/sheets/chatItemMenu';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';

export interface ForumCategoryPickerHandle {
  open(): void;
  close(): void;
}

interface ForumCategoryPickerProps {
  ref: Ref<ForumCategoryPickerHandle>;
  /**
   * The groups in the order they are shown. Their titles are only headings: what can be picked are
   * the entries in `data`.
   */
  categories: ForumCategory[];
  /**
   * Looked at only while there are no categories, so loading again leaves a list that is already
   * there in sight.
   */
  isLoading: boolean;
  /**
   * Offered when the list is empty and nothing is loading, which includes an answer without any
   * category.
   */
  onRetry: () => void;
  onSelect: (category: ForumSubCategory) => void;
}

/** Where a thread shall stand. */
export function ForumCategoryPicker({ ref, categories, isLoading, onRetry, onSelect }: ForumCategoryPickerProps) {
  // Kept here and not in the parent, so opening the sheet doesn't draw the whole form again.
  const [isOpen, setOpen] = useState(false);
  const { height } = useWindowDimensions();
  const close = () => setOpen(false);
  // Without a list of dependencies the handle is made anew at each render. That does no harm, as
  // its functions only set the state.
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  return (
    <ModalLayer visible={isOpen} label="community.select_topic" onBackdropPress={close}>
      <View pointerEvents="box-none" style={styles.place}>
        <View style={[chatSheet, { maxHeight: (height * 2) / 3 }]}>
          <OnDark value>
            <ScrollView contentContainerStyle={styles.content}>
              {categories.length === 0 &&
                (isLoading ? (
                  <View style={styles.waiting}>
                    <ActivityIndicator color={Colors.white} />
                  </View>
                ) : (
                  <LoadFailed theme="dark" onRetry={onRetry} />
                ))}
              {categories.map(({ id, title, data }) => (
                <View key={id}>
                  <View style={styles.head}>
                    <Folder size={15} color="#8F96A6" />
                    <Text role="heading" originalValue={title} style={styles.title} />
                  </View>
                  {data.map((category) => (
                    <Pressable
                      key={`category-${category.id}`}
                      role="button"
                      onPress={() => {
                        // The choice goes out before the sheet closes. Both happen in one press,
                        // so React can draw the two changes together.
                        onSelect(category);
                        close();
                      }}
                      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                    >
                      <Hash size={18} color="#A9AFBD" />
                      <Text originalValue={category.name} style={styles.name} />
                    </Pressable>
                  ))}
                </View>
              ))}
            </ScrollView>
          </OnDark>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * `place` fills the layer and pushes the sheet to its lower edge. It is `box-none` above, so a
 * touch beside the sheet goes past it to the backdrop. The sheet takes at most two thirds of the
 * window, 600 of 900, and its content scrolls beyond that.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end' },
  content: { paddingTop: 12, paddingBottom: getHeightBottomSpace() + 12 },
  waiting: { height: 160, alignItems: 'center', justifyContent: 'center' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 14,
    paddingBottom: 6,
    paddingHorizontal: 20,
  },
  title: {
    flexShrink: 1,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#8F96A6',
  },
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 32,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: '#FFFFFF12' },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: '#E6E8EE' },
});
