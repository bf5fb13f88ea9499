import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FilledButton, HorizontalHeader, Image, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { pictures } from '../img';
import { debitStyles } from '../styles';

/** For people whose identity is still to be proved: it comes before the card. */
export function AptoNeedVerifyKYC({ navigation }: ScreenProps) {
  const { width } = useWindowDimensions();
  const across = Math.min(width, 480) - 2 * MainHorizontal;
  return (
    <Wrapper theme="dark" scrollEnabled={false} bgImage={pictures.bg} bgImageStyle={debitStyles.bg}>
      <HorizontalHeader />
      <View style={styles.content}>
        <Image source={pictures.oneCard} style={{ width: across, height: (across * 104) / 161 }} />
        <Text role="heading" level={1} value="apto.need_kyc" style={styles.text} />
      </View>
      <View style={styles.footer}>
        <FilledButton
          title="apto.verify_kyc"
          onPress={() => navigation.replace(Route.SUBMIT_KYC_GROUP)}
          style={styles.button}
        />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MainHorizontal },
  text: {
    marginTop: 24,
    fontFamily: fontFamily.primary.bold,
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
    color: Colors.white,
  },
  footer: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  button: { borderRadius: 12 },
});
