import Copy from 'lucide-react-native/icons/copy';
import Pin from 'lucide-react-native/icons/pin';
import Reply from 'lucide-react-native/icons/reply';
import Trash from 'lucide-react-native/icons/trash-2';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ChatListMessage, ChatMessageType, ChatServices } from '../../../api';
import { askAboveSheet, BottomSheetModal, ChatItemMenu, useSheetChoice } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { EmojiSheet } from '../../../features';
import { clipboard } from '../../../platform/clipboard';
import { useProfile } from '../../../store';
import { Colors } from '../../../theme';
import type { Conversation } from '../conversation/Conversation';
import { defaultEmoji, iconAdd } from '../reactions/emojis';
import { GroupEmoji } from '../reactions/GroupEmoji';
import { ChatStyle } from '../shared/styles';

export interface MenuHandle {
  open(message: ChatListMessage): void;
  /** A chip was pressed: an emoji, or the one that opens all of them. */
  react(code: string, message: ChatListMessage): void;
}

interface MessageMenuProps {
  conversation: Conversation;
  pinedId?: number | string;
  onReply: (message: ChatListMessage) => void;
  /** Something was pinned or unpinned. */
  onPinned: () => void;
  ref?: Ref<MenuHandle>;
}

const pale = '#cfd1d2';

/** What can be done with a message, and all emojis to react with. */
export function MessageMenu({ conversation, pinedId, onReply, onPinned, ref }: MessageMenuProps) {
  const menu = useRef<BottomSheetModalHandle>(null);
  const picker = useRef<BottomSheetModalHandle>(null);
  const [message, setMessage] = useState<ChatListMessage>();
  const [target, setTarget] = useState<ChatListMessage>();
  const { choose, onHidden } = useSheetChoice(menu);
  const permission = useProfile()?.UserChatPermission;

  const pick = (one: ChatListMessage) => {
    setTarget(one);
    picker.current?.open();
  };
  useImperativeHandle(ref, () => ({
    open: (one) => {
      setMessage(one);
      menu.current?.open();
    },
    react: (code, one) => (code === iconAdd ? pick(one) : void conversation.react(one, code)),
  }));

  const isPined = message !== undefined && String(message._id) === String(pinedId);

  const remove = async (one: ChatListMessage) => {
    const buttons = { yes: 'common.button.delete', no: 'common.button.cancel', isGrave: true };
    if (await askAboveSheet({ des: 'chat_support.confirm_remove', ...buttons })) await conversation.remove(one);
  };
  const pin = async ({ _id }: ChatListMessage) => {
    const isDone = await (isPined ? ChatServices.unpin(_id) : ChatServices.pin(_id)).then(
      () => true,
      () => false,
    );
    if (isDone) onPinned();
  };

  return (
    <>
      <BottomSheetModal
        ref={menu}
        theme="dark"
        label="chat_support.actions.menu"
        contentStyle={[ChatStyle.sheet, ChatStyle.menu]}
        onCLose={onHidden}
      >
        {message && (
          <>
            <GroupEmoji
              react={defaultEmoji}
              currentMessage={message}
              handleReaction={(code) =>
                choose(() => (code === iconAdd ? pick(message) : void conversation.react(message, code)))
              }
              containerStyle={styles.emojis}
              itemStyle={{ wrap: styles.chip, icon: styles.emoji }}
            />
            <ChatItemMenu
              icon={<Reply size={20} color={pale} />}
              title="chat_support.actions.reply"
              onPress={() => choose(() => onReply(message))}
            />
            {(message.message_type ?? 0) === ChatMessageType.MESSAGE && (
              <ChatItemMenu
                icon={<Copy size={20} color={pale} />}
                title="chat_support.actions.copy_text"
                onPress={() => choose(() => void clipboard.setText(message.text ?? '').catch(() => undefined))}
              />
            )}
            {permission?.CanUpdate && (
              <ChatItemMenu
                icon={<Pin size={20} color={pale} />}
                title={`chat_support.actions.${isPined ? 'un_pin' : 'pin'}`}
                onPress={() => choose(() => void pin(message))}
                itemStyle={styles.rule}
              />
            )}
            {permission?.CanDelete && (
              <ChatItemMenu
                icon={<Trash size={20} color={red} />}
                title="chat_support.actions.delete"
                onPress={() => choose(() => void remove(message))}
                titleStyle={{ color: red }}
              />
            )}
          </>
        )}
      </BottomSheetModal>
      <EmojiSheet
        sheet={picker}
        label="chat_support.emoji"
        onPick={(code) => target && void conversation.react(target, code)}
      />
    </>
  );
}

/** The theme's red, light enough for a dark ground. */
const red = '#F0705F';
const styles = StyleSheet.create({
  emojis: {
    maxWidth: '100%',
    marginLeft: 0,
    marginBottom: 0,
    paddingHorizontal: 10,
    paddingBottom: 12,
    flexWrap: 'nowrap',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: '#2B3036',
  },
  chip: { flex: 1, width: 'auto', height: 44, backgroundColor: 'transparent' },
  emoji: { fontSize: 25, lineHeight: 32, color: Colors.white },
  rule: { borderTopWidth: 1, borderTopColor: '#2B3036' },
});
