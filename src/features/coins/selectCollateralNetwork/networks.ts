import type { DepositNetworkOption, NetworkRecord } from '../../../api';
import { CHAIN_TYPE, MANUAL_DEPOSIT_TYPE } from '../../../tables';

const chainLabel = (chain = '') => (Object.hasOwn(CHAIN_TYPE, chain) ? CHAIN_TYPE[chain] : undefined);

function optionOf(record: NetworkRecord): DepositNetworkOption {
  const { ID, chain, value, WalletType, DepositNetwork, DepositNetworkName } = record;
  return {
    ID: ID || chain || '',
    Symbol: record.Display || value,
    Display: record.Display || chainLabel(chain) || value,
    Collateral: record.collateral !== false,
    Chain: chain,
    WalletType,
    DepositNetwork,
    DepositNetworkName,
    IsCheapTransferFee: Boolean(record.IsCheapTransferFee),
  };
}

/** The exchange lists only networks that are open, and says nothing of it. */
export const isOpenNetwork = ({ chain, DepositEnabled }: NetworkRecord): boolean => Boolean(chain || DepositEnabled);

export const networkOptions = (records?: NetworkRecord[] | null): DepositNetworkOption[] =>
  (records ?? []).filter(isOpenNetwork).map(optionOf);

/** Coins that arrive there belong to nobody before their exact amount has been announced. */
export const needsAmount = ({ WalletType, Collateral, DepositNetwork }: DepositNetworkOption): boolean =>
  WalletType === MANUAL_DEPOSIT_TYPE && Collateral && !DepositNetwork;

/** What customers call it. */
export const nameOf = ({ DepositNetworkName, Display }: DepositNetworkOption): string =>
  DepositNetworkName || Display || '';
