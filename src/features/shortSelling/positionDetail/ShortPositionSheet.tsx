import {
  type ComponentProps,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { type CaptchaHandle, reloadShorts, useOrder, useShortMovement, useShortOrder } from '../../../api';
import { ActivityIndicator, BottomSheetModal, GoogleCaptcha, LoadFailed } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { isMovement, type MovementKind, movementKinds, type OpenedPosition } from './kinds';
import { type DetailHost, DoneOrderDetail, MovementDetail, RunningOrderDetail } from './ShortSellingHistoryDetail';
import { PositionStyle as styles } from './styles';

type Host = Omit<DetailHost, 'onReload'> & { id: number };

const Waiting = ({ failed, onRetry }: { failed: boolean } & Pick<ComponentProps<typeof LoadFailed>, 'onRetry'>) => (
  <View style={styles.waiting}>{failed ? <LoadFailed onRetry={onRetry} /> : <ActivityIndicator />}</View>
);

function Movement({ id, kind, ...host }: Host & { kind: MovementKind }) {
  const { data, loading, failed, reload: again } = useShortMovement(id, host.isTrial, movementKinds[kind]);
  // An order that waited has just been carried out: the list shows what there is now.
  const isGone = data === null && !loading;
  const leave = useEffectEvent(() => {
    host.onDismiss();
    void reloadShorts();
  });
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);
  // A cancelled order stays to be seen while its sheet leaves.
  const [last, setLast] = useState(data);
  if (data && data !== last) setLast(data);
  const item = data ?? last;
  if (!item) return <Waiting failed={failed} onRetry={again} />;
  return <MovementDetail {...host} item={item} kind={kind} onReload={again} />;
}

function Order({ id, ...host }: Host) {
  const { data, loading, failed, reload: again } = useShortOrder(id, host.isTrial);
  if (!data) return <Waiting failed={failed} onRetry={again} />;
  // One that owes nothing has been closed, whatever the list said.
  if (!data.BorrowBalance) return <DoneOrderDetail item={data} isTrial={host.isTrial} />;
  return <RunningOrderDetail {...host} item={data} loading={loading} onReload={again} />;
}

/** A position, read anew, with what can be done with it. */
export function ShortPosition({ kind, ...host }: Host & Pick<OpenedPosition, 'kind'>) {
  const key = `${kind} ${host.id}`;
  return isMovement(kind) ? <Movement key={key} kind={kind} {...host} /> : <Order key={key} {...host} />;
}

export interface ShortPositionHandle {
  open(position: OpenedPosition): void;
  close(): void;
}

interface ShortPositionSheetProps {
  ref: Ref<ShortPositionHandle>;
  /** The mode of the page: a position of the other one doesn't stay open over it. */
  isTrial: boolean;
}

/** A short position in a sheet, read anew: `sheet.current?.open({ id, kind: 'BORROWED', isTrial })`. */
export function ShortPositionSheet({ ref, isTrial }: ShortPositionSheetProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();
  const [opened, setOpened] = useState<OpenedPosition>();
  const latest = useRef<OpenedPosition>(undefined);
  useImperativeHandle(ref, () => ({
    open: (position) => {
      latest.current = position;
      setOpened(position);
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));
  useLayoutEffect(() => {
    if (latest.current && latest.current.isTrial !== isTrial) sheet.current?.close();
  }, [isTrial]);

  const onDismiss = () => {
    if (latest.current === opened) sheet.current?.close();
  };
  return (
    <>
      <BottomSheetModal ref={sheet} label="short_selling.title">
        {opened && <ShortPosition {...opened} order={order} captcha={() => captcha.current} onDismiss={onDismiss} />}
      </BottomSheetModal>
      <GoogleCaptcha ref={captcha} />
    </>
  );
}
