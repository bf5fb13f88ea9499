import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MembershipHistoryEntry, useMembershipHistoryEntry } from '../../../api';
import { ConfirmOrderItem, FilledButton, HorizontalHeader, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../theme';
import { Utils } from '../../../utils';
import { getReward } from './getReward';
import { levelName } from './MembershipHistory';

/** What a level has brought, and the way to have it paid. */
export function MembershipHistoryDetail({
  route,
  navigation,
}: ScreenProps<{ item?: MembershipHistoryEntry } | undefined>) {
  const id = route.params?.item?.id;
  const { data, loading, failed, reload } = useMembershipHistoryEntry(id);
  useEffect(() => {
    if (id === undefined) navigation.goBack();
  }, [id, navigation]);
  return (
    <Wrapper bgImage={null} enabledAvoidKeyboard={false} scrollEnabled={false} loading={loading}>
      <HorizontalHeader title="membership_history.detail_title" />
      {!data && failed && <LoadFailed onRetry={() => void reload()} />}
      {data && (
        <View style={styles.content}>
          <View>
            <ConfirmOrderItem item={{ label: 'membership_history.get_level', value: levelName(data.membership) }} />
            <ConfirmOrderItem item={{ label: 'membership_history.get_reward', value: getReward(data) }} />
            <ConfirmOrderItem item={{ label: 'membership_history.date', value: Utils.formatDate(data.created_at) }} />
            <ConfirmOrderItem
              item={{ label: 'membership_history.redeem', des: 'membership_history.redeem_desc', value: ' ' }}
            />
          </View>
          {data.can_review && (
            <FilledButton
              title="membership_history.unlock_your_rewards"
              onPress={() => navigation.navigate('MEMBERSHIP_HISTORY_UNLOCK_REWARD', { id: data.id })}
            />
          )}
        </View>
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace() + MainVertical,
  },
});
