import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, type LotteryInvitee, useLotteryInvitees } from '../../../api';
import { ItemSeparatorComponent, ParsedText, Text } from '../../../components';
import { countShare, ReferralCodeInput } from '../../../features';
import { t } from '../../../i18n';
import { LOTTERY_INVITE } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { styles as shared } from './styles';
import { Waiting } from './Waiting';

const group = 'lottery.missions.send_invite';
const strong = [{ pattern: /both of you will earn[\s\S]*$/, style: shared.strong }];

const Friend = ({ friend: { email, tickets, joinedAt } }: { friend: LotteryInvitee }) => (
  <View style={styles.row}>
    <View style={styles.left}>
      <Text originalValue={email} style={styles.email} />
      {tickets !== 0 && (
        <View style={styles.badge}>
          <Text value={`${group}.earned`} i18nParams={{ tickets }} style={styles.badgeText} />
        </View>
      )}
    </View>
    <Text originalValue={Utils.formatDate(joinedAt)} style={styles.date} />
  </View>
);

/** Friends who play because the customer has told them, and the way to tell more. */
export function InviteFriend() {
  const friends = useLotteryInvitees();
  const isReady = isSettled(friends);
  const count = useEffectEvent(() => countShare(LOTTERY_INVITE, 'mission_invitefriend'));
  useEffect(() => {
    if (isReady) count();
  }, [isReady]);

  if (!isReady) return <Waiting />;
  const list = friends.data ?? [];
  if (list.length === 0) {
    return (
      <View style={shared.view}>
        <Text role="heading" level={3} value={`${group}.submit_title`} style={shared.title} />
        <ParsedText parse={strong} style={shared.desc}>
          {t(`${group}.submit_desc`)}
        </ParsedText>
        <ReferralCodeInput type={LOTTERY_INVITE} hideEdit />
      </View>
    );
  }
  return (
    <View style={shared.view}>
      <Text
        role="heading"
        level={3}
        value={`${group}.title_num_refer`}
        i18nParams={{ number: list.length }}
        style={shared.title}
      />
      <View style={[styles.row, styles.head]}>
        <Text value={`${group}.email`} style={styles.heading} />
        <Text value={`${group}.joined_date`} style={styles.heading} />
      </View>
      {list.map((friend, index) => (
        <View key={friend.id}>
          {index > 0 && <ItemSeparatorComponent />}
          <Friend friend={friend} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 36, marginTop: 8 },
  heading: { fontFamily: fontFamily.primary.medium, fontSize: 12, color: Colors.doveGray2 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 6,
  },
  left: { flexShrink: 1, alignItems: 'flex-start', rowGap: 4 },
  email: { fontSize: 14, lineHeight: 20, color: Colors.primary },
  badge: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 8, backgroundColor: '#CCE7DE' },
  badgeText: { fontFamily: fontFamily.primary.semiBold, fontSize: 11, lineHeight: 15, color: '#006847' },
  date: { flexShrink: 0, fontSize: 13, color: Colors.doveGray2 },
});
