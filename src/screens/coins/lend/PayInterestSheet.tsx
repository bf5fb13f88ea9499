/*
 * Holds the coin whose interest setting is being changed and sends the new choice as an order. A
 * parent opens it through the ref with a coin; closing clears that coin and so unmounts the form
 * with its unsaved choice.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type CollateralBalance, type CollateralFlex, CollateralService, useOrder } from '../../../api';
import { BottomSheetModal, HeaderModalTitle } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { tellPlainly } from '../../../store';
import { CollateralFlexModal } from './CollateralFlexModal';

export interface PayInterestHandle {
  open(coin: CollateralBalance): void;
}

interface PayInterestSheetProps {
  /** Is told while a choice is being saved. */
  setLoading?: (isLoading: boolean) => void;
  theme?: 'light' | 'dark';
  ref?: Ref<PayInterestHandle>;
}

/** The sheet in which somebody chooses how a coin's interest is paid. Lists of coins see the change by themselves. */
export function PayInterestSheet({ setLoading, theme = 'dark', ref }: PayInterestSheetProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [coin, setCoin] = useState<CollateralBalance>();
  const order = useOrder();
  // The coin is set along with the opening, since the form is drawn only when there is one.
  const open = (of: CollateralBalance) => {
    setCoin(of);
    sheet.current?.open();
  };
  useImperativeHandle(ref, () => ({ open }));
  const close = () => sheet.current?.close();

  const save = async (choice: CollateralFlex) => {
    // Closes before sending. The choice was passed in as an argument, so it outlives the form, and
    // a failure is told afterwards by message. An empty outcome is passed over in silence.
    close();
    setLoading?.(true);
    const outcome = await order.send(CollateralService.payInterestBy(choice));
    if (outcome && outcome.result !== 'done') {
      tellPlainly(outcome.message);
    }
    setLoading?.(false);
  };
  return (
    <BottomSheetModal ref={sheet} theme={theme} onCLose={() => setCoin(undefined)}>
      <HeaderModalTitle title="crypto_invest.pay_interest_title" theme={theme} />
      {coin && <CollateralFlexModal collateral={coin} onCancel={close} onSave={save} busy={order.busy} theme={theme} />}
    </BottomSheetModal>
  );
}
