/*
 * Lays out the page on which a thread is written and connects its parts. Title, category and body
 * live in `useThreadForm`, and each field reports only its own part through `form.change`. The
 * editor and its toolbar share one ref, and the category picker is opened through another. The
 * button at the top updates a published thread at once, but asks before it publishes anything
 * else.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { type ForumTopic, isSettled, useForumCategories } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, askAlert, ownFocus, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';
import { ForumEditor } from '../editor/ForumEditor';
import { ForumEditorToolbar } from '../editor/ForumEditorToolbar';
import type { ForumEditorHandle } from '../editor/types';
import { useCursorInSight } from '../editor/useCursorInSight';
import { ForumCategoryPicker, type ForumCategoryPickerHandle } from './ForumCategoryPicker';
import { isWorthKeeping } from './saving';
import { useThreadForm } from './useThreadForm';

interface ForumTopicFormParams {
  /** A draft to go on with, or a published thread to change. */
  thread?: ForumTopic;
}

/**
 * Holds for the field and for the cut in `onChangeText`, so the count beside the title doesn't
 * fall below zero: `Hello` leaves 250. A line break becomes a space, one character for another,
 * which keeps the title a single line of text though it wraps on the screen.
 */
const longestTitle = 255;

/** Where a thread is written: a new one, a draft or a published one. */
export function ForumTopicForm({ navigation, route }: ScreenProps<ForumTopicFormParams | undefined>) {
  // Missing for a new thread, and the route may come without any params. It also decides the
  // heading and the word on the button.
  const thread = route.params?.thread;
  const form = useThreadForm(navigation, thread);
  const { title, category, body } = form.text;
  // Keeps the body of the first render for good. The editor reports each change through
  // `onChange`, and passing `body` back as its initial content would hand it a new value with
  // every change.
  const [first] = useState(body);
  // Set by the toolbar through `onWait`; as long as it is true the thread can't be posted.
  const [isWaiting, setWaiting] = useState(false);
  // Feeds the picker only. The chosen category is part of the form, so it is shown whether or not
  // this list has loaded.
  const categories = useForumCategories();
  // Given to both the editor and the toolbar, so that the buttons work on the text being written
  // here.
  const editor = useRef<ForumEditorHandle>(null);
  const picker = useRef<ForumCategoryPickerHandle>(null);
  // One call serves three places: `page` goes on the scroll view, `place` on the view around the
  // editor, and `onCursor` to the editor. They belong together, so moving the editor means moving
  // `place` with it.
  const sight = useCursorInSight();
  // All of it has to hold: text worth keeping, a chosen category, no request under way and no wait
  // in the toolbar. The same value disables the button and sets its colour.
  const isReady = isWorthKeeping(form.text) && category !== undefined && !form.busy && !isWaiting;

  const post = async () => {
    // A published thread is already public, so its change goes out without the question below.
    if (form.isPublished) return form.update();
    // The answer is the position of the pressed button in this list: 0 is cancel and 1 is post.
    // Changing their order means changing the two comparisons below.
    const answer = await askAlert({
      title: '',
      des: t('community.public_topic_confirm', { title: title.trim() }),
      buttons: [{ text: 'common.button.cancel', style: 'cancel' }, { text: 'community.post' }],
    });
    // Cancel leaves the page as well, not just the question.
    if (answer === 0) navigation.goBack();
    // Publishes on 1 alone. With any other answer nothing is sent.
    return answer === 1 ? form.publish() : undefined;
  };

  // The wrapper doesn't scroll, because the form has a scroll view of its own between the head and
  // the toolbar. That keeps both in place while a long text moves.
  return (
    <Wrapper theme="dark" mode="modal" bgImage={null} scrollEnabled={false}>
      <View style={styles.head}>
        <Pressable
          role="button"
          aria-label={t('common.button.close')}
          onPress={() => navigation.goBack()}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Images.icClose width={15} height={15} fill={Colors.white} />
        </Pressable>
        <Text
          role="heading"
          level={1}
          value={thread ? 'community.update_thread' : 'community.create_thread'}
          numberOfLines={1}
          style={[styles.heading, !thread && styles.heard]}
        />
        <Pressable
          role="button"
          aria-busy={form.busy}
          disabled={!isReady}
          onPress={() => void post()}
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
        >
          {form.busy ? (
            <ActivityIndicator color={Colors.white} />
          ) : (
            <Text
              value={thread ? 'community.save' : 'community.post'}
              style={[styles.actionText, isReady && styles.ready]}
            />
          )}
        </Pressable>
      </View>
      <ScrollView
        {...sight.page}
        // A touch elsewhere on the page sends the keyboard away: here it moves the cursor.
        onTouchStart={(event) => event.stopPropagation()}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.titleRow}>
          <View style={styles.titleField}>
            {/* As high as the title: a browser doesn't let a field grow by itself. */}
            <Text aria-hidden style={[styles.title, styles.measure]}>{`${title || ' '}\u200B`}</Text>
            <TextInput
              autoFocus
              multiline
              value={title}
              onChangeText={(next) => form.change({ title: next.replaceAll('\n', ' ').slice(0, longestTitle) })}
              maxLength={longestTitle}
              aria-label={t('community.create_title')}
              placeholder={t('community.create_title')}
              placeholderTextColor="#8F96A6"
              keyboardAppearance="dark"
              scrollEnabled={false}
              style={[styles.title, styles.input]}
            />
          </View>
          <Text originalValue={longestTitle - title.length} style={styles.left} />
        </View>
        <Pressable
          role="button"
          onPress={() => picker.current?.open()}
          style={({ pressed }) => [styles.category, pressed && styles.pressed]}
        >
          {category ? (
            <View style={styles.chip}>
              <Text originalValue={category.name} numberOfLines={1} style={styles.chipText} />
            </View>
          ) : (
            <Text value="community.select_topic" style={styles.choose} />
          )}
          <ChevronDown size={18} color="#A9AFBD" />
        </Pressable>
        <View {...sight.place}>
          <ForumEditor
            editorRef={editor}
            initialContentHTML={first}
            onChange={(next) => form.change({ body: next })}
            onCursor={sight.onCursor}
            initialHeight={220}
          />
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <ForumEditorToolbar editorRef={editor} onWait={setWaiting} />
      </View>
      <ForumCategoryPicker
        ref={picker}
        categories={categories.sections}
        isLoading={!isSettled(categories)}
        onRetry={() => void categories.reload()}
        onSelect={(chosen) => form.change({ category: chosen })}
      />
    </Wrapper>
  );
}

/**
 * The height of the title comes from the unseen text with `measure`, over which `input` lies with
 * `absoluteFill`. Both take their font from `title`, and they have to keep the same size and line
 * height, or the text would wrap differently from what was measured. An empty title is measured
 * with a space, so one line of 29 remains to be touched.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: '#26282E',
  },
  heading: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 16, color: Colors.white },
  /** Nobody sees it: the page says by itself what it is for. */
  heard: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
  close: { width: 44, height: 44, marginLeft: -14, alignItems: 'center', justifyContent: 'center' },
  action: { minWidth: 54, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  actionText: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, color: '#7D8290' },
  ready: { color: Colors.malibu },
  pressed: { opacity: 0.6 },
  content: { padding: 20 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titleField: { flex: 1 },
  measure: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, ...ownFocus, padding: 0, overflow: 'hidden', textAlignVertical: 'top' },
  title: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 22,
    lineHeight: 29,
    color: Colors.white,
  },
  left: { marginTop: 7, fontSize: 12, color: '#8F96A6' },
  category: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 12,
    marginBottom: 12,
  },
  choose: { fontSize: 15, color: '#C9CEDA' },
  chip: { flexShrink: 1, paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14, backgroundColor: '#2A3355' },
  chipText: { fontFamily: fontFamily.primary.medium, fontSize: 13, color: '#C6D6FF' },
  bar: { paddingBottom: getHeightBottomSpace(), backgroundColor: '#161616' },
});
