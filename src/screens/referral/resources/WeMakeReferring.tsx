import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { countShare } from '../../../features';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import type { ShareType } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';
import type { Article } from './articles';
import { Panel } from './Panel';

/** What has no address isn't there yet. */
const assets = [
  { title: 'referral.blog.logomark_combination', event: 'material_logo', address: settings.BRAND_LOGOS_URL },
  { title: 'referral.blog.font', event: 'material_banner', address: settings.BRAND_FONT_URL },
  { title: 'referral.blog.banners', event: 'material_guideline', address: settings.BRAND_BANNERS_URL },
].filter(({ address }) => address);

type Open = (event: string, address: string) => void;

const BrandAssets = ({ open }: { open: Open }) =>
  assets.length > 0 && (
    <Panel title="referral.blog.brand_assets">
      {assets.map(({ title, event, address }) => (
        <Pressable
          key={event}
          role="link"
          onPress={() => open(event, address)}
          style={({ pressed }) => [styles.asset, pressed && ReferralStyle.pressed]}
        >
          <Text value={title} style={styles.link} />
          <Images.icDownload width={18} height={18} fill={Colors.mariner} />
        </Pressable>
      ))}
    </Panel>
  );

interface WeMakeReferringProps {
  data: Article[];
  type: ShareType;
}

/** What helps to recommend us: articles, logos and banners. */
export function WeMakeReferring({ data, type }: WeMakeReferringProps) {
  const open: Open = (event, address) => {
    countShare(type, event);
    void openLink(address);
  };
  const root = settings.ARTICLES_URL;
  if (!root && assets.length === 0) return null;
  return (
    <View>
      <View style={ReferralStyle.bar} />
      <Text role="heading" value="referral.blog.title" style={ReferralStyle.sectionTitle} />
      <Text value="referral.blog.desc" style={styles.desc} />
      {Boolean(root) && (
        <Panel title="referral.blog.blog">
          {data.map(({ slug, desc }) => (
            <Pressable
              key={slug}
              role="link"
              onPress={() => open('readfullarticles', root + slug)}
              style={({ pressed }) => [styles.article, pressed && ReferralStyle.pressed]}
            >
              <Image source={`${root}${slug}.png`} alt="" resizeMode="cover" style={styles.picture} />
              <Text originalValue={desc} style={styles.caption} />
            </Pressable>
          ))}
        </Panel>
      )}
      <BrandAssets open={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  desc: {
    marginTop: 10,
    marginBottom: 8,
    paddingHorizontal: MainHorizontal / 2,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.doveGray2,
  },
  article: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingBottom: 14 },
  picture: { width: 150, maxWidth: '45%', height: 90, borderRadius: 10, backgroundColor: '#E6EDF9' },
  caption: { flex: 1, fontSize: 14, lineHeight: 20 },
  asset: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { fontSize: 15, lineHeight: 20, textDecorationLine: 'underline', color: Colors.mariner },
});
