import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, ParsedText } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { settings } from '../../../settings';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { NFTRewardPlayVideo } from '../parts/NFTRewardPlayVideo';
import { NFTRewardQA } from '../parts/NFTRewardQA';
import { RenderWhatNFT } from '../parts/RewardHead';

/** For whoever has no NFT yet: what they are, and how to get one. */
export function NFTRewardIntro() {
  const [paused, setPaused] = useState(true);
  const { width } = useDimensions();
  const size = { width, height: width * 0.5625066666666667 };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View>
        <NFTRewardPlayVideo
          source={settings.NFT_INTRO_VIDEO}
          label={t('nft_reward.faq.what_an_nft_title')}
          paused={paused}
          controls={!paused}
          containerStyle={[styles.video, size]}
          videoStyle={size}
        />
        {paused && (
          <Pressable
            role="button"
            aria-label={t('nft_reward.play')}
            onPress={() => setPaused(false)}
            style={styles.cover}
          >
            <Image aria-hidden source={Images.nft.intro} resizeMode="cover" style={[styles.poster, size]} />
            <View style={styles.play}>
              <View style={styles.triangle} />
            </View>
          </Pressable>
        )}
      </View>
      <View style={styles.texts}>
        <ParsedText
          parse={[{ pattern: /now(?=\.$)/, style: styles.now, onPress: () => navigate(Route.DEPOSIT_FIAT) }]}
          style={styles.none}
        >
          {t('nft_reward.your_dont_have')}
        </ParsedText>
        <RenderWhatNFT isLarge />
        <NFTRewardQA />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: getHeightBottomSpace() + 16 },
  video: { borderRadius: 0 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  poster: { position: 'absolute', opacity: 0.85 },
  play: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  triangle: {
    marginLeft: 5,
    borderTopWidth: 11,
    borderBottomWidth: 11,
    borderLeftWidth: 18,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: '#2030D0',
  },
  texts: { rowGap: 20, paddingHorizontal: MainHorizontal, paddingTop: 20 },
  none: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 23 },
  now: { color: Colors.mariner, textDecorationLine: 'underline' },
});
