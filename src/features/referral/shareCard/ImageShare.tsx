import { ImageBackground, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '../../../assets/images';
import { LineDash } from '../../../components/display/lineDash';
import { MyLogo } from '../../../components/display/myLogo';
import { QRCode } from '../../../components/display/qrCode';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface ImageShareProps {
  /** What the code leads to. */
  url: string;
  /** The referral code. */
  code: string;
  onHideShare: () => void;
}

/** What a small window makes smaller is never so small that no camera reads it. */
const [leastWidth, leastSide] = [200, 125];
/** Half as high again as it is wide; on a wide or a low screen it stays a card. */
const proportion = 1.5;

/** The customer's link to be scanned by a friend who stands beside them. */
export function ImageShare({ url, code, onHideShare }: ImageShareProps) {
  const window = useWindowDimensions();
  const roomy = Math.min(window.width - 4 * MainHorizontal, (window.height - 80) / proportion, 380);
  const width = Math.max(roomy, Math.min(window.width - 2 * MainHorizontal, leastWidth));
  const side = Math.max(width - 70, Math.min(width - 30, leastSide));
  return (
    <ImageBackground
      source={Images.bgBlueCircle}
      imageStyle={styles.picture}
      style={[styles.card, { width, minHeight: width * proportion }]}
    >
      <Pressable
        role="button"
        aria-label={t('common.button.close')}
        onPress={onHideShare}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <Images.icClose width={20} height={20} fill={Colors.white} />
      </Pressable>
      <MyLogo size={34} />
      <View style={styles.panel}>
        <QRCode value={url} size={side - 24} hasCopy={false} containerStyle={styles.code} />
      </View>
      <LineDash width={side} color={Colors.white} />
      <View style={styles.texts}>
        <Text value="referral.referral_code" style={styles.label} />
        <Text originalValue={code} numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { maxWidth: side }]} />
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 8,
    paddingVertical: 16,
    borderRadius: 24,
    overflow: 'hidden',
  },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: '100%', height: '100%' },
  pressed: { opacity: 0.6 },
  panel: { padding: 12, borderRadius: 16, backgroundColor: Colors.white },
  code: { marginTop: 0 },
  texts: { alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.white },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 30, color: Colors.white },
});
