/*
 * Draws a quoted message as one pressable strip: a picture or a file sign for its first
 * attachment, then the sender's name and one line beneath it. The raw props are settled first, the
 * id as a gate and the images as a list, and the drawing depends on these results alone. A press
 * hands the id back through `onScrollTo`; nothing is kept here between renders.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { getIconExtension } from '../shared/fileIcons';
import { fileLabelOf, isPicture, sourceOf } from '../shared/files';
import { MessageParser } from './MessageParser';

interface RenderReplyMessageProps {
  id?: number | string;
  /**
   * Lowercased when drawn and capitalised by the `name` style, so "SUPPORT TEAM" reads "Support
   * Team".
   */
  parentName?: string;
  /**
   * Takes precedence over the count of files: with any text here, the number of photos isn't told.
   */
  content?: string;
  /** Addresses, or one text of them with "|" between them. */
  images?: string[] | string;
  /**
   * Gets the id just as it came in, number or text.
   */
  onScrollTo?: (message: { _id: number | string }) => void;
  userID?: number | string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The message that another one answers. */
export function RenderReplyMessage(props: RenderReplyMessageProps) {
  const { id, parentName, content, images = [], onScrollTo, userID, containerStyles } = props;
  // `Number` makes NaN of undefined and "abc", and 0 of "" and "0", so each of these draws
  // nothing. An id has to be numeric, though it may be text such as "57".
  if (!Number(id)) return null;
  // "a.jpg|b.pdf|" becomes ["a.jpg", "b.pdf"]. Without the filter an empty text would count as one
  // file, since splitting "" gives [""].
  const files = typeof images === 'string' ? images.split('|').filter(Boolean) : images;
  const [first] = files;
  const Icon = getIconExtension(first ? Utils.fileNameOf(first) : '');
  // Only the first file is drawn, as a picture or as a sign with a label; the others appear at
  // most in the count.
  const isShown = first !== undefined && isPicture(first);
  return (
    <Pressable
      role="button"
      onPress={() => id && onScrollTo?.({ _id: id })}
      style={({ pressed }) => [styles.block, containerStyles, pressed && styles.pressed]}
    >
      <LinearGradient colors={['#1F2021', '#0F0F0F']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.ground}>
        {isShown && <Image source={sourceOf(first)} style={styles.picture} />}
        {first && !isShown && (
          <View style={styles.file}>
            <Icon width={28} height={28} style={styles.sign} />
            <Text originalValue={fileLabelOf(first)} numberOfLines={1} style={styles.fileName} />
          </View>
        )}
        <View style={styles.words}>
          <Text originalValue={parentName?.toLowerCase()} numberOfLines={1} style={styles.name} />
          {content ? (
            <MessageParser message={content} userID={userID} disabled numberOfLines={1} containerStyle={styles.text} />
          ) : (
            files.length > 0 && (
              <Text value="chat_support.reply_message.photos" i18nParams={{ num: files.length }} style={styles.text} />
            )
          )}
        </View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The file's sign doesn't shrink while its name does, so a long name is cut and the sign keeps its
 * size.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'flex-start', maxWidth: '89%', marginBottom: 4, borderLeftWidth: 2, borderLeftColor: '#0E77E4' },
  pressed: { opacity: 0.7 },
  ground: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 10, paddingVertical: 6 },
  picture: { width: 40, height: 40, marginRight: 10, borderRadius: 4 },
  file: {
    flexShrink: 1,
    minWidth: '35%',
    maxWidth: '60%',
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 10,
  },
  sign: { flexShrink: 0 },
  fileName: { flexShrink: 1, marginLeft: 4, fontSize: 11, color: '#D8D8D7' },
  words: { flexShrink: 1, minWidth: '30%' },
  name: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    lineHeight: 16,
    color: Colors.white,
    textTransform: 'capitalize',
  },
  text: { fontSize: 11, lineHeight: 15, color: '#B4B7C0' },
});
