/*
 * Narrows the shared Picker to wallets. The caller's props are spread first, so the options, the
 * label and the value set here win over them.
 */
import type { BudgetWallet } from '../../../api';
import { Picker } from '../../../components';
import { fullName, ownWallets } from '../records';

type PickerProps = Parameters<typeof Picker>[0];

/**
 * `options` is left out because it is worked out from `wallets`.
 */
interface WalletFieldProps extends Omit<PickerProps, 'options'> {
  wallets: BudgetWallet[];
}

/** The wallet of a form: any that holds money by itself. */
export const WalletField = ({ wallets, ...field }: WalletFieldProps) => (
  <Picker
    {...field}
    options={ownWallets(wallets)}
    getLabelOption={(wallet) => fullName(wallet as BudgetWallet)}
    getValueOption={(wallet) => (wallet as BudgetWallet).wallet_id}
    isSearch={false}
    title={field.label}
  />
);
