import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useUserProfile } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { AccountDetailHeader } from './AccountDetailHeader';
import { AccountDetailInfo } from './AccountDetailInfo';
import { AccountDetailSettingFlex } from './AccountDetailSettingFlex';
import { AccountDetailStyle as styles } from './AccountDetailStyle';

/** The customer's own page: who they are, how they sign in, and where their balance lies. */
export function AccountDetail({ navigation }: ScreenProps) {
  const profile = useProfile();
  const { loading: isAsked } = useUserProfile();
  const [loading, setLoading] = useState(false);

  return (
    <Wrapper bgImage={null} initLoading={!profile && isAsked} loading={loading}>
      <HorizontalHeader title="account_detail.title" />
      <View style={styles.page}>
        <AccountDetailHeader />
        <AccountDetailInfo />
        <AccountDetailSettingFlex setLoading={setLoading} />
        <Pressable
          role="button"
          onPress={() => navigation.navigate(Route.CRYPTO_LEND_SETTING)}
          style={({ pressed }) => [styles.section, styles.link, pressed && styles.pressed]}
        >
          <Text value="account_detail.crypto_lend_settings.title" style={styles.linkText} />
          <Images.icArrowNext2 />
        </Pressable>
      </View>
    </Wrapper>
  );
}
