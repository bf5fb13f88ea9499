import type { RefObject } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ToastMessage, ToastStyle } from '../../components';
import type { ViewCaptureHandle } from '../../platform/viewCapture';
import { WindowLayer } from '../../platform/windowLayer';
import { deleteToast, type RootState, store, type ToastItem } from '../../store';
import { ToastErrorReport } from './ToastErrorReport';

const remove = (timestamp: number | undefined) => void store.dispatch(deleteToast(timestamp));
const canBeReported = ({ status, no_send_report }: ToastItem) => (!status || status === 'ERROR') && !no_send_report;

/** Shows the toast that the store holds, over everything else: a short message, or an error that can be reported. */
export function Toast({ refViewShoot }: { refViewShoot: RefObject<ViewCaptureHandle | null> }) {
  const [toast] = useSelector((state: RootState) => state.toast.toasts);
  const style = useSelector((state: RootState) => state.toast.style);
  if (!toast) return null;
  if (canBeReported(toast)) {
    return <ToastErrorReport key={toast.timestamp} toast={toast} refViewShoot={refViewShoot} deleteToast={remove} />;
  }
  return (
    <WindowLayer passive>
      <View pointerEvents="none" style={[ToastStyle.container, style]}>
        <ToastMessage key={toast.timestamp} {...toast} deleteToast={remove} />
      </View>
    </WindowLayer>
  );
}
