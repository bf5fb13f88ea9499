import { useFocusEffect } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { ownUrls, refresh, useMembership } from '../../../api';
import { GetYourCard, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useCached, useProfile } from '../../../store';
import { MembershipLevel, MembershipTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';

const look = () => void refresh(ownUrls.membership);

/** The customer's level, their points, and what comes next. */
export function AccountMembership() {
  const profile = useProfile();
  const isNarrow = useNarrow();
  const membership = useCached('membership');
  useMembership();
  useFocusEffect(look);

  const {
    amount = 0,
    amount_to_keep_level,
    amount_to_1_level,
    level_expired_date,
  } = Utils.getMembershipPoint(membership);
  const isMember = !profile?.Membership;
  const points = Number(isMember ? amount_to_1_level : amount_to_keep_level) || 0;
  const point = Utils.formatMoneyByLocale(points);
  const date = Utils.formatDate(level_expired_date, 'MMM D, YYYY');
  const next = isMember
    ? t('membership.need_get_lv', { point, level: MembershipTypes[MembershipLevel.GOLD].title })
    : t('membership.expired', { point, date });

  return (
    <Pressable
      role="button"
      onPress={() => navigate(Route.MEMBERSHIP)}
      style={({ pressed }) => [styles.container, isNarrow && styles.stacked, pressed && styles.pressed]}
    >
      <GetYourCard isMain level={Utils.getCurrentLevel(membership)} style={{ width: 112, height: 70 }} />
      <View style={isNarrow ? styles.below : styles.texts}>
        <Text value="membership.membership_points" style={styles.label} />
        <Text
          originalValue={`${membership ? Utils.formatMoneyByLocale(amount) : '-'} ${t('membership.label_points', { s: amount === 1 ? '' : 's' })}`}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.points}
        />
        {membership?.settings && points > 0 && <Text originalValue={next} style={styles.next} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: MainHorizontal,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.white11,
    backgroundColor: Colors.mineShaft10,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', rowGap: 12 },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, marginLeft: 14 },
  below: { alignSelf: 'stretch' },
  label: { fontSize: 12, lineHeight: 16, color: Colors.cadetBlue },
  points: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 28, color: Colors.white },
  next: { fontSize: 12, lineHeight: 16, color: Colors.cadetBlue },
});
