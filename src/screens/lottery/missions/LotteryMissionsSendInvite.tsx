import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { HeaderModalTitle } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { GlobalStyle, getHeightBottomSpace, getHeightStatusBar, MainVertical } from '../../../theme';
import { type LotteryMission, missions, ticketValues } from './missions';
import { ReferralFriend } from './ReferralFriend';

/** Five friends to invite, on a screen that looks like a sheet. */
export function LotteryMissionsSendInvite({ navigation }: ScreenProps<Partial<LotteryMission> | undefined>) {
  const mission = missions.find(({ type }) => type === 'REFERRAL_FRIEND') as LotteryMission;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Pressable
        role="button"
        aria-label={t('common.button.close')}
        onPress={() => navigation.goBack()}
        style={styles.beside}
      />
      <View style={styles.panel}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <HeaderModalTitle
            theme="light"
            title={mission.title}
            badgeTitle={t('lottery.missions.free_ticket', ticketValues(mission))}
          />
          <ReferralFriend />
        </ScrollView>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getHeightStatusBar() },
  beside: { flex: 1, minHeight: 60 },
  panel: {
    ...GlobalStyle.common.borderCornerLight,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    flexShrink: 1,
    paddingTop: MainVertical,
  },
  content: { paddingBottom: getHeightBottomSpace() },
});
