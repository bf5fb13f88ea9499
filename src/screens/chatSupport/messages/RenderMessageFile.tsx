/*
 * Lists the files of a message as rows with a thumbnail or an icon and a label. A press opens a
 * picture in the viewer and hands other files to `openWebAddress`. One viewer serves all rows and
 * gets just the pressed picture, so there is nothing to turn over to.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator, Image, Text } from '../../../components';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { getIconExtension } from '../shared/fileIcons';
import { fileLabelOf, isPicture, sourceOf } from '../shared/files';
import { useFileWrapSize } from '../shared/sizes';
import { openWebAddress } from './links';
import { PictureViewer } from './PictureViewer';

interface RenderMessageFileProps {
  /**
   * Addresses, in the order they are shown. The same one may come twice, which is why the rows are
   * keyed by place.
   */
  files: string[];
  /** They are still on their way. */
  progress?: boolean;
  /**
   * Called without arguments; the caller knows which message the files belong to.
   */
  onLongPress?: () => void;
}

/** A row for each file of a message. */
export function RenderMessageFile({ files, progress = false, onLongPress }: RenderMessageFileProps) {
  // Kept apart from `isOpen` and not cleared on closing, so the picture is still there while the
  // viewer fades out.
  const [shown, setShown] = useState<string>();
  const [isOpen, setOpen] = useState(false);
  const width = useFileWrapSize();
  // Sets the picture along with the opening, so the viewer never opens without one. Rows are
  // disabled during `progress`, so no file can be opened before it has gone out.
  const open = (address: string) => {
    if (!isPicture(address)) return openWebAddress(address);
    setShown(address);
    return setOpen(true);
  };
  return (
    <>
      {files.map((address, at) => {
        // The extension is looked up from the file name taken out of the address, not from the
        // address as a whole.
        const Icon = getIconExtension(Utils.fileNameOf(address));
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the same file can come twice
            key={at}
            role="button"
            disabled={progress}
            onPress={() => open(address)}
            delayLongPress={300}
            onLongPress={onLongPress}
            style={({ pressed }) => [styles.row, { width }, pressed && styles.pressed]}
          >
            {isPicture(address) ? (
              <Image source={sourceOf(address)} style={styles.sign} />
            ) : (
              <Icon style={styles.sign} />
            )}
            <Text originalValue={fileLabelOf(address)} numberOfLines={2} style={styles.name} />
            {progress && (
              <View style={styles.cover}>
                <ActivityIndicator color={Colors.white} />
              </View>
            )}
          </Pressable>
        );
      })}
      <PictureViewer images={shown ? [shown] : []} visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

/**
 * `name` may shrink, which keeps a long label within the row, where it wraps to two lines. `cover`
 * lies over the whole row, and `overflow` clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 4,
    borderWidth: 1,
    borderColor: '#2E2E2E',
    borderRadius: 4,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.7 },
  sign: { width: 50, height: 50 },
  name: { flexShrink: 1, marginHorizontal: 10, fontSize: 13, lineHeight: 17, color: '#D8D8D7' },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
});
