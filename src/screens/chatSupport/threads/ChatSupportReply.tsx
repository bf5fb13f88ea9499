/*
 * Shows a message, the number of its replies and the replies themselves above a toolbar for
 * writing another. `useThread` supplies the messages, the draft and the actions on them; the
 * components here only draw these and pass presses back. The key is made from the route's params,
 * so a different target mounts a new thread with fresh state, while the same params keep the one
 * that is open.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator, HorizontalHeader, LoadFailed, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Colors, getHeightBottomSpace } from '../../../theme';
import { ItemChatThread } from './ItemChatThread';
import { RenderToolbarWrapper } from './RenderToolbarWrapper';
import { type ThreadTarget, useThread } from './useThread';

/** A message with what was answered to it. An open one can be asked to show another. */
export const ChatSupportReply = ({ route: { params } }: ScreenProps<{ params?: ThreadTarget } | undefined>) => (
  <Thread key={JSON.stringify(params)} target={params?.params ?? {}} />
);

function Thread({ target }: { target: ThreadTarget }) {
  // Is empty while the failure notice stands in place of the list; the `?.` below then makes
  // scrolling do nothing.
  const column = useRef<ScrollView>(null);
  // The hook knows when the list should move to its end but not the view that scrolls, so it is
  // handed a function for that.
  const thread = useThread(target, () => column.current?.scrollToEnd({ animated: true }));
  const { parent, name, rows, draft } = thread;
  // Counts the replies without the message above them. The ending is chosen here: 1 gives "y" and
  // 2 gives "ies", while at 0 the whole line is left out. Only replies get `onRetry` and
  // `onDiscard`; the parent is drawn without them.
  const count = rows.length;
  return (
    <Wrapper
      theme="dark"
      bgImage={null}
      scrollEnabled={false}
      footer={
        <RenderToolbarWrapper
          disabled={draft.isBlank}
          onInputTextChanged={draft.setText}
          onCreateMessage={draft.send}
          text={draft.text}
          onSetFiles={draft.addFile}
          files={draft.files}
          onRemoveFile={draft.removeFile}
          autoFocus={target.autoFocus === true}
        />
      }
    >
      <HorizontalHeader title="chat_support.thread.title" subTitle={name && `# ${name}`} />
      {thread.failed ? (
        <LoadFailed theme="dark" onRetry={thread.retry} />
      ) : (
        <ScrollView
          ref={column}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.column}
        >
          {thread.isLoading && <ActivityIndicator color={Colors.white} />}
          {parent && <ItemChatThread message={parent} />}
          {count > 0 && (
            <View style={styles.count}>
              <Text
                originalValue={t('chat_support.thread.more_reply', { num: count, s: count > 1 ? 'ies' : 'y' })}
                style={styles.countText}
              />
              <View style={styles.rule} />
            </View>
          )}
          {rows.map((message) => (
            <ItemChatThread
              key={message._id}
              message={message}
              onRetry={() => thread.resend(message._id)}
              onDiscard={() => thread.discard(message._id)}
            />
          ))}
        </ScrollView>
      )}
    </Wrapper>
  );
}

/**
 * The bottom padding keeps the last reply clear of the space at the screen's lower edge, and
 * `rule` fills what the count leaves of its line.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: 20, paddingBottom: getHeightBottomSpace() },
  count: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  countText: { fontSize: 12, color: '#A3A7B5' },
  rule: { flex: 1, height: 1, marginLeft: 10, backgroundColor: '#2E3136' },
});
