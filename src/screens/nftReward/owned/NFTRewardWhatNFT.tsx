import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Image, Wrapper } from '../../../components';
import { getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { NFTRewardQA } from '../parts/NFTRewardQA';
import { RenderWhatNFT } from '../parts/RewardHead';

/** What an NFT is. */
export function NFTRewardWhatNFT() {
  const { width } = useDimensions();
  return (
    <Wrapper mode="modal" bgImage={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader mode="modal" />
      <Image
        aria-hidden
        source={Images.nft.what}
        resizeMode="cover"
        style={{ width, height: width * 0.6238805970149254 }}
      />
      <View style={styles.page}>
        <RenderWhatNFT isLarge />
        <NFTRewardQA />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { rowGap: 10, padding: MainHorizontal, paddingBottom: getHeightBottomSpace() + 16 },
});
