import Paperclip from 'lucide-react-native/icons/paperclip';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { ActionSheet } from '../../../components';
import type { ActionSheetHandle } from '../../../components/sheets/actionSheet';
import { t } from '../../../i18n';
import { PasteArea } from '../../../platform/pasteArea';
import { Colors, getHeightBottomSpace, useDimensions } from '../../../theme';
import { RenderChatFooter } from '../messages/RenderChatFooter';
import { type Attachment, chooseFile, choosePhoto, takePasted, takePhoto } from './attachments';
import { MentionInput } from './MentionInput';
import { keywordAt, named, type Selection } from './markup';
import { RenderSend } from './RenderSend';
import { RenderSuggestions } from './RenderSuggestions';
import { ReplyBar } from './ReplyBar';

interface ChatComposerProps {
  field: RefObject<TextInput | null>;
  /** With the people who are named. */
  text: string;
  onTextChanged: (text: string) => void;
  placeholder: string;
  files: Attachment[];
  onSetFiles: (file: Attachment) => void;
  onRemove: (name: string) => void;
  /** The message that is being answered, while its bar shows. */
  messageReply?: ChatListMessage;
  onCancelReply: () => void;
  userID?: number | string;
  /** There is nothing to send. */
  disabled: boolean;
  onCreateMessage: () => void;
}

/** The room that the field, the reply bar and the waiting files may take together: in a low window, less than the messages. */
const highest = 250;
const share = 0.4;
const oneLine = 36;
const heights = { reply: 60, files: 100, margin: 16 };
/** The menu above has gone by then. */
const afterMenu = 500;

/** Where messages are written: with the one that they answer, the people whom they name, and the files that go with them. */
export function ChatComposer(props: ChatComposerProps) {
  const { field, text, onTextChanged, placeholder, files, onSetFiles, onRemove, messageReply, userID } = props;
  const sheet = useRef<ActionSheetHandle>(null);
  const [selection, setSelection] = useState<Selection>({ start: 0, end: 0 });
  // Who comes back to a half-written answer wants to read first.
  const [begun] = useState(messageReply);
  useEffect(() => {
    if (!messageReply || messageReply === begun) return;
    const timer = setTimeout(() => field.current?.focus(), afterMenu);
    return () => clearTimeout(timer);
  }, [messageReply, begun, field]);

  const buttons = [
    { title: 'upload_files.take_photo', key: 'TakePhoto', onPress: () => void takePhoto(onSetFiles) },
    { title: 'upload_files.choose_image', key: 'ChoosePhoto', onPress: () => void choosePhoto(onSetFiles) },
    { title: 'upload_files.choose_file', key: 'ChooseFile', onPress: () => void chooseFile(onSetFiles) },
  ];
  const most = Math.min(highest, useDimensions().height * share);
  const taken = heights.margin + (files.length ? heights.files : 0) + (messageReply ? heights.reply : 0);
  return (
    <View style={styles.composer}>
      <RenderSuggestions
        keyword={keywordAt(text, selection)}
        onSuggestionPress={(person) => {
          onTextChanged(named(text, selection, person));
          field.current?.focus();
        }}
      />
      {messageReply && <ReplyBar message={messageReply} userID={userID} onClose={props.onCancelReply} />}
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label={t('chat_support.actions.attach')}
          hitSlop={4}
          onPress={() => sheet.current?.show()}
          style={({ pressed }) => [styles.attach, pressed && styles.pressed]}
        >
          <Paperclip size={20} color={Colors.manatee1} />
        </Pressable>
        <View style={styles.field}>
          <PasteArea
            onPaste={({ error, files: [first] }) => {
              if (!error && first) takePasted(first, onSetFiles);
            }}
          >
            <MentionInput
              ref={field}
              value={text}
              onChange={onTextChanged}
              maxHeight={Math.max(most - taken, oneLine)}
              multiline
              placeholder={placeholder}
              placeholderTextColor="#8A8A8A"
              testID={placeholder}
              aria-label={placeholder}
              keyboardAppearance="dark"
              autoCorrect={false}
              autoComplete="off"
              enablesReturnKeyAutomatically
              underlineColorAndroid="transparent"
              clearButtonMode="always"
              onSelectionChange={({ nativeEvent }) => setSelection(nativeEvent.selection)}
            />
          </PasteArea>
        </View>
        <RenderSend disabled={props.disabled} onCreateMessage={props.onCreateMessage} field={field} />
      </View>
      <RenderChatFooter files={files} onRemove={onRemove} />
      <ActionSheet ref={sheet} theme="dark" buttons={buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  composer: {
    borderTopWidth: 1,
    borderTopColor: '#222428',
    backgroundColor: '#161616',
    paddingBottom: Platform.OS === 'ios' ? Math.max(getHeightBottomSpace() - 20, 0) : getHeightBottomSpace(),
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 12, paddingTop: 10, gap: 10 },
  attach: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  field: { flex: 1, minHeight: 36, borderRadius: 18, overflow: 'hidden', backgroundColor: '#1F2021' },
});
