import { StyleSheet, View } from 'react-native';
import { useNFTRecord } from '../../../api';
import { HorizontalHeader, ListEmpty, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { NFTRewardDetailChild } from './NFTRewardDetailChild';

/** One of several NFTs. */
export function NFTRewardDetail({ route }: ScreenProps<{ id?: string } | undefined>) {
  const item = useNFTRecord('info')?.find(({ id }) => id === String(route.params?.id));
  return (
    <Wrapper bgImage={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader heading="nft_reward.info_detail" />
      <View style={styles.page}>
        {item ? <NFTRewardDetailChild item={item} /> : <ListEmpty description="nft_reward.gone" />}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() + 16 },
});
