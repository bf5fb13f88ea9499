import { useRef, useState } from 'react';
import { CoinDepositServices, type CoinID, type DepositAddress, type DepositNetworkOption } from '../../../api';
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

/** An address that has just been asked for, and the number of its network. */
export interface KnownAddress extends DepositAddress {
  networkID: CoinID;
}

/** The chosen network with its address. */
export function useDepositAddress(isShowAmountInput: boolean, known?: KnownAddress) {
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
    const isKnown = turn === 1 && option.Collateral && option.ID === known?.networkID;
    setChoice(({ failed, ...before }) => ({
      turn,
      option,
      isAmountFirst,
      address: isAmountFirst ? undefined : isKnown ? known : before.option === option ? before.address : undefined,
      loading: false,
      failed,
    }));
    if (!isAmountFirst && !isKnown) void ask(option, turn);
  }

  const forget = () => setChoice((before) => ({ ...before, address: undefined }));
  return { ...choice, select, ask, forget };
}
