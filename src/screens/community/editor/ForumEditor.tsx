/*
 * Shows formatted forum text as native views to read, or in a rich text editor to write, behind
 * one handle that the parent holds. When reading, markup is parsed into blocks, and replacing the
 * content is the one call that has an effect. When writing, calls on the handle become numbered
 * orders in a queue, which the loaded editor receives and reports done by id. The written text and
 * the active formats live in refs, so a change to them doesn't draw the field anew.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../api';
import { ActivityIndicator, LoadFailed } from '../../../components';
import { t } from '../../../i18n';
import { type EditorOrder, loadRichTextEditor, type TextFormat } from '../../../platform/richText';
import { settings } from '../../../settings';
import { Colors } from '../../../theme';
import { readBlocks } from './blocks';
import { RichTextBlocks } from './RichTextBlocks';
import type { ForumEditorHandle, ForumEditorProps, ForumEditorStyle } from './types';

const usual: ForumEditorStyle = { backgroundColor: '#161616', placeholderColor: '#8A8A8A', color: Colors.white };

/** A text to read: no editor is needed for that, nor a web view. */
function ForumText(props: ForumEditorProps) {
  const { editorRef, initialContentHTML = '', editorStyle, containerStyle, onHeightChange } = props;
  // Parsed once, when mounted: a later change of `initialContentHTML` isn't seen. ForumContent
  // therefore uses the content as its key, which mounts a new view for new content.
  const [blocks, setBlocks] = useState(() => readBlocks(initialContentHTML));
  useImperativeHandle(editorRef, () => ({
    setContentHTML: (markup) => setBlocks(readBlocks(markup)),
    insertImage: () => undefined,
    insertLink: () => undefined,
    insertHTML: () => undefined,
    toggle: () => undefined,
    // Gives back a function although nothing is heard, so that a caller can use it as the cleanup
    // of an effect.
    hearFormats: () => () => undefined,
  }));
  // What `editorStyle` names wins, even when it is undefined, so a colour that isn't known has to
  // be left out altogether.
  const { backgroundColor, color } = { ...usual, ...editorStyle };
  return (
    <View
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
      style={[styles.read, { backgroundColor }, containerStyle]}
    >
      <RichTextBlocks blocks={blocks} color={color} />
    </View>
  );
}

/**
 * A plain Omit on a union keeps just the fields that its members share. Taking the members one by
 * one keeps `address` and `style` for an image, and `text` and `address` for a link.
 */
type Wish = EditorOrder extends infer Order ? (Order extends EditorOrder ? Omit<Order, 'id'> : never) : never;

function ForumField(props: ForumEditorProps) {
  const { editorRef, initialContentHTML = '', onChange, initialFocus = false, editorStyle, containerStyle } = props;
  const { initialHeight = 120, onHeightChange, onCursor } = props;
  const { data: Editor, failed, reload } = useLoad('rich text', async () => ({ Editor: await loadRichTextEditor() }));
  const [orders, setOrders] = useState<EditorOrder[]>([]);
  const last = useRef(0);
  /** What is written by now: the editor of a phone can be started anew, and has forgotten it. */
  const text = useRef(initialContentHTML);
  // Counts how often the editor has reported ready; from the second time on it needs its text
  // back.
  const starts = useRef(0);
  const formats = useRef<{ now: TextFormat[]; listeners: Set<(formats: TextFormat[]) => void> }>({
    now: [],
    listeners: new Set(),
  });

  // Puts a wish at the end of the queue under the next number: the first gets 1, the second 2.
  // Building on `before` keeps both when two come before the next render. The queue belongs to
  // this component, so orders given while the editor still loads wait in it.
  const order = (wish: Wish) => {
    last.current += 1;
    const added = { ...wish, id: last.current } as EditorOrder;
    setOrders((before) => [...before, added]);
  };
  useImperativeHandle<ForumEditorHandle, ForumEditorHandle>(editorRef, () => ({
    insertImage: (address, style) => order({ do: 'image', address, style }),
    insertLink: (words, address) => order({ do: 'link', text: words, address }),
    insertHTML: (markup) => order({ do: 'html', markup }),
    setContentHTML: (markup) => order({ do: 'content', markup }),
    toggle: (format) => order({ do: 'format', format }),
    hearFormats: (listener) => {
      const { now, listeners } = formats.current;
      // Told at once what is active, so a listener that comes late doesn't wait for the next
      // change.
      listener(now);
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  }));

  if (!Editor) {
    return (
      <View style={[{ minHeight: initialHeight }, styles.waiting, containerStyle]}>
        {failed ? <LoadFailed theme="dark" onRetry={reload} /> : <ActivityIndicator color={Colors.white} />}
      </View>
    );
  }
  return (
    <View style={containerStyle}>
      <Editor.Editor
        {...{ ...usual, ...editorStyle }}
        initial={initialContentHTML}
        orders={orders}
        label={t('community.your_text')}
        names={{ picture: t('community.picture'), video: t('community.video') }}
        placeholder={t('community.start_typing')}
        minHeight={initialHeight}
        autoFocus={initialFocus}
        frames={settings.VIDEO_EMBED_URL}
        pictures={settings.FILE_URLS}
        onReady={() => {
          // The first start already has its text from `initial`. At the second, `starts` is 2 and
          // the text last heard goes in as a content order.
          starts.current += 1;
          if (starts.current > 1) order({ do: 'content', markup: text.current });
        }}
        onDone={(id) => setOrders((before) => before.filter((one) => one.id !== id))}
        onChange={(html) => {
          // Kept before the parent hears of it, so a restart has the newest text even without an
          // `onChange`.
          text.current = html;
          onChange?.(html);
        }}
        onFormats={(now) => {
          // Stored as well as told, because `hearFormats` starts each new listener with it.
          formats.current.now = now;
          for (const listener of formats.current.listeners) listener(now);
        }}
        onHeight={(height) => onHeightChange?.(height)}
        onCursor={(place) => onCursor?.(place)}
      />
    </View>
  );
}

/** The formatted texts of the forum: to read when it is `disabled`, else to write. */
export const ForumEditor = (props: ForumEditorProps) =>
  props.disabled ? <ForumText {...props} /> : <ForumField {...props} />;

const styles = StyleSheet.create({
  /** Letters can carry accents as high as the screen: what others say isn't covered. The frame around a link has its room. */
  read: { margin: -4, padding: 4, overflow: 'hidden' },
  waiting: { alignItems: 'center', justifyContent: 'center' },
});
