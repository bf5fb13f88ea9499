/*
 * Draws the strip at the foot of the card, which is one button to the membership screen. Known
 * points give a level title and an amount; otherwise a general label stands there, with a loader
 * only while loading.
 */
import { Pressable, View } from 'react-native';
import { Images } from '../../../assets/images';
import { LoadingNumber, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useCached, useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { CardMemberStyle as styles } from './CardMemberStyle';
import { pointsOf, titleOfLevel } from './level';

/** The customer's level and points, and the way to what they are good for. */
export function Membership({ loading }: { loading: boolean }) {
  // Needed for the title: a diamond by referral is called so whatever the points reach.
  const profile = useProfile();
  // An empty answer comes back as undefined, so testing `points` is enough; an amount of 0 is
  // still shown.
  const points = pointsOf(useCached('membership'));
  return (
    <Pressable
      role="button"
      onPress={() => navigate(Route.MEMBERSHIP)}
      style={({ pressed }) => [styles.membership, pressed && styles.pressed]}
    >
      <View>
        <Text
          originalValue={points ? titleOfLevel(points, profile) : t('home.your_member_point')}
          style={styles.level}
        />
        {points && (
          <Text
            originalValue={t('membership.points', { value: Utils.formatMoneyByLocale(points.amount) })}
            style={styles.points}
          />
        )}
        {!points && loading && <LoadingNumber style={{ width: 16, height: 16 }} />}
      </View>
      <View style={styles.link}>
        <Text value="home.membership_rewards" style={styles.linkText} />
        <Images.icArrowRight width={14} height={14} fill="#FFFFFFCC" />
      </View>
    </Pressable>
  );
}
