import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useOriginatorLoans } from '../../api';
import { Images } from '../../assets/images';
import { ScrollRow, Text, Wrapper } from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import { HeaderWelcome, ReferralPromotion } from '../../features';
import { t } from '../../i18n';
import { navigate } from '../../navigation/navigationRef';
import { useAccount, useProfile } from '../../store';
import { NavigationEnumTypes as Route } from '../../tables';
import { useNarrow } from '../../theme';
import { Utils } from '../../utils';
import { AccountStyle } from './AccountStyle';
import { type AccountMenuSection, accounts, menu2nd, rowsOf } from './menu';
import { AccountItem } from './parts/AccountItem';
import { AccountItemSub } from './parts/AccountItemSub';
import { AccountMembership } from './parts/AccountMembership';
import { FadeIn } from './parts/FadeIn';
import { signOut } from './signOut';

/** Everything that is not on the home tab. */
export function Account({ navigation }: ScreenProps) {
  const profile = useProfile();
  const location = useAccount('infoLocation');
  const [activeMenu, setActiveMenu] = useState(accounts[0]!.title);
  // Known before the history is opened: its rows must not move under a finger.
  const { data: hasOriginators = false, reload } = useOriginatorLoans();
  const [visits, setVisits] = useState(0);
  useEffect(() => navigation.addListener('tabPress', () => setVisits((count) => count + 1)), [navigation]);

  const isVerified = Utils.isKyc(profile?.VerifiedLevel);
  const active = accounts.find(({ title }) => title === activeMenu)!;
  const rows = rowsOf(active, { isVerified, isUS: Utils.isUserUS(profile, location), hasOriginators });

  const onSelectMenu = (title: AccountMenuSection['title']) => {
    const section = accounts.find((one) => one.title === title);
    if (section?.screen) return navigation.navigate(section.screen);
    setActiveMenu(title);
    if (section?.key === Route.ACCOUNT_ACTIVITY) void reload();
  };

  const on2ndMenu = (screen: (typeof menu2nd)[number]['screen']) =>
    screen === Route.SIGN_OUT ? signOut() : navigation.navigate(screen);

  const isNarrow = useNarrow();
  const item = (section: AccountMenuSection) => (
    <FadeIn key={`${section.key} ${visits}`} index={accounts.indexOf(section)}>
      <AccountItem section={section} isActive={section === active} onSelectMenu={onSelectMenu} />
    </FadeIn>
  );
  const sections = (
    <>
      <View role="tablist" aria-label={t('account.title')} style={isNarrow && AccountStyle.inLine}>
        {accounts.filter(({ screen }) => !screen).map(item)}
      </View>
      {accounts.filter(({ screen }) => screen).map(item)}
    </>
  );

  return (
    <Wrapper theme="dark" bgImage={Images.bgHome}>
      <HeaderWelcome />
      <AccountMembership />
      <View style={AccountStyle.promotion}>
        <ReferralPromotion type="account_membership" />
      </View>
      {profile && !isVerified && (
        <Pressable
          role="button"
          onPress={() => navigation.navigate(Route.SUBMIT_KYC_GROUP)}
          style={({ pressed }) => [AccountStyle.start, pressed && AccountStyle.pressed]}
        >
          <View style={AccountStyle.startTexts}>
            <Text value="account.get_started_now" style={AccountStyle.startTitle} />
            <Text value="account.get_started_des" style={AccountStyle.startDesc} />
          </View>
          <Images.icArrowNext width={18} height={18} fill="#FFFFFF" />
        </Pressable>
      )}
      <View style={[AccountStyle.menu, isNarrow && AccountStyle.stacked]}>
        <View style={AccountStyle.sections}>
          {isNarrow ? <ScrollRow contentContainerStyle={AccountStyle.inLine}>{sections}</ScrollRow> : sections}
        </View>
        <View style={[AccountStyle.rows, isNarrow && AccountStyle.below]}>
          {rows.map((row, index) => (
            <FadeIn key={`${active.key} ${row.title} ${visits}`} index={index}>
              <AccountItemSub row={row} onPress={() => navigate(row.screen, row.params)} />
            </FadeIn>
          ))}
        </View>
      </View>
      <View style={AccountStyle.links}>
        {menu2nd.map(({ title, screen }) => (
          <Pressable
            key={screen}
            role="button"
            onPress={() => on2ndMenu(screen)}
            style={({ pressed }) => [AccountStyle.link, pressed && AccountStyle.pressed]}
          >
            <Text value={title} style={AccountStyle.linkText} />
          </Pressable>
        ))}
      </View>
    </Wrapper>
  );
}
