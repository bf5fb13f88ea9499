import { useRef } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useHasLentInLottery } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, HeaderModalTitle, ScrollRow, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { openLottery } from '../../../features';
import { t, tText } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { InviteFriend } from './InviteFriend';
import { type LotteryMission, missions, ticketValues } from './missions';
import { ReferralFriend } from './ReferralFriend';
import { UploadVideo } from './UploadVideo';

const icons = {
  INVITE_FRIEND: () => <Images.icGiftMissions.refer_1_friend width={56} height={56} />,
  REFERRAL_FRIEND: () => <Images.icGiftMissions.send_birthday_wishes width={56} height={56} />,
  UPLOAD_VIDEO: () => <Images.icGiftMissions.share_public_social_media width={56} height={56} />,
};
const views = { INVITE_FRIEND: InviteFriend, REFERRAL_FRIEND: ReferralFriend, UPLOAD_VIDEO: UploadVideo };

/** One mission, and the sheet in which it is done. */
function LotteryMissionItem({ item }: { item: LotteryMission }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const isNarrow = useNarrow();
  const width = Math.min(useDimensions().width, 560) - 2 * MainHorizontal - (isNarrow ? 0 : 60);
  const [Icon, Mission] = [icons[item.type], views[item.type]];
  const badge = t('lottery.missions.free_ticket', ticketValues(item));
  const onOpenModal = () => {
    // There a keyboard covers the fields of a sheet.
    if (item.type === 'REFERRAL_FRIEND' && Platform.OS === 'ios') {
      openLottery(Route.LOTTERY_MISSION_SEND_INVITATION, item);
    } else sheet.current?.open();
  };
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${badge}. ${tText(item.title)}`}
        onPress={onOpenModal}
        style={({ pressed }) => [styles.card, isNarrow && styles.column, { width }, pressed && styles.pressed]}
      >
        <Icon />
        <View style={styles.texts}>
          <Text originalValue={badge} style={styles.badge} />
          <Text value={item.title} style={styles.title} />
        </View>
      </Pressable>
      <BottomSheetModal ref={sheet} label={item.title}>
        <HeaderModalTitle theme="light" title={item.title} badgeTitle={badge} />
        <Mission item={item} />
      </BottomSheetModal>
    </>
  );
}

/** Tasks that bring free tickets, for whoever has lent before. */
export function LotteryMissions() {
  const { data: hasLent } = useHasLentInLottery();
  if (!hasLent) return null;
  return (
    <ScrollRow style={styles.strip} contentContainerStyle={styles.row}>
      {missions.map((item) => (
        <LotteryMissionItem key={item.type} item={item} />
      ))}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({
  strip: { marginTop: 16 },
  row: { columnGap: 10, paddingHorizontal: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  pressed: { opacity: 0.8 },
  texts: { flexGrow: 1, flexShrink: 1 },
  badge: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 13,
    lineHeight: 18,
    textTransform: 'uppercase',
    color: '#9A4B00',
  },
  title: { marginTop: 2, fontSize: 14, lineHeight: 20, color: Colors.primary },
});
