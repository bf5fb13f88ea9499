import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Colors, fontFamily, getSpacingStatusBar } from '../../../theme';
import { Text } from '../../display/text';

/** Tells on a dark screen that an order went through. */
export function ConfirmationHeader({ title = 'common.almost_there', detail }: { title?: string; detail?: string }) {
  return (
    <View style={styles.container}>
      <Images.imgCheck />
      {Boolean(title) && <Text role="heading" level={1} value={title} style={styles.title} />}
      {Boolean(detail) && <Text value={detail} style={styles.detail} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', marginTop: getSpacingStatusBar(), padding: 20 },
  title: {
    marginVertical: 10,
    color: Colors.white,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 20,
    textAlign: 'center',
  },
  detail: { fontSize: 14, lineHeight: 20, color: Colors.white, opacity: 0.6, textAlign: 'center' },
});
