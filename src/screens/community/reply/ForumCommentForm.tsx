/*
 * Lets somebody write a new reply, answer one or change one, in a sheet over the thread. The outer
 * form owns the open state and the order, while the inner one holds the text and what it is about.
 * Each opening mounts a fresh inner form, which starts from a kept text if there is one. Typing
 * updates the body, a kept copy guards it against an unplanned unmount, and sending hands the
 * outcome back. Success forgets the copy, closes the form and tells the caller whether a reply was
 * changed or created.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  CommunityOrders,
  type ForumReply,
  type ForumTopic,
  HTTP_STATUS_404,
  reloadForumReplies,
  useOrder,
  useRepeatable,
} from '../../../api';
import { Avatar, FilledButton, ModalLayer, Text } from '../../../components';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import { t } from '../../../i18n';
import { tellPlainly } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, useNarrow } from '../../../theme';
import { ForumEditor } from '../editor/ForumEditor';
import { ForumEditorToolbar } from '../editor/ForumEditorToolbar';
import type { ForumEditorHandle } from '../editor/types';
import { useCursorInSight } from '../editor/useCursorInSight';
import { lettersOf } from '../parts/person';
import { bodyOf, isBlank, readContent, renderContent, serializePlainText } from '../richText';
import { keptTexts, replyName } from '../write/keptTexts';
import { useKeeping } from '../write/useKeeping';

export interface ForumCommentFormHandle {
  open(): void;
  close(): void;
}

interface ForumCommentFormProps {
  ref: Ref<ForumCommentFormHandle>;
  thread: ForumTopic;
  /** The reply that is being changed. */
  reply?: ForumReply;
  /** The reply that is being answered. */
  replyTo?: ForumReply;
  handleEditSuccess: (reply: ForumReply) => void;
  handleCreateSuccess: () => void;
  onClose: () => void;
}

interface WritingProps extends Pick<ForumCommentFormProps, 'thread' | 'reply' | 'replyTo'> {
  /** It isn't when somebody has closed it, and it is on its way out. */
  isOpen: boolean;
  /**
   * Owned by the outer form, which needs its busy state to block the backdrop.
   */
  order: ReturnType<typeof useOrder>;
  /** Given the content that went through. */
  onSent: (content: string) => void;
}

/** Where a keyboard makes the window smaller, the text needs what is left. */
const leastHeight = 420;

/** What it is about stays as it was when the form opened, also while it takes its leave. */
function Writing({ isOpen, order, onSent, ...about }: WritingProps) {
  // The props serve only as the first value. When the parent clears reply or replyTo on closing,
  // the heading and the quote don't change during the way out.
  const [{ thread, reply, replyTo }, setAbout] = useState(about);
  const [texts] = useState(keptTexts);
  // Fixed for the life of this form, so the kept text stays under the same name even if replyTo is
  // dropped later.
  const [name] = useState(() => replyName(thread.id, replyTo?.id, reply?.id));
  const [stored] = useState(() => renderContent(reply?.content));
  // A kept text goes before the stored content, so an interrupted change continues where it
  // stopped.
  const [first] = useState(() => texts.read(name)?.body ?? stored);
  const [body, setBody] = useState(first);
  // Set by the toolbar; while it is true, the send button is disabled.
  const [isWaiting, setWaiting] = useState(false);
  const editor = useRef<ForumEditorHandle>(null);
  const sight = useCursorInSight();
  // The sheet takes two thirds of the window but at least 420, capped by maxHeight at the room
  // there is. A height of 900 gives 600; 540 would give 360 and so becomes 420.
  const { height } = useWindowDimensions();
  const isNarrow = useNarrow();
  const { repeatable, settle } = useRepeatable();
  const isBusy = order.busy;
  // Only an open form with a real change is worth keeping. Blank text, or text equal to what is
  // stored, removes the copy, so the next opening doesn't restore something without content.
  const keep = () => {
    if (!isOpen || isBlank(body) || body === stored) texts.forget(name);
    else texts.keep(name, { title: '', body });
  };
  useKeeping(body, keep);
  // Another screen or the lock lies above it, or the session is over: the text waits here for its author.
  const leave = useEffectEvent(keep);
  useEffect(() => () => leave(), []);
  // The next form can open before this one has left.
  useEffect(() => {
    if (!isOpen) texts.forget(name);
  }, [isOpen, texts, name]);
  // An existing reply is updated, anything else is a new comment, and each has its own wording
  // while the order runs.
  const title = reply
    ? isBusy
      ? 'community.saving'
      : 'community.update'
    : isBusy
      ? 'community.posting'
      : 'community.comment';

  const send = () => {
    // Filled when the order is built and read again in the outcome, so that onSent gets exactly
    // the content that was sent, even if the body has changed in between.
    let content = '';
    return order.send(
      async () => {
        content = bodyOf(body, reply?.content).content;
        return repeatable(CommunityOrders.saveReply(reply?.id, { content, topic: thread.id, reply_to: replyTo?.id }));
      },
      (outcome) => {
        // Runs for each outcome, before the branches, so the repeatable order is told of failures
        // as well as success.
        settle(outcome);
        if (outcome.result === 'done') {
          // Forgotten before onSent, which closes the form; from there on nothing of the sent text
          // is left to restore.
          texts.forget(name);
          return onSent(content);
        }
        tellPlainly(outcome.message);
        // What was to be answered has gone: the next try says it to the thread.
        const isAlone = replyTo && outcome.error.status === HTTP_STATUS_404;
        // The new state has no replyTo, so the quote disappears and the heading names the thread.
        // The editor keeps its text, and the next send carries no reply_to.
        if (isAlone) setAbout({ thread });
        // Perhaps it has arrived: then it shows below.
        if (isAlone || outcome.result === 'unknown') void reloadForumReplies();
      },
    );
  };

  // The outer view takes no touches itself, so a press above the sheet can reach the backdrop.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View style={[styles.sheet, { height: Math.max((height * 2) / 3, leastHeight) }]}>
        <OnDark value>
          <View style={[styles.head, isNarrow && styles.narrowHead]}>
            <View style={styles.about}>
              <Text value={replyTo ? 'community.replying_to' : 'community.commenting_on'} style={styles.caption} />
              <Text role="heading" numberOfLines={1} style={styles.subject}>
                {replyTo ? (
                  <>
                    <Text originalValue={replyTo.user_name} style={[styles.subject, styles.person]} />
                    {t('community.comment_of')}
                  </>
                ) : (
                  thread.title
                )}
              </Text>
            </View>
            <FilledButton
              title={title}
              colors={['#003EFF', '#0066E0']}
              disabled={isBusy || isWaiting || isBlank(body)}
              onPress={() => void send()}
              style={!isNarrow && styles.button}
            />
          </View>
          <ScrollView {...sight.page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {replyTo && (
              <View style={styles.quote}>
                <Avatar
                  img={replyTo.user_avatar}
                  name={lettersOf(replyTo.user_name)}
                  userID={replyTo.user_id ?? 0}
                  size={30}
                />
                <View style={styles.quoted}>
                  <Text originalValue={replyTo.user_name} numberOfLines={1} style={[styles.name, styles.person]} />
                  <Text numberOfLines={1} style={styles.text}>
                    {serializePlainText(readContent(replyTo.content))}
                  </Text>
                </View>
              </View>
            )}
            <View {...sight.place}>
              <ForumEditor
                editorRef={editor}
                initialFocus
                initialContentHTML={first}
                onChange={setBody}
                onCursor={sight.onCursor}
              />
            </View>
          </ScrollView>
          <ForumEditorToolbar editorRef={editor} onWait={setWaiting} />
        </OnDark>
      </View>
    </View>
  );
}

/** Where a reply is written. What isn't sent goes when somebody closes it, which nobody can while it is being sent. */
export function ForumCommentForm(props: ForumCommentFormProps) {
  const { ref, thread, reply, replyTo, handleEditSuccess, handleCreateSuccess, onClose } = props;
  const [isOpen, setOpen] = useState(false);
  // Used as the key of the inner form. Raising it from 1 to 2 discards the old body, name and
  // subject and starts again from the current props.
  const [turn, setTurn] = useState(0);
  const order = useOrder();
  const close = () => {
    setOpen(false);
    onClose();
  };
  // There is no dependency list, so the handle is renewed after each render and its close calls
  // the current onClose.
  useImperativeHandle(ref, () => ({
    open: () => {
      // Both updates land in the same render, so the form never opens with the state of the
      // previous turn.
      setTurn((before) => before + 1);
      setOpen(true);
    },
    close,
  }));
  return (
    <ModalLayer
      visible={isOpen}
      label={reply ? 'community.edit_comment' : 'community.write_comment'}
      backdropOpacity={1}
      onBackdropPress={order.busy ? undefined : close}
    >
      <Writing
        key={turn}
        isOpen={isOpen}
        thread={thread}
        reply={reply}
        replyTo={replyTo}
        order={order}
        onSent={(content) => {
          // Closing comes before the success handlers. The reply used below is the one from this
          // render, so it is still there even if onClose clears it in the parent.
          close();
          // A change hands back the old reply with its new content, which the caller can put in
          // place directly. A new comment is only announced, without its content.
          if (reply) handleEditSuccess({ ...reply, content });
          else handleCreateSuccess();
        }}
      />
    </ModalLayer>
  );
}

/**
 * The sheet stands at the lower edge and hides its overflow, so that the content doesn't cover the
 * rounded corners.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '100%',
    paddingBottom: getHeightBottomSpace(),
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: '#161616',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: '#26282E',
  },
  narrowHead: { flexDirection: 'column', alignItems: 'stretch', gap: 8, paddingVertical: 10 },
  about: { flexGrow: 1, flexShrink: 1 },
  caption: {
    marginBottom: 3,
    fontFamily: fontFamily.primary.medium,
    fontSize: 10,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#8F96A6',
  },
  subject: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: Colors.white },
  person: { textTransform: 'capitalize' },
  button: { width: 118, minHeight: 44 },
  content: { padding: 16 },
  quote: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 16,
    padding: 12,
    borderRadius: 10,
    backgroundColor: '#22242A',
  },
  quoted: { flex: 1 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 18, color: Colors.white },
  text: { fontSize: 13, lineHeight: 18, color: '#A9AFBD' },
});
