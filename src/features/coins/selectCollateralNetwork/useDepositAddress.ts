import { useRef, useState } from 'react';
import { CoinDepositServices, type DepositAddress, type DepositNetworkOption } from '../../../api';
import { needsAmount } from './networks';

interface Choice {
  /** Each selection has a number of its own: what comes for an earlier one is dropped. */
  turn: number;
  option?: DepositNetworkOption;
  /** The address belongs to the option, always. */
  address?: DepositAddress;
  /** An amount has to be announced before there is an address. */
  isAmountFirst: boolean;
  loading: boolean;
  failed: boolean;
}

/** The chosen network with its address. */
export function useDepositAddress(isShowAmountInput: boolean) {
  const [choice, setChoice] = useState<Choice>({ turn: 0, isAmountFirst: false, loading: false, failed: false });
  const latest = useRef(0);

  async function ask(option: DepositNetworkOption, turn = latest.current) {
    const change = (changes: Partial<Choice>) => {
      if (latest.current === turn) setChoice((before) => ({ ...before, ...changes }));
    };
    change({ loading: true });
    try {
      change({ address: await CoinDepositServices.getNetworkAddress(option), failed: false, loading: false });
    } catch {
      change({ address: undefined, failed: true, loading: false });
    }
  }

  function select(option: DepositNetworkOption) {
    latest.current += 1;
    const turn = latest.current;
    const isAmountFirst = isShowAmountInput && needsAmount(option);
    setChoice(({ failed, ...before }) => ({
      turn,
      option,
      isAmountFirst,
      address: !isAmountFirst && before.option === option ? before.address : undefined,
      loading: false,
      failed,
    }));
    if (!isAmountFirst) void ask(option, turn);
  }

  const forget = () => setChoice((before) => ({ ...before, address: undefined }));
  return { ...choice, select, ask, forget };
}
