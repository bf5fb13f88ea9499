/*
 * Turns the `image` string of a message into a row of square pictures, or hands everything to the
 * file rows when one entry is not a picture. The row is a single button: a press anywhere opens
 * the viewer with all pictures, including those that had no room in the row.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { ActivityIndicator, Image, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { isPicture, sourceOf } from '../shared/files';
import { useChatWidth } from '../shared/sizes';
import { PictureViewer } from './PictureViewer';
import { RenderMessageFile } from './RenderMessageFile';

interface RenderMessageImageProps {
  /**
   * Just `image` and `progress` are asked for, so something less than a whole message can be shown
   * too.
   */
  currentMessage: Pick<ChatListMessage, 'image' | 'progress'> & Partial<ChatListMessage>;
  /** The width that stays free beside the pictures. */
  space?: number;
  /**
   * Comes last in the style list, so it can override the width worked out here.
   */
  imageContainerStyle?: StyleProp<ViewStyle>;
  onLongPress?: () => void;
}

/**
 * Squares in the row; further pictures are counted on the last one.
 */
const mostShown = 4;

/** The pictures of a message in one row; as files when one of them is none. */
export function RenderMessageImage(props: RenderMessageImageProps) {
  const { currentMessage, space = 90, imageContainerStyle, onLongPress } = props;
  const { image = '', progress = false } = currentMessage;
  const [isOpen, setOpen] = useState(false);
  const width = useChatWidth() - space;
  // Empty parts are dropped: 'a||b|' gives two addresses, and a missing `image` gives none, so
  // nothing is drawn.
  const images = image.split('|').filter(Boolean);
  if (!images.length) return null;
  // A mixed message is not split: one document among three pictures turns all four into file rows.
  if (!images.every(isPicture)) {
    return <RenderMessageFile files={images} progress={progress} onLongPress={onLongPress} />;
  }
  // With a width of 320, one picture gets a side of 320, two get 320 / 2 - 5 = 155 each, and four
  // or more get 75. What is left over becomes the gaps, through `space-between`.
  const side = width / Math.min(images.length, mostShown) - (images.length > 1 ? 5 : 0);
  // Six pictures give 2, shown as "+2" on the fourth. Four or fewer give zero or less, and then
  // there is no count. During `progress` the spinner takes its place.
  const others = images.length - mostShown;
  return (
    <>
      <Pressable
        role="button"
        aria-label={t(images.length > 1 ? 'chat_support.photo.open_all' : 'chat_support.photo.open', {
          count: images.length,
        })}
        disabled={progress}
        onPress={() => setOpen(true)}
        delayLongPress={300}
        onLongPress={onLongPress}
        style={[styles.row, { width }, imageContainerStyle]}
      >
        {images.slice(0, mostShown).map((address, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture can come twice
          <View key={at} style={[styles.picture, { width: side, height: side }]}>
            <Image source={sourceOf(address)} style={styles.fill} />
            {progress && (
              <View style={styles.cover}>
                <ActivityIndicator color={Colors.white} />
              </View>
            )}
            {!progress && others > 0 && at === mostShown - 1 && (
              <View style={styles.cover}>
                <Text originalValue={`+${others}`} style={styles.more} />
              </View>
            )}
          </View>
        ))}
      </Pressable>
      <PictureViewer images={images} visible={isOpen} onClose={() => setOpen(false)} isCounted />
    </>
  );
}

/**
 * `fill` relies on the fixed side of `picture`, whose `overflow` also rounds off the image and its
 * cover.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  picture: { borderRadius: 10, overflow: 'hidden', backgroundColor: '#222222' },
  fill: { width: '100%', height: '100%' },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  more: { fontFamily: fontFamily.primary.bold, fontSize: 18, color: Colors.white },
});
