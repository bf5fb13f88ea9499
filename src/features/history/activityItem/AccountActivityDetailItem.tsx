import { View } from 'react-native';
import { Images } from '../../../assets/images';
import { AccountActivityDetailItemStyle } from '../../../components/lists/historyItem';
import type { ShownStatus } from '../../../tables';
import { StatusLabel } from './StatusLabel';

/** How far an activity has come, in large. */
export const AccountActivityDetailItem = ({ statusItem = {} }: { statusItem?: ShownStatus }) => (
  <View style={AccountActivityDetailItemStyle.container}>
    <Images.imgCheckLg width={50} height={50} fill={statusItem.color} />
    <View style={{ marginTop: AccountActivityDetailItemStyle.status.marginTop }}>
      <StatusLabel item={statusItem} style={[AccountActivityDetailItemStyle.status, { marginTop: 0 }]} />
    </View>
  </View>
);
