import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useMembershipHistory } from '../../../api';
import { HorizontalHeader, ListEmpty, LoadFailed, Text, Wrapper } from '../../../components';
import { MembershipHistoryStyle as styles } from '../../../components/lists/membershipHistory';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { type MembershipLevel, MembershipTypes } from '../../../tables';
import { useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { getReward } from './getReward';

const Separator = () => <View style={styles.separator} />;

const HeaderList = () => (
  <View style={styles.headerListContainer}>
    <Text originalValue="#" style={[styles.headerListTitle, styles.firstColumn]} />
    <Text value="membership_history.get_level" style={styles.headerListTitle} />
    <Text value="membership_history.get_reward" style={styles.headerListTitle} />
    <Text value="membership_history.date" style={[styles.headerListTitle, styles.lastColumn]} />
  </View>
);

export const levelName = (level?: number) => MembershipTypes[level as MembershipLevel]?.title_short ?? '-';

/** What the customer has got for the levels that they reached. */
export function MembershipHistory({ navigation }: ScreenProps) {
  const { data, loading, failed, reload } = useMembershipHistory();
  const isNarrow = useNarrow();
  const cell = [styles.itemText, isNarrow && narrow.cell];
  return (
    <Wrapper bgImage={null} enabledAvoidKeyboard={false} scrollEnabled={false} initLoading={loading && !data}>
      <HorizontalHeader title="membership_history.title" />
      {!data && failed ? (
        <LoadFailed onRetry={() => void reload()} />
      ) : (
        <>
          {!isNarrow && <HeaderList />}
          <FlatList
            data={data}
            keyExtractor={({ id }) => String(id)}
            ItemSeparatorComponent={Separator}
            contentContainerStyle={styles.lstContent}
            refreshControl={
              <RefreshControl
                refreshing={loading}
                onRefresh={() => void reload()}
                title={loading ? t('common.pull_to_refresh') : ''}
              />
            }
            ListEmptyComponent={<ListEmpty description="account_activity.empty" />}
            renderItem={({ item, index }) => (
              <Pressable
                role="button"
                onPress={() => navigation.navigate('MEMBERSHIP_HISTORY_DETAIL', { item })}
                style={({ pressed }) => [styles.itemContainer, isNarrow && narrow.row, pressed && { opacity: 0.6 }]}
              >
                <Text originalValue={`#${index + 1}`} style={[cell, styles.firstColumn]} />
                <Text originalValue={levelName(item.membership)} style={cell} />
                <Text originalValue={getReward(item)} style={cell} />
                <Text
                  originalValue={Utils.formatDate(item.created_at, 'MM/DD/YYYY')}
                  style={[cell, styles.lastColumn, isNarrow && narrow.last]}
                />
              </Pressable>
            )}
          />
        </>
      )}
    </Wrapper>
  );
}

/** With large letters the columns stand below each other. */
const narrow = StyleSheet.create({
  row: { flexDirection: 'column', alignItems: 'flex-start' },
  cell: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  last: { textAlign: 'left' },
});
