import { StyleSheet, View } from 'react-native';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import { Colors, MainHorizontal } from '../../../theme';

/** Stands for a screen that does not exist yet, and says so. */
export const NotBuiltYet = () => (
  <Wrapper theme="dark" scrollEnabled={false}>
    <HorizontalHeader />
    <View style={styles.page}>
      <Text originalValue="This screen is not built yet." style={styles.text} />
    </View>
  </Wrapper>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: MainHorizontal },
  text: { color: Colors.cadetBlue, fontSize: 16, textAlign: 'center' },
});
