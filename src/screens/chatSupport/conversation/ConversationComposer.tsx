import { type Ref, type RefObject, useImperativeHandle } from 'react';
import type { TextInput } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { t } from '../../../i18n';
import { ChatComposer } from '../composer/ChatComposer';
import { contentOf } from '../composer/markup';
import { useDraft } from '../composer/useDraft';
import { letterFrom } from '../live/letter';
import { outbox } from '../live/outbox';
import type { Conversation } from './Conversation';

export interface ComposerHandle {
  /** Makes a message the one that is answered. */
  answer(message: ChatListMessage): void;
}

interface ConversationComposerProps {
  conversation: Conversation;
  userID?: number | string;
  onSend: () => void;
  /** Where messages are written. */
  field: RefObject<TextInput | null>;
  ref?: Ref<ComposerHandle>;
}

/** Stands by itself, so that a letter that is typed doesn't draw the conversation anew. */
export function ConversationComposer({ conversation, userID, onSend, field, ref }: ConversationComposerProps) {
  const draft = useDraft(conversation.place, ({ text, files, reply }, writer) => {
    const { id, topic, title, record, messages } = conversation.get();
    const chat = { ...record, id, topic, name: title };
    const letter = letterFrom(writer, { chat, content: contentOf(text), files, reply, after: messages[0]?._id });
    void outbox.send(conversation.place, letter);
    onSend();
  });
  useImperativeHandle(ref, () => ({ answer: draft.answer }));
  return (
    <ChatComposer
      field={field}
      text={draft.text}
      onTextChanged={draft.setText}
      placeholder={t('chat_support.placeholder_input_mess')}
      files={draft.files}
      onSetFiles={draft.addFile}
      onRemove={draft.removeFile}
      messageReply={draft.reply}
      onCancelReply={() => draft.answer(undefined)}
      userID={userID}
      disabled={draft.isBlank}
      onCreateMessage={draft.send}
    />
  );
}
