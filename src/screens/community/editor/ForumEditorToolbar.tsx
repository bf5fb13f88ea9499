/*
 * Draws the row of buttons that format text and put pictures, links and videos into an editor,
 * which is reached through the handle in `editorRef`. A format button calls `toggle`, and lights
 * up by what the editor reports through `hearFormats`, not by the press itself. A picture is
 * stored first and then inserted by its address, with the parent told through `onWait` meanwhile.
 * Links and videos are asked for in two forms, opened through refs of their own.
 */
import Bold from 'lucide-react-native/icons/bold';
import HeadingLarge from 'lucide-react-native/icons/heading-1';
import HeadingSmall from 'lucide-react-native/icons/heading-3';
import Picture from 'lucide-react-native/icons/image';
import Italic from 'lucide-react-native/icons/italic';
import Link from 'lucide-react-native/icons/link-2';
import List from 'lucide-react-native/icons/list';
import Numbers from 'lucide-react-native/icons/list-ordered';
import Video from 'lucide-react-native/icons/square-play';
import Strike from 'lucide-react-native/icons/strikethrough';
import Underline from 'lucide-react-native/icons/underline';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ActivityIndicator, ScrollRow } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import type { TextFormat } from '../../../platform/richText';
import { Colors } from '../../../theme';
import type { ForumInsertFormHandle } from './ForumInsertForm';
import { ForumInsertLink } from './ForumInsertLink';
import { ForumInsertVideo } from './ForumInsertVideo';
import { storePicture } from './insertPicture';
import type { ForumEditorHandle } from './types';

interface ForumEditorToolbarProps {
  /** The editor that it serves. */
  editorRef: RefObject<ForumEditorHandle | null>;
  /** A picture is on its way into the text: nothing goes out before it is there. */
  onWait: (isWaiting: boolean) => void;
}

/**
 * The order here is the order of the buttons. Each name also completes a text key, as `bold` gives
 * `community.format.bold`, so a new format needs a text of that name.
 */
const formats: [TextFormat, Icon: typeof Bold, size: number][] = [
  ['heading1', HeadingLarge, 24],
  ['heading3', HeadingSmall, 24],
  ['bold', Bold, 20],
  ['italic', Italic, 20],
  ['underline', Underline, 20],
  ['strike', Strike, 20],
  ['bulletList', List, 24],
  ['orderedList', Numbers, 24],
];

/**
 * Style text for the markup of the inserted picture, not a style object for a native view.
 */
const pictureStyle = 'max-width:400px;height:200px;border-radius:10px;object-fit: cover;margin:20px 0;';
/**
 * With `contentEditable` false the block is one piece within editable text: the cursor can't go
 * inside and type there.
 */
const videoBlock = (address: string) =>
  `<div style="padding:10px 0;" contentEditable="false"><iframe width="100%" height="200px" frameborder="0" src='${address}'></iframe></div>`;

/** The text keeps the focus, and the cursor its place. */
const keepsFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

const usualWidth = 50;
/**
 * The padding at either end of the row. The width calculation takes it off once, since the far end
 * is out of sight while the row can be scrolled.
 */
const edge = 6;
/** The last item in sight is cut in half: so one sees that there are more. */
function useItemWidth() {
  const room = useWindowDimensions().width - edge;
  // A window 390 wide leaves 384, in which 7 whole items of 50 fit. That makes 7.5 in sight, each
  // 51.2 wide.
  const inSight = Math.floor(room / usualWidth) + 0.5;
  // The 3 are the buttons for picture, link and video, which aren't in `formats`; another one
  // beside them has to be counted here. With 11 in all, a room of 600 gives 12.5 in sight, so the
  // items keep their 50.
  return inSight < formats.length + 3 ? room / inSight : usualWidth;
}

interface ItemProps {
  width: number;
  label: TextKey;
  isActive?: boolean;
  isBusy?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * While busy it can't be pressed, which keeps a second upload from starting during the first.
 * Without `isActive` there is no pressed state, so the insert buttons aren't presented as toggles.
 */
const Item = ({ width, label, isActive, isBusy = false, onPress, children }: ItemProps) => (
  <Pressable
    role="button"
    aria-label={t(label)}
    aria-pressed={isActive}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.item, { width }, isActive && styles.active, pressed && styles.pressed]}
  >
    {isBusy ? <ActivityIndicator color={Colors.white} /> : children}
  </Pressable>
);

/** Formats what is selected, and brings in pictures, links and videos. */
export function ForumEditorToolbar({ editorRef, onWait }: ForumEditorToolbarProps) {
  const width = useItemWidth();
  const [active, setActive] = useState<TextFormat[]>([]);
  const [isUploading, setUploading] = useState(false);
  const link = useRef<ForumInsertFormHandle>(null);
  const video = useRef<ForumInsertFormHandle>(null);
  // The function that `hearFormats` returns ends the listening on unmount. React fills refs before
  // it runs effects, so an editor mounted together with the toolbar is found here.
  useEffect(() => editorRef.current?.hearFormats(setActive), [editorRef]);

  // Keeps the button's spinner and the parent's waiting state in step; both have to change
  // together.
  const wait = (isWaiting: boolean) => {
    setUploading(isWaiting);
    onWait(isWaiting);
  };
  const insertPicture = async () => {
    // Waiting begins when `storePicture` calls back, not at the press itself.
    const address = await storePicture(() => wait(true));
    // Without an address nothing is inserted, but the waiting still ends below. The insertion
    // comes first, so the parent isn't told to go on before the picture has been handed to the
    // editor.
    if (address) editorRef.current?.insertImage(address, pictureStyle);
    wait(false);
  };

  return (
    <View role="toolbar" aria-label={t('community.format.title')} {...keepsFocus}>
      <ScrollRow keyboardShouldPersistTaps="always" style={styles.bar} contentContainerStyle={styles.items}>
        <Item width={width} label="community.insert_picture" isBusy={isUploading} onPress={() => void insertPicture()}>
          <Picture size={22} color={grey} strokeWidth={1.5} />
        </Item>
        <Item width={width} label="community.insert_link" onPress={() => link.current?.open()}>
          <Link size={24} color={grey} strokeWidth={1.5} />
        </Item>
        <Item width={width} label="community.insert_video" onPress={() => video.current?.open()}>
          <Video size={22} color={grey} strokeWidth={1.5} />
        </Item>
        {formats.map(([format, Icon, size]) => {
          const isActive = active.includes(format);
          return (
            <Item
              key={format}
              width={width}
              label={`community.format.${format}`}
              isActive={isActive}
              onPress={() => editorRef.current?.toggle(format)}
            >
              <Icon size={size} strokeWidth={1.5} color={isActive ? Colors.malibu : grey} />
            </Item>
          );
        })}
      </ScrollRow>
      <ForumInsertLink modalRef={link} onSubmit={(text, address) => editorRef.current?.insertLink(text, address)} />
      <ForumInsertVideo modalRef={video} onSubmit={(address) => editorRef.current?.insertHTML(videoBlock(address))} />
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const grey = '#A1A1A1';

const styles = StyleSheet.create({
  bar: { backgroundColor: '#161616', borderTopWidth: 1, borderColor: '#26282E' },
  items: { paddingHorizontal: edge },
  item: { height: 48, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: '#2164DD33' },
  pressed: { opacity: 0.6 },
});
