import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { NFTReward } from '../../../api';
import { Image, ScrollRow, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { NFTRewardQA } from '../parts/NFTRewardQA';
import { groupRewards, pictureOf, type RewardGroup } from '../parts/rewards';
import { NFTRewardGetYourRewardDetail } from './NFTRewardGetYourRewardDetail';

/** Between two cards. */
const gap = 12;

/** A reward on a card. */
function NFTRewardGetYourRewardItem({ item }: { item: RewardGroup }) {
  const isNarrow = useNarrow();
  const space = useDimensions().width - 2 * MainHorizontal;
  const width = isNarrow ? space : Math.min((space - gap) / 2, 240);
  return (
    <Pressable
      role="button"
      onPress={() => navigate(Route.NFT_REWARD_GROUP, { screen: Route.NFT_GET_REWARD_DETAIL, params: { item } })}
      style={({ pressed }) => [styles.card, { width, minHeight: 1.25 * width }, pressed && styles.pressed]}
    >
      <Image aria-hidden source={pictureOf(item.type) as never} resizeMode="cover" style={styles.picture} />
      <Text originalValue={item.title} style={styles.headline} />
      <Text value="nft_reward.btn_get_your_arrow" style={styles.get} />
    </Pressable>
  );
}

/** What the customer can claim. */
export function NFTRewardGetYourReward({ rewards }: { rewards: NFTReward[] }) {
  const profile = useProfile();
  const groups = groupRewards(rewards);
  const [only] = groups;
  if (only && groups.length === 1) return <NFTRewardGetYourRewardDetail key={only.type} reward={only.data} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.texts}>
        <Text value="nft_reward.hi" i18nParams={{ name: Utils.getUserName(profile) }} style={styles.hi} />
        <Text role="heading" value="nft_reward.get_your_nft_title" style={styles.title} />
        <Text value="nft_reward.get_your_nft_desc" style={styles.text} />
      </View>
      <ScrollRow contentContainerStyle={styles.cards}>
        {groups.map((item) => (
          <NFTRewardGetYourRewardItem key={item.type} item={item} />
        ))}
      </ScrollRow>
      <View style={styles.texts}>
        <NFTRewardQA />
      </View>
    </ScrollView>
  );
}

const { bold, semiBold } = fontFamily.primary;

const styles = StyleSheet.create({
  page: { rowGap: 16, paddingTop: 20, paddingBottom: getHeightBottomSpace() + 16 },
  texts: { rowGap: 6, paddingHorizontal: MainHorizontal },
  hi: { fontSize: 16, lineHeight: 22, color: Colors.doveGray2 },
  title: { fontFamily: bold, fontSize: 22, lineHeight: 29 },
  text: { lineHeight: 21, color: '#3F4454' },
  cards: { columnGap: gap, paddingHorizontal: MainHorizontal },
  card: {
    justifyContent: 'space-between',
    rowGap: 80,
    overflow: 'hidden',
    padding: 14,
    borderRadius: 16,
    backgroundColor: '#111A4A',
  },
  pressed: { opacity: 0.8 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, width: 'auto', height: 'auto' },
  // The longest word finds room on a small card, too.
  headline: { maxWidth: '80%', minWidth: 106, fontFamily: bold, fontSize: 15, lineHeight: 20, color: Colors.white },
  get: { fontFamily: semiBold, fontSize: 13, lineHeight: 18, color: Colors.white },
});
