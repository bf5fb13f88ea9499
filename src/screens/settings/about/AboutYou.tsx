import type { ScreenProps } from '../../../components/pages/screen';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route, VERIFIED_LEVEL } from '../../../tables';
import { SettingMenu } from '../parts/SettingMenu';

/** The first two steps of a new customer. The second one opens when the first is done. */
export function AboutYou({ navigation }: ScreenProps) {
  const level = useProfile()?.VerifiedLevel;
  const isVerified = level !== undefined && VERIFIED_LEVEL.VERIFIED.includes(level);
  return (
    <SettingMenu
      title="account.profile"
      items={[
        { title: 'kyc.title', screen: Route.SUBMIT_KYC_GROUP },
        {
          title: 'bank_info.title',
          des: isVerified ? undefined : 'about_you.not_kyc',
          screen: Route.PROFILE,
          disabled: !isVerified,
        },
      ]}
      navigation={navigation}
    />
  );
}
