import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../../components';

/** Stands in a mission's sheet until its state is known. */
export const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator />
  </View>
);

const styles = StyleSheet.create({ waiting: { minHeight: 160, alignItems: 'center', justifyContent: 'center' } });
