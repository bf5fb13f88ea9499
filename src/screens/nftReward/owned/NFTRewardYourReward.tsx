import { useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { NFTItem } from '../../../api';
import { navigate } from '../../../navigation/navigationRef';
import { RefreshControl } from '../../../platform/refreshControl';
import { NavigationEnumTypes as Route } from '../../../tables';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { NFTRewardPlayVideo } from '../parts/NFTRewardPlayVideo';
import { RewardBadge, RewardTitle } from '../parts/RewardHead';
import { badgeOf, uniqueNumber } from '../parts/rewards';
import { InfoUnique, Separator } from './InfoUnique';
import { NFTRewardDetailChild } from './NFTRewardDetailChild';

const ItemReward = ({ item }: { item: NFTItem }) => (
  <Pressable
    role="button"
    aria-label={`${badgeOf(item.reward.type)}, ${item.reward.name}, ${uniqueNumber(item)}`}
    onPress={() => navigate(Route.NFT_REWARD_GROUP, { screen: Route.NFT_DETAIL, params: { id: item.id } })}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <RewardBadge type={item.reward.type} />
    <RewardTitle {...item.reward} />
    <NFTRewardPlayVideo source={item.reward.ipfs_hash} />
    <InfoUnique item={item} />
  </Pressable>
);

interface YourRewardProps {
  items: NFTItem[];
  refreshData: () => Promise<void>;
}

/** The customer's NFTs: one alone is shown whole. */
export function NFTRewardYourReward({ items, refreshData }: YourRewardProps) {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await refreshData();
    setRefreshing(false);
  };
  const [only] = items;
  if (only && items.length === 1) {
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        contentContainerStyle={styles.page}
      >
        <NFTRewardDetailChild key={only.id} item={only} />
      </ScrollView>
    );
  }
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ItemReward item={item} />}
      ItemSeparatorComponent={() => (
        <View style={styles.line}>
          <Separator />
        </View>
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() + 16 },
  card: { rowGap: 14 },
  pressed: { opacity: 0.8 },
  line: { paddingVertical: 24 },
});
