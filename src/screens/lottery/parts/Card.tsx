import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import { styles } from './styles';

/** A white card on the blue ground. */
export const Card = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>
    <OnDark value={false}>{children}</OnDark>
  </View>
);
