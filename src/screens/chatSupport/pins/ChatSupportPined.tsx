/*
 * Shows the first pinned message in a bar and opens a sheet with all of them when there are
 * several. The pins are loaded by topic; the parent raises `reloadPin` to have them loaded again,
 * and is told in return which pin is the first. Choosing a pin, in the bar or in the sheet, ends
 * in `onScrollToIndex`.
 */
import List from 'lucide-react-native/icons/list';
import Pin from 'lucide-react-native/icons/pin';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { type ChatPin, useChatPins } from '../../../api';
import { useTimer } from '../../../components/pages/hooks';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { ChatBar } from '../shared/ChatBar';
import { PinContent } from './PinContent';
import { PinSheet } from './PinSheet';

interface ChatSupportPinedProps {
  chatTopicId: number | string;
  /** Something was pinned or unpinned. */
  reloadPin: boolean;
  /**
   * Called with false once a wanted reload is through.
   */
  setReloadPin: (wanted: boolean) => void;
  /**
   * Gets the id of the first pin, or undefined when the loaded list is empty.
   */
  setPinedId: (id?: number | string) => void;
  onScrollToIndex: (message: { _id: number | string }) => void;
}

/** Until they have come. */
const none: ChatPin[] = [];
/** The sheet has gone by then. */
const afterSheet = 800;

/** What support has pinned, above the conversation. */
export function ChatSupportPined(props: ChatSupportPinedProps) {
  const { chatTopicId, reloadPin, setReloadPin, setPinedId, onScrollToIndex } = props;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const timer = useTimer();

  // The default is one shared array, so it keeps its identity between renders and can be
  // recognised below.
  const { data: pins = none, reload } = useChatPins(chatTopicId);
  const again = useEffectEvent(async () => {
    // The flag is lowered only after the reload, so the parent sees it raised for as long as the
    // pins are on their way.
    await reload();
    setReloadPin(false);
  });
  useEffect(() => {
    if (reloadPin) void again();
  }, [reloadPin]);
  const tell = useEffectEvent(setPinedId);
  useEffect(() => {
    // Compared by identity: an empty list that was loaded is another array than `none` and does
    // clear the parent's id, while nothing is told during loading.
    if (pins !== none) tell(pins[0]?.pin_id);
  }, [pins]);

  const [first] = pins;
  // Stands below all hooks, which have to run in the same order with and without pins.
  if (!first) return null;
  return (
    <>
      <ChatBar
        title="chat_support.pin_message.title"
        onPress={() => onScrollToIndex({ _id: first.pin_id })}
        right={
          <Pressable
            role="button"
            aria-label={t('chat_support.pin_message.count', { num: pins.length })}
            disabled={pins.length === 1}
            onPress={() => sheet.current?.open()}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            {pins.length > 1 ? <List size={22} color={Colors.white} /> : <Pin size={22} color="#7E8494" />}
          </Pressable>
        }
      >
        <PinContent content={first.pin_content} numberOfLines={1} />
      </ChatBar>
      <PinSheet
        ref={sheet}
        pins={pins}
        onChoose={(pin) => {
          // The jump waits 800 ms after the closing, so the list doesn't move behind a sheet that
          // is still leaving.
          sheet.current?.close();
          timer.start(() => onScrollToIndex({ _id: pin.pin_id }), afterSheet);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
