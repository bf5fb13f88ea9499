/*
 * Lays out the place where a reply is written: the growing text field, the accessory bar beside it
 * and the chosen files below. It keeps no text or files of its own; changes go up through the
 * callbacks and come back as props. The bar and a paste both hand over files through `onSetFiles`.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { t } from '../../../i18n';
import { PasteArea } from '../../../platform/pasteArea';
import { getHeightBottomSpace } from '../../../theme';
import { type Attachment, takePasted } from '../composer/attachments';
import { MentionInput } from '../composer/MentionInput';
import { sendMessageWrap } from '../composer/RenderSend';
import { RenderChatFooter } from '../messages/RenderChatFooter';
import { ChatSupportAccessoryBar } from './ChatSupportAccessoryBar';

interface RenderToolbarWrapperProps {
  /**
   * Goes to the accessory bar alone, so typing stays possible while it is set.
   */
  disabled: boolean;
  onInputTextChanged: (text: string) => void;
  onCreateMessage: () => void;
  text: string;
  onSetFiles: (file: Attachment) => void;
  files: Attachment[];
  onRemoveFile: (name: string) => void;
  autoFocus?: boolean;
}

/** Where a reply is written. */
export function RenderToolbarWrapper(props: RenderToolbarWrapperProps) {
  const field = useRef<TextInput>(null);
  // Serves as the accessibility label too, so the field keeps its name once typed text has
  // replaced the placeholder.
  const placeholder = t('chat_support.thread.placeholder_text_reply_detail');
  return (
    <View style={[sendMessageWrap, styles.bar]}>
      <View style={styles.row}>
        <View style={styles.field}>
          <PasteArea
            onPaste={({ error, files: [first] }) => {
              // Only the first pasted file is taken. An empty paste leaves `first` undefined and
              // is passed over, like one with an error.
              if (!error && first) takePasted(first, props.onSetFiles);
            }}
          >
            <MentionInput
              ref={field}
              value={props.text}
              onChange={props.onInputTextChanged}
              maxHeight={130}
              multiline
              autoFocus={props.autoFocus}
              autoCorrect={false}
              placeholder={placeholder}
              aria-label={placeholder}
              placeholderTextColor="#8A8A8A"
              keyboardAppearance="dark"
            />
          </PasteArea>
        </View>
        <ChatSupportAccessoryBar
          onSetFiles={props.onSetFiles}
          disabled={props.disabled}
          onCreateMessage={props.onCreateMessage}
          field={field}
        />
      </View>
      <RenderChatFooter files={props.files} onRemove={props.onRemoveFile} />
    </View>
  );
}

/**
 * `flex-end` keeps the bar at the lower edge while the field grows from 36 towards the input's
 * limit of 130.
 */
const styles = StyleSheet.create({
  bar: { paddingBottom: getHeightBottomSpace() },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  field: { flex: 1, minHeight: 36, borderRadius: 18, overflow: 'hidden', backgroundColor: '#26282E' },
});
