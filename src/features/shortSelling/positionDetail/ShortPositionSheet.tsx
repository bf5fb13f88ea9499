import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type CaptchaHandle, reloadShorts, useOrder, useShortMovement, useShortOrder } from '../../../api';
import { BottomSheetModal, GoogleCaptcha, Shown } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { isMovement, type MovementKind, movementKinds, type OpenedPosition } from './kinds';
import { type DetailHost, DoneOrderDetail, MovementDetail, RunningOrderDetail } from './ShortSellingHistoryDetail';

type Host = Omit<DetailHost, 'onReload'> & { id: number };

/** Of a sheet that is there at once. */
const room = 320;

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
  return (
    <Shown of={{ data: data ?? last ?? undefined, failed, reload: again }} minHeight={room}>
      {(item) => <MovementDetail {...host} item={item} kind={kind} onReload={again} />}
    </Shown>
  );
}

function Order({ id, ...host }: Host) {
  const order = useShortOrder(id, host.isTrial);
  return (
    <Shown of={order} minHeight={room}>
      {(item) =>
        // One that owes nothing has been closed, whatever the list said.
        item.BorrowBalance ? (
          <RunningOrderDetail {...host} item={item} loading={order.loading} onReload={order.reload} />
        ) : (
          <DoneOrderDetail item={item} isTrial={host.isTrial} />
        )
      }
    </Shown>
  );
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
