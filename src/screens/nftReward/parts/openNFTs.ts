import { NFTRewardServices } from '../../../api';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';

/** To the customer's own NFTs, where it is seen what has become of a claim or a transfer. */
export function openNFTs() {
  NFTRewardServices.chooseTab(1);
  navigate(Route.NFT_REWARD_GROUP, { screen: Route.NFT_REWARD });
}
