import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../../theme';

/** The thin line between two rows of a list. */
export const ItemSeparatorComponent = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({ line: { height: 0.5, width: '100%', backgroundColor: Colors.silver } });
