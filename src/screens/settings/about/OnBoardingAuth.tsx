import { Pressable, ScrollView, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { OnBoardingAuthStyle as styles } from './OnBoardingAuthStyle';

/** Welcomes a stranger: to a new account, or to the one that they have. */
export const OnBoardingAuth = ({ navigation }: ScreenProps) => (
  <Wrapper mode="modal" bgImage={null} scrollEnabled={false} enabledAvoidKeyboard={false} style={styles.ground}>
    <View style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.picture}>
          <Images.imgIntro width="100%" height="100%" />
        </View>
        <View style={styles.texts}>
          <Text role="heading" level={1} value="onboard_auth.title" style={styles.title} />
          <Text value="onboard_auth.des" style={styles.des} />
        </View>
      </ScrollView>
    </View>
    <View style={styles.band}>
      <Image source={Images.bgAuthOnboard} style={styles.ground} />
      {(
        [
          ['onboard_auth.create_account', Route.SIGN_UP],
          ['onboard_auth.log_in', Route.SIGN_IN],
        ] as const
      ).map(([title, route]) => (
        <Pressable
          key={route}
          role="button"
          aria-label={t(title)}
          onPress={() => navigation.navigate(route)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text originalValue={t(title).toUpperCase()} maxFontSizeMultiplier={1.3} style={styles.buttonText} />
        </Pressable>
      ))}
      <View style={styles.rule} />
    </View>
  </Wrapper>
);
