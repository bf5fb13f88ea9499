import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { RenderMessage } from '../messages/RenderMessage';
import { renderSpacingDate } from '../messages/renderSpacingDate';
import type { MessageProps } from '../messages/types';
import { KeyButton } from '../shared/KeyButton';
import { News } from './News';

export interface MessageListHandle {
  toNewest(): void;
  /** Nothing stands for the oldest one. */
  scrollTo(id?: number | string): void;
}

interface MessageListProps {
  /** The newest first. */
  messages: ChatListMessage[];
  /** What each message is given. */
  shared: Omit<MessageProps, 'currentMessage' | 'previousMessage'>;
  /** Above the oldest message. */
  head: React.ReactElement | null;
  onOldest: () => void;
  /** Goes to where messages are written. */
  onWrite: () => void;
  ref?: Ref<MessageListHandle>;
}

/** So far from the newest message, the way back is offered. */
const far = 300;
/** A row that isn't drawn yet has no place: the list goes nearer, and looks again, as long as that brings it on. */
const search = { pause: 60, patience: 10 };

/** Messages from the bottom up. Old ones are drawn when somebody comes near. */
export function MessageList({ messages, shared, head, onOldest, onWrite, ref }: MessageListProps) {
  const list = useRef<FlatList<ChatListMessage>>(null);
  const [isFar, setFar] = useState(false);
  const wanted = useRef<{ id?: number | string; reached: number; vain: number; timer?: ReturnType<typeof setTimeout> }>(
    { reached: 0, vain: 0 },
  );
  const latest = useRef(messages);
  useEffect(() => {
    latest.current = messages;
  });
  useEffect(() => () => clearTimeout(wanted.current.timer), []);

  const go = () => {
    const { id } = wanted.current;
    const index = latest.current.findIndex(({ _id }) => String(_id) === String(id));
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
  };
  useImperativeHandle(ref, () => ({
    toNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    scrollTo: (id) => {
      clearTimeout(wanted.current.timer);
      wanted.current = { id, reached: 0, vain: 0 };
      if (id === undefined) list.current?.scrollToEnd({ animated: true });
      else go();
    },
  }));

  return (
    <View style={styles.frame}>
      <News messages={messages.filter(({ progress }) => !progress)} userID={shared.userID} />
      {/* Below lie the buttons of all messages. */}
      <KeyButton label={t('chat_support.write')} onPress={onWrite}>
        <Text value="chat_support.write" style={styles.write} />
      </KeyButton>
      <FlatList
        ref={list}
        inverted
        data={messages}
        keyExtractor={({ _id }) => String(_id)}
        renderItem={({ item, index }) => {
          const before = messages[index + 1];
          return (
            // One piece: a list that stands on its head turns the order inside a row round, too.
            <View>
              {renderSpacingDate(item, before)}
              <RenderMessage {...shared} currentMessage={item} previousMessage={before} />
            </View>
          );
        }}
        ListFooterComponent={head}
        initialNumToRender={15}
        maxToRenderPerBatch={15}
        windowSize={9}
        onEndReached={onOldest}
        onEndReachedThreshold={0.5}
        onScrollToIndexFailed={({ highestMeasuredFrameIndex: reached }) => {
          const { current } = wanted;
          current.vain = reached > current.reached ? 0 : current.vain + 1;
          current.reached = reached;
          if (current.vain > search.patience) return;
          list.current?.scrollToIndex({ index: reached, animated: false });
          current.timer = setTimeout(go, search.pause);
        }}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > far)}
        scrollEventThrottle={100}
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 100 }}
        keyboardShouldPersistTaps="never"
        contentContainerStyle={styles.content}
      />
      {isFar && (
        <Pressable
          role="button"
          aria-label={t('chat_support.to_newest')}
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
          style={({ pressed }) => [styles.down, pressed && styles.pressed]}
        >
          <Images.icArrowDown2 width={16} height={16} fill={Colors.black} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { paddingVertical: 10 },
  write: { color: Colors.white },
  down: {
    position: 'absolute',
    right: 16,
    bottom: 14,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.7 },
});
