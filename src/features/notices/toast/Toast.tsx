/*
 * Picks one toast from the store and decides how it is drawn. One that can be reported becomes a
 * dialog that takes touches; any other lies in a passive layer that lets them through, above the
 * keyboard and the buttons. Both get `remove`, which deletes by timestamp.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ToastMessage, useIsOpen } from '../../../components';
import { keyboardHeight } from '../../../platform/keyboard';
import type { ViewCaptureHandle } from '../../../platform/viewCapture';
import { WindowLayer } from '../../../platform/windowLayer';
import { deleteToast, type RootState, store, type ToastItem } from '../../../store';
import { AboveButtons } from './AboveButtons';
import { ToastErrorReport } from './ToastErrorReport';

const remove = (timestamp: number | undefined) => void store.dispatch(deleteToast(timestamp));
/**
 * A toast without a status counts as an error here.
 */
const canBeReported = ({ status, no_send_report }: ToastItem) => (!status || status === 'ERROR') && !no_send_report;

/**
 * Shows the toast that the store holds, over everything else: a short message, or an error that can be reported. While
 * the application is locked, its owner's toasts wait for them.
 */
export function Toast({ refViewShoot }: { refViewShoot: RefObject<ViewCaptureHandle | null> }) {
  const isOpen = useIsOpen();
  const toast = useSelector((state: RootState) => state.toast.toasts.find(({ isPublic }) => isOpen || isPublic));
  const style = useSelector((state: RootState) => state.toast.style);
  if (!toast) return null;
  if (canBeReported(toast)) {
    return <ToastErrorReport key={toast.timestamp} toast={toast} refViewShoot={refViewShoot} deleteToast={remove} />;
  }
  // The timestamp as key mounts `AboveButtons` anew for each message, which it needs because it
  // measures the buttons only after mounting.
  return (
    <WindowLayer passive>
      <View pointerEvents="none" style={{ flex: 1, marginBottom: keyboardHeight() }}>
        <AboveButtons key={toast.timestamp} style={style}>
          <ToastMessage {...toast} deleteToast={remove} />
        </AboveButtons>
      </View>
    </WindowLayer>
  );
}
