/*
 * Shows one file under its label, and lets Utils.isPdf choose the form: a PDF becomes an icon
 * button that opens PDF_VIEWER, while another address is drawn in place as a square.
 */
import { Pressable, useWindowDimensions, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { Utils } from '../../../utils';
import { AccreditationCompleteStyle as styles } from './AccreditationCompleteStyle';

const widest = 200;

/** A file of the registration: a picture shows itself, a document opens. */
export function FileCell({ label, address }: { label: string; address: string }) {
  // Half the window less 40, up to 200: a width of 390 gives 155, and from 480 on it stays 200.
  // The hook renders again when the window changes, so a rotation gives a new side.
  const side = Math.min(useWindowDimensions().width / 2 - 40, widest);
  return (
    <View style={styles.cell}>
      <Text originalValue={label} style={styles.label} />
      {Utils.isPdf(address) ? (
        <Pressable
          role="button"
          aria-label={label}
          onPress={() => navigate('PDF_VIEWER', { url: address, title: label })}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Images.imgFile width={70} height={70} />
        </Pressable>
      ) : (
        <Image source={address} accessibilityLabel={label} resizeMode="cover" style={{ width: side, height: side }} />
      )}
    </View>
  );
}
