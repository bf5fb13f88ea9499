import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { ChatServices, reactorsIn, reactorsKey } from '../../../api';
import { BottomSheetModal } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import type { RootState } from '../../../store';
import { ChatStyle } from '../shared/styles';
import { RenderTabEmoji } from './RenderTabEmoji';

interface ReactorSheetProps {
  /** Of the message. */
  id: number | string;
  emojiSelect: string;
  onClosed: () => void;
}

/** Who has reacted to a message: what was known last at once, and what is known now as soon as it is there. */
export function ReactorSheet({ id, emojiSelect, onClosed }: ReactorSheetProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const known = useSelector(({ chatSupport }: RootState) => chatSupport[reactorsKey(id)]);
  useEffect(() => {
    sheet.current?.open();
    ChatServices.getReactors(id).catch(() => undefined);
  }, [id]);
  return (
    <BottomSheetModal
      ref={sheet}
      theme="dark"
      label="chat_support.emoji"
      scrollable={false}
      contentStyle={ChatStyle.sheet}
      onCLose={onClosed}
    >
      <RenderTabEmoji emojis={reactorsIn(known)} emojiSelect={emojiSelect} />
    </BottomSheetModal>
  );
}
