/*
 * Shows the picked files as a strip of chips that scrolls sideways, each with a button that takes
 * it out again. The list belongs to the parent: a chip just reports the name of its file through
 * `onRemove`.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image } from '../../../components';
import type { PickedFile } from '../../../components/fields/filePickers';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { getIconExtension } from '../shared/fileIcons';
import { isPicture, sourceOf } from '../shared/files';

interface ItemImageProps {
  file: PickedFile;
  /**
   * The name identifies the file here and is also the key of its chip, so names have to be unique
   * within the list.
   */
  onRemove: (name: string) => void;
}

function ItemImage({ file: { name, uri }, onRemove }: ItemImageProps) {
  // The icon goes by the name, while the choice between picture and icon goes by the `uri`.
  const Icon = getIconExtension(name);
  return (
    <View style={styles.chip}>
      {isPicture(uri) ? (
        <Image source={sourceOf(uri)} style={styles.picture} aria-label={name} />
      ) : (
        <View style={[styles.picture, styles.file]}>
          <Icon width={50} height={50} />
        </View>
      )}
      <Pressable
        role="button"
        aria-label={t('chat_support.photo.remove', { name })}
        hitSlop={14}
        onPress={() => onRemove(name)}
        style={styles.remove}
      >
        <Images.icClose width={8} height={8} fill={Colors.torchRed} />
      </Pressable>
    </View>
  );
}

/** The files that go out with the next message. */
export function RenderChatFooter({ files = [], onRemove }: { files?: PickedFile[]; onRemove: (name: string) => void }) {
  // With no files the strip takes up no height at all.
  if (!files.length) return null;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.strip}
    >
      {files.map((file) => (
        <ItemImage key={file.name} file={file} onRemove={onRemove} />
      ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows by default, so `flexGrow: 0` keeps the strip at its 100 points. The chips
 * are 80 high, which leaves 10 above them for the remove button that sticks out by 5. That button
 * is 16 wide, and its `hitSlop` of 14 on each side makes it 44 to the finger.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 100 },
  row: { gap: 12, alignItems: 'center', paddingHorizontal: 20 },
  chip: { width: 80, height: 80 },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: '#222222' },
  file: { alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
