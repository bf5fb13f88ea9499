/*
 * Supplies the English texts for viewing, claiming and transferring NFT rewards, together with
 * their FAQ. Two kinds of substitution meet in this program's texts: the support address here is a
 * template expression, resolved once when the module loads, so settings must be ready by then and
 * a later change to it does not reach the FAQ. None of the other entries takes a value, so they
 * can be shown as they stand.
 */
import { settings } from '../../settings';

/**
 * Key names and wording differ in places: btn_withdraw reads "Transfer" and owned_by reads
 * "Designed by", so check the text before reusing a key. The two no_answer entries cover a request
 * whose outcome is unknown; they send the user to the NFT list first, because the earlier claim or
 * transfer may have gone through. FAQ sections pair a title with a description by number, as in
 * 1_title with 1_desc, and a new question needs both. These keys are quoted because an identifier
 * cannot start with a digit. The line break inside 3_desc separates its two steps.
 */
export default {
  menu_title: 'NFT',
  menu_sub_title: 'Rewards',
  btn_withdraw: 'Transfer',
  btn_share: 'Share',
  btn_get_your: 'Get your NFT',
  btn_get_your_arrow: 'Get your NFT ➔',
  withdraw_popup_title: 'How to transfer, sell or trade your NFT',
  withdraw_popup_desc_1: 'Transfer your NFT to your Polygon (MATIC) wallet.',
  withdraw_popup_desc_2:
    'Once the NFT is in your wallet, you can go to a marketplace such as OpenSea to sell or trade your NFT.',
  withdraw_popup_input_address_title: 'Please enter your Polygon (MATIC) address here.',
  withdraw_success: 'You’ve successfully transfer your NFT. Please wait while your NFT is sent to your address.',
  desc_sign_up_date: 'Sign-up date',
  desc_kyc_date: 'KYC date',
  desc_nft_reward: 'NFT reward date',
  reward: 'Reward',
  owned_by: 'Designed by',
  your_unique: 'Your Unique NFT Number',
  astist: 'Astist',
  owner: 'Owner',
  address: 'Wallet address',
  play: 'Play the video',
  no_answer_claim: 'We don’t know yet whether you’ve claimed this NFT. Look at your NFTs before you try again.',
  no_answer_transfer: 'We don’t know yet whether your NFT is on its way. Look at your NFTs before you try again.',
  see_nfts: 'See my NFTs',
  gone: 'This NFT is no longer yours.',
  info_detail: 'Information Detail',
  info_title: 'Information',
  info_nft_reward: 'NFT Reward',
  select_color: 'Select your color',
  get_your_nft_title: 'How many NFTs have you earned?',
  get_your_nft_desc: 'Earn unique NFTs for your milestones with Tarvelle. Tap a card below to see how.',
  your_dont_have: "You don't have an NFT reward yet. Make you first deposit to get on now.",
  withdraw_attention: 'Attention! Please withdraw your NFTs to your Personal wallets. Otherwise, you might lose them.',
  faq: {
    title: 'Frequently Asked Questions',
    desc: `Can’t find your answer below? Email us at ${settings.EMAIL_SUPPORT}.`,
    what_an_nft_title: "What's an NFT?",
    what_an_nft_desc: 'An NFT (non-fungible token) is a unique digital item whose owner is recorded on the blockchain.',
    sections: {
      '1_title': 'What are NFT’s?',
      '1_desc':
        'An NFT (non-fungible token) is a unique digital item, such as a picture. The blockchain records who owns it, so nobody can copy or replace it.',
      '2_title': 'How do you get an NFT?',
      '2_desc':
        'You get an NFT for your first deposit, for reaching Diamond membership (investing or borrowing at least $100,000), and for five years with Tarvelle. Your NFT shows your star sign.',
      '3_title': 'How to transfer, sell or trade your NFT?',
      '3_desc':
        '1. Transfer your NFT to your Polygon (MATIC) wallet.\n2. Once the NFT is in your wallet, you can go to a marketplace such as OpenSea to sell or trade your NFT.',
    },
  },
  tab: {
    tab_1: 'Get your NFT',
    tab_2: 'Your NFT Reward',
  },
};
