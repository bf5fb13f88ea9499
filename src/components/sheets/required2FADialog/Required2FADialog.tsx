import { StyleSheet, View } from 'react-native';
import { writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT } from '../../../tables';
import { Colors } from '../../../theme';
import { Text } from '../../display/text';

/** An alert's body: the second factor has to be turned on. */
export function Required2FADialog() {
  return (
    <View>
      <Text value="required_2fa.detail1" style={styles.text} />
      <Text originalValue={EMAIL_SUPPORT} onPress={writeToSupport} style={[styles.text, styles.link]} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#151515' },
  link: { color: Colors.mariner },
});
