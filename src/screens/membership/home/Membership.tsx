/*
 * Loads the membership record and lays out the customer's level, points, progress and activity,
 * with the cards of the levels at the end. Membership decides between the loading state, the
 * content and a retry. Content then derives the points, settings and current level from the one
 * record and hands them to the bar and the cards, so that these agree with each other. The same
 * derived values travel as route parameters to the screen that explains the levels.
 */
import { StyleSheet, View } from 'react-native';
import { useMembership } from '../../../api';
import { Body, GetYourCard, HeaderLink, HorizontalHeader, Link, LoadFailed, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { type Membership as MembershipRecord, useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { MembershipCard } from './MembershipCard';
import { ProcessBar } from './ProcessBar';
import { activityLines, lapseText, tierText } from './tierText';

type Navigation = ScreenProps['navigation'];

/**
 * Expects a record with something in it: Membership checks for an empty one before it renders
 * this.
 */
function Content({ membership, navigation }: { membership: MembershipRecord; navigation: Navigation }) {
  // May still be undefined while the record is there; lapseText and tierText both accept that.
  const profile = useProfile();
  // Its amount can be missing. The large figure then shows 0, and ProcessBar falls back to 0 by
  // its own default.
  const membershipPoint = Utils.getMembershipPoint(membership);
  // Shared by the bar, which reads where the levels start, and the cards, which draw one card for
  // each entry.
  const settings = Utils.getSettings(membership);
  const currentLevel = Utils.getCurrentLevel(membership);
  // When this is empty, the activity heading is left out as well. Otherwise each line brings its
  // own line break, since heading and lines sit in one Text.
  const activity = activityLines(membership);
  return (
    <>
      <GetYourCard isMain level={currentLevel} style={{ width: 120, height: 75 }} />
      <Text value="membership.membership_points" style={styles.caption} />
      <View style={styles.pointsRow}>
        <Text style={styles.points}>
          {Utils.formatMoneyByLocale(membershipPoint.amount ?? 0)}
          <Text value="membership.unit" style={styles.unit} />
        </Text>
        <Link
          text="membership.record.title"
          onPress={() => navigation.navigate('MEMBERSHIP_POINT_RECORD')}
          style={styles.record}
        />
      </View>
      <Text originalValue={lapseText(profile, membership)} style={styles.lapse} />
      <ProcessBar amount={membershipPoint.amount} settings={settings} />
      <Text style={styles.paragraph}>
        <Text value="membership.tier_progress" style={[styles.paragraph, styles.strong]} />
        {tierText(profile, membership)}
      </Text>
      {activity.length > 0 && (
        <Text style={styles.paragraph}>
          <Text value="membership.your_membership_activity" style={[styles.paragraph, styles.strong]} />
          {activity.map((line) => `\n${line}`)}
        </Text>
      )}
      <Link
        text="membership.how_it_work"
        onPress={() => navigation.navigate('MEMBERSHIP_HIW', { membership, membershipPoint, settings, currentLevel })}
        style={styles.link}
        containerStyle={styles.linkRow}
      />
      <MembershipCard membership={membership} settings={settings} currentLevel={currentLevel} />
    </>
  );
}

/** The customer's level, their points, and what every level brings. */
export function Membership({ navigation }: ScreenProps) {
  // The full-page loading state needs both loading and no data, so a reload keeps the present
  // content on screen. A record without keys counts as a failed load and offers the retry, even
  // when failed isn't set. A failure that leaves a filled record in data still shows that record.
  const { data, loading, failed, reload } = useMembership();
  return (
    <Wrapper theme="dark" enabledAvoidKeyboard={false} initLoading={loading && !data}>
      <HorizontalHeader
        title="membership.title"
        right={<HeaderLink text="membership.history" onPress={() => navigation.navigate('MEMBERSHIP_HISTORY')} />}
      />
      <Body containerStyle={styles.body}>
        {data && Object.keys(data).length > 0 ? (
          <Content membership={data} navigation={navigation} />
        ) : (
          (failed || data) && <LoadFailed theme="dark" onRetry={() => void reload()} />
        )}
      </Body>
    </Wrapper>
  );
}

const { bold, italic, regular } = fontFamily.primary;

/**
 * The points row may wrap, so a long amount or a large font pushes the record link below instead
 * of squeezing it.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: 'transparent', paddingBottom: 24 },
  caption: { marginTop: 16, fontSize: 14, lineHeight: 20, color: Colors.white },
  pointsRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  points: { fontFamily: bold, fontSize: 30, lineHeight: 40, color: Colors.white },
  unit: { fontFamily: regular, fontSize: 16, color: Colors.white },
  record: { fontFamily: italic, fontSize: 14, color: '#7DB9EE' },
  lapse: { marginBottom: 20, fontSize: 13, lineHeight: 19, color: '#B9C0D0' },
  paragraph: { marginTop: 16, fontSize: 14, lineHeight: 21, color: '#E3E7F1' },
  strong: { fontFamily: bold, color: Colors.white },
  link: { color: Colors.white },
  linkRow: { marginTop: 18 },
});
