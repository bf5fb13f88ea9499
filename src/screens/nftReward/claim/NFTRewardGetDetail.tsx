import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { RewardGroup } from '../parts/rewards';
import { NFTRewardGetYourRewardDetail } from './NFTRewardGetYourRewardDetail';

/** One reward that can be claimed, on a page of its own. */
export const NFTRewardGetDetail = ({ navigation, route }: ScreenProps<{ item?: RewardGroup } | undefined>) => (
  <Wrapper mode="modal" bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
    <HorizontalHeader mode="modal" heading="nft_reward.tab.tab_1" containerStyle={{ borderBottomWidth: 0 }} />
    <NFTRewardGetYourRewardDetail
      reward={route.params?.item?.data ?? []}
      isBack
      onClaimed={() => navigation.isFocused() && navigation.goBack()}
    />
  </Wrapper>
);
