/*
 * Draws the written parts of a reward's page as separate pieces that a screen can place where it
 * likes: a badge, the titles, the description and a general word on NFTs. Texts that are ready to
 * show, such as the reward's own name or the finished badge, go to Text as originalValue, while
 * fixed ones go as keys in value. The description passes through Markdown, and a pressed link
 * reaches openLink unless it equals settings.DOMAIN_URL exactly.
 */
import { StyleSheet, View } from 'react-native';
import type { NFTReward } from '../../../api';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { Colors, fontFamily } from '../../../theme';
import { Markdown } from './Markdown';
import { badgeOf } from './rewards';

/** What a reward is for. */
export function RewardBadge({ type }: { type: string }) {
  // A type without a translated name gives an empty text here, and then nothing is drawn, where
  // otherwise an empty coloured pill would stand.
  const text = badgeOf(type);
  if (!text) return null;
  return (
    <View style={styles.badge}>
      <Text originalValue={text} style={styles.badgeText} />
    </View>
  );
}

/** Its name, and who has made it. */
export const RewardTitle = ({ name, title, image_url }: NFTReward) => (
  <View style={styles.titles}>
    <View style={styles.row}>
      <Text role="heading" originalValue={name} style={styles.name} />
      {image_url && <Image aria-hidden source={image_url} resizeMode="contain" style={styles.icon} />}
    </View>
    <Text originalValue={title} style={styles.title} />
    <View style={styles.row}>
      <Text value="nft_reward.owned_by" style={styles.maker} />
      <Images.icLogoNew width={16} height={16} />
    </View>
  </View>
);

/** What the platform says of it. Its own address would lead nowhere. */
export const RenderInformation = ({ description = '' }: Pick<NFTReward, 'description'>) => (
  <View style={styles.section}>
    <Text role="heading" value="nft_reward.info_title" style={styles.heading} />
    <Markdown onLink={(link) => void (link !== settings.DOMAIN_URL && openLink(link))}>{description}</Markdown>
  </View>
);

/**
 * Only the heading changes with isLarge: 18 on a line of 24 in its own case, and not 13 on 18 in
 * capitals. The large style must come after the plain one, since the later style wins.
 */
export const RenderWhatNFT = ({ isLarge = false }: { isLarge?: boolean }) => (
  <View style={styles.section}>
    <Text
      role="heading"
      value="nft_reward.faq.what_an_nft_title"
      style={[styles.heading, isLarge && styles.largeHeading]}
    />
    <Text value="nft_reward.faq.what_an_nft_desc" style={styles.text} />
  </View>
);

const { bold, semiBold } = fontFamily.primary;

/**
 * Rows wrap and the name may shrink, so a long name breaks into more lines and does not push the
 * icon out of the row.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#E8E9FF',
  },
  badgeText: { fontFamily: semiBold, fontSize: 11, lineHeight: 15, textTransform: 'uppercase', color: '#2A2FA8' },
  titles: { rowGap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontFamily: bold, fontSize: 24, lineHeight: 31 },
  icon: { width: 20, height: 20 },
  title: { fontFamily: semiBold, fontSize: 16, lineHeight: 22 },
  maker: { fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  section: { rowGap: 8 },
  heading: { fontFamily: bold, fontSize: 13, lineHeight: 18, textTransform: 'uppercase' },
  largeHeading: { fontSize: 18, lineHeight: 24, textTransform: 'none' },
  text: { fontSize: 14, lineHeight: 21, color: '#3F4454' },
});
