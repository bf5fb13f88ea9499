/*
 * Draws a small icon and the full name of a wallet in one line, or nothing when there is no name.
 */
import { View } from 'react-native';
import { Text } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';
import { WALLET_ICONS } from '../images';
import { fullName } from '../records';

interface WalletLineProps {
  type?: string;
  name?: string;
  sub_name?: string;
}

/** The wallet that something belongs to, at the foot of a card. */
export function WalletLine({ type = '', name, sub_name }: WalletLineProps) {
  // A type that isn't in the table only costs the icon; the name is still drawn.
  const Icon = WALLET_ICONS[type];
  if (!name) return null;
  return (
    <View style={BudgetingStyle.itemDetailWallet}>
      <View>{Icon && <Icon width={15} height={15} fill="#5A6980" />}</View>
      <Text originalValue={fullName({ name, sub_name })} style={BudgetingStyle.itemDetailWalletName} />
    </View>
  );
}
