/*
 * Draws a coloured pill for the customer's verification level and opens the verification screens
 * when pressed. The level is looked up in a table that gives the text and the background, and the
 * same level decides which screen is opened.
 */
import { Pressable, View } from 'react-native';
import { Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route, VERIFIED_LEVEL } from '../../../tables';
import { Colors, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { AccountDetailStyle as styles } from './AccountDetailStyle';

const group = 'account_detail.kyc_status';
/**
 * Each of these is a list of levels, not a single one, since several levels can share a badge.
 */
const { VERIFIED, NEED_VERIFY_EMAIL, PENDING, PROCESSING, UNVERIFIED } = VERIFIED_LEVEL;

/** White has to be read on all of them. */
const badges = [
  { levels: VERIFIED, text: `${group}.verified`, color: readable(Colors.greenHaze) },
  { levels: NEED_VERIFY_EMAIL, text: `${group}.need_verify_email`, color: readable(Colors.amber) },
  { levels: PENDING, text: `${group}.pending`, color: readable(Colors.tanHide) },
  { levels: PROCESSING, text: `${group}.processing`, color: readable(Colors.tanHide) },
  { levels: UNVERIFIED, text: `${group}.un_verify`, color: readable(Colors.persianRed) },
];

/** How far the customer has come with proving who they are. It leads there. */
export function BadgeVerifyKYCStatus({ level = -1 }: { level?: number }) {
  // The first list that holds the level wins. A level found in none leaves badge undefined, and
  // the pill is drawn without colour or text but can still be pressed.
  const badge = badges.find(({ levels }) => levels.includes(level));
  // When isKyc accepts the level, the detail screen is named as the target; otherwise the group is
  // opened without parameters.
  const open = () =>
    navigate(Route.SUBMIT_KYC_GROUP, Utils.isKyc(level) ? { screen: Route.SUBMIT_KYC_DETAIL } : undefined);
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.badgeArea, pressed && styles.pressed]}>
      <View style={[styles.badge, { backgroundColor: badge?.color }]}>
        <Text value={badge?.text} style={styles.badgeText} />
      </View>
    </Pressable>
  );
}
