/*
 * Shows the sign-ins of the account as a list. `HistoryList` gets the address to load from and
 * draws each entry with `Row`, which turns it into four labelled lines; the wrapper's own
 * scrolling is off, which leaves that to the list.
 */
import { View } from 'react-native';
import { loginHistoryUrl } from '../../../api';
import { HorizontalHeader, ItemSeparatorComponent, Text, Wrapper } from '../../../components';
import { HistoryList } from '../../../features';
import type { HistoryItemProps } from '../../../features/history/historyList';
import { GlobalStyle } from '../../../theme';
import { Utils } from '../../../utils';
import { LoginActivityStyle as styles } from './LoginActivityStyle';
import { renderDevice } from './renderDevice';

/**
 * Every field may be missing, so `Row` has to cope with an entry that tells nothing.
 */
interface SignIn {
  CreatedAt?: string;
  Source?: string;
  Location?: string;
  IP?: string;
}

function Row({ item, index }: HistoryItemProps<SignIn>) {
  // The keys serve as labels and as React keys, and their order here is the order on the screen. A
  // missing source becomes an empty text, which `renderDevice` shows as an unknown device.
  const lines = {
    'login_activity.date': Utils.formatDate(item.CreatedAt, 'YYYY-MM-DD HH:mm:ss'),
    'login_activity.source': renderDevice(item.Source ?? ''),
    'login_activity.location': item.Location,
    'login_activity.ip_address': item.IP,
  };
  return (
    <View style={styles.row}>
      {index > 0 && <ItemSeparatorComponent />}
      <View style={styles.lines}>
        {Object.entries(lines).map(([label, value]) => (
          <View key={label} style={styles.line}>
            <Text value={label} style={styles.label} />
            <Text originalValue={value} style={styles.value} />
          </View>
        ))}
      </View>
    </View>
  );
}

/** Where and when somebody signed in to this account: the owner will know a stranger. */
export const LoginActivity = () => (
  <Wrapper bgImage={null} scrollEnabled={false}>
    <HorizontalHeader title="login_activity.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
    <HistoryList url={loginHistoryUrl} ItemComponent={Row} />
  </Wrapper>
);
