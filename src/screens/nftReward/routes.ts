/*
 * Ties the route names of the NFT rewards to their screens, all in one nested stack. Each import
 * stands inside a function, so it starts only when that function is called, and the second
 * argument names the export to take.
 */
import { late, stack } from '../../components/pages/screen';

export const routes = {
  NFT_REWARD_GROUP: stack({
    NFT_REWARD: late(() => import('./home/NFTReward'), 'NFTReward'),
    NFT_DETAIL: late(() => import('./owned/NFTRewardDetail'), 'NFTRewardDetail'),
    // The main stack's own would open below this one.
    SCAN_QR_CODE: late(() => import('../../components/pages/scanQRCode'), 'ScanQRCode', 'webViewModal'),
    NFT_WHATNFT: late(() => import('./owned/NFTRewardWhatNFT'), 'NFTRewardWhatNFT', 'webViewModal'),
    NFT_GET_REWARD_DETAIL: late(() => import('./claim/NFTRewardGetDetail'), 'NFTRewardGetDetail', 'webViewModal'),
  }),
};
