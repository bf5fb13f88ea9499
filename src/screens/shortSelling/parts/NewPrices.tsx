import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Text } from '../../../components';
import { SetTPAndTLForm, ShortFormStyles as styles } from '../../../features';

interface NewPricesProps extends ComponentProps<typeof SetTPAndTLForm> {
  /** Why they are asked for: a text key. */
  reason: string;
}

/** The prices at which a position closes, where something else about it changes. */
export const NewPrices = ({ reason, ...prices }: NewPricesProps) => (
  <View style={styles.group}>
    <Text role="heading" value="short_selling_setting.title" style={styles.settingTitle} />
    <Text value={reason} style={styles.settingDesc} />
    <SetTPAndTLForm {...prices} />
  </View>
);
