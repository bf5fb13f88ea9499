import { StyleSheet, View } from 'react-native';
import { HorizontalHeader, MyLogo, Text, Wrapper } from '../../../components';
import { VERSION_APP, VERSION_APP_BUILD } from '../../../tables';
import { Colors, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

const version = { version_app: VERSION_APP, version_build: VERSION_APP_BUILD };

/** Which version this is, and whose it is. */
export const AboutVersion = () => (
  <Wrapper bgImage={null} enabledAvoidKeyboard={false}>
    <HorizontalHeader title="setting.about_us.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
    <View style={[styles.half, styles.logo]}>
      <MyLogo color={Colors.black} />
      <Text value="setting.about_us.version_build" i18nParams={version} style={styles.version} />
    </View>
    <View style={[styles.half, styles.foot]}>
      <Text value="setting.about_us.copyright" style={styles.rights} />
    </View>
  </Wrapper>
);

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', paddingHorizontal: MainHorizontal },
  logo: { justifyContent: 'center' },
  version: { marginTop: 10, textAlign: 'center' },
  foot: { justifyContent: 'flex-end', paddingBottom: getHeightBottomSpace() + 20 },
  rights: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: Colors.doveGray2 },
});
