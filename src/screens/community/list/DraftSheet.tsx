/*
 * Offers to edit or remove a draft, in a sheet that the parent opens through a ref. Both rows hand
 * their action to `choose`, and the sheet tells `onHidden` when it has closed; the two belong
 * together. Editing passes the whole thread to the form, removing only its id.
 */
import Pencil from 'lucide-react-native/icons/pencil-line';
import Trash from 'lucide-react-native/icons/trash-2';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { ForumTopic } from '../../../api';
import { BottomSheetModal, ChatItemMenu, useSheetChoice } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { chatSheet } from '../../../components/sheets/chatItemMenu';
import { navigate } from '../../../navigation/navigationRef';
import { useDeleteThread } from '../parts/useDeleteThread';

/**
 * Only opening is left to the parent; closing belongs to the sheet and its rows.
 */
export interface DraftSheetHandle {
  open(): void;
}

/** What can be done with a draft. */
export function DraftSheet({ ref, thread }: { ref: Ref<DraftSheetHandle>; thread: ForumTopic }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { choose, onHidden } = useSheetChoice(sheet);
  const askToDelete = useDeleteThread();
  // Without a list of dependencies the handle is renewed after each render. Before the sheet is
  // mounted, `open` does nothing.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));
  return (
    <BottomSheetModal ref={sheet} theme="dark" label={thread.title} contentStyle={chatSheet} onCLose={onHidden}>
      <ChatItemMenu
        icon={<Pencil size={20} color="#D2D2D2" />}
        title="community.edit_thread"
        onPress={() => choose(() => navigate('COMMUNITY_CREATE_THREAD', { thread }))}
      />
      <ChatItemMenu
        icon={<Trash size={20} color="#D2D2D2" />}
        title="community.remove_thread"
        onPress={() => choose(() => void askToDelete(thread.id))}
      />
    </BottomSheetModal>
  );
}
